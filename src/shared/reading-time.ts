const wordsPerMinute = 150;

export const countWords = (text: string): number => text.split(/\s+/).filter(Boolean).length;

/** Seconds that it takes to read so many words aloud; `pause` is how much longer it takes with pauses between them. */
export const estimateDuration = (words: number, pause = 1): number => Math.round((words / wordsPerMinute) * pause * 60);
