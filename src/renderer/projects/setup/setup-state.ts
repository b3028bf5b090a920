import type { ParseKeys } from 'i18next';
import type { PageViewItem } from '../../shell/viewer/page-view-item';
import { isTextFormat } from '../file-format';
import type { StagedFile } from './staged-file';

export interface SetupState {
  readonly step: 'upload' | 'staging' | 'preview';
  /** In the order in which they were added. */
  readonly staged: readonly StagedFile[];
  readonly title: string;
  readonly processing: boolean;
  readonly progressText: string;
  /** In pages; where it counts files, `percent` follows their pages too. */
  readonly progress: { readonly current: number; readonly total: number; readonly percent?: number } | null;
  readonly error: ParseKeys | null;
  /** What the main process says about the failure, where that helps. */
  readonly errorDetail: string;

  /* of the preview */
  readonly projectId: string | null;
  /** The files that the project is made of. */
  readonly sources: readonly Source[];
  /** Extension of the first file. */
  readonly format: string;
  readonly pages: readonly PageViewItem[];
  /** How a PDF is read; null for other files. */
  readonly pdfMode: 'digital' | 'scanned' | null;
  readonly pdfDescription: string;
  readonly aiEnriched: boolean;
}

export type Source = Pick<StagedFile, 'name' | 'path'>;

export const idle = { processing: false, progressText: '', progress: null } as const;

export const emptySetup: SetupState = {
  ...idle,
  step: 'upload',
  staged: [],
  title: '',
  error: null,
  errorDetail: '',
  projectId: null,
  sources: [],
  format: '',
  pages: [],
  pdfMode: null,
  pdfDescription: '',
  aiEnriched: false,
};

/** Whether the text is taken from the document itself. */
export const readsText = ({ format, pdfMode }: Pick<SetupState, 'format' | 'pdfMode'>): boolean =>
  pdfMode ? pdfMode === 'digital' : isTextFormat(format);

/** The extraction page, told to read the document's own text where it has one. */
export function extractionRoute(state: SetupState): string {
  const page = `/project/${state.projectId}/ocr`;
  if (!readsText(state)) return page;
  const format = state.format === 'pdf' ? 'pdf-digital' : state.format;
  return `${page}?provider=none&format=${format}${state.aiEnriched ? '&aiEnriched=true' : ''}`;
}
