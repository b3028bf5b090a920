/*
 * Builds the renderer once into a temporary folder, serves it, and drives it in a real browser
 * with clicks and keys. The server and the browser are shared by the tests, while each test opens
 * a page in a browser context of its own, which is closed afterwards. The query and the hash of
 * the address choose the state that a test starts from. Most steps wait for a text, an element or
 * the focus to appear, as the window draws in its own time.
 */
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import puppeteer, { type Browser, type Page } from 'puppeteer-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';

/* The window in a plain browser, with the invented main process that developing uses. */

let outDir: string;
/**
 * Set in `beforeAll`, so it can be read inside tests and hooks but not while the tests are being
 * declared.
 */
let server: PreviewServer;
let browser: Browser;

beforeAll(async () => {
  outDir = await mkdtemp(join(tmpdir(), 'quorvan-window-'));
  // Has to be set before the build, since Vite writes such variables into the bundle. The ending
  // `.invalid` is reserved and leads to no host, so a report can be watched as a request without
  // arriving anywhere.
  vi.stubEnv('VITE_CRASH_ENDPOINT', 'https://key@crash-reports.invalid/1');
  await build({ logLevel: 'error', build: { outDir, emptyOutDir: true, minify: false } });
  // Port 0 lets the system pick a free one, which is why `open` asks the server for its address.
  server = await preview({ logLevel: 'error', build: { outDir }, preview: { port: 0 } });
  // Containers often lack what Chromium's sandbox needs, and give it too little shared memory.
  const args = ['--no-sandbox', '--disable-dev-shm-usage'];
  // puppeteer-core brings no browser along, so the path of an installed one comes from the
  // environment.
  browser = await puppeteer.launch({ executablePath: process.env.QUORVAN_BROWSER, args });
});
// When `beforeAll` fails halfway, the browser or the server may be unset, hence the optional
// calls.
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

// A page that is left open goes on drawing, and takes the time of the next ones.
afterEach(() => Promise.all(browser.browserContexts().map((context) => context.id && context.close())));

/**
 * A fresh context has its own storage, so an answer that one test stores is not there for the
 * next.
 */
async function open(address: string): Promise<Page> {
  const page = await (await browser.createBrowserContext()).newPage();
  page.setDefaultTimeout(120_000);
  await page.goto(`${server.resolvedUrls!.local[0]}${address}`);
  return page;
}
/**
 * Finds a button by its role and accessible name, so an icon button is found by its label.
 */
const button = (name: string) => `::-p-aria([role="button"][name="${name}"])`;
/**
 * The locator waits until the button is there and can be clicked, so callers need no wait of their
 * own.
 */
const press = (page: Page, name: string) => page.locator(button(name)).click();
const shows = (page: Page, text: string) => page.waitForSelector(`::-p-text(${text})`);
/**
 * The label goes before the text, since the text of an icon button says nothing.
 */
const focused = (page: Page) =>
  page.evaluate(() => document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent);

it('leads a new user from the first screen to the question about analytics', async () => {
  const page = await open('?first');
  await press(page, 'Get Started');
  for (const step of ['Extract Text', 'Your Privacy']) {
    await shows(page, step);
    // Enter goes to whatever has the focus, so it must not be pressed before the new step has
    // moved the focus to its button.
    await page.waitForFunction(() => document.activeElement?.textContent === 'Continue');
    await page.keyboard.press('Enter');
  }
  await shows(page, 'Before You Begin');
  await press(page, 'Continue'); // not accepted yet
  await page.locator('label').click();
  await press(page, 'Continue');
  await shows(page, 'Welcome to Quorvan!');
  await shows(page, 'Help improve Quorvan');
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
});

it('asks about analytics once more when the answer cannot be stored, and then lets the user go on', async () => {
  const page = await open('?ask&unwritable');
  await press(page, 'No thanks');
  // That a dialog stays cannot be waited for, so it gets time in which it would have closed.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(await page.$('[role=dialog]')).not.toBeNull();
  await press(page, 'No thanks');
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
});

