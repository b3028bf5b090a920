/*
 * Stored chapter text carries narration markup: words in square brackets and heading marks, written by the document
 * readers and the transcript builder. A tag that is written anywhere must stand in these tables, so that review,
 * detection and export can take it out again.
 */

/** Stands behind a bracket of the document's own that would pass for a tag. Nobody sees it. */
const ownBracket = '[\u2060';

/** Stands before a "#" with which the document itself begins a line. */
const ownMark = '\u2060';

/** Each is written as "[word]". */
export const narrationTagWords = [
  'pause',
  'long pause',
  'happy',
  'sad',
  'angry',
  'excited',
  'surprised',
  'neutral',
  'short pause',
  'somber',
  'scared',
  'action',
  'whisper',
  'chapter-start',
  'scene-break',
  'climax',
  'introspection',
  'dialogue',
  'dialogue-tense',
  'description',
  'tense',
  'peaceful',
  'mysterious',
  'curious',
  'TITLE PAGE',
] as const;

/** Each stands around a text: "[word]", the text, "[/word]". */
export const pairedNarrationTags = ['italic', 'bold', 'quote', 'small-caps'] as const;

export type NarrationTagWord = (typeof narrationTagWords)[number];
export type PairedNarrationTag = (typeof pairedNarrationTags)[number];

const tag = `(?:${narrationTagWords.join('|')}|/?(?:${pairedNarrationTags.join('|')}))\\]`;
const tags = new RegExp(`\\[${tag}`, 'g');
const tagStarts = new RegExp(`\\[(?=${tag}|(?:speaker|title|author):)`, 'g');

/** Keeps the words in a document's own brackets. Call it before any tag is written into the text. */
export const guardOwnBrackets = (text: string): string => text.replace(tagStarts, ownBracket);

/** Keeps the "#" that a line of the document begins with: configurations and programs mean something by it. */
export const guardOwnMark = (line: string): string => line.replace(/^([ \t]*)(?=#)/, `$1${ownMark}`);

/** What stands behind the guarded "#" of a line. */
export const withoutOwnMark = (line: string): string => line.replace(/^\u2060#{1,3}\s*/, '');

/** Of the signs that readers put into a text while they work on it, a document may hold some too. */
export const withoutReaderSigns = (text: string): string => text.replace(/[\0\x01\x02]/g, ' ');

/** Puts a tag around a text whose own brackets are not guarded yet: `finishTags` does that, and makes the tags real. */
export const tagged = (tag: PairedNarrationTag, text: string): string => `\x01${tag}\x02${text}\x01/${tag}\x02`;
export const finishTags = (text: string): string =>
  guardOwnBrackets(text).replaceAll('\x01', '[').replaceAll('\x02', ']');

/** The plain text of a stored chapter, which review, detection and export work on. Other brackets stay. */
export function stripNarrationTags(text: string): string {
  return (
    text
      .replace(tags, '')
      // One that is never closed is no tag. It matches all the same, or each one would be followed to the end.
      .replace(/\[(?:speaker|title|author):[^\]]*(\]?)/g, (tag, end) => (end ? '' : tag))
      .replace(/^[ \t]*#{1,6}[ \t]*/gm, '')
      // These match only what has to change: most long texts come through without a copy.
      .replace(/ [ \t]+|\t[ \t]*/g, ' ')
      .replace(/ \n ?|\n /g, '\n')
      .replace(/\n{3,}/g, '\n\n')
      .replaceAll(ownBracket, '[')
      .trim()
      .replace(/^\u2060(?=#)/gm, '')
  );
}
