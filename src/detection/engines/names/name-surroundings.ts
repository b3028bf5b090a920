/*
 * Decides from its surroundings whether a row of words names a person. tellName asks one check
 * after another, for a role, a joined name, a greeting, an attendance list, a cue or a file name,
 * and the first yes settles it. The checks share the text's tokens and the set of offsets where
 * known names end. That set starts with the people already found and grows through noteName, which
 * has to be called for a name before the row joined to it is tested.
 */
import { overlapsAny } from '../../../shared/overlaps-any';
import type { EchoStrategy } from '../../profiles/echo-strategy';
import { and } from '../../vocabulary/and';
import type { DescribedWord } from '../../vocabulary/describe-word';
import type { TextWords } from '../../vocabulary/text-words';
import type { EngineSpan } from '../pii-engine';
import type { NameCues } from '../rules/name-cues';
import { attendanceWords, greetingWords } from '../rules/people-words';
import { hasCapital, type KnownNames } from './known-names';
import type { Row } from './read-rows';

/** Behind these words stand things as well: "a file called Release". */
const calls = /^(?:called|named|namens|genannt|née?|nomm|llamad|chiamat|parte)/iu;

/**
 * Anchored at the end, so the length of the match tells where the word before the join ended.
 */
const joinBefore = new RegExp(`(?:,|,? ${and}) $`, 'u');

const greetings = new Set(greetingWords);

/** "CV_Brandt.pdf" */
const restOfFileName = /^(?:[_-][\p{L}\d]{1,30}){0,4}\.(?:pdf|docx?|odt|rtf|txt|xlsx?|jpe?g|png|eml|msg)(?!\p{L})/u;

/** A line that tells who came: "Present: Anna Reed (chair), Agneta". */
const attendance = new RegExp(
  `(?:^|\\n|[\\d.)] )[^\\p{L}\\n]{0,9}(?:${attendanceWords.join('|')})[ \\t]{0,3}:[^\\n]{1,2000}`,
  'giu',
);

const itemStart = new RegExp(`(?:[:,;]|(?<!\\p{L})${and}(?: the)?)[ \\t]{1,9}$`, 'u');

/** Tells names by what stands around them: who somebody is, who else is named, what is said of people alone. */
export class NameSurroundings {
  readonly #isGerman: boolean;
  readonly #isManual: boolean;
  readonly #words: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #cues: NameCues | undefined;
  readonly #isInAttendance: (start: number, end: number) => boolean;
  readonly #nameEnds: Set<number>;

  constructor({ words, strategy, cues, isGerman }: KnownNames, found: readonly EngineSpan[], isManual: boolean) {
    this.#isGerman = isGerman;
    this.#isManual = isManual;
    this.#words = words;
    this.#strategy = strategy;
    this.#cues = cues;
    const lines = Array.from(words.text.matchAll(attendance), ({ 0: line, index }) => ({
      start: index,
      end: index + line.length,
    }));
    // Built once for the text, so that each row costs only a range test and no new search for the
    // line.
    this.#isInAttendance = overlapsAny(lines);
    this.#nameEnds = new Set(found.filter(({ label }) => label === 'private_person').map(({ end }) => end));
  }

  /** A row behind this one may be joined to it: "the judges Ullmann and Fritzsche". */
  noteName(end: number): void {
    this.#nameEnds.add(end);
  }

  tellName(row: Row): boolean {
    return (
      this.#isBehindRole(row) ||
      this.#isJoined(row) ||
      this.#isGreeted(row) ||
      this.#isListed(row) ||
      this.#isCued(row) ||
      this.#isInFileName(row)
    );
  }

  /**
   * An arrow function, because it is handed to some() without its object and still needs the
   * strategy.
   */
  #soundsLikeName = (word: DescribedWord): boolean =>
    word.looksLikeSurname || word.isFirstName || this.#strategy.alsoNames.has(word.norm);

