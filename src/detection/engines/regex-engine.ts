import { type CompiledRule, compileRule, indexWords, wordStart } from './compile-rules';
import type { DetectOptions, EngineSpan, PiiEngine } from './pii-engine';
import { foldedText, plainText } from './plain-text';
import { labelledRules, numberRules, textRules } from './rules/all-rules';

const numbers = numberRules.map((rule) => compileRule(rule, 'at one place'));
const labelled = labelledRules.map((rule) => compileRule(rule, 'at one place'));
const texts = textRules.map((rule) => compileRule(rule, 'everywhere'));

const loneNumbers = numbers.filter(({ near }) => !near);
const { anyWord, rulesOf } = indexWords([...labelled, ...numbers.filter(({ near }) => near)]);
const anyLoneNumber = new RegExp(loneNumbers.map(({ pattern }) => pattern.source).join('|'), 'uy');
const startsWord = new RegExp(wordStart, 'uy');

/** How far a word of `near` may stand before and behind its value. */
const reach = { before: 60, behind: 24 };

/** Every place where a value with digits may begin: at "1", and at "+1", "(1" or "AB 1". */
function numberStarts(text: string): number[] {
  const starts: number[] = [];
  for (const { index } of text.matchAll(/(?<![A-Za-z\d_]|\d[.:-]|\d,(?=\d{3}(?!\d)))[A-Za-z]{0,6}\d/g)) {
    const before = /(?:\+ ?\(?|\(|(?<![A-Za-z\d])[A-Z]{1,4}[ -])$/.exec(text.slice(Math.max(0, index - 6), index));
    if (before) starts.push(index - before[0].length);
    starts.push(index);
  }
  return starts;
}

/** The span for a match, unless it begins inside a word or fails the rule's check. */
function accept(text: string, match: RegExpExecArray, { check, label, confidence }: CompiledRule) {
  const [start, end] = (match.indices!.groups?.value ?? match.indices![0])!;
  const value = text.slice(start, end);
  startsWord.lastIndex = start;
  if (!startsWord.test(text) || (check && !check(value))) return;
  return { start, end, text: value, label, confidence };
}

/** The rule's find at this place. A value that took in the number behind it is tried again without its last groups. */
function findAt(text: string, start: number, rule: CompiledRule): EngineSpan | undefined {
  let rest = text;
  for (let tries = 0; tries < 6; tries++) {
    rule.value.lastIndex = start;
    const match = rule.value.exec(rest);
    const found = match && accept(text, match, rule);
    if (found || !match) return found ?? undefined;
    const cut = match[0].search(/[ ./-]+[^ ./-]+$/);
    if (cut < 4) return;
    rest = text.slice(0, start + cut);
  }
}

/** The spans in text order, without those that lie inside another one or begin inside a surer one. */
function outermost(spans: readonly EngineSpan[]): EngineSpan[] {
  const kept: EngineSpan[] = [];
  for (const span of [...spans].sort((a, b) => a.start - b.start || b.end - a.end || b.confidence - a.confidence)) {
    const last = kept.at(-1);
    if (!last || span.start >= last.end || (span.end > last.end && span.confidence >= last.confidence)) kept.push(span);
  }
  return kept;
}

/** Finds what has a form of its own: numbers with check digits, addresses of the net, keys, companies. Needs no files. */
export class RegexEngine implements PiiEngine {
  readonly id = 'presidio';

  isReady(): boolean {
    return true;
  }

  async detect(text: string, { language, mode }: DetectOptions = {}): Promise<EngineSpan[]> {
    const plain = plainText(text);
    const folded = foldedText(plain);
    const primary = language?.toLowerCase().split(/[-_]/)[0];
    const applies = ({ languages, modes }: CompiledRule) =>
      (!languages || !primary || languages.includes(primary)) && (!modes || (!!mode && modes.includes(mode)));
    const spans: EngineSpan[] = [];
    const keep = (span: EngineSpan | undefined) => span && spans.push(span);

    const starts = numberStarts(plain);
    const loneNumbersNow = loneNumbers.filter(applies);
    for (const start of starts) {
      anyLoneNumber.lastIndex = start;
      if (anyLoneNumber.test(plain)) for (const rule of loneNumbersNow) keep(findAt(plain, start, rule));
    }

    let first = 0;
    for (let hit = anyWord.exec(folded); hit; hit = anyWord.exec(folded)) {
      const { 0: word, index } = hit;
      anyWord.lastIndex = index + 1; // Words may lie inside others where no blanks stand between them.
      while (starts[first]! < index - reach.before) first++;
      for (const rule of rulesOf.get(word)!) {
        rule.words!.lastIndex = index;
        if (!applies(rule) || !rule.words!.test(folded)) continue;
        if (rule.after) {
          keep(findAt(plain, rule.words!.lastIndex, rule));
          continue;
        }
        for (let i = first; starts[i]! <= index + reach.before; i++) {
          const span = findAt(plain, starts[i]!, rule);
          if (span && span.end >= index - reach.behind) keep(span);
        }
      }
    }

    for (const rule of texts.filter(applies))
      for (const match of plain.matchAll(rule.value)) keep(accept(plain, match, rule));

    return outermost(spans).map((span) => ({ ...span, text: text.slice(span.start, span.end) }));
  }
}
