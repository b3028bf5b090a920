import type { EngineSpan } from './pii-engine';

const isFullName = ({ label, text }: EngineSpan) => label === 'private_person' && /\p{L}[ .]+\p{L}{2}/u.test(text);
const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
const inWord = /[\p{L}\p{M}]/u;

/** Finds the further places of full names: who is named at the head of a letter also signs it. */
export function* findRepeats(text: string, spans: readonly EngineSpan[]): Generator<EngineSpan> {
  const names = new Map(spans.filter(isFullName).map((span) => [span.text, span]));
  if (names.size === 0) return;
  const anyName = new RegExp([...names.keys()].sort().reverse().map(escaped).join('|'), 'g');
  for (const { 0: name, index: start } of text.matchAll(anyName)) {
    const end = start + name.length;
    if (inWord.test(text.charAt(start - 1)) || inWord.test(text.charAt(end))) continue;
    yield { ...names.get(name)!, start, end };
  }
}
