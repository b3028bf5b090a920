import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import type { Theme } from '../shared/app';
import type { EventChannel, EventPayload } from '../shared/channels';
import type { Session } from './browser-pipe';
import { driveByParent, isDriven } from './drive-by-parent';
import { distFile } from './folders';
import { type LaunchOptions, launchBrowser } from './launch-browser';
import type { Relay, Report } from './page/relay';
import { answerPageRequests } from './page-requests';
import type { Shell, ShellWindow, WindowOptions } from './shell';
import { decode, encode } from './wire';

const relayWorld = 'quorvan-relay';
const longAnswer = 1_000_000;

/** What the window asks of the shell. */
export interface WindowServices {
  readonly serve: Parameters<Shell['serve']>[0];
  answer(sender: ShellWindow, channel: string, args: readonly unknown[]): Promise<unknown>;
  receive(channel: string, payload: unknown): void;
  grantPaths(paths: readonly string[]): void | Promise<void>;
  openUrl(url: string): void;
  systemIsDark(dark: boolean): void;
}

interface FromPage {
  readonly id?: number;
  readonly channel: string;
  readonly args: readonly unknown[];
  readonly payload: unknown;
}

/** The application's window: a browser with one page. It is gone when the browser is. */
export class BrowserWindow implements ShellWindow {
  readonly #services: WindowServices;
  readonly #answers = new Map<string, string>();
  readonly #listeners = new Map<string, (() => void)[]>();
  readonly #browser: Session;
  readonly #page: Session;
  readonly #target: string;
  #relay: string | undefined;
  #isFocused = false;
  #isDestroyed = false;
  #closed = Promise.resolve();

  private constructor(browser: Session, page: Session, target: string, services: WindowServices) {
    this.#browser = browser;
    this.#page = page;
    this.#target = target;
    this.#services = services;
  }

  /** Resolves when the window stands and its page begins to load. Rejects when the browser ends before. */
  static async open(
    options: WindowOptions,
    launch: Omit<LaunchOptions, 'firstPage' | 'width' | 'height'>,
    services: WindowServices,
  ): Promise<BrowserWindow> {
    const firstPage = `data:text/html,${encodeURIComponent(
      `<title>${options.title}</title><body style="color-scheme:light dark;background:${options.background ?? 'Canvas'}">`,
    )}`;
    const { process: child, pipe } = launchBrowser({ ...launch, ...options, firstPage });
    const ended = new Promise<never>((_, reject) => {
      child.once('error', reject);
      child.once('exit', (code) => reject(new Error(`The browser ended with ${code}`)));
    });
    const start = async () => {
      const browser = pipe.session();
      const target = await firstWindow(browser);
      const { sessionId } = await browser.call('Target.attachToTarget', { targetId: target, flatten: true });
      const window = new BrowserWindow(browser, pipe.session(sessionId), target, services);
      if (isDriven) await driveByParent(pipe);
      await window.#load(options.url);
      return window;
    };
    const window = await Promise.race([start(), ended]);
    ended.catch(() => {});
    window.#closed = once(child, 'exit').then(() => window.#end());
    return window;
  }

  async #load(url: string) {
    const page = this.#page;
    page.on('Runtime.executionContextCreated', ({ context }) => {
      if (context.name === relayWorld && context.auxData?.frameId === this.#target) this.#relay = context.uniqueId;
    });
    page.on('Runtime.executionContextsCleared', () => (this.#relay = undefined));
    page.on('Runtime.bindingCalled', ({ name, payload }) => {
      if (name === 'quorvanRequest') this.#receive(decode(payload) as FromPage);
      else this.#onReport(JSON.parse(payload));
    });
    page.on('Page.loadEventFired', () => this.#emit('ready'));
    page.on('Inspector.targetCrashed', () => {
      this.#emit('crashed');
      page.call('Page.navigate', { url }).catch(() => {});
    });
    this.#browser.on('Target.targetDestroyed', ({ targetId }) => {
      if (targetId === this.#target) this.close();
    });
    await Promise.all([
      page.call('Page.enable'),
      page.call('Runtime.enable'),
      page.call('DOM.enable'),
      ...['quorvanRequest', 'quorvanReport'].map((name) =>
        page.call('Runtime.addBinding', { name, executionContextName: relayWorld }),
      ),
      page.call('Page.addScriptToEvaluateOnNewDocument', { source: script('relay.js'), worldName: relayWorld }),
      page.call('Page.addScriptToEvaluateOnNewDocument', { source: script('bridge.js') }),
      answerPageRequests(page, {
        origin: new URL(url).origin,
        mainFrame: this.#target,
        serve: this.#services.serve,
        answers: this.#answers,
        leave: this.#services.openUrl,
      }),
    ]);
    await page.call('Page.navigate', { url });
  }

  async #receive({ id, channel, args, payload }: FromPage) {
    if (id === undefined) return this.#services.receive(channel, payload);
    try {
      this.#post({ id, value: await this.#services.answer(this, channel, args) });
    } catch (error) {
      this.#post({ id, error: error instanceof Error ? error.message : String(error) });
    }
  }

  #post(message: { readonly id?: number; readonly [field: string]: unknown }) {
    const text = encode(message);
    if (message.id === undefined || text.length < longAnswer) return this.callRelay('receive', text).catch(() => {});
    const address = `/.answers/${randomUUID()}`;
    this.#answers.set(address, text);
    return this.callRelay('receiveFrom', address).catch(() => {});
  }

