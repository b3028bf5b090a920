import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import { TesseractOcrEngine } from '../src/ingest/ocr/tesseract-engine';

/* How long the built-in engine takes for a page, beside the native tesseract on one core. */

const runs = 3;
const limit = 2;

/** An A4 page at 200 dpi, full of text. */
function drawFullPage(): Buffer {
  const canvas = createCanvas(1654, 2339);
  const context = canvas.getContext('2d');
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = 'black';
  context.font = '32px serif';
  const words =
    'the tenant shall pay the agreed rent on the first working day of every month to the account named below'.split(
      ' ',
    );
  for (let y = 150, n = 0; y < 2200; y += 48) {
    let line = '';
    while (context.measureText(line).width < 1250) line += `${words[((n = n * 7 + 3 + y)) % words.length]} `;
    context.fillText(line, 150, y);
  }
  return canvas.toBuffer('image/jpeg');
}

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
writeFileSync(path, drawFullPage());
const engine = new TesseractOcrEngine({ languages: ['en'] });
await engine.initialize();
const ours = await fastest(() => engine.recognizePage({ path, pageNumber: 1, format: 'jpeg' }));
await engine.shutdown();
console.log(`a page of 3,000 characters: ${ours.toFixed(2)} s`);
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
