import type { ModelPrepareProgress, PrepareFailure, ReadinessReport } from './models';
import type { DetectedSpan, ModelEngineId, RedactionMode } from './pii';
import type { EngineRunInfo, FailedEngines, ReviewDetectProgress } from './review';

/* What the main process and the detection worker say to each other. Every answer repeats its request's `requestId`. */

/** Which engines a request is about: those of a mode, or a hand-picked list. */
interface EngineChoice {
  readonly requestId: string;
  readonly mode?: RedactionMode;
  readonly language?: string;
  readonly engineOverride?: readonly string[];
}

export interface DetectRequest extends EngineChoice {
  readonly type: 'pii-detect';
  readonly text: string;
  /** What some parts of the text are written in, beside `language`. */
  readonly otherLanguages?: readonly string[];
}

export interface ModelsReadinessRequest extends EngineChoice {
  readonly type: 'models-readiness';
  /** Removes part files of earlier downloads. Only while neither a preparation nor a detection runs. */
  readonly reclaimStale?: boolean;
}

export interface ModelsPrepareRequest extends EngineChoice {
  readonly type: 'models-prepare';
}

/** Ends the preparation with this id, which then answers "cancelled". The cancel itself gets no answer. */
interface ModelsCancelRequest {
  readonly type: 'models-cancel';
  readonly requestId: string;
}

export interface ModelCacheReportRequest {
  readonly type: 'model-cache-report';
  readonly requestId: 'model-cache-report';
}

export type DetectionWorkerRequest =
  DetectRequest | ModelsReadinessRequest | ModelsPrepareRequest | ModelsCancelRequest | ModelCacheReportRequest;

export interface DetectProgress extends ReviewDetectProgress {
  readonly type: 'progress';
  readonly requestId: string;
  readonly phase: 'loading' | 'detecting';
}

export interface DetectResult {
  readonly type: 'pii-detect-result';
  readonly requestId: string;
  readonly spans: readonly DetectedSpan[];
  readonly byLabel: Readonly<Record<string, number>>;
  /** A span found by two engines counts for both. */
  readonly byEngine: Readonly<Record<string, number>>;
  readonly mode: RedactionMode | null;
  readonly durationMs: number;
  readonly engines: EngineRunInfo;
  /** Present when engines failed to load: the spans are then incomplete. */
  readonly degraded?: FailedEngines;
}

export interface DetectError {
  readonly type: 'pii-detect-error';
  readonly requestId: string;
  readonly message: string;
  readonly stack?: string;
  /** Present when no engine could be loaded. */
  readonly detectionUnavailable?: FailedEngines;
}

export type ModelsReadinessResult = { readonly type: 'models-readiness-result'; readonly requestId: string } & (
  | { readonly readiness: ReadinessReport }
  | { readonly error: string }
);

export interface ModelsPrepareProgress extends ModelPrepareProgress {
  readonly type: 'models-prepare-progress';
  readonly requestId: string;
}

export type ModelsPrepareResult = {
  readonly type: 'models-prepare-result';
  readonly requestId: string;
  /** How many part files of earlier downloads were removed. */
  readonly staleRemoved: number;
} & (
  | { readonly ok: true }
  | {
      readonly ok: false;
      readonly failureClass: PrepareFailure;
      readonly engine?: ModelEngineId;
      readonly file?: string;
    }
);

/** Where the worker keeps model files, and whether it can. */
export interface ModelCacheState {
  readonly cacheDir: string;
  /** True when `QUORVAN_MODELS_DIR` named the folder. */
  readonly configured: boolean;
  readonly insideAppArchive: boolean;
  readonly writable: boolean;
  readonly error?: string;
}

type ModelCacheReportReply = { readonly type: 'model-cache-report'; readonly requestId: string } & (
  | { readonly state: ModelCacheState }
  | { readonly error: string }
);

export type DetectionReply = DetectProgress | DetectResult | DetectError;
/** The types of these begin with "models-", those of all other replies do not. */
type ModelReply = ModelsReadinessResult | ModelsPrepareProgress | ModelsPrepareResult;
export type DetectionWorkerReply = DetectionReply | ModelReply | ModelCacheReportReply;
