import type { OcrProvider } from '../../shared/extraction';
import type { PageQuality } from '../../shared/page-quality';
import type { PageFlag } from '../../shared/project';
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
  /** Asks for "page-delta" events while a page is read. */
  readonly stream?: boolean;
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

export interface OcrResult {
  /** The pages in order, with a blank line between them. */
  readonly text: string;
  readonly chapters: readonly ParsedChapter[];
  readonly detectedLanguage: OcrLanguage;
  readonly outputLanguage: OcrLanguage;
  readonly characters: readonly OcrCharacter[];
  /** The whole document's quality, from engines that know how sure they are of a word. */
  readonly quality?: PageQuality;
  readonly pageQualities?: readonly { readonly pageNumber: number; readonly quality: PageQuality }[];
}

/** Reads page images. An aborted call fails with an error named "AbortError". */
export interface OcrEngine {
  /** Loads what the engine needs. Without it, the first page does. */
  initialize(signal?: AbortSignal): Promise<void>;
  /** The text of one page. `previousText` is what stands before it, for engines that read in context. */
  processImage(
    image: PageImage,
    previousText?: string,
    options?: OcrOptions,
    onEvent?: (event: OcrEvent) => void,
    signal?: AbortSignal,
  ): Promise<string>;
  /** When it is aborted between two pages, it answers what it has read so far. */
  processImages(
    images: readonly PageImage[],
    onProgress?: (done: number, total: number) => void,
    options?: OcrOptions,
    onEvent?: (event: OcrEvent) => void,
    signal?: AbortSignal,
  ): Promise<OcrResult>;
  detectChapters(text: string, pageCount: number): readonly ParsedChapter[];
  shutdown(): Promise<void>;
  /** Has a language model rewrite a text. */
  enrichText?(text: string, instruction: string, signal?: AbortSignal): Promise<string>;

  /** False for an engine that writes down only what it sees. */
  readonly canTranslate: boolean;
  /** How many tokens a model can take in and write for one question, both together. */
  readonly contextWindow?: number;
  /** Two letters, of the page or document read last. */
  readonly lastDetectedLanguage?: string;
  readonly lastParsedFlags: readonly PageFlag[];
  readonly lastPageQuality?: PageQuality;
}
