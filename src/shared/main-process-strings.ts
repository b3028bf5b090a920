/*
 * Supplies the main process with its own wording in two languages. The record type demands every
 * text in both, so a text added to the interface doesn't compile until each language has it.
 * Without a store, or with any setting but "pl", the English texts are used.
 */
import type { SettingsStore } from './services';

/** What the main process says itself: in dialogs, file names and notifications. */
interface MainProcessStrings {
  readonly textFilesFilter: string;
  pseudonymisedFileName(idPrefix: string, extension: string): string;
  readonly restoredAnswerFileName: string;
  readonly ocrCompleteTitle: string;
  ocrCompleteBody(title: string, pages: number): string;
}

const mainProcessStrings: Readonly<Record<'en' | 'pl', MainProcessStrings>> = {
  en: {
    textFilesFilter: 'Text files',
    pseudonymisedFileName: (idPrefix, extension) => `pseudonymised-${idPrefix}.${extension}`,
    restoredAnswerFileName: 'restored-answer.txt',
    ocrCompleteTitle: 'Text extraction complete',
    // Only exactly 1 takes the singular: 0 gives "0 pages".
    ocrCompleteBody: (title, pages) => `"${title}" - ${pages} ${pages === 1 ? 'page' : 'pages'} processed`,
  },
  pl: {
    textFilesFilter: 'Pliki tekstowe',
    pseudonymisedFileName: (idPrefix, extension) => `pseudonimizowany-${idPrefix}.${extension}`,
    restoredAnswerFileName: 'przywrocona-odpowiedz.txt',
    ocrCompleteTitle: 'Ekstrakcja treści zakończona',
    // The number follows a colon, so that no noun has to agree with it.
    ocrCompleteBody: (title, pages) => `„${title}”, przetworzone strony: ${pages}`,
  },
};

/** Polish for a Polish window, English for every other. */
export const getMainProcessStrings = (store?: SettingsStore): MainProcessStrings =>
  mainProcessStrings[store?.get('ui.language') === 'pl' ? 'pl' : 'en'];
