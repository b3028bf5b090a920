import { wordBreak } from '../../shared/join-broken-words';
import type { EngineSpan } from '../engines/pii-engine';

/** "Vor-/und Nachname" is not split. */
const rest = new RegExp(`${wordBreak}(?!(?:und|oder|bzw|and|or|et|ou|[ieyo])(?!\\p{L}))\\p{Ll}[\\p{L}\\p{M}]*`, 'uy');

/** The name with the rest of its last word, if that goes on in the next line: "Hollo-/way". */
export function withBrokenWord<Span extends EngineSpan>(span: Span, text: string): Span {
  rest.lastIndex = span.end;
  if (span.label !== 'private_person' || !rest.test(text)) return span;
  return { ...span, end: rest.lastIndex, text: text.slice(span.start, rest.lastIndex) };
}
