import type { RedactionMode } from '../../shared/pii';
import { isParticle, type NameWords, nameWordsOf } from '../pipeline/name-words';
import type { Range } from '../pipeline/ranges';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { firstNamesIn } from '../profiles/first-names';
import { getEchoStrategy } from '../profiles/registry';
import { CoverageMap } from '../residual/coverage-map';
import { type ResidualWord, wordDescriber } from '../residual/describe-word';
import { possibleFirstNames } from '../residual/possible-first-names';
import { TextWords } from '../residual/text-words';
import type { ResidualToken } from '../residual/tokenize-residual-words';
import { findInSentences, inPlace, testForOthers } from './find-in-sentences';
import { findSmallNames } from './find-small-names';
import { withoutOrigin } from './person-name';
import type { EngineSpan } from './pii-engine';
import { type NameCues, nameCues } from './rules/name-cues';
import { attendanceWords } from './rules/people-words';
import { sentenceWords } from './sentence-words';

const withoutCapitals = new Set(['ja', 'ko', 'zh', 'ar', 'he']);
const longestName = 4;
const mostParticles = 2;
/** The shortest word that may be another form of a first name, where no surname follows. */
const shortestForm = 5;
/** Behind these words stand things as well: "a file called Release". */
const calls = /^(?:called|named|namens|genannt|née?|nomm|llamad|chiamat|parte)/iu;
/** "Ctrl-C. Then", "z. B. Patches", "36 °C. Labor": the letter before the dot begins no first name. */
const noInitialBehind = /(?:[\p{L}\d.°-]|(?<!\p{L})\p{Ll}\. )$/u;

/** German nouns seldom end so: "Jolina", "Enzo", "Toni". */
const firstNameEnding = /[aioy]$/u;
const joinBefore = /(?:,|,? (?:and|und|sowie|et|y|e|en|i|oraz|a|и|та)) $/u;

/** "Marie-Soleil", "Jean-Eudes" */
const beforeAnyName = /^(?:Marie|Jean|Anne|Pierre|Ange|Luc|Rose|Lou)-\p{Lu}\p{Ll}+$/u;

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

/** "Callum P. said", "Callum P said", "Callum P 14:05" */
const behindInitial = /^(?:[.,):]|['’]s| [\p{Ll}\d(]|[ \t]*\n|$)/u;

/** "02:30 Llama Graciela": a sentence begins behind the time. */
const behindTime = /(?:^|\n)[^\p{L}\n]{0,3}\d{1,2}[:h.]\d{2}[^\p{L}\n]{1,4}$/u;
/** "г. Киров", "ul. Kowalskiego" */
const townBefore = /(?<!\p{L})(?:[гмсдп]|пос|ул|вул|пл|пр|ul|pl|al|os|nám|tř)\. ?$/iu;
/** Russian lists have no letters that look like initials, as "Stawka A." does. */
const cyrillic = /^\p{Script=Cyrillic}/u;

/** "Amparo C. L." */
const secondInitial = /^\. ?\p{Lu}\.(?!\p{L})/u;

/** "Zapsala", "Написал" */
const pastTense = /(?:l[aio]?|ł[aioy]?|л[аои]?)$/u;
/** Where an item of a numbered list begins: "2 Bator Krzysztof" */
const numberBefore = /(?:^|\n)[ \t]{0,9}\d{1,3}[.)]?[ \t]{1,4}$/u;

