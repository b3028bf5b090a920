import { products } from '../../vocabulary/products';
import type { TextWords } from '../../vocabulary/text-words';
import { wordSet } from '../../word-set';
import { hasCapital, type KnownNames } from './known-names';
import type { Row } from './read-rows';

/** A word that goes on in the next line, "Kate-\ngorie", unless a surname follows: "Chris-\ntophe Blaess". */
const goesOn = /^-\s{1,20}\p{Ll}+(?!\p{Ll}| {1,4}\p{Lu}\p{Ll})/u;

/** 'Debian 8 "Jessie"', "Debian Jessie" */
const version = /^(?: |\s{1,20}\d[\d.]{0,9}\s{1,20}["„“«(]?|\s{1,20}["„“«(])$/u;

/** "Mark the box" */
const object = /^\s{1,3}(?:the|an?|your|this|all|any|each|which|as) /;

/** "available in Sid" */
const inThing = /(?<!\p{L})(?:in|im|dans|nel|nella|w)\s{1,30}$/u;

/** What manuals write about, and people are called by, too. */
const alsoThings = new Set(['Ada', 'Pascal', 'Ruby', 'Octave', 'Max', 'Manuel']);
const behindAuthor = /(?<!\p{L})(?:by|from|to|and|von|und|par|et|por|y|da|di|e|przez|i)\s{1,30}$/u;

/** "* Mark files as old", but not "* Mark fixed it" */
const verbs = new Set(['Mark', 'Grant', 'Chase', 'Skip', 'Trace']);
const beforeObject = /^ (?!\p{Ll}+ed |(?:is|was|has|had|said|wrote|made|found|sent|did|does) )\p{Ll}/u;

/** "under the laws of the Commonwealth of Virginia" */
const state = /(?:Commonwealth|State) of\s{1,30}(\p{Lu}\p{Ll}+)/gu;

/** "Annexe B. Automatisation" */
const division = /(?<!\p{L})(?:anhang|annexe|ap[eé]ndice|appendi(?:ce|x)|part[ei]?|teil|system)\s{1,30}$/iu;

/** "M. Parkinson": before these names the letter stands for "Morbus", where it is no title. */
const diseases = wordSet(`
  Addison Alzheimer Basedow Bechterew Behçet Boeck Crohn Cushing Dupuytren Fabry Gaucher Hodgkin Huntington Ledderhose
  Menière Ménière Meulengracht Osler Paget Parkinson Perthes Sudeck Waldenström Werlhof Whipple
`);

/** "syndrome de Gougerot-Sjögren" */
const afterDoctor = /(?<!\p{L})(?:maladie|syndrome|signe|manœuvre|thyroïdite) (?:de |d['’])$/iu;

/** "the Hickman line", "a Thomas splint" */
const instrument =
  /^ (?:lines?|splints?|catheters?|tubes?|drains?|forceps|clamps?|needles?|frames?|collars?|stockings?|scores?|scale|sign|test|reflex|criteria|classification|man(?:oeuvre|euver)|position|incision|repair|procedure|syndrome|disease|fracture)(?!\p{L})/u;

/** "2.3.1 Overview" */
const chapterBefore = /(?<!\d)\d{1,2}\.\d{1,2}(?:\.\d{1,2})*\.? $/;

/** Tells where a word that people are called by names a thing, or is a verb. */
export class ThingTest {
  readonly #known: KnownNames;
  readonly #words: TextWords;
  /** What a manual calls programs and their versions somewhere: the Jessie of "Debian 8 Jessie" and "Jessie (Debian 8)". */
  readonly #things: ReadonlySet<string> | undefined;
  #chapters: ReadonlySet<string> | undefined;
  #states: ReadonlySet<string> | undefined;

  constructor(known: KnownNames, isManual: boolean) {
    this.#known = known;
    this.#words = known.words;
    if (isManual) this.#things = thingsIn(known.words);
  }

  isThing({ first, last }: Row): boolean {
    const { text, tokens } = this.#words;
    const [{ start, word }, { end }] = [tokens[first]!, tokens[last]!];
    const [before, behind] = [text.slice(Math.max(0, start - 40), start), text.slice(end, end + 50)];
    return (
      goesOn.test(behind) ||
      this.#isState(word.text) ||
      (object.test(behind) && this.#words.startsSentence(first)) ||
      this.#isListed(first, behind) ||
      this.isNoun(first) ||
      (!!this.#things &&
        ((alsoThings.has(word.text) && !behindAuthor.test(before)) ||
          (verbs.has(word.text) && beforeObject.test(behind) && this.#words.startsSentence(first)) ||
          /^(?:[\p{L}\d]|\/\p{Lu})/u.test(behind) ||
          inThing.test(before) ||
          this.#isVerb(before, behind)))
    );
  }

  /** "Load Gerber files": nobody is called "Load", and no Gerber does anything here. */
  isCommand({ words, last }: Row): boolean {
    if (!this.#things || words.some((word) => word.isFirstName)) return false;
    const { end } = this.#words.tokens[last]!;
    const [, behind] = /^ (\p{Ll}+)/u.exec(this.#words.text.slice(end, end + 30)) ?? [];
    return !!behind && !this.#known.strategy.peopleDo?.test(behind);
  }

  /** "Debian Edu Bullseye", "2.3.1 Overview" */
  isTitle({ first, last }: Row): boolean {
    if (!this.#things) return false;
    const { text, tokens } = this.#words;
    const [before, { start }] = [tokens[first - 1], tokens[first]!];
    return (
      (!!before && products.has(before.word.text) && this.#words.areSpaced(before, tokens[first])) ||
      (first === last && chapterBefore.test(text.slice(Math.max(0, start - 12), start)))
    );
  }

  /** "a Gerber viewer", "Debian Edu", "Portuguese (Portugal)": in a manual no names, wherever they stand. */
  isNoun(index: number): boolean {
    if (!this.#things) return false;
    const { cues } = this.#known;
    const { norm } = this.#words.tokens[index]!.word;
    return this.#things.has(norm) || (!!cues && this.#words.nounsBehind(cues.determiner).has(norm));
  }

  /** "NAT", "SIGNO DE CALDERÓN": in a manual capitals alone tell no name, unless it is a whole one. */
  isAbbreviation({ words, last }: Row): boolean {
    const [first, ...others] = words;
    if (!this.#things) return false;
    if (others.some((word) => word.allCaps) && !first!.allCaps) return !first!.isFirstName || this.#isBeforeSmall(last); // "Mark RCS files"
    return words.every((word) => word.allCaps) && !(first!.isFirstName && others.some((word) => word.isSurname));
  }

  /** Named after whoever described it first; "la maladie de Nicole" is hers. */
  isDisease({ words, first, hasInitial }: Row): boolean {
    const { text, tokens } = this.#words;
    const { start, end, word } = tokens[first]!;
    if (words.length === 1 && !hasInitial && instrument.test(text.slice(end, end + 20))) return true;
    return hasInitial
      ? word.text === 'M' && diseases.has(words[0]!.text)
      : afterDoctor.test(text.slice(Math.max(0, start - 20), start)) && !words.some(({ isFirstName }) => isFirstName);
  }

  /** "A. Vorlagen" where "A.1" follows, "B. Index" behind it, and in a manual "... recommends P. Obviously". */
  isChapter({ words, first, last }: Pick<Row, 'words' | 'first' | 'last'>): boolean {
    const { text, tokens } = this.#words;
    const { start, word } = tokens[first]!;
    if (last - first !== words.length) return false; // "J. R. Nowak"
    if (division.test(text.slice(Math.max(0, start - 40), start))) return true;
    if (words.some(({ looksLikeSurname, isFirstName }) => looksLikeSurname || isFirstName)) return false;
    const isBehindName = hasCapital(tokens[first - 1]) && this.#words.areSpaced(tokens[first - 1], tokens[first]); // "Feico W. Dillema"
    if (this.#things && !isBehindName && this.#isBeforeSmall(last)) return true;
    this.#chapters ??= new Set(
      Array.from(text.matchAll(/(?<![\p{L}\d.])[A-Z](?=\.\d{1,2}(?!\d))/gu), ([letter]) => letter),
    );
    return this.#chapters.has(word.text) || this.#chapters.has(String.fromCharCode(word.text.charCodeAt(0) - 1));
  }

  #isState(word: string): boolean {
    this.#states ??= new Set(Array.from(this.#words.text.matchAll(state), ([, name]) => name!));
    return this.#states.has(word);
  }

  #isBeforeSmall(last: number): boolean {
    const { end } = this.#words.tokens[last]!;
    return /^(?:,? \p{Ll}| \d|['’]s)/u.test(this.#words.text.slice(end, end + 3));
  }

  /** "Java, Ruby, PHP" */
  #isListed(first: number, behind: string): boolean {
    const { text, tokens } = this.#words;
    const before = tokens[first - 1];
    return (
      !!before &&
      products.has(before.word.text) &&
      text.slice(before.end, tokens[first]!.start) === ', ' &&
      /^[,)]/.test(behind)
    );
  }

  /** "--quiet    Evita mostrar mensajes": what an option does. */
  #isVerb(before: string, behind: string): boolean {
    return this.#known.isRomance && /\s{3}$/.test(before) && /^\s{1,3}\p{Ll}/u.test(behind);
  }
}

function thingsIn({ text, tokens }: TextWords): ReadonlySet<string> {
  const things = new Set<string>();
  for (let at = 0; at < tokens.length; at++) {
    const { start, end, word } = tokens[at]!;
    if (!products.has(word.text)) continue;
    const [before, behind] = [tokens[at - 1], tokens[at + 1]];
    if (hasCapital(behind) && version.test(text.slice(end, behind!.start))) things.add(behind!.word.norm);
    if (hasCapital(before) && text.slice(before!.end, start) === ' (') things.add(before!.word.norm);
  }
  return things;
}