it('keeps the keyboard inside a dialog that a double-click opened, and gives the focus back', async () => {
  const page = await open('?gallery');
  // The second click comes when the dialog may already be opening, and must neither close it nor
  // confirm.
  await page.locator(button('ask')).click({ count: 2 });
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'Close');
  const order = [await focused(page)];
  for (let step = 0; step < 3; step++) {
    await page.keyboard.press('Tab');
    order.push(await focused(page));
  }
  // Three presses of Tab after the first look give four entries. The last equals the first, which
  // shows that the focus goes round inside the dialog.
  expect(order).toEqual(['Close', 'Cancel', 'Confirm', 'Close']);
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
  expect(await focused(page)).toBe('ask');
});

it('gives the focus back also where a button of the dialog took it, and lets no key leave from its text', async () => {
  const page = await open('?no-models#/project/lease/review');
  for (const name of ['Detect PII', 'Run detection', 'Confirm']) await press(page, name);
  await page.waitForFunction(() => document.activeElement?.textContent === 'Start detection');
  // A click on plain text takes the focus off the buttons. Shift+Tab from there has to reach the
  // last button of the dialog, not the page behind it.
  await page.locator('[role=dialog] p').click();
  await page.keyboard.down('Shift');
  await page.keyboard.press('Tab');
  await page.keyboard.up('Shift');
  expect(await focused(page)).toBe('Start detection');
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
  // "Confirm" was pressed last, but the focus goes to "Detect PII", where the sequence began.
  expect(await focused(page)).toBe('Detect PII');
});

it('fetches the code of a page anew when that failed', async () => {
  const page = await open('#/');
  // The first page must be complete before requests are cut off, so that the failure hits the code
  // of the settings page.
  await shows(page, 'Lease dispute');
  await page.setRequestInterception(true);
  // The handler reads this at each request, so one assignment brings the network back.
  let isOffline = true;
  page.on('request', (request) => void (isOffline ? request.abort() : request.continue()));
  await page.locator('::-p-aria([role="link"][name="Settings"])').click();
  await shows(page, 'Something went wrong');
  isOffline = false;
  await press(page, 'Try Again');
  await shows(page, 'Manage your account');
});

it('reports an error without what the user clicked on, or what stands on the console', async () => {
  const page = await open('?consent#/settings');
  // Starts listening before the error is thrown, and is awaited later; otherwise a quick report
  // could be missed.
  const report = page.waitForRequest((request) => request.url().includes('crash-reports.invalid'));
  await shows(page, 'Manage your account');
  // The click, the log line and the error are repeated, so that one round falls after the client
  // has started. The click and the log line come before the error, where a client that records
  // them would add them to the report.
  await page.addScriptTag({
    content: `
      document.body.insertAdjacentHTML('beforeend', '<button title="Ines Okafor"></button>');
      setInterval(() => {
        document.querySelector('[title="Ines Okafor"]').click();
        console.log('Ines Okafor');
        throw new Error('out of order');
      }, 300); // the client for reports is still on its way`,
  });
  const text = (await report).postData();
  // Shows first that this is the right report, as an empty one would also lack the name.
  expect(text).toContain('out of order');
  expect(text).not.toContain('Okafor');
});

it('turns the pages of the preview by keyboard', async () => {
  const page = await open('?gallery');
  await press(page, 'Expand page 2');
  await shows(page, 'Page 2 of 12');
  await shows(page, 'Warnings (2)');
  // Two steps from page 2 lead to page 4.
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await shows(page, 'Page 4 of 12');
  await shows(page, 'the source file is missing');
  await page.keyboard.press('t');
  await page.waitForFunction(() => !document.body.textContent?.includes('Extracted text'));
});

