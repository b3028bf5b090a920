/*
 * Stores how reviews ended and lists these records again. Input from the window is checked field
 * by field while the record is built, then written in a single insert and answered in its cleaned
 * form. Engines and label counts are kept as JSON text, so listing parses them and runs them
 * through the same filters as recording.
 */
import { randomUUID } from 'node:crypto';
import type { Shell } from '../desktop/shell';
import type { Database } from '../library/database';
import { isRecord, parseJson, textsIn } from '../shared/is-record';
import { redactionModes } from '../shared/pii';
import type { FeedbackIssue, FeedbackOutcome, RedactionFeedback, RedactionFeedbackInput } from '../shared/review';

const outcomes: readonly FeedbackOutcome[] = ['accepted', 'dropped'];
const issues: readonly FeedbackIssue[] = ['missed_pii', 'over_redacted', 'wrong_label', 'other'];
/**
 * Counted in UTF-16 units, as slice does. A longer note is cut, not refused.
 */
const maxNoteLength = 500;

/**
 * Compares strictly and answers the known item, so a missing value or one of another type throws.
 */
function pick<T>(known: readonly T[], value: unknown, name: string): T {
  const found = known.find((item) => item === value);
  if (found === undefined) throw new Error(`Invalid redaction feedback ${name}: ${value}`);
  return found;
}

/**
 * Null and undefined both mean that no rating was given. 0, 6, 2.5 and the text '3' throw, since
 * Number.isInteger converts nothing.
 */
function checkRating(rating: unknown): number | null {
  if (rating == null) return null;
  if (Number.isInteger(rating) && (rating as number) >= 1 && (rating as number) <= 5) return rating as number;
  throw new Error(`Invalid redaction feedback rating: ${rating}`);
}

/**
 * Drops entries that are not finite numbers and rounds the others down: { a: 2.7, b: 'many' }
 * becomes { a: 2 }. Anything but a record gives an empty one, so a damaged row cannot break the
 * list.
 */
const onlyCounts = (value: unknown): Record<string, number> =>
  isRecord(value)
    ? Object.fromEntries(
        Object.entries(value)
          .filter(([, count]) => Number.isFinite(count))
          .map(([label, count]) => [label, Math.floor(count as number)]),
      )
    : {};

/**
 * A row as the table holds it, with the two JSON columns still unparsed.
 */
type FeedbackRow = Omit<RedactionFeedback, 'engines' | 'byLabel'> & {
  readonly engines: string;
  readonly byLabel: string;
};

/** Checks what the window sent and answers it as stored. */
function insertFeedback(db: Database, input: RedactionFeedbackInput, appVersion: string): RedactionFeedback {
  // A wrong mode, outcome, reason or rating refuses the whole record. The other fields fall back
  // to an empty value, 0 or null, so they never cost the user their feedback.
  const { spanCount, language, note } = input;
  const feedback: RedactionFeedback = {
    id: randomUUID(),
    createdAt: Date.now(),
    mode: pick(redactionModes, input.mode, 'mode'),
    engines: textsIn(input.engines),
    appVersion,
    language: typeof language === 'string' ? language : '',
    spanCount: Number.isFinite(spanCount) && spanCount >= 0 ? Math.floor(spanCount) : 0,
    byLabel: onlyCounts(input.byLabel),
    outcome: pick(outcomes, input.outcome, 'outcome'),
    issueReason: input.issueReason == null ? null : pick(issues, input.issueReason, 'reason'),
    rating: checkRating(input.rating),
    note: typeof note === 'string' ? note.slice(0, maxNoteLength) : null,
  };
  // The names after @ are the keys of the object given to run, so a renamed field has to change in
  // both places.
  db.prepare(
    `INSERT INTO redaction_feedback (id, created_at, mode, engines, app_version, language, span_count, by_label,
       outcome, rating, issue_reason, note)
     VALUES (@id, @createdAt, @mode, @engines, @appVersion, @language, @spanCount, @byLabel, @outcome, @rating,
       @issueReason, @note)`,
  ).run({ ...feedback, engines: JSON.stringify(feedback.engines), byLabel: JSON.stringify(feedback.byLabel) });
  return feedback;
}

/** The newest first. */
const listFeedback = (db: Database, limit = 100, offset = 0): RedactionFeedback[] =>
  db
    .prepare<FeedbackRow>(
      `SELECT id, created_at AS createdAt, mode, engines, app_version AS appVersion, language,
         span_count AS spanCount, by_label AS byLabel, outcome, rating, issue_reason AS issueReason, note
       FROM redaction_feedback ORDER BY created_at DESC, rowid DESC LIMIT ? OFFSET ?`,
    )
    .all(limit, offset)
    .map((row) => ({ ...row, engines: textsIn(parseJson(row.engines)), byLabel: onlyCounts(parseJson(row.byLabel)) }));

/** Keeps how reviews ended and what the user thought of the finds. The records never leave the computer. */
export function registerRedactionFeedbackHandlers(shell: Shell, getDb: () => Database): void {
  // The database is asked for at each call, not once at registration. The version comes from the
  // shell, whatever the window sent.
  shell.handle('redactionFeedback:record', (_, input) => insertFeedback(getDb(), input, shell.app.version));
  // A limit or offset left undefined takes the defaults of listFeedback, 100 and 0.
  shell.handle('redactionFeedback:list', (_, limit, offset) => listFeedback(getDb(), limit, offset));
}