  /** "our driver Brandt", "the landlord, Piotr Zając", "Insp. Anna Reed" */
  #isBehindRole({ words, first, hasInitial }: Row): boolean {
    const { tokens, text } = this.#words;
    const role = tokens[first - 1];
    if (!role?.word.isTitle && !role?.word.isRole) return false;
    const gap = text.slice(role.end, tokens[first]!.start);
    if (words.length > 1 || hasInitial) {
      // German nouns and the labels in manuals have capitals as well, so there a role before
      // several words is not enough: an initial or a word that sounds like a name must be among
      // them.
      const isClear = !(this.#isGerman || this.#isManual) || hasInitial || words.some(this.#soundsLikeName); // "File Manager Overlay Icons"
      // A full stop may end a sentence, so it is accepted only behind a role of up to five
      // letters, as an abbreviation: "Insp. Anna Reed" passes, "driver. Anna Reed" does not.
      return isClear && (/^,? $/.test(gap) || (gap === '. ' && role.word.text.length < 6));
    }
    const [name] = words as [DescribedWord];
    // A single word gives less evidence. A title before it suffices, but a role needs a plain
    // space and a word that sounds like a name, and in German a capital of its own.
    if (name.allCaps || !/^\.?[ \t]$/.test(gap)) return false;
    if (role.word.isTitle) return true;
    const isNoun = hasCapital(role) || !this.#isGerman;
    return gap === ' ' && isNoun && !calls.test(role.word.text) && this.#soundsLikeName(name);
  }

  /** "the judges Ullmann and Fritzsche" */
  #isJoined({ words, first }: Row): boolean {
    const { start } = this.#words.tokens[first]!;
    const [join] = joinBefore.exec(this.#words.text.slice(Math.max(0, start - 9), start)) ?? [];
    // In "the judges Ullmann and Fritzsche" the row starts at 23 and the join " and " has 5
    // characters, so a known name must end at 18, as Ullmann does. A bare comma also separates
    // things, so behind it the look of a surname does not count.
    return (
      !!join &&
      this.#nameEnds.has(start - join.length) &&
      words.some((word) => word.isFirstName || word.isSurname || (join !== ', ' && word.looksLikeSurname))
    );
  }

  /** "Dear Quell," but in German also "Hallo Welt," */
  #isGreeted({ first, last }: Row): boolean {
    const { tokens, text } = this.#words;
    const greeting = tokens[first - 1];
    return (
      !this.#isGerman &&
      greetings.has(greeting?.word.text.toLowerCase() ?? '') &&
      this.#words.areSpaced(greeting, tokens[first]) &&
      /^(?:[,!]|[ \t]*\n)/.test(text.slice(tokens[last]!.end, tokens[last]!.end + 9))
    );
  }

  /** "Present: Agneta, Wilf Penhallow (chair)" */
  #isListed({ first, words }: Row): boolean {
    const { start } = this.#words.tokens[first]!;
    return (
      (words[0]!.cap || words[0]!.text.length > 4) && // "CEO"
      this.#isInAttendance(start, start + 1) &&
      itemStart.test(this.#words.text.slice(Math.max(0, start - 12), start))
    );
  }

  /** "told Wolstan", "Wolstan's mum". In a manual, programs are told things and own them too. */
  #isCued({ first, last, words }: Row): boolean {
    const cues = this.#cues;
    const { tokens, text } = this.#words;
    if (!cues || !(words[0]!.cap || words[0]!.isFirstName) || !this.#words.mayStandInRun(tokens[first])) return false;
    if (this.#isManual && !words.some(this.#soundsLikeName)) return false;
    const nouns = this.#words.nounsBehind(cues.determiner);
    // One such word spoils the whole row. A first name is excused from the ordinary words, but not
    // from the nouns that the text itself uses behind a determiner.
    if (words.some(({ norm, isFirstName }) => nouns.has(norm) || (!isFirstName && cues.ordinary.test(norm))))
      return false;
    const behind = text.slice(tokens[last]!.end, tokens[last]!.end + 40);
    // In German a row without a first name is settled here: it must look like a surname and have a
    // verb of saying behind it. The cues before it are not asked.
    if (this.#isGerman && !words.some((word) => word.isFirstName))
      return words.some((word) => word.looksLikeSurname) && !!cues.says?.test(behind);
    const { start } = tokens[first]!;
    // A cue before the row is enough anywhere. With a cue behind it, the first word of a sentence
    // owes its capital to its place, so some word must also sound like a name.
    return (
      cues.before.test(text.slice(Math.max(0, start - 40), start)) ||
      (cues.behind.test(behind) && (!this.#words.startsSentence(first) || words.some(this.#soundsLikeName)))
    );
  }

  #isInFileName({ words, first, last }: Row): boolean {
    const { tokens, text } = this.#words;
    return (
      words.some(this.#soundsLikeName) &&
      '_-'.includes(text[tokens[first]!.start - 1] ?? ' ') &&
      restOfFileName.test(text.slice(tokens[last]!.end, tokens[last]!.end + 130))
    );
  }
}
