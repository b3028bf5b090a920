import type { Range } from '../../ranges';

type IsBorder = (text: string, at: number) => boolean;

/** How much the word finder reads at once. Unbroken text costs it the square. */
const readLength = 400;
/** Where a reading begins or ends inside a word, the borders nearby are wrong. */
const margin = 20;

/**
 * Makes what tells whether a word begins or ends at a place of a text without blanks. Only the surroundings of places that
 * are asked for are read, each once.
 */
export function wordBorders(language: string): IsBorder {
  const segmenter = new Intl.Segmenter(language, { granularity: 'word' });
  let known = '';
  let borders = new Uint8Array();
  let isRead = new Uint8Array();
  const read = (part: number) => {
    isRead[part] = 1;
    const from = part * readLength;
    const start = Math.max(0, from - margin);
    const stretch = known.slice(start, from + readLength + margin);
    for (const { index } of segmenter.segment(stretch))
      if (start + index >= from && start + index < from + readLength) borders[start + index] = 1;
  };
  return (text, at) => {
    if (text !== known) {
      known = text;
      borders = new Uint8Array(text.length + 1);
      isRead = new Uint8Array(Math.ceil((text.length + 1) / readLength));
      borders[text.length] = 1;
    }
    const part = Math.floor(at / readLength);
    if (!isRead[part]) read(part);
    return borders[at] === 1;
  };
}

/** Whether the word finder knows a stretch as one word. */
export function isOneWord(isBorder: IsBorder, text: string, { start, end }: Range): boolean {
  for (let at = start + 1; at < end; at++) if (isBorder(text, at)) return false;
  return true;
}
