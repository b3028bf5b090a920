/*
 * Works the review page with real mouse and keyboard events, and checks the result in three
 * places: the text on the page, the spans in the library, and the exported file. `openReview`
 * starts the app on a library and leaves it in `app`, where `afterEach` finds it to quit. The page
 * saves on its own, without the test being told, so the stored state is polled with `vi.waitFor`
 * until it fits.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'puppeteer-core';
import { afterEach, expect, it, vi } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { createLibrary } from './create-library';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { choose, openAsKnownUser, press } from './steps';

declare const quorvan: Bridge;

let app: DrivenQuorvan | undefined;
afterEach(() => app?.quit());

/**
 * Chosen for what upsets offsets: emoji of several code units, an accent as a character of its
 * own, text that looks like markup, a carriage return, and words written from right to left.
 */
const letter = `Dear 👩‍👩‍👧‍👦 Jose\u0301 & <b>Qoë</b>,

call 601 202 303 or write to jan@example.com.\r
שלום לך מרחוב הרצל, and مرحبا to ola@example.com 🇵🇱.

Kind regards, the tenants`;

/** Opens the review of a new library with that one letter, as a user who has been here before. */
async function openReview(text: string, options: { userData?: string; id?: string } = {}) {
  // With `userData` the library of an earlier run is opened again, and `id` must then be given
  // too; `text` is not used in that case.
  const library = options.userData ? { userData: options.userData, id: options.id! } : createLibrary(text);
  app = await driveQuorvan({ userData: library.userData });
  const { page } = app;
  await openAsKnownUser(page, `#/project/${library.id}/review`);
  await page.waitForSelector('.review-text');
  return { ...library, page };
}

/** Drags the mouse over a piece of the text, from one side of it to the other. */
async function drag(page: Page, piece: string): Promise<void> {
  const [from, to] = await page.evaluate((wanted) => {
    const pane = document.querySelector('.review-text')!;
    const start = pane.textContent!.indexOf(wanted);
    // Finds where a character stands on the screen. It adds up the lengths of the text nodes until
    // one holds the offset: with nodes of 10 and 5 units, offset 12 is unit 2 of the second. The
    // point lies half a pixel inside the character's box, so the drag begins and ends on the
    // wanted characters and not on their neighbours.
    const place = (offset: number, side: 'left' | 'right') => {
      const texts = document.createTreeWalker(pane, NodeFilter.SHOW_TEXT);
      let passed = 0;
      for (let node = texts.nextNode() as Text; node; node = texts.nextNode() as Text) {
        if (offset < passed + node.length) {
          const range = document.createRange();
          range.setStart(node, offset - passed);
          range.setEnd(node, offset - passed + 1);
          const box = range.getBoundingClientRect();
          return { x: side === 'left' ? box.left + 0.5 : box.right - 0.5, y: box.top + box.height / 2 };
        }
        passed += node.length;
      }
      throw new Error(`No such text: ${wanted}`);
    };
    return [place(start, 'left'), place(start + wanted.length - 1, 'right')];
  }, piece);
  await page.mouse.move(from!.x, from!.y);
  await page.mouse.down();
  // Several moves on the way, as a hand would make them, and not one jump.
  await page.mouse.move(to!.x, to!.y, { steps: 4 });
  await page.mouse.up();
}

/** What the library holds of a review once it is saved: "text decision", in text order. */
const stored = (page: Page, id: string): Promise<string[]> =>
  page.evaluate(async (projectId) => {
    const { spans } = await quorvan.review.load(projectId);
    return spans.map(({ text, decision }) => `${text} ${decision}`);
  }, id);

