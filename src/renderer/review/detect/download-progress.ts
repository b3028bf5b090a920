import { withLatinDigits } from '../../shell/language/format';
import { i18n } from '../../shell/language/i18n';

const megabyte = 1e6;
const gigabyte = 1e9;

/** "376 MB" or "1.24 GB", in the interface's language. */
export function formatSize(bytes: number): string {
  const isLarge = bytes >= gigabyte;
  return new Intl.NumberFormat(withLatinDigits(i18n.language), {
    style: 'unit',
    unit: isLarge ? 'gigabyte' : 'megabyte',
    unitDisplay: 'short',
    minimumFractionDigits: isLarge ? 2 : 0,
    maximumFractionDigits: isLarge ? 2 : 0,
  }).format(isLarge ? bytes / gigabyte : Math.max(0, bytes) / megabyte);
}

/** A number of megabytes without its unit. */
export const formatMegabytes = (bytes: number): string =>
  new Intl.NumberFormat(withLatinDigits(i18n.language), { maximumFractionDigits: 0 }).format(bytes / megabyte);

/** When a download's first bytes were counted, and how many they were. */
export interface DownloadStart {
  readonly startedAt: number;
  readonly startDone: number;
}

/** Whole seconds are too exact: 0 stands for less than a minute, null for not known yet. */
export function minutesLeft(start: DownloadStart | null, now: number, done: number, total: number): number | null {
  if (!start || now - start.startedAt < 5000 || done <= start.startDone || done >= total) return null;
  const seconds = ((total - done) * (now - start.startedAt)) / 1000 / (done - start.startDone);
  return seconds < 60 ? 0 : Math.ceil(seconds / 60);
}
