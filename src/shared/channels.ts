/*
 * Holds one table of requests and one of events, and derives from them the types for both sides
 * and the object that the window calls. A call of the window goes out on its channel, its
 * arguments first reshaped by pack where the entry has one, and the handler in the main process
 * receives the reshaped arguments. Events travel the other way, to callbacks that the window
 * subscribes. The types exist for the compiler only, so nothing here checks a value at run time.
 * createBridge keeps no copy of what passes through; it only builds functions over the transport.
 */
import type {
  AudioExportMetadata,
  BackupInfo,
  CloudModelList,
  ConfirmRequest,
  DatabaseHealth,
  DiagnosticsBundle,
  FeedbackContext,
  FeedbackSubmission,
  FeedbackSubmitResult,
  MigrationInfo,
  OpenFileOptions,
  Outcome,
  RendererErrorReport,
  ResetResult,
  SaveFileOptions,
  StoredKey,
  Theme,
  UpdateCheckResult,
  UpdateErrorKind,
  UserProfile,
} from './app';
import type {
  BatchPageResult,
  BatchReprocessCompleteEvent,
  DocumentMetadata,
  LanguageExtractionFailedEvent,
  MixedParsingResult,
  MultiLanguageCompleteEvent,
  MultiLanguageMode,
  MultiLanguageProgressEvent,
  OcrCancelledEvent,
  OcrCompleteEvent,
  OcrConnectingEvent,
  OcrErrorEvent,
  OcrPageErrorEvent,
  OcrPageStartEvent,
  OcrProgressEvent,
  OcrSampleCompleteEvent,
  OcrTextDeltaEvent,
  PageReprocessedEvent,
  PdfModeReport,
  PipelineProgress,
  PipelineReply,
  PipelineRequest,
  PreprocessProgressEvent,
  PreprocessResult,
  ReprocessOptions,
  ReprocessPageResult,
  StartOcrOptions,
} from './extraction';
import type { ModelPrepareProgress, ModelPrepareResult, ReadinessReport } from './models';
import type { OcrProvider } from './ocr-providers';
import type { GpuDetectionResult, ModelPullProgress, OllamaModelList, OllamaStatus, SetBaseUrlResult } from './ollama';
import type { TextRange } from './page-quality';
import type {
  AggregateMetrics,
  ChapterContentVersion,
  ChapterEdit,
  ExpandedFile,
  ExtractionJob,
  PageContentVersion,
  PageRecord,
  Project,
  ProjectChanges,
  ProjectDetails,
  ProjectSearchFilters,
} from './project';
import type {
  AiGenerateReply,
  AiGenerateRequest,
  EgressReply,
  EgressRequest,
  FreezeReply,
  RestoreApplyRequest,
  RestoreApplyResult,
  RestoreRefusal,
  SnapshotCurrency,
  SnapshotSummary,
} from './restore';
import type {
  DetectRun,
  ExportFileResult,
  OcrQualityConfirmation,
  PageVersionRef,
  RedactionFeedback,
  RedactionFeedbackInput,
  ResidualScanResult,
  ReviewDetectProgress,
  ReviewDetectResult,
  ReviewDetectSettled,
  ReviewDetectStatus,
  ReviewDocument,
  ReviewQualityStatus,
  ReviewSpan,
} from './review';

/*
 * Everything that crosses the border between the window and the main process, in one table.
 * The bridge object of the window, the handlers of the main process and the fakes of the tests all take
 * their types from here. docs/adding-a-channel.md shows how to add one.
 */

interface Request<Arguments extends unknown[], Payload extends unknown[], Answer> {
  /** Turns the window's arguments into the handler's. */
  readonly pack?: (...args: Arguments) => Payload;
  /**
   * Neither call nor record sets this, and createBridge does not read it. It exists so that the
   * answer's type occurs somewhere in the structure of a Request. Without it the compiler would
   * have nothing to infer the answer from, and Answer would come out as unknown for every channel.
   */
  readonly answer?: (value: unknown) => Answer;
}

/**
 * Member is the literal name under which the bridge offers the subscription, such as
 * "theme:onChanged". As a plain string it could not serve as a key of the bridge's type.
 */
