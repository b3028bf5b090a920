/*
 * Runs one detection from request to stored result. `detectReview` settles on a mode, loads the
 * text, has the shared worker process search it without its line marks, moves the finds back to
 * their places in the marked text, and hands them to `storeDetection`, which puts them in within
 * one transaction. The run is begun before the worker is fetched and closed on success and on
 * failure alike, so even a process that fails to start leaves no run open.
 */
import type { Database } from '../../library/database';
import { clearSpansOutdated } from '../../library/outdated-spans';
import { loadReviewText } from '../../library/review-text';
import { applyRedaction } from '../../shared/apply-redaction';
import type { Sender } from '../../shared/channels';
import { formatCodedError } from '../../shared/coded-errors';
import type { DetectError, DetectProgress, DetectRequest, DetectResult } from '../../shared/detection-messages';
import { withoutLineMarks } from '../../shared/line-marks';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import { maskFromSpans } from '../../shared/mask-entries';
import type { FailedEngines, ReviewDetectResult } from '../../shared/review';
import { matchSpansToText } from '../load-review';
import { readReviewSpans, replaceReviewSpans } from '../review-spans';
import { findReviewState } from '../review-state';
import { carryDecisions } from './carry-decisions';
import type { DetectionRuns } from './detection-runs';
import type { DetectionProcess, DetectionWorker } from './detection-worker';
import { findOtherLanguages, resolveReviewLanguage } from './review-language';
import { validateDetectRequest } from './validate-detect-request';

export interface DetectionServices {
  readonly getDb: () => Database;
  readonly worker: DetectionWorker;
  readonly runs: DetectionRuns;
}

/** The engines could not look at the text. Names them when none of them was there. */
class DetectionFailure extends Error {
  readonly detectionUnavailable?: FailedEngines;

  constructor({ message, detectionUnavailable }: DetectError) {
    super(message);
    this.detectionUnavailable = detectionUnavailable;
  }
}

/**
 * Sends the text to the worker and waits for its answer. An engine error arrives as an ordinary
 * reply, so it is turned into a `DetectionFailure` here; a cancel or a worker exit rejects the
 * promise itself and passes through unchanged.
 */
async function requestDetection(
  process: DetectionProcess,
  request: Omit<DetectRequest, 'type' | 'requestId'>,
  onProgress: (progress: DetectProgress) => void,
): Promise<DetectResult> {
  const message = { type: 'pii-detect', ...request } as const;
  const { reply: answer } = process.detections.request<DetectResult | DetectError, DetectProgress>(message, onProgress);
  const reply = await answer;
  if (reply.type === 'pii-detect-error') throw new DetectionFailure(reply);
  return reply;
}

/**
 * Finds the personal data in a project's text and replaces its spans, with all decisions on them unless they are kept.
 * Unless it succeeds, everything stays as it was, but for the mode and a language that was recognised.
 */
