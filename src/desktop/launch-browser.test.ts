import { chmodSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { launchBrowser } from './launch-browser';

it('ends a browser that never answers, and gives it a locale that exists', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorvan-launch-'));
  const browser = join(folder, 'browser');
  writeFileSync(browser, `#!/bin/sh\necho "$LC_ALL $$" > ${folder}/started\nsleep 60\n`);
  chmodSync(browser, 0o755);
  vi.stubEnv('LC_ALL', 'xx_YY.UTF-8');
  const options = { browser, profile: folder, crashDumps: folder, headless: true, width: 1, height: 1 };
  const launched = launchBrowser({ ...options, firstPage: '', developmentServer: '', patienceMs: 3000 });
  await expect(launched).rejects.toThrow('the browser has not answered for 3 seconds');
  vi.unstubAllEnvs();
  const [locale, pid] = readFileSync(join(folder, 'started'), 'utf8').split(' ');
  expect(locale).toBe('C.UTF-8');
  await vi.waitFor(() => expect(() => process.kill(Number(pid), 0)).toThrow('ESRCH'), 10_000);
});
