import type { ParseKeys } from 'i18next';
import type { Bridge } from '../../../shared/channels';
import { parseCodedError } from '../../../shared/coded-errors';
import type { OcrCompleteEvent, OcrPageErrorEvent, OcrProgressEvent } from '../../../shared/extraction';
import { normalizeOcrProvider } from '../../../shared/ocr-providers';
import type { ProjectDetails } from '../../../shared/project';
import { defaultVisionModel } from '../../../shared/vision-models';
import { Model } from '../../model';
import { failureMessage } from '../../shell/language/failure-message';
import { i18n } from '../../shell/language/i18n';
import type { PageViewItem } from '../../shell/viewer/page-view-item';
import { explainFileFailure } from '../file-failure';
import { extensionOf, isTextFormat } from '../setup/staged-file';
import { MultiLanguageExtraction } from './multi-language-extraction';
import { OcrLiveStatus } from './ocr-live-status';
import {
  asReread,
  hasOwnText,
  initialState,
  isCompletePage,
  type OcrPageState,
  type SettingsPurpose,
  type TextImport,
} from './ocr-page-state';
import type { OcrRunConfig } from './ocr-settings';
import { ownEvents } from './own-events';
import { RunQuestions } from './run-questions';

const samplePages = 3;
const restartPause = 300;
const notBegun = { done: 0, total: 1 };

const codeOf = (error: unknown) => parseCodedError(String(error))?.code;

/** A document that can't be read has no pages that would say why. */
const textFailure = (reason: string): string =>
  codeOf(reason)
    ? failureMessage(reason, 'ocr.error.textStartFailed')
    : `${i18n.t('ocr.error.textStartFailed')}. ${explainFileFailure(reason)}`;

/** Reads a project's text, from its document or from its pages, and follows what the main process tells of it. */
export class OcrPageModel extends Model<OcrPageState> {
  readonly liveStatus = new OcrLiveStatus();
  readonly multiLanguage: MultiLanguageExtraction;
  readonly questions: RunQuestions;
  readonly #bridge: Pick<Bridge, 'project' | 'config'>;
  readonly #projectId: string;
  #hasTriedText = false;
  #isAsking = false;
  #isRestart = false;
  #isShown = false;
  #nextLook: ReturnType<typeof setTimeout> | undefined;

  constructor(bridge: Pick<Bridge, 'project' | 'config'>, projectId: string, textImport: TextImport | null) {
    super({ ...initialState, textImport });
    this.#bridge = bridge;
    this.#projectId = projectId;
    this.multiLanguage = new MultiLanguageExtraction(bridge, projectId);
    this.questions = new RunQuestions(bridge);
  }

  start(): () => void {
    this.#isShown = true;
    const stops = [...this.#subscribe(), this.multiLanguage.start(), this.liveStatus.end];
    void this.#loadOcrProject();
    void this.#loadProvider();
    return () => {
      this.#isShown = false;
      clearTimeout(this.#nextLook);
      for (const stop of stops) stop();
    };
  }

  readonly clearError = (): void => this.update({ error: null });

  async #loadOcrProject(): Promise<void> {
    try {
      const details = await this.#bridge.project.get(this.#projectId, false);
      if (!this.#isShown) return;
      if (details) this.#open(details);
      else this.update({ error: i18n.t('ocr.projectNotFound') });
    } catch (error) {
      this.#fail(error, 'ocr.error.loadFailed');
    }
    this.update({ isLoadingProject: false });
    if (this.state.pageData.length > 0) await this.#loadThumbnails();
  }

  /** They come last, since those of a long document take a while. */
  async #loadThumbnails(): Promise<void> {
    const details = await this.#bridge.project.get(this.#projectId).catch(() => null);
    const thumbnails = new Map(details?.pages.map((page) => [page.pageNumber, page.thumbnailBase64]));
    this.update({
      pageData: this.state.pageData.map((page) => ({ ...page, thumbnailBase64: thumbnails.get(page.pageNumber) })),
    });
  }

  #open(details: ProjectDetails): void {
    const { project, pages, isPreparing = false } = details;
    this.#show(details);
    this.#recognizeText();
    if (this.state.isPreparing && !isPreparing) {
      this.update({ isPreparing, isRunning: false, textProgress: null });
    }
    if (isPreparing) {
      this.update({ isPreparing, isRunning: true, textProgress: this.state.textProgress ?? notBegun });
      this.#nextLook = setTimeout(() => void this.#loadOcrProject(), 1000); // no event tells of the end
      return;
    }
    const isOcr = pages.some(({ ocrStatus }) => ocrStatus === 'processing');
    if (isOcr || project.status === 'ocr_in_progress') {
      this.update({ isRunning: true, textProgress: isOcr ? null : notBegun });
    }
    if (this.state.isComplete || this.state.isRunning || this.#hasTriedText) return;
    this.#hasTriedText = true;
    const format = extensionOf(project.sourcePath);
    if (pages.length === 0 && !this.state.textImport && isTextFormat(format)) {
      this.update({ textImport: { format, aiEnriched: false } });
    }
    if (this.state.textImport) void this.importText();
    else if (pages.length === 0) this.update({ error: i18n.t('failure.OCR_NO_PAGES') });
  }

  /** Shows what is stored. A page that could not be read again keeps its text there, so the failure is known only here. */
  #show({ project, pages, chapters }: ProjectDetails): void {
    const shown = new Map(this.state.pageData.map((page) => [page.pageNumber, page]));
    const pageData = pages.map((page) => {
      const { thumbnailBase64, ocrStatus, ocrError } = shown.get(page.pageNumber) ?? {};
      const failure = ocrStatus === 'error' && { ocrStatus, ocrError };
      return { ...page, thumbnailBase64, isTitlePage: page.pageNumber === 1, ...failure };
    });
    this.update({ project, pageData, chapters });
  }