interface Event<Member extends string, Payload> {
  readonly member: Member;
  /**
   * Stays unset at run time, like answer in a Request, and is there for EventPayload to infer the
   * type from.
   */
  readonly payload?: (value: unknown) => Payload;
}

/** Names a type for the compiler; it does nothing at run time. */
const as = <T>(value: unknown): T => value as T;

/** A request whose handler takes the same arguments as the window's call. */
const call = <Arguments extends unknown[], Answer>(): Request<Arguments, Arguments, Answer> => ({});

/** A request whose handler takes one record, made of the window's arguments. */
const record = <Arguments extends unknown[], Payload, Answer>(
  pack: (...args: Arguments) => Payload,
  _answer: (value: unknown) => Answer,
): Request<Arguments, [payload: Payload], Answer> => ({ pack: (...args) => [pack(...args)] });

/**
 * The second argument serves the compiler alone and is dropped: event('theme:onChanged',
 * as<boolean>) gives just { member: 'theme:onChanged' }. Written without a call, as<boolean> is
 * the function itself with its type filled in, and Payload is inferred from what it returns.
 */
const event = <const Member extends string, Payload>(
  member: Member,
  _payload: (value: unknown) => Payload,
): Event<Member, Payload> => ({ member });

/**
 * Short for the requests that take a project's id and nothing else. The underscore keeps it apart
 * from the imported Project.
 */
type Project_ = [projectId: string];

/**
 * Each key is a channel, and also the name of the bridge's member unless memberOf gives another.
 * An entry made by call is an empty object at run time, so the arguments cross as they are:
 * project.get('p1') reaches its handler as 'p1'. One made by record has a pack, so
 * review.load('p1') arrives as { projectId: 'p1' }. Don't annotate the table with a wider type:
 * the compiler would forget the arguments and answers of the single channels, which the types
 * further down read back from it.
 */
