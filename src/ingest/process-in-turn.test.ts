/*
 * Checks that tasks overlap while what they tell keeps the order of the items, and that a failure
 * stops further tasks from beginning.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { processInTurn } from './process-in-turn';

it('works side by side, and tells of it one after another', async () => {
  const told: string[] = [];
  let underWay = 0;
  let most = 0;
  await processInTurn([30, 0, 10, 0], 3, async (ms, inTurn) => {
    most = Math.max(most, ++underWay);
    inTurn(() => told.push(`begins ${ms}`));
    await wait(ms);
    inTurn(() => told.push(`ends ${ms}`));
    underWay--;
  });
  // The items of 0 and 10 ms finish before the one of 30, yet their messages are held back until
  // it is done.
  expect(told).toEqual([30, 0, 10, 0].flatMap((ms) => [`begins ${ms}`, `ends ${ms}`]));
  expect(most).toBe(3);
});

it('begins nothing more once a task has failed', async () => {
  const begun: number[] = [];
  const working = processInTurn([1, 2, 3, 4], 2, async (item) => {
    begun.push(item);
    await wait(item);
    if (item === 1) throw new Error('damaged');
  });
  await expect(working).rejects.toThrow('damaged');
  // Time enough for item 2 to end and for a wrongly begun 3 to show up.
  await wait(20);
  expect(begun).toEqual([1, 2]);
});
