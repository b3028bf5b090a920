import type { RestoreDiagnostic } from '../../shared/restore';
import { isNamespaceCode, isTokenWord, tokenText } from '../../shared/snapshot-tokens';
import type { RestoreView } from './restore-snapshot-store';

/** Something in an answer that looks like a token. Namespace and body are in upper case, without escapes. */
interface TokenLike {
  readonly start: number;
  readonly raw: string;
  readonly opener?: string;
  readonly closer?: string;
  readonly namespace?: string;
  readonly body?: string;
  /** The name in a placeholder of the older form, "<PERSON_3>". */
  readonly legacyName?: string;
  /** True when a letter, a digit or "_" stands right before it. */
  readonly followsWord: boolean;
}

/** What stands around a token, in all the ways that an AI writes it. */
export const opener = String.raw`&lt;|&#60;|\\u003c|\\<|<|＜|\[\[|\[`;
export const closer = String.raw`&gt;|&#62;|\\u003e|\\>|>|＞|\]\]|\]`;
// An AI translates the word in a token, too.
const word = String.raw`[\p{L}\p{M}\p{N}]{1,32}`;
const tokenLike = new RegExp(
  String.raw`(?:(?<opener>${opener})[ \t]{0,2})?PV\\?_(?<namespace>[a-z0-9]{1,12})\\?_(?<body>${word}(?:\\?_${word}){0,6})(?:[ \t]{0,2}(?<closer>${closer}))?` +
    String.raw`|(?:&lt;|<)(?!PV_)(?<legacyName>[a-z][a-z_]{0,63}_\d{1,7})(?:&gt;|>)`,
  'giu',
);

/** All that looks like a token, of any snapshot and in whatever brackets. */
export const findTokenLike = (text: string): TokenLike[] =>
  [...text.matchAll(tokenLike)].map(({ 0: raw, index: start, groups = {} }) => ({
    start,
    raw,
    opener: groups.opener,
    closer: groups.closer,
    namespace: groups.namespace?.toUpperCase(),
    body: groups.body?.replaceAll('\\', '').toUpperCase(),
    legacyName: groups.legacyName?.toUpperCase(),
    followsWord: /[\p{L}\p{M}\p{N}_]$/u.test(text.slice(Math.max(0, start - 2), start)),
  }));

type Explanation = Pick<RestoreDiagnostic, 'kind' | 'namespace' | 'body' | 'shape' | 'hint' | 'candidates'>;

/** Why a token-like text that is no token of the snapshot is none. Null when it is ordinary text after all. */
export function explainTokenLike(found: TokenLike, view: RestoreView): Explanation | null {
  const { opener, closer, legacyName } = found;
  if (legacyName) return { kind: view.sourceLiterals.has(`<${legacyName}>`) ? 'source_literal' : 'legacy' };

  const namespace = found.namespace!;
  const body = found.body!;
  const malformed = { kind: 'malformed', namespace, body } as const;
  const isBare = !opener && !closer;
  if (isBare && (!isNamespaceCode(namespace) || found.followsWord)) return null;
  if (view.sourceLiterals.has(tokenText(namespace, body))) return { kind: 'source_literal', namespace };
  if (isBare) return { ...malformed, shape: 'no_brackets' };
  const brackets = `${opener ?? ''}${closer ?? ''}`;
  if (/[[\]]/.test(brackets)) return { ...malformed, shape: 'square_brackets' };
  if (/[＜＞]/.test(brackets)) return { ...malformed, shape: 'fullwidth_brackets' };
  if (!opener || !closer) return { ...malformed, shape: 'broken' };
  if (!isNamespaceCode(namespace)) return malformed;
  if (namespace !== view.namespace) return { kind: 'wrong_snapshot', namespace };
  return explainBody(body, view) ?? malformed;
}

/** What is wrong with the body of a token that names the right snapshot, or null when the snapshot has it. */
function explainBody(body: string, { tokens, formatVersion, namespace }: RestoreView): Explanation | null {
  const malformed = { kind: 'malformed', namespace, body } as const;
  const parts = body.split('_');
  const numbers = parts.filter((part) => /^\d{1,7}$/.test(part));
  const word = parts.filter((part) => !numbers.includes(part)).join('_');
  if (numbers.length > 1) {
    const candidates = numbers.map((number) => `${word}_${number}`).filter((candidate) => tokens.has(candidate));
    return { kind: 'ambiguous', namespace, hint: 'several_numbers', candidates };
  }
  if (!word || parts.at(-1) !== numbers[0]) return { ...malformed, shape: 'broken' };
  if (!isTokenWord(word, formatVersion))
    return { ...malformed, ...(formatVersion === 1 && isTokenWord(word, 2) && { hint: 'long_label' as const }) };
  return tokens.has(body) ? null : { kind: 'unknown', namespace, body };
}
