/*
 * Describes the model files of the recognition engines and the outcome of fetching them. A
 * readiness report gathers the file entries, the hosts and the disk check into one record;
 * progress and result records belong to the preparation that follows. Apart from the list of
 * failures these are types only and leave nothing at run time.
 */
import type { ModelEngineId } from './pii';

export interface ModelFileEntry {
  readonly engine: ModelEngineId;
  readonly file: string;
  readonly size: number;
  readonly present: boolean;
  /** "cache", or "environment" for a folder that an environment variable names. */
  readonly source: 'cache' | 'environment';
}

export interface DiskSpaceCheck {
  readonly status: 'ok' | 'insufficient' | 'unknown';
  readonly freeBytes: number | null;
  readonly requiredBytes: number;
}

export interface ModelHosts {
  readonly primary: readonly string[];
  readonly fallback: readonly string[];
  readonly fallbackEngines: readonly ModelEngineId[];
}

/** Which model files a run needs and what stands in the way of having them. */
export interface ReadinessReport {
  readonly files: readonly ModelFileEntry[];
  readonly totalBytes: number;
  readonly missingBytes: number;
  readonly missingFiles: number;
  readonly hosts: ModelHosts;
  readonly cacheDir: string;
  readonly disk: DiskSpaceCheck;
  readonly ready: boolean;
  readonly cacheWritable: boolean;
}

export interface ModelPrepareProgress {
  readonly engine: ModelEngineId;
  readonly file: string;
  readonly fileIndex: number;
  readonly fileCount: number;
  readonly fileDone: number;
  readonly fileTotal: number;
  readonly overallDone: number;
  readonly overallTotal: number;
}

/**
 * The list exists at run time and the type below is derived from it, so a new failure is added
 * here only.
 */
export const prepareFailures = [
  'cancelled',
  'offline',
  'host_unreachable',
  'interrupted',
  'disk_full',
  'not_writable',
  'checksum',
  'unknown',
] as const;
export type PrepareFailure = (typeof prepareFailures)[number];

export type ModelPrepareResult =
  | { readonly ok: true }
  | {
      readonly ok: false;
      /**
       * "busy" can be a result but isn't in the list above, so code that goes through the list
       * won't meet it.
       */
      readonly failureClass: PrepareFailure | 'busy';
      readonly engine?: ModelEngineId;
      readonly file?: string;
    };
