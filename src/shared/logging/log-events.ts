/*
 * Every event that the log can hold, as data. A slot in braces takes the field of that name; a value that isn't of the
 * field's kind shows as "?". The kinds stand in field-kinds.ts; a list of words allows just these words.
 * Events never carry a text, a name or a path of a document.
 */

import { inputFormatByExtension } from '../document-formats';
import { prepareFailures } from '../models';
import { modelEngineIds, redactionModes } from '../pii';
import type { FieldKind } from './field-kinds';

/**
 * log-output.ts uses the name in three ways: its place in the levels array is compared with the
 * threshold, it picks the console method, and in capitals it stands in the head of the line. A
 * level added here alone would get the index -1 in that array, below every threshold, so its
 * events would never be written.
 */
export type LogLevel = 'debug' | 'info' | 'warn' | 'error';

/**
 * An entry is read from two sides. logEvent fills the template to write a line; own-log-line.ts
 * turns the same template into a pattern and checks the values it finds against the same kinds. A
 * change to an entry therefore changes what is written and what is known again, and lines written
 * with the earlier words no longer match.
 */
export interface LogEventSpec {
  /**
   * Events below the threshold are dropped in writeLog, after their text has been built. The
   * threshold is info unless QUORVAN_LOG_LEVEL names another level; a value that is none of the
   * four counts as debug, because its index -1 is raised to 0.
   */
  readonly level: LogLevel;
  /**
   * A slot is a name of letters, digits and underscores in braces. Each slot needs an entry of the
   * same name in fields, which the type doesn't check: without one, logEvent writes a question
   * mark whatever the value, and isOwnLogLine has no kind to compare with. A filled slot is known
   * again only when it has 1 to 200 characters. The words between slots may hold brackets or dots,
   * since they are escaped before they enter the pattern.
   */
  readonly template: string;
  /**
   * A string names a function in fieldKinds, which returns the text to write, or nothing when the
   * value doesn't fit. An array holds the allowed words, compared by strict equality and written
   * unchanged. The two are told apart by typeof, so a single allowed word still has to stand in an
   * array, as '/api/generate' does in ollama.fetch. Values passed under names that no slot uses
   * are not read.
   */
  readonly fields: Readonly<Record<string, FieldKind | readonly string[]>>;
  /** True when the event tells of an error: its class, code and stack are added. */
  readonly error: boolean;
}

/**
 * Taken from the interface, so that the parameter of event follows when the shape of fields
 * changes.
 */
type Fields = LogEventSpec['fields'];

/**
 * Works in two calls: the first fixes level and error, the second takes the words and fields of
 * one event. So info('[library] open') gives the level info, that template, an empty fields object
 * and error false. The return type is the wide LogEventSpec, so logEvent can look up fields by
 * whatever name a slot holds.
 */
const event =
  (level: LogLevel, error = false) =>
  (template: string, fields: Fields = {}): LogEventSpec => ({ level, template, fields, error });

/**
 * With QUORVAN_LOG_LEVEL unset, these events reach neither the console nor the file, because
 * writeLog returns before both. image.page.start is one of them.
 */
const debug = event('debug');
/**
 * Written by default. With the threshold at warn or error these events fall away, and with them
 * app.session.start, the one event that writes runStartMark.
 */
const info = event('info');
/**
 * An error passed along with one of these events is dropped without a sign, its message too, even
 * with withMessage: logEvent looks at it only when the spec has error set. So the line of
 * tesseract.worker.error is just the words of its template.
 */
const warn = event('warn');
/**
 * Same level as warn, but the label of the error follows the filled template in square brackets,
 * and its frames follow as lines of their own. For an Error with the code ENOENT,
 * settings.step.failed can read: [settings] renaming settings failed [Error ENOENT]. Called
 * without an error, it writes the template alone.
 */
const warnWithError = event('warn', true);
/**
 * The error level passes every threshold that can be set, as it is the last in the levels array.
 * With withMessage the message follows the label: cut to 2000 characters, sanitized, each run of
 * white space made one blank, then cut to 200. So it stays on one line, which the pattern in
 * own-log-line.ts needs, because its dot doesn't match a line break.
 */
const failure = event('error', true);

