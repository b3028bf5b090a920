import { type ChildProcess, spawn } from 'node:child_process';
import type { Readable, Writable } from 'node:stream';
import { BrowserPipe } from './browser-pipe';

export interface LaunchOptions {
  readonly browser: string;
  readonly profile: string;
  readonly crashDumps: string;
  readonly headless: boolean;
  readonly width: number;
  readonly height: number;
  readonly firstPage: string;
}

/** Starts the browser with one window and no address bar. It ends by itself when this process does. */
export function launchBrowser(options: LaunchOptions): { process: ChildProcess; pipe: BrowserPipe } {
  const root = process.getuid?.() === 0;
  const flags = [
    `--user-data-dir=${options.profile}`,
    '--remote-debugging-pipe',
    '--no-first-run',
    '--no-default-browser-check',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-extensions',
    '--disable-default-apps',
    '--disable-features=Translate,MediaRouter,OptimizationHints',
    '--hide-crash-restore-bubble',
    '--password-store=basic',
    '--proxy-server=http://127.0.0.1:9', // nobody listens there: the browser itself reaches no other computer
    ...(root ? ['--no-sandbox', '--test-type'] : []), // the sandbox refuses root
    ...(options.headless ? ['--headless=new'] : []),
    `--window-size=${options.width},${options.height}`,
    `--app=${options.firstPage}`,
  ];
  const child = spawn(options.browser, flags, {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'],
    // A crash dump holds what the page showed. Only this variable keeps it out of the browser's own folder.
    env: { ...process.env, BREAKPAD_DUMP_LOCATION: options.crashDumps },
  });
  return { process: child, pipe: new BrowserPipe(child.stdio[4] as Readable, child.stdio[3] as Writable) };
}
