import { copyFileSync, mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { drawPage, scannedPdf } from '../src/ingest/test-scans';
import type { Bridge } from '../src/shared/channels';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';

declare const quorvan: Bridge;

vi.setConfig({ testTimeout: 180_000, hookTimeout: 60_000 }); // pages are really read here

/* From documents of every kind to their text in the review, by nothing but what a newcomer sees. */

let app: DrivenQuorvan;
beforeAll(async () => {
  app = await driveQuorvan();
  await app.page.evaluate(async () => {
    await quorvan.user.completeOnboarding();
    await quorvan.analytics.setConsent(false);
    await quorvan.config.set('notifications.askAgain', false);
    location.reload();
  });
  await app.page.waitForSelector('#main-content');
});
afterAll(() => app?.quit());

const documents = mkdtempSync(join(tmpdir(), 'quorvan-import-'));
const path = (name: string) => join(documents, name);
const write = (name: string, content: string | Uint8Array) => writeFileSync(path(name), content);
const photo = (text: string) => drawPage([text]).toBuffer('image/jpeg');

for (const name of ['letter.docx', 'letter.pdf', 'locked.pdf']) {
  copyFileSync(join(import.meta.dirname, 'fixtures/documents', name), path(name));
}
write(
  'scan.pdf',
  scannedPdf([['Dear Ms Kowalska, thank you for your letter.'], ['The second page is about the garden.']]),
);
for (const [at, word] of ['Meter', 'Kitchen', 'Balcony'].entries())
  write(`${at}.jpg`, photo(`${word} of the flat in Leeds`));
mkdirSync(path('folder/more'), { recursive: true });
write('folder/.DS_Store', 'of no use');
write('folder/more/note.txt', 'A note about the house.');

async function drop(...names: readonly string[]): Promise<void> {
  const { page } = app;
  await page.waitForSelector('.drop-zone');
  await page.waitForSelector('[aria-label=Loading][aria-hidden=true]'); // the cover between two pages
  const box = await page.$eval('.drop-zone', (zone) => zone.getBoundingClientRect().toJSON());
  const devtools = await page.createCDPSession();
  const data = { items: [], files: names.map(path), dragOperationsMask: 1 };
  const [x, y] = [box.x + 50, box.y + 50];
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const) {
    await devtools.send('Input.dispatchDragEvent', { type, x, y, data });
  }
}

/** Presses the button that stands out, whatever it says, until the review is there. */
async function goOn(): Promise<void> {
  const pressNext = () => {
    if (location.hash.endsWith('/review')) return 'arrived';
    const button = [...document.querySelectorAll<HTMLElement>('.btn-default:enabled')].at(-1);
    button?.click();
    return button && 'pressed';
  };
  while ((await (await app.page.waitForFunction(pressNext, { timeout: 60_000 })).jsonValue()) !== 'arrived') {
    await picture();
  }
}

let pictures = 0;
/** Keeps a picture of each step, for whoever wants to look: QUORVAN_PICTURES=/tmp/pictures npm test. */
async function picture(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 400));
  const folder = process.env.QUORVAN_PICTURES;
  if (folder) await app.page.screenshot({ path: join(folder, `import-${String(++pictures).padStart(2, '0')}.png`) });
}

it.each([
  ['a DOCX', ['letter.docx'], /Kowalski/],
  ['a PDF with text', ['letter.pdf'], /Kowalski/],
  ['a scanned PDF', ['scan.pdf'], /Kowalska.*garden/s],
  ['photographs', ['0.jpg', '1.jpg', '2.jpg'], /Meter.*Kitchen.*Balcony/s],
  ['a folder', ['folder'], /note about the house/],
  ['a mix with a file that is locked', ['folder', 'scan.pdf', 'locked.pdf'], /house.*Kowalska/s],
])('brings %s to the review', async (_, names, expected) => {
  const { page } = app;
  await page.evaluate(() => void (location.hash = '#/project/new'));
  await drop(...names);
  await picture();
  await goOn();
  const text = await page.evaluate(async () => {
    const { originalText } = await quorvan.review.load(location.hash.split('/')[2]!);
    return originalText;
  });
  expect(text).toMatch(expected);
});
