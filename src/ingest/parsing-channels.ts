/*
 * Answers three requests for a project: reading one source into chapters, reading a list of files
 * into a chapter each, and turning files into page images. Both readings go through parse, which
 * sets the project's status, runs the job and reports a cancellation or an error, while
 * inDocumentWorker does the work under the job's signal. The callback given to parse stores the
 * scan qualities and chapters before the status becomes complete, and the completion message
 * follows. Each request calls assertNotReading before it changes the project. Page images bypass
 * parse: the project's id sits in a set while they are made.
 */
import { t } from '../desktop/texts';
import { handleWithRepository } from '../library/handle-with-repository';
import type { ProjectRepository } from '../library/project-repository';
import { formatCodedError } from '../shared/coded-errors';
import { clearLead, detectTextLanguage } from '../shared/detect-text-language';
import type { UnreadFile } from '../shared/extraction';
import { ollamaUrlOf } from '../shared/local-ollama';
import { errorMessageOf } from '../shared/logging/errors';
import { stripNarrationTags } from '../shared/narration-tags';
import { isOllamaAvailable } from '../shared/node/ask-ollama';
import { assertPathWithinRoots } from '../shared/node/guards';
import { builtInOcr } from '../shared/ocr-providers';
import { percentOf } from '../shared/percent-of';
import type { Project, ProjectStatus } from '../shared/project';
import type { SettingsStore } from '../shared/services';
import { buildScanReadEntries } from './build-scan-read-entries';
import { inDocumentWorker, isStoppingWorkers, isTimeout, patienceMs, warmUpWorker } from './in-document-worker';
import type { IngestDependencies } from './ingest-dependencies';
import type { NarrationTranscript } from './narration/transcript';
import { buildOcrConfig } from './ocr/ocr-config';
import type { OcrConfig } from './ocr/ocr-engine';
import { assertNotReading, isReplaced, type OcrJob, runOcrJob } from './ocr-run/ocr-jobs';
import { addPages } from './pages/add-pages';

/**
 * In characters, and applied twice in saveTranscript: to each chapter before joining, then to the
 * joined text. Fifty chapters of 100,000 characters are thus joined as about 1,000,000, not
 * 5,000,000.
 */
const languageSample = 20_000;

const preparing = new Set<string>();

/** True while pages are made of a project's documents. They are stored together, when the last one is ready. */
export const isPreparingPages = (projectId: string): boolean => preparing.has(projectId);

