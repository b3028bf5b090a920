import type { KnownNames } from './known-names';
import type { Row } from './read-rows';

/** "Annexe B. Automatisation" */
const division = /(?<!\p{L})(?:anhang|annexe|ap[eé]ndice|appendi(?:ce|x)|part[ei]?|teil|system)\s{1,30}$/iu;

/** "M. Parkinson": before these names the letter stands for "Morbus", where it is no title. */
const diseases = new Set(['Addison', 'Alzheimer', 'Basedow', 'Bechterew', 'Crohn', 'Hodgkin', 'Menière', 'Parkinson']);

/** "the Hickman line", "a Thomas splint" */
const instrument =
  /^ (?:lines?|splints?|catheters?|tubes?|drains?|forceps|clamps?|needles?|frames?|collars?|stockings?|scores?|scale|sign|test|reflex|criteria|classification|man(?:oeuvre|euver)|position|incision|repair|procedure|syndrome|disease|fracture)(?!\p{L})/u;

/** "LDL" */
const withoutVowels = /^[B-DF-HJ-NP-TV-XZ]{3,}$/;

/** Tells where words that people are called by name a thing. */
export class ThingTest {
  readonly #known: KnownNames;
  readonly #isManual: boolean;
  #chapters: ReadonlySet<string> | undefined;

  constructor(known: KnownNames, isManual: boolean) {
    this.#known = known;
    this.#isManual = isManual;
  }

  /** "the Hickman line", "Роза «Глория Дей»", and in a manual "a Gerber viewer": there it is no name, wherever it stands. */
  isNoun(index: number): boolean {
    const { cues, words } = this.#known;
    const { start, end, word } = words.tokens[index]!;
    const behind = words.text.slice(end, end + 20);
    const isQuoted = words.text[start - 1] === '«' && behind.startsWith('»');
    if (instrument.test(behind) || isQuoted || behind.startsWith(' «')) return true;
    return this.#isManual && !!cues && words.nounsBehind(cues.determiner).has(word.norm);
  }

  /** "Colesterol LDL", and in a manual "SIGNO DE CALDERÓN": there capitals alone tell no name, unless it is a whole one. */
  isAbbreviation({ words: [first, ...others] }: Row): boolean {
    if (this.#known.isRomance && others.some((word) => withoutVowels.test(word.text) && !word.isSurname)) return true;
    if (!this.#isManual || ![first!, ...others].some((word) => word.allCaps)) return false;
    return !first!.isFirstName || (first!.allCaps && !others.some((word) => word.isSurname));
  }

  /** "M. Parkinson", "A. Vorlagen" where "A.1" follows, "B. Index" behind it */
  isNoInitial({ words, first, last }: Row): boolean {
    const { text, tokens } = this.#known.words;
    const { start, word } = tokens[first]!;
    if (last - first !== words.length) return false; // "J. R. Nowak"
    if (
      (word.text === 'M' && diseases.has(words[0]!.text)) ||
      division.test(text.slice(Math.max(0, start - 40), start))
    )
      return true;
    if (words.some(({ looksLikeSurname, isFirstName }) => looksLikeSurname || isFirstName)) return false;
    this.#chapters ??= new Set(
      Array.from(text.matchAll(/(?<![\p{L}\d.])[A-Z](?=\.\d{1,2}(?!\d))/gu), ([letter]) => letter),
    );
    return this.#chapters.has(word.text) || this.#chapters.has(String.fromCharCode(word.text.charCodeAt(0) - 1));
  }
}
