import type { NameWords } from '../../pipeline/name-words';
import type { Range } from '../../pipeline/ranges';
import type { EchoStrategy } from '../../profiles/echo-strategy';
import type { ResidualWord } from '../../residual/describe-word';
import type { TextWords } from '../../residual/text-words';
import type { EngineSpan } from '../pii-engine';
import type { NameCues } from '../rules/name-cues';
import { attendanceWords } from '../rules/people-words';
import { inPlace, testForOthers } from './find-in-sentences';
import { firstNameEnding, isCapital, type KnownNames, longestName, restOfLine } from './known-names';
import type { Row } from './read-rows';
import { sentenceWords } from './sentence-words';

/** The shortest word that may be another form of a first name, where no surname follows. */
const shortestForm = 5;

/** Behind these words stand things as well: "a file called Release". */
const calls = /^(?:called|named|namens|genannt|née?|nomm|llamad|chiamat|parte)/iu;

/** "Ctrl-C. Then", "z. B. Patches", "36 °C. Labor": the letter before the dot begins no first name. */
const noInitialBehind = /(?:[\p{L}\d.°-]|(?<!\p{L})\p{Ll}\. )$/u;

const joinBefore = /(?:,|,? (?:and|und|sowie|et|y|e|en|i|oraz|a|и|та)) $/u;

const greetings =
  /^(?:dear|hi|hello|hey|hej|cześć|drog[ia]|kochan[aiy]|salut|bonjour|ch(?:er|ère)|hola|querid[oa]|ciao|car[oa]|olá|hoi|hallo|beste|lieve|ahoj|mil[ýá]|привет|дорог(?:ой|ая)|привіт|merhaba|selam)$/iu;

/** "CV_Brandt.pdf" */
const restOfFileName = /^(?:[_-][\p{L}\d]{1,30}){0,4}\.(?:pdf|docx?|odt|rtf|txt|xlsx?|jpe?g|png|eml|msg)(?!\p{L})/u;

/** A line that tells who came: "Present: Anna Reed (chair), Agneta". */
const attendance = new RegExp(
  `(?:^|\\n|[\\d.)] )[^\\p{L}\\n]{0,9}(?:${attendanceWords.join('|')})[ \\t]{0,3}:[^\\n]{1,2000}`,
  'giu',
);

const itemStart = /(?:[:,;]|(?<!\p{L})(?:and|und|et|y|e|i|en|a|и|та)(?: the)?)[ \t]{1,9}$/u;

/** What may stand between a name and its telephone number. */
const beforePhone = /^(?:,| -)[ \t]|^ (?=\()/u;

/** "St. Bartholomew Hospital" */
const saint = /(?<!\p{L})S(?:t|T|aint)\.? $/u;

/** "02:30 Llama Graciela": a sentence begins behind the time. */
const behindTime = /(?:^|\n)[^\p{L}\n]{0,3}\d{1,2}[:h.]\d{2}[^\p{L}\n]{1,4}$/u;

/** "г. Киров", "ul. Kowalskiego" */
const townBefore = /(?<!\p{L})(?:[гмсдп]|пос|ул|вул|пл|пр|ul|pl|al|os|nám|tř)\. ?$/iu;

/** Where an item of a numbered list begins: "2 Bator Krzysztof" */
const numberBefore = /(?:^|\n)[ \t]{0,9}\d{1,3}[.)]?[ \t]{1,4}$/u;

/** Tells names from other capitalised words by first names and by the words around them. */
export class NameTest {
  readonly #known: KnownNames;
  readonly #names: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #words: NameWords;
  readonly #cues: NameCues | undefined;
  readonly #attendance: readonly Range[];
  readonly #phones: ReadonlySet<number>;
  readonly #nameEnds: Set<number>;

