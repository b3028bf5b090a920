import type { PageReprocessedEvent } from '../../../shared/extraction';
import { builtInOcr, type OcrProvider } from '../../../shared/ocr-providers';
import type { Project, ProjectChapter } from '../../../shared/project';
import { openFlags, type PageViewItem } from '../../shell/viewer/page-view-item';
import type { OcrRunConfig } from './ocr-settings';

/** What the address says about a document that carries its own text. */
export interface TextImport {
  readonly format: string;
  readonly aiEnriched: boolean;
}

/** What the settings dialog is open for. */
export type SettingsPurpose = {
  /** All pages are shown as unread until the choice is made. */
  readonly isRestart?: true;
} & ({ readonly mode: 'start' | 'sample' } | { readonly mode: 'reprocess'; readonly pageNumbers: readonly number[] });

export interface OcrPageState {
  readonly isLoadingProject: boolean;
  readonly isCheckingProvider: boolean;
  readonly project: Project | null;
  readonly pageData: readonly PageViewItem[];
  readonly chapters: readonly ProjectChapter[];
  /** Set for a document that is read without OCR. */
  readonly textImport: TextImport | null;
  /** How far the reading of such a document is, while it runs. */
  readonly textProgress: { readonly done: number; readonly total: number } | null;
  /** The pages are still being made of the documents. */
  readonly isPreparing: boolean;
  readonly isRunning: boolean;
  readonly isComplete: boolean;
  readonly isCancelling: boolean;
  readonly isSampleComplete: boolean;
  readonly sampleRemainingPages: number;
  readonly reprocessingPages: ReadonlySet<number>;
  readonly error: string | null;
  readonly ocrProvider: OcrProvider;
  readonly ocrModel: string;
  readonly targetLanguage: string;
  /** Asked for with the last run. */
  readonly multiLanguage?: OcrRunConfig['multiLanguage'];
  readonly settings: SettingsPurpose | null;
}

export const initialState: OcrPageState = {
  isLoadingProject: true,
  isCheckingProvider: true,
  project: null,
  pageData: [],
  chapters: [],
  textImport: null,
  textProgress: null,
  isPreparing: false,
  isRunning: false,
  isComplete: false,
  isCancelling: false,
  isSampleComplete: false,
  sampleRemainingPages: 0,
  reprocessingPages: new Set(),
  error: null,
  ocrProvider: builtInOcr,
  ocrModel: '',
  targetLanguage: 'auto',
  settings: null,
};

/** The reading of a document's own text has begun. */
export const notBegun = { done: 0, total: 1 };

export const isCompletePage = ({ ocrStatus }: PageViewItem): boolean => ocrStatus === 'complete';

/** What becomes of a page when it is read again. */
export const asReread = ({
  text,
  provider,
  model,
  pageFlags,
  quality,
}: PageReprocessedEvent): Partial<PageViewItem> => ({
  ocrStatus: 'complete',
  ocrError: undefined,
  ocrText: text,
  ocrProvider: provider,
  ocrModel: model,
  ocrFlags: pageFlags,
  ocrQuality: quality,
});

/**
 * Whether the text came from the document itself, and not from page images. Such a document has no OCR, since the text
 * would be lost when that ends early: a review holds only the pages that were read, as soon as there is one. Pages that
 * are read again, or could not be, keep the text they had.
 */
export const hasOwnText = ({ pageData, isComplete }: OcrPageState): boolean =>
  isComplete && !pageData.some((page) => isCompletePage(page) || page.ocrText !== undefined);

/** The pages by their state, and how much of the document is read. */
export function countPages(state: OcrPageState) {
  const { pageData, textProgress } = state;
  const count = (status: PageViewItem['ocrStatus']) => pageData.filter(({ ocrStatus }) => ocrStatus === status).length;
  const completedPages = count('complete');
  const all = pageData.length;
  const isText = hasOwnText(state);
  const { done, total } = textProgress ?? { done: isText ? all : completedPages, total: all };
  return {
    completedPages,
    /** Some pages are read and some are not. */
    isPartial: completedPages > 0 && completedPages < all,
    failedPages: count('error'),
    pendingPages: count('pending'),
    warningPageCount: pageData.filter((page) => openFlags(page).length > 0).length,
    done,
    total,
    progressPercent: total > 0 ? Math.round((done / total) * 100) : isText ? 100 : 0,
  };
}
