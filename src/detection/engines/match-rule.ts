import { type CompiledRule, wordStart } from './compile-rules';
import type { EngineSpan } from './pii-engine';

const startsWord = new RegExp(wordStart, 'uy');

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
  return (!behind || behind.test(text)) && (!check || check(value))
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
    if (cut < 4) return;
    rest = text.slice(0, start + cut);
  }
}