it('opens the very page that was clicked twice, whatever the first click brings up', async () => {
  const page = await open('#/project/lease/ocr');
  const card = await page.waitForSelector('.page-card:nth-child(2) button');
  await card!.scrollIntoView();
  // The point is worked out once, 30 by 20 pixels into the card, so both clicks hit the same spot
  // even if something has come up there in the meantime.
  const { x, y } = await card!.clickablePoint({ x: 30, y: 20 });
  // A click count of 2 makes the browser see the second click as part of a double-click. The pause
  // lets the window draw what the first one caused.
  for (const clickCount of [1, 2]) {
    await page.mouse.click(x, y, { clickCount });
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  await shows(page, 'Page 2 of 3');
});

it.each(['en', 'ru'])('gives the document half of a small screen, and every button its words: %s', async (language) => {
  const page = await open(`?findings=13&lang=${language}#/project/lease/review`);
  await page.setViewport({ width: 1366, height: 768 });
  await page.waitForSelector('.span-table');
  const share = await page.evaluate(() => {
    const height = (selector: string) => document.querySelector(selector)!.getBoundingClientRect().height;
    return height('section:has(> .card .review-text)') / height('#main-content');
  });
  // Slightly less than half, so that a few pixels of difference do not fail the test.
  expect(share).toBeGreaterThan(0.49);
  for (const width of [900, 683]) {
    await page.setViewport({ width, height: 768 });
    // Content wider than its button is cut off. One pixel is allowed for rounding, and buttons
    // with the class `truncate` are left out because they shorten their text by design.
    const cut = await page.$$eval('main button:not(.truncate)', (buttons) =>
      buttons.filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth + 1).map((each) => each.textContent),
    );
    expect(cut).toEqual([]);
  }
});

it('never drops the focus: what takes the place of a control gets it', async () => {
  const page = await open('#/project/lease/review');
  await page.waitForSelector('.review-text');
  // Uses the keyboard alone, so that the control has the focus at the moment it goes away.
  const pressEnterOn = async (name: string) => {
    await page.focus(button(name));
    await page.keyboard.press('Enter');
  };
  const focusComesTo = (name: string) =>
    page.waitForFunction(
      (wanted) => (document.activeElement!.ariaLabel ?? document.activeElement!.textContent) === wanted,
      {},
      name,
    );
  await pressEnterOn('Collapse');
  await focusComesTo('Sources');
  await pressEnterOn('Detect PII');
  await focusComesTo('Close');
  await pressEnterOn('Run detection');
  await page.waitForSelector(button('Confirm'));
  await pressEnterOn('Confirm');
  // The cancel button takes the focus while detection runs. When detection ends, that button goes
  // too, and the focus returns to "Detect PII".
  await focusComesTo('Cancel detection');
  await focusComesTo('Detect PII');
  await pressEnterOn('Back');
  await page.waitForFunction(() => location.hash === '#/' && document.activeElement?.id === 'main-content');
});

it('makes one stop of a list, with the arrow keys inside', async () => {
  const page = await open('?findings=10000#/project/supplier/review');
  await page.waitForSelector('.review-text');
  await page.focus(button('Collapse'));
  const order: unknown[] = [];
  // The first Tab enters the list, the two arrows reach pages 1 and 2, and End reaches page 1000.
  // One more Tab leaves the list, without a stop at the rows between.
  for (const key of ['Tab', 'ArrowDown', 'ArrowDown', 'End', 'Tab'] as const) {
    await page.keyboard.press(key);
    order.push(await focused(page));
  }
  expect(order).toEqual([
    'All files of the case.pdf',
    expect.stringContaining('1.Page 1'),
    expect.stringContaining('2.Page 2'),
    expect.stringContaining('1000.Page 1000'),
    'Supplier contract 2026',
  ]);
});

it("goes round the library's states with the arrow keys, and chooses none", async () => {
  const page = await open('#/');
  await page.waitForSelector('[role=radio]');
  await page.focus('[role=radio]');
  const order: unknown[] = [];
  for (const key of ['ArrowDown', 'ArrowUp', 'ArrowLeft', 'ArrowRight'] as const) {
    await page.keyboard.press(key);
    order.push(await focused(page));
  }
  // Starting from "All", down and up go to the neighbour and back. Left then wraps round to the
  // last state, and right wraps back to the first.
  expect(order).toEqual(['Pending', 'All', 'Complete', 'All']);
  // Moving the focus must leave the checked state as it was.
  expect(await page.$eval('[aria-checked=true]', (choice) => choice.textContent)).toBe('All');
});

