import type { ParseKeys } from 'i18next';
import { parseCodedError } from '../../shared/coded-errors';
import { diskFull, failureMessage } from '../shell/language/failure-message';
import { i18n } from '../shell/language/i18n';

/** What the system or a reader says about a file, and what to tell the user. The first that fits counts. */
const systemFailures: readonly { readonly test: RegExp; readonly key: ParseKeys }[] = [
  { test: diskFull, key: 'models.failedDiskFull' },
  { test: /ENOENT|no such file/, key: 'setup.errors.fileNotFound' },
  { test: /EACCES|permission denied/, key: 'setup.errors.permissionDenied' },
  { test: /EPERM/, key: 'setup.errors.accessBlocked' },
  { test: /locked with a password/, key: 'setup.errors.locked' },
  { test: /protected against copying/, key: 'setup.errors.protected' },
  { test: /damaged|incomplete|could not be parsed/, key: 'setup.errors.damaged' },
  { test: /older version of Word/, key: 'setup.errors.oldWord' },
  { test: /No text was found/, key: 'setup.errors.empty' },
  { test: /no text file/, key: 'setup.errors.notText' },
  { test: /This is a PDF/, key: 'setup.errors.isPdf' },
  { test: /of another kind/, key: 'setup.errors.otherKind' },
  { test: /ended too early/, key: 'setup.errors.cutShort' },
  { test: /worker timed out/, key: 'setup.errors.tooSlow' },
  { test: /built too deep/, key: 'setup.errors.tooDeep' },
  { test: /image is too large/, key: 'setup.errors.imageTooLarge' },
];

export const systemFailureKey = (reason: string): ParseKeys | undefined =>
  systemFailures.find(({ test }) => test.test(reason))?.key;

/** Why a file could not be read, and what to do. Where no text of the window says it, the main process's words do. */
export function explainFileFailure(reason: string): string {
  const key = systemFailureKey(reason);
  if (key) return i18n.t(key);
  return parseCodedError(reason) ? failureMessage(reason, 'setup.errors.generic') : reason;
}

/** Why a document's text could not be read. Such a document has no pages that would say it. */
export const explainTextFailure = (reason: string): string =>
  parseCodedError(reason)
    ? failureMessage(reason, 'ocr.error.textStartFailed')
    : `${i18n.t('ocr.error.textStartFailed')}. ${explainFileFailure(reason)}`;
