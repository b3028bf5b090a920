/** What begins a line of its own, with which no paragraph goes on. */
const ownLine = [
  '\\p{N}{1,3}[.)]', // an item of a list
  '(?<!\\p{Lu}\\p{Ll}{1,20}\\n)\\p{Lu}[\\p{L} ]{2,30}:', // a label, unless the line before it ends with a name
  "\\p{Lu}[\\p{L}'’ ]{2,40} :",
  '\\p{Lu}{3,30} ?:',
  '\\p{N}{1,2}(?:/\\p{N}{1,2}| \\p{Lu}\\p{Ll}{2,8})[ \\t]', // a day
  '[^\\n|]*\\|', // a row of a table
  '\\p{Lu}[^\\n]{1,40} \\d{1,2}:\\d{2}[ \\t]*(?:\\n|$)', // who writes in a chat, and when
  '\\d[^\\n]{5,24}\\d[ \\t]*(?:\\n|$)', // a number
].join('|');

const breakBetween = (before: string, behind: string) => new RegExp(`\\n(?<=${before}\\n)(?=${behind})`, 'gu');

/** Line breaks inside a paragraph or a value. */
const wraps = [
  // Behind a long line without columns.
  breakBetween('(?:[^\\s|]| (?! )){60}', `(?!${ownLine})[\\p{L}\\p{N}(]`),
  // "LS1 / 4AB"
  breakBetween('(?<![\\p{L}\\d])[A-Z]{1,2}\\d[A-Z\\d]?', '\\d[A-Z]{2}(?![\\p{L}\\d])'),
  // "1017 / GP Amsterdam"
  breakBetween('(?<!\\d)\\d{4}', '[A-Z]{2}[^\\p{L}\\d]\\p{Lu}\\p{Ll}'),
  // "DE89 3704 / 0044 0532 0130 00"
  breakBetween('(?<![\\p{L}\\d])[A-Z]{2}\\d{2}(?: [A-Z\\d]{4}){0,7}', '\\d{2,4}(?!\\d)'),
  // "you can ring me on 07700 / 900562"
  breakBetween('(?<!\\p{L})(?:\\p{L}{1,20},? ){2}\\+?\\d[\\d /-]{1,9}', '\\d[\\d /-]{0,14}(?:[.,;)]| \\p{Ll})'),
  // "the witness Martin / Holloway said", but no French label
  breakBetween(
    '[^\\n|]{12} \\p{Ll}[^\\n|]{0,40} \\p{Lu}\\p{Ll}{1,20}',
    "(?!\\p{Lu}[\\p{L}'’ ]{2,40} :)\\p{Lu}[\\p{L}'’-]{1,30}[,.)]{0,2} \\p{Ll}",
  ),
];

/** The text with a blank for each line break that only wraps a paragraph, in the same length. */
export const unwrapLines = (text: string): string => wraps.reduce((known, wrap) => known.replace(wrap, ' '), text);
