import type { Database } from '../library/database';
import { bumpReviewRevision } from '../library/outdated-spans';
import { parseJson, textsIn } from '../shared/is-record';
import { carryMaskOrigins, type MaskEntry } from '../shared/mask-entries';
import type { PiiLabel } from '../shared/pii';
import type { ReviewSpan, SpanDecision } from '../shared/review';
import { clearStaleZeroSpanConfirmations } from './gate/zero-span-pages';
import { assertReviewRevision } from './review-revision';

type MaskRow = Omit<MaskEntry, 'mergeTail'> & { readonly mergeTail: number };

interface SpanRow extends MaskRow {
  readonly text: string;
  readonly placeholder: string;
  readonly confidence: number;
  readonly detectedBy: string;
  readonly decision: SpanDecision;
}

const maskColumns = `start_offset AS start, end_offset AS "end", label, origin, propagated_from AS propagatedFrom,
  merge_tail AS mergeTail`;

/** All spans of a project as they were stored, those among them that no longer fit the text. */
export const readReviewSpans = (db: Database, projectId: string): ReviewSpan[] =>
  db
    .prepare<SpanRow>(
      `SELECT ${maskColumns}, original_text AS text, placeholder, confidence, detected_by AS detectedBy, decision
       FROM review_spans WHERE project_id = ? ORDER BY id`,
    )
    .all(projectId)
    .map(({ propagatedFrom, ...row }) => ({
      ...row,
      detectedBy: textsIn(parseJson(row.detectedBy)),
      mergeTail: row.mergeTail === 1,
      ...(propagatedFrom !== null && { propagatedFrom }),
    }));

const readMaskWhere = (db: Database, condition: string, projectId: string): MaskEntry[] =>
  db
    .prepare<MaskRow>(`SELECT ${maskColumns} FROM review_spans WHERE project_id = ? ${condition} ORDER BY id`)
    .all(projectId)
    .map((row) => ({ ...row, mergeTail: row.mergeTail === 1 }));

/** What a text made of this review must not show: every span that the user did not reject. */
export const readReviewMask = (db: Database, projectId: string): MaskEntry[] =>
  readMaskWhere(db, "AND decision != 'rejected'", projectId);

export interface StoredSpan extends MaskEntry {
  readonly label: PiiLabel;
  readonly text: string;
  readonly placeholder: string;
  readonly confidence: number;
  readonly detectedBy: readonly string[];
  readonly decision: SpanDecision;
}

/**
 * Replaces all spans of a project and its redacted text, and answers the new revision. Call it in a transaction.
 */
export function replaceReviewSpans(
  db: Database,
  projectId: string,
  spans: readonly StoredSpan[],
  redactedText: string,
): number {
  db.prepare('DELETE FROM review_spans WHERE project_id = ?').run(projectId);
  const insert = db.prepare(
    `INSERT INTO review_spans (project_id, label, start_offset, end_offset, original_text, placeholder, confidence,
       detected_by, decision, origin, propagated_from, merge_tail)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  for (const span of spans)
    insert.run(
      projectId,
      span.label,
      span.start,
      span.end,
      span.text,
      span.placeholder,
      span.confidence,
      JSON.stringify(span.detectedBy),
      span.decision,
      span.origin,
      span.propagatedFrom,
      span.mergeTail ? 1 : 0,
    );
  db.prepare(
    `INSERT INTO project_outputs (project_id, output_type, content) VALUES (?, 'redacted_text', ?)
     ON CONFLICT DO UPDATE SET content = excluded.content, created_at = excluded.created_at`,
  ).run(projectId, redactedText);
  return bumpReviewRevision(db, projectId);
}

/** True once a detection or a save has stored a redacted text. */
export const hasRedactedText = (db: Database, projectId: string): boolean =>
  db.prepare("SELECT 1 FROM project_outputs WHERE project_id = ? AND output_type = 'redacted_text'").get(projectId) !==
  undefined;

/**
 * Stores the user's list of spans and answers the new revision. Nothing changes when the list was made from an older
 * revision. Where each span came from is the library's word, never the window's.
 */
export const saveReviewSpans = (
  db: Database,
  projectId: string,
  spans: readonly Omit<StoredSpan, 'origin' | 'propagatedFrom' | 'mergeTail'>[],
  { expectedRevision, redactedText }: { readonly expectedRevision: number; readonly redactedText: string },
): number =>
  db.transaction(() => {
    assertReviewRevision(db, projectId, expectedRevision);
    const origins = carryMaskOrigins(readMaskWhere(db, '', projectId), spans);
    const stored = spans.map((span, i) => ({ ...span, ...origins[i]! }));
    const revision = replaceReviewSpans(db, projectId, stored, redactedText);
    clearStaleZeroSpanConfirmations(db, projectId);
    return revision;
  });