export const requests = {
  'config:get': call<[key: string], unknown>(),
  'config:set': call<[key: string, value: unknown], true>(),
  'config:delete': call<[key: string], true>(),
  'config:getAll': call<[], Record<string, unknown>>(),
  'config:getLocale': call<[], string>(),

  'secure:setApiKey': call<[service: string, key: string], StoredKey>(),
  'secure:getApiKeyMask': call<[service: string], string | null>(),
  'secure:hasApiKey': call<[service: string], boolean>(),
  'secure:deleteApiKey': call<[service: string], true>(),
  'secure:isEncryptionAvailable': call<[], boolean>(),

  'user:getProfile': call<[], UserProfile | null>(),
  'user:setProfile': call<[profile: UserProfile], true>(),
  'user:isOnboarded': call<[], boolean>(),
  'user:completeOnboarding': call<[], true>(),

  'app:getVersion': call<[], string>(),
  'app:getPlatform': call<[], string>(),
  'app:hasCuda': call<[], boolean>(),
  'app:relaunch': call<[], void>(),
  'app:openUserDataFolder': call<[], Outcome>(),
  'app:getInstallId': call<[], string>(),

  'shell:openExternal': call<[url: string], true>(),

  'theme:get': call<[], Theme>(),
  'theme:set': call<[theme: Theme], void>(),
  'theme:getEffective': call<[], boolean>(),

  'db:getLastMigrationInfo': call<[], MigrationInfo | null>(),
  'db:listBackups': call<[], readonly BackupInfo[]>(),
  'db:checkHealth': call<[], DatabaseHealth>(),
  'db:restoreFromBackup': call<[name: string], boolean>(),
  'db:resetAllData': call<[], ResetResult>(),
  'db:getInitialHealthStatus': call<[], DatabaseHealth>(),
  'db:initializeAfterRecovery': call<[], true>(),

  'pipeline:start': call<[request: PipelineRequest], PipelineReply>(),
  'pipeline:cancel': call<[], void>(),

  'dialog:openFile': call<[options?: OpenFileOptions], string | readonly string[] | null>(),
  'dialog:openDirectory': call<[], string | null>(),
  'dialog:saveFile': call<[options?: SaveFileOptions], string | null>(),

  'file:copyToInternal': call<[sourcePath: string, subfolder?: string], string>(),

  'export:downloadCombined': call<
    [audioFolder: string, metadata: AudioExportMetadata, targetFile?: string],
    Outcome & { path?: string; size?: number }
  >(),
  'export:listAudioFiles': call<[audioFolder: string], Outcome & { files: readonly string[] }>(),
  'export:getAudioPlaybackUrl': call<[audioFolder: string, fileName: string], Outcome & { url?: string }>(),
  'export:readAudioFile': call<
    [audioFolder: string, fileName: string],
    Outcome & { audioData?: Uint8Array; mimeType?: string }
  >(),
  'export:getChunkSeams': call<
    [audioFolder: string, chapterFileName: string, totalDuration: number],
    Outcome & { seams: readonly number[] }
  >(),
  'export:getOutputDir': call<[], string>(),
  'export:chooseFolder': call<[], string | null>(),
  'export:saveChaptersToFolder': call<
    [audioFolder: string, metadata: AudioExportMetadata],
    Outcome & { path?: string; count?: number }
  >(),

  'apikey:testOpenRouter': call<[], Outcome>(),

  'ollama:checkStatus': call<[], OllamaStatus>(),
  'ollama:listModels': call<[], OllamaModelList>(),
  'ollama:pullModel': call<[name: string], Outcome>(),
  'ollama:deleteModel': call<[name: string], Outcome>(),
  'ollama:setModel': call<[name: string], Outcome>(),
  'ollama:setBaseUrl': call<[url: string], SetBaseUrlResult>(),
  'ollama:detectGPU': call<[], GpuDetectionResult>(),
  'ollama:setContextWindow': call<[size: number], Outcome>(),
  'ollama:getContextWindow': call<[], number | undefined>(),

  'openrouter:fetchModels': call<[], CloudModelList>(),
  'openrouter:setModel': call<[modelId: string], Outcome>(),

  'ai:capabilities': call<[], { ollamaAvailable: boolean; byoKeyConfigured: boolean }>(),
  'ai:generate': call<[request: AiGenerateRequest], AiGenerateReply>(),

  'restore:freeze': record(
    (projectId: string, spans: readonly ReviewSpan[], expectedRevision: number) => ({
      projectId,
      spans,
      expectedRevision,
    }),
    as<FreezeReply | RestoreRefusal>,
  ),
  'restore:egress': call<[request: EgressRequest], EgressReply>(),
  'restore:listSnapshots': record(
    (projectId: string) => ({ projectId }),
    as<{ ok: true; snapshots: readonly (SnapshotSummary & SnapshotCurrency)[] } | RestoreRefusal>,
  ),
  'restore:apply': call<[request: RestoreApplyRequest], RestoreApplyResult | RestoreRefusal>(),
  'restore:saveRestored': call<
    [request: RestoreApplyRequest & { snapshotId: string }],
    { ok: true; canceled: boolean; filePath: string | null } | RestoreRefusal
  >(),
  'restore:deleteSnapshot': record(
    (projectId: string, snapshotId: string) => ({ projectId, snapshotId }),
    as<{ ok: true; deleted: boolean } | RestoreRefusal>,
  ),
  'restore:deleteAllForProject': record(
    (projectId: string) => ({ projectId }),
    as<{ ok: true; deleted: number } | RestoreRefusal>,
  ),

  'analytics:track': call<[name: string, properties?: Record<string, unknown>], true>(),
  'analytics:setConsent': call<[consent: boolean], true>(),
  'analytics:getConsent': call<[], boolean | null>(),

  'diagnostics:openLogsFolder': call<[], Outcome & { path?: string }>(),
  'diagnostics:getBundle': call<[], { bundle: DiagnosticsBundle; text: string }>(),
  'diagnostics:reportRendererError': call<[report: RendererErrorReport], { received: true }>(),

  'feedback:submit': call<[feedback: FeedbackSubmission], FeedbackSubmitResult>(),
  'feedback:previewLogs': call<[], { text: string | null }>(),
  'feedback:getContext': call<[], FeedbackContext>(),
  'feedback:checkMilestone': call<[], { shouldShow: boolean; count: number }>(),
  'feedback:markMilestoneShown': call<[dismissed: boolean], void>(),
  'feedback:getPreferences': call<
    [],
    { milestonePromptShown: boolean; milestonePromptDismissed: boolean; completedAudiobookCount: number }
  >(),

  'updates:check': call<[], UpdateCheckResult>(),
  'updates:install': call<[], void>(),
  'updates:toggle': call<[enabled: boolean], { enabled: boolean }>(),

  'project:create': call<[title: string, author: string | undefined, sourcePath: string], Project>(),
  'project:list': call<[limit?: number, offset?: number], readonly Project[]>(),
  /** Without the thumbnails, which are most of what a long document holds, it answers at once. */
  'project:get': call<[projectId: string, withThumbnails?: boolean], ProjectDetails | null>(),
  'project:update': call<[projectId: string, changes: ProjectChanges], Project | null>(),
  'project:delete': call<Project_, boolean>(),
  'project:expandPaths': call<[paths: readonly string[]], { files: readonly ExpandedFile[]; totalScanned: number }>(),
  'project:search': call<[filters: ProjectSearchFilters], readonly Project[]>(),
  'project:aggregateMetrics': call<[], AggregateMetrics>(),
  'project:addTag': call<[projectId: string, tag: string], readonly string[]>(),
  'project:removeTag': call<[projectId: string, tag: string], readonly string[]>(),
  'project:getTags': call<Project_, readonly string[]>(),
  'project:allTags': call<[], readonly string[]>(),
  'project:allLanguages': call<[], readonly string[]>(),
  'project:allVoices': call<[], readonly string[]>(),
  'project:allAuthors': call<[], readonly string[]>(),
  'project:setLanguage': call<[projectId: string, language: string], Project | null>(),
  'project:getDetectedLanguage': call<Project_, string | null>(),
  'project:detectPdfMode': call<[path: string], PdfModeReport>(),
  'project:getDocumentMetadata': call<[path: string], DocumentMetadata | null>(),
  'pdfReader:warmUp': call<[], void>(),
  'project:getPages': call<Project_, readonly PageRecord[]>(),
  'project:regenerateChapters': call<
    Project_,
    { success: true; wordCount: number; pageCount: number } | { success: false; reason: string }
  >(),
  'project:saveChapterEdits': call<
    [projectId: string, chapters: readonly ChapterEdit[], languageCode?: string],
    void
  >(),
  'project:setChapterViewed': call<[projectId: string, chapterIndex: number], void>(),
  'project:dismissPageFlag': call<[projectId: string, pageNumber: number, flagType: string], void>(),
  'project:getAvailableLanguages': call<Project_, readonly string[]>(),
  'project:getPageContentVersions': call<[projectId: string, languageCode: string], readonly PageContentVersion[]>(),
  'project:getChapterContentVersions': call<
    [projectId: string, languageCode: string],
    readonly ChapterContentVersion[]
  >(),
  'project:getExtractionJobs': call<Project_, readonly ExtractionJob[]>(),
  'project:getActiveExtractionJobs': call<Project_, readonly ExtractionJob[]>(),
  'project:cancelExtractionJob': call<[projectId: string, languageOrJobId: string], true>(),
  'project:cancelAllExtractions': call<Project_, true>(),
  'project:startMultiLanguageExtraction': call<
    [projectId: string, sourceLanguage: string, targetLanguages: readonly string[], mode: MultiLanguageMode],
    { success: true; jobCount: number }
  >(),
  'project:startParsing': call<[projectId: string, inputFormat: string, aiEnriched?: boolean], void>(),
  'project:preprocess': call<[projectId: string, paths: string | readonly string[]], PreprocessResult>(),
  'project:startMixedParsing': call<[projectId: string, paths: readonly string[]], MixedParsingResult>(),
  'project:startOCR': call<
    [projectId: string, targetLanguage: string, provider: OcrProvider, options?: StartOcrOptions],
    void
  >(),
  'project:resumeOCR': call<Project_, void>(),
  'project:cancelOCR': call<Project_, void>(),
  'project:reprocessPage': call<
    [projectId: string, pageNumber: number, options?: ReprocessOptions],
    ReprocessPageResult
  >(),
  'project:reprocessPages': call<
    [projectId: string, pageNumbers: readonly number[], options?: ReprocessOptions],
    { results: readonly BatchPageResult[] }
  >(),

  'review:load': record((projectId: string) => ({ projectId }), as<ReviewDocument>),
  'review:save': record(
    (
      projectId: string,
      spans: readonly ReviewSpan[],
      redactedText: string,
      expectedRevision: number,
      /** The page closes or was refused: it may not have heard what became of the write that it sent before this one. */
      isLast?: boolean,
    ) => ({ projectId, spans, redactedText, expectedRevision, ...(isLast && { isLast }) }),
    as<{ ok: true; revision: number }>,
  ),
  'review:detect': record((projectId: string, run?: DetectRun) => ({ projectId, ...run }), as<ReviewDetectResult>),
  'review:cancel': call<[], { cancelled: boolean; pending: number }>(),
  'review:getWordBboxes': record(
    (projectId: string, pageNumber: number) => ({ projectId, pageNumber }),
    as<{ bboxes: readonly never[]; source: string }>,
  ),
  'review:exportFile': record(
    (projectId: string, spans: readonly ReviewSpan[], expectedRevision: number, format?: string) => ({
      projectId,
      spans,
      expectedRevision,
      format,
    }),
    as<ExportFileResult>,
  ),
  'review:qualityStatus': record(
    (projectId: string, purpose?: 'gate' | 'refresh') => ({ projectId, purpose }),
    as<ReviewQualityStatus>,
  ),
  'review:confirmOcrQuality': record(
    (
      projectId: string,
      pages: readonly PageVersionRef[],
      options?: { scanReadsVersion?: string; zeroSpanPages?: readonly PageVersionRef[] },
    ) => ({ projectId, pages, ...options }),
    as<OcrQualityConfirmation>,
  ),
  'review:detect-status': call<[projectId?: string], ReviewDetectStatus>(),
  'review:residual': record(
    (
      projectId: string,
      spans?: readonly Pick<ReviewSpan, 'start' | 'end' | 'label' | 'decision'>[],
      options?: { minScore?: number; range?: TextRange },
    ) => ({ projectId, spans, ...options }),
    as<ResidualScanResult>,
  ),

  'models:readiness': record((projectId: string, run?: DetectRun) => ({ projectId, ...run }), as<ReadinessReport>),
  'models:prepare': record((projectId: string, run?: DetectRun) => ({ projectId, ...run }), as<ModelPrepareResult>),
  'models:cancel': call<[], { cancelled: boolean }>(),

  'redactionFeedback:record': call<[feedback: RedactionFeedbackInput], RedactionFeedback>(),
  'redactionFeedback:list': call<[limit?: number, offset?: number], readonly RedactionFeedback[]>(),
};

