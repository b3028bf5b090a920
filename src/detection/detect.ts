/*
 * Takes one detection request from the choice of engines to its final reply. `handleDetect` passes
 * on progress, then posts what `detect` returns or turns what it throws into an error reply, so
 * any step in `detect` ends the request by throwing. An engine that fails to load does not stop
 * the others: the result names it under `degraded`. It takes at least one ready engine to get as
 * far as the detector.
 */
import { formatCodedError } from '../shared/coded-errors';
import type { DetectError, DetectProgress, DetectRequest, DetectResult } from '../shared/detection-messages';
import { errorMessageOf } from '../shared/logging/errors';
import { sanitizeLogText } from '../shared/logging/sanitize';
import type { EngineId, PiiLabel } from '../shared/pii';
import type { FailedEngines } from '../shared/review';
import { createEngines, validEngineIds } from './create-engines';
import type { PiiEngine } from './engines/pii-engine';
import { loadEngines } from './load-engines';
import { countBy } from './pipeline/count-by';
import { PiiDetector } from './pipeline/detector';
import { presetForRequest, selectEngines } from './pipeline/mode-presets';
import { workerLog } from './worker-log';

/**
 * Carries the ids as data beside the message, so that `handleDetect` can put them into the reply
 * without reading them out of the text.
 */
class NoEnginesError extends Error {
  readonly detectionUnavailable: FailedEngines;

  constructor(failed: readonly EngineId[]) {
    super(formatCodedError('DETECT_NO_ENGINES', `none of the detection engines could be loaded (${failed.join(',')})`));
    this.detectionUnavailable = { failed };
  }
}

/** Answers a detection: progress while it runs, then its result or what went wrong. Never both, never a partial result. */
export async function handleDetect(
  request: DetectRequest,
  post: (reply: DetectProgress | DetectResult | DetectError) => void,
  enginesFor: (ids: readonly EngineId[], language: string | undefined) => PiiEngine[] = createEngines,
): Promise<void> {
  const { requestId } = request;
  try {
    // The post stands inside the `try`, so a result that cannot be posted is answered with an
    // error as well.
    post(await detect(request, (progress) => post({ type: 'progress', requestId, ...progress }), enginesFor));
  } catch (thrown) {
    // Anything can be thrown, also a plain string such as "out of memory". Wrapping it gives the
    // reply a message and a stack in each case.
    const error = thrown instanceof Error ? thrown : new Error(errorMessageOf(thrown));
    // The log gets the sanitized message. The reply keeps it as thrown, with the code in front
    // where it has one.
    workerLog(`error request=${requestId}: ${sanitizeLogText(error.message)}`);
    post({
      type: 'pii-detect-error',
      requestId,
      message: error.message,
      stack: error.stack,
      ...(error instanceof NoEnginesError && { detectionUnavailable: error.detectionUnavailable }),
    });
  }
}

async function detect(
  { requestId, text, language, otherLanguages, mode, engineOverride }: DetectRequest,
  onProgress: (progress: Pick<DetectProgress, 'pct' | 'phase' | 'engineId'>) => void,
  enginesFor: (ids: readonly EngineId[], language: string | undefined) => PiiEngine[],
): Promise<DetectResult> {
  // The time includes loading, so a request that has to load its engines first shows a longer
  // duration than a later one that finds them ready.
  const startedAt = performance.now();
  const preset = presetForRequest(mode, engineOverride);
  const { engineIds, skipped } = selectEngines({ preset, engineOverride, language, validIds: validEngineIds });
  const without = skipped.length > 0 ? ` skipped=[${skipped}] language=${language}` : '';
  workerLog(
    `start request=${requestId} mode=${mode ?? 'override'} engines=[${engineIds}]${without} ${text.length} chars`,
  );
  if (engineIds.length === 0) throw new Error('The request names neither a mode nor a known engine.');
  const engines = enginesFor(engineIds, language);
  // Differs from the check above: the ids were known, but `enginesFor` may still drop engines that
  // do not serve the language.
  if (engines.length === 0) {
    throw new Error(`No engine of '${engineIds}' serves the language '${language ?? 'unknown'}'.`);
  }

  onProgress({ pct: 5, phase: 'loading' });
  await loadEngines(engines, onProgress);
  onProgress({ pct: 50, phase: 'detecting' });
  // Must come after loading and before the detector, so that an empty list of spans never means
  // that no engine looked at the text. One ready engine is enough to go on.
  if (!engines.some((engine) => engine.isReady())) throw new NoEnginesError(engines.map(({ id }) => id));

  // Without a preset the routing becomes an empty map, and echo and engine languages stay
  // undefined.
  const routing = Object.entries(preset?.labelRouting ?? {}) as [EngineId, readonly PiiLabel[]][];
  const detector = new PiiDetector(engines, {
    labelRouting: new Map(routing.map(([id, labels]) => [id, new Set(labels)])),
    echo: preset?.echo,
    engineLanguages: preset?.engineLanguages,
  });
  const { detectedSpans: spans, summary } = await detector.detect(text, { language, otherLanguages, mode });
  onProgress({ pct: 100, phase: 'detecting' });

  const byLabel = countBy(spans.map(({ label }) => label));
  // A span counts once for each engine that found it: one found by two engines adds 1 to both.
  // These counts can therefore add up to more than the number of spans, while those by label add
  // up to exactly that.
  const byEngine = countBy(spans.flatMap(({ detectedBy }) => detectedBy));
  const durationMs = Math.round(performance.now() - startedAt);
  const counts = `byLabel=${JSON.stringify(byLabel)} byEngine=${JSON.stringify(byEngine)}`;
  workerLog(`done request=${requestId} in ${durationMs} ms, ${spans.length} spans ${counts}`);
  const { failed } = summary.engines;
  if (failed.length > 0) {
    workerLog(`request=${requestId} — engines failed to load: [${failed}]; result is incomplete`);
  }
  return {
    type: 'pii-detect-result',
    requestId,
    spans,
    byLabel,
    byEngine,
    mode: mode ?? null,
    durationMs,
    engines: skipped.length > 0 ? { skipped, ...summary.engines } : summary.engines,
    ...(failed.length > 0 && { degraded: { failed } }),
  };
}
