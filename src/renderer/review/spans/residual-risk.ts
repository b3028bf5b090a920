import type { PiiLabel, RedactionMode } from '../../../shared/pii';
import type { ReviewSpan } from '../../../shared/review';
import { i18n } from '../../shell/language/i18n';
import { labelDisplayName } from '../page/labels';

interface RiskContributor {
  readonly kind: 'direct' | 'quasi' | 'quasi-cooccurrence';
  readonly label?: PiiLabel;
  /** A sentence for the user. */
  readonly detail: string;
}

interface RiskReceipt {
  readonly found: number;
  readonly redacted: number;
  /** Kept in clear. */
  readonly residual: number;
  readonly residualByLabel: Readonly<Partial<Record<PiiLabel, number>>>;
}

export interface ResidualRisk {
  readonly level: 'low' | 'medium' | 'high';
  readonly hardBlocks: readonly RiskContributor[];
  readonly warnings: readonly RiskContributor[];
  readonly contributors: readonly RiskContributor[];
  readonly receipt: RiskReceipt;
}

/** Each names a person by itself. */
const directIdentifierLabels: ReadonlySet<PiiLabel> = new Set<PiiLabel>([
  'private_person',
  'private_email',
  'private_phone',
  'private_id',
  'account_number',
  'secret',
  'private_key',
  'private_username',
]);

/** Each narrows down who is meant; two together may name a person. */
const quasiIdentifierLabels: ReadonlySet<PiiLabel> = new Set<PiiLabel>([
  'private_date',
  'private_address',
  'private_url',
  'private_org',
]);

/** How easily somebody could be recognised by the values that the user keeps in clear. */
export function assessResidualRisk(spans: readonly ReviewSpan[], mode: RedactionMode | null): ResidualRisk {
  const kept = new Map<PiiLabel, number>();
  for (const { label, decision } of spans) if (decision === 'rejected') kept.set(label, (kept.get(label) ?? 0) + 1);

  const hardBlocks = [...kept]
    .filter(([label]) => directIdentifierLabels.has(label))
    .map(([label, count]): RiskContributor => {
      const name = labelDisplayName(label) + (count > 1 ? ` ×${count}` : '');
      return { kind: 'direct', label, detail: i18n.t('review.detectedData.keptDirect', { name }) };
    });

  const quasi = [...kept.keys()].filter((label) => quasiIdentifierLabels.has(label));
  const warnings: RiskContributor[] = [];
  if (quasi.length > 1) {
    const names = quasi.map(labelDisplayName).join(' + ');
    warnings.push({ kind: 'quasi-cooccurrence', detail: i18n.t('review.detectedData.keptTogether', { names }) });
  } else if (quasi[0]) {
    const name = labelDisplayName(quasi[0]);
    const key = mode === 'medical' ? 'review.detectedData.keptClinical' : 'review.detectedData.keptQuasi';
    warnings.push({ kind: 'quasi', label: quasi[0], detail: i18n.t(key, { name }) });
  }

  const residual = [...kept.values()].reduce((sum, count) => sum + count, 0);
  const isMedium = quasi.length > 1 || (quasi.length === 1 && mode === 'medical');
  return {
    level: hardBlocks.length ? 'high' : isMedium ? 'medium' : 'low',
    hardBlocks,
    warnings,
    contributors: [...hardBlocks, ...warnings],
    receipt: {
      found: spans.length,
      redacted: spans.length - residual,
      residual,
      residualByLabel: Object.fromEntries(kept),
    },
  };
}