/** Members of the bridge whose names differ from their channel's. */
const memberOf = {
  'apikey:testOpenRouter': 'apiKeyTest:testOpenRouter',
  'updates:check': 'updates:checkForUpdates',
  'updates:install': 'updates:installUpdate',
  'updates:toggle': 'updates:toggleAutoUpdate',
  'pdfReader:warmUp': 'project:warmUpPdfReader',
  'review:detect-status': 'review:detectStatus',
} as const;

/**
 * Each key is the channel that the main process sends on, and the first argument is the bridge's
 * member that listens to it. The two may differ in their group as well: update:available is heard
 * through updates.onUpdateAvailable. A member's name needs its colon, because createBridge splits
 * it there, and must not be taken by a request or another event, because the later one would
 * replace the earlier.
 */
export const events = {
  'theme:changed': event('theme:onChanged', as<boolean>),
  'pipeline:progress': event('pipeline:onProgress', as<PipelineProgress>),
  'pipeline:ocrEvent': event('pipeline:onOcrEvent', as<unknown>),
  'dialog:confirmRequest': event('dialog:onConfirmRequest', as<ConfirmRequest>),
  'ollama:pullProgress': event('ollama:onPullProgress', as<ModelPullProgress>),
  'update:available': event('updates:onUpdateAvailable', as<{ version: string; releaseDate?: string }>),
  'update:downloaded': event('updates:onUpdateDownloaded', as<{ version: string }>),
  'update:error': event('updates:onUpdateError', as<{ kind: UpdateErrorKind }>),
  'project:created': event('project:onProjectCreated', as<{ project: Project }>),
  'project:preprocessProgress': event('project:onPreprocessProgress', as<PreprocessProgressEvent>),
  'project:multiLanguageProgress': event('project:onMultiLanguageProgress', as<MultiLanguageProgressEvent>),
  'project:multiLanguageComplete': event('project:onMultiLanguageComplete', as<MultiLanguageCompleteEvent>),
  'project:languageExtractionFailed': event('project:onLanguageExtractionFailed', as<LanguageExtractionFailedEvent>),
  'project:ocrProgress': event('project:onOCRProgress', as<OcrProgressEvent>),
  'project:ocrComplete': event('project:onOCRComplete', as<OcrCompleteEvent>),
  'project:ocrSampleComplete': event('project:onOCRSampleComplete', as<OcrSampleCompleteEvent>),
  'project:ocrCancelled': event('project:onOCRCancelled', as<OcrCancelledEvent>),
  'project:ocrError': event('project:onOCRError', as<OcrErrorEvent>),
  'project:ocrPageStart': event('project:onOCRPageStart', as<OcrPageStartEvent>),
  'project:ocrTextDelta': event('project:onOCRTextDelta', as<OcrTextDeltaEvent>),
  'project:ocrConnecting': event('project:onOCRConnecting', as<OcrConnectingEvent>),
  'project:ocrPageError': event('project:onOCRPageError', as<OcrPageErrorEvent>),
  'project:pageReprocessed': event('project:onPageReprocessed', as<PageReprocessedEvent>),
  'project:batchPageReprocessed': event('project:onBatchPageReprocessed', as<PageReprocessedEvent>),
  'project:batchPageError': event('project:onBatchPageError', as<OcrPageErrorEvent>),
  'project:batchReprocessComplete': event('project:onBatchReprocessComplete', as<BatchReprocessCompleteEvent>),
  'review:detect-settled': event('review:onDetectSettled', as<ReviewDetectSettled>),
  'review:detect-progress': event('review:onDetectProgress', as<ReviewDetectProgress>),
  'models:progress': event('models:onProgress', as<ModelPrepareProgress>),
};

