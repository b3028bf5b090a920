/*
 * Takes dropped files through staging and import to the page where their text is read, and keeps
 * the state that the setup page shows. A mixed set is imported at once by #importSet. Other files
 * go through #prepare to a preview, and continueToExtraction leads on from there. Both public jobs
 * return a path, or null to stay. Three private flags steer work that is already waiting for the
 * main process: whether the page is still shown, whether the user typed a title, and whether the
 * job was cancelled. They are read again after an await, since they can change meanwhile.
 */
import type { ParseKeys } from 'i18next';
import type { Bridge } from '../../../shared/channels';
import { outsideAllowedFolders } from '../../../shared/refused-path';
import { Model } from '../../model';
import { diskFull } from '../../shell/language/failure-message';
import { i18n } from '../../shell/language/i18n';
import type { ConfirmOptions } from '../../shell/parts/alert-dialog';
import { extensionOf, isTextFormat } from '../file-format';
import { findTitle, nextTitle } from './project-title';
import { emptySetup, extractionRoute, idle, type SetupState, type Source } from './setup-state';
import { isMixedSet, type StagedFile, toStagedFile } from './staged-file';
import { describeUnread, explainImportFailure, NothingReadError } from './unread-files';

/**
 * In milliseconds: how long the page stays open before the PDF reader is warmed up. Who leaves
 * sooner causes no warm-up by this timer.
 */
const readyIn = 2000;

/** From dropped files to a project whose text can be read. */
export class ProjectSetup extends Model<SetupState> {
  readonly #bridge: Pick<Bridge, 'project' | 'file' | 'getLastDropPaths'>;
  readonly #ask: (options: ConfirmOptions) => Promise<unknown>;
  /**
   * Changed by start and its cleanup alone. It decides whether a finished job may lead to another
   * page and whether a failed project is deleted.
   */
  #isShown = false;
  #isTitleTyped = false;
  /**
   * Reset when a job begins, not when one ends, so a late answer of a cancelled job still sees it.
   */
  #isCancelled = false;

  constructor(
    bridge: Pick<Bridge, 'project' | 'file' | 'getLastDropPaths'>,
    ask: (options: ConfirmOptions) => Promise<unknown>,
  ) {
    super(emptySetup);
    this.#bridge = bridge;
    this.#ask = ask;
  }