  constructor(known: KnownNames, found: readonly EngineSpan[]) {
    const { names } = known;
    this.#known = known;
    this.#names = known.names;
    this.#strategy = known.strategy;
    this.#words = known.words;
    this.#cues = known.cues;
    this.#attendance = Array.from(names.text.matchAll(attendance), ({ 0: line, index }) => ({
      start: index,
      end: index + line.length,
    }));
    this.#phones = new Set(found.filter(({ label }) => label === 'private_phone').map(({ start }) => start));
    this.#nameEnds = new Set(found.filter(({ label }) => label === 'private_person').map(({ end }) => end));
  }

  /** A row behind this one may be joined to it: "the judges Ullmann and Fritzsche". */
  noteName(end: number): void {
    this.#nameEnds.add(end);
  }

  isName(row: Row): boolean {
    const { end } = this.#names.tokens[row.last]!;
    if (row.words.length > longestName) return false;
    if (this.#names.isBeforeCompanyForm(end) || this.#names.isBehindOrgWord(row.first)) return false;
    const { start } = this.#names.tokens[row.first]!;
    const before = this.#names.text.slice(Math.max(0, start - 50), start);
    if (saint.test(before) || this.#cues?.namedAfter?.test(before)) return false;
    return (
      row.endsInInitial ||
      this.#isWholeName(row) ||
      this.#isBehindRole(row) ||
      this.#isInitialAndSurname(row) ||
      this.#isFirstNameAlone(row) ||
      this.#isSurnameAlone(row) ||
      this.#isAbovePost(row) ||
      this.#isJoined(row) ||
      this.#isGreeted(row) ||
      this.#isListed(row) ||
      this.#isBesidePhone(row) ||
      this.#isCued(row) ||
      this.#isInFileName(row)
    );
  }

  /** "Anna Nowak", "Nowak Anna" */
  #isWholeName(row: Row): boolean {
    const [first, ...others] = row.words;
    if (others.length === 0) return false;
    if (this.#words.isFirstName(first!.text)) return true;
    if (this.#isInPhrase(row)) return false;
    return (
      first!.allCaps !== others[0]!.allCaps ||
      (first!.isFirstName && !this.#names.startsSentence(row.first) && !this.#isInPlace(row)) ||
      (others.length === 1 &&
        (first!.looksLikeSurname ||
          (first!.allCaps && others[0]!.cap) || // "OKAFOR Blessing"
          (!this.#strategy.strictSuffixes && this.#isNumbered(row.first))) &&
        this.#known.isKnownFirstName(this.#names.tokens[row.last])) ||
      (others.at(-1)!.isSurname && (!this.#strategy.articles || firstNameEnding.test(first!.text))) ||
      (!!this.#strategy.articles && others.at(-1)!.looksLikeSurname && firstNameEnding.test(first!.text)) ||
      (!!this.#strategy.articles && this.#known.isListItem(row.first, row.last)) ||
      (!!this.#cues?.places &&
        row.words.some((word) => word.isFirstName) &&
        (others.some((word) => word.isSurname) || this.#known.isKnownFirstName(this.#names.tokens[row.last])))
    );
  }

  /** "w Nowym Sączu", in the languages whose first names have such forms */
  #isInPlace({ first }: Row): boolean {
    return !this.#strategy.strictSuffixes && inPlace.test(this.#names.tokens[first - 1]?.word.text ?? '');
  }

  #isNumbered(index: number): boolean {
    const { start } = this.#names.tokens[index]!;
    return numberBefore.test(this.#names.text.slice(Math.max(0, start - 18), start));
  }

  /** "our driver Brandt", "the landlord, Piotr Zając" */
  #isBehindRole({ words, first, hasInitial }: Row): boolean {
    const { tokens, text } = this.#names;
    const role = tokens[first - 1];
    if (!role?.word.isTitle && !role?.word.isRole) return false;
    const gap = text.slice(role.end, tokens[first]!.start);
    if (words.length > 1 || hasInitial) {
      const isClear = !this.#strategy.articles || hasInitial || words.some((word) => this.#soundsLikeName(word));
      return isClear && /^(?:,? |\. )$/.test(gap);
    }
    const [name] = words as [ResidualWord];
    if (name.allCaps || !/^\.?[ \t]$/.test(gap)) return false;
    if (role.word.isTitle || tokens[first]!.word !== name) return true; // "son associé Le Hir"
    const isNoun = isCapital(role) || !this.#strategy.articles;
    return gap === ' ' && isNoun && !calls.test(role.word.text) && this.#soundsLikeName(name);
  }

  #soundsLikeName = (word: ResidualWord): boolean =>
    word.looksLikeSurname || word.isFirstName || this.#strategy.alsoNames.has(word.norm);

  /** "J. Nowak", but not as the beginning of a list's item: "A. Scope of the agreement" */
  #isInitialAndSurname({ words, first, last, hasInitial }: Row): boolean {
    const { text, tokens } = this.#names;
    if (!hasInitial || !words[0]!.cap) return false;
    if (this.#names.startsLine(first) && !restOfLine.test(text.slice(tokens[last]!.end, tokens[last]!.end + 9)))
      return false;
    const { start, end } = tokens[first]!;
    if (/^(?:\p{Lu}\.){3}/u.test(text.slice(tokens[first]!.start)) && this.#cues?.places) return false; // "P.R.I. Quixadá"
    const isHost = /^\.\p{Lu}\p{Ll}/u.test(text.slice(end, end + 3)); // "X.Org"
    return !isHost && !noInitialBehind.test(text.slice(Math.max(0, start - 4), start));
  }

  #isFirstNameAlone(row: Row): boolean {
    const { tokens, text } = this.#names;
    const token = tokens[row.last]!;
    const { word, end } = token;
    if (row.words.length > 1 || word.allCaps || !this.#names.mayStandInRun(token) || this.#isInPhrase(row))
      return false;
    if (/^ \d{1,2}(?![\d:./-]|\p{L}| (?:jaar|mnd|maanden|Jahre|Monate))/u.test(text.slice(end, end + 12))) return false; // "Jan 4", but not "Marguerite 14:02"
    if (this.#cues?.places && /^, (?:a )?\d{1,2}(?: de |[./-]\d)/.test(text.slice(end, end + 9))) return false; // "Santiago, 3 de marzo"
    if (this.#known.isKnownFirstName(token)) return true;
    const mayBeInflected = !this.#strategy.strictSuffixes && word.text.length >= shortestForm && !this.#isInPlace(row);
    return mayBeInflected && !this.#names.startsSentence(row.first) && this.#words.isFirstName(word.text);
  }

  /** "Zimmer 4: Lindner, Fieber" In Romance languages, "según Quintanilla" and "Sorne Beitia", but not "en Quintanilla". */
  #isSurnameAlone(row: Row): boolean {
    const { words, first, last } = row;
    const places = this.#cues?.places;
    const { tokens, text } = this.#names;
    if (!places) {
      const { end } = tokens[last]!;
      const isListed = text.startsWith(', ', end) && this.#known.isKnownFirstName(tokens[last + 1]); // "OKONKWO, Daniel"
      const { start } = tokens[first]!;
      return (
        words.length === 1 &&
        words[0]!.isSurname &&
        text[end] !== '-' &&
        !isListed &&
        !townBefore.test(text.slice(Math.max(0, start - 6), start)) &&
        !this.#isInPhrase(row)
      );
    }
    const { cap, norm } = tokens[last]!.word;
    if (!cap || !this.#known.isListedSurname(tokens[last]) || this.#isInPhrase(row)) return false;
    if (!this.#cues!.sureSurnames && this.#names.startsSentence(first)) return false;
    return words.length > 1 || !(this.#strategy.alsoNames.has(norm) || places.test(tokens[first - 1]?.word.norm ?? ''));
  }

  /** A line that only holds a name, and who that is on the next: "Kohlhaas", "Richter am Amtsgericht". */
  #isAbovePost({ first, last, words }: Row): boolean {
    const { tokens, text } = this.#names;
    const isLastLine = words.length > 1 && !text.slice(tokens[last]!.end).trim();
    if (isLastLine && !words.some(({ isNoun }) => isNoun)) return this.#names.startsLine(first);
    const post = tokens[last + 1];
    return (
      (!!post?.word.isRole || !!post?.word.isTitle) &&
      this.#names.startsLine(first) &&
      /^[ \t]*\n[ \t(]*$/.test(text.slice(tokens[last]!.end, post.start))
    );
  }

  /** "the judges Ullmann and Fritzsche" */
  #isJoined({ words, first, last }: Row): boolean {
    const { end } = this.#names.tokens[last]!;
    if (/^ \d{1,2}(?![\d./-])/.test(this.#names.text.slice(end, end + 5))) return false; // "Jan 4"
    if (!words.some((word) => word.looksLikeSurname || word.isFirstName)) return false;
    const { start } = this.#names.tokens[first]!;
    const join = joinBefore.exec(this.#names.text.slice(Math.max(0, start - 9), start));
    if (join?.[0] === ' a ' && this.#cues?.places) return false; // "Ponzio a Novazzano"
    const isSure = join?.[0] !== ', ' || words.some((word) => word.isSurname || word.isFirstName);
    return !!join && isSure && this.#nameEnds.has(start - join[0].length);
  }

  /** "Dear Quell," but in German also "Hallo Welt," */
  #isGreeted({ first, last }: Row): boolean {
    const { tokens, text } = this.#names;
    const greeting = tokens[first - 1];
    return (
      !this.#strategy.articles &&
      greetings.test(greeting?.word.text ?? '') &&
      this.#names.areSpaced(greeting, tokens[first]) &&
      /^(?:[,!]|[ \t]*\n)/.test(text.slice(tokens[last]!.end, tokens[last]!.end + 9))
    );
  }

  /** "Present: Agneta, Wilf Penhallow (chair)" */
  #isListed({ first, words }: Row): boolean {
    if (!words[0]!.cap && words[0]!.text.length < 5) return false; // "CEO"
    const { start } = this.#names.tokens[first]!;
    return (
      this.#attendance.some((line) => line.start <= start && start < line.end) &&
      itemStart.test(this.#names.text.slice(Math.max(0, start - 12), start))
    );
  }

  /** "ask Morwenna, 01271 555219" */
  #isBesidePhone({ words, first, last }: Row): boolean {
    if (this.#phones.size === 0 || (this.#strategy.articles && !words.some((word) => word.looksLikeSurname)))
      return false;
    const { end } = this.#names.tokens[last]!;
    if (this.#cues?.places?.test(this.#names.tokens[first - 1]?.word.norm ?? '')) return false; // "à Agen, 05 ..."
    const gap = beforePhone.exec(this.#names.text.slice(end, end + 5));
    return !!gap && [0, 1].some((bracket) => this.#phones.has(end + gap[0].length + bracket));
  }

  /** "lives with the Lovells" */
  #isFamily(index: number): boolean {
    const { word, start } = this.#names.tokens[index]!;
    return (
      word.looksLikeSurname &&
      word.text.endsWith('s') &&
      / (?:with|from|by|to|and) the $/.test(this.#names.text.slice(Math.max(0, start - 10), start))
    );
  }

  /** "told Wolstan", "Wolstan's mum" */
  #isCued({ first, last, words }: Row): boolean {
    const cues = this.#cues;
    const { tokens, text } = this.#names;
    const isName = words[0]!.cap || (words[0]!.allCaps && words[0]!.isFirstName);
    if (!cues || !isName || !this.#names.mayStandInRun(tokens[first])) return false;
    if (words.length === 1 && this.#isFamily(first)) return true;
    const nouns = this.#names.nounsBehind(cues.determiner);
    const others = sentenceWords[this.#strategy.language];
    const isOther = others && testForOthers(this.#strategy, others);
    const isThing = ({ norm, isFirstName, text: word }: ResidualWord) =>
      nouns.has(norm) || (!isFirstName && (cues.ordinary.test(norm) || isOther?.(word)));
    if (words.some(isThing)) return false;
    const { start } = tokens[first]!;
    const { end } = tokens[last]!;
    const before = text.slice(Math.max(0, start - 40), start);
    if (this.#strategy.articles && !words.some((word) => word.isFirstName))
      return words.some((word) => word.looksLikeSurname) && !!cues.says?.test(text.slice(end, end + 40));
    return (
      cues.before.test(before) ||
      (cues.behind.test(text.slice(end, end + 40)) &&
        (!this.#names.startsSentence(first) || words.some((word) => word.isFirstName || word.looksLikeSurname)))
    );
  }

  #isInFileName({ words, first, last }: Row): boolean {
    const { tokens, text } = this.#names;
    return (
      (this.#known.isKnownFirstName(tokens[first - 1]) ||
        words.some((word) => word.looksLikeSurname || word.isFirstName)) &&
      '_-'.includes(text[tokens[first]!.start - 1] ?? ' ') &&
      restOfFileName.test(text.slice(tokens[last]!.end, tokens[last]!.end + 130))
    );
  }

  /** Whether a capitalised word beside them makes the words a part of something else: "West Virginia", "Victoria Station". */
  #isInPhrase({ first, last }: Row): boolean {
    const { tokens, text } = this.#names;
    const [before, behind] = [tokens[first - 1], tokens[last + 1]];
    // A language with articles for this gives every noun a capital.
    if (this.#strategy.articles) return false;
    const isPhraseBefore =
      isCapital(before) &&
      this.#names.areSpaced(before, tokens[first]) &&
      !before!.word.isTitle &&
      !before!.word.isRole &&
      !this.#names.startsSentence(first - 1) &&
      !behindTime.test(text.slice(Math.max(0, before!.start - 14), before!.start));
    return isPhraseBefore || (isCapital(behind) && this.#names.areSpaced(tokens[last], behind));
  }
}
