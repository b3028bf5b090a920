/*
 * Opens the main window, ties its events to the trace files and the badge, and can later put a
 * warning into its page. The start awaits `openMainWindow` for the window itself and then `drawn`
 * before it opens the library, so a page that never reports itself ready delays the start but
 * can't stop it.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Shell } from '../desktop/shell';
import { t } from '../desktop/texts';
import { windowOrigin } from '../desktop/window-origin';
import { logEvent } from '../shared/logging/log-event';
import type { TraceFiles } from './trace-files';

/**
 * In milliseconds.
 */
const longestWaitForPage = 10_000;

/** Opens the window. `drawn` resolves when its first page stands, or is taking too long. */
export async function openMainWindow(shell: Shell, traces: TraceFiles): Promise<{ readonly drawn: Promise<unknown> }> {
  traces.lifecycle('window: create');
  const window = await shell.openWindow({
    title: 'Quorvan',
    width: 1600,
    height: 1000,
    url: process.env.QUORVAN_DEV_SERVER_URL || `${windowOrigin}/`,
    background: 'light-dark(#faf9f7, #17181a)',
  });
  // Not awaited, as only a log entry depends on it. The empty handler keeps a failure from
  // counting as an unhandled rejection.
  window.browserVersion().then(
    (browser) => logEvent('window.opened', { browser }),
    () => {},
  );
  // Takes back the badge that completed work has set.
  window.on('focus', () => shell.setBadge(0));
  window.on('crashed', () => traces.debug('window: the page crashed'));
  window.on('message', (text = '') => traces.debug('page: ', text.slice(0, 200)));
  window.on('closed', () => traces.debug('window: closed'));
  const ready = new Promise<void>((resolve) => {
    window.on('ready', () => {
      traces.lifecycle('window: ready');
      resolve();
    });
  });
  // With `ref: false` the timer doesn't keep the process alive by itself.
  return { drawn: Promise.race([ready, sleep(longestWaitForPage, undefined, { ref: false })]) };
}

/** Tells the user of some trouble, once the page has come past its start. Offers to show the data folder. */
export function tellTrouble(shell: Shell, trouble: string): void {
  const requestId = randomUUID();
  // Listens before the request goes out, so that no answer can come too early. The id ties the
  // answer to this request.
  shell.onSend(`dialog:confirmResponse:${requestId}`, (wantsFolder) => {
    if (wantsFolder) void shell.openFolder(shell.app.path('userData'));
  });
  shell.send('dialog:confirmRequest', {
    requestId,
    type: 'warning',
    message: trouble,
    confirmText: t('settings.dangerZone.openFolder'),
    cancelText: t('common.continue'),
  });
}