export async function detectReview(
  services: DetectionServices,
  sender: Sender,
  payload: unknown,
): Promise<ReviewDetectResult> {
  const startTime = performance.now();
  const { projectId, mode: requestedMode, engines, keepDecisions } = validateDetectRequest(payload, 'review:detect');
  const { getDb, worker, runs } = services;
  const db = getDb();
  const stored = findReviewState(db, projectId);
  const mode = requestedMode ?? stored?.mode ?? null;
  if (!mode && !engines) {
    logEvent('review.detect.refused', { project: projectId });
    throw new Error(formatCodedError('UNCLASSIFIED', 'Choose a detection mode first'));
  }
  // Stored before the text is even loaded, so the choice outlives an empty document or a cancelled
  // run and serves later requests that name no mode.
  if (requestedMode && requestedMode !== stored?.mode)
    db.prepare("UPDATE projects SET redaction_mode = ?, updated_at = datetime('now') WHERE id = ?").run(
      requestedMode,
      projectId,
    );
  logEvent('review.detect.start', {
    project: projectId,
    mode: mode ?? 'override-only',
    language: stored?.language ?? 'auto',
    override: engines !== undefined,
  });
  const { text, source, sections } = loadReviewText(db, projectId);
  logEvent('review.detect.textLoaded', { rows: sections.length, source, length: text.length });
  // A blank text ends here, before a run is begun: no worker starts, no settled event is sent, and
  // the spans already stored are left alone.
  if (!text.trim()) {
    logEvent('review.detect.empty');
    return { spans: [], spanCount: 0, byLabel: {}, mode };
  }

  const run = runs.begin(projectId);
  try {
    const process = worker.getDetectWorker(); // from here on the user can cancel
    // Without the marks, a name that runs over two marked lines reads as one piece.
    // `plain.toMarked` later leads the places back.
    const plain = withoutLineMarks(text);
    const language = stored?.language || recogniseLanguage(db, projectId, plain.text);
    // A cancel during this wait ends `process`. The request below still goes to that one, so it
    // fails instead of starting work in a fresh process.
    const otherLanguages = await findOtherLanguages(language, sections);
    const request = { text: plain.text, language, otherLanguages, mode: mode ?? undefined, engineOverride: engines };
    const result = await requestDetection(process, request, ({ pct, phase, engineId }) => {
      run.progress = { pct, phase, ...(engineId && { engineId }) };
      sender.send('review:detect-progress', run.progress);
    });
    const { byLabel, byEngine, degraded } = result;
    // The worker read the plain text, so each find is cut anew from the marked one: "a\nb" over
    // two lines marked "# " becomes "a\n# b", and `start`, `end` and `text` agree again.
    const spans = result.spans.map(plain.toMarked).map((span) => ({ ...span, text: text.slice(span.start, span.end) }));
    logEvent('review.detect.done', {
      durationMs: performance.now() - startTime,
      workerMs: result.durationMs,
      spans: spans.length,
      byLabel,
      byEngine,
    });
    // Stored first and announced second, so that whoever reloads on the settled event gets the new
    // spans.
    const revision = storeDetection(getDb(), projectId, text, { spans, degraded }, keepDecisions);
    runs.notifyDetectSettled(run, { ok: true, ...(degraded && { degraded }) });
    return { spans, spanCount: spans.length, byLabel, mode, language, engines: result.engines, degraded, revision };
  } catch (error) {
    const detectionUnavailable = error instanceof DetectionFailure ? error.detectionUnavailable : undefined;
    runs.notifyDetectSettled(run, {
      ok: false,
      error: errorMessageOf(error),
      ...(detectionUnavailable && { detectionUnavailable }),
    });
    throw error;
  }
}

/**
 * Answers undefined when the text gives no clear result; nothing is stored then, and the next
 * detection tries again. A recognised language is stored at once, so it stays even if the
 * detection fails.
 */
function recogniseLanguage(db: Database, projectId: string, text: string): string | undefined {
  const language = resolveReviewLanguage(null, text);
  if (!language) {
    logEvent('review.detect.languageInconclusive');
    return undefined;
  }
  db.prepare('UPDATE projects SET language = ? WHERE id = ?').run(language, projectId);
  logEvent('review.detect.languageDetected', { language, project: projectId });
  return language;
}

/** Puts the finds in place of the project's spans and answers the new revision. Refuses finds in a text that is gone. */
const storeDetection = (
  db: Database,
  projectId: string,
  text: string,
  { spans, degraded }: Pick<DetectResult, 'spans' | 'degraded'>,
  keepDecisions?: boolean,
): number =>
  db.transaction(() => {
    // Compared inside the transaction and before its first write. The finds are places in the text
    // that was sent; in a changed text they would cover other characters.
    if (loadReviewText(db, projectId).text !== text)
      throw new Error(formatCodedError('DETECT_TEXT_CHANGED', 'The text changed while detection ran'));
    const origins = maskFromSpans(spans, 'detector');
    const undecided = spans.map((span, i) => ({
      ...span,
      ...origins[i]!,
      decision: 'pending' as const,
    }));
    // Decisions come over from those older spans that still match this text. Without
    // `keepDecisions` each find starts as pending, and marks made by hand go as well.
    const found = keepDecisions
      ? carryDecisions(undecided, matchSpansToText(readReviewSpans(db, projectId), text).matching)
      : undecided;
    db.prepare('UPDATE projects SET detection_degraded = ? WHERE id = ?').run(
      degraded ? JSON.stringify(degraded) : null,
      projectId,
    );
    // "Nothing to redact on this page" was said of the finds before these.
    db.prepare('UPDATE project_pages SET zero_span_confirmed_version = NULL WHERE project_id = ?').run(projectId);
    clearSpansOutdated(db, projectId);
    return replaceReviewSpans(db, projectId, found, applyRedaction(text, found));
  });