it('takes a letter from detection to the exported file, with the keyboard but for marking in the text', async () => {
  const { page, id, userData } = await openReview(letter);
  await press(page, 'Developer');
  await press(page, 'Run detection');
  await page.waitForSelector('mark');
  const [shown, text] = await page.evaluate(
    async (projectId) => [
      document.querySelector('.review-text')!.textContent,
      (await quorvan.review.load(projectId)).originalText,
    ],
    id,
  );
  // The page must show the stored text unit for unit, or a place marked on the page would mean
  // another place in the document.
  expect(shown).toBe(text);

  await press(page, '601 202 303', null);
  // Right and Left choose the button within a row, Up and Down change the row and keep the button.
  // Two steps right is the button that keeps, one step right the one that redacts, which is why
  // the last Up and Enter redact the number.
  for (const key of [
    'ArrowRight',
    'ArrowRight',
    'Enter',
    'ArrowDown',
    'ArrowLeft',
    'Enter',
    'ArrowUp',
    'Enter',
  ] as const)
    await page.keyboard.press(key); // keeps the number, redacts the first address, redacts the number after all
  await vi.waitFor(
    async () =>
      expect(await stored(page, id)).toEqual([
        '601 202 303 accepted',
        'jan@example.com accepted',
        'ola@example.com pending',
      ]),
    30_000,
  );

  await drag(page, 'Jose\u0301 & <b>Qoë');
  // Begins before the number that is already marked and ends within it. The two become one span,
  // which still counts as a phone number.
  await drag(page, 'call 601');
  await vi.waitFor(
    async () =>
      expect(await stored(page, id)).toEqual([
        'Jose\u0301 & <b>Qoë accepted',
        'call 601 202 303 accepted',
        'jan@example.com accepted',
        'ola@example.com pending',
      ]),
    30_000,
  );

  await page.focus('[aria-label="Toggle redacted view"]');
  await page.keyboard.press('Enter');
  await page.waitForSelector('.token');
  // Tokens are numbered for each kind by itself. The second address is hidden as well, although it
  // is still pending.
  const redacted = letter
    .replace('Jose\u0301 & <b>Qoë', '<PERSON_1>')
    .replace('call 601 202 303', '<PHONE_1>')
    .replace('jan@example.com', '<EMAIL_1>')
    .replace('ola@example.com', '<EMAIL_2>');
  expect(await page.$eval('.review-text', (pane) => pane.textContent)).toBe(redacted);

  const file = join(userData, 'letter.txt');
  app!.answerDialog([file]);
  await choose(page, 'Export redacted document');
  await press(page, 'Confirm');
  // Tokens in the file carry an extra part that the page leaves out: without it,
  // `<PV_A1B2C3_EMAIL_1>` is `<EMAIL_1>`, and file and page must agree.
  await vi.waitFor(() => expect(readFileSync(file, 'utf8').replace(/PV_\w{6}_/g, '')).toBe(redacted), 30_000);
});

it.each([
  // The page may be gone before it has answered that it closes.
  ['the window closes', () => app!.page.close({ runBeforeUnload: true }).catch(() => {})],
  ['Quorvan is told to end', () => app!.quit()],
])('keeps in clear what is double-clicked, although %s right after it', async (_what, end) => {
  const { page, id, userData } = await openReview(letter);
  await press(page, 'Developer');
  await press(page, 'Run detection');
  await page.waitForSelector('mark');
  await page.setViewport({ width: 900, height: 500 }); // too low for the whole letter
  const { x, y } = await (await page.$('mark'))!.clickablePoint();
  await page.mouse.move(x, y);
  // A press with count 1 and one with count 2 at the same point make a double click.
  for (const clickCount of [1, 2]) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    await new Promise((resolve) => setTimeout(resolve, 200)); // a text that moved would be under the second click
  }
  await end();
  // The first app must be gone before a second one opens the same folder.
  await app!.ended;
  const again = await openReview(letter, { userData, id });
  expect(await stored(again.page, id)).toContain('601 202 303 rejected');
});

it('draws the whole text when the user searches the page, or the browser would say that a name is not there', async () => {
  // 3000 lines of 21 characters, far more than the page draws at first. The name at the end has 12
  // characters, the length that `end` cuts off.
  const { page } = await openReview(`${'A line about nobody.\n'.repeat(3000)}Signed by Jan Kowalski`);
  await page.keyboard.press('Escape'); // which kind of document it is
  const end = () => page.$eval('.review-text', (pane) => pane.textContent.slice(-12));
  // Makes sure that the end is really missing before the search, since the last check would prove
  // nothing otherwise.
  expect(await end()).not.toBe('Jan Kowalski');
  await page.keyboard.down('Control');
  await page.keyboard.press('KeyF');
  await page.keyboard.up('Control');
  await vi.waitFor(async () => expect(await end()).toBe('Jan Kowalski'), 10_000);
});
