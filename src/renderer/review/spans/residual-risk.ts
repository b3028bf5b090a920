/*
 * Rates what spans decided as `rejected` still give away, since those stay readable in the output.
 * They are tallied per label, the risk kind of each label sorts the tally into direct and indirect
 * finds, and those two groups settle both the level and the sentences shown to the user.
 */
import { type PiiLabel, piiKindOf, type RedactionMode } from '../../../shared/pii';
import type { ReviewSpan } from '../../../shared/review';
import { i18n } from '../../shell/language/i18n';
import { labelDisplayName } from '../labels';

export interface ResidualRisk {
  readonly level: 'low' | 'medium' | 'high';
  /** What makes it so, each in a sentence for the user. */
  readonly contributors: readonly { readonly isDirect: boolean; readonly detail: string }[];
  readonly found: number;
  readonly redacted: number;
  /** Kept in clear. */
  readonly residual: number;
}

/** How easily somebody could be recognised by the values that the user keeps in clear. */
export function assessResidualRisk(spans: readonly ReviewSpan[], mode: RedactionMode | null): ResidualRisk {
  // Keeps labels in the order of their first kept span, and the sentences and joined names follow
  // that order.
  const kept = new Map<PiiLabel, number>();
  for (const { label, decision } of spans) if (decision === 'rejected') kept.set(label, (kept.get(label) ?? 0) + 1);

  const direct = [...kept]
    .filter(([label]) => ['direct', 'credential'].includes(piiKindOf(label).risk))
    .map(([label, count]) => {
      const name = labelDisplayName(label) + (count > 1 ? ` ×${count}` : '');
      return { isDirect: true, detail: i18n.t('review.detectedData.keptDirect', { name }) };
    });
  // Counts labels, not spans: two kept dates are one entry, which stays at low outside medical
  // mode.
  const quasi = [...kept.keys()].filter((label) => piiKindOf(label).risk === 'indirect').map(labelDisplayName);
  const isTelling = quasi.length > 1 || mode === 'medical';
  // Without an indirect label `quasi[0]` is undefined, but the sentence built from it is then left
  // out of `contributors`.
  const detail =
    quasi.length > 1
      ? i18n.t('review.detectedData.keptTogether', { names: quasi.join(' + ') })
      : i18n.t(isTelling ? 'review.detectedData.keptClinical' : 'review.detectedData.keptQuasi', { name: quasi[0] });

  const residual = [...kept.values()].reduce((sum, count) => sum + count, 0);
  return {
    level: direct.length ? 'high' : quasi.length && isTelling ? 'medium' : 'low',
    contributors: quasi.length ? [...direct, { isDirect: false, detail }] : direct,
    found: spans.length,
    redacted: spans.length - residual,
    residual,
  };
}
