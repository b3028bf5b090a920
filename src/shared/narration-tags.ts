/*
 * Stored chapter text carries narration markup: words in square brackets and heading marks, written by the document
 * readers and the transcript builder. A tag that is written anywhere must stand in these tables, so that review,
 * detection and export can take it out again.
 */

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

const tags = new RegExp(`\\[(?:${narrationTagWords.join('|')}|/?(?:${pairedNarrationTags.join('|')}))\\]`, 'g');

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
      .trim()
  );
}
