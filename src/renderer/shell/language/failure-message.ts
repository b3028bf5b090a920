import type { ParseKeys } from 'i18next';
import { parseCodedError } from '../../../shared/coded-errors';
import { i18n } from './i18n';

/**
 * What to tell the user about a failed call: the text of the failure's code, or of `fallbackKey` when it carries none.
 * The main process's own wording is never shown.
 */
export function failureMessage(error: unknown, fallbackKey: ParseKeys): string {
  const text = error instanceof Error ? error.message : typeof error === 'string' ? error : '';
  const failure = parseCodedError(text);
  return failure ? i18n.t(`failure.${failure.code}`, failure.params) : i18n.t(fallbackKey);
}