/** One-way messages of the window. */
export interface Sends {
  'file:registerNativePaths': readonly string[];
  /**
   * Every question has a reply channel of its own, so the key is a pattern and not a fixed name.
   * The answer to the question "r9" is sent on dialog:confirmResponse:r9. Strings of another form
   * are still refused by the compiler.
   */
  [answer: `dialog:confirmResponse:${string}`]: boolean;
}

/**
 * Comes from the table's keys, so a handler for a channel that is not in the table does not
 * compile.
 */
export type RequestChannel = keyof typeof requests;
/**
 * Separate from RequestChannel, so that a request can't be subscribed to and an event can't be
 * given a handler.
 */
export type EventChannel = keyof typeof events;

/**
 * The arguments as the window writes them, before pack. An entry that is no Request would give
 * never.
 */
type ArgumentsOf<R> = R extends Request<infer Arguments, infer _Payload, infer _Answer> ? Arguments : never;
/**
 * The arguments after pack, which are what a handler takes. For restore:deleteSnapshot the window
 * passes two strings, and this type is a list with one record of projectId and snapshotId. For an
 * entry made by call it equals ArgumentsOf.
 */
export type HandlerArguments<C extends RequestChannel> =
  (typeof requests)[C] extends Request<infer _Arguments, infer Payload, infer _Answer> ? Payload : never;
