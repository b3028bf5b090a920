/** The answer of a request that reports failure instead of throwing it. */
export interface Outcome {
  readonly success: boolean;
  /**
   * The type does not tie this to success, so a reader must expect a failure without a text.
   */
  readonly error?: string;
}

/**
 * The theme handlers repeat these three words as a list for run time. The satisfies there refuses
 * a word that is missing here, but does not notice one that is added only here.
 */
export type Theme = 'system' | 'light' | 'dark';

export interface UserProfile {
  readonly name?: string;
  /**
   * Lets a profile carry more than a name; such fields come out as unknown and need a check before
   * use.
   */
  readonly [field: string]: unknown;
}

export interface StoredKey {
  readonly stored: boolean;
  /** True when the system's keychain protects the key. */
  readonly encrypted: boolean;
}

export interface OpenRouterModel {
  readonly id: string;
  readonly name: string;
  readonly contextLength?: number;
}

/**
 * The list is required even when success is false, so a reader can walk through models without
 * looking at the outcome first.
 */
export interface CloudModelList extends Outcome {
  readonly models: readonly OpenRouterModel[];
}

export interface FileFilter {
  readonly name: string;
  readonly extensions: readonly string[];
}

export interface OpenFileOptions {
  readonly filters?: readonly FileFilter[];
  readonly format?: string;
  /**
   * The request dialog:openFile is typed to answer one path, a list or null whatever this flag
   * says, so its caller has to tell the three apart.
   */
  readonly multiple?: boolean;
}

export interface SaveFileOptions {
  readonly defaultPath?: string;
  readonly filters?: readonly FileFilter[];
}

/** A question of the main process to the user. */
export interface ConfirmRequest {
  /**
   * The answer comes back on a channel that ends in this id, so two questions that are open
   * together must not share one.
   */
  readonly requestId: string;
  readonly type?: 'info' | 'warning' | 'error' | 'success' | 'confirm';
  readonly title?: string;
  readonly message: string;
  readonly confirmText?: string;
  readonly cancelText?: string;
}

export interface BackupInfo {
  readonly name: string;
  readonly date: Date;
  readonly size: number;
}

/**
 * Existence and health are separate flags, so that a missing library can be told from one that is
 * there but damaged.
 */
export interface DatabaseHealth {
  readonly exists: boolean;
  readonly healthy: boolean;
  /** A coded error text. */
  readonly error?: string;
  readonly hasBackups: boolean;
  readonly latestBackup?: BackupInfo;
  /** Set once the user has decided what takes the place of a damaged or missing library. */
  readonly isRecovered?: true;
}

export interface MigrationInfo {
  readonly performed: boolean;
  readonly fromVersion: number;
  readonly toVersion: number;
}

export interface RemovalFailure {
  /** Relative to the data folder, "/" between segments. */
  readonly path: string;
  readonly code: string;
}

export interface ResetItem {
  readonly id:
    | 'database'
    | 'backups'
    | 'page-images'
    | 'imports'
    | 'voice-samples'
    | 'settings'
    | 'logs'
    | 'crash-reports'
    | 'browser-storage'
    | 'database-key';
  readonly category: 'data' | 'settings' | 'logs' | 'key';
  readonly status: 'absent' | 'removed' | 'failed' | 'skipped';
  readonly files: number;
  readonly failures: readonly RemovalFailure[];
  readonly reason?: string;
}

export interface ResetResult {
  readonly success: boolean;
  readonly userDataDir: string;
  readonly items: readonly ResetItem[];
  readonly unrecognised: readonly string[];
  readonly fatal?: { readonly code: string };
  readonly listingError?: string;
}

export interface DiagnosticsBundle {
  readonly appVersion: string;
  readonly platform: string;
  readonly osVersion: string;
  readonly arch: string;
  readonly installId: string;
  readonly logFile: string;
  readonly recentLogs: string | null;
  readonly generatedAt: string;
}

export interface RendererErrorReport {
  readonly source: string;
  readonly message: string;
  readonly stack?: string;
  readonly url?: string;
  readonly lineno?: number;
  readonly colno?: number;
  readonly componentStack?: string;
}

export interface FeedbackContext {
  readonly appVersion: string;
  readonly platform: string;
  readonly osVersion: string;
  readonly ocrProvider: string | null;
  readonly uiLanguage: string | null;
}

export interface FeedbackSubmission {
  readonly type: 'bug' | 'feature' | 'nps' | 'usage';
  /**
   * Nothing ties these fields to the type above, so whoever reads them has to check each one.
   */
  readonly data: Readonly<Record<string, unknown>>;
  readonly includeContext?: boolean;
  readonly includeLogs?: boolean;
  readonly logsText?: string;
}

export interface FeedbackSubmitResult extends Outcome {
  readonly reportText?: string;
}

/**
 * Used by the answer of an update check and by the event update:error, so a kind added here is
 * possible in both.
 */
export type UpdateErrorKind = 'no-feed' | 'offline' | 'signature' | 'checksum' | 'other';

export interface UpdateCheckResult {
  readonly updateAvailable: boolean;
  readonly version?: string | null;
  readonly error?: string;
  readonly errorKind?: UpdateErrorKind;
}

/** What names the file of an audio version. */
export interface AudioExportMetadata {
  readonly projectTitle?: string;
  readonly versionName?: string;
}
