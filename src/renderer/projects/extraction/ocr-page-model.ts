/*
 * Holds the state of the page on which a project's text is read, and starts, cancels, restarts and
 * repeats that reading. `start` begins following events and loads project and provider side by
 * side; loaded details go through `#open`, which waits for pages still being prepared, marks a run
 * as under way, or begins an import of the document's own text. User actions first put a purpose
 * into `settings`, and `confirmSettings` turns it into a call of `runOcr` or `reprocess`, which
 * get this model to work on. State is replaced through `set`, not changed in place, and is read
 * again after an await where it may have moved on.
 */
import type { ParseKeys } from 'i18next';
import type { Bridge } from '../../../shared/channels';
import { builtInOcr, normalizeOcrProvider } from '../../../shared/ocr-providers';
import type { ProjectDetails } from '../../../shared/project';
import { defaultVisionModel } from '../../../shared/vision-models';
import { Model } from '../../model';
import { failureMessage } from '../../shell/language/failure-message';
import { i18n } from '../../shell/language/i18n';
import type { PageViewItem } from '../../shell/viewer/page-view-item';
import { extensionOf, isTextFormat } from '../file-format';
import { followOcr } from './follow-ocr';
import { MultiLanguageExtraction } from './multi-language-extraction';
import { OcrLiveStatus } from './ocr-live-status';
import {
  hasOwnText,
  initialState,
  isCompletePage,
  notBegun,
  type OcrPageState,
  type SettingsPurpose,
  type TextImport,
} from './ocr-page-state';
import type { OcrRunConfig } from './ocr-settings';
import { importText, reprocess, runOcr } from './read-text';
import { RunQuestions } from './run-questions';

const samplePages = 3;
/**
 * Milliseconds between cancelling a run and showing its pages as unread in `restartOCR`.
 */
const restartPause = 300;

/** The page on which a project's text is read, from its document or from its pages. */
export class OcrPageModel extends Model<OcrPageState> {
  readonly liveStatus = new OcrLiveStatus();
  readonly multiLanguage: MultiLanguageExtraction;
  readonly questions: RunQuestions;
  /**
   * Set before the first attempt and not reset, so a later `#open` on the same model neither
   * imports again nor reports missing pages again.
   */
  #hasTriedText = false;
  /**
   * True while the question about sections is open, so that confirming the dialog below it again
   * does not begin a second run.
   */
  #isAsking = false;
  /**
   * Lets a load that ends after the stop function be dropped; otherwise `#open` could set a new
   * timer after the old one was cleared.
   */
  #isShown = false;
  #nextLook: ReturnType<typeof setTimeout> | undefined;

  constructor(
    readonly bridge: Pick<Bridge, 'project' | 'config'>,
    readonly projectId: string,
    textImport: TextImport | null,
  ) {
    super({ ...initialState, textImport });
    this.multiLanguage = new MultiLanguageExtraction(bridge, projectId);
    this.questions = new RunQuestions(bridge);
  }

  start(): () => void {
    this.#isShown = true;
    // Following begins before the two loads, which are not awaited, so that it is in place while
    // they are under way.
    const stops = [...followOcr(this), this.multiLanguage.start(), this.liveStatus.end];
    void this.#loadOcrProject();
    void this.#loadProvider();
    return () => {
      this.#isShown = false;
      clearTimeout(this.#nextLook);
      for (const stop of stops) stop();
    };
  }

  /**
   * An arrow field keeps `this` bound and lets the helpers that receive the model change its
   * state.
   */
  readonly set = (change: Partial<OcrPageState>): void => this.update(change);

  fail(error: unknown, fallback: ParseKeys): void {
    this.set({ error: failureMessage(error, fallback) });
  }

  readonly clearError = (): void => this.set({ error: null });

  changePage(pageNumber: number, change: Partial<PageViewItem>): void {
    this.set({
      pageData: this.state.pageData.map((page) => (page.pageNumber === pageNumber ? { ...page, ...change } : page)),
    });
  }

  /** A page was read again, or could not be. */
  endReprocessing(pageNumber: number, change: Partial<PageViewItem>): void {
    this.changePage(pageNumber, change);
    const left = [...this.state.reprocessingPages].filter((number) => number !== pageNumber);
    // A new set is needed, since the first one belongs to the shared `initialState`.
    this.set({ reprocessingPages: new Set(left) });
  }

  async #loadOcrProject(): Promise<void> {
    try {
      // This call goes without thumbnails; `#loadThumbnails` fetches them with the fuller one.
      const details = await this.bridge.project.get(this.projectId, false);
      if (!this.#isShown) return;
      if (details) this.#open(details);
      else this.set({ error: i18n.t('ocr.projectNotFound') });
    } catch (error) {
      this.fail(error, 'ocr.error.loadFailed');
    }
    // Reached after success, a missing project and a failure alike, but not once the page has been
    // left.
    this.set({ isLoadingProject: false });
    if (this.state.pageData.length > 0) await this.#loadThumbnails();
  }

  /** They come last, since those of a long document take a while. */
  async #loadThumbnails(): Promise<void> {
    // A failed call gives an empty map: the pages then go without thumbnails, and no error is
    // shown.
    const details = await this.bridge.project.get(this.projectId).catch(() => null);
    const thumbnails = new Map(details?.pages.map((page) => [page.pageNumber, page.thumbnailBase64]));
    // Maps the pages in the state, not the fetched ones, so OCR results that came in during the
    // wait are kept.
    this.set({
      pageData: this.state.pageData.map((page) => ({ ...page, thumbnailBase64: thumbnails.get(page.pageNumber) })),
    });
  }

