import type { OcrCharacter, OcrLanguage } from '../ocr/ocr-engine';
import type { SpeechProvider } from './speech-tags';

/** A document's text in chapters, marked up for reading aloud. Field names are those of the stored file. */
export interface NarrationTranscript {
  readonly title: string;
  readonly author?: string;
  readonly chapters: readonly NarrationChapter[];
  readonly characters: readonly TranscriptCharacter[];
  readonly totalPages: number;
  readonly metadata: {
    readonly processedAt: Date;
    readonly geminiModel?: string;
    readonly pageCount: number;
    readonly wordCount: number;
    /** Seconds. */
    readonly estimatedDuration: number;
    readonly sourcePath?: readonly string[];
    readonly ocrProvider?: string;
    readonly ocrModel?: string;
  };
  readonly sourceLanguage: OcrLanguage;
  readonly outputLanguage: OcrLanguage;
  readonly ttsProvider: SpeechProvider;
}

export interface NarrationChapter {
  /** From 1. */
  readonly index: number;
  readonly title: string;
  /** With narration markup, as it is stored; `stripNarrationTags` takes it out. */
  readonly text: string;
  readonly rawText: string;
  /** By `countSpokenWords`. */
  readonly wordCount: number;
  /** Seconds. */
  readonly estimatedDuration: number;
}

export type TranscriptCharacter = Partial<OcrCharacter> & { readonly name: string };
