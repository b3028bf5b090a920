/**
 * Holds the vocabulary of each speech provider and a table that translates a common set of
 * emotions into it. Where a provider has no word for an emotion, the table names a substitute,
 * such as "neutral" for a whisper. Each word in the table is also in that provider's own list, by
 * which enrichDialogue recognises a text that already has its tags.
 */
export type SpeechProvider =
  'elevenlabs' | 'chatterbox' | 'chatterbox-onnx' | 'fish-speech' | 'resemble-ai' | 'gemini-tts';

/**
 * Words must be separated by exactly one space; a second one would yield an empty word and shift
 * those behind it.
 */
const words = (list: string): readonly string[] => list.split(' ');

/** The emotion tags that each speech provider knows. */
export const speechProviderTags: Readonly<Record<SpeechProvider, readonly string[]>> = {
  elevenlabs: words('happy excited curious whispering sad angry crying laughing'),
  chatterbox: words('happy sad angry surprised neutral'),
  'chatterbox-onnx': words('happy sad angry surprised neutral'),
  'fish-speech': words('happy sad angry surprised excited delighted scared whispering neutral'),
  'resemble-ai': words('happy sad angry surprised fear excited neutral'),
  'gemini-tts': words(
    'happy laughs sad angry excited curious serious whispers tired crying giggles gasp panicked sighs amazed sarcastic neutral',
  ),
};

/**
 * The order of the keys above gives the columns of the table below, so moving a provider there
 * changes the meaning of each row.
 */
const providers = Object.keys(speechProviderTags) as SpeechProvider[];
/**
 * Pairs words with providers by position: the fourth word of the whisper row, "whispering",
 * belongs to fish-speech. The cast keeps the compiler from checking the number of words, so a new
 * provider needs a word in each row.
 */
const row = (list: string) =>
  Object.fromEntries(words(list).map((word, index) => [providers[index], word])) as Record<SpeechProvider, string>;

/** How each provider, in the order above, is told an emotion. */
export const emotionProviderTags = {
  happy: row('happy happy happy happy happy happy'),
  sad: row('sad sad sad sad sad sad'),
  angry: row('angry angry angry angry angry angry'),
  excited: row('excited happy happy excited excited excited'),
  curious: row('curious neutral neutral neutral neutral curious'),
  whisper: row('whispering neutral neutral whispering neutral whispers'),
  crying: row('crying sad sad sad sad crying'),
  laughing: row('laughing happy happy delighted happy laughs'),
  scared: row('crying surprised surprised scared fear panicked'),
  gentle: row('happy neutral neutral neutral neutral neutral'),
};

export type Emotion = keyof typeof emotionProviderTags;
