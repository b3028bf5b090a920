/*
 * Draws one page, writes it as a JPEG, straight and then slightly turned, and has the engine read
 * it twenty times over as if it were twenty pages. The native program then reads the same file as
 * often. If the engine needs more than the allowed share of the native time, the process ends with
 * exit code 1.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { processImages } from '../src/ingest/ocr/process-images';
import { TesseractOcrEngine } from '../src/ingest/ocr/tesseract-engine';
import { drawPage } from '../src/ingest/testing/test-scans';

/* How long the built-in engine takes for a scanned document, beside the native tesseract on one core. */

const pageCount = 20;
const limit = 0.5;

const a4At200Dpi = 1.65;
const line = 'The tenant shall pay the agreed rent on the first working day of every month.';
const lines = Array.from({ length: 30 }, (_, i) => `${i + 1}. ${line}`);

const seconds = async (read: () => unknown): Promise<number> => {
  const start = performance.now();
  await read();
  return (performance.now() - start) / 1000;
};

const dir = mkdtempSync(join(tmpdir(), 'quorvan-bench-'));
const path = join(dir, 'page.jpg');
const scan = drawPage(lines, a4At200Dpi).toBuffer('image/jpeg');
/**
 * All pages point to one path, so writing that file anew in each round changes the whole document.
 */
const pages = Array.from({ length: pageCount }, (_, i) => ({ path, pageNumber: i + 1, format: 'jpeg' }));

for (const degrees of [0, 1.5]) {
  // Turning enlarges the picture; the new corners are filled with white like paper, where sharp
  // would otherwise use black.
  writeFileSync(path, await sharp(scan).rotate(degrees, { background: 'white' }).toBuffer());
  const engine = new TesseractOcrEngine({ languages: ['en'] });
  await engine.initialize();
  // Read after initialize and compared before shutdown, so neither counts.
  const cpu = process.cpuUsage();
  const ours = await seconds(() => processImages(engine, pages));
  // Microseconds since the first reading, for all threads of the process. The sum can therefore
  // exceed the elapsed time.
  const { user, system } = process.cpuUsage(cpu);
  await engine.shutdown();
  const work = ((user + system) / 1e6).toFixed(1);
  console.log(`${pageCount} pages, ${degrees}° askew: ${ours.toFixed(1)} s, and ${work} s of processor time`);
  try {
    const env = { ...process.env, OMP_THREAD_LIMIT: '1' };
    const read = () => execFileSync('tesseract', [path, '-', '-l', 'eng'], { env, stdio: 'pipe' });
    // One process for each page, one after another, so every start of the program counts.
    const native = await seconds(() => pages.forEach(read));
    const times = ours / native;
    console.log(`native tesseract: ${native.toFixed(1)} s, so ${times.toFixed(2)} times as long (limit: ${limit})`);
    // 10 s against 25 s gives 0.40 and passes; 13 s gives 0.52. Setting exitCode instead of
    // exiting lets the other angle and the removal of the folder still run.
    if (times > limit) process.exitCode = 1;
  } catch {
    console.log('tesseract is not installed here, so there is nothing to compare it with');
  }
}
rmSync(dir, { recursive: true });
