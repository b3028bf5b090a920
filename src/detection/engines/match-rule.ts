import { piiKinds } from '../../shared/pii';
import { type CompiledRule, wordStart } from './compile-rules';
import type { EngineSpan } from './pii-engine';

const startsWord = new RegExp(wordStart, 'uy');

const dateAndTime =
  /(?<!\d)(?:\d{4}([-/.])\d{1,2}\1\d{1,2}|\d{1,2}([-/.])\d{1,2}\2\d{4})(?:[T ]\d{1,2}:\d{2}(?::\d{2})?)?(?!\d)/g;
/** More than a date and a time have. */
const besideDate = 20;

/** "sofia_reg.c:1533" */
const lineOfCode = /\.(?:cc?|cpp|h|py|[jt]sx?|go|rb|java|php|p[lm]|rs|cs|sh|lua):$/;

/** Whether a number is only a part of something else: of a date, "2025-04", of the name of a host, or of program code. */
function isPart(text: string, start: number, end: number): boolean {
  if (/^0x/.test(text.slice(start, start + 2)) || lineOfCode.test(text.slice(Math.max(0, start - 6), start)))
    return true;
  if (/^[\d-]*\.[a-z]/.test(text.slice(end, end + 16)) && /[a-z]-$/.test(text.slice(Math.max(0, start - 2), start)))
    return true;
  const from = Math.max(0, start - besideDate);
  return Array.from(text.slice(from, end + besideDate).matchAll(dateAndTime)).some(({ 0: date, index }) => {
    const [first, last] = [from + index, from + index + date.length];
    return first < end && last > start && (first < start || last > end);
  });
}

/** The span for a match, unless it begins inside a word, stands at the wrong place or fails the rule's check. */
export function acceptMatch(
  text: string,
  match: RegExpExecArray,
  { behind, check, label, confidence }: CompiledRule,
): EngineSpan | undefined {
  const [from, end] = match.indices?.groups?.value ?? [match.index, match.index + match[0].length];
  const isInBrackets = text[from] === '(' && !text.slice(from, end).includes(')');
  const start = isInBrackets ? from + 1 : from;
  const value = text.slice(start, end);
  startsWord.lastIndex = start;
  const isBehindOption = from > match.index && / -\w$/.test(text.slice(start - 3, start)); // "mysql -pSECRET"
  if (!isBehindOption && !startsWord.test(text)) return;
  if (behind) behind.lastIndex = start;
  return (!behind || behind.test(text)) &&
    (!check || check(value)) &&
    !(piiKinds[label].form === 'number' && isPart(text, start, end))
    ? { start, end, text: value, label, confidence }
    : undefined;
}

/** The rule's find at this place. A value that took in the number behind it is tried again without its last groups. */
export function matchAt(text: string, start: number, rule: CompiledRule): EngineSpan | undefined {
  const { value } = rule;
  let rest = text;
  for (let tries = 0; tries < 6; tries++) {
    value.lastIndex = start;
    const match = value.exec(rest);
    if (!match) return;
    const found = acceptMatch(text, match, rule);
    if (found) return found;
    const cut = match[0].search(/[\s./-]+[^\s./-]+$/);
    // "overrides.credentials.username" is no account "overrides.credentials".
    if (cut < 4 || piiKinds[rule.label].form === 'code') return;
    rest = text.slice(0, start + cut);
  }
}
