/*
 * Answers the 'review:residual' requests of the window. A request passes its checks first, then
 * the project's state and sections are read from the database, and `ask` does the scan itself. Bad
 * input, an unknown project and too many requests all end in a thrown error, not in an empty
 * result.
 */
import { handleLimited } from '../../desktop/handle-limited';
import type { Shell } from '../../desktop/shell';
import type { Database } from '../../library/database';
import { readSections } from '../../library/review-text';
import { isRecord } from '../../shared/is-record';
import { logEvent } from '../../shared/logging/log-event';
import { assertProjectId, isCount } from '../check-request';
import { readReviewMask } from '../review-spans';
import { findReviewState } from '../review-state';
import type { AskResiduals } from './ask-residual-thread';

function assertOptions(minScore: unknown, range: unknown): void {
  // Both ends count as valid, so 0 and 1 pass; NaN fails because its comparisons are false.
  if (minScore !== undefined && !(typeof minScore === 'number' && minScore >= 0 && minScore <= 1))
    throw new Error('review:residual: minScore must be a number in [0, 1]');
  // The end must lie past the start: { start: 5, end: 5 } is refused as empty.
  const isRange = isRecord(range) && isCount(range.start) && isCount(range.end) && range.start < range.end;
  if (range !== undefined && !isRange)
    throw new Error('review:residual: range must have whole numbers with 0 <= start < end');
}

/** Tells what a review would leave in clear text although it looks like personal data. */
export function registerResidualHandler(shell: Shell, getDb: () => Database, ask: AskResiduals): void {
  const refuse = () => {
    throw new Error('review:residual: too many requests, try again in a moment');
  };
  handleLimited(shell, 'review:residual', { limit: 'residualScan', refuse }, async (_, payload) => {
    const { projectId, spans, minScore, range } = payload ?? {};
    assertProjectId(projectId, 'review:residual');
    assertOptions(minScore, range);

    const db = getDb();
    const project = findReviewState(db, projectId);
    if (!project) throw new Error('review:residual: project not found');
    const { language, mode } = project;
    const { sections } = readSections(db, projectId);
    // An empty list from the caller counts as given and covers nothing; the saved mask steps in
    // only for null or undefined.
    const covering = spans ?? readReviewMask(db, projectId);
    const { length, result } = await ask({ projectId, sections, spans: covering, language, mode, minScore, range });
    // The log gets the project id and numbers, not the candidates.
    logEvent('review.residual', {
      project: projectId,
      length,
      candidates: result.total,
      kept: result.candidates.length,
    });
    return result;
  });
}
