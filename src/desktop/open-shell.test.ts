import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'esbuild';
import type { ElementHandle } from 'puppeteer-core';
import { afterAll, beforeAll, it } from 'vitest';
import { type DrivenQuorvan, driveQuorvan } from '../../test/drive-quorvan';

const script = 'dist/test-app.js';
let app: DrivenQuorvan;

beforeAll(async () => {
  await build({
    entryPoints: ['src/desktop/test-app.ts'],
    outfile: script,
    bundle: true,
    platform: 'node',
    format: 'esm',
    packages: 'external',
  });
  app = await driveQuorvan({ script });
});
afterAll(() => app?.quit());

it('hands the page the paths of dropped files and folders', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorvan-drop-'));
  const paths = [join(folder, 'Brief Müller.txt'), join(folder, 'files')];
  writeFileSync(paths[0]!, 'x');
  mkdirSync(paths[1]!);
  const devtools = await app.page.createCDPSession();
  const data = { items: [], files: paths, dragOperationsMask: 1 };
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const) {
    await devtools.send('Input.dispatchDragEvent', { type, x: 50, y: 200, data });
  }
  await app.page.waitForFunction('seen.given.length');
  console.log(await app.page.evaluate('[seen, quorvan.getLastDropPaths()]'));
  console.log(await app.page.evaluate('quorvan.config.get("granted")'));
  const input = await app.page.$('#pick');
  await (input as ElementHandle<HTMLInputElement>).uploadFile(paths[0]!);
  await app.page.waitForFunction('seen.given.length > 1');
  console.log(await app.page.evaluate('[seen, quorvan.getLastDropPaths()]'));
});
