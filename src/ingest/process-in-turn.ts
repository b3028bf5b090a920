import { processWithConcurrency } from './process-with-concurrency';

/**
 * Runs a task for each item, at most `limit` of them side by side. What a task does `inTurn` waits until all items before
 * its own are done, so that it happens as if they were worked on one by one.
 */
export async function processInTurn<T>(
  items: readonly T[],
  limit: number,
  task: (item: T, inTurn: (action: () => void) => void) => Promise<void>,
): Promise<void> {
  const waiting = items.map((): (() => void)[] => []);
  const done = new Set<number>();
  let current = 0;
  await processWithConcurrency([...items.entries()], limit, async ([index, item]) => {
    await task(item, (action) => void (index === current ? action() : waiting[index]!.push(action)));
    done.add(index);
    while (done.has(current)) {
      current++;
      for (const action of waiting[current]?.splice(0) ?? []) action();
    }
  });
}
