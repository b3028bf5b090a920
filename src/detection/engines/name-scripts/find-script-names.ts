import type { Range } from '../../ranges';
import type { EngineSpan } from '../pii-engine';
import { enoughPoints, type NameScript, type ScoredName } from './name-script';
import { nameScriptOf } from './scripts';
import { leadPoints } from './signs';

/** Between a label and a name. */
const gap = /^[ \t("'「『“]{0,3}/;
const gapBefore = /[ \t("'「『“]{0,3}$/;
const longestGap = 3;

/** "and" is written together with the next name in some languages. */
const and = /^ [وו](?=\p{L})/u;
const andPoints = 3;

/** What joins people who are named in a row, and how much it tells of one that the other is known. */
const joint = /^ ?[,、،;・] ?/;
const jointPoints = 4;

/** Who speaks in an exported chat, whatever the name: "18:02 [tab] 森 [tab]", "[가람] [오후 7:02]", "오후 7:02, 가람 : ". */
const speakers = [
  /(?<=(?:^|\n)\d{4}[^\n]{2,16}(?:오전|오후) \d{1,2}:\d{2}, )[^\s:\d][^\t\n:]{0,24}?(?= : )/g,
  /(?<=(?:^|\n)\d{1,2}:\d{2}(?::\d{2})?[ \t]{1,4})[^\s:\d][^\t\n:]{0,24}(?=\t)/g,
  /(?<=(?:^|\n)\[)[^\]\n\d]{1,24}(?=\] \[[^\]\n]{0,9}\d{1,2}:\d{2}[^\]\n]{0,9}\])/g,
];

/** Where somebody else may speak: "7:14 林:", "18:11 翔 え", "8:15 م – كريم: ", "오후 3:12, 옥사장 :", "王芳 18:02". */
const speakerStarts = [
  /(?<=(?:^|\n)\d{1,2}:\d{2} )(?=[^\s:\d]{1,12} )/g,
  /(?<=(?:^|\n)[^\n]{0,24}\d{1,2}[:.]\d{2}(?::\d{2})?(?: [صم])?[^\n\p{L}\d]{1,5})(?=\p{L}[^\t\n:]{0,29}:)/gu,
  /(?<=^|\n)(?=[^\s:\d][^\t\n:\d]{0,16}[ \t]{1,4}[^\n]{0,16}\d{1,2}:\d{2}(?::\d{2})?(?:\n|$))/g,
];
const speakerPoints = 5;

/** What stands alone in its line, its column or its place in a list. */
const aloneBefore = /(?:^|[\n\t]|[-–•・■●○◆*/] ?|\d[.)] ?)$/;
const aloneBehind = /^ ?(?:$|[\n\t:(]|[-–/] )/;

/** "阿坤: 周六打球谁来?", where the next line begins so, too. */
const turn = /(?<=^|\n)[^\s:]{2,6}(?=:[^\n]{1,200}(?:\n{1,2}[^\s:]{2,6}:|\n?$))/g;

/** Where people who speak more than once in a conversation are named. */
function turnsIn(text: string): number[] {
  const turns = new Map<string, Set<number>>();
  for (const { 0: speaker, index } of text.matchAll(turn))
    turns.set(speaker, (turns.get(speaker) ?? new Set()).add(index));
  return [...turns.values()].flatMap((places) => (places.size > 1 ? [...places] : []));
}

class NameFinder {
  readonly #text: string;
  readonly #script: NameScript;
  /** The best name that begins at a place. */
  readonly #best = new Map<number, ScoredName>();
  readonly #isTried: Uint8Array;

  constructor(text: string, script: NameScript) {
    this.#text = text;
    this.#script = script;
    this.#isTried = new Uint8Array(text.length + 1);
  }

  #pointsBefore(start: number): number {
    const { length } = gapBefore.exec(this.#text.slice(Math.max(0, start - longestGap), start))![0];
    const { before, beginsWord } = this.#script;
    const sign = before.endingAt(this.#text, start) ?? before.endingAt(this.#text, start - length);
    return sign && (sign.isEnding || beginsWord(this.#text, sign.start)) ? sign.points : 0;
  }

  #pointsBehind(end: number): number {
    const sign = this.#script.behind.at(this.#text, this.#text[end] === ' ' ? end + 1 : end);
    return sign && (sign.points < leadPoints || this.#script.endsWord(this.#text, sign.end)) ? sign.points : 0;
  }

  #pointsAlone({ start, end }: Range): number {
    const { alone = 0 } = this.#script;
    const isFollowed = this.#text[end] === ' ' && this.#text.slice(start, end).includes(' ');
    const isAlone =
      alone &&
      (isFollowed || aloneBehind.test(this.#text.slice(end, end + 3))) &&
      aloneBefore.test(this.#text.slice(Math.max(0, start - 3), start));
    return isAlone ? alone : 0;
  }

  /** Tries all that begins here. `known` are the points that the caller gives to the place. */
  #tryAt(start: number, known = 0): ScoredName | undefined {
    if (!known && this.#isTried[start]) return this.#best.get(start);
    this.#isTried[start] = 1;
    if (this.#text[start] === this.#text[start + 1] && this.#text[start] === this.#text[start + 2]) return undefined;
    let before: number | undefined;
    for (const name of this.#script.namesAt(this.#text, start)) {
      before ??= known + this.#pointsBefore(start);
      const points = name.points + before + this.#pointsBehind(name.end) + this.#pointsAlone(name);
      const best = this.#best.get(name.start);
      const isBetter = !best || points > best.points || (points === best.points && name.end > best.end);
      if (
        points >= enoughPoints &&
        isBetter &&
        (name.points >= enoughPoints || !this.#isSign(name)) &&
        this.#script.isWord(this.#text, name)
      )
        this.#best.set(name.start, { ...name, points });
    }
    return this.#best.get(start);
  }

  /** "先生" alone is nobody. */
  #isSign({ start, end }: Range): boolean {
    const { before, behind } = this.#script;
    return [before, behind].some((signs) => signs.leadAt(this.#text, start)?.end === end);
  }

  #tryBeside(at: number): void {
    const { before, behind, longest } = this.#script;
    const label = before.leadAt(this.#text, at);
    if (label) {
      const { length } = gap.exec(this.#text.slice(label.end, label.end + longestGap))![0];
      this.#tryAt(label.end + length);
    }
    if (behind.leadAt(this.#text, at))
      for (let start = Math.max(0, at - longest); start < at; start++) this.#tryAt(start);
  }

  /** Where the next of a row begins: "김민수 팀장, 이영희". */
  #nextInRow(end: number): { start: number; points: number } | undefined {
    const from = this.#text[end] === ' ' ? end + 1 : end;
    const last = this.#script.behind.leadAt(this.#text, from)?.end ?? end;
    const rest = this.#text.slice(last, last + longestGap);
    const found = joint.exec(rest);
    if (found) return { start: last + found[0].length, points: jointPoints };
    return and.test(rest) ? { start: last + 2, points: andPoints } : undefined;
  }

  /** Goes on from everybody who is known to whom stands next in the row. */
  #tryRows(): void {
    for (const { end } of [...this.#best.values()]) {
      let last: number | undefined = end;
      while (last !== undefined) {
        const next = this.#nextInRow(last);
        last = next && !this.#best.has(next.start) ? this.#tryAt(next.start, next.points)?.end : undefined;
      }
    }
  }

  find(): Range[] {
    for (let at = 0; at < this.#text.length; at++) {
      const isFirst = this.#script.alone && '\n\t'.includes(this.#text[at - 1] ?? '\n');
      if (isFirst || this.#script.mayBegin(this.#text, at)) this.#tryAt(at);
      this.#tryBeside(at);
    }
    for (const start of turnsIn(this.#text)) this.#tryAt(start, jointPoints);
    for (const pattern of speakerStarts)
      for (const { index } of this.#text.matchAll(pattern)) this.#tryAt(index, speakerPoints);
    this.#tryRows();
    const spoken = speakers.flatMap((pattern) => [...this.#text.matchAll(pattern)]);
    return withoutOverlaps([
      ...this.#best.values(),
      ...spoken.map(({ 0: name, index: start }) => ({ start, end: start + name.length, points: 2 * enoughPoints })),
    ]);
  }
}

function withoutOverlaps(names: readonly ScoredName[]): ScoredName[] {
  const kept: ScoredName[] = [];
  for (const name of [...names].sort((a, b) => a.start - b.start)) {
    const last = kept.at(-1);
    if (!last || name.start >= last.end) kept.push(name);
    else if (name.points > last.points && name.end > last.end) kept[kept.length - 1] = name;
  }
  return kept;
}

/** How the names are read: "佐藤 健（さとう けん）". */
function* findReadings(text: string, names: readonly Range[], { reading }: NameScript): Generator<Range> {
  for (const { end } of reading ? names : []) {
    const found = reading!.exec(text.slice(end, end + 40));
    const start = end + (found?.[0].search(/[\p{L}]/u) ?? 0);
    if (found) yield { start, end: end + found[0].length - 1 };
  }
}

/** Finds people's names in a language without capitals. `known` are those that were found already. */
export function findScriptNames(text: string, language: string, known: readonly EngineSpan[]): EngineSpan[] {
  const script = nameScriptOf(language);
  if (!script) return [];
  const names = new NameFinder(text, script).find();
  const all = [...names, ...known.filter(({ label }) => label === 'private_person')];
  return [...names, ...findReadings(text, all, script)].map(({ start, end }) => ({
    start,
    end,
    text: text.slice(start, end),
    label: 'private_person',
    confidence: 0.8,
  }));
}
