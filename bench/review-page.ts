/*
 * Drives two real windows. First a browser opens the preview server with the invented bridge
 * injected, and measure times clicks, scrolling and typing results on one page, each step starting
 * from the state the last one left. Then that browser is closed, a library is written to disk, and
 * the application itself is started on it to see how long its window stands still around a save.
 */
import { rmSync } from 'node:fs';
import { build } from 'esbuild';
import puppeteer from 'puppeteer-core';
import { preview } from 'vite';
import { saveReview } from '../src/review/save-review';
import { driveQuorvan } from '../test/drive-quorvan';
import { openAsKnownUser } from '../test/steps';
import { createLongLibrary } from './support/long-library';

/*
 * The review of 1,000 pages with 10,000 finds, all on show at once, in the window's real build with an invented main
 * process. A decision must be drawn within 100 ms, and scrolling must not miss frames. At last the same in the application
 * itself, where each decision is saved while the next ones are made.
 */

const { outputFiles } = await build({
  stdin: {
    contents: `import { fakeFromAddress } from './src/renderer/fake/fake-from-address';
      Object.assign(window, { quorvan: fakeFromAddress('?findings=10000').bridge });`,
    resolveDir: process.cwd(),
  },
  bundle: true,
  write: false,
  format: 'iife',
});

/**
 * Serves what was built before; nothing here builds the window.
 */
const server = await preview({ preview: { port: 4900 } });
const browser = await puppeteer.launch({
  executablePath: process.env.QUORVAN_BROWSER,
  args: ['--no-sandbox'],
  defaultViewport: { width: 1600, height: 1000 },
});
const page = await browser.newPage();
// Runs ahead of the page's own scripts, so window.quorvan exists when they start. It must be
// registered before goto. The bundle is an iife because it is injected as a plain script.
await page.evaluateOnNewDocument(outputFiles[0]!.text);
await page.goto(`${server.resolvedUrls!.local[0]}#/project/supplier/review`);
await page.waitForSelector('nav .source-row', { timeout: 60_000 });

const session = await page.createCDPSession();
// Must come before Performance.enable. With thread ticks, time in which other programs hold the
// processor does not count.
await session.send('Performance.setTimeDomain', { timeDomain: 'threadTicks' });
await session.send('Performance.enable');
const busySeconds = async (): Promise<number> => {
  const { metrics } = await session.send('Performance.getMetrics');
  // A running total in seconds since the start, so callers take the difference of two readings.
  return metrics.find(({ name }) => name === 'TaskDuration')!.value;
};

/**
 * Runs work in the page several times: how long until its result is on the screen, and how much of that the page was at
 * work, which holds on a busy machine too.
 */
