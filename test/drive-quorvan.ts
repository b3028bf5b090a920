import { type ChildProcess, fork } from 'node:child_process';
import { mkdtempSync } from 'node:fs';
import { homedir, tmpdir } from 'node:os';
import { join } from 'node:path';
import puppeteer, { type Browser, type ConnectionTransport, type Page } from 'puppeteer-core';

export interface DrivenQuorvan {
  /** The window's page, to click, type and look as a person does. */
  readonly page: Page;
  readonly process: ChildProcess;
  readonly userData: string;
  /** Answers a dialog with the paths that a person would pick, or with null for "Cancel". */
  answerDialog(paths: readonly string[] | null): void;
  /** Resolves with the exit code. */
  readonly ended: Promise<number | null>;
  quit(): Promise<number | null>;
}

const newFolder = () => mkdtempSync(join(tmpdir(), 'quorvan-driven-'));

/** Starts Quorvan, or another main script, with a headless window that the test can drive and a home folder of its own. */
export async function driveQuorvan({
  script = 'dist/main.js',
  userData = newFolder(),
  env = {} as Readonly<Record<string, string>>,
} = {}): Promise<DrivenQuorvan> {
  const child = fork(script, {
    silent: true,
    env: {
      ...process.env,
      HOME: newFolder(),
      LC_ALL: 'C.UTF-8', // tests look for English texts
      XDG_CACHE_HOME: join(homedir(), '.cache'), // the browser would gather its fonts anew
      QUORVAN_HEADLESS: '1',
      QUORVAN_DRIVEN: '1',
      QUORVAN_USER_DATA: userData,
      ...env,
    },
  });
  for (const output of [child.stdout, child.stderr]) output?.on('data', (text) => console.log(String(text).trimEnd()));
  const ended = new Promise<number | null>((resolve) => child.on('exit', resolve));
  const transport: ConnectionTransport = {
    send: (text) => void (child.connected && child.send({ protocol: JSON.parse(text) })),
    close: () => {},
  };
  await new Promise<void>((resolve, reject) => {
    child.on('message', (message: 'driven' | { protocol: unknown }) => {
      if (message === 'driven') resolve();
      else transport.onmessage?.(JSON.stringify(message.protocol));
    });
    void ended.then((code) => reject(new Error(`Quorvan ended with ${code} before its window stood`)));
  });
  void ended.then(() => transport.onclose?.());
  const browser: Browser = await puppeteer.connect({ transport, defaultViewport: null });
  const page = await (await browser.waitForTarget((target) => target.type() === 'page')).page();
  page!.setDefaultTimeout(120_000);
  return {
    page: page!,
    process: child,
    userData,
    answerDialog: (dialog) => void child.send({ dialog }),
    ended,
    quit: async () => {
      child.kill('SIGTERM');
      return ended;
    },
  };
}