  #recognizeText(): void {
    this.update({ isComplete: this.state.pageData.some(isCompletePage) || this.state.chapters.length > 0 });
  }

  /** Shows what is stored once a piece of work has ended, unless the next has begun. */
  async #refresh(): Promise<void> {
    const details = await this.#bridge.project.get(this.#projectId, false).catch(() => null);
    const { isRunning, reprocessingPages } = this.state;
    if (details && !isRunning && reprocessingPages.size === 0 && !this.#isRestart) this.#show(details);
  }

  async #loadProvider(): Promise<void> {
    const { config } = this.#bridge;
    try {
      const ocrProvider = normalizeOcrProvider(await config.get('ocrProvider'));
      const model = ocrProvider === 'ollama' ? await config.get('ollama.model') : 'tesseract';
      this.update({ ocrProvider, ocrModel: typeof model === 'string' && model ? model : defaultVisionModel });
    } catch (error) {
      console.error('Failed to load OCR provider:', error);
    }
    this.update({ isCheckingProvider: false });
  }

  /** Reads the document's own text. It starts by itself once, and waits for no engine. */
  readonly importText = async (): Promise<void> => {
    const { textImport } = this.state;
    if (!textImport) return;
    this.update({ isRunning: true, error: null, textProgress: notBegun });
    try {
      await this.#bridge.project.startParsing(this.#projectId, textImport.format, textImport.aiEnriched);
    } catch (error) {
      const isCutOff = codeOf(error) === 'OCR_NO_PAGES'; // only some of its files are known
      this.update({
        isRunning: false,
        textProgress: null,
        textImport: isCutOff ? null : textImport,
        error: textFailure(error instanceof Error ? error.message : ''),
      });
    }
  };

  readonly openSettings = (settings: SettingsPurpose): void => this.update({ settings });

  /** A restart has shown all pages as unread: without a start they get their text back. */
  readonly closeSettings = async (): Promise<void> => {
    this.update({ settings: null });
    if (!this.#isRestart) return;
    this.#isRestart = false;
    await this.#refresh();
    this.#recognizeText();
  };

  /** Starts what the settings dialog was opened for. It stays open below the question that comes first. */
  readonly handleOCRModalConfirm = async (config: OcrRunConfig): Promise<void> => {
    const { settings } = this.state;
    if (!settings || this.#isAsking) return;
    if (settings.mode === 'reprocess') {
      return this.#isRest(settings.pageNumbers)
        ? this.#executeOCRWithConfig(config, {})
        : this.#handleReprocessModalConfirm(settings.pageNumbers, config);
    }
    this.#isAsking = true;
    const replaceChapters = await this.questions.askAboutSections(this.#projectId);
    this.#isAsking = false;
    if (replaceChapters === null) return;
    void this.questions.askAboutNotices(); // the run doesn't wait for that
    const pageLimit = settings.mode === 'sample' ? samplePages : undefined;
    await this.#executeOCRWithConfig(config, { pageLimit, replaceChapters });
  };

  /** Reads what a sample has left, in the same way. */
  readonly continueOCR = (): Promise<void> => {
    const { ocrProvider: provider, ocrModel: model, targetLanguage, multiLanguage } = this.state;
    return this.#executeOCRWithConfig(
      { provider, model, targetLanguage, multiLanguage },
      {},
      'ocr.error.continueFailed',
    );
  };

  readonly cancelOCR = async (): Promise<void> => {
    if (this.state.isPreparing) return;
    this.update({ isCancelling: true });
    try {
      await this.#bridge.project.cancelOCR(this.#projectId);
      if (this.state.textProgress) return; // what is read so far may be a whole text: an event tells
      this.update({ isRunning: false });
    } catch (error) {
      this.#fail(error, 'ocr.error.cancelFailed');
    }
    this.update({ isCancelling: false });
  };

  readonly restartOCR = async (): Promise<void> => {
    if (hasOwnText(this.state)) return;
    if (this.state.isRunning) {
      await this.#bridge.project.cancelOCR(this.#projectId).catch(() => {});
      await new Promise((resolve) => setTimeout(resolve, restartPause));
    }
    this.#isRestart = true;
    const unread = { ocrStatus: 'pending', ocrText: undefined, ocrError: undefined } as const;
    const pageData = this.state.pageData.map((page) => ({ ...page, ...unread }));
    const settings = { mode: 'start' } as const;
    this.update({ pageData, chapters: [], isComplete: false, isRunning: false, error: null, settings });
  };

  /** Reads all pages again that failed or were left. */
  readonly resumeOCR = (): void => {
    const left = this.state.pageData.filter(({ ocrStatus }) => ocrStatus === 'pending' || ocrStatus === 'error');
    this.handleReprocessSelected(left.map(({ pageNumber }) => pageNumber));
  };

  readonly handleReprocessSelected = (pages: readonly number[]): void => {
    if (pages.length === 0 || hasOwnText(this.state)) return;
    this.openSettings({ mode: 'reprocess', pageNumbers: pages.toSorted((a, b) => a - b) });
  };

  readonly dismissPageFlag = (pageNumber: number, flagType: string): void => {
    const dismiss = ({ ocrFlags = [] }: PageViewItem) => ({
      ocrFlags: ocrFlags.map((flag) =>
        flagType === '__all__' || flag.type === flagType ? { ...flag, dismissed: true } : flag,
      ),
    });
    this.#changePage(pageNumber, dismiss);
    this.#bridge.project
      .dismissPageFlag(this.#projectId, pageNumber, flagType)
      .catch((error) => console.error('Failed to dismiss page flag:', error));
  };

  /**
   * Reads pages, and makes the further languages when all were read, also when the user has left the page by then. Events
   * tell how that ends; the call is answered after the last of them.
   */
  async #executeOCRWithConfig(
    { provider, model, targetLanguage, multiLanguage }: OcrRunConfig,
    options: { readonly pageLimit?: number; readonly replaceChapters?: boolean },
    fallback: ParseKeys = 'ocr.error.startFailed',
  ): Promise<void> {
    const { project, config: settings } = this.#bridge;
    const { ocrProvider, ocrModel } = this.state;
    let hasReadAll = false;
    const stop = project.onOCRComplete(ownEvents(this.#projectId)(() => (hasReadAll = true)));
    this.#isRestart = false;
    this.update({ ocrProvider: provider, ocrModel: model, targetLanguage, multiLanguage });
    this.update({ isRunning: true, error: null, isSampleComplete: false, settings: null, textProgress: null });
    try {
      await project.startOCR(this.#projectId, targetLanguage, provider, { model, ...options });
      await settings.set('ocrProvider', provider);
      if (provider === 'ollama') await settings.set('ollama.model', model);
    } catch (error) {
      this.update({ ocrProvider, ocrModel, isRunning: codeOf(error) === 'OCR_ALREADY_RUNNING' });
      this.#fail(error, fallback);
      return;
    } finally {
      stop();
    }
    if (hasReadAll && multiLanguage) await this.#executeMultiLanguageExtraction(multiLanguage);
  }

  /** What a run would read: it also tells the time that is left, and completes the project. */
  #isRest(pageNumbers: readonly number[]): boolean {
    const unread = this.state.pageData.filter((page) => !isCompletePage(page));
    return unread.length === pageNumbers.length && unread.every(({ pageNumber }) => pageNumbers.includes(pageNumber));
  }

  async #handleReprocessModalConfirm(
    pageNumbers: readonly number[],
    { provider, model, targetLanguage }: OcrRunConfig,
  ): Promise<void> {
    const { reprocessPage, reprocessPages } = this.#bridge.project;
    const options = { provider, model, targetLanguage };
    const isOne = pageNumbers.length === 1;
    this.update({ settings: null, error: null, reprocessingPages: new Set(pageNumbers) });
    for (const pageNumber of pageNumbers) this.#changePage(pageNumber, () => ({ ocrStatus: 'processing' }));
    try {
      if (isOne) await reprocessPage(this.#projectId, pageNumbers[0]!, options);
      else await reprocessPages(this.#projectId, pageNumbers, options);
    } catch (error) {
      this.#fail(error, isOne ? 'ocr.error.reprocessFailed' : 'ocr.error.reprocessManyFailed');
      if (codeOf(error) !== 'OCR_BATCH_RUNNING') {
        const ocrError = error instanceof Error ? error.message : String(error);
        for (const pageNumber of this.state.reprocessingPages) this.#failPage({ pageNumber, error: ocrError });
      }
    }
    this.update({ reprocessingPages: new Set() });
    await this.#refresh();
    this.#recognizeText();
  }

  async #executeMultiLanguageExtraction({
    targetLanguages,
    extractionMode,
  }: NonNullable<OcrRunConfig['multiLanguage']>): Promise<void> {
    const stored = await this.#bridge.project.get(this.#projectId, false).catch(() => null);
    const language = stored?.project.language ?? 'auto'; // the run may have found it
    try {
      await this.multiLanguage.extract(language, targetLanguages, extractionMode, this.state.pageData.length);
    } catch (error) {
      this.#fail(error, 'ocr.error.multiLangFailed');
    }
  }

  #subscribe(): (() => void)[] {
    const { project } = this.#bridge;
    const { liveStatus } = this;
    const own = ownEvents(this.#projectId);
    const end = (change: Partial<OcrPageState>) => {
      liveStatus.end();
      this.update({ isRunning: false, isCancelling: false, textProgress: null, ...change });
      return this.#refresh();
    };
    /** The reading of single pages again, which was under way when this page was opened. */
    const endReread = () => void end({}).then(() => this.#recognizeText());
    const hasText = () => this.state.pageData.some(isCompletePage);
    const tell = (error: string) =>
      this.state.textProgress ? textFailure(error) : failureMessage(error, 'ocr.error.runFailed');
    const complete = ({ notEnriched }: OcrCompleteEvent) => {
      const error = `${i18n.t('setup.aiEnriched.label')}: ${i18n.t('failure.OCR_OLLAMA_PREFLIGHT')}`;
      void end({ isComplete: true, isSampleComplete: false, ...(notEnriched && { error }) });
    };
    return [
      project.onOCRConnecting(own(() => liveStatus.setConnecting())),
      project.onOCRPageStart(own(({ pageNumber, isWarmup }) => liveStatus.setPageStart(pageNumber, isWarmup))),
      project.onOCRTextDelta(own(({ text }) => liveStatus.stream(text))),
      project.onOCRProgress(own((event) => this.#progress(event))),
      project.onPreprocessProgress(
        own(({ current: done, total }) => this.state.isPreparing && this.update({ textProgress: { done, total } })),
      ),
      project.onOCRComplete(own(complete)),
      project.onOCRSampleComplete(
        own((event) => end({ isSampleComplete: true, sampleRemainingPages: event.remainingPages })),
      ),
      project.onOCRError(own(({ error }) => end({ error: tell(error), isComplete: hasText() }))),
      project.onOCRCancelled(own(() => end({ isComplete: hasText() }))),
      project.onOCRPageError(own((event) => this.#failPage(event))),
      project.onBatchPageError(own((event) => this.#failPage(event))),
      project.onPageReprocessed(
        own((event) => {
          this.#endReprocessing(event.pageNumber, asReread(event));
          endReread();
        }),
      ),
      project.onBatchPageReprocessed(own((event) => this.#endReprocessing(event.pageNumber, asReread(event)))),
      project.onBatchReprocessComplete(own(endReread)),
    ];
  }

  #progress(event: OcrProgressEvent): void {
    const { pageNumber, text, pageFlags, quality, elapsedMs, processedPages, totalPages } = event;
    if (elapsedMs === undefined) {
      // Only OCR tells its time: this is a text that is read directly.
      this.update({ textProgress: { done: processedPages, total: totalPages } });
      return;
    }
    this.update({ textProgress: null });
    this.liveStatus.updateFromProgress(event);
    this.#changePage(pageNumber, () => ({
      ocrStatus: 'complete',
      ocrError: undefined,
      ocrText: text,
      ocrFlags: pageFlags,
      ocrQuality: quality,
    }));
  }

  #failPage({ pageNumber, error }: Omit<OcrPageErrorEvent, 'projectId'>): void {
    this.#endReprocessing(pageNumber, { ocrStatus: 'error', ocrError: error });
  }

  #endReprocessing(pageNumber: number, change: Partial<PageViewItem>): void {
    this.#changePage(pageNumber, () => change);
    const left = [...this.state.reprocessingPages].filter((number) => number !== pageNumber);
    this.update({ reprocessingPages: new Set(left) });
  }

  #changePage(pageNumber: number, change: (page: PageViewItem) => Partial<PageViewItem>): void {
    const pageData = this.state.pageData.map((page) =>
      page.pageNumber === pageNumber ? { ...page, ...change(page) } : page,
    );
    this.update({ pageData });
  }

  #fail(error: unknown, fallback: ParseKeys): void {
    this.update({ error: failureMessage(error, fallback) });
  }
}
