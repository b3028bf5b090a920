import { randomUUID, randomBytes as systemRandomBytes } from 'node:crypto';
import type { MaskEntry } from '../../shared/mask-entries';
import { isPlaceholderLabelWord } from '../../shared/placeholder-tokens';
import { pseudonymiseText, type SnapshotRun, type SnapshotToken } from '../../shared/pseudonymise-text';
import { type FormatVersion, isNamespaceCode } from '../../shared/snapshot-tokens';
import { type ContentKey, computeContentKey, hashText } from './content-key';

/** All that is stored of a snapshot but its tokens. The pseudonymised text itself is made again when it is needed. */
export interface SnapshotHeader extends ContentKey {
  readonly id: string;
  readonly projectId: string;
  readonly namespace: string;
  readonly formatVersion: FormatVersion;
  readonly reviewRevision: number;
  readonly sourceLength: number;
  readonly outputHash: string;
  readonly outputLength: number;
  readonly tokenCount: number;
  readonly occurrenceCount: number;
  readonly legacyGrouping: boolean;
  readonly redactionMode: string | null;
  readonly language: string | null;
  /** What looked like a token in the document itself. */
  readonly sourceLiterals: readonly string[];
  /** UTC, as "YYYY-MM-DD HH:MM:SS". */
  readonly createdAt: string;
  readonly lastUsedAt: string | null;
}

export interface NewSnapshot {
  readonly header: Omit<SnapshotHeader, 'createdAt' | 'lastUsedAt'>;
  readonly tokens: readonly SnapshotToken[];
  readonly runs: readonly SnapshotRun[];
  readonly output: string;
}

type RandomBytes = (count: number) => Uint8Array;

/** Thrown when no free code was found, which with a sound source of random bytes doesn't happen. */
export class NamespaceExhaustedError extends Error {
  override readonly name = 'NamespaceExhaustedError';
}

const namespaceAlphabet = '0123456789ABCDEFGHJKMNPQRSTVWXYZ';
const defaultAttempts = 16;

/** Draws a code that no part of Quorvan would take for a word. */
export function generateNamespace(randomBytes: RandomBytes = systemRandomBytes): string {
  for (let draw = 0; draw < defaultAttempts; draw++) {
    const bytes = randomBytes(6);
    if (bytes.length < 6) throw new RangeError('RANDOM_SHORT');
    const code = Array.from(bytes.subarray(0, 6), (byte) => namespaceAlphabet[byte & 31]).join('');
    if (isNamespaceCode(code) && !isPlaceholderLabelWord(code)) return code;
  }
  throw new NamespaceExhaustedError('No snapshot code could be drawn');
}

/** Draws a code that neither the text, whatever its letters look like, nor another snapshot holds. */
function drawFreeNamespace(
  source: string,
  isTaken: (code: string) => boolean,
  attempts: number,
  randomBytes?: RandomBytes,
): string {
  const shownText = source.normalize('NFKC').toUpperCase();
  for (let attempt = 0; attempt < attempts; attempt++) {
    const code = generateNamespace(randomBytes);
    if (!shownText.includes(code) && !isTaken(code)) return code;
  }
  throw new NamespaceExhaustedError('No free snapshot code was found');
}

/** What looks like a token in the text already, in upper case and without repeats. */
export function findSourceLiterals(source: string, limit = 200): string[] {
  const found = new Set<string>();
  for (const pattern of [/<[a-z][a-z_]*_\d{1,7}>/gi, /<PV_[a-z0-9]{4,8}_[a-z_]{1,32}_\d{1,7}>/gi])
    for (const [literal] of source.matchAll(pattern)) {
      if (found.size >= limit) return [...found];
      found.add(literal.toUpperCase());
    }
  return [...found];
}

/** Makes a snapshot with a code of its own. Nothing is stored here. */
export function createSnapshot(options: {
  readonly projectId: string;
  readonly source: string;
  readonly mask: readonly MaskEntry[];
  readonly reviewRevision: number;
  readonly redactionMode: string | null;
  readonly language: string | null;
  readonly isNamespaceTaken: (code: string) => boolean;
  readonly formatVersion?: FormatVersion;
  readonly randomBytes?: RandomBytes;
  /** How many codes are drawn at most. */
  readonly attempts?: number;
}): NewSnapshot {
  const {
    source,
    mask,
    isNamespaceTaken,
    formatVersion = 1,
    randomBytes,
    attempts = defaultAttempts,
    ...project
  } = options;
  const namespace = drawFreeNamespace(source, isNamespaceTaken, attempts, randomBytes);
  const { text: output, tokens, runs, legacyGrouping } = pseudonymiseText(source, mask, { namespace, formatVersion });
  return {
    header: {
      ...project,
      ...computeContentKey(source, mask, formatVersion),
      id: randomUUID(),
      namespace,
      formatVersion,
      sourceLength: source.length,
      outputHash: hashText(output),
      outputLength: output.length,
      tokenCount: tokens.length,
      occurrenceCount: runs.length,
      legacyGrouping,
      sourceLiterals: findSourceLiterals(source),
    },
    tokens,
    runs,
    output,
  };
}
