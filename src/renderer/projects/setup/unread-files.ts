import type { UnreadFile } from '../../../shared/extraction';
import { i18n } from '../../shell/language/i18n';
import type { ConfirmOptions } from '../../shell/parts/alert-dialog';
import { explainFileFailure, systemFailureKey } from '../file-failure';
import type { SetupState, Source } from './setup-state';

/** None of several files could be read. The message names each, in the user's language. */
export class NothingReadError extends Error {}

/**
 * What tells the user which files are missing from a project, so that nobody takes it for whole; null when none is.
 * Throws when all are.
 */
export function describeUnread(
  unreadFiles: readonly UnreadFile[],
  sources: readonly Source[],
  isPartRead: boolean,
): ConfirmOptions | null {
  if (unreadFiles.length === 0) return null;
  const nameOf = (path: string) => sources.find((source) => source.path === path)?.name ?? path;
  const message = unreadFiles.map(({ path, reason }) => `${nameOf(path)}: ${explainFileFailure(reason)}`).join('\n\n');
  if (!isPartRead) throw new NothingReadError(message);
  const title = i18n.t('ocr.failedCount', { count: unreadFiles.length });
  return { type: 'warning', title, message, confirmText: i18n.t('common.continue'), cancelText: null };
}

/** Why an import has failed. */
export function explainImportFailure(error: unknown): Pick<SetupState, 'error' | 'errorDetail'> {
  const message = error instanceof Error ? error.message : '';
  if (error instanceof NothingReadError) return { error: 'setup.errors.generic', errorDetail: message };
  const key = systemFailureKey(message);
  return { error: key ?? 'setup.errors.generic', errorDetail: key ? '' : explainFileFailure(message) };
}