  async #onReport(report: Report) {
    if ('dark' in report) this.#services.systemIsDark(report.dark);
    else if ('focused' in report) {
      const gained = report.focused && !this.#isFocused;
      this.#isFocused = report.focused;
      if (gained) this.#emit('focus');
    } else {
      const paths = await this.#pathsOf(`relay.heldFiles(${report.files})`).catch(() => []);
      const known = paths.filter(Boolean);
      if (known.length) await this.#services.grantPaths(known);
      await this.callRelay('release', report.files, paths);
    }
  }

  /** The native paths of a list of files in the relay's world. */
  async #pathsOf(expression: string): Promise<string[]> {
    const { result } = await this.#page.call('Runtime.evaluate', { expression, uniqueContextId: this.#relay });
    const objectId = result.objectId!;
    const { result: items } = await this.#page.call('Runtime.getProperties', { objectId, ownProperties: true });
    const files = items.filter(({ name }) => /^\d+$/.test(name)).map(({ value }) => value!.objectId!);
    return Promise.all(
      files.map((file) => this.#page.call('DOM.getFileInfo', { objectId: file }).then(({ path }) => path)),
    );
  }

  async callRelay<F extends keyof Relay>(name: F, ...args: Parameters<Relay[F]>): Promise<void> {
    if (!this.#relay) return;
    const expression = `relay.${name}(${args.map((arg) => JSON.stringify(arg)).join()})`;
    await this.#page.call('Runtime.evaluate', { expression, uniqueContextId: this.#relay, silent: true });
  }

  #emit(event: string) {
    for (const listener of this.#listeners.get(event) ?? []) listener();
  }

  #end() {
    this.#isDestroyed = true;
    this.#emit('closed');
  }

  send<C extends EventChannel>(channel: C, payload: EventPayload<C>): void {
    this.#post({ channel, payload });
  }

  isDestroyed = () => this.#isDestroyed;
  isFocused = () => this.#isFocused;

  async applyTheme(theme: Theme): Promise<void> {
    const value = theme === 'system' ? '' : theme;
    await this.#page.call('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-color-scheme', value }] });
  }

  focus(): void {
    this.#page.call('Page.bringToFront').catch(() => {});
  }

  /** Resolves when the browser has ended. */
  async close(): Promise<void> {
    this.#browser.call('Browser.close').catch(() => {});
    await this.#closed;
  }

  on(event: 'focus' | 'ready' | 'crashed' | 'closed', listener: () => void): void {
    this.#listeners.set(event, [...(this.#listeners.get(event) ?? []), listener]);
  }
}

const script = (name: string) => readFileSync(distFile(name), 'utf8');

/** Finds the window that the browser starts with, and closes every other that is opened later. */
async function firstWindow(browser: Session): Promise<string> {
  let first: string | undefined;
  const found = new Promise<string>((resolve) => {
    browser.on('Target.targetCreated', ({ targetInfo: { type, targetId } }) => {
      if (type !== 'page') return;
      if (first && first !== targetId) browser.call('Target.closeTarget', { targetId }).catch(() => {});
      first ??= targetId;
      resolve(first);
    });
  });
  await browser.call('Target.setDiscoverTargets', { discover: true });
  return found;
}
