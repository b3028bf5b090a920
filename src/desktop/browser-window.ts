import { readFileSync } from 'node:fs';
import type { Theme } from '../shared/app';
import type { EventChannel, EventPayload } from '../shared/channels';
import { logEvent } from '../shared/logging/log-event';
import { distFile } from './folders';
import type { LaunchedBrowser } from './launch-browser';
import type { Report } from './page/relay';
import { PageMessages } from './page-messages';
import { answerPageRequests } from './page-requests';
import { RelayCalls, relayWorld } from './relay-calls';
import type { Shell, ShellWindow, WindowEvent } from './shell';
import { fatalPage } from './start-page';
import { encode } from './wire';

/** What the window needs of the shell. */
export interface WindowServices {
  readonly serve: Parameters<Shell['serve']>[0];
  readonly answer: (sender: ShellWindow, channel: string, args: readonly unknown[]) => Promise<unknown>;
  readonly receive: (channel: string, payload: unknown) => void;
  readonly grantPaths: Parameters<Shell['onNativePaths']>[0];
  readonly systemIsDark: (dark: boolean) => void;
}

const script = (name: string) => readFileSync(distFile(name), 'utf8');

/** A browser that is ended from outside opens again, but not twice within this time. */
const leastLifeMs = 60_000;

/** How long a click of the user counts: a long review may have to be frozen before its text leaves. */
const clickLifeMs = 30_000;

/** The application's window. It is gone when its user or the application has closed it. */
export class BrowserWindow implements ShellWindow {
  /** Speaks to the page of the present browser. */
  relay!: RelayCalls;
  #browser!: LaunchedBrowser;
  readonly #launch: () => Promise<LaunchedBrowser>;
  readonly #services: WindowServices;
  readonly #url: string;
  readonly #messages: PageMessages;
  readonly #listeners = new Map<WindowEvent, ((message?: string) => void)[]>();
  #theme: Theme;
  #isFocused = false;
  #isClosing = false;
  #isDestroyed = false;
  #hasFailed = false;
  #lastKilled = Number.NEGATIVE_INFINITY;
  #lastClick = Number.NEGATIVE_INFINITY;

  constructor(launch: () => Promise<LaunchedBrowser>, url: string, theme: Theme, services: WindowServices) {
    this.#launch = launch;
    this.#url = url;
    this.#theme = theme;
    this.#services = services;
    this.#messages = new PageMessages(this, services);
  }

  /** Resolves when the page begins to load. */
  async open(): Promise<void> {
    this.#browser = await this.#launch();
    this.relay = new RelayCalls(this.#browser.page, this.#browser.target);
    await this.#load();
    void this.#browser.ended.then((code) => this.#onEnded(code));
  }

  async #onEnded(code: number | null): Promise<void> {
    const wasKilled = !this.#isClosing && code !== 0;
    if (wasKilled) logEvent('window.killed', { code });
    const isFirst = performance.now() - this.#lastKilled > leastLifeMs;
    this.#lastKilled = performance.now();
    try {
      if (wasKilled && isFirst) return await this.open();
    } catch {
      // There is no window then.
    }
    this.#isDestroyed = true;
    this.#emit('closed', wasKilled ? 'killed' : undefined);
  }

