/** Tells at a glance where none of the words can stand in a text. They have two letters or more. */
export function beginsLike(words: Iterable<string>): (text: string, at: number) => boolean {
  const twoLetters = new Uint8Array(0x10000);
  const fourLetters = new Uint8Array(0x10000);
  const markAt = (text: string, at: number, before = 0) =>
    ((before * 31 + text.charCodeAt(at)) * 31 + text.charCodeAt(at + 1)) & 0xffff;
  for (const word of words) {
    const mark = markAt(word, 0);
    if (word.length < 4) twoLetters[mark] = 1;
    else fourLetters[markAt(word, 2, mark)] = 1;
  }
  return (text, at) => {
    const mark = markAt(text, at);
    return twoLetters[mark] === 1 || fourLetters[markAt(text, at + 2, mark)] === 1;
  };
}