  /**
   * Must run before any job: until then the setup counts as not shown and returns no paths. The
   * function returned does not stop a running import, it only keeps that from leading anywhere.
   */
  start(): () => void {
    this.#isShown = true;
    const timer = setTimeout(() => this.#warmUpPdfReader(), readyIn);
    return () => {
      this.#isShown = false;
      clearTimeout(timer);
    };
  }

  /**
   * The public methods are arrow functions in fields, so components can pass them on as handlers
   * without losing this.
   */
  readonly set = (change: Partial<Pick<SetupState, 'pdfMode' | 'aiEnriched'>>): void => this.update(change);

  /** What was typed stays, whatever the documents call themselves. */
  readonly typeTitle = (title: string): void => {
    this.#isTitleTyped = true;
    this.update({ title });
  };

  readonly clearError = (): void => this.update({ error: null, errorDetail: '' });

  readonly remove = (path: string): void =>
    this.update({ staged: this.state.staged.filter((file) => file.path !== path) });

  /** Lists what was just dropped or picked, and what is in its folders. */
  readonly stageDroppedFiles = async (): Promise<void> => {
    const paths = this.#resolveDroppedPaths();
    if (paths.length === 0) return;
    this.update({ error: null, errorDetail: '', processing: true });
    try {
      // Both requests run side by side, and the list appears with a title already in place. If
      // either fails, the general error is shown.
      const [staged, title] = await Promise.all([this.#expand(paths), nextTitle(this.#bridge.project)]);
      if (staged.length === 0) {
        this.update({ error: 'setup.errors.noSupportedFiles', processing: false });
        return;
      }
      // A new list is a new start, so a title typed for the former one no longer holds off that of
      // the document.
      this.#isTitleTyped = false;
      // Spreading emptySetup first clears what an earlier run left behind, such as its project,
      // pages and busy state.
      this.update({ ...emptySetup, step: 'staging', staged, title });
      void this.#takeTitleOf(staged); // it comes when it comes
    } catch {
      this.update({ error: 'setup.errors.generic', processing: false });
    }
  };

  /** Adds what was just dropped on the list. */
  readonly appendStagedFiles = async (): Promise<void> => {
    const paths = this.#resolveDroppedPaths();
    if (paths.length === 0) return;
    // If the paths cannot be expanded, nothing is added and the list stays as it is.
    const files = await this.#expand(paths).catch(() => []);
    // Built after the await, so files added or removed during the wait are taken into account.
    const known = new Set(this.state.staged.map(({ path }) => path));
    this.update({ staged: [...this.state.staged, ...files.filter(({ path }) => !known.has(path))] });
  };

  /** Ends all that is being made of the files, and leads back to their list. */
  readonly cancel = async (): Promise<void> => {
    // A second click, or one when nothing runs, does nothing.
    if (!this.state.processing || this.#isCancelled) return;
    // Set before the delete, because that can make the pending call fail, and its catch must
    // already know that this was no real error.
    this.#isCancelled = true;
    this.update({ progressText: i18n.t('ocr.cancelling'), progress: null });
    const { projectId } = this.state;
    // Before the project exists there is no id to delete. The job then stops at its next
    // #assertGoesOn, and #removeProject deletes the project just made.
    if (projectId) await this.#bridge.project.delete(projectId).catch(() => {});
  };

  /** Call it after each answer of the main process. */
  #assertGoesOn(): void {
    // The error only unwinds the job to its catch, which goes by the flag and not by this text.
    if (this.#isCancelled) throw new Error('Cancelled');
  }

  /** Makes the project. Returns the page to go to, or null to stay on this one. */
  readonly processStagedFiles = async (): Promise<string | null> => {
    const files = this.state.staged.filter(({ supported }) => supported);
    const [first] = files;
    if (!first) return null;
    const isSet = isMixedSet(files);
    // Without this, one cancelled job would stop all later ones, and cancel itself would return
    // early.
    this.#isCancelled = false;
    this.update({
      processing: true,
      error: null,
      errorDetail: '',
      progressText: i18n.t('setup.processingStep.creating'),
      progress: isSet ? { current: 0, total: files.length, percent: 0 } : null,
    });
    try {
      if (isSet) {
        const { id } = await this.#bridge.project.create(this.state.title, undefined, first.path);
        // Stored before the check that follows: if the user cancelled during the create,
        // #removeProject finds the id here.
        this.update({ projectId: id });
        this.#assertGoesOn();
        // The await is needed so that a failed import is caught below. Returning the bare promise
        // would skip the cleanup.
        return await this.#importSet(id, files); // stays busy: a second Enter would import all again
      }
      await this.#prepare(files);
    } catch (error) {
      // After a cancel the error is its own doing, so it is neither logged nor shown.
      if (!this.#isCancelled) {
        console.error('Failed to process files:', error);
        this.update(explainImportFailure(error));
      }
      // Deleted before the page becomes idle, so a new attempt cannot start while the old project
      // is still being removed.
      await this.#removeProject();
    }
    // Reached after a failure and after a successful #prepare alike. The step tells them apart:
    // #prepare sets preview last, so a failure leaves it at staging.
    this.update(idle);
    return null;
  };

  /** Returns the page to go to, or null to stay on this one. */
  readonly continueToExtraction = async (): Promise<string | null> => {
    const { projectId, title, sources, pdfMode } = this.state;
    if (!projectId) return null;
    this.#isCancelled = false;
    this.update({ processing: true, error: null, errorDetail: '' });
    try {
      // The title may have been changed in the preview, after the project was created with the
      // former one.
      await this.#bridge.project.update(projectId, { title });
      // The extraction page reads the text of one document only.
      if (sources.length > 1 && pdfMode === 'digital') return await this.#importSet(projectId, sources);
      return this.#isShown ? extractionRoute(this.state) : null;
    } catch (error) {
      // cancel has already deleted the project, so its id is dropped and the list comes back. On a
      // real failure the project and the preview stay, and the user can try again from there.
      if (this.#isCancelled) {
        this.update({ ...idle, step: 'staging', projectId: null });
        return null;
      }
      console.error('Failed to continue:', error);
      // When no file could be read, the message already names each with its reason. For other
      // errors the general text has to do.
      const errorDetail = error instanceof NothingReadError ? error.message : '';
      const key = diskFull.test(String(error)) ? 'models.failedDiskFull' : 'setup.errors.continueFailed';
      this.update({ ...idle, error: key, errorDetail });
      return null;
    }
  };

  /** Reads the text of several files, a chapter for each. The project stays when the user has left meanwhile. */
  async #importSet(projectId: string, sources: readonly Source[]): Promise<string | null> {
    // These are called without their object, so the bridge must offer functions that do not depend
    // on this.
    const { onOCRProgress, startMixedParsing } = this.#bridge.project;
    const stop = onOCRProgress((event) => {
      // Events of other projects are not ours, and a late one after a cancel would overwrite the
      // text that says so.
      if (event.projectId !== projectId || this.#isCancelled) return;
      const { pageNumber: current, totalPages: total, percentComplete: percent } = event;
      // The event counts files from 1: at 2 of 2 the name is that of sources[1].
      const file = sources[current - 1]?.name;
      const progressText = i18n.t('models.currentFile', { index: current, count: total, file });
      this.update({ progress: { current, total, percent }, progressText });
    });
    try {
      const paths = sources.map(({ path }) => path);
      const { unreadFiles, usedBuiltInEngine } = await startMixedParsing(projectId, paths);
      // Comes before the dialogs, so nobody who cancelled is told about unread files.
      this.#assertGoesOn();
      // The last argument says whether anything was read. With one of two files unread it is true
      // and the user is told; with both unread it is false, and the import ends as a failure.
      await this.#tell(describeUnread(unreadFiles, sources, unreadFiles.length < sources.length));
      if (usedBuiltInEngine) {
        await this.#ask({ type: 'info', message: i18n.t('setup.builtInEngineUsed'), cancelText: null });
      }
    } finally {
      // Also runs when the import fails or is cancelled, or the listener would outlive the job.
      stop();
    }
    return this.#isShown ? `/project/${projectId}` : null;
  }

  /** Makes a project of one text or of page images, and its preview. */
  async #prepare(files: readonly StagedFile[]): Promise<void> {
    const { id: projectId, sources } = await this.#create(files);
    // There is at least one file, as processStagedFiles returns early without any.
    const { ext: format } = files[0]!;
    const isPdf = format === 'pdf';
    // The choices of an earlier preview are cleared with it. pdfMode stays null when there are
    // only images.
    this.update({ projectId, sources, format, pages: [], pdfMode: null, pdfDescription: '', aiEnriched: false });
    this.#assertGoesOn();
    // A text has no page images to prepare, so its preview can open at once.
    if (isTextFormat(format)) {
      this.update({ step: 'preview' });
      return;
    }
    // The timer of start may not have fired yet when somebody is quick.
    if (isPdf) this.#warmUpPdfReader();
    this.#step(isPdf ? 'setup.processingStep.extractingPdf' : 'setup.processingStep.scanningImages');
    // Subscribed before preprocess is called, so its first events are not missed.
    const stop = this.#bridge.project.onPreprocessProgress((event) => {
      if (event.projectId !== projectId || this.#isCancelled) return;
      const { current, total } = event;
      const progressText = i18n.t('setup.processingStep.processingPage', { current, total });
      // No percent is passed, so the progress line works it out and shows the page count as well.
      this.update({ progress: { current, total }, progressText });
    });
    try {
      const paths = sources.map(({ path }) => path);
      const { pages, unreadFiles } = await this.#bridge.project.preprocess(projectId, paths);
      this.#assertGoesOn();
      // If not one page came out, this ends the job as a failure instead of opening an empty
      // preview.
      await this.#tell(describeUnread(unreadFiles, sources, pages.length > 0));
      this.update({
        pages: pages.map(({ pageNumber, sourcePath, thumbnailBase64 }, at) => ({
          pageNumber,
          sourcePath,
          thumbnailBase64,
          isTitlePage: at === 0,
          ocrStatus: 'pending',
        })),
      });
    } finally {
      stop();
    }
    // Photographs may lie beside the PDFs, but only PDFs can have words of their own.
    const pdfs = sources.filter(({ name }) => extensionOf(name) === 'pdf');
    if (pdfs.length > 0) await this.#chooseWayOfReading(pdfs);
    this.update({ step: 'preview' });
  }

  /** Files that a project may not point to are copied into the application's own folder first. */
  async #create(files: readonly StagedFile[]): Promise<{ id: string; sources: readonly Source[] }> {
    const { project, file } = this.#bridge;
    // Returns the sources with the id, because after a copy their paths differ from those of the
    // staged files. The list keeps the original paths.
    const create = (sources: readonly Source[]) =>
      project.create(this.state.title, undefined, sources[0]!.path).then(({ id }) => ({ id, sources }));
    try {
      return await create(files);
    } catch (error) {
      // Any other refusal is a real failure and goes on to the caller.
      if (!(error instanceof Error && error.message.includes(outsideAllowedFolders))) throw error;
      this.#step(files.length > 1 ? 'setup.processingStep.copyingFiles' : 'setup.processingStep.copyingFile');
      // All files are copied, though the project is created with the first path alone: the others
      // are handed to the main process by path later.
      return create(
        await Promise.all(files.map(async ({ name, path }) => ({ name, path: await file.copyToInternal(path) }))),
      );
    }
  }

  /**
   * PDFs without words of their own are read as page images. As soon as one has words, the files are brought in one by
   * one, each read as it needs.
   */
  async #chooseWayOfReading(pdfs: readonly Source[]): Promise<void> {
    this.#step('setup.processingStep.analyzingPdf');
    for (const { path } of pdfs) {
      // A check that fails gives null, and the PDF then counts as scanned, as does one without a
      // clear answer.
      const report = await this.#bridge.project.detectPdfMode(path).catch(() => null);
      this.#assertGoesOn();
      const isDigital = report?.looksScanned === false;
      // A description of one PDF would not fit a set, so it is kept for a single one.
      const pdfDescription = isDigital && pdfs.length === 1 ? report.description : '';
      this.update({ pdfMode: isDigital ? 'digital' : 'scanned', pdfDescription });
      // One PDF with words settles it. For scan.pdf and text.pdf the mode is first scanned and
      // then digital; were text.pdf first, scan.pdf would not be looked at.
      if (isDigital) return;
    }
  }

