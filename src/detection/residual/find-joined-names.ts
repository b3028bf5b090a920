import { type NamedSpan, widen } from './find-name-echoes';
import type { ResidualFind } from './residual-find';
import type { TextWords } from './text-words';

const blank = '[ \\t\\u00a0\\u202f]';
const joint = `${blank}(?:and|und|et|y|e|i|a|en|och|og|ve|и|і|та|&)${blank}`;
const jointBefore = new RegExp(`${joint}$`, 'u');
const jointAfter = new RegExp(`^${joint}`, 'u');
const longestJoint = 5;

/** "Featherstone and Quillan": whoever is joined to somebody who is redacted already. */
export function* findJoinedNames(names: TextWords, spans: readonly NamedSpan[]): Generator<ResidualFind> {
  const { text, tokens } = names;
  const persons = spans.filter(({ label }) => label === 'private_person');
  const starts = new Set(persons.map(({ start }) => start));
  const ends = new Set(persons.map(({ end }) => end));
  for (const [i, token] of tokens.entries()) {
    if (!names.mayStandInRun(token)) continue;
    const { start, end } = widen(names, i);
    const before = jointBefore.exec(text.slice(Math.max(0, start - longestJoint), start));
    const after = jointAfter.exec(text.slice(end, end + longestJoint));
    const isJoined = (before && ends.has(start - before[0].length)) || (after && starts.has(end + after[0].length));
    if (!isJoined || names.isBeforeCompanyForm(end)) continue;
    const isName = token.word.looksLikeSurname || token.word.isFirstName;
    yield { start, end, kind: 'name-pair', label: 'private_person', score: isName ? 0.7 : 0.5 };
  }
}
