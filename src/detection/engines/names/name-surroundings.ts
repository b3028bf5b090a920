import type { EchoStrategy } from '../../profiles/echo-strategy';
import { overlapsAny } from '../../ranges';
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

/** What may stand between a name and its telephone number. */
const beforePhone = /^(?:,| -)[ \t]|^ (?=\()/u;

/** Tells names by what stands around them: who somebody is, who else is named, what is said of people alone. */
export class NameSurroundings {
  readonly #known: KnownNames;
  readonly #isManual: boolean;
  readonly #words: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #cues: NameCues | undefined;
  readonly #isInAttendance: (start: number, end: number) => boolean;
  readonly #phones: ReadonlySet<number>;
  readonly #nameEnds: Set<number>;

  constructor(known: KnownNames, found: readonly EngineSpan[], isManual: boolean) {
    this.#known = known;
    this.#isManual = isManual;
    this.#words = known.words;
    this.#strategy = known.strategy;
    this.#cues = known.cues;
    const lines = Array.from(known.words.text.matchAll(attendance), ({ 0: line, index }) => ({
      start: index,
      end: index + line.length,
    }));
    this.#isInAttendance = overlapsAny(lines);
    this.#phones = new Set(found.filter(({ label }) => label === 'private_phone').map(({ start }) => start));
    this.#nameEnds = new Set(found.filter(({ label }) => label === 'private_person').map(({ end }) => end));
  }

  /** A row behind this one may be joined to it: "the judges Ullmann and Fritzsche". */
  noteName(end: number): void {
    this.#nameEnds.add(end);
  }

  tellName(row: Row): boolean {
    return (
      this.#isBehindRole(row) ||
      this.#isAbovePost(row) ||
      this.#isJoined(row) ||
      this.#isGreeted(row) ||
      this.#isListed(row) ||
      this.#isBesidePhone(row) ||
      this.#isCued(row) ||
      this.#isInFileName(row)
    );
  }

  /** "our driver Brandt", "the landlord, Piotr Zając" */
  #isBehindRole({ words, first, hasInitial }: Row): boolean {
    const { tokens, text } = this.#words;
    const role = tokens[first - 1];
    if (!role?.word.isTitle && !role?.word.isRole) return false;
    const gap = text.slice(role.end, tokens[first]!.start);
    if (words.length > 1 || hasInitial) {
      const isClear = !(this.#known.isGerman || this.#isManual) || hasInitial || words.some(this.#soundsLikeName); // "File Manager Overlay Icons"
      return isClear && (/^,? $/.test(gap) || (gap === '. ' && role.word.text.length < 6)); // "Insp. Anna Reed"
    }
    const [name] = words as [DescribedWord];
    if (name.allCaps || !/^\.?[ \t]$/.test(gap)) return false;
    if (role.word.isTitle || tokens[first]!.word !== name) return true; // "son associé Le Hir"
    const isNoun = hasCapital(role) || !this.#known.isGerman;
    return gap === ' ' && isNoun && !calls.test(role.word.text) && this.#soundsLikeName(name);
  }

  #soundsLikeName = (word: DescribedWord): boolean =>
    word.looksLikeSurname || word.isFirstName || this.#strategy.alsoNames.has(word.norm);

  /** A line that only holds a name, and who that is on the next: "Kohlhaas", "Richter am Amtsgericht". */
  #isAbovePost({ first, last, words }: Row): boolean {
    const { tokens, text } = this.#words;
    if (this.#isManual && !words.some(this.#soundsLikeName)) return false; // "Install Guides", "User Guides"
    const isLastLine = words.length > 1 && !text.slice(tokens[last]!.end).trim();
    if (isLastLine && !words.some(({ isNoun }) => isNoun)) return this.#words.startsLine(first);
    const post = tokens[last + 1];
    return (
      (!!post?.word.isRole || !!post?.word.isTitle) &&
      this.#words.startsLine(first) &&
      /^[ \t]*\n[ \t(]*$/.test(text.slice(tokens[last]!.end, post.start))
    );
  }

  /** "the judges Ullmann and Fritzsche" */
  #isJoined({ words, first, last }: Row): boolean {
    const { end } = this.#words.tokens[last]!;
    if (/^ \d{1,2}(?![\d./-])/.test(this.#words.text.slice(end, end + 5))) return false; // "Jan 4"
    if (!words.some((word) => word.looksLikeSurname || word.isFirstName)) return false;
    const { start } = this.#words.tokens[first]!;
    const join = joinBefore.exec(this.#words.text.slice(Math.max(0, start - 9), start));
    if (join?.[0] === ' a ' && this.#known.isRomance) return false; // "Ponzio a Novazzano"
    const isSure = join?.[0] !== ', ' || words.some((word) => word.isSurname || word.isFirstName);
    return !!join && isSure && this.#nameEnds.has(start - join[0].length);
  }

  /** "Dear Quell," but in German also "Hallo Welt," */
  #isGreeted({ first, last }: Row): boolean {
    const { tokens, text } = this.#words;
    const greeting = tokens[first - 1];
    return (
      !this.#known.isGerman &&
      greetings.has(greeting?.word.text.toLowerCase() ?? '') &&
      this.#words.areSpaced(greeting, tokens[first]) &&
      /^(?:[,!]|[ \t]*\n)/.test(text.slice(tokens[last]!.end, tokens[last]!.end + 9))
    );
  }

  /** "Present: Agneta, Wilf Penhallow (chair)" */
  #isListed({ first, words }: Row): boolean {
    if (!words[0]!.cap && words[0]!.text.length < 5) return false; // "CEO"
    const { start } = this.#words.tokens[first]!;
    return (
      this.#isInAttendance(start, start + 1) && itemStart.test(this.#words.text.slice(Math.max(0, start - 12), start))
    );
  }

  /** "ask Morwenna, 01271 555219" */
  #isBesidePhone({ words, first, last }: Row): boolean {
    if (this.#phones.size === 0 || (this.#known.isGerman && !words.some((word) => word.looksLikeSurname))) return false;
    const { end } = this.#words.tokens[last]!;
    if (this.#cues?.places?.test(this.#words.tokens[first - 1]?.word.norm ?? '')) return false; // "à Agen, 05 ..."
    const gap = beforePhone.exec(this.#words.text.slice(end, end + 5));
    return !!gap && [0, 1].some((bracket) => this.#phones.has(end + gap[0].length + bracket));
  }

  /** "lives with the Lovells" */
  #isFamily(index: number): boolean {
    const { word, start } = this.#words.tokens[index]!;
    return (
      word.looksLikeSurname &&
      word.text.endsWith('s') &&
      / (?:with|from|by|to|and) the $/.test(this.#words.text.slice(Math.max(0, start - 10), start))
    );
  }

  /** "told Wolstan", "Wolstan's mum". In a manual, programs are told things and own them too. */
  #isCued({ first, last, words }: Row): boolean {
    const cues = this.#cues;
    const { tokens, text } = this.#words;
    const isName = words[0]!.cap || (words[0]!.allCaps && words[0]!.isFirstName);
    if (!cues || !isName || !this.#words.mayStandInRun(tokens[first])) return false;
    if (this.#isManual && !words.some(this.#soundsLikeName)) return false;
    if (words.length === 1 && this.#isFamily(first)) return true;
    const nouns = this.#words.nounsBehind(cues.determiner);
    const isThing = ({ norm, isFirstName }: DescribedWord) =>
      nouns.has(norm) || (!isFirstName && cues.ordinary.test(norm));
    if (words.some(isThing)) return false;
    const { start } = tokens[first]!;
    const { end } = tokens[last]!;
    const before = text.slice(Math.max(0, start - 40), start);
    if (this.#known.isGerman && !words.some((word) => word.isFirstName))
      return words.some((word) => word.looksLikeSurname) && !!cues.says?.test(text.slice(end, end + 40));
    return (
      cues.before.test(before) ||
      (cues.behind.test(text.slice(end, end + 40)) &&
        (!this.#words.startsSentence(first) || words.some((word) => word.isFirstName || word.looksLikeSurname)))
    );
  }

  #isInFileName({ words, first, last }: Row): boolean {
    const { tokens, text } = this.#words;
    return (
      (this.#known.isKnownFirstName(tokens[first - 1]) ||
        words.some((word) => word.looksLikeSurname || word.isFirstName)) &&
      '_-'.includes(text[tokens[first]!.start - 1] ?? ' ') &&
      restOfFileName.test(text.slice(tokens[last]!.end, tokens[last]!.end + 130))
    );
  }
}
