import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type english from '../renderer/catalogues/en.json';
import { type Catalogue, dropTodoEntries, fillSlots } from '../shared/catalogue';
import { parseCodedError } from '../shared/coded-errors';
import { errorMessageOf } from '../shared/logging/errors';
import { mapLocaleToUiLanguage, type UiLanguageCode } from '../shared/ui-languages';
import { applicationFolder } from './folders';

const folder = join(applicationFolder, 'src/renderer/catalogues');
const read = (language: UiLanguageCode): Catalogue =>
  dropTodoEntries(JSON.parse(readFileSync(join(folder, `${language}.json`), 'utf8')));

const inEnglish = read('en');
let texts = inEnglish;

/** Lets the main process speak the language of the window from now on. */
export function speak(locale: string): void {
  const language = mapLocaleToUiLanguage(locale);
  texts = language === 'en' ? inEnglish : { ...inEnglish, ...read(language) };
}

/** A text of the window's catalogues, for what the main process shows or names itself. */
export const t = (key: keyof typeof english, values: Readonly<Record<string, unknown>> = {}): string =>
  fillSlots(texts[key]!, values);

/** What to tell the user about a failure: the text of its code, or its own words when it carries none. */
export function failureText(error: unknown): string {
  const message = errorMessageOf(error);
  const failure = parseCodedError(message);
  return failure ? t(`failure.${failure.code}`, failure.params) : message;
}