/** Opens the first line of every run in the log file. */
export const runStartMark = '[session] start';
/** Stands in that line when the run's log holds no personal data. */
export const scrubbedRunMark = 'log=scrubbed';

/**
 * Shared by ollama.fetch and ollama.fetchFailed, so both allow the same words. Another spelling or
 * case shows as a question mark.
 */
const fetchKinds = ['fetch', 'stream fetch'];
/**
 * The list follows the map of file extensions, so a format added there can be logged without a
 * change here. A format that occurs twice, as when several extensions lead to it, does no harm:
 * the list is only searched. It has to stand above logEvents, whose entries read it while the
 * module loads.
 */
const formats = [...Object.values(inputFormatByExtension), 'pdf', 'pdf-scanned', 'mixed'];

/**
 * Has no type annotation, so that its keys stay known one by one for LogEventId; Record<string,
 * LogEventSpec> would turn that type into plain string. As an example, review.detect.done with
 * durationMs 12.4 and workerMs 9 writes "done in 12ms (worker 9ms)". isOwnLogLine tries the
 * entries until one fits, and passes over an entry early when the fixed words before its first
 * slot differ.
 */
export const logEvents = {
  // The application
  'app.session.start': info(
    `${runStartMark} ${scrubbedRunMark} app={app} runtime={runtime} platform={platform} arch={arch} schema={schema} sinks={sinks}`,
    {
      app: 'version',
      runtime: 'version',
      platform: ['win32', 'darwin', 'linux', 'other'],
      arch: ['x64', 'arm64', 'ia32', 'other'],
      schema: 'version',
      sinks: 'label',
    },
  ),
  'window.opened': info('[window] opened, browser={browser}', { browser: 'version' }),
  'ipc.handler.failed': failure('[ipc] {channel} failed after {durationMs}ms', {
    channel: 'channel',
    durationMs: 'duration',
  }),
  'process.uncaughtException': failure('[process] uncaught exception'),
  'process.unhandledRejection': failure('[process] unhandled rejection'),
  'observability.error': failure('[observability] {op} failed', { op: 'label' }),
  'observability.event': info('[observability] {op}', { op: 'label' }),
  'window.killed': warn('[window] the browser was ended from outside, code {code}', { code: 'exitCode' }),
  'renderer.error': failure('[window] error, source {source}', {
    source: ['window.onerror', 'unhandledrejection', 'error-boundary', 'renderer'],
  }),
  'retry.attempt': warn('[retry] {operation}: attempt {attempt} of {max} failed, next in {delayMs}ms', {
    operation: 'label',
    attempt: 'count',
    max: 'count',
    delayMs: 'duration',
  }),

  // The library and the settings
  'library.open': info('[library] open'),
  'library.damaged': warn('[library] stays closed: {code}', {
    code: ['DB_OPEN_FAILED', 'DB_INTEGRITY_FAILED', 'DB_STRUCTURE_INVALID'],
  }),
  'library.setAside': warn('[library] the old file was set aside'),
  'library.migrated': info('[library] from version {from} to {to}', { from: 'count', to: 'count' }),
  'library.integrity': warn('[library] not sound after the migration'),
  'library.takenOver': info('[library] {count} project(s) of an earlier release taken over', { count: 'count' }),
  'library.jobsEnded': info('[library] {count} interrupted job(s) ended', { count: 'count' }),
  'library.step.failed': failure('[library] {step} failed', {
    step: [
      'adding a column',
      'cleaning up',
      'daily backup',
      'deleting an old backup',
      'ending interrupted jobs',
      'migration',
      'backup before the migration',
      'reset step',
      'restoring a backup',
      'stopping work on a project',
      'taking over old projects',
    ],
  }),
  'library.files.left': warn('[library] {count} file(s) of a deleted project left: {codes}', {
    count: 'count',
    codes: 'label',
  }),
  'library.reset': info('[reset] {outcome}: {items}', { outcome: ['complete', 'incomplete'], items: 'resetItems' }),
  'library.reset.refused': warn('[reset] refused, nothing was removed: {code}', { code: 'label' }),
  'backup.made': info('[backup] made'),
  'backup.deleted': info('[backup] an old one deleted'),
  'backup.restored': info('[backup] restored'),
  'keychain.missing': warn('[keychain] none: {what} lies in the data folder without its protection', {
    what: ['the database key', 'an API key'],
  }),
  'settings.removed': info('[settings] {count} retired setting(s) removed', { count: 'count' }),
  'settings.step.failed': warnWithError('[settings] {step} failed', {
    step: ['removing retired settings', 'moving a stored token', 'renaming settings', 'taking back settings'],
  }),

  // Reading documents
  'document.crashed': failure('[document] the reading crashed'),
  'parse.start': info('[parse] {format} {file}', { format: formats, file: 'ref' }),
  'parse.done': info('[parse] {format} done, {chapters} chapter(s)', { format: formats, chapters: 'count' }),
  'parse.pdf.done': info('[parse] pdf done, {pages} page(s), {chapters} chapter(s)', {
    pages: 'count',
    chapters: 'count',
  }),
  'parse.pdf.probe': info('[parse] pdf probe: {wordsPerPage} words per page, {recommendation}', {
    wordsPerPage: 'decimal',
    recommendation: ['pdf-digital', 'pdf-scanned'],
  }),
  'parse.docx.warning': warn('[parse] docx conversion warning'),
  'parse.epub.noSpine': warn('[parse] epub without a spine'),
  'parse.epub.chapterFailed': warnWithError('[parse] epub chapter failed'),

  // Page images
  'image.folders.stale': info('[image] removed {count} stale page folder(s)', { count: 'count' }),
  'image.folder.ownerFailed': warnWithError('[image] owner record not written'),
  'image.folder.removed': info('[image] page folder removed'),
  'image.found': info('[image] {count} image(s) found', { count: 'count' }),
  'image.page.start': debug('[image] page {page}', { page: 'count' }),
  'image.page.rotated': info('[image] page {page} turned, orientation {orientation}', {
    page: 'count',
    orientation: 'count',
  }),
  'image.pdf.open': info('[image] pdf {file}', { file: 'ref' }),
  'pdf.extract.start': info('[image] pages of pdf {file}', { file: 'ref' }),
  'image.recompressed': info(
    '[image] compressed to fit {limit} characters: {from} B -> {to} B, edge {edge}, quality {quality}',
    { limit: 'count', from: 'bytes', to: 'bytes', edge: 'count', quality: 'count' },
  ),
  'image.thumb.start': debug('[thumbnail] page {page}, width {width}', { page: 'count', width: 'count' }),
  'image.thumb.emptySource': warn('[thumbnail] page {page} has an empty image', { page: 'count' }),
  'image.thumb.missingFile': warn('[thumbnail] page {page}: {file} is missing', { page: 'count', file: 'ref' }),
  'image.thumb.done': debug('[thumbnail] page {page} done, {bytes} B', { page: 'count', bytes: 'bytes' }),
  'image.thumb.failed': failure('[thumbnail] page {page} failed', { page: 'count' }),
  'image.thumb.page': debug('[thumbnail] page {page}, {bytes} B', { page: 'count', bytes: 'bytes' }),
  'image.thumbs.done': info('[thumbnail] {count} page(s) done', { count: 'count' }),

  // Built-in OCR engine
  'tesseract.lang.unknown': warn('[tesseract] no language data for {code}', { code: 'languages' }),
  'tesseract.cacheDir.failed': warnWithError('[tesseract] cache folder failed'),
  'tesseract.worker.error': warn('[tesseract] worker error'),
  'tesseract.lowConfidence': warn('[tesseract] page {page}: confidence {confidence} with languages {langs}', {
    page: 'count',
    langs: 'languages',
    confidence: 'decimal',
  }),
  'tesseract.reinit': info('[tesseract] languages {from} -> {to}', { from: 'languages', to: 'languages' }),
  'tesseract.worker.start': info('[tesseract] worker start, languages {langs}, custom data {customLangPath}', {
    langs: 'languages',
    customLangPath: 'boolean',
  }),
  'tesseract.worker.terminateFailed': warnWithError('[tesseract] worker did not end'),

  // OCR with a local vision model
  'ollama.model.missing': warn('[ollama] model missing, {available} available', { available: 'count' }),
  'ollama.ready': info('[ollama] ready'),
  'ollama.page.start': info('[ollama] page {page}', { page: 'count' }),
  'ollama.emptyStructured': warn('[ollama] empty structured answer, asking for plain text'),
  'ollama.shutdown': info('[ollama] shut down'),
  'ollama.fetch': debug('[ollama] {kind} {path}', {
    kind: fetchKinds,
    path: ['/api/generate'],
  }),
  'ollama.fetchFailed': failure('[ollama] {kind} failed', { kind: fetchKinds }),
  'ollama.stream.parseFailure': warn('[ollama] unreadable stream line {n}, {length} characters', {
    n: 'count',
    length: 'count',
  }),
  'ollama.stream.parseFailures': warn('[ollama] {count} unreadable stream lines', { count: 'count' }),
  'ocr.pages': info('[ocr] {count} page(s) read', { count: 'count' }),
  'ocr.parse.fallback': warn('[ocr] answer is not structured, read as plain text'),
  'ocr.title.detected': info('[ocr] title page, title found: {found}', { found: 'boolean' }),

  // Document pipeline
  'pipeline.images.found': info('[pipeline] {count} image(s)', { count: 'count' }),
  'pipeline.textExtraction.start': info('[pipeline] text extraction of {format}', { format: formats }),
  'pipeline.textExtraction.done': info('[pipeline] text extraction done, {chapters} chapter(s), {pages} page(s)', {
    chapters: 'count',
    pages: 'count',
  }),
  'pipeline.enrich.analyze': info('[pipeline] enriching {format}', { format: formats }),
  'pipeline.enrich.partialFailure': warn('[pipeline] enriching failed for {failed} of {total} chunks', {
    failed: 'count',
    total: 'count',
  }),
  'pipeline.enrich.unsupported': warn('[pipeline] engine cannot enrich text'),
  'pipeline.enrich.chunkFailed': warnWithError('[pipeline] enriching chunk {chunk} failed', { chunk: 'count' }),
  'pipeline.enrich.fallback': warn('[pipeline] {failed} of {total} chunks keep their text', {
    failed: 'count',
    total: 'count',
  }),
  'pipeline.transcript.saved': info('[pipeline] transcript saved'),
  'pipeline.failed': failure('[pipeline] failed'),
  'pipeline.step.failed': warnWithError('[pipeline] step {step} failed', { step: 'label' }),
  'pipeline.cancel': info('[pipeline] cancelled'),
  'extraction.language.strategy': info('[extraction] {lang}: {strategy} ({reason})', {
    lang: 'languages',
    strategy: ['translation', 'full-ocr'],
    reason: 'label',
  }),
  'extraction.cancelled': info('[extraction] {lang} cancelled', { lang: 'languages' }),
  'translate.start': info('[translate] {source} -> {target}', { source: 'languages', target: 'languages' }),
  'translate.failed': failure('[translate] failed'),

  // Detection
  'download.hostFailed': warn('[download] {failed} failed, trying {next}', { failed: 'host', next: 'host' }),
  'models.readiness': info(
    '[models] check: {files} file(s) needed, {missing} missing ({bytes} B to download), disk {disk}',
    { files: 'count', missing: 'count', bytes: 'bytes', disk: ['ok', 'insufficient', 'unknown'] },
  ),
  'models.prepare.start': info('[models] download start: {files} file(s), {bytes} B', {
    files: 'count',
    bytes: 'bytes',
  }),
  'models.prepare.done': info('[models] download done in {durationMs}ms', { durationMs: 'duration' }),
  'models.prepare.failed': failure('[models] download failed: {failure}, engine {engine}', {
    failure: prepareFailures,
    engine: modelEngineIds,
  }),
  'models.prepare.cancelled': info('[models] download cancelled'),
  'models.prepare.staleParts': info('[models] removed {count} leftover partial file(s) of an earlier download', {
    count: 'count',
  }),

  // Review
  'review.worker.fork': info('[review] detection worker start'),
  'review.worker.exited': warn('[review] detection worker exited, code {code}, {pending} request(s) pending', {
    code: 'exitCode',
    pending: 'count',
  }),
  'review.detect.refused': warn('[review:detect] refused, project={project}', { project: 'ref' }),
  'review.detect.start': info(
    '[review:detect] start project={project} mode={mode} language={language} override={override}',
    { project: 'ref', mode: [...redactionModes, 'override-only'], language: 'languages', override: 'boolean' },
  ),
  'review.detect.textLoaded': info('[review:detect] text of {rows} {source}, {length} characters', {
    rows: 'count',
    source: ['pages', 'chapters'],
    length: 'count',
  }),
  'review.detect.empty': warn('[review:detect] empty text: nothing to detect'),
  'review.detect.languageDetected': info('[review:detect] language {language}, project={project}', {
    language: 'languages',
    project: 'ref',
  }),
  'review.detect.languageInconclusive': info('[review:detect] language not recognised'),
  'review.detect.done': info(
    '[review:detect] done in {durationMs}ms (worker {workerMs}ms), {spans} spans, byLabel={byLabel}, byEngine={byEngine}',
    { durationMs: 'duration', workerMs: 'duration', spans: 'count', byLabel: 'labelCounts', byEngine: 'engineCounts' },
  ),
  'review.detect.cancel': info('[review:detect] cancelled, {pending} request(s) pending', { pending: 'count' }),
  'review.exportFile': info('[review:exportFile] snapshot={snapshot} tokens={tokens} reused={reused}', {
    snapshot: 'ref',
    tokens: 'count',
    reused: 'boolean',
  }),
  'review.residual': debug('[review:residual] project={project} length={length} candidates={candidates} kept={kept}', {
    project: 'ref',
    length: 'count',
    candidates: 'count',
    kept: 'count',
  }),

  // Restore
  'restore.freeze': info('[restore:freeze] snapshot={snapshot} tokens={tokens} reused={reused} revision={revision}', {
    snapshot: 'ref',
    tokens: 'count',
    reused: 'boolean',
    revision: 'count',
  }),
  'restore.freeze.refused': warn('[restore:freeze] refused: {code}', {
    code: [
      'PROJECT_NOT_FOUND',
      'NOT_DETECTED',
      'INVALID_SPANS',
      'SPANS_DO_NOT_MATCH_TEXT',
      'STALE_REVISION',
      'GATE',
      'NAMESPACE_COLLISION',
      'SNAPSHOT_MISMATCH',
    ],
  }),
  'restore.freeze.failed': failure('[restore:freeze] failed'),
  'restore.egress': info('[restore:egress] snapshot={snapshot} kind={kind} fellBackToClipboard={fellBackToClipboard}', {
    snapshot: 'ref',
    kind: ['copy', 'deeplink'],
    fellBackToClipboard: 'boolean',
  }),
  'restore.egress.refused': warn('[restore:egress] refused: {code}', {
    code: [
      'INVALID_REQUEST',
      'PROJECT_NOT_FOUND',
      'GATE',
      'SNAPSHOT_NOT_FOUND',
      'SOURCE_CHANGED',
      'OUTPUT_CHANGED',
      'NO_MODE',
      'NO_CLICK',
      'UNKNOWN_ITEM',
      'UNKNOWN_CHAIN',
      'PROMPT_TOO_LARGE',
      'MASKED_VALUE_IN_PRIOR_OUTPUT',
    ],
  }),
  'restore.egress.failed': failure('[restore:egress] failed'),
  'restore.apply': info(
    '[restore:apply] snapshot={snapshot} recognised={recognised} restored={restored} withheld={withheld} left={left}',
    { snapshot: 'ref', recognised: 'boolean', restored: 'count', withheld: 'count', left: 'count' },
  ),
  'restore.apply.refused': warn('[restore:apply] refused: {code}', {
    code: ['INVALID_REQUEST', 'ANSWER_TOO_LONG', 'SNAPSHOT_NOT_FOUND', 'CHOOSE_SNAPSHOT', 'UNKNOWN_CODE', 'NO_CODE'],
  }),
  'restore.apply.failed': failure('[restore:apply] failed'),
  'restore.use.failed': warnWithError('[restore] use of a snapshot not recorded'),
  'restore.saved': info('[restore:saveRestored] snapshot={snapshot}', { snapshot: 'ref' }),
  'restore.deleted': info('[restore:delete] {count} snapshot(s) deleted', { count: 'count' }),
};

/**
 * The union of the keys above, so a misspelt id fails to compile, and removing an event shows up
 * at its typed callers. At run time the type is gone, which is why logEvent still asks
 * Object.hasOwn.
 */
export type LogEventId = keyof typeof logEvents;