/**
 * Read from the unset answer function of the entry. For theme:get it is Theme, for user:setProfile
 * the literal true, which is why such handlers return true as const.
 */
export type Answer<C extends RequestChannel> =
  (typeof requests)[C] extends Request<infer _Arguments, infer _Payload, infer Reply> ? Reply : never;
/**
 * The event counterpart of Answer: for theme:changed it is boolean.
 */
export type EventPayload<C extends EventChannel> =
  (typeof events)[C] extends Event<string, infer Payload> ? Payload : never;

/** Something that events can be sent to: the window that asked, or any window. */
export interface Sender {
  /**
   * C binds the two parameters together, so a payload that belongs to a different event is refused
   * at the call.
   */
  send<C extends EventChannel>(channel: C, payload: EventPayload<C>): void;
}

/**
 * The sender comes first, which makes the window's first argument the handler's second. A handler
 * may answer directly or with a promise; the window gets a promise either way. With From, a shell
 * can give its handlers a sender that offers more than send.
 */
export type Handler<C extends RequestChannel, From extends Sender = Sender> = (
  sender: From,
  ...args: HandlerArguments<C>
) => Answer<C> | Promise<Answer<C>>;

/** Answers a request of the window. A thrown error reaches the window with its message. */
export type Handle<From extends Sender = Sender> = <C extends RequestChannel>(
  channel: C,
  handler: Handler<C, From>,
) => void;

