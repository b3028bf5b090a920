import type { Outcome } from './app';

export interface OllamaModel {
  readonly name: string;
  readonly digest?: string;
}

export interface OllamaVisionModel extends OllamaModel {
  /** "transcription" for models that only write down the document's own language. */
  readonly ocrProfile: 'transcription' | 'general';
}

export type OllamaStatus =
  | {
      readonly success: true;
      readonly running: boolean;
      /** The server has confirmed that it passes nothing on. Without that, no document is sent to it. */
      readonly localOnly: boolean;
      readonly models: readonly OllamaVisionModel[];
      readonly selectedModel: string;
      readonly version?: string;
    }
  | { readonly success: false; readonly error: string };

export interface OllamaModelList extends Outcome {
  readonly models: readonly OllamaModel[];
}

export interface SetBaseUrlResult extends Outcome {
  /** True when the address is refused because it is not on this computer. */
  readonly remote?: boolean;
}

export interface ModelPullProgress {
  readonly status: string;
  readonly completed?: number;
  readonly total?: number;
  readonly percentComplete: number;
}

export interface GpuInfo {
  readonly detected: boolean;
  readonly name?: string;
  readonly vramMB?: number;
  readonly vramFreeMB?: number;
  readonly driverVersion?: string;
  readonly error?: string;
  readonly systemRamMB?: number;
}

export interface OllamaProcessInfo {
  readonly loaded: boolean;
  readonly modelName?: string;
  readonly sizeMB?: number;
  readonly sizeVramMB?: number;
  readonly processor?: string;
  readonly cpuFallback: boolean;
}

export interface ModelRecommendation {
  readonly recommendedModel: string;
  readonly recommendedContextWindow: number;
  readonly reason: string;
  readonly alternativeModel?: string;
  readonly alternativeContextWindow?: number;
  readonly warning?: string;
}

export interface GpuDetectionResult {
  readonly gpu: GpuInfo;
  readonly ollamaProcess: OllamaProcessInfo | null;
  readonly recommendation: ModelRecommendation;
}