it('takes a deleted project out of a filtered library, and then shows what is left of it', async () => {
  const page = await open('#/');
  await page.locator('::-p-aria([role="radio"][name="Awaiting"])').click();
  await page.waitForFunction(() => document.querySelectorAll('.project-card').length === 2);
  await press(page, 'L');
  await press(page, 'Delete Lease dispute, flat 12');
  // The menu entry and the button that confirms share the name "Delete", so the role tells them
  // apart.
  for (const role of ['menuitem', 'button']) await page.locator(`::-p-aria([role="${role}"][name="Delete"])`).click();
  await page.waitForFunction(() => /^Supplier/.test(document.querySelector('.project-card h2')?.textContent ?? ''));
});

it('shows the error of a part that breaks, and tries it again', async () => {
  const page = await open('?gallery');
  await press(page, 'break');
  await shows(page, 'This part was broken on purpose.');
  await press(page, 'Try Again');
  await page.waitForFunction(() => !document.body.textContent?.includes('broken on purpose'));
});

it('covers the window between pages, but not between the steps of one project', async () => {
  const page = await open('#/project/lease/ocr');
  await page.waitForSelector('#main-content h1');
  // Passed as a string, so that the undeclared `covered` becomes a global that later calls can
  // read. An observer counts because the cover could come and go between two looks from outside.
  await page.evaluate(`
    covered = 0;
    const cover = document.querySelector('[aria-label=Loading]');
    new MutationObserver(() => { if (cover.ariaHidden === 'false') covered++; }).observe(cover, { attributes: true });
  `);
  const covered = () => page.evaluate('covered');
  const reaches = (step: string) =>
    page.waitForFunction(
      (name) => document.querySelector('[aria-current=page]:not(a)')?.textContent === name,
      {},
      step,
    );
  await page.evaluate(() => void (location.hash = '#/project/lease/review'));
  await reaches('Review');
  await page.locator('::-p-aria([role="link"][name="Text Extraction"])').click();
  await reaches('Text Extraction');
  // Read before leaving the project, since the next click is meant to raise the count.
  expect(await covered()).toBe(0);
  await page.locator('::-p-aria([role="link"][name="New Project"])').click();
  await page.waitForFunction('covered > 0');
  await page.waitForSelector('[aria-label=Loading][aria-hidden=true]');
});

it('lists dropped files once, draws only those in view, and keeps the place of one that is removed', async () => {
  const page = await open('#/');
  await page.waitForSelector('#main-content h1');
  // Runs inside the page because the files and the drop event have to be created there. The files
  // are empty; their names are enough for the list.
  await page.$eval('#main-content h1', (heading) => {
    const dataTransfer = new DataTransfer();
    for (let at = 1; at <= 300; at++) dataTransfer.items.add(new File([], `page ${at}.jpg`));
    heading.dispatchEvent(new DragEvent('drop', { bubbles: true, dataTransfer }));
  });
  await shows(page, '300 files');
  expect(await page.$$eval('tbody tr', (rows) => rows.length)).toBeLessThan(100);
  await page.focus('tbody [aria-label$="page 2.jpg"]');
  await page.keyboard.press('Enter');
  // Page 3 moves into the place of the removed page 2 and takes the focus.
  expect(await focused(page)).toMatch('page 3.jpg');
  // The distance is far beyond the end, and the browser stops at the last row.
  await page.$eval('table', (table) => table.parentElement!.scrollTo(0, 1e6));
  await shows(page, 'page 300.jpg');

  await page.goBack();
  await shows(page, 'Lease dispute');
  await page.goForward();
  await shows(page, 'Drop your file here');
});
