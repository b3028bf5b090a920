import { spawn } from 'node:child_process';
import { once } from 'node:events';
import type { Readable, Writable } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import { BrowserPipe, browserEnded, type Session } from './browser-pipe';
import { driveByParent, isDriven } from './drive-by-parent';
import { withWorkingLocale } from './working-locale';

interface LaunchOptions {
  readonly browser: string;
  /** Where the browser keeps the window's storage. */
  readonly profile: string;
  readonly crashDumps: string;
  readonly headless: boolean;
  /** The host and port of the server whose pages the window shows while they are developed, else "". */
  readonly developmentServer: string;
  readonly width: number;
  readonly height: number;
  readonly firstPage: string;
  /** How long the browser may take to answer. */
  readonly patienceMs?: number;
}

/** A browser that shows one page. */
export interface LaunchedBrowser {
  readonly browser: Session;
  readonly page: Session;
  /** Names the page, and its main frame. */
  readonly target: string;
  /** Resolves with the exit code, or with null when a signal ended it. */
  readonly ended: Promise<number | null>;
}

const { env, platform } = process;

const flags = (options: LaunchOptions) => [
  `--user-data-dir=${options.profile}`,
  '--remote-debugging-pipe',
  '--no-first-run',
  '--no-default-browser-check',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-default-apps',
  '--disable-extensions',
  '--disable-features=Translate,MediaRouter,OptimizationHints',
  '--disable-sync',
  '--hide-crash-restore-bubble',
  '--class=Quorvan', // a place of its own in the task bar of X11 desktops
  '--password-store=basic',
  // Nobody listens there: the browser itself reaches no other computer, and no other program on this one.
  '--proxy-server=http://127.0.0.1:9',
  `--proxy-bypass-list=<-loopback>;${options.developmentServer}`,
  ...(process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : []), // the sandbox refuses root
  ...(options.headless ? ['--headless=new'] : []),
  // Where nothing but this variable tells of Wayland, the browser looks for X11.
  ...(env.WAYLAND_DISPLAY && !env.DISPLAY && !options.headless ? ['--ozone-platform=wayland'] : []),
  `--window-size=${options.width},${options.height}`,
  `--app=${options.firstPage}`,
];

/** Starts the browser, with a window that has no address bar. It ends by itself when this process does. */
export async function launchBrowser(options: LaunchOptions): Promise<LaunchedBrowser> {
  const child = spawn(options.browser, flags(options), {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'],
    detached: platform !== 'win32', // Ctrl+C in a terminal would end it before its page has saved
    // Only this variable keeps crash dumps out of the browser's own folder, where they would be kept.
    env: { ...withWorkingLocale(), BREAKPAD_DUMP_LOCATION: options.crashDumps },
  });
  const input = child.stdio[4] as Readable;
  const ended = new Promise<number | null>((resolve) => {
    child.once('error', () => resolve(null));
    child.once('exit', async (code) => {
      // What the page said last may still be on its way.
      if (!input.closed) await Promise.race([once(input, 'close'), sleep(3000)]);
      resolve(code);
    });
  });
  const pipe = new BrowserPipe(input, child.stdio[3] as Writable);
  const browser = pipe.session();
  const { patienceMs = 30_000 } = options;
  let reason = browserEnded;
  const patience = setTimeout(() => {
    reason = `the browser has not answered for ${patienceMs / 1000} seconds`;
    if (platform === 'win32') child.kill();
    else process.kill(-child.pid!, 'SIGKILL'); // with all that it has started
  }, patienceMs);
  const target = await Promise.race([findPage(browser), ended.then(() => '')]).catch(() => '');
  clearTimeout(patience);
  if (!target) throw new Error(reason);
  await closeOtherPages(pipe, target);
  const { sessionId } = await browser.call('Target.attachToTarget', { targetId: target, flatten: true });
  if (!options.headless) maximise(browser, target).catch(() => {}); // then it keeps its size
  if (isDriven) await driveByParent(pipe);
  return { browser, page: pipe.session(sessionId), target, ended };
}

async function maximise(browser: Session, targetId: string): Promise<void> {
  const { windowId } = await browser.call('Browser.getWindowForTarget', { targetId });
  await browser.call('Browser.setWindowBounds', { windowId, bounds: { windowState: 'maximized' } });
}

async function findPage(browser: Session): Promise<string> {
  const found = new Promise<string>((resolve) => {
    browser.on('Target.targetCreated', ({ targetInfo: { type, targetId } }) => type === 'page' && resolve(targetId));
  });
  await browser.call('Target.setDiscoverTargets', { discover: true });
  return found;
}

/** Closes every page that is opened later, before it loads anything. */
async function closeOtherPages(pipe: BrowserPipe, first: string) {
  const browser = pipe.session();
  browser.on('Target.attachedToTarget', ({ sessionId, targetInfo: { type, targetId } }) => {
    if (type !== 'page' || targetId === first) return;
    const other = pipe.session(sessionId);
    // It shares a process with our page, so it must run to be closed. By then its requests are held, never to be sent.
    other
      .call('Fetch.enable')
      .then(() => other.call('Runtime.runIfWaitingForDebugger'))
      .then(() => browser.call('Target.closeTarget', { targetId }))
      .catch(() => {});
  });
  const filter = [{ type: 'page' }];
  await browser.call('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true, filter });
}
