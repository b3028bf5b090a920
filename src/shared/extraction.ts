import type { OcrProvider } from './ocr-providers';
import type { PageQuality } from './page-quality';
import type { ExtractionType, PageFlag, PageRecord } from './project';

export interface StartOcrOptions {
  readonly model?: string;
  /** Read only the first pages; 0 reads all. */
  readonly pageLimit?: number;
  readonly replaceChapters?: boolean;
}

export interface ReprocessOptions {
  readonly provider?: OcrProvider;
  readonly model?: string;
  readonly targetLanguage?: string;
}

export type ReprocessPageResult =
  { readonly success: true; readonly text: string } | { readonly success: false; readonly cancelled: true };

export interface BatchPageResult {
  readonly pageNumber: number;
  readonly success: boolean;
  readonly error?: string;
}

/** A file that an import had to leave out. */
export interface UnreadFile {
  readonly path: string;
  /** What is wrong with it, in words for the user where there are any. */
  readonly reason: string;
}

export interface MixedParsingResult {
  /** All of them when none of several files could be read. The project has no text then. */
  readonly unreadFiles: readonly UnreadFile[];
  /** True when scans were read by the built-in engine, since the chosen server did not answer. */
  readonly usedBuiltInEngine?: boolean;
}

export interface PreprocessResult {
  readonly pageCount: number;
  readonly pages: readonly PageRecord[];
  readonly unreadFiles: readonly UnreadFile[];
}

export interface PdfModeReport {
  /** By the words alone: a short letter counts as scanned too. */
  readonly recommendation: 'pdf-digital' | 'pdf-scanned';
  readonly wordsPerPage: number;
  /** Whether the pages have no text of their own, at most some words over an image. */
  readonly looksScanned: boolean;
  readonly description: string;
}

export interface DocumentMetadata {
  readonly title?: string;
  readonly author?: string;
  readonly language?: string;
}

export type MultiLanguageMode = 'smart' | 'parallel-ocr';

export type PipelineStage = 'scanning' | 'parsing' | 'ocr' | 'enriching' | 'generating' | 'uploading' | 'complete';

export interface PipelineProgress {
  readonly stage: PipelineStage;
  readonly currentStep: number;
  readonly totalSteps: number;
  readonly percentComplete: number;
}

export interface PipelineRequest {
  readonly inputDir: string;
  readonly outputDir?: string;
  readonly title: string;
  readonly author: string;
}

export interface PipelineReply {
  readonly success: boolean;
  readonly transcript?: unknown;
  readonly audioFiles?: undefined;
  readonly errors: readonly string[];
}

/* Events. Each names its project, and pages ignore those of others. */

interface ProjectEvent {
  readonly projectId: string;
}

export interface PreprocessProgressEvent extends ProjectEvent {
  readonly current: number;
  readonly total: number;
  readonly percentComplete: number;
}

export interface OcrProgressEvent extends ProjectEvent {
  /** 0 in the opening record of a run. */
  readonly pageNumber: number;
  readonly totalPages: number;
  readonly processedPages: number;
  readonly percentComplete: number;
  readonly text?: string;
  readonly pageFlags?: readonly PageFlag[];
  readonly quality?: PageQuality;
  readonly elapsedMs?: number;
  readonly etaMs?: number | null;
  readonly throughput?: number | null;
  readonly calibrated?: boolean;
  readonly roughEstimate?: boolean;
  readonly avgPageMs?: number | null;
}

export interface OcrCompleteEvent extends ProjectEvent {
  readonly processedPages: number;
  /** No model was there to enrich the text, so it is as the document holds it. */
  readonly notEnriched?: boolean;
}

export interface OcrSampleCompleteEvent extends OcrCompleteEvent {
  readonly remainingPages: number;
  readonly totalPages: number;
}

export type OcrCancelledEvent = ProjectEvent;

export interface OcrErrorEvent extends ProjectEvent {
  readonly error: string;
}

export interface OcrPageStartEvent extends ProjectEvent {
  readonly pageNumber: number;
  readonly totalPages: number;
  readonly isWarmup: boolean;
}

export interface OcrTextDeltaEvent extends ProjectEvent {
  readonly pageNumber: number;
  readonly text: string;
}

export interface OcrConnectingEvent extends ProjectEvent {
  readonly provider: 'ollama';
}

export interface OcrPageErrorEvent extends ProjectEvent {
  readonly pageNumber: number;
  readonly error: string;
}

export interface PageReprocessedEvent extends ProjectEvent {
  readonly pageNumber: number;
  readonly text: string;
  readonly provider: string;
  readonly model: string;
  readonly pageFlags?: readonly PageFlag[];
  readonly quality?: PageQuality;
}

export interface BatchReprocessCompleteEvent extends ProjectEvent {
  readonly results: readonly BatchPageResult[];
}

export interface MultiLanguageProgressEvent extends ProjectEvent {
  readonly languageCode: string;
  readonly currentPage: number;
  readonly totalPages: number;
  readonly status: 'pending' | 'processing' | 'complete' | 'error' | 'cancelled';
  readonly extractionType: ExtractionType;
  readonly error?: string;
}

export type MultiLanguageCompleteEvent = ProjectEvent;

export interface LanguageExtractionFailedEvent extends ProjectEvent {
  readonly languageCode: string;
  readonly error: string;
}