  /** A project whose import failed goes, unless the user has gone on to it. */
  async #removeProject(): Promise<void> {
    const { projectId } = this.state;
    if (!projectId || !this.#isShown) return;
    // A failed delete is ignored, and the id is dropped all the same, so the next attempt makes a
    // project of its own.
    await this.#bridge.project.delete(projectId).catch(() => {});
    this.update({ projectId: null });
  }

  async #tell(message: ConfirmOptions | null): Promise<void> {
    // null means that there is nothing to tell.
    if (message) await this.#ask(message);
  }

  #step(key: ParseKeys): void {
    this.update({ progressText: i18n.t(key), progress: null });
  }

  #resolveDroppedPaths(): string[] {
    // Entries without a path cannot be read, so a drop made up of them counts as no drop.
    return this.#bridge.getLastDropPaths().filter((path) => path !== '');
  }

  async #expand(paths: readonly string[]): Promise<StagedFile[]> {
    const { files } = await this.#bridge.project.expandPaths(paths);
    return files.map(toStagedFile);
  }

  async #takeTitleOf(files: readonly StagedFile[]): Promise<void> {
    const title = await findTitle(this.#bridge.project, files);
    // Looked at after the wait, so a title typed while the document was searched wins.
    if (title && !this.#isTitleTyped) this.update({ title });
  }

  #warmUpPdfReader(): void {
    // The warm-up is a head start and nothing waits for it. A failure is swallowed here, or it
    // would surface as an unhandled rejection.
    this.#bridge.project.warmUpPdfReader().catch(() => {});
  }
}
