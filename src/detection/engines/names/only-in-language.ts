import { clearLead, detectTextLanguage } from '../../../shared/detect-text-language';

/** Enough to tell two languages apart. */
const readLength = 250;

/**
 * For a text in several languages, the text of each alone: what is clearly written in another one is blank, in the same
 * length. Where only names have a capital, every noun of a German letter would be one.
 */
export function onlyInLanguage(text: string, languages: readonly string[]): (language: string) => string {
  if (languages.length < 2) return () => text;
  const paragraphs = text.split(/(?<=\n[ \t]{0,9}\n)/);
  const spoken = paragraphs.map((paragraph) =>
    detectTextLanguage(paragraph.slice(0, readLength), clearLead, languages),
  );
  /** What tells too little, such as the head of a letter, may be in the language before it and in the one behind it. */
  const before: (string | null)[] = [];
  for (const [i, language] of spoken.entries()) before.push(language ?? before[i - 1] ?? null);
  const behind: (string | null)[] = [];
  for (let i = spoken.length - 1; i >= 0; i--) behind[i] = spoken[i] ?? behind[i + 1] ?? null;
  return (language) =>
    paragraphs
      .map((paragraph, i) => {
        const mayBe = [before[i] ?? behind[i], behind[i] ?? before[i]];
        return mayBe.includes(language) || !mayBe[0] ? paragraph : paragraph.replace(/[^\n]/g, ' ');
      })
      .join('');
}
