/*
 * Opens a prepared letter in the review, asks for the names that may have been missed, and works
 * through the list with keys alone. After each key the test checks both the list and the focus,
 * because a row that disappears under the focus would otherwise leave a keyboard user nowhere.
 */
import type { Page } from 'puppeteer-core';
import { afterEach, expect, it, vi } from 'vitest';
import { createLibrary } from './create-library';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { keepPicture, openAsKnownUser, pressButton } from './steps';

let app: DrivenQuorvan | undefined;
afterEach(() => app?.quit());

/**
 * Two of the surnames come back alone. They are not suggested at first, only the full names are.
 */
const letter = `Dear neighbours,

the fence was mended by Piotr Nowak and paid for by Hannah Reeve. Nowak says that it will last.
Reeve keeps the bill, and Olga Brandt has a copy.

The committee`;

/** The texts of the suggestions, in order. */
const suggested = (page: Page): Promise<string[]> =>
  page.$$eval('li mark', (marks) => marks.map((mark) => mark.textContent ?? ''));

const focused = (page: Page): Promise<string | null> => page.evaluate(() => document.activeElement!.ariaLabel);

it('redacts what was missed with the keyboard, and looks again', async () => {
  const { userData, id } = createLibrary(letter);
  app = await driveQuorvan({ userData });
  const { page } = app;
  await openAsKnownUser(page, `#/project/${id}/review`);
  await pressButton(page, 'Cancel');
  await pressButton(page, 'Show possibly missed');
  await vi.waitFor(
    async () => expect(await suggested(page)).toEqual(['Piotr Nowak', 'Hannah Reeve', 'Olga Brandt']),
    30_000,
  );
  await keepPicture(page, 'possibly-missed');
  await page.setViewport({ width: 900, height: 600 });
  const [documentHeight, rows] = await page.evaluate(() => {
    const list = document.querySelector('li[data-index]')!.closest('ul')!;
    // One pixel of tolerance, so that a row ending exactly at the edge is not lost to rounding.
    const bottom = list.parentElement!.getBoundingClientRect().bottom + 1;
    const inView = [...list.children].filter((row) => row.getBoundingClientRect().bottom <= bottom);
    return [document.querySelector('.document-pane')!.clientHeight, inView.length];
  });
  expect(documentHeight).toBeGreaterThanOrEqual(199);
  // All three suggestions must fit in the small window, without scrolling.
  expect(rows).toBe(3);

  await page.focus('[aria-label="Redact Piotr Nowak"]');
  await page.keyboard.press('Enter');
  // The redacted row is gone, and the focus has moved to the same button of the next one.
  expect(await focused(page)).toBe('Redact Hannah Reeve');
  await page.waitForSelector('.review-text mark ::-p-text(Piotr Nowak)');
  // The name is known now, and so it is found alone too.
  await vi.waitFor(async () => expect(await suggested(page)).toEqual(['Nowak', 'Hannah Reeve', 'Olga Brandt']), 30_000);
  // The new row came in above the focused one, which must keep the focus all the same.
  expect(await focused(page)).toBe('Redact Hannah Reeve');
  // Down goes to the last row and stays on its redact button; Right then goes to the button beside
  // it.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowRight');
  expect(await focused(page)).toBe('Mark Olga Brandt as not PII');
  await page.keyboard.press('Enter');
  // After the last row there is no next one, so the focus falls back to the row before, again on
  // the same button.
  expect([await suggested(page), await focused(page)]).toEqual([
    ['Nowak', 'Hannah Reeve'],
    'Mark Hannah Reeve as not PII',
  ]);
});
