/*
 * Describes the JSON form for a general model's answer and turns what comes back into text,
 * language, characters and flags. A finished answer goes through `parseOcrAnswer`, which falls
 * back to plain text when there is no record with a text. While the answer is still arriving,
 * `streamPageText` finds the text inside the unfinished JSON and passes it on piece by piece. The
 * stream keeps its own state for each answer, so every answer needs a new one.
 */
import { parseRecord } from '../../shared/is-record';
import { logEvent } from '../../shared/logging/log-event';
import type { PageFlag } from '../../shared/project';
import type { ReadPage } from '../ocr/ocr-engine';
import { OCR_LANGUAGES } from '../ocr/ocr-languages';
import { normalizeLanguageTag } from './page-prompt';
import { splitCharacterBlock } from './split-character-block';

/**
 * Every property is required and no other is allowed, so a property that is added here becomes
 * mandatory for the model. An undefined description disappears when the form is written as JSON.
 */
const object = (properties: Readonly<Record<string, object>>, description?: string) => ({
  type: 'object',
  description,
  properties,
  required: Object.keys(properties),
  additionalProperties: false,
});
const string = (description: string) => ({ type: 'string', description });

/** The form in which a general model answers about a page. */
export const ocrAnswerSchema = object({
  detectedLanguage: string('The language that the page is written in, as a two-letter code such as "en"'),
  text: string('All text of the page'),
  pageFlags: {
    type: 'array',
    description: 'What a reader has to know about the quality of this text; empty for a page that reads well',
    items: object({
      type: {
        ...string('What is wrong'),
        enum: ['unreadable_text', 'uncertain_handwriting', 'cut_off_text', 'poor_image'],
      },
      message: string('Where it is, in one short sentence'),
    }),
  },
});

export type ParsedOcrAnswer = Pick<ReadPage, 'text' | 'detectedLanguage' | 'characters' | 'flags'>;

/** Reads a general model's answer. One that doesn't keep to the form is taken for the page's text. */
export function parseOcrAnswer(answer: string): ParsedOcrAnswer {
  const record = parseRecord(answer);
  // A record counts only if its text is a string, though an empty one will do: {"text": 5} is
  // taken as plain text. Other fields of the wrong kind become empty without spoiling the page.
  if (typeof record?.text === 'string') {
    const { text, detectedLanguage, characters, pageFlags } = record;
    return {
      text,
      detectedLanguage: languageCode(detectedLanguage),
      characters: Array.isArray(characters) ? characters : [],
      flags: Array.isArray(pageFlags) ? pageFlags.filter(isPageFlag) : [],
    };
  }
  logEvent('ocr.parse.fallback');
  const tag = /^\s*\[lang:\s*([a-z]{2})\]/i.exec(answer);
  // "[lang: DE] Guten Tag" gives "de". Without a tag at the start the language stays undefined.
  return { ...splitCharacterBlock(answer), detectedLanguage: tag?.[1]?.toLowerCase() };
}

function languageCode(language: unknown): string | undefined {
  if (typeof language !== 'string') return undefined;
  const name = language.trim().toLowerCase();
  // Tags go first: "en-US" becomes "en". "Polish" doesn't have the shape of a tag and is looked up
  // by its name, which gives "pl".
  return normalizeLanguageTag(language) ?? OCR_LANGUAGES.find((known) => known.name.toLowerCase() === name)?.code;
}

const isPageFlag = (flag: Partial<PageFlag> | null): flag is PageFlag =>
  typeof flag?.type === 'string' && typeof flag.message === 'string';

/**
 * Takes the pieces of an answer while the model writes them, and passes on the page's text in them, without the form
 * around it.
 */
export function streamPageText(onText: (text: string) => void): (piece: string) => void {
  // Holds what has arrived but can't be passed on yet.
  let rest = '';
  let place: 'before' | 'text' | 'plain' | 'after' = 'before';
  return (piece) => {
    rest += piece;
    if (place === 'before') {
      // Looks for the first "text" key and skips the fields before it. An opening that is still
      // incomplete waits for more, while a first character other than a brace means plain text.
      const start = /^\s*\{.*?"text"\s*:\s*"/s.exec(rest);
      if (start) place = 'text';
      else if (/^\s*[^\s{]/.test(rest)) place = 'plain';
      else return;
      // For plain text `start` is null, and slicing from undefined keeps everything.
      rest = rest.slice(start?.[0].length);
    }
    if (place === 'plain') {
      onText(rest);
      rest = '';
    }
    if (place === 'text') {
      const [whole] = /^(?:[^"\\\0-\x1f]|\\u[\da-f]{4}|\\["\\/bfnrt])*/i.exec(rest)!;
      rest = rest.slice(whole.length);
      // Parsing it as a JSON string undoes the escapes. The pattern lets through only what is
      // valid there, so this can't throw.
      if (whole) onText(JSON.parse(`"${whole}"`));
      // Escaped quotes were taken above, so a bare one ends the text, and nothing after it is
      // passed on.
      if (rest.startsWith('"')) place = 'after';
    }
  };
}
