/*
 * Runs the whole start on a fake shell with a real data folder, and checks what a user depends on:
 * the library survives a restart, a damaged one is left alone, and a missing key or a forbidden
 * mode stops the start. `start` plays the part of the window's page, which has to report itself
 * ready.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { onAppReady } from './start';
import { openTraceFiles } from './trace-files';

let home: string;
let desktop: ReturnType<typeof fakeShell>;
beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'quorvan-home-'));
  desktop = fakeShell();
});
afterEach(() => void vi.unstubAllEnvs());

async function start() {
  const started = onAppReady(desktop.shell, openTraceFiles(home));
  // The start may fail while the lines below still wait. This marks the failure as handled; the
  // caller still gets it from the returned promise.
  started.catch(() => {});
  await vi.waitFor(() => expect(desktop.state.isOpen).toBe(true), 10_000);
  // Gives `openMainWindow` a turn to attach its listener. A `ready` sent earlier would be lost,
  // and the start would wait its full ten seconds.
  await new Promise((resolve) => setTimeout(resolve));
  desktop.emitWindow('ready');
  return started;
}

it('opens the library, closes it at the end, and opens it again with the same key', async () => {
  await start();
  const { id } = await desktop.call('project:create', 'Contract', undefined, join(desktop.userData, 'imports/a.txt'));
  await desktop.emitApp('before-quit');
  await expect(desktop.call('project:list')).rejects.toThrow('Database not initialized');

  // A new shell on the same data folder stands for the second run.
  desktop = fakeShell({ userData: desktop.userData });
  await start();
  expect((await desktop.call('project:list')).map((project) => project.id)).toEqual([id]);
  await desktop.emitApp('before-quit');
  expect(readFileSync(join(home, 'Quorvan-perf.log'), 'utf8').match(/=== Quorvan start/g)).toHaveLength(2);
});

it('keeps a damaged library closed until the user decides, and works on without a restart', async () => {
  const file = join(desktop.userData, 'Quorvan.db');
  writeFileSync(file, 'not a database'.repeat(1000));
  await start();
  expect(await desktop.call('db:getInitialHealthStatus')).toMatchObject({ exists: true, healthy: false });
  await expect(desktop.call('project:list')).rejects.toThrow('Database not initialized');
  expect(readFileSync(file, 'utf8')).toMatch('not a database');

  expect(await desktop.call('db:initializeAfterRecovery')).toBe(true);
  expect(await desktop.call('project:list')).toEqual([]);
  // The initial finding stays unhealthy after the recovery; `isRecovered` tells the difference.
  expect(await desktop.call('db:getInitialHealthStatus')).toMatchObject({ healthy: false, isRecovered: true });
  await desktop.emitApp('before-quit');
});

it('does not go on without the key of its library', async () => {
  writeFileSync(join(desktop.userData, 'db.key'), 'sealed elsewhere');
  desktop.state.keychain = false;
  // The window opens before the library is started, so `start` gets past its wait and the failure
  // shows here.
  await expect(start()).rejects.toThrow(/restart Quorvan/);
});

it('refuses the test mode when a user started it', async () => {
  vi.stubEnv('QUORVAN_RUN_MODE', 'test');
  Object.assign(desktop.shell.app, { isPackaged: true });
  // Calls `onAppReady` directly, because it throws before a window opens and `start` would wait
  // for one in vain.
  await expect(onAppReady(desktop.shell, openTraceFiles(home))).rejects.toThrow('not allowed');
});

it('tells of completed work unless that is switched off', async () => {
  const { completionNotifier } = await import('./notify-completion');
  const settings = new Map<string, unknown>();
  const notify = completionNotifier(desktop.shell, settings);
  notify('Done', 'Contract');
  // The notifier reads the setting at each call, so the switch works on the one already made.
  settings.set('notifications.completionEnabled', false);
  notify('Done', 'Other');
  expect([desktop.notices, desktop.state.badge]).toEqual([['Done: Contract'], 1]);
});
