/*
 * Runs `launchBrowser` with a small shell script as the browser. The script never speaks the
 * debugging protocol, so each launch fails; the tests look at the reason, the flags and the
 * process that was started.
 */
import { chmodSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { launchBrowser } from './launch-browser';

/** Starts a program in place of the browser. Tells what it was started with, and why it is given up. */
async function launch({ env = {}, headless = true, program = 'exit' }) {
  const folder = mkdtempSync(join(tmpdir(), 'quorvan-launch-'));
  const browser = join(folder, 'browser');
  // The script first notes its process id and its arguments, then becomes whatever `program` says:
  // it ends at once, or stays without a word.
  writeFileSync(browser, `#!/bin/sh\necho "$$ $*" > ${folder}/started\n${program}\n`);
  chmodSync(browser, 0o755);
  // The flags are built from the environment at each launch, so the stubs must stand before the
  // call.
  for (const [name, value] of Object.entries<string>(env)) vi.stubEnv(name, value);
  const options = { browser, profile: folder, crashDumps: folder, headless, width: 1, height: 1 };
  const launched = launchBrowser({ ...options, firstPage: '', developmentServer: '', patienceMs: 3000 });
  // Turns the expected failure into its message, so that the noted flags can still be read.
  const reason = await launched.catch((error) => error.message);
  vi.unstubAllEnvs();
  // The first word is the process id, the rest are the flags.
  const [pid, ...flags] = readFileSync(join(folder, 'started'), 'utf8').trim().split(' ');
  return { reason, pid: Number(pid), flags };
}

it('ends a browser that never answers', async () => {
  const { reason, pid } = await launch({ program: 'sleep 60' });
  expect(reason).toBe('the browser has not answered for 3 seconds');
  // Signal 0 ends nothing; it only asks whether the process is there. ESRCH says that it is gone.
  await vi.waitFor(() => expect(() => process.kill(pid, 0)).toThrow('ESRCH'), 10_000);
});

it.each([
  [{ WAYLAND_DISPLAY: 'wayland-0', DISPLAY: '' }, true],
  [{ WAYLAND_DISPLAY: 'wayland-0', DISPLAY: ':0' }, false],
  [{ WAYLAND_DISPLAY: '', DISPLAY: ':0' }, false],
])('sends the window to Wayland where nothing else is: %o', async (env, isSent) => {
  // The flag is left out for a headless browser, so these launches ask for a visible one.
  expect((await launch({ env, headless: false })).flags.includes('--ozone-platform=wayland')).toBe(isSent);
});