  #open(details: ProjectDetails): void {
    const { project, pages, isPreparing = false } = details;
    this.#show(details);
    // Must come before the check of `isComplete` below, which decides whether an import is still
    // needed.
    this.#recognizeText();
    // Preparation has just ended. The running state it had set is cleared here, or the check below
    // would take it for a run and skip the import.
    if (this.state.isPreparing && !isPreparing) {
      this.set({ isPreparing, isRunning: false, textProgress: null });
    }
    if (isPreparing) {
      // Progress already known is kept, so that each look does not throw the bar back to 0 of 1.
      this.set({ isPreparing, isRunning: true, textProgress: this.state.textProgress ?? notBegun });
      this.#nextLook = setTimeout(() => void this.#loadOcrProject(), 1000); // no event tells of the end
      return;
    }
    // With a page in work, progress is counted from the pages, so `textProgress` is null. With
    // only the project's status to go by, it starts as 0 of 1.
    const isOcr = pages.some(({ ocrStatus }) => ocrStatus === 'processing');
    if (isOcr || project.status === 'ocr_in_progress') {
      this.set({ isRunning: true, textProgress: isOcr ? null : notBegun });
    }
    if (this.state.isComplete || this.state.isRunning || this.#hasTriedText) return;
    this.#hasTriedText = true;
    // An import given to the constructor comes first; otherwise the file's extension decides. A
    // project that has pages but no import starts nothing and waits for the user.
    const format = extensionOf(project.sourcePath);
    if (pages.length === 0 && !this.state.textImport && isTextFormat(format)) {
      this.set({ textImport: { format, aiEnriched: false } });
    }
    if (this.state.textImport) void importText(this);
    else if (pages.length === 0) this.set({ error: i18n.t('failure.OCR_NO_PAGES') });
  }

