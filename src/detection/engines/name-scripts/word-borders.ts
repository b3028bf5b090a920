import type { Range } from '../../ranges';

type IsBorder = (text: string, at: number) => boolean;

/** How much the word finder reads at once. Unbroken text costs it the square. */
const readLength = 400;
/** Where a reading begins or ends inside a word, the borders nearby are wrong. */
const margin = 20;

/** Makes what tells whether a word begins or ends at a place of a text without blanks. Each place is looked at once. */
export function wordBorders(language: string): IsBorder {
  const segmenter = new Intl.Segmenter(language, { granularity: 'word' });
  let known = '';
  /** 1 for a border, 2 for a place inside a word. */
  let places = new Uint8Array();
  let part = -1;
  let start = 0;
  let segments = segmenter.segment('');
  const look = (at: number): boolean => {
    if (at >= known.length) return true;
    if (part !== Math.floor(at / readLength)) {
      part = Math.floor(at / readLength);
      start = Math.max(0, part * readLength - margin);
      segments = segmenter.segment(known.slice(start, (part + 1) * readLength + margin));
    }
    return segments.containing(at - start)?.index === at - start;
  };
  return (text, at) => {
    if (text !== known) {
      known = text;
      places = new Uint8Array(text.length + 1);
      part = -1;
    }
    places[at] ||= look(at) ? 1 : 2;
    return places[at] === 1;
  };
}

/** Whether the word finder knows a stretch as one word. */
export function isOneWord(isBorder: IsBorder, text: string, { start, end }: Range): boolean {
  for (let at = start + 1; at < end; at++) if (isBorder(text, at)) return false;
  return true;
}
