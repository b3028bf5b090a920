import type { EngineId, PiiLabel, RedactionMode } from '../../shared/pii';

/** One find of an engine. Offsets count UTF-16 units of the text, the end is exclusive. */
export interface EngineSpan {
  readonly start: number;
  readonly end: number;
  readonly text: string;
  readonly label: PiiLabel;
  /** 0 to 1. */
  readonly confidence: number;
}

export interface DetectOptions {
  readonly language?: string;
  /** What some parts of the text are written in, beside `language`. */
  readonly otherLanguages?: readonly string[];
  readonly mode?: RedactionMode;
}

export interface PiiEngine {
  readonly id: EngineId;
  /** Makes the engine ready, downloading missing model files first. After a failure it may be called again. */
  load?(onPercent?: (percent: number) => void): Promise<void>;
  isReady(): boolean;
  /** Fails while the engine is not loaded. */
  detect(text: string, options: DetectOptions): Promise<EngineSpan[]>;
}
