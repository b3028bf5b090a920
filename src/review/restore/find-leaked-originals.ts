const wordCharacter = /[\p{L}\p{M}\p{N}]/u;

const isWordAt = (text: string, start: number, end: number): boolean => {
  const before = text.slice(Math.max(0, start - 2), start).match(/.$/su)?.[0] ?? '';
  const after = String.fromCodePoint(text.codePointAt(end) ?? 32);
  return !wordCharacter.test(before) && !wordCharacter.test(after);
};

/** Where a text holds another one that is not part of a longer word, or -1. */
function findWholeWord(haystack: string, needle: string, from: number): number {
  if (!needle) return -1;
  let at = haystack.indexOf(needle, from);
  while (at >= 0 && !isWordAt(haystack, at, at + needle.length)) at = haystack.indexOf(needle, at + 1);
  return at;
}

interface LeakedOriginal {
  readonly body: string;
  readonly textOffset: number;
}

/**
 * Finds hidden values that an AI wrote out. A value that was sent to it in clear is none, and neither is one of a letter
 * or two.
 */
export function findLeakedOriginals(
  text: string,
  sent: {
    readonly emittedText: string;
    readonly values: readonly { readonly body: string; readonly value: string }[];
  },
): LeakedOriginal[] {
  if (!text) return [];
  const comparable = (value: string) => value.normalize('NFC').toLowerCase();
  const written = comparable(text);
  const emitted = comparable(sent.emittedText);
  const seen = new Set<string>();
  return sent.values
    .flatMap(({ body, value }) => {
      const hidden = comparable(value).trim();
      const key = `${body}|${hidden}`;
      if (hidden.length < 3 || seen.has(key)) return [];
      seen.add(key);
      if (findWholeWord(emitted, hidden, 0) >= 0) return [];
      const textOffset = findWholeWord(written, hidden, 0);
      return textOffset < 0 ? [] : { body, textOffset };
    })
    .sort((a, b) => a.textOffset - b.textOffset);
}
