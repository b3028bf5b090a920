import type { TextWords } from '../vocabulary/text-words';
import type { ResidualFind } from './residual-find';

const maxGap = 14;
const gap = /^[ \t\u00a0\u202f.:,]*(?:nr\.?[ \t\u00a0]*\d+[ \t\u00a0\u202f.:,]*)?$/i;
const maxWords = 3;

/** The indexes of the token and of what goes on with it, three words at most, as long as each may be part of a name. */
function nameFrom(words: TextWords, index: number): readonly number[] {
  const parts = [index];
  for (let next = words.neighbour(index, 1); next >= 0 && parts.length < maxWords; next = words.neighbour(next, 1)) {
    if (!words.isNameLike(words.tokens[next])) break;
    parts.push(next);
  }
  return parts;
}

/** "Dr Anna Nowak", "the landlord, Piotr Zając": a name behind a title, or behind what somebody is. */
export function* findNamesAfterTitles(words: TextWords): Generator<ResidualFind> {
  const { text, tokens } = words;
  for (const [i, { end, word }] of tokens.entries()) {
    const { isTitle, isRole } = word;
    if (!isTitle && !isRole) continue;
    const next = tokens[i + 1]?.word.norm === 'nr' ? i + 2 : i + 1;
    const first = tokens[next];
    if (!first || first.start > end + maxGap || !gap.test(text.slice(end, first.start)) || !words.isNameLike(first))
      continue;
    const name = nameFrom(words, next);
    const isAlone = name.length === 1;
    const last = tokens[name.at(-1)!]!;
    if (words.isBeforeCompanyForm(last.end) || words.isBehindOrgWord(i)) continue;
    if (!isTitle && isAlone && words.startsSentence(next)) continue;
    const score = isTitle ? (isAlone ? 0.8 : 0.88) : isAlone ? 0.6 : 0.78;
    yield { start: first.start, end: last.end, kind: 'name-after-title', label: 'private_person', score };
  }
}
