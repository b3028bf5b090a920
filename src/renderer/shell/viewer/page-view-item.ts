/*
 * Turns fields of a page that may be absent or empty into values the viewer can use directly.
 */
import type { PageRecord } from '../../../shared/project';

/** One page as the page viewer shows it. */
export type PageViewItem = Pick<PageRecord, 'pageNumber' | 'ocrStatus'> &
  Partial<
    Pick<
      PageRecord,
      | 'sourcePath'
      | 'thumbnailBase64'
      | 'isTitlePage'
      | 'ocrError'
      | 'ocrText'
      | 'ocrProvider'
      | 'ocrModel'
      | 'ocrFlags'
      | 'ocrQuality'
    >
  >;

/**
 * Bare base64 gets a JPEG prefix, a string starting with "data:" passes unchanged, and an empty
 * one becomes undefined.
 */
export const thumbnailSource = ({ thumbnailBase64 }: PageViewItem): string | undefined =>
  thumbnailBase64 && !thumbnailBase64.startsWith('data:')
    ? `data:image/jpeg;base64,${thumbnailBase64}`
    : thumbnailBase64 || undefined;

/**
 * A flag without `dismissed` counts as open.
 */
export const openFlags = ({ ocrFlags = [] }: PageViewItem) => ocrFlags.filter(({ dismissed }) => dismissed !== true);