/* The bridge object, derived from the table. */

type MemberName<C extends string> = C extends keyof typeof memberOf ? (typeof memberOf)[C] : C;
/**
 * Takes what stands before the first colon, so "project:get" gives "project". Applied to a union
 * of names it gives the union of their groups. A name without a colon gives never, and its member
 * would not show up in Bridge.
 */
type GroupOf<Name extends string> = Name extends `${infer Group}:${string}` ? Group : never;

type Calls = {
  /**
   * The as clause renames the key while C remains the channel. So updates:check is listed as
   * "updates:checkForUpdates" but still finds its arguments and answer under the channel's own
   * name.
   */
  [C in RequestChannel as MemberName<C>]: (...args: ArgumentsOf<(typeof requests)[C]>) => Promise<Answer<C>>;
};
type Subscriptions = {
  /**
   * The member takes the callback and returns the function that ends the subscription. The caller
   * has to keep that function, because the bridge offers no other way to unsubscribe.
   */
  [C in EventChannel as (typeof events)[C]['member']]: (callback: (payload: EventPayload<C>) => void) => () => void;
};
/**
 * Still one flat list, with names such as "project:get". Requests and events share it, so a name
 * may be used once across both tables.
 */
type Members = Calls & Subscriptions;

/** `window.quorvan`: all that the window can reach of the main process. */
export type Bridge = {
  /**
   * The outer level has one property for each group. However many members name the same group, it
   * occurs once, as a union holds no duplicates.
   */
  readonly [Group in GroupOf<keyof Members & string>]: {
    /**
     * Inside a group, names of other groups turn into never, which removes them, and the rest lose
     * their prefix. So "review:detectStatus" becomes detectStatus in review and is absent from
     * project.
     */
    readonly [Name in keyof Members as Name extends `${Group}:${infer Member}` ? Member : never]: Members[Name];
  };
} & {
  /**
   * The intersection adds respondConfirm to the dialog group that the mapped type makes, and does
   * not replace that group. It is written out here because it is a one-way message: it has no
   * answer and therefore no entry among the requests. createBridge adds it by hand for the same
   * reason.
   */
  readonly dialog: { respondConfirm(requestId: string, confirmed: boolean): void };
  /** The native path of a file of the last drop or pick, or "". */
  getPathForFile(name: string, size: number, lastModified: number): string;
  /** The native paths of the last drop or pick, "" for an item without one. */
  getLastDropPaths(): string[];
};

