/** How a line ends that splits a word, and how the next begins. */
export const wordBreak = '[-\\u2010\\u00ad]\\r?\\n[ \\t]*';

const broken = new RegExp(`(?<=\\p{L}\\p{M}*)${wordBreak}(?=\\p{Ll})`, 'gu');

/** "Holloway" for a name that a line end splits: "Hollo-/way". */
export const joinBrokenWords = (name: string): string => (name.includes('\n') ? name.replace(broken, '') : name);
