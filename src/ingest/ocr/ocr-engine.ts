import type { PageReading } from '../../library/pages';
import type { OcrProvider } from '../../shared/ocr-providers';
import type { PageQuality } from '../../shared/page-quality';
import type { PageImage } from '../pages/page-image';
import type { ParsedChapter } from '../parsed-chapter';

/** Which engine reads the pages, and how. */
export interface OcrConfig {
  readonly ocrProvider?: OcrProvider;
  readonly tesseract?: TesseractConfig;
  readonly ollama?: OllamaConfig;
  readonly language?: Pick<OcrOptions, 'outputLanguage' | 'sourceLanguageHint'>;
}

export interface TesseractConfig {
  /** Codes such as "de" or "pt-BR". Without any, the document's language decides, else Polish and English. */
  readonly languages?: readonly string[];
  /** A folder or an address with "<language>.traineddata.gz" for every language, in place of Quorvan's own. */
  readonly langPath?: string;
  /** Keeps the data that was downloaded. */
  readonly cachePath?: string;
}

export interface OllamaConfig {
  readonly baseUrl?: string;
  readonly model?: string;
  readonly contextWindow?: number;
  /** How freely a model words its answer, from 0. */
  readonly temperature?: number;
  /** For one request, in milliseconds. A page can take many minutes on a computer without a graphics card. */
  readonly timeout?: number;
}

/** Languages are codes; "auto" is the same as none. */
export interface OcrOptions {
  /** The language that the text should come out in. */
  readonly outputLanguage?: string;
  /** The document's own language, when it is known. */
  readonly sourceLanguageHint?: string;
}

export interface PageOptions extends OcrOptions {
  /** What stands before the page, for engines that read in context. */
  readonly previousText?: string;
  /** Gets each bit of the text from an engine that writes it bit by bit. */
  readonly onText?: (text: string) => void;
  readonly signal?: AbortSignal;
}

export type OcrEvent =
  | { readonly type: 'page-start'; readonly pageNumber: number; readonly totalPages: number }
  | { readonly type: 'page-delta'; readonly pageNumber: number; readonly text: string }
  | { readonly type: 'page-complete'; readonly pageNumber: number; readonly text: string }
  | { readonly type: 'document-complete'; readonly text: string; readonly chapters: readonly ParsedChapter[] };

export interface OcrLanguage {
  readonly code: string;
  readonly name: string;
}

export interface OcrCharacter {
  readonly name: string;
  readonly gender: string;
  readonly age: string;
  readonly traits: readonly string[];
  readonly description: string;
}

/** All that reading a page gave: what the library keeps, and the people whom a language model found in a story. */
export interface ReadPage extends PageReading {
  readonly quality: PageQuality;
  readonly characters?: readonly OcrCharacter[];
}

/** Reads page images. An aborted call fails with an error named "AbortError". */
export interface OcrEngine {
  /** Loads what the engine needs. Without it, the first page does. */
  initialize(signal?: AbortSignal): Promise<void>;
  /** Reads one page. */
  processImage(image: PageImage, options?: PageOptions): Promise<ReadPage>;
  shutdown(): Promise<void>;
  /** Has a language model rewrite a text. */
  enrichText?(text: string, instruction: string, signal?: AbortSignal): Promise<string>;

  /** How many pages it reads side by side. */
  readonly pagesAtOnce: number;
  /** False for an engine that writes down only what it sees. */
  readonly canTranslate: boolean;
  /** How many tokens a model can take in and write for one question, both together. */
  readonly contextWindow?: number;
}