  async #load(): Promise<void> {
    const { page, browser, target } = this.#browser;
    const { origin } = new URL(this.#url);
    page.on('Runtime.bindingCalled', ({ name, payload }) => {
      if (name === 'quorvanRequest') this.#messages.take(payload);
      else void this.#onReport(JSON.parse(payload));
    });
    let isOwnPage = false; // at first an empty page holds its place
    page.on('Page.loadEventFired', () => isOwnPage && this.#emit('ready'));
    page.on('Page.windowOpen', ({ url }) => {
      if (!url.startsWith(`${origin}/`)) this.#leave(url);
    });
    page.on('Page.frameNavigated', ({ frame }) => {
      // Empty pages and pages made by a script come without a request that could be refused.
      if (frame.parentId) return;
      this.#messages.forgetPieces();
      if (frame.url.startsWith(`${origin}/`)) isOwnPage = true;
      else if (isOwnPage && !this.#hasFailed) this.#navigate(this.#url);
    });
    page.on('Runtime.consoleAPICalled', ({ args }) => {
      this.#emit('message', args.map(({ value, description }) => value ?? description).join(' '));
    });
    page.on('Runtime.exceptionThrown', ({ exceptionDetails: { text, exception } }) => {
      this.#emit('message', exception?.description ?? text);
    });
    page.on('Inspector.targetCrashed', () => {
      this.#emit('crashed');
      this.#navigate(this.#url);
    });
    browser.on('Target.targetDestroyed', ({ targetId }) => {
      if (targetId !== target) return;
      this.#isClosing = true;
      browser.call('Browser.close').catch(() => {});
    });
    await Promise.all([
      page.call('Page.enable'),
      page.call('Runtime.enable'),
      page.call('DOM.enable'),
      page.call('Runtime.addBinding', { name: 'quorvanRequest', executionContextName: relayWorld }),
      page.call('Runtime.addBinding', { name: 'quorvanReport', executionContextName: relayWorld }),
      page.call('Page.addScriptToEvaluateOnNewDocument', { source: script('relay.js'), worldName: relayWorld }),
      page.call('Page.addScriptToEvaluateOnNewDocument', { source: script('bridge.js') }),
      answerPageRequests(page, {
        origin,
        mainFrame: target,
        serve: this.#services.serve,
        answerParts: this.#messages.answerParts,
        leave: (url) => (this.#hasFailed ? this.close() : this.#leave(url)),
      }),
      browser.call('Browser.setDownloadBehavior', { behavior: 'deny' }),
      this.applyTheme(this.#theme),
    ]);
    const permission = { name: 'notifications' };
    browser.call('Browser.setPermission', { permission, setting: 'granted', origin }).catch(() => {}); // then none show
    await page.call('Page.navigate', { url: this.#url });
  }

  async browserVersion(): Promise<string> {
    const { product } = await this.#browser.browser.call('Browser.getVersion');
    return product.replace(/^.*\//, '');
  }

  send<C extends EventChannel>(channel: C, payload: EventPayload<C>): void {
    this.relay.call('receive', encode({ channel, payload })).catch(() => {});
  }

  async #onReport(report: Report) {
    if ('dark' in report) this.#services.systemIsDark(report.dark);
    else if ('noticeClicked' in report) this.focus();
    else if ('clicked' in report) this.#lastClick = performance.now();
    else if ('focused' in report) {
      const gained = report.focused && !this.#isFocused;
      this.#isFocused = report.focused;
      if (gained) this.#emit('focus');
    } else await this.#grantFiles(report.files);
  }

  /** The page learns of the files it was given once the main process knows where they are. */
  async #grantFiles(id: number) {
    try {
      const paths = await this.relay.pathsFrom('heldFiles', id);
      const known = paths.filter(Boolean);
      if (known.length) await this.#services.grantPaths(known);
      await this.relay.call('release', id, paths);
    } catch (error) {
      if (!this.#isDestroyed) console.error('Files given to the window did not arrive:', error);
    }
  }

  /** A page that leads elsewhere is answered like one that asks for it. */
  #leave(url: string) {
    this.#services.answer(this, 'shell:openExternal', [url]).catch(() => {});
  }

  #navigate(url: string) {
    this.#browser.page.call('Page.navigate', { url }).catch(() => {});
  }

  async applyTheme(theme: Theme): Promise<void> {
    this.#theme = theme;
    const value = theme === 'system' ? '' : theme;
    await this.#browser.page.call('Emulation.setEmulatedMedia', {
      features: [{ name: 'prefers-color-scheme', value }],
    });
  }

  takeClick(): boolean {
    const isNew = performance.now() - this.#lastClick < clickLifeMs;
    this.#lastClick = Number.NEGATIVE_INFINITY;
    return isNew;
  }

  /** The page may only copy while it has the focus, which the user may have taken elsewhere by now. */
  async copyText(text: string): Promise<void> {
    // Wayland takes no text from a window without the focus, and says nothing of it: there the page has to refuse.
    if (process.env.WAYLAND_DISPLAY) return this.relay.call('copy', text);
    const { page } = this.#browser;
    const wasFocused = this.#isFocused;
    this.#isFocused = true; // so that what follows is not taken for the user's coming back
    await page.call('Emulation.setFocusEmulationEnabled', { enabled: true });
    try {
      await this.relay.call('copy', text);
    } finally {
      await page.call('Emulation.setFocusEmulationEnabled', { enabled: false });
      this.#isFocused = wasFocused;
    }
  }

  /** Shows a text in place of the page, and resolves when the user has closed the window. */
  async showFatal(text: string): Promise<void> {
    this.#hasFailed = true;
    this.#navigate(fatalPage(text));
    await this.#browser.ended;
  }

  async clearStorage(): Promise<void> {
    const { origin } = new URL(this.#url);
    await this.#browser.page.call('Storage.clearDataForOrigin', { origin, storageTypes: 'all' });
    await this.#browser.page.call('Network.clearBrowserCache');
  }

  focus(): void {
    this.#browser.page.call('Page.bringToFront').catch(() => {});
  }

  /** Closes the window as its user does: the page can still save. Resolves when the browser has ended. */
  async close(): Promise<void> {
    this.#isClosing = true;
    const { page, ended } = this.#browser;
    // The browser gives a busy page less than a second to save. It answers this as soon as it has the time for both.
    page
      .call('Runtime.evaluate', { expression: '0' })
      .then(() => page.call('Page.close'))
      .catch(() => {});
    await ended;
  }

  on(event: WindowEvent, listener: (message?: string) => void): void {
    this.#listeners.set(event, [...(this.#listeners.get(event) ?? []), listener]);
  }

  #emit(event: WindowEvent, message?: string) {
    for (const listener of this.#listeners.get(event) ?? []) listener(message);
  }
}