/** Bringing in a project's documents: texts as chapters, scans as page images. */
export function registerParsingHandlers(deps: IngestDependencies): void {
  const { shell, store, getAllowedRoots, appendDebugLog } = deps;
  const handle = handleWithRepository(shell, deps.getProjectRepo);
  // The roots are asked for on each call, so a change to them counts from the next path on.
  const allowed = (path: unknown) => assertPathWithinRoots(path as string, getAllowedRoots());

  handle('project:startParsing', 'ocrOperation', async (repository, projectId, inputFormat, aiEnriched = false) => {
    const project = existing(repository, projectId);
    // The mixed reading sets this mark before it starts and clears it after its text is stored. A
    // mark found here therefore means an import that didn't finish.
    if (repository.isImportSet(projectId)) {
      throw new Error(formatCodedError('OCR_NO_PAGES', 'The import of these files was cut off. Import them again.'));
    }
    assertNotReading(projectId);
    let processedPages = 0;
    let notEnriched: boolean | undefined;
    // Built before parse is entered, so a failure over the engine's settings leaves the status as
    // it was and sends no error message.
    const config = ocrConfigForParsing(store, aiEnriched, project.language);
    const { sourcePath: inputDir, title, author } = project;
    const request = { inputDir, title, author, inputFormat, aiEnriched, config };
    const onProgress = (done: number, total: number) => {
      // Kept outside the job because the completion message repeats the last count. It stays 0
      // when no progress was reported.
      processedPages = done;
      const percentComplete = percentOf(done, total);
      const progress = { pageNumber: done, totalPages: total, processedPages, percentComplete };
      shell.send('project:ocrProgress', { projectId, ...progress });
    };
    const hasText = await parse(deps, project, async ({ signal }) => {
      const transcript = await inDocumentWorker(shell, 'readText', request, { projectId, signal, onProgress });
      notEnriched = transcript.notEnriched;
      repository.setScanReads(projectId, buildScanReadEntries(transcript.scanReads, transcript.chapters, 0));
      saveTranscript(repository, project, transcript);
    });
    // False stands for a reading that was cancelled or replaced: the request then ends without an
    // error and without this message.
    if (hasText) {
      shell.send('project:ocrComplete', { projectId, processedPages, ...(notEnriched && { notEnriched }) });
    }
  });

  handle('project:startMixedParsing', 'ocrOperation', async (repository, projectId, paths) => {
    const project = existing(repository, projectId);
    if (!Array.isArray(paths)) throw new Error('The files must be given as a list');
    // All paths are checked before the project is marked, so one refused path leaves it untouched.
    const files = paths.map(allowed);
    assertNotReading(projectId);
    // Set only after assertNotReading has passed. It survives a failed or cancelled reading, and
    // project:startParsing then refuses the project.
    repository.markImportSet(projectId, true);
    // It counts files, but the percentage moves with their pages too.
    const onProgress = (fileIndex: number, totalPages: number, stage: string, done = 0, total = 0) => {
      const pageNumber = fileIndex + 1;
      // With 4 files, index 1 and 5 of 10 pages done, the percentage is taken of 1.5 out of 4.
      // While scanning, or with a total of 0, it is taken of 1 out of 4, which also avoids
      // dividing by zero.
      const partRead = stage === 'scanning' || !total ? 0 : done / total;
      const percentComplete = percentOf(fileIndex + partRead, totalPages);
      const progress = { pageNumber, totalPages, processedPages: fileIndex, percentComplete };
      shell.send('project:ocrProgress', { projectId, ...progress });
    };
    let usedBuiltInEngine = false;
    let unreadFiles: readonly UnreadFile[] = [];
    // A function, because unreadFiles is filled in later. It is false for a single file, whose
    // error must reach the caller instead of becoming a list.
    const isNothingRead = () => files.length > 1 && unreadFiles.length === files.length;
    const hasText = await parse(deps, project, async ({ signal }) => {
      // Started but not awaited yet, so that the warm-up below runs while the files are being
      // searched.
      const looking = inDocumentWorker(shell, 'findScans', files, { projectId, signal });
      warmUpWorker(shell); // for the reading, which comes next
      const scans = await looking;
      const chosen = ocrConfigForParsing(store, scans.length > 0, project.language);
      // Ollama is asked only when it is the chosen provider. Without an answer from it the
      // built-in engine takes over, and the caller learns so from usedBuiltInEngine.
      usedBuiltInEngine = chosen.ocrProvider === 'ollama' && !(await isOllamaAvailable(ollamaUrlOf(store), signal));
      // Whatever the check above answered, a job cancelled meanwhile must not go on to the
      // reading.
      signal.throwIfAborted();
      const config = usedBuiltInEngine
        ? buildOcrConfig(store, { ocrProvider: builtInOcr, documentLanguage: project.language })
        : chosen;
      const fileTitles = files.map((_, index) => t('setup.defaultProjectTitle', { n: index + 1 }));
      const request = { paths: files, fileTitles, title: project.title, author: project.author, config };
      const transcript = await inDocumentWorker(shell, 'readMixed', request, { projectId, signal, onProgress });
      // Assigned before the throw below, since the catch at the end and the returned answer both
      // depend on it.
      unreadFiles = transcript.unreadFiles;
      // Throwing lets parse set the status back and report the first file's reason; nothing is
      // stored and the import mark stays.
      if (isNothingRead()) throw new Error(unreadFiles[0]!.reason);
      const isRead = (file: string) => unreadFiles.every(({ path }) => path !== file);
      const { scanReads, chapters } = transcript;
      repository.setScanReads(projectId, buildScanReadEntries(scanReads, chapters, scans.filter(isRead).length));
      // Files that weren't read have no chapter. Of three files with one unread, two paths go with
      // two chapters, and each chapter gets its source by position.
      saveTranscript(repository, project, transcript, files.filter(isRead));
      repository.markImportSet(projectId, false);
    }).catch((error) => {
      if (isNothingRead()) return false; // the answer names each file
      throw error;
    });
    if (hasText) shell.send('project:ocrComplete', { projectId, processedPages: files.length });
    return { unreadFiles, usedBuiltInEngine };
  });

  handle('project:preprocess', 'ocrOperation', async (repository, projectId, paths) => {
    if (isStoppingWorkers()) throw new Error('Quorvan is removing its data. Start it again, then add files.');
    // Both values are taken before the work starts: the status to go back to, and the page count
    // that shows whether pages were added.
    const { status, pageCount } = existing(repository, projectId);
    assertNotReading(projectId);
    // Accepts one path or a list: 'a' becomes ['a'], and ['a', 'b'] stays as it is.
    const files = [paths].flat().map(allowed);
    repository.updateProjectStatus(projectId, 'ocr_pending');
    appendDebugLog(`preprocess: starting for project ${projectId}, ${files.length} file(s)`);
    let unreadFiles: readonly UnreadFile[];
    preparing.add(projectId);
    try {
      unreadFiles = await addPages(deps, projectId, files);
    } catch (error) {
      if (isTimeout(error)) appendDebugLog(`preprocess: worker timeout after ${patienceMs}ms`);
      appendDebugLog('preprocess: error ', error);
      deps.getProjectRepo().updateProjectStatus(projectId, status);
      throw error;
    } finally {
      preparing.delete(projectId);
    }
    const pages = repository.getPages(projectId);
    // A project with 12 pages before and 12 after gained none, so it gets its earlier status back
    // instead of waiting for OCR.
    if (pages.length === pageCount) repository.updateProjectStatus(projectId, status);
    return { pageCount: pages.length, pages, unreadFiles };
  });
}

