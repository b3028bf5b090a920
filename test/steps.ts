import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import type { KeyInput, Page } from 'puppeteer-core';
import type { Bridge } from '../src/shared/channels';

declare const quorvan: Bridge;

/* What several tests do in the window. */

/** Waits for the button and presses it at once: a mouse would miss one that moves away meanwhile. */
export async function pressButton(page: Page, name: string): Promise<void> {
  await page.waitForFunction(
    (wanted) => {
      const buttons = [...document.querySelectorAll<HTMLButtonElement>('button:enabled:not([inert] *)')];
      const button = buttons.find((each) => (each.ariaLabel || each.textContent)?.trim() === wanted);
      button?.focus();
      button?.click();
      return !!button;
    },
    {},
    name,
  );
}

/** Presses Tab until a control has the focus, then the key. With a name, its label or text begins with that. */
export async function tabTo(page: Page, selector: string, key?: KeyInput | null, name = ''): Promise<void> {
  const stands = (wanted: string, start: string, isInFocus: boolean) =>
    [...document.querySelectorAll<HTMLElement>(wanted)].some(
      (control) =>
        (control.ariaLabel || control.textContent || '').startsWith(start) &&
        (isInFocus ? control === document.activeElement : control.checkVisibility({ visibilityProperty: true })),
    );
  // A control that comes or unfolds takes no focus before it is drawn: on a busy computer, a hundred keys are faster.
  await page.waitForFunction(stands, {}, selector, name, false);
  for (let count = 0; count < 100; count++) {
    if (await page.evaluate(stands, selector, name, true)) return key ? page.keyboard.press(key) : undefined;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The Tab key never reaches "${name || selector}"`);
}

/** Presses Tab until the control of that name has the focus, then Enter or another key. */
export const press = (page: Page, name: string, key: KeyInput | null = 'Enter'): Promise<void> =>
  tabTo(page, 'a, button, input, select, textarea, summary, [tabindex]', key, name);

/** Chooses an entry of the review's menu with the arrow keys, and waits for the dialog that it opens. */
export async function choose(page: Page, entry: string): Promise<void> {
  await press(page, 'More actions');
  await page.waitForSelector('[role=menu]');
  while ((await page.evaluate(() => document.activeElement!.textContent)) !== entry)
    await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await page.waitForSelector('[role=dialog]');
}

/** Opens a page of the window as somebody who has been here before: no first run, no questions. */
export async function openAsKnownUser(page: Page, address = ''): Promise<void> {
  await page.evaluate(async (hash) => {
    await quorvan.user.completeOnboarding();
    await quorvan.analytics.setConsent(false);
    await quorvan.config.set('notifications.askAgain', false);
    location.hash = hash;
  }, address);
  await page.reload();
}

/** Keeps a picture of what stands there, for whoever wants to look: QUORVAN_PICTURES=/tmp/pictures npm test. */
export async function keepPicture(page: Page, name: string): Promise<void> {
  const folder = process.env.QUORVAN_PICTURES;
  if (!folder) return;
  await mkdir(folder, { recursive: true });
  for (const width of [900, 1600]) {
    await page.setViewport({ width, height: 900 });
    await new Promise((resolve) => setTimeout(resolve, 400)); // until all has moved into its place
    await page.screenshot({ path: join(folder, `${name}-${width}.png`) });
  }
}
