import { createHash } from 'node:crypto';
import type { MaskEntry } from '../../shared/mask-entries';
import type { FormatVersion } from '../../shared/snapshot-tokens';

/** Stored hashes are compared with new ones for ever, so this stays as it is: SHA-256 of the text as UTF-8, in hex. */
export const hashText = (text: string): string => createHash('sha256').update(text, 'utf8').digest('hex');

export interface ContentKey {
  readonly contentKey: string;
  readonly sourceHash: string;
  readonly maskHash: string;
}

/** Names a text together with what is hidden in it: equal keys give equal pseudonymised texts, but for the namespace. */
export function computeContentKey(
  source: string,
  mask: readonly MaskEntry[],
  formatVersion: FormatVersion = 1,
): ContentKey {
  const entries = [...mask]
    .sort((a, b) => a.start - b.start || a.end - b.end || (a.label < b.label ? -1 : Number(a.label > b.label)))
    .map((entry) => [entry.start, entry.end, entry.label, entry.origin, entry.propagatedFrom, entry.mergeTail ? 1 : 0]);
  const sourceHash = hashText(source);
  const maskHash = hashText(JSON.stringify(entries));
  return { contentKey: hashText([`v${formatVersion}.b1`, sourceHash, maskHash].join('\n')), sourceHash, maskHash };
}
