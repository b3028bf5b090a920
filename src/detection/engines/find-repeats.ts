import type { EngineSpan } from './pii-engine';

/** Finds the further places of full names: who is named at the head of a letter also signs it. */
export function* findRepeats(text: string, spans: readonly EngineSpan[]): Generator<EngineSpan> {
  const byFirstWord = new Map<string, Map<string, EngineSpan>>();
  for (const span of spans) {
    const [, first, rest] = /^(\p{L}+)([ .-].*\p{L}{2})/u.exec(span.text) ?? [];
    if (span.label !== 'private_person' || !first || !rest) continue;
    const names = byFirstWord.get(first) ?? new Map();
    byFirstWord.set(first, names.set(first + rest, span));
  }
  if (byFirstWord.size === 0) return;
  for (const { 0: word, index: start } of text.matchAll(/(?!\p{Ll})\p{L}+/gu)) {
    for (const [name, span] of byFirstWord.get(word) ?? []) {
      const end = start + name.length;
      if (text.startsWith(name, start) && !/[\p{L}\p{M}]/u.test(text.charAt(end))) yield { ...span, start, end };
    }
  }
}