function existing(repository: ProjectRepository, projectId: string): Project {
  const project = repository.getProject(projectId);
  if (!project) throw new Error('Project not found');
  return project;
}

/** Reading a text needs no engine, and so no check of its settings. */
const ocrConfigForParsing = (store: SettingsStore, needsEngine: boolean, documentLanguage?: string): OcrConfig =>
  needsEngine ? buildOcrConfig(store, { documentLanguage }) : { ocrProvider: builtInOcr };

/** Shows on the project that its text is being read, and how that ended. False when the user has cancelled it. */
async function parse(
  { shell, getProjectRepo }: IngestDependencies,
  { id: projectId }: Project,
  read: (job: OcrJob) => Promise<void>,
): Promise<boolean> {
  // Fetches the repository on each write instead of holding one across the long reading.
  const setStatus = (status: ProjectStatus) => getProjectRepo().updateProjectStatus(projectId, status);
  setStatus('ocr_in_progress');
  let job!: OcrJob;
  try {
    // An engine runs in the document worker, if at all: the job itself needs none.
    await runOcrJob(projectId, {}, (started) => {
      job = started;
      return read(job);
    });
  } catch (error) {
    // Asked before any status is written: the project belongs to the newer job by now, and this
    // one must neither reset its status nor send messages.
    if (isReplaced(job)) return false;
    setStatus('ocr_pending');
    if (job.signal.aborted) {
      shell.send('project:ocrCancelled', { projectId });
      return false;
    }
    shell.send('project:ocrError', { projectId, error: errorMessageOf(error) });
    throw error;
  }
  // A reading can also succeed after another job has taken its place, and must not mark that one's
  // work as complete.
  if (isReplaced(job)) return false;
  setStatus('ocr_complete');
  return true;
}

/** Stores the text. Where it comes from several files, each has a chapter. */
function saveTranscript(
  repository: ProjectRepository,
  project: Project,
  transcript: NarrationTranscript,
  files: readonly string[] = [],
): void {
  // A source is set only if there are as many files as chapters: three and three are paired by
  // position. A single text comes without files, so its chapters get none.
  repository.saveChapters(
    project.id,
    transcript.chapters.map(({ index: chapterIndex, title, text, wordCount, estimatedDuration }, at) => ({
      chapterIndex,
      title,
      text,
      wordCount,
      estimatedDuration,
      viewed: false,
      sourceDocument: files.length === transcript.chapters.length ? files[at] : undefined,
    })),
  );
  const { title, author, chapters } = transcript;
  // The second cut, further down, comes after the tags are stripped, so that they take up no room
  // in the sample.
  const text = stripNarrationTags(chapters.map((chapter) => chapter.text.slice(0, languageSample)).join('\n'));
  // An empty title or author keeps the project's own. A language already set is never replaced,
  // and a detection without a result leaves it undefined.
  repository.updateProject(project.id, {
    title: title || project.title,
    author: author || project.author,
    language: project.language ?? detectTextLanguage(text.slice(0, languageSample), clearLead) ?? undefined,
  });
}
