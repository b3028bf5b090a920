const next = (mark: number, text: string, at: number) => (mark * 31 + text.charCodeAt(at)) & 0xffff;

/** Tells at a glance where none of the words can stand in a text: by their first four letters, or all that they have. */
export function beginsLike(words: Iterable<string>): (text: string, at: number) => boolean {
  const marks = new Uint8Array(0x10000); // a bit for each length, where the letters lead
  for (const word of words) {
    const length = Math.min(word.length, 4);
    let mark = 0;
    for (let at = 0; at < length; at++) mark = next(mark, word, at);
    marks[mark]! |= 1 << length;
  }
  return (text, at) => {
    const end = Math.min(text.length, at + 4);
    for (let mark = 0, length = 1; at < end; at++, length++) {
      mark = next(mark, text, at);
      if (marks[mark]! & (1 << length)) return true;
    }
    return false;
  };
}
