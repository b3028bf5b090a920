import type { EchoStrategy } from '../../profiles/echo-strategy';
import type { Range } from '../../ranges';
import type { DescribedWord } from '../../vocabulary/describe-word';
import { nameWordsOf } from '../../vocabulary/name-words';
import type { TextWords } from '../../vocabulary/text-words';
import type { WordToken } from '../../vocabulary/tokenize-words';
import { type NameCues, nameCues } from '../rules/name-cues';
import { otherWordTest } from './other-words';
import { type SentenceWords, sentenceWords } from './sentence-words';

/** How many signs away another name stands at most: people are written about together. */
const neighbourhood = 400;
const mostWords = 3;
/** How many names may rest on one that is known. */
const mostForOne = 3;
/** "Adélka Míčková": a woman's name at the beginning of a sentence, but not "Zeznania Ducia". */
const womansName = /(?<![lłл])[aeiyаяі] \p{Lu}\p{L}*(?:ov[áa]|[sc]k[áa]|[сц]кая|[сц]ька)$/u;
/** Behind these a person never stands, whatever the form: "w Annie". */
export const inPlace = /^(?:we?|v[eo]?|во?)$/iu;
/** "Чащиной А. и", "Kacprem M" */
const initialsBehind = /^ \p{Lu}\.? ?(?:\p{Lu}\.)?(?=[ \t]\p{Ll}|[ \t]*(?:[.,;:)(\n]|$))/u;
/** Polish and Czech cases in which nobody does anything: "Paczkę zostawił ..." */
const noSubject = /(?:[ęąuů]|em|ie|mu|ho)$/u;
/** "Твоя Рая" below a letter */
const yours = /^(?:twój|twoja|wasz|wasza|tvůj|tvoje|tvoj|tvoja|váš|vaše|vaša|твой|твоя|ваш|ваша|твій)$/iu;
/** "Приёмщик Рычков обещал": how trades end. */
const trade = /(?:ник|[чщ]ик|тель|тор|ист|nik|nička|t[oe]r|telka|arz|arka|istka?)$/u;
/** "PostScript", "MSSanté", "Linux'a" */
const isProgram = /\p{Ll}\p{Lu}|^\p{Lu}{2}|['’]\p{Ll}{1,2}$/u;
const latin = /^\p{Script=Latin}/u;
const isMoreThanName = /^(?:\+|[^\s\p{L}]?\d| \d|[.@/-]\p{L}|:)/u;

class SentenceReader {
  readonly #words: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #lists: SentenceWords;
  readonly #isOther: (word: string) => boolean;
  readonly #cues: NameCues | undefined;

  constructor(words: TextWords, strategy: EchoStrategy, lists: SentenceWords) {
    this.#words = words;
    this.#strategy = strategy;
    this.#lists = lists;
    this.#isOther = otherWordTest(strategy);
    this.#cues = nameCues[strategy.language];
  }

  *names(): Generator<Range> {
    const { tokens } = this.#words;
    for (let first = 0; first < tokens.length; first++) {
      if (!this.#isNameLike(tokens[first])) continue;
      let last = first;
      while (this.#isNameLike(tokens[last + 1]) && this.#words.areSpaced(tokens[last], tokens[last + 1])) last++;
      // What is left of a row that begins its sentence has an ordinary word before the name: "Zeznania Ducia".
      if (last > first && this.#words.startsSentence(first) && !this.#isWhole(first, last)) first++;
      const initials = initialsBehind.exec(this.#words.text.slice(tokens[last]!.end, tokens[last]!.end + 9))?.[0] ?? '';
      const end = tokens[last]!.end + initials.length;
      if (last - first < mostWords && this.#isPerson(first, last, end)) yield { start: tokens[first]!.start, end };
      first = last;
    }
  }

  /** "Adélka Míčková", "Аліса Тимчук скаржиться" */
  #isWhole(first: number, last: number): boolean {
    const { tokens, text } = this.#words;
    if (last !== first + 1) return false;
    const does = tokens[last + 1];
    return (
      womansName.test(text.slice(tokens[first]!.start, tokens[last]!.end)) ||
      (!trade.test(tokens[first]!.word.text) &&
        tokens[last]!.word.looksLikeSurname &&
        this.#words.areSpaced(tokens[last], does) &&
        !!this.#strategy.peopleDo?.test(does!.word.text))
    );
  }

  #isNameLike(token: WordToken | undefined): token is WordToken {
    return (
      !!token &&
      token.word.cap &&
      token.word.text.length > 2 &&
      this.#words.mayStandInRun(token) &&
      !(isProgram.test(token.word.text) && !this.#lists.form.test(token.word.text)) &&
      !(this.#cues && this.#words.nounsBehind(this.#cues.determiner).has(token.word.norm)) &&
      !this.#isOther(token.word.text)
    );
  }

  #isPerson(first: number, last: number, end: number): boolean {
    const { tokens, text } = this.#words;
    const { word } = tokens[last]!;
    const next = tokens[last + 1];
    const behind = text.slice(end, end + 3);
    if (word.text.length < 5 && /^\. \p{Lu}/u.test(behind)) return false; // "Mar. Ca. Serra"
    if (isMoreThanName.test(behind) || this.#words.isBeforeCompanyForm(end) || /^ \p{Lu}/u.test(behind)) return false;
    const goesOn = !!next && /^ \p{Ll}/u.test(behind);
    const doesSomething = goesOn && !!this.#strategy.peopleDo?.test(next.word.text);
    if (goesOn && !doesSomething && this.#lists.adjective?.test(word.text)) return false;
    const isName =
      this.#isInSentence(first, goesOn) ||
      (last > first
        ? this.#isWhole(first, last)
        : this.#isSignature(first) ||
          (goesOn && this.#lists.formAtStart.test(word.text)) ||
          (doesSomething && this.#isSubject(word)));
    return isName && !this.#lists.foreign?.test(text.slice(Math.max(0, end - 100), end + 60));
  }

  #isSubject(word: DescribedWord): boolean {
    return !noSubject.test(word.text) && (word.looksLikeSurname || nameWordsOf(this.#strategy).isFirstName(word.text));
  }

  /** A family name on a line of its own. */
  #isSignature(index: number): boolean {
    const { tokens, text } = this.#words;
    const { word, start, end } = tokens[index]!;
    return (
      !!this.#lists.formAlone?.test(word.text) &&
      /(?:^|\n) *$/.test(text.slice(Math.max(0, start - 40), start)) &&
      /^ *(?:\n|$)/.test(text.slice(end, end + 40))
    );
  }

  /** The word before a name, or the one before an office in capitals: "inspektorka OSPOD Malá". */
  #leader(first: number): WordToken | undefined {
    const { tokens } = this.#words;
    const [role, before] = [tokens[first - 2], tokens[first - 1]];
    return before?.word.allCaps && role?.word.isRole && this.#words.areSpaced(role, before) ? role : before;
  }

  /** Whether a sentence leads to the word, and to no place or thing. */
  #isInSentence(first: number, goesOn: boolean): boolean {
    const { tokens, text } = this.#words;
    const { word, start, end } = tokens[first]!;
    const before = this.#leader(first);
    if (!before || before.word.isOrg) return false;
    if (latin.test(before.word.text) !== latin.test(word.text)) return false; // a product in a Russian sentence
    if (yours.test(before.word.text) && /^\s*(?:\n|$)/.test(text.slice(end, end + 20))) return true;
    const gap = text.slice(tokens[first - 1]!.end, start);
    if (/^\.? \d{1,3}(?:\/\d)?[:.,]? {1,3}$/.test(gap)) return !!this.#lists.beds?.test(before.word.text);
    const isSmall = before.word.startsSmall;
    // "entre Douro e Vouga"
    if (/^[yei]$/.test(before.word.text) && this.#isOther(tokens[first - 2]?.word.text ?? '')) return false;
    if (!isSmall && !(goesOn && !before.word.allCaps && this.#words.startsSentence(first - 1))) return false;
    if (gap === ', ') return isSmall;
    if (gap === ' (') return before.word.isRole;
    if (gap === ': ') return !!this.#cues?.sureSurnames && word.looksLikeSurname; // "Prelievi da fare: Zuin"
    if (gap === '. ') return this.#lists.shortRoles.has(before.word.text.toLowerCase());
    if (gap !== ' ') return false;
    return (
      !this.#lists.beforeOthers.has(before.word.text.toLowerCase()) ||
      this.#lists.form.test(word.text) ||
      (!inPlace.test(before.word.text) && nameWordsOf(this.#strategy).isFirstName(word.text))
    );
  }
}

/**
 * Finds names that nothing but their capital tells: "Zeznania Ducia". Slavic languages give a capital to names alone,
 * and where one person is named, others are. `people` are the places of names that are known.
 */
export function* findInSentences(
  words: TextWords,
  strategy: EchoStrategy,
  people: readonly number[],
): Generator<Range> {
  const lists = sentenceWords[strategy.language];
  if (!lists || people.length === 0) return;
  const known = [...people].sort((a, b) => a - b);
  const found: Range[] = [];
  let next = 0;
  for (const name of new SentenceReader(words, strategy, lists).names()) {
    while (known[next]! < name.start - neighbourhood) next++;
    if (known[next]! < name.end + neighbourhood) found.push(name);
  }
  // Where hardly anybody is known, the capitals belong to what a contract defines: "the Order", "the Form".
  if (found.length <= mostForOne * known.length) yield* found;
}
