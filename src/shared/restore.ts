/*
 * Gives the shapes of the data that pass when a masked text is frozen, handed out and its answer
 * restored. A freeze reply names the snapshot whose id the egress and AI requests must then carry,
 * while a restore request may leave it out. Replies are told apart by `ok`, or by `success` for
 * AI, so that flag has to be tested before other fields are read. Apart from the list of restore
 * kinds, everything here is a type and is gone at run time.
 */
import type { ChatApp } from './chat-apps';
import type { PiiLabel } from './pii';

export type SnapshotPurpose =
  'export_file' | 'copy_text' | 'prompt_clipboard' | 'prompt_deeplink' | 'prompt_inapp' | 'chain_inapp';

/**
 * A use without a target, model or prompt has to say null: the fields can't be left out.
 */
export interface SnapshotUse {
  readonly purpose: SnapshotPurpose;
  readonly target: string | null;
  readonly model: string | null;
  readonly promptRef: string | null;
  readonly promptVersion: string | null;
  readonly createdAt: string;
}

export interface SnapshotSummary {
  readonly id: string;
  readonly namespace: string;
  /**
   * Repeats the values of FormatVersion in snapshot-tokens, as RestoreResult does, so another
   * version has to be added in each place.
   */
  readonly formatVersion: 1 | 2;
  readonly contentKey: string;
  readonly sourceHash: string;
  readonly reviewRevision: number;
  readonly tokenCount: number;
  readonly occurrenceCount: number;
  readonly legacyGrouping: boolean;
  readonly createdAt: string;
  /** Empty until the first use. */
  readonly lastUsedAt: string;
  readonly uses: readonly SnapshotUse[];
}

/** Whether a snapshot still fits the review as it is now. */
export interface SnapshotCurrency {
  readonly current: boolean;
  readonly sourceCurrent: boolean;
}

/**
 * RestoreKind is derived from this list. Without `as const` it would widen to string, and the
 * compiler would no longer catch a misspelt kind.
 */
export const restoreKinds = [
  'exact',
  'normalised',
  'withheld',
  'unknown',
  'ambiguous',
  'wrong_snapshot',
  'malformed',
  'legacy',
  'source_literal',
] as const;
export type RestoreKind = (typeof restoreKinds)[number];

export type RestoreNormalisation =
  'html_entity' | 'unicode_escape' | 'markdown_escape' | 'whitespace' | 'case' | 'label_words';

/** What became of one token-like stretch of an answer. */
export interface RestoreDiagnostic {
  /**
   * The type doesn't tie the optional fields to a kind, so knowing the kind doesn't spare a check
   * for each.
   */
  readonly kind: RestoreKind;
  readonly answerStart: number;
  readonly answerEnd: number;
  readonly raw: string;
  readonly body?: string;
  readonly label?: PiiLabel;
  readonly namespace?: string;
  readonly normalisations?: readonly RestoreNormalisation[];
  readonly shape?: 'no_brackets' | 'square_brackets' | 'fullwidth_brackets' | 'broken';
  readonly hint?: 'several_numbers' | 'long_label';
  readonly candidates?: readonly string[];
  /**
   * Kept apart from the offsets in the answer, since a value is seldom as long as its token: "Ana"
   * for "<PERSON_3>" moves all that follows 7 places forward.
   */
  readonly restoredStart: number;
  readonly restoredEnd: number;
  readonly attachedBefore?: string;
  readonly attachedAfter?: string;
  readonly needsReview: boolean;
}

/**
 * Text between tokens needs segments too, and a kept stretch its own text, or they'd vanish when
 * the segments are joined.
 */
export interface RestoreSegment {
  readonly kind: 'text' | 'value' | 'kept';
  readonly text: string;
  readonly diagnostic?: number;
}

export interface RestoreResult {
  readonly formatVersion: 1 | 2;
  /** Their texts joined give the restored answer. */
  readonly segments: readonly RestoreSegment[];
  readonly diagnostics: readonly RestoreDiagnostic[];
  /**
   * The Record type demands an entry for every kind, so one that didn't occur needs a 0.
   */
  readonly counts: Readonly<Record<RestoreKind, number>>;
  readonly foreignNamespaces: readonly string[];
  readonly needsReview: boolean;
}

export interface RestoreTokenInfo {
  readonly label: PiiLabel;
  readonly forms: readonly string[];
  readonly wordFormMayDiffer: boolean;
}

export interface RestoreRefusal {
  readonly ok: false;
  readonly code: string;
  readonly message?: string;
  readonly candidates?: readonly string[];
  readonly namespaces?: readonly string[];
}

/**
 * Success doesn't mean that the snapshot is current: `ok` can be true while `current` is false, so
 * look at both.
 */
export interface RestoreApplyResult extends SnapshotCurrency {
  readonly ok: true;
  readonly snapshotId: string;
  readonly namespace: string;
  readonly recognised: boolean;
  readonly legacyGrouping: boolean;
  readonly result: RestoreResult;
  readonly tokenInfo: Readonly<Record<string, RestoreTokenInfo>>;
  readonly suggestion?: { readonly snapshotId: string; readonly createdAt: string };
}

export interface RestoreApplyRequest {
  readonly projectId: string;
  readonly answer: string;
  /**
   * When this is left out, the snapshotId of the result tells which snapshot was used.
   */
  readonly snapshotId?: string;
  readonly revealCredentials?: boolean;
}

export interface FreezeReply {
  readonly ok: true;
  readonly snapshotId: string;
  readonly namespace: string;
  readonly revision: number;
  readonly tokenCount: number;
  readonly legacyGrouping: boolean;
  /** True when the same text with the same finds was frozen before. */
  readonly reused: boolean;
}

export interface EgressRequest {
  readonly projectId: string;
  readonly snapshotId: string;
  readonly kind: 'copy' | 'deeplink';
  readonly packItemId: string;
  readonly target?: ChatApp;
}

export type EgressReply =
  | {
      readonly ok: true;
      readonly fellBackToClipboard?: true;
      /** No program of this computer opens the app's links, however short. */
      readonly isMissing?: true;
    }
  | RestoreRefusal;

/**
 * Prompts are named by ids only; of the texts, just the earlier answers of a chain travel with the
 * task.
 */
export type AiTask =
  | { readonly kind: 'item'; readonly packItemId: string }
  | {
      readonly kind: 'chainStep';
      readonly chainId: string;
      readonly stepIndex: number;
      readonly priorOutputs: readonly string[];
      readonly acknowledgeMaskedValues?: boolean;
    };

export interface AiGenerateRequest {
  readonly provider: 'ollama' | 'openrouter';
  readonly projectId: string;
  readonly snapshotId: string;
  readonly model?: string;
  readonly task: AiTask;
}

export type AiGenerateReply =
  | { readonly success: true; readonly text: string }
  | {
      readonly success: false;
      /**
       * The one field that every failure has; `code` may be missing.
       */
      readonly error: string;
      readonly code?: string;
      /** With "MASKED_VALUE_IN_PRIOR_OUTPUT": whose value an earlier answer repeats, and which answer that is. */
      readonly body?: string;
      readonly stepIndex?: number;
    };
