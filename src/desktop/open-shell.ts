import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { BrowserWindow } from './browser-window';
import { shellDialogs } from './dialogs';
import { applicationFolder, defaultUserData, folder } from './folders';
import { forkWorker } from './fork-worker';
import { takeInstanceLock } from './instance-lock';
import { systemKeychain } from './keychain';
import { launchBrowser } from './launch-browser';
import { openFolder, openUrl } from './open-outside';
import { prepareProfile } from './profile';
import { requestHandlers } from './request-handlers';
import type { Shell, ShellApp, ShellWindow } from './shell';
import { startPage } from './start-page';
import { shellTheme } from './theme';

const { env, platform } = process;
const isHeadless = env.QUORVAN_HEADLESS === '1';
const patienceAtQuit = 3000;

/** Tells the person who started Quorvan why it can't go on, and ends. */
function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

/**
 * The real desktop: an installed browser as the window. It resolves when no other Quorvan works on the same data;
 * where one does, it brings that one's window to the front and ends this process.
 */
export async function openShell(): Promise<Shell> {
  let userData = defaultUserData();
  let window: BrowserWindow | undefined;
  let isEnding = false;
  let exitCode = 0;
  let serve: Parameters<Shell['serve']>[0] = async () => new Response(null, { status: 404 });
  let grantPaths: Parameters<Shell['onNativePaths']>[0] = () => {};
  const appListeners = new Map<string, ((code?: number) => unknown)[]>();
  const sendListeners = new Map<string, (payload: never) => void>();
  const handlers = requestHandlers();
  const theme = shellTheme(() => window?.applyTheme(theme.source));

  async function emit(event: Parameters<ShellApp['on']>[0], code?: number) {
    for (const listener of appListeners.get(event) ?? []) {
      try {
        await listener(code);
      } catch (error) {
        console.error(error);
      }
    }
  }

  async function end(code: number) {
    await Promise.race([window?.close(), sleep(1000)]);
    await emit('quit', code);
    process.exit(code);
  }

  async function quit() {
    if (isEnding) return;
    isEnding = true;
    await Promise.race([emit('before-quit'), sleep(patienceAtQuit)]);
    await end(exitCode);
  }

  const app: ShellApp = {
    name: 'Quorvan',
    version: JSON.parse(readFileSync(join(applicationFolder, 'package.json'), 'utf8')).version,
    isPackaged: env.QUORVAN_PACKAGED === '1',
    locale: () => Intl.DateTimeFormat().resolvedOptions().locale,
    path: (name) => folder(name, userData),
    setUserData: (next) => void (userData = env.QUORVAN_USER_DATA ?? next),
    whenReady: async () => {},
    quit: () => void quit(),
    exit: (code) => {
      isEnding = true;
      void end(code);
    },
    relaunch: () => {
      const [node, ...args] = [process.execPath, ...process.argv.slice(1)];
      process.once('exit', () =>
        spawn(node!, args, { detached: true, stdio: 'ignore', env: { ...env, QUORVAN_RELAUNCHED: '1' } }).unref(),
      );
    },
    on: (event, listener) => void appListeners.set(event, [...(appListeners.get(event) ?? []), listener]),
  };

  async function openWindow(options: Parameters<Shell['openWindow']>[0]): Promise<ShellWindow> {
    const browser = env.QUORVAN_BROWSER;
    if (!browser || !existsSync(browser)) {
      giveUp('Quorvan needs a browser for its window: install Chromium, Chrome or Edge, then start again.');
    }
    if (platform === 'linux' && !isHeadless && !env.DISPLAY && !env.WAYLAND_DISPLAY) {
      giveUp('Quorvan needs a screen: start it from a desktop session.');
    }
    const browserEnded = () =>
      giveUp(`The browser of Quorvan's window ended at once. Start ${browser} by hand to see why, then try again.`);
    const profile = join(userData, 'window');
    try {
      prepareProfile(profile);
      mkdirSync(app.path('crashDumps'), { recursive: true, mode: 0o700 });
    } catch (error) {
      giveUp(
        `Quorvan can't write to ${profile} (${(error as Error).message}). Make that folder writable, then start again.`,
      );
    }
    const { title, width, height, url, background = 'Canvas' } = options;
    const launched = await launchBrowser({
      browser,
      profile,
      crashDumps: app.path('crashDumps'),
      headless: isHeadless,
      width,
      height,
      firstPage: startPage(title, background, theme.source),
    }).catch(browserEnded);
    window = new BrowserWindow(launched, url, {
      serve: (request) => serve(request),
      answer: handlers.answer,
      receive: (channel, payload) => sendListeners.get(channel)?.(payload as never),
      grantPaths: (paths) => grantPaths(paths),
      openUrl: (address) => void (/^https?:/i.test(address) && openUrl(address).catch(() => {})),
      systemIsDark: theme.systemIsDark,
    });
    await window.load(theme.source).catch(browserEnded);
    window.on('closed', async () => {
      window = undefined;
      await emit('window-all-closed');
      await quit();
    });
    return window;
  }

  const activate = () => {
    window?.focus();
    void emit('activate');
  };
  try {
    const patience = env.QUORVAN_RELAUNCHED ? 5000 : 0; // the process that started this one may still be ending
    if (!(await takeInstanceLock(userData, activate, patience))) process.exit(0);
  } catch (error) {
    giveUp(
      `Quorvan can't write to ${userData} (${(error as Error).message}). Make that folder writable, then start again.`,
    );
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, app.quit);

  return {
    app,
    openWindow,
    windows: () => (window ? [window] : []),
    serve: (handler) => void (serve = handler),
    handle: handlers.handle,
    startAnswering: handlers.startAnswering,
    wrapHandlers: handlers.wrapHandlers,
    onSend: (channel, listener) => void sendListeners.set(channel, listener as never),
    onNativePaths: (listener) => void (grantPaths = listener),
    theme,
    openUrl,
    openFolder,
    fork: forkWorker,
    keychain: systemKeychain(),
    dialog: {
      ...shellDialogs(
        () => window,
        () => [app.path('documents'), app.path('home')],
      ),
      fatal: async (text) => {
        console.error(text);
        exitCode = 1;
        await window?.showFatal(text);
      },
    },
    copyText: async (text) => window?.relay.call('copy', text),
    notify: (title, body) => void window?.relay.call('notify', title, body).catch(() => {}),
    setBadge: (count) => void window?.relay.call('showBadge', count).catch(() => {}),
    clearBrowserData: async () => window?.clearStorage(),
  };
}
