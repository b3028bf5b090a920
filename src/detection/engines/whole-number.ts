import { piiKinds } from '../../shared/pii';
import { wordEnd } from './compile-rules';
import type { EngineSpan } from './pii-engine';
import { units } from './rules/label-words';

/** Further groups of digits, but no year, no amount and no time. */
const groups = (separator: string, fewestDigits: number) =>
  `(?:${separator}(?!(?:19|20)\\d{2}(?!\\d))\\d{${fewestDigits},12}(?![\\d/%€$£]|[.,:]\\d| ?(?:${units.join('|')})${wordEnd}))`;
const extension =
  '(?:,? ?\\(?(?:ext(?:ension|n)?|x|Durchwahl|DW|Nst|poste|interno|int|toestel|wewn?|wew|linka|kl|ramal|anexo|доб|вн)\\.?:? ?\\d{1,6})(?!\\d)';
const ofPhone = new RegExp(`${groups(' ', 3)}+|${extension}`, 'iuy');
const ofNumber = { ' ': new RegExp(`${groups(' ', 2)}+`, 'uy'), '-': new RegExp(`${groups('-', 2)}+`, 'uy') };

/**
 * The span with all of its number: a rule that knows the form of its first groups leaves the last ones, which tell most.
 * With a telephone number goes its extension. `isTaken` tells where another find begins.
 */
export function withWholeNumber(text: string, span: EngineSpan, isTaken: (start: number) => boolean): EngineSpan {
  const { label, end } = span;
  if (piiKinds[label].form !== 'number' || isTaken(end + 1)) return span;
  const separator = /\d([ -])[\d -]*\d$/.exec(span.text)?.[1] as ' ' | '-' | undefined;
  const rest = label === 'private_phone' ? ofPhone : separator && ofNumber[separator];
  if (!rest) return span;
  rest.lastIndex = end;
  const more = rest.exec(text)?.[0].length ?? 0;
  return more > 0 ? { ...span, end: end + more, text: text.slice(span.start, end + more) } : span;
}