/** What carries the bridge's messages: the shell's port in the window, a fake in tests. */
export interface BridgeTransport {
  /**
   * Takes the list after pack and answers unknown. The precise types that the window sees come
   * from Bridge alone, so a transport needs no knowledge of single channels.
   */
  request(channel: RequestChannel, args: readonly unknown[]): Promise<unknown>;
  /**
   * Returns nothing, so the window does not learn from it whether anyone took the message.
   */
  send<C extends keyof Sends>(channel: C, payload: Sends[C]): void;
  /**
   * With never as its payload, the parameter accepts a callback for any event; Subscriptions gives
   * each one its real payload type. The returned function must end this subscription, since the
   * bridge hands it to the window as it is.
   */
  subscribe(channel: EventChannel, callback: (payload: never) => void): () => void;
  /** The files of the last drop or pick, in order. */
  droppedFiles(): readonly { readonly key: string; readonly path: string }[];
}

/** Names a file among those of one drop or pick. */
export const fileKey = (name: string, size: number, lastModified: number): string =>
  `${name}::${size}::${lastModified}`;

/** Builds the bridge object from the table. */
export function createBridge(transport: BridgeTransport): Bridge {
  // Groups first, then members, filled while the tables are walked. Its loose type is turned into
  // Bridge by the cast at the end, so the compiler does not notice when a member that Bridge
  // promises is not added here.
  const bridge: Record<string, Record<string, unknown>> = {};
  const add = (name: string, member: unknown) => {
    // The names in use hold exactly one colon: "project:onOCRProgress" gives the group project and
    // the key onOCRProgress. With a second colon, whatever follows it would be lost, as only the
    // first two parts are taken.
    const [group = '', key = ''] = name.split(':');
    // A group gets its members from both loops, so it is made once and then reused. A new object
    // each time would throw away the members added before.
    bridge[group] ??= {};
    bridge[group][key] = member;
  };
  // Object.entries knows the keys only as strings, and the entries have many different pack types.
  // The cast restores the channel's type and gives pack one form that can be called with any list.
  for (const [channel, { pack }] of Object.entries(requests) as [
    RequestChannel,
    Request<unknown[], unknown[], unknown>,
  ][]) {
    // memberOf lists the exceptions alone: updates:install becomes updates.installUpdate, while
    // theme:get keeps its name. The request still goes out on the channel, not on this name.
    const name = channel in memberOf ? memberOf[channel as keyof typeof memberOf] : channel;
    // pack runs anew at each call and returns the finished list. Without it the arguments go as
    // they came, so an optional one that the window left out is not in the list. The transport's
    // promise is returned untouched, and a rejection thus reaches the caller.
    add(name, (...args: unknown[]) => transport.request(channel, pack ? pack(...args) : args));
  }
  // The roles differ from the loop above: here the entry itself names the member, and the key is
  // only the channel to listen on.
  for (const [channel, { member }] of Object.entries(events)) {
    // Building the bridge subscribes to nothing. Each call of the member asks the transport for a
    // subscription and passes back the function that ends it.
    add(member, (callback: (payload: never) => void) => transport.subscribe(channel as EventChannel, callback));
  }
  // The id becomes part of the channel and not of the payload: respondConfirm('r9', false) sends
  // false on dialog:confirmResponse:r9. It therefore has to be the requestId of the question,
  // unchanged.
  add('dialog:respondConfirm', (requestId: string, confirmed: boolean) =>
    transport.send(`dialog:confirmResponse:${requestId}`, confirmed),
  );
  // The two functions for dropped files stand beside the groups at the top level, which add can't
  // do, as it files everything under a group.
  return {
    ...bridge,
    // Asks the transport at each call, so the answer follows the latest drop. The key is built by
    // fileKey on both sides: "a.pdf", 3 and 7 give "a.pdf::3::7", and a swapped size and time
    // would match nothing. Of two files with the same name, size and time the first one's path is
    // given for both. No match gives the same empty text as a file without a path.
    getPathForFile: (name: string, size: number, lastModified: number) =>
      transport.droppedFiles().find((file) => file.key === fileKey(name, size, lastModified))?.path ?? '',
    // Items without a path keep their place, so the position in this list is the position in the
    // drop. Filtering them out would shift the paths that follow.
    getLastDropPaths: () => transport.droppedFiles().map((file) => file.path),
  } as unknown as Bridge;
}
