import type { CSSProperties } from 'react';
import { piiLabels } from '../../shared/pii';
import { i18n } from '../shell/language/i18n';

/** The colour of each label, the same in text, table and filters. A label without one is neutral. */
const reviewLabelColours: Readonly<Record<string, string>> = {
  private_person: 'person',
  private_email: 'email',
  private_phone: 'phone',
  private_address: 'address',
  private_date: 'date',
  account_number: 'account',
  private_url: 'url',
  private_key: 'key',
  private_id: 'id',
  private_org: 'org',
};

/** Sets `--tone` and `--tone-soft`, which chips and marks are drawn in. */
export function labelTone(label: string): CSSProperties {
  const colour = reviewLabelColours[label] ?? 'other';
  return { '--tone': `var(--color-${colour})`, '--tone-soft': `var(--color-${colour}-soft)` } as CSSProperties;
}

const hasName = (label: string): label is Exclude<(typeof piiLabels)[number], 'private_ip'> =>
  label !== 'private_ip' && (piiLabels as readonly string[]).includes(label);

export const labelDisplayName = (label: string): string =>
  hasName(label) ? i18n.t(`review.label.${label}`) : label.replace('private_', '');
