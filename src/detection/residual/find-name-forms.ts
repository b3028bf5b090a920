/*
 * Finds names by their form alone, without any person known beforehand: an initial with a surname,
 * capitalised words in a row, a lone first name, and words in capitals. Rows of words come from
 * one shared generator, which each caller gives its own test and longest length. Scores start from
 * a base and move with signs such as a known first name or the place in the line.
 */
import type { TextWords } from '../vocabulary/text-words';
import type { WordToken } from '../vocabulary/tokenize-words';
import type { ResidualFind } from './residual-find';

const person = { label: 'private_person' } as const;
const romanDigits = /^[IVXLCDM]+$/;

/** "J. Nowak" */
export function* findInitials(words: TextWords): Generator<ResidualFind> {
  for (const [i, { start, word }] of words.tokens.entries()) {
    const surname = words.tokens[i + 1];
    if (word.text.length !== 1 || !words.isInitialOf(i, i + 1) || word.isTitle) continue;
    // `surname` is undefined behind the last token, so `mayStandInRun` has to be asked before its
    // `word` is read.
    if (!words.mayStandInRun(surname) || !surname.word.cap) continue;
    // A letter such as "V" may be a numeral. This is tested first, so at the start of a line it
    // still gets 0.4 and not 0.45.
    const score = romanDigits.test(word.text) ? 0.4 : words.startsLine(i) ? 0.45 : 0.6;
    yield { start, end: surname.end, ...person, kind: 'name-pair', score };
  }
}

/** Names of words that all pass, up to `longest` of them, by the index of the first. */
function* runsOf(
  words: TextWords,
  longest: number,
  passes: (token: WordToken) => boolean,
): Generator<[index: number, run: readonly WordToken[]]> {
  const { tokens } = words;
  const isPart = (index: number) => {
    const token = tokens[index];
    return !!token && passes(token) && words.mayStandInRun(token);
  };
  for (let i = 0; i < tokens.length; i++) {
    if (!isPart(i)) continue;
    const run = [tokens[i]!];
    const first = i;
    // `i` moves along with the run, so the outer loop goes on behind it and no word starts a
    // second run.
    for (let next = words.neighbour(i, 1); isPart(next) && run.length < longest; next = words.neighbour(i, 1)) {
      run.push(tokens[next]!);
      i = next;
    }
    yield [first, run];
  }
}

/**
 * Wants a capital behind the hyphen: "Quell-Orb" passes, "Quell-orb" does not.
 */
const isDoubleName = ({ word }: WordToken) => /^[^-]+-.*\p{Lu}/u.test(word.text);
const restOfLine = /^[ \t\u00a0]*[,.;:]?[ \t\u00a0]*(?:[\r\n]|$)/;

const isAloneOnLine = (words: TextWords, index: number, end: number) =>
  words.startsLine(index) && restOfLine.test(words.text.slice(end, end + 40));

/** Two or three capitalised words in a row: "Anna Nowak". */
export function* findCapitalisedRuns(words: TextWords, baseScore: number): Generator<ResidualFind> {
  // Runs may grow to four so that long ones can be turned down: of "Zab Zec Zid Zof Zuq Zyx" the
  // first four words are dropped as one run, and "Zuq Zyx" follows as a run of two.
  for (const [i, run] of runsOf(words, 4, ({ word }) => word.cap)) {
    const last = run.at(-1)!;
    if (run.length < 2 || run.length > 3 || words.isBeforeCompanyForm(last.end) || words.isBehindOrgWord(i)) continue;
    // With a base of 0.4, "Hannah van der Quell-Orb" gets 0.2 for the first name and 0.1 for the
    // double name, 0.7 in all. A name alone on its line gains 0.1 and is spared the deduction for
    // starting a sentence.
    const score =
      baseScore +
      (run.some(({ word }) => word.looksLikeSurname || word.isFirstName) ? 0.2 : 0) +
      (run.some(isDoubleName) ? 0.1 : 0) +
      (isAloneOnLine(words, i, last.end) ? 0.1 : words.startsSentence(i) ? -0.1 : 0) -
      (run.length === 3 ? 0.05 : 0);
    yield { start: run[0]!.start, end: last.end, ...person, kind: 'name-pair', score };
  }
}

/** A first name without a surname: "call Hannah". */
export function* findFirstNames(words: TextWords, baseScore: number): Generator<ResidualFind> {
  for (const [i, token] of words.tokens.entries()) {
    const { start, end, word } = token;
    if (!word.cap || !word.isFirstName || !words.mayStandInRun(token) || words.isMonth(token)) continue;
    const score = words.startsSentence(i) && !isAloneOnLine(words, i, end) ? baseScore - 0.1 : baseScore;
    yield { start, end, ...person, kind: 'name-pair', score };
  }
}

/** A name written in capitals, in a line that is not written so as a whole. */
export function* findCapsRuns(words: TextWords): Generator<ResidualFind> {
  const isInHeading = headingTest(words.text);
  for (const [, run] of runsOf(words, 3, ({ word }) => word.allCaps)) {
    const first = run[0]!;
    const last = run.at(-1)!;
    const isAlone = run.length === 1;
    // A single word in capitals is often an abbreviation or a numeral, so it needs four letters
    // and one that is no Roman digit.
    if (isAlone && (first.word.norm.length < 4 || romanDigits.test(first.word.text))) continue;
    if (isInHeading(first.start) || words.isBeforeCompanyForm(last.end)) continue;
    const score = (isAlone ? 0.3 : 0.45) + (run.some(({ word }) => word.looksLikeSurname) ? 0.15 : 0);
    yield { start: first.start, end: last.end, ...person, kind: 'caps-name', score };
  }
}

/** Whether a place lies in a line of capitals. Ask for places in text order: each line is looked at once. */
function headingTest(text: string): (place: number) => boolean {
  let lineEnd = -1;
  let isHeading = false;
  return (place) => {
    if (place > lineEnd) {
      const lineStart = text.lastIndexOf('\n', place - 1) + 1;
      lineEnd = text.indexOf('\n', place);
      if (lineEnd < 0) lineEnd = text.length;
      const line = text.slice(lineStart, lineEnd);
      const capitals = line.match(/\p{Lu}/gu)?.length ?? 0;
      const small = line.match(/\p{Ll}/gu)?.length ?? 0;
      // "THE WILL OF ZYRA QUELL" is all capitals and has five words, so it is a heading. "ZYRA
      // QUELL" alone on a line has too few words and can still be found.
      isHeading = capitals >= 0.85 * (capitals + small) && line.trim().split(/\s+/).length >= 4;
    }
    return isHeading;
  };
}
