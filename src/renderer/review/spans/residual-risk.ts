import type { PiiLabel, RedactionMode } from '../../../shared/pii';
import type { ReviewSpan } from '../../../shared/review';

export interface RiskContributor {
  readonly kind: 'direct' | 'quasi' | 'quasi-cooccurrence';
  readonly label?: PiiLabel;
  /** An English sentence, shown as it is. */
  readonly detail: string;
}

export interface RiskReceipt {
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

const riskLabelWord: Readonly<Record<PiiLabel, string>> = {
  private_person: 'Name',
  private_email: 'Email',
  private_phone: 'Phone',
  private_id: 'ID',
  account_number: 'Account number',
  secret: 'Secret',
  private_key: 'Password/key',
  private_username: 'Username',
  private_date: 'Date',
  private_address: 'Address',
  private_url: 'URL',
  private_org: 'Organisation',
  private_ip: 'ip',
};

/** How easily somebody could be recognised by the values that the user keeps in clear. */
export function assessResidualRisk(spans: readonly ReviewSpan[], mode: RedactionMode | null): ResidualRisk {
  const kept = new Map<PiiLabel, number>();
  for (const { label, decision } of spans) if (decision === 'rejected') kept.set(label, (kept.get(label) ?? 0) + 1);

  const hardBlocks = [...kept]
    .filter(([label]) => directIdentifierLabels.has(label))
    .map(([label, count]): RiskContributor => {
      const times = count > 1 ? ` ×${count}` : '';
      return { kind: 'direct', label, detail: `${riskLabelWord[label]}${times} kept in output (not redacted)` };
    });

  const quasi = [...kept.keys()].filter((label) => quasiIdentifierLabels.has(label));
  const warnings: RiskContributor[] = [];
  if (quasi.length > 1) {
    const words = quasi.map((label) => riskLabelWord[label]).join(' + ');
    warnings.push({
      kind: 'quasi-cooccurrence',
      detail: `Quasi-identifiers kept together (${words}) — combination may re-identify`,
    });
  } else if (quasi[0]) {
    const where = mode === 'medical' ? ' kept — identifying in clinical context' : ' kept in output';
    warnings.push({ kind: 'quasi', label: quasi[0], detail: `${riskLabelWord[quasi[0]]}${where}` });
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
