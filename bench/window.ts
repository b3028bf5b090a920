/*
 * Measures the running application from outside: each run drives a window, has the page take its
 * own times, and prints them here. Two plain starts give the time to the first drawing, then a
 * test application answers requests, short and long. The runs follow one another, so no window
 * slows down the next.
 */
import { rmSync } from 'node:fs';
import type { Bridge } from '../src/shared/channels';
import { buildScript } from '../test/build-script';
import { type DrivenQuorvan, driveQuorvan } from '../test/drive-quorvan';

declare const quorvan: Bridge;

/*
 * The first page must be drawn within 2 s of the start (the packages are installed and the build is fresh).
 * A request must be answered within 10 ms, and 50 MB must come without a stall.
 */

async function withWindow(script: string | undefined, look: (app: DrivenQuorvan) => Promise<void>) {
  // The application has to quit before its data folder is removed, as it may write there until
  // then.
  const app = await driveQuorvan({ script });
  await look(app);
  await app.quit();
  rmSync(app.userData, { recursive: true, force: true });
}
const milliseconds = (time: number) => `${time.toFixed(1).padStart(9)} ms`;

for (const start of ['first start', 'first start, once more']) {
  const startedAt = Date.now();
  await withWindow(undefined, async ({ page }) => {
    await page.waitForFunction(() => performance.getEntriesByType('paint').length);
    // The two processes count performance.now() from different moments, so the page's time is
    // turned into clock time, which can be held against Date.now(). An origin 700 ms after
    // startedAt and a paint at 150 ms make 850 ms.
    const drawnAt = await page.evaluate(
      () => performance.timeOrigin + performance.getEntriesByType('paint')[0]!.startTime,
    );
    console.log(start.padEnd(34) + milliseconds(drawnAt - startedAt));
  });
}

await withWindow(await buildScript('src/desktop/testing/test-app.ts'), async ({ page }) => {
  // The inner function runs in the page and can't see the variables around it, so key and runs are
  // handed over as arguments.
  const measure = (key: string, runs: number) =>
    page.evaluate(
      async (name, times) => {
        let last = performance.now();
        let stall = 0;
        // The timer can't fire while the page's thread is busy, so a long gap between two ticks is
        // a stall: ticks at 100 and 340 ms make 240.
        const watch = setInterval(() => {
          stall = Math.max(stall, performance.now() - last);
          last = performance.now();
        }, 5);
        const start = performance.now();
        for (let run = 0; run < times; run++) await quorvan.config.get(name);
        const time = (performance.now() - start) / times;
        clearInterval(watch);
        return { time, stall };
      },
      key,
      runs,
    );
  const short = await measure('short', 200);
  console.log(`${'a request and its answer'.padEnd(34)}${milliseconds(short.time)}`);
  const long = await measure('long', 1);
  console.log(`${'50 MB'.padEnd(34)}${milliseconds(long.time)}, the page stands still for ${milliseconds(long.stall)}`);
});