async function measure(name: string, runs: number, work: (run: number) => void): Promise<void> {
  const times: number[] = [];
  let busy = 0;
  for (let run = 0; run < runs; run++) {
    const before = await busySeconds();
    times.push(
      await page.evaluate(
        async (source, count) => {
          // The work crosses into the page as source text and is built anew there. It can use its
          // run number and the page's globals, but no variable of this module.
          const act = new Function(`return ${source}`)() as (run: number) => void;
          // An animation frame callback runs before its frame is painted; the timeout set inside
          // it fires afterwards.
          const drawn = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
          await drawn();
          const start = performance.now();
          act(count);
          await drawn();
          return performance.now() - start;
        },
        String(work),
        run,
      ),
    );
    busy += (await busySeconds()) - before;
    // Work that trails behind falls into this pause, outside the readings of either run.
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  times.sort((a, b) => a - b);
  // Median, worst and mean busy time. For 20 runs the median is the eleventh value; 0.4 busy
  // seconds over 20 runs print as 20 ms.
  const figures = [times[runs >> 1]!, times.at(-1)!, (busy * 1000) / runs].map((time) => time.toFixed(0).padStart(6));
  console.log(`${name.padEnd(34)}${figures[0]} ms${figures[1]} ms at worst${figures[2]} ms at work`);
}

await page.evaluate(() => document.querySelector<HTMLElement>('nav .source-row')!.click());
await measure('show all 1,000 pages', 1, () => document.querySelector<HTMLElement>('nav .row[title$=".pdf"]')!.click());
await measure('accept or keep one find', 20, (run) => {
  document.querySelector<HTMLElement>(`[data-row="${run % 8}"] [data-button="${1 + (run % 2)}"]`)!.click();
});
await measure('select a find in the text', 20, (run) => {
  document.querySelectorAll<HTMLElement>('mark')[run % 6]!.click();
});
await measure('change the label filter', 20, (run) => {
  document.querySelectorAll<HTMLElement>('button.chip-tone')[run % 2]!.click();
});
await measure('move the threshold', 20, (run) => {
  const slider = document.querySelector<HTMLInputElement>('input[type=range]')!;
  // A UI library such as React may put its own value property on the element and ignore an input
  // event whose value it already knows. The prototype's setter goes around that.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(slider, String(50 + run));
  slider.dispatchEvent(new Event('input', { bubbles: true }));
});
for (const [name, selector] of [
  ['scroll the text by a screen', 'section:has(> header + .card)'],
  ['scroll the table by a screen', 'div:has(> .span-table)'],
] as const) {
  // Kept on window because the work cannot carry the selector with it; this also keeps the search
  // out of the timing.
  await page.evaluate((query) => Object.assign(window, { scroller: document.querySelector(query) }), selector);
  await measure(name, 40, () => (window as never as { scroller: Element }).scroller.scrollBy(0, 350));
  await measure(`${name.split(' by')[0]} anywhere`, 20, (run) => {
    const { scroller } = window as never as { scroller: Element };
    // Jumps to 0, 37, 74, 11, 48 % of the height and so on, so neighbouring runs land far apart.
    scroller.scrollTo(0, scroller.scrollHeight * ((run * 0.37) % 1));
  });
}
await measure('accept all 10,000', 1, () => {
  [...document.querySelectorAll<HTMLElement>('button')].find((button) => button.textContent === 'Accept all')!.click();
});

await page.evaluate(async () => {
  const choose = (name: string) =>
    [...document.querySelectorAll<HTMLElement>('button')].find(({ title }) => title.startsWith(name))!.click();
  choose('More actions');
  // Gives the menu time to appear, as its entry is looked up right after.
  await new Promise((resolve) => setTimeout(resolve, 100));
  choose('Restore AI answer');
});
const field = await page.waitForSelector('textarea');
const words = ' has to answer by Friday, says the model.';
// With the old content selected, the inserted text replaces it. sendCharacter then puts it in at
// one go, without a key press for each character.
await field!.evaluate((element) => element.select());
await page.keyboard.sendCharacter(`<PV_7K2QXM_PERSON_2>${words}\n`.repeat(1000));
await measure('draw 1,000 restored placeholders', 1, () => {
  [...document.querySelectorAll<HTMLElement>('button')].find((button) => button.textContent === 'Restore')!.click();
});

await browser.close();
await server.close();

const { userData, db, projectId, spans } = createLongLibrary();
saveReview(db, { projectId, spans, expectedRevision: 0 });
db.exec("UPDATE projects SET redaction_mode = 'legal'");
// Closed before the application opens the same library.
db.close();
const app = await driveQuorvan({ userData });
await openAsKnownUser(app.page, `#/project/${projectId}/review`);
await app.page.waitForSelector('[data-row="7"]', { timeout: 60_000 });
const times = await app.page.evaluate(async () => {
  const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
  const found: number[] = [];
  for (let run = 0; run < 20; run++) {
    // Rows repeat after 7 runs and buttons after 2, so a row gets the other button each time it
    // comes round: row 0 has button 1 in run 0 and button 2 in run 7.
    document.querySelector<HTMLElement>(`[data-row="${run % 7}"] [data-button="${1 + (run % 2)}"]`)!.click();
    await wait(300);
    let longest = 0; // a save begins 500 ms after the decision
    // Watches from 300 to 1,800 ms after the click. Zero timeouts follow each other closely while
    // the page is free, so a long gap between two of them means that it was blocked.
    for (let last = performance.now(), end = last + 1500; last < end; ) {
      await wait(0);
      const now = performance.now();
      longest = Math.max(longest, now - last);
      last = now;
    }
    found.push(longest);
  }
  return found.sort((a, b) => a - b);
});
console.log(`longest stand-still during a save ${times[10]!.toFixed(0)} ms, ${times.at(-1)!.toFixed(0)} ms at worst`);
// The application must have ended before its data folder is removed.
await app.quit();
rmSync(userData, { recursive: true });
