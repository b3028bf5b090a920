import type { ParseKeys } from 'i18next';
import type { CSSProperties } from 'react';
import { isPiiLabel, type PiiLabel, piiKindOf } from '../../shared/pii';
import { i18n } from '../shell/language/i18n';

/** Sets `--tone` and `--tone-soft`, which chips and marks are drawn in: the same for a label wherever it stands. */
export function labelTone(label: string): CSSProperties {
  const { colour } = piiKindOf(label);
  return { '--tone': `var(--color-${colour})`, '--tone-soft': `var(--color-${colour}-soft)` } as CSSProperties;
}

const hasName = (label: string): label is Exclude<PiiLabel, 'private_ip'> =>
  label !== 'private_ip' && isPiiLabel(label);

/** A new kind of data needs its name in the English catalogue. */
const nameKey = (label: Exclude<PiiLabel, 'private_ip'>): ParseKeys => `review.label.${label}`;

export const labelDisplayName = (label: string): string =>
  hasName(label) ? i18n.t(nameKey(label)) : label.replace('private_', '');
