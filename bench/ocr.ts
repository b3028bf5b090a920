import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TesseractOcrEngine } from '../src/ingest/ocr/tesseract-engine';
import { drawPage } from '../src/ingest/testing/test-scans';

/* How long the built-in engine takes for a page, beside the native tesseract on one core. */

const runs = 3;
const limit = 2;

const a4At200Dpi = 1.65;
const line = 'The tenant shall pay the agreed rent on the first working day of every month.';
const lines = Array.from({ length: 30 }, (_, i) => `${i + 1}. ${line}`);

const fastest = async (read: () => unknown): Promise<number> => {
  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    const start = performance.now();
    await read();
    times.push(performance.now() - start);
  }
  return Math.min(...times) / 1000;
};

const dir = mkdtempSync(join(tmpdir(), 'quorvan-bench-'));
const path = join(dir, 'page.jpg');
writeFileSync(path, drawPage(lines, a4At200Dpi).toBuffer('image/jpeg'));
const engine = new TesseractOcrEngine({ languages: ['en'] });
await engine.initialize();
const ours = await fastest(() => engine.processImage({ path, pageNumber: 1, format: 'jpeg' }));
await engine.shutdown();
console.log(`a page of ${lines.join('').length} characters: ${ours.toFixed(2)} s`);
try {
  const env = { ...process.env, OMP_THREAD_LIMIT: '1' };
  const native = await fastest(() => execFileSync('tesseract', [path, '-', '-l', 'eng'], { env, stdio: 'pipe' }));
  const times = ours / native;
  console.log(`native tesseract: ${native.toFixed(2)} s, so ${times.toFixed(1)} times as long (limit: ${limit})`);
  if (times > limit) process.exitCode = 1;
} catch {
  console.log('tesseract is not installed here, so there is nothing to compare it with');
}
rmSync(dir, { recursive: true });
