import type { Database } from '../../library/database';
import { mapPageWindows, readPages } from '../../library/review-text';
import { expectsFinds, type TextRange } from '../../shared/page-quality';
import type { PageVersionRef } from '../../shared/review';
import { type Confirmation, matchConfirmedPages, pageQualityOf, pageRefOf } from './scan-pages';

interface ZeroSpanPage extends PageVersionRef {
  readonly wordCount: number;
  readonly confirmed: boolean;
}

/** The pages that hold text but no span, whatever the user decided on the spans. Perhaps a whole page was missed. */
export function listZeroSpanPages(db: Database, projectId: string): ZeroSpanPage[] {
  const pages = readPages(db, projectId);
  const spans = db
    .prepare<TextRange>(
      `SELECT start_offset AS start, end_offset AS "end" FROM review_spans
       WHERE project_id = ? AND end_offset > start_offset ORDER BY start_offset`,
    )
    .all(projectId);
  const { windows } = mapPageWindows(pages.map(({ text }) => text));

  // Windows follow each other, so each span is looked at once.
  let next = 0;
  let reach = 0;
  const hasSpan = windows.map((window) => {
    if (!window) return false;
    while (next < spans.length && spans[next]!.start < window.end) reach = Math.max(reach, spans[next++]!.end);
    return reach > window.start;
  });

  return pages.flatMap((page, i) => {
    const quality = pageQualityOf(page);
    if (hasSpan[i] || !expectsFinds(quality)) return [];
    const ref = pageRefOf(page);
    return {
      ...ref,
      wordCount: quality.wordCount,
      confirmed: page.zeroSpanConfirmedVersion === ref.textVersion,
    };
  });
}

/** Keeps the user's word that these pages hold nothing to redact. */
export const confirmZeroSpanPages = (db: Database, projectId: string, pages: readonly PageVersionRef[]): Confirmation =>
  db.transaction(() => {
    const open = listZeroSpanPages(db, projectId).filter(({ confirmed }) => !confirmed);
    const result = matchConfirmedPages(open, pages);
    const confirm = db.prepare(
      'UPDATE project_pages SET zero_span_confirmed_version = ? WHERE project_id = ? AND page_number = ?',
    );
    for (const { pageNumber, textVersion } of open)
      if (result.confirmed.includes(pageNumber)) confirm.run(textVersion, projectId, pageNumber);
    return result;
  });

/** Call it after spans were saved: a page that got spans has to be confirmed anew when it loses them again. */
export function clearStaleZeroSpanConfirmations(db: Database, projectId: string): void {
  const confirmed = db
    .prepare<{ pageNumber: number }>(
      `SELECT page_number AS pageNumber FROM project_pages
       WHERE project_id = ? AND zero_span_confirmed_version IS NOT NULL`,
    )
    .all(projectId);
  if (confirmed.length === 0) return;
  const still = new Set(listZeroSpanPages(db, projectId).map(({ pageNumber }) => pageNumber));
  const clear = db.prepare(
    'UPDATE project_pages SET zero_span_confirmed_version = NULL WHERE project_id = ? AND page_number = ?',
  );
  for (const { pageNumber } of confirmed) if (!still.has(pageNumber)) clear.run(projectId, pageNumber);
}
