import type { ParseKeys } from 'i18next';
import { parseCodedError } from '../../../shared/coded-errors';
import { i18n } from './i18n';

/** As the system, the library and our own writing of files say it. */
export const diskFull = /ENOSPC|disk is full/;

/** Says beside what has failed that the disk is full, when that is why. */
export const withCause = (message: string, error: unknown): string =>
  diskFull.test(String(error)) ? `${message} ${i18n.t('models.failedDiskFull')}` : message;

/** A cloud service says with its status what the user can do. */
const refusals: Readonly<Record<string, ParseKeys>> = {
  401: 'failure.API_KEY_REJECTED',
  402: 'failure.AI_NO_CREDIT',
};

/**
 * What to tell the user about a failed call: the text of the failure's code, or of `fallbackKey` when it carries none.
 * The main process's own wording is never shown.
 */
export function failureMessage(error: unknown, fallbackKey: ParseKeys): string {
  const text = error instanceof Error ? error.message : typeof error === 'string' ? error : '';
  const failure = parseCodedError(text);
  if (failure) {
    const { code, params } = failure;
    const refusal = code === 'AI_REQUEST_FAILED' ? refusals[String(params.status)] : undefined;
    return i18n.t(refusal ?? `failure.${code}`, params);
  }
  return i18n.t(diskFull.test(text) ? 'models.failedDiskFull' : fallbackKey);
}
