import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { applicationFolder, defaultUserData, folder } from './folders';
import type { AppEvent, ShellApp } from './shell';

const { env } = process;
const patienceAtQuit = 3000;
/** A busy page saves what is left only when it comes to it. */
const patienceWithPage = 10_000;

export interface RunningApp extends ShellApp {
  emit(event: AppEvent, code?: number): Promise<void>;
  isEnding(): boolean;
  /** From now on the process ends with code 1, whoever ends it. */
  hasFailed(): void;
}

/** What Quorvan is, where its folders are, and how it ends: once, after all who listen have done their part. */
export function shellApp(closeWindow: () => Promise<void> | undefined): RunningApp {
  const listeners = new Map<AppEvent, ((code?: number) => unknown)[]>();
  let userData = defaultUserData();
  let isEnding = false;
  let exitCode = 0;

  async function emit(event: AppEvent, code?: number) {
    for (const listener of listeners.get(event) ?? []) {
      try {
        await listener(code);
      } catch (error) {
        console.error(error);
      }
    }
  }

  async function end(code: number) {
    isEnding = true;
    await Promise.race([closeWindow(), sleep(1000)]);
    await emit('quit', code);
    process.exit(code);
  }

  async function quit() {
    if (isEnding) return;
    isEnding = true;
    await Promise.race([closeWindow(), sleep(patienceWithPage)]); // it saves what is left, which needs the library
    await Promise.race([emit('before-quit'), sleep(patienceAtQuit)]);
    await end(exitCode);
  }

  return {
    version: JSON.parse(readFileSync(join(applicationFolder, 'package.json'), 'utf8')).version,
    isPackaged: env.QUORVAN_PACKAGED === '1',
    locale: () => Intl.DateTimeFormat().resolvedOptions().locale,
    path: (name) => folder(name, userData),
    setUserData: (next) => void (userData = env.QUORVAN_USER_DATA ?? next),
    quit: () => void quit(),
    exit: (code) => void end(code),
    relaunch: () => {
      process.once('exit', () => {
        spawn(process.execPath, process.argv.slice(1), { detached: true, stdio: 'ignore' }).unref();
      });
    },
    on: (event, listener) => void listeners.set(event, [...(listeners.get(event) ?? []), listener]),
    emit,
    isEnding: () => isEnding,
    hasFailed: () => void (exitCode = 1),
  };
}
