import { wordEnd } from './compile-rules';
import type { EngineSpan } from './pii-engine';
import { units } from './rules/label-words';

/** A further group of digits, but no year, no amount and no time. */
const group = `(?!(?:19|20)\\d{2}(?!\\d))\\d{2,12}(?![\\d/%€$£]|[.,:]\\d| ?(?:${units.join('|')})${wordEnd})`;
const groups = { ' ': new RegExp(`(?: ${group})+`, 'uy'), '-': new RegExp(`(?:-${group})+`, 'uy') };
const extension =
  /(?:,? ?\(?(?:ext(?:ension|n)?|x|Durchwahl|DW|Nst|poste|interno|int|toestel|wewn?|wew|linka|kl|ramal|anexo|доб|вн)\.?:? ?\d{1,6})(?!\d)/iuy;

/**
 * The span with all of its number: a rule that knows the form of its first groups leaves the last ones, which tell most.
 * With a telephone number goes its extension. `isTaken` tells where another find begins.
 */
export function withWholeNumber(text: string, span: EngineSpan, isTaken: (start: number) => boolean): EngineSpan {
  const { label, end } = span;
  const separator = /\d([ -])[\d -]*\d$/.exec(span.text)?.[1] as ' ' | '-' | undefined;
  const isNumber = label === 'private_id' || label === 'account_number';
  const rest = label === 'private_phone' ? extension : isNumber && separator && groups[separator];
  if (!rest || isTaken(end + 1)) return span;
  rest.lastIndex = end;
  const more = rest.exec(text)?.[0].length ?? 0;
  return more > 0 ? { ...span, end: end + more, text: text.slice(span.start, end + more) } : span;
}
