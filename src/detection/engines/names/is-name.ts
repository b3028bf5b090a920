import type { EchoStrategy } from '../../profiles/echo-strategy';
import type { NameWords } from '../../vocabulary/name-words';
import type { TextWords } from '../../vocabulary/text-words';
import type { NameCues } from '../rules/name-cues';
import { hasCapital, type KnownNames, longestName, restOfLine } from './known-names';
import type { NameSurroundings } from './name-surroundings';
import type { Row } from './read-rows';
import { ThingTest } from './thing-test';

/** Behind these a person never stands, whatever the form: "w Annie". */
const inPlace = /^(?:we?|v[eo]?|во?)$/iu;

/** "in Poreč" */
const beforeTown = /^(?:in|aus|nach)$/;

/** "z. B. Patches", "36 °C. Labor": the letter before the dot begins no first name. */
const noInitialBehind = /(?:[\p{L}\d.°-]|(?<!\p{L})\p{Ll}\. )$/u;

/** The shortest word that may be another form of a first name, where no surname follows. */
const shortestForm = 5;

/** "St. Bartholomew Hospital", "San Francisco" */
const saint = /(?<!\p{L})(?:S(?:t|T|aint)\.? |San\s{1,20})$/u;

/** "syndrome de Gougerot-Sjögren" */
const illness = /(?<!\p{L})(?:maladie|syndrome|signe|thyroïdite) (?:de |d['’])$/iu;

/** "Mark the box" */
const object = /^\s{1,3}(?:the|an?|your|this|all|any|each|which|as) /;

/** Tells names from other capitalised words by first names and surnames, and by the words around them. */
export class NameTest {
  readonly #known: KnownNames;
  readonly #words: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #nameWords: NameWords;
  readonly #cues: NameCues | undefined;
  readonly #surroundings: NameSurroundings;
  readonly #things: ThingTest;

  constructor(known: KnownNames, surroundings: NameSurroundings, isManual: boolean) {
    this.#known = known;
    this.#words = known.words;
    this.#strategy = known.strategy;
    this.#nameWords = known.nameWords;
    this.#cues = known.cues;
    this.#surroundings = surroundings;
    this.#things = new ThingTest(known, isManual);
  }

  isName(row: Row): boolean {
    const { end } = this.#words.tokens[row.last]!;
    if (row.words.length > longestName) return false;
    if (this.#things.isAbbreviation(row)) return false;
    if (this.#words.isBeforeCompanyForm(end) || this.#words.isBehindOrgWord(row.first)) return false;
    const { start } = this.#words.tokens[row.first]!;
    const before = this.#words.text.slice(Math.max(0, start - 50), start);
    if (saint.test(before) || this.#cues?.namedAfter?.test(before)) return false;
    if (illness.test(before) && !row.words[0]!.isFirstName) return false;
    return (
      row.endsInInitial ||
      this.#isWholeName(row) ||
      this.#isInitialAndSurname(row) ||
      this.#isFirstNameAlone(row) ||
      this.#isSurnameAlone(row) ||
      this.#surroundings.tellName(row)
    );
  }

  /** "Anna Nowak", "Nowak Anna" */
  #isWholeName(row: Row): boolean {
    const [first, ...others] = row.words;
    if (others.length === 0) return false;
    const { end } = this.#words.tokens[row.last]!;
    const behind = this.#words.text.slice(end, end + 30);
    if (this.#strategy.alsoNames.has(first!.norm) && /^(?: {1,3}\p{Ll}+){1,2}:/u.test(behind)) return false; // "Max Swap size: 0"
    if (this.#nameWords.isFirstName(first!.text)) return true;
    if (this.#isInPhrase(row)) return false;
    const isSurnameFirst =
      first!.looksLikeSurname || this.#known.isRomance || this.#known.isListItem(row.first, row.last);
    return (
      first!.allCaps !== others[0]!.allCaps ||
      (first!.isFirstName && !this.#words.startsSentence(row.first) && !this.#isInPlace(row)) ||
      (isSurnameFirst && this.#known.isKnownFirstName(this.#words.tokens[row.last])) ||
      (!this.#known.isGerman && others.at(-1)!.isSurname) ||
      (this.#known.isRomance && others.some((word) => word.isSurname) && row.words.some((word) => word.isFirstName))
    );
  }

  /** "w Nowym Sączu", in the languages whose first names have such forms */
  #isInPlace({ first }: Row): boolean {
    return !this.#strategy.strictSuffixes && inPlace.test(this.#words.tokens[first - 1]?.word.text ?? '');
  }

  /** "J. Nowak", but not as the beginning of a list's item: "A. Scope of the agreement" */
  #isInitialAndSurname(row: Row): boolean {
    const { text, tokens } = this.#words;
    const { words, first, last, hasInitial } = row;
    if (!hasInitial || !words[0]!.cap || this.#things.isNoInitial(row)) return false;
    const behind = text.slice(tokens[last]!.end, tokens[last]!.end + 9);
    if (this.#words.startsLine(first) && !restOfLine.test(behind) && !/^ \p{Lu}\. ?\p{Lu}\p{Ll}/u.test(behind))
      return false;
    const { start, end } = tokens[first]!;
    const isHost = /^\.\p{Lu}\p{Ll}/u.test(text.slice(end, end + 3)); // "X.Org"
    return !isHost && !noInitialBehind.test(text.slice(Math.max(0, start - 4), start));
  }

  #isFirstNameAlone(row: Row): boolean {
    const { tokens, text } = this.#words;
    const token = tokens[row.last]!;
    const { word, end } = token;
    if (row.words.length > 1 || !this.#words.mayStandInRun(token) || this.#isInPhrase(row)) return false;
    if (this.#words.isMonth(token) || this.#things.isNoun(row.first)) return false;
    if (/^\. ?\p{Ll}/u.test(text.slice(end, end + 3)) && this.#strategy.alsoNames.has(word.norm)) return false; // "Max. flow"
    if (object.test(text.slice(end, end + 12)) && this.#words.startsSentence(row.first)) return false;
    if (this.#known.isKnownFirstName(token)) return true;
    const mayBeInflected = !this.#strategy.strictSuffixes && word.text.length >= shortestForm && !this.#isInPlace(row);
    return mayBeInflected && !this.#words.startsSentence(row.first) && this.#nameWords.isFirstName(word.text);
  }

  /** "Zimmer 4: Lindner, Fieber" In Romance languages, "según Quintanilla" and "Sorne Beitia", but not "en Quintanilla". */
  #isSurnameAlone(row: Row): boolean {
    if (this.#things.isNoun(row.first) || this.#isInPhrase(row)) return false;
    const { text, tokens } = this.#words;
    const { places, sureSurnames } = this.#cues ?? {};
    if ((places ?? beforeTown).test(tokens[row.first - 1]?.word.norm ?? '')) return false;
    if (!places) {
      const isBeforeFirstName =
        text.startsWith(', ', tokens[row.last]!.end) && this.#known.isKnownFirstName(tokens[row.last + 1]); // "OKONKWO, Daniel"
      return row.words.length === 1 && row.words[0]!.isSurname && !isBeforeFirstName;
    }
    return this.#known.isListedSurname(tokens[row.last]) && (!!sureSurnames || !this.#words.startsSentence(row.first));
  }

  /** Whether a capitalised word beside them makes the words a part of something else: "West Virginia", "Victoria Station". */
  #isInPhrase({ first, last }: Row): boolean {
    const { tokens } = this.#words;
    const [before, behind] = [tokens[first - 1], tokens[last + 1]];
    // A language with articles for this gives every noun a capital.
    if (this.#known.isGerman) return false;
    const isPhraseBefore =
      hasCapital(before) &&
      this.#words.areSpaced(before, tokens[first]) &&
      !before!.word.isTitle &&
      !before!.word.isRole &&
      !this.#words.startsSentence(first - 1);
    return isPhraseBefore || (hasCapital(behind) && this.#words.areSpaced(tokens[last], behind));
  }
}
