import type { PageOptions } from '../ocr/ocr-engine';
import { OCR_LANGUAGES } from '../ocr/ocr-languages';

/** For models that know nothing but transcribing. */
export const transcriptionPrompt = 'Text Recognition:';

const defaultOcrInstruction =
  'You read scanned pages. Write down all the text of the page, word for word and in reading order. ' +
  'Put an empty line between paragraphs, and every row of a table on a line of its own. ' +
  'Never shorten, explain or guess: a word that cannot be read is left out and named in the page flags.';

const contextLength = 5000;

/** All that a general model is told about a page. Without an output language it keeps the document's own. */
export const pagePrompt = (pageNumber: number, options: PageOptions): string =>
  `${languageInstruction(options.outputLanguage)}\n\n${buildOcrPrompt(pageNumber, options)}`;

function languageInstruction(language: string | undefined): string {
  const name = resolveLanguageName(language);
  if (!name) return defaultOcrInstruction;
  return `Answer in ${name}. ${defaultOcrInstruction} Translate what stands in another language into ${name}. The text must be in ${name}, not the source language.`;
}

function buildOcrPrompt(pageNumber: number, options: PageOptions): string {
  const output = resolveLanguageName(options.outputLanguage);
  const source = resolveLanguageName(options.sourceLanguageHint);
  const language = output ? ` Write the text in ${output}.` : source ? ` The document is in ${source}.` : '';
  const request = `Write down the whole page (page ${pageNumber}) — including headers, footers, stamps, handwritten and margin notes — as clean plain text for PII-redaction processing. Do not add narration, emphasis, or voice tags.${language}`;
  if (!options.previousText) return request;
  return `${previousPageContext(options.previousText)}\n\n${request} Never repeat what came before the page. Only if that asks for a translation and the image is blank, the text is that translation.`;
}

const previousPageContext = (text: string): string =>
  `This came before the page:\n"""\n${text.slice(0, contextLength)}\n"""`;

/** The name of a language that is given by its code or name; undefined for none and for "auto". */
function resolveLanguageName(language = ''): string | undefined {
  const wanted = language.trim().toLowerCase();
  const known = OCR_LANGUAGES.find(({ code, name }) => code === wanted || name.toLowerCase() === wanted);
  return known?.code === 'auto' ? undefined : (known?.name ?? (toPromptLanguage(language) || undefined));
}

/** A language that the user has named freely can't add lines to a prompt. */
const toPromptLanguage = (text: string): string =>
  text
    .replace(/[\n\r\t]/g, ' ')
    .trim()
    .slice(0, 50);

/** "pt" for "pt-BR"; undefined for what is no language tag. */
export const normalizeLanguageTag = (tag = ''): string | undefined =>
  /^([a-z]{2})(?:[-_][a-z0-9]{2,8})*$/i.exec(tag.trim())?.[1]?.toLowerCase();
