import { isPiiLabel, type PiiLabel, piiKinds, piiLabels } from './pii';

/**
 * How tokens are worded. Stored snapshots are read in the version they were made in, so neither may ever change.
 * New ones are written in version 1.
 */
export type FormatVersion = 1 | 2;

const wordsByVersion = {
  1: new Set(piiLabels.map((label) => piiKinds[label].word)),
  2: new Set(piiLabels.map((label) => label.toUpperCase())),
};

/** True for a word that names a label in tokens of that version. */
export const isTokenWord = (word: string, version: FormatVersion): boolean => wordsByVersion[version].has(word);

/** "PERSON_3": what a token says of the value it stands for. */
export function tokenBody(label: PiiLabel, number: number, version: FormatVersion = 1): string {
  if (!isPiiLabel(label)) throw new RangeError(`UNKNOWN_LABEL:${label}`);
  return `${version === 1 ? piiKinds[label].word : label.toUpperCase()}_${number}`;
}

/** "<PV_7QK2MX_PERSON_3>", or "<PERSON_3>" in a preview, which belongs to no snapshot. */
export const tokenText = (namespace: string | null, body: string): string =>
  namespace === null ? `<${body}>` : `<PV_${namespace}_${body}>`;

/** True for the six characters that tie a token to its snapshot. */
export const isNamespaceCode = (code: string): boolean => /^[0-9A-HJKMNP-TV-Z]{6}$/.test(code);
