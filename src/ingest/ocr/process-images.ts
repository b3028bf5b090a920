/*
 * Reads all pages of a document with one engine and joins them into a single result. Pages are
 * sorted by number and may be read side by side, but whatever the caller sees of them goes through
 * `inTurn`, which keeps events and texts in page order. Chapters, languages and quality are worked
 * out only after the last page, from the collected pages.
 */
import { logEvent } from '../../shared/logging/log-event';
import { mergePageQualities, type PageQuality } from '../../shared/page-quality';
import type { PageImage } from '../pages/page-image';
import type { ParsedChapter } from '../parsed-chapter';
import { processInTurn } from '../process-in-turn';
import { detectOcrChapters } from './detect-ocr-chapters';
import type { OcrCharacter, OcrEngine, OcrEvent, OcrLanguage, OcrOptions, ReadPage } from './ocr-engine';
import { languageName } from './ocr-languages';

export interface OcrResult {
  /** The pages in order, with a blank line between them. */
  readonly text: string;
  readonly chapters: readonly ParsedChapter[];
  readonly detectedLanguage: OcrLanguage;
  readonly outputLanguage: OcrLanguage;
  readonly characters: readonly OcrCharacter[];
  readonly quality: PageQuality;
}

interface Run extends OcrOptions {
  readonly signal?: AbortSignal;
  readonly onProgress?: (done: number, total: number) => void;
  readonly onEvent?: (event: OcrEvent) => void;
}

/** How many lines of a page the next one is read with. */
const contextLineCount = 5;

/** Reads the pages of a document, in the order of their numbers. */
export async function processImages(
  engine: OcrEngine,
  images: readonly PageImage[],
  { signal, onProgress, onEvent, ...options }: Run = {},
): Promise<OcrResult> {
  const totalPages = images.length;
  const pages: ReadPage[] = [];
  let context = '';
  // Sorts a copy, since the caller's list must stay as it is.
  const inOrder = [...images].sort((a, b) => a.pageNumber - b.pageNumber);
  await processInTurn(inOrder, engine.pagesAtOnce, async (image, inTurn) => {
    const { pageNumber } = image;
    const tell = (event: OcrEvent) => inTurn(() => onEvent?.(event));
    tell({ type: 'page-start', pageNumber, totalPages });
    const onText = (text: string) => tell({ type: 'page-delta', pageNumber, text });
    const page = await engine.processImage(image, { ...options, previousText: context, onText, signal });
    // An engine may still finish a page after the signal has fired; such a page must not be
    // counted.
    signal?.throwIfAborted();
    // Shared by all pages: an engine that reads one at a time gets the end of the page before,
    // while one that reads several gets that of the page finished last.
    context = lastLines(page.text);
    inTurn(() => {
      pages.push(page);
      onProgress?.(pages.length, totalPages);
    });
    tell({ type: 'page-complete', pageNumber, text: page.text });
  });
  logEvent('ocr.pages', { count: pages.length });

  const text = pages.map((page) => page.text).join('\n\n');
  const chapters = detectOcrChapters(text, totalPages);
  onEvent?.({ type: 'document-complete', text, chapters });
  const output = options.outputLanguage === 'auto' ? undefined : options.outputLanguage;
  // Pages without a language have no vote. With "de", "en" and "de" the result is "de"; with no
  // votes, the language asked for counts, then English.
  const detected = mostFrequent(pages.flatMap(({ detectedLanguage }) => detectedLanguage ?? [])) ?? output ?? 'en';
  const named = (code: string) => ({ code, name: languageName(code) });
  // The language asked for is reported as the output only if the engine can translate; otherwise
  // the text is still in the detected one.
  return {
    text,
    chapters,
    detectedLanguage: named(detected),
    outputLanguage: named((engine.canTranslate && output) || detected),
    characters: pages.flatMap(({ characters = [] }) => characters),
    quality: mergePageQualities(pages.map((page) => ({ ...page, textLength: page.text.length }))),
  };
}

const lastLines = (text: string): string =>
  text
    .split('\n')
    .filter((line) => line.trim())
    .slice(-contextLineCount)
    .join('\n');

function mostFrequent(values: readonly string[]): string | undefined {
  const count = (value: string) => values.filter((other) => other === value).length;
  // The set keeps the order of first appearance and the sort is stable, so the earlier value wins
  // a tie. An empty list gives undefined.
  return [...new Set(values)].sort((a, b) => count(b) - count(a))[0];
}
