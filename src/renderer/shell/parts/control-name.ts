/**
 * The name of a control whose words alone don't say what it does. It holds these words, since people who speak to their
 * computer call the control by what they see.
 */
export const controlName = (shown: string, meaning: string): string =>
  meaning.toLowerCase().includes(shown.toLowerCase()) ? meaning : `${shown} – ${meaning}`;
