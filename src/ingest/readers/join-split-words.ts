/** A word of letters only, so no address, link or number, that goes on behind a hyphen in the next line. */
const splitWord =
  /(?<=^|[\s(["'„“‘«])((?:\p{L}+-)*\p{L}*\p{Ll})[-\u2010]\n(\p{Ll}+(?:-\p{L}+)*)([^\s\p{L}\p{N}-]*)(\s|$)/gu;

/**
 * Joins the words that were split at the end of a line, so that a name is found whole. The hyphen may also belong to a
 * word, as in "user-defined". So a text is taken to split words only when one that it splits stands whole elsewhere.
 */
export function joinSplitWords(text: string): string {
  const splits = [...text.matchAll(splitWord)];
  if (splits.length === 0) return text;
  const words = new Set(text.toLowerCase().match(/\p{L}+(?:-\p{L}+)*/gu));
  const keepsHyphen = (first: string, second: string) => words.has(`${first}-${second}`.toLowerCase());
  const standsWhole = (first: string, second: string) => words.has((first + second).toLowerCase());
  if (!splits.some(([, first = '', second = '']) => standsWhole(first, second) && !keepsHyphen(first, second))) {
    return text;
  }
  return text.replace(splitWord, (split, first: string, second: string, marks: string, end: string, offset: number) => {
    const isHeading = text[text.lastIndexOf('\n', offset) + 1] === '#';
    return isHeading || keepsHyphen(first, second) ? split : first + second + marks + (end && '\n');
  });
}
