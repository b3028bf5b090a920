/*
 * Starts the app once for all tests, drops files from a temporary folder onto its window, and
 * presses on through the pages until the review shows. `bringIn` is the path they share: it drops,
 * calls `goOn` to click through, then reads the project's text over the bridge. The tests work in
 * the same window one after another, so each must leave it in a state from which the next can
 * reach its drop area. The last one goes on to detection and export.
 */
import { copyFileSync, mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { drawPage, scannedPdf } from '../src/ingest/testing/test-scans';
import type { Bridge } from '../src/shared/channels';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { keepPicture, openAsKnownUser, pressButton } from './steps';

declare const quorvan: Bridge;

/* From documents of every kind to their text in the review, by nothing but what a newcomer sees. */

let app: DrivenQuorvan;
beforeAll(async () => {
  app = await driveQuorvan();
  await openAsKnownUser(app.page);
  await app.page.waitForSelector('#main-content h1');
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
  scannedPdf([
    ['Dear Ms Kowalska, thank you for your long letter about the flat.'],
    ['This second page is about the garden, which is green and quiet in spring.'],
  ]),
);
// The names count from 0, so `0.jpg` says Meter and `2.jpg` says Balcony. The test for photographs
// expects the words in that order.
for (const [at, word] of ['Meter', 'Kitchen', 'Balcony'].entries())
  write(`${at}.jpg`, photo(`${word} of the flat in Leeds`));
mkdirSync(path('folder/more'), { recursive: true });
write('folder/.DS_Store', 'of no use');
write('folder/more/note.txt', 'A note about the house of jan@example.com.');

/** Between two pages a cover lies over the window, and takes all clicks. */
const untilUncovered = () => app.page.waitForSelector('[aria-label=Loading][aria-hidden=true]');

async function drop(area: string, names: readonly string[]): Promise<void> {
  const { page } = app;
  await page.waitForSelector(area === '#main-content' ? '#main-content button' : area); // the frame comes before its page
  await untilUncovered();
  // `toJSON` gives a plain object, which can be handed from the page back to Node.
  const box = await page.$eval(area, (element) => element.getBoundingClientRect().toJSON());
  // A script in the page can not make a drop that carries real paths on the disk, so the drag goes
  // through the DevTools protocol.
  const devtools = await page.createCDPSession();
  const data = { items: [], files: names.map(path), dragOperationsMask: 1 };
  const [x, y] = [box.x + 50, box.y + 50];
  // The three events must come in this order, as in a real drag, all at one point 50 pixels inside
  // the corner of the area.
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const) {
    await devtools.send('Input.dispatchDragEvent', { type, x, y, data });
  }
  await page.waitForFunction(() => location.hash === '#/project/new'); // the home page has a button to press, too
}

/** Presses the button that stands out, whatever it says, until the review is there. Answers what dialogs have said. */
async function goOn(): Promise<string> {
  // Runs inside the page, again and again, until it answers something truthy. Without an enabled
  // button it gives `undefined`, which means waiting on. The dialog is read before the click,
  // since the click may close it.
  const pressNext = () => {
    if (location.hash.endsWith('/review')) return { arrived: true };
    const button = [...document.querySelectorAll<HTMLElement>('.btn-default:enabled')].at(-1);
    const dialog = document.querySelector('[role=dialog]')?.textContent ?? '';
    button?.click();
    return button && { arrived: false, dialog };
  };
  // Ends only by arriving at the review; if no button turns up, `waitForFunction` runs into its
  // timeout and throws. A dialog that stays open over several steps is added each time, so look
  // for a part of the result, not for the whole.
  for (let said = ''; ; ) {
    const step = await (await app.page.waitForFunction(pressNext)).jsonValue();
    if (step?.arrived) return said;
    said += step?.dialog;
    await picture();
  }
}

let pictures = 0;
const picture = () => keepPicture(app.page, `import-${String(++pictures).padStart(2, '0')}`);

/** Drops files on the page for new projects, or on the home page, and goes on to the review. */
async function bringIn(names: readonly string[], area = '.drop-zone') {
  if (area === '.drop-zone') await app.page.evaluate(() => void (location.hash = '#/project/new'));
  await drop(area, names);
  await picture();
  const said = await goOn();
  await untilUncovered();
  const text = await app.page.evaluate(async () => {
    // The hash reads `#/project/<id>/review`; split at the slashes, the id is at index 2.
    const { originalText } = await quorvan.review.load(location.hash.split('/')[2]!);
    return originalText;
  });
  return { said, text };
}

// The fourth value is the drop area. Only the DOCX names one, and so it alone is dropped without
// going to the page for new projects first.
it.each([
  ['a DOCX', ['letter.docx'], /Kowalski/, '#main-content h1'],
  ['a PDF with text', ['letter.pdf'], /Kowalski/],
  ['a scanned PDF', ['scan.pdf'], /Kowalska.*garden/s],
  ['photographs', ['0.jpg', '1.jpg', '2.jpg'], /Meter.*Kitchen.*Balcony/s],
  ['a folder', ['folder'], /note about the house/],
])('brings %s to the review', async (_, names, expected, area = '.drop-zone') => {
  expect((await bringIn(names, area)).text).toMatch(expected);
});

it('takes a mix of files to its redacted export, and names the one that is locked', async () => {
  // The locked file must not hold up the other two, whose texts follow each other in the order of
  // the drop.
  const { said, text } = await bringIn(['folder', 'scan.pdf', 'locked.pdf']);
  expect(text).toMatch(/house.*Kowalska/s);
  expect(said).toContain('locked.pdf: This document is locked with a password.');

  const { page } = app;
  const file = path('redacted.txt');
  await page.locator('::-p-text(Source code, environment files)').click();
  await pressButton(page, 'Run detection');

  await page.waitForSelector('::-p-text(Detected)');
  await pressButton(page, 'More actions');
  // The answer has to be ready before the click that opens the file dialog.
  app.answerDialog([file]);
  await page.locator('::-p-text(Export redacted document)').click();
  await pressButton(page, 'Confirm'); // the address is still undecided
  // Reading throws as long as the file does not exist, and `waitFor` takes that as a reason to try
  // again.
  await vi.waitFor(
    () => expect(readFileSync(file, 'utf8')).toMatch(/house of <PV_\w+_EMAIL_1>.*Dear Ms <PV_\w+_PERSON_1>/s),
    10_000,
  );
});
