import { overlapsAny } from '../../../shared/overlaps-any';
import { i18n } from '../../shell/language/i18n';
import { listSome } from '../quality-gate';
import type { Review } from '../review';
import { groupResidualCandidates, strongScore } from './group-residual-candidates';
import { dismissedResidualKeys, requestResidual } from './residual-scan';

const valuesShown = 8;

/**
 * Names what still looks like personal data, in every source and the surest first, for the question before a text leaves:
 * the panel shows only one source at a time. Says nothing when there is nothing, or the check fails.
 */
export async function describeMissed(review: Review): Promise<string> {
  const reply = await requestResidual(review).catch(() => null);
  const { spans, originalText } = review.state;
  const isDecided = overlapsAny(spans); // also on what the user keeps in clear
  const open = (reply?.candidates ?? []).filter(({ start, end }) => !isDecided(start, end));
  const dismissed = dismissedResidualKeys.get(review.projectId) ?? new Set();
  const missed = groupResidualCandidates(open, dismissed, [], { start: 0, end: originalText.length })
    .filter(({ best }) => best.score >= strongScore)
    .map(({ text }) => text.replace(/\s+/g, ' '));
  return missed.length ? `${i18n.t('review.residual.title')}: ${listSome(missed, valuesShown)}\n\n` : '';
}
