import { randomUUID } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Shell, ShellWindow } from '../desktop/shell';
import { t } from '../desktop/texts';
import { windowOrigin } from '../desktop/window-origin';
import { logEvent } from '../shared/logging/log-event';
import type { TraceFiles } from './trace-files';

const longestWaitForPage = 10_000;

/** The one window of the application. */
export class MainWindow {
  readonly #shell: Shell;
  readonly #traces: TraceFiles;
  #window: ShellWindow | null = null;

  constructor(shell: Shell, traces: TraceFiles) {
    this.#shell = shell;
    this.#traces = traces;
  }

  /** Null before it opens and after it was closed. */
  readonly get = (): ShellWindow | null => this.#window;

  /** Opens the window. `drawn` resolves when its first page stands, or is taking too long. */
  async open(): Promise<{ readonly drawn: Promise<unknown> }> {
    this.#traces.lifecycle('window: create');
    const window = await this.#shell.openWindow({
      title: 'Quorvan',
      width: 1600,
      height: 1000,
      url: process.env.QUORVAN_DEV_SERVER_URL || `${windowOrigin}/`,
      background: 'light-dark(#faf9f7, #17181a)',
    });
    this.#window = window;
    window.browserVersion().then(
      (browser) => logEvent('window.opened', { browser }),
      () => {},
    );
    window.on('focus', () => this.#shell.setBadge(0));
    window.on('crashed', () => this.#traces.debug('window: the page crashed'));
    window.on('message', (text = '') => this.#traces.debug('page: ', text.slice(0, 200)));
    window.on('closed', () => {
      this.#traces.debug('window: closed');
      this.#window = null;
    });
    const ready = new Promise<void>((resolve) => {
      window.on('ready', () => {
        this.#traces.lifecycle('window: ready');
        resolve();
      });
    });
    return { drawn: Promise.race([ready, sleep(longestWaitForPage, undefined, { ref: false })]) };
  }

  /** Tells the user of some trouble, once the page has come past its start. Offers to show the data folder. */
  tell(trouble: string): void {
    const requestId = randomUUID();
    this.#shell.onSend(`dialog:confirmResponse:${requestId}`, (wantsFolder) => {
      if (wantsFolder) void this.#shell.openFolder(this.#shell.app.path('userData'));
    });
    this.#window?.send('dialog:confirmRequest', {
      requestId,
      type: 'warning',
      message: trouble,
      confirmText: t('settings.dangerZone.openFolder'),
      cancelText: t('common.continue'),
    });
  }
}