  /** Shows what is stored. A page that could not be read again keeps its text there, so the failure is known only here. */
  #show({ project, pages, chapters }: ProjectDetails): void {
    // Thumbnails are carried over from the shown pages, since these details may lack them. A shown
    // failure is spread last and wins: a page stored as "complete" but shown as "error" stays
    // "error".
    const shown = new Map(this.state.pageData.map((page) => [page.pageNumber, page]));
    const pageData = pages.map((page) => {
      const { thumbnailBase64, ocrStatus, ocrError } = shown.get(page.pageNumber) ?? {};
      const failure = ocrStatus === 'error' && { ocrStatus, ocrError };
      return { ...page, thumbnailBase64, isTitlePage: page.pageNumber === 1, ...failure };
    });
    this.set({ project, pageData, chapters });
  }

  #recognizeText(): void {
    // One complete page is enough, even out of ten. Chapters without such a page count too, which
    // is how a document with its own text is recognized.
    this.set({ isComplete: this.state.pageData.some(isCompletePage) || this.state.chapters.length > 0 });
  }

  /** Shows what is stored once a piece of work has ended, unless the next has begun. */
  async refresh(): Promise<void> {
    const details = await this.bridge.project.get(this.projectId, false).catch(() => null);
    // Read after the await, so that work begun meanwhile is noticed. During a restart the stored
    // pages still have their old text and would undo the unread view.
    const { isRunning, reprocessingPages, settings } = this.state;
    if (!details || isRunning || reprocessingPages.size > 0 || settings?.isRestart) return;
    // On a full disk, the pages of a run that has failed stay as "processing".
    const pages = details.pages.map((page) =>
      page.ocrStatus === 'processing' ? { ...page, ocrStatus: 'pending' as const } : page,
    );
    this.#show({ ...details, pages });
  }

  /** The same where the whole text may have come or gone with a page. */
  async refreshText(): Promise<void> {
    await this.refresh();
    this.#recognizeText();
  }

  async #loadProvider(): Promise<void> {
    const { config } = this.bridge;
    try {
      const ocrProvider = normalizeOcrProvider(await config.get('ocrProvider'));
      // Only Ollama has a configured model; otherwise the engine's own id stands in its place. An
      // empty or non-string value becomes the default vision model. If reading fails, the initial
      // provider stays.
      const model = ocrProvider === 'ollama' ? await config.get('ollama.model') : builtInOcr;
      this.set({ ocrProvider, ocrModel: typeof model === 'string' && model ? model : defaultVisionModel });
    } catch (error) {
      console.error('Failed to load OCR provider:', error);
    }
    this.set({ isCheckingProvider: false });
  }

  readonly openSettings = (settings: SettingsPurpose): void => this.set({ settings });

  /** A restart has shown all pages as unread: without a start they get their text back. */
  readonly closeSettings = async (): Promise<void> => {
    // The purpose is remembered, then cleared before refreshing, because `refresh` returns early
    // while a restart is still set.
    const { settings } = this.state;
    this.set({ settings: null });
    if (settings?.isRestart) await this.refreshText();
  };

  /** Starts what the settings dialog was opened for. It stays open below the question that comes first. */
  readonly confirmSettings = async (config: OcrRunConfig): Promise<void> => {
    const { settings } = this.state;
    if (!settings || this.#isAsking) return;
    // If the chosen pages are exactly the unread ones, a full run does the work; any other
    // selection is read page by page through `reprocess`.
    if (settings.mode === 'reprocess') {
      return this.#isRest(settings.pageNumbers) ? runOcr(this, config) : reprocess(this, settings.pageNumbers, config);
    }
    this.#isAsking = true;
    const replaceChapters = await this.questions.askAboutSections(this.projectId);
    this.#isAsking = false;
    // Null ends here with the dialog still open, whereas false is an answer and goes on to the
    // run.
    if (replaceChapters === null) return;
    void this.questions.askAboutNotices(); // the run doesn't wait for that
    const pageLimit = settings.mode === 'sample' ? samplePages : undefined;
    await runOcr(this, config, { pageLimit, replaceChapters });
  };

  /** Reads what a sample has left, in the same way. */
  readonly continueOCR = (): Promise<void> => {
    // Takes provider, model and languages from the state and sets no page limit, so the run is not
    // cut at three pages again.
    const { ocrProvider: provider, ocrModel: model, targetLanguage, multiLanguage } = this.state;
    return runOcr(this, { provider, model, targetLanguage, multiLanguage }, {}, 'ocr.error.continueFailed');
  };

  readonly cancelOCR = async (): Promise<void> => {
    if (this.state.isPreparing) return;
    this.set({ isCancelling: true });
    try {
      await this.bridge.project.cancelOCR(this.projectId);
      // Returning here leaves `isRunning` and `isCancelling` set until the event arrives. After a
      // failed cancel only `isCancelling` is cleared, as the run may go on.
      if (this.state.textProgress) return; // what is read so far may be a whole text: an event tells
      this.set({ isRunning: false });
    } catch (error) {
      this.fail(error, 'ocr.error.cancelFailed');
    }
    this.set({ isCancelling: false });
  };

  readonly restartOCR = async (): Promise<void> => {
    // A document with its own text is refused, since OCR could lose that text.
    if (hasOwnText(this.state)) return;
    if (this.state.isRunning) {
      await this.bridge.project.cancelOCR(this.projectId).catch(() => {});
      await new Promise((resolve) => setTimeout(resolve, restartPause));
    }
    // The undefined values are written out so that the spread overwrites the old text and error.
    // Only the view changes here; the stored pages stay, and `closeSettings` can bring them back.
    const unread = { ocrStatus: 'pending', ocrText: undefined, ocrError: undefined } as const;
    const pageData = this.state.pageData.map((page) => ({ ...page, ...unread }));
    const settings = { mode: 'start', isRestart: true } as const;
    this.set({ pageData, chapters: [], isComplete: false, isRunning: false, error: null, settings });
  };

  /** Reads all pages again that failed or were left. */
  readonly resumeOCR = (): void => {
    // With the states complete, error, pending, complete, this gives pages 2 and 3. As they are
    // all that is unread, confirming leads to a full run.
    const left = this.state.pageData.filter(({ ocrStatus }) => ocrStatus === 'pending' || ocrStatus === 'error');
    this.askToReprocess(left.map(({ pageNumber }) => pageNumber));
  };

  readonly askToReprocess = (pages: readonly number[]): void => {
    if (pages.length === 0 || hasOwnText(this.state)) return;
    // Sorts a copy by number; the default order would put 10 before 9.
    this.openSettings({ mode: 'reprocess', pageNumbers: pages.toSorted((a, b) => a - b) });
  };

  readonly dismissPageFlag = (pageNumber: number, flagType: string): void => {
    const { ocrFlags = [] } = this.state.pageData.find((page) => page.pageNumber === pageNumber) ?? {};
    const dismissed = ocrFlags.map((flag) =>
      flagType === '__all__' || flag.type === flagType ? { ...flag, dismissed: true } : flag,
    );
    // Shown as dismissed at once. If storing it fails, that is only logged and the view stays as
    // it is.
    this.changePage(pageNumber, { ocrFlags: dismissed });
    this.bridge.project
      .dismissPageFlag(this.projectId, pageNumber, flagType)
      .catch((error) => console.error('Failed to dismiss page flag:', error));
  };

  /** What a run would read: it also tells the time that is left, and completes the project. */
  #isRest(pageNumbers: readonly number[]): boolean {
    // Equal counts plus inclusion mean equal sets, given no duplicates. With pages 2 and 5 unread,
    // [2, 5] passes, while [2] and [1, 2, 5] do not.
    const unread = this.state.pageData.filter((page) => !isCompletePage(page));
    return unread.length === pageNumbers.length && unread.every(({ pageNumber }) => pageNumbers.includes(pageNumber));
  }
}