const restOfLine = /^[ \t]*(?:[\n,(|]|$)/;

/** Capitalised words in a row that nobody has found yet. */
interface Row {
  readonly words: readonly ResidualWord[];
  /** Indexes of tokens. Initials stand at the beginning. */
  readonly first: number;
  readonly last: number;
  /** Or a "De", as in "De Biasio", which tells a name as surely. */
  readonly hasInitial: boolean;
  /** "Callum R.": then `last` is the initial. */
  readonly endsInInitial: boolean;
}

const isCapital = (token: ResidualToken | undefined) => /^\p{Lu}/u.test(token?.word.text ?? '');

/** Tells names from other capitalised words by first names and by the words around them. */
class NameFinder {
  readonly #names: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #words: NameWords;
  readonly #firstNames: ReadonlySet<string>;
  readonly #cues: NameCues | undefined;
  readonly #attendance: readonly Range[];
  readonly #phones: ReadonlySet<number>;
  readonly #nameEnds: Set<number>;

  constructor(names: TextWords, strategy: EchoStrategy, found: readonly EngineSpan[]) {
    this.#names = names;
    this.#strategy = strategy;
    this.#words = nameWordsOf(strategy);
    this.#firstNames = firstNamesIn(strategy.language);
    this.#cues = nameCues[strategy.language];
    this.#attendance = Array.from(names.text.matchAll(attendance), ({ 0: line, index }) => ({
      start: index,
      end: index + line.length,
    }));
    this.#phones = new Set(found.filter(({ label }) => label === 'private_phone').map(({ start }) => start));
    this.#nameEnds = new Set(found.filter(({ label }) => label === 'private_person').map(({ end }) => end));
  }

  /** "Anna", "Hans-Peter" */
  #isKnownFirstName(token: ResidualToken | undefined): boolean {
    const parts = token?.word.text.split('-') ?? [];
    return (
      parts.length > 0 && (beforeAnyName.test(token!.word.text) || parts.every((part) => this.#firstNames.has(part)))
    );
  }

  *#rows(): Generator<Row> {
    const { tokens } = this.#names;
    for (let at = 0; at < tokens.length; at++) {
      if (!this.#isPart(at) || this.#isOpener(at)) continue;
      let first = at;
      while (at - first < mostParticles && this.#isParticleOf(first - 1, at)) first--;
      const begin = first;
      while (this.#names.isInitialOf(first - 1, first) && !this.#isTitle(first - 1)) first--;
      first = this.#startOfInitials(first);
      const words = [tokens[at]!.word];
      for (let next = this.#next(at); next > 0 && !this.#beginsName(next, words); next = this.#next(at)) {
        words.push(tokens[next]!.word);
        at = next;
      }
      const endsInInitial = this.#isSurnameInitial(at + 1, words);
      if (endsInInitial)
        at += secondInitial.test(this.#names.text.slice(tokens[at + 1]!.end, tokens[at + 1]!.end + 5)) ? 2 : 1;
      const hasInitial =
        first < begin ||
        (words.length === 1 &&
          /^[DV]\p{Ll}/u.test(tokens[begin]!.word.text) &&
          !this.#strategy.articles &&
          words[0] !== tokens[begin]!.word);
      yield { words, first, last: at, hasInitial, endsInInitial };
    }
  }

  /** "Ergotherapie Arslan Yildirim", "Akte Lindner": a German noun and the name behind it stand in one row. So do "Firma Begoña Ruiz". */
  #beginsName(index: number, before: readonly ResidualWord[]): boolean {
    if (before.length > longestName) return false;
    const [first, ...others] = before;
    const hasPlainStart = this.#cues?.places || this.#strategy.language === 'nl';
    const isInPlace = /^e[nm]$/.test(this.#names.tokens[index - 2]?.word.norm ?? ''); // "En Cusco Mila durmió"
    if (hasPlainStart && others.length === 0 && (isInPlace || this.#names.startsSentence(index - 1)))
      return this.#isKnownFirstName(this.#names.tokens[index]) && !first!.isFirstName && !first!.looksLikeSurname;
    if (!this.#strategy.articles || before.some((word) => word.isFirstName || firstNameEnding.test(word.text)))
      return false;
    const token = this.#names.tokens[index]!;
    const next = this.#next(index);
    return next > 0
      ? token.word.isFirstName && !this.#names.tokens[next]!.word.isFirstName
      : !before.some((word) => word.looksLikeSurname) &&
          (token.word.isSurname || this.#isKnownFirstName(token)) &&
          !this.#isListItem(index - before.length, index);
  }

  /** "07:30  Aebersold Rosmarie, Seestrasse 4" */
  #isListItem(first: number, last: number): boolean {
    const { tokens, text } = this.#names;
    const [{ start }, { end }] = [tokens[first]!, tokens[last]!];
    return (
      last === first + 1 &&
      /(?:^|\n| {2}|\t)$/.test(text.slice(Math.max(0, start - 2), start)) &&
      /^(?:,| \(| {2}|\t|[ \t]*(?:\n|$))/.test(text.slice(end, end + 9)) &&
      this.#isKnownFirstName(tokens[last])
    );
  }

  #isSurnameInitial(index: number, [first, ...others]: readonly ResidualWord[]): boolean {
    const { tokens, text } = this.#names;
    const initial = tokens[index];
    return (
      (others.length === 0 || (others.length < 3 && !!this.#cues?.places)) &&
      (first!.cap || first!.isFirstName) &&
      (first!.isFirstName ||
        first!.isSurname ||
        (first!.looksLikeSurname && cyrillic.test(first!.text)) ||
        this.#isKnownFirstName(tokens[index - 1])) &&
      initial?.word.text.length === 1 &&
      isCapital(initial) &&
      initial.word.text !== 'I' &&
      behindInitial.test(text.slice(initial.end, initial.end + 3)) &&
      this.#names.areSpaced(tokens[index - 1], initial)
    );
  }

  /** Where the bare initials before a name begin: "Mr A Popescu", "Signature: R J Colquhoun". */
  #startOfInitials(name: number): number {
    const { tokens, text } = this.#names;
    const isInitial = (at: number) =>
      tokens[at]?.word.text.length === 1 && isCapital(tokens[at]) && this.#names.areSpaced(tokens[at], tokens[at + 1]);
    let first = name;
    while (isInitial(first - 1)) first--;
    const initial = tokens[first]!;
    const { word } = tokens[name]!;
    const before = text.slice(Math.max(0, initial.start - 3), initial.start);
    const hasTitle = tokens[first - 1]?.word.isTitle && /\p{L}\.? $/u.test(before);
    const isClear = word.isSurname || name - first > 1 || /^[^AI].*-/.test(initial.word.text + word.text);
    return hasTitle || (isClear && /^$|\n|[:/] $| {2}$|\t$/.test(before)) ? first : name;
  }

  /** "Ask Daniel", "Zadzwoniła Anna Lis" */
  #isOpener(index: number): boolean {
    const { word } = this.#names.tokens[index]!;
    return (
      (!!this.#strategy.openers?.has(word.norm) || this.#isVerbBeforeName(index)) && this.#names.startsSentence(index)
    );
  }

  /** Slavic sentences begin with a verb as often as with a name. In a list, "Duda Jan" is whole. */
  #isVerbBeforeName(index: number): boolean {
    const { tokens, text } = this.#names;
    const { word } = tokens[index]!;
    const name = tokens[index + 1];
    return (
      !this.#strategy.strictSuffixes &&
      this.#strategy.language in sentenceWords &&
      !this.#cues?.sureSurnames &&
      !word.isFirstName &&
      !word.looksLikeSurname &&
      !!name &&
      this.#names.areSpaced(tokens[index], name) &&
      (this.#words.isFirstName(name.word.text)
        ? !(this.#names.startsLine(index) && restOfLine.test(text.slice(name.end, name.end + 9)))
        : name.word.isSurname && pastTense.test(word.text))
    );
  }

  /** "Sophie MERCIER", "MERCIER Sophie", and on a line of its own "Wivine MBOKOLO" too */
  #isNameWithCapitals(one: number, other: number): boolean {
    const { tokens, text } = this.#names;
    const [first, last] = [tokens[one]!, tokens[other]!];
    const isKnown = this.#isKnownFirstName(first) || this.#isKnownFirstName(last);
    if (this.#strategy.articles || (!isKnown && ![first, last].every((token) => this.#names.mayStandInRun(token))))
      return false;
    if (first.word.allCaps) return last.word.isFirstName;
    const isAlone = this.#names.startsLine(one) && restOfLine.test(text.slice(last.end, last.end + 9));
    return isAlone || first.word.isFirstName;
  }

  /** The "Le" of "Mme Le Quellec", but not that of "Le Concorde" */
  #isParticleOf(index: number, name: number): boolean {
    const { tokens } = this.#names;
    const [particle, { word }] = [tokens[index], tokens[name]!];
    return (
      isCapital(particle) &&
      isParticle.test(particle!.word.text) &&
      !word.isFirstName &&
      this.#names.areSpaced(particle, tokens[index + 1]) &&
      !this.#names.startsSentence(index)
    );
  }

  /** "M." is no initial in French, but for "J.-M." */
  #isTitle(index: number): boolean {
    const { start, word } = this.#names.tokens[index]!;
    return this.#names.text[start - 1] !== '-' && this.#words.isRole(`${word.text}.`);
  }

  /** A first name also counts when it stands somewhere in small letters, as user names do, but not in "UID_MAX". */
  #isPart(index: number): boolean {
    const { text, tokens } = this.#names;
    const token = tokens[index];
    if (token?.word.allCaps && (text[token.start - 1] === '_' || text[token.end] === '_')) return false;
    return this.#names.isNameLike(token) && (this.#isKnownFirstName(token) || this.#names.mayStandInRun(token));
  }

  /** The index of the word that goes on with the name, behind particles and initials; -1 when the name ends. */
  #next(at: number): number {
    const { tokens } = this.#names;
    if (this.#isOwner(tokens[at]!.word.text)) return -1;
    // "Anna do Krakowa", "Ali da Veli"
    if (!this.#strategy.strictSuffixes && /^d[ao]$/.test(tokens[at + 1]?.word.text ?? '')) return -1;
    let next = this.#names.neighbour(at, 1);
    if (this.#names.isInitialOf(next, next + 1)) {
      if (!tokens[at]!.word.isFirstName) return -1; // "Written by M. Kubiak"
      next++;
    }
    const token = tokens[next];
    if (!token || (tokens[next - 1]!.word.isArticle && !this.#isKnownFirstName(tokens[at]))) return -1;
    const isSurnameFirst =
      tokens[at]!.word.allCaps && tokens[at]!.word.text.length > 3 && this.#isKnownFirstName(token);
    const isMixed = token.word.allCaps !== tokens[at]!.word.allCaps;
    if (isMixed && !isSurnameFirst && !this.#isNameWithCapitals(at, next)) return -1;
    // "Peter Long", "Frau Sabine Richter": behind a first name an ordinary word is a surname too.
    const isSurname =
      (this.#isKnownFirstName(tokens[at]) || this.#isBehindTitle(at) || this.#isListedSurname(tokens[at])) &&
      ((token.word.cap && this.#strategy.alsoNames.has(token.word.norm)) || this.#isListedSurname(token)) &&
      this.#names.isFree(token) &&
      this.#names.text[token.end] !== ':';
    return isSurname || this.#isPart(next) ? next : -1;
  }

  /** "Emils Jacke": behind a German first name with an "s" stands what is his. */
  #isOwner(word: string): boolean {
    return (
      !!this.#strategy.articles &&
      word.endsWith('s') &&
      !possibleFirstNames.has(word) &&
      possibleFirstNames.has(word.slice(0, -1))
    );
  }

  #isBehindTitle(at: number): boolean {
    const { tokens, text } = this.#names;
    const before = tokens[at - 1];
    return (
      !!before &&
      (before.word.isTitle || before.word.isRole) &&
      /^(?:,? |\. )$/.test(text.slice(before.end, tokens[at]!.start))
    );
  }

  *find(): Generator<{ readonly start: number; readonly end: number }> {
    for (const row of this.#rows()) {
      if (!this.#isName(row)) continue;
      const { start } = this.#names.tokens[row.first]!;
      const { end } = this.#names.tokens[row.last]!;
      this.#nameEnds.add(end);
      yield { start, end };
    }
  }

  #isName(row: Row): boolean {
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
        this.#isKnownFirstName(this.#names.tokens[row.last])) ||
      (others.at(-1)!.isSurname && (!this.#strategy.articles || firstNameEnding.test(first!.text))) ||
      (!!this.#strategy.articles && others.at(-1)!.looksLikeSurname && firstNameEnding.test(first!.text)) ||
      (!!this.#strategy.articles && this.#isListItem(row.first, row.last)) ||
      (!!this.#cues?.places &&
        row.words.some((word) => word.isFirstName) &&
        (others.some((word) => word.isSurname) || this.#isKnownFirstName(this.#names.tokens[row.last])))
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

  /** In languages whose capitals are for names alone. */
  #isListedSurname(token: ResidualToken | undefined): boolean {
    return !!this.#cues?.places && !!token?.word.mayBeSurname;
  }

  #isFirstNameAlone(row: Row): boolean {
    const { tokens, text } = this.#names;
    const token = tokens[row.last]!;
    const { word, end } = token;
    if (row.words.length > 1 || word.allCaps || !this.#names.mayStandInRun(token) || this.#isInPhrase(row))
      return false;
    if (/^ \d{1,2}(?![\d:./-]|\p{L}| (?:jaar|mnd|maanden|Jahre|Monate))/u.test(text.slice(end, end + 12))) return false; // "Jan 4", but not "Marguerite 14:02"
    if (this.#cues?.places && /^, (?:a )?\d{1,2}(?: de |[./-]\d)/.test(text.slice(end, end + 9))) return false; // "Santiago, 3 de marzo"
    if (this.#isKnownFirstName(token)) return true;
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
      const isListed = text.startsWith(', ', end) && this.#isKnownFirstName(tokens[last + 1]); // "OKONKWO, Daniel"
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
    if (!cap || !this.#isListedSurname(tokens[last]) || this.#isInPhrase(row)) return false;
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
      (this.#isKnownFirstName(tokens[first - 1]) || words.some((word) => word.looksLikeSurname || word.isFirstName)) &&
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

/** Finds people by their first names and by who they are said to be: "Olaf Brandt", "our driver Brandt". */
export function* findNames(
  text: string,
  found: readonly EngineSpan[],
  language: string,
  mode: RedactionMode | undefined,
): Generator<EngineSpan> {
  if (withoutCapitals.has(language)) return;
  const coverage = new CoverageMap(text.length);
  for (const { start, end } of found) coverage.mark(start, end);
  const strategy = getEchoStrategy(language);
  const names = new TextWords(text, wordDescriber(language, mode, strategy), coverage);
  const spanAt = ({ start, end: to }: Range): EngineSpan => {
    const end = start + withoutOrigin(text.slice(start, to)).length;
    coverage.mark(start, end);
    people.push(start);
    return { start, end, text: text.slice(start, end), label: 'private_person', confidence: 0.8 };
  };
  const people = found.filter(({ label }) => label === 'private_person').map(({ start }) => start);
  for (const name of findSmallNames(text, strategy)) if (!coverage.covered(name.start, name.end)) yield spanAt(name);
  for (const place of new NameFinder(names, strategy, found).find()) yield spanAt(place);
  for (const name of findInSentences(names, strategy, people)) yield spanAt(name);
}

const firstWord = /^(M(?=\. )|\p{L}[\p{L}\p{M}'’-]+)[.,]?[ \t]+(?=\p{L})/u;

/** "Tyrell Oakes, Employee Relations": two words before a comma are no family name when the first is a first name. */
const withoutPost = (text: string, language: string): string => {
  const [whole = '', first] = /^(\p{Lu}[\p{L}\p{M}'’-]+) \p{Lu}[^,]*(?=, )/u.exec(text) ?? [];
  return first && firstNamesIn(language).has(first) ? whole : text;
};

/**
 * A name without the titles and roles before it: "Anna Reed" of "Tenant Anna Reed". The last word stays,
 * unless the rule is none of the surest and nobody is called so: "Garda Station". Of German nouns, "Ein Neustart",
 * nothing does.
 */
export function withoutRoles(span: EngineSpan, language: string, mode: RedactionMode | undefined): EngineSpan[] {
  if (span.label !== 'private_person') return [span];
  const strategy = getEchoStrategy(language);
  const describe = wordDescriber(language, mode, strategy);
  let { start } = span;
  let text = withoutOrigin(withoutPost(span.text, language));
  const written = (text.match(/[\p{L}\p{M}-]+/gu) ?? []).map(describe);
  if (written[0]?.isArticle || written.every(({ isNoun }) => isNoun)) return [];
  for (let lead = firstWord.exec(text); lead; lead = firstWord.exec(text)) {
    const { isTitle, isRole, cap, allCaps, mayBeName, norm } = describe(lead[1]!);
    const isOrdinary =
      (cap || allCaps) &&
      !mayBeName &&
      !isParticle.test(lead[1]!) &&
      !strategy.alsoNames.has(norm) &&
      (text.includes(' ', lead[0].length) || strategy.openers?.has(norm)); // "Thanks Sean"
    if (!isTitle && !isRole && !isOrdinary) break;
    if (lead[0].includes(',') && strategy.alsoNames.has(norm)) break; // "Baker, Olivia"
    start += lead[0].length;
    text = text.slice(lead[0].length);
  }
  const behindInitial = /(?<= \p{Lu}\.)\s+\p{Lu}\p{Ll}+$/u.exec(text)?.[0]; // "Monserrat V. Se"
  if (behindInitial && !describe(behindInitial.trim()).mayBeName) text = text.slice(0, -behindInitial.length);
  const { cap, mayBeName, norm } = describe(text);
  if (cap && !mayBeName && !strategy.alsoNames.has(norm) && span.confidence <= 0.8) return [];
  return [{ ...span, start, end: start + text.length, text }];
}
