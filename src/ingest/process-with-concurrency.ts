/** Runs a task for each item, in order, with at most `limit` of them under way. None begins after one has failed. */
export async function processWithConcurrency<T>(
  items: readonly T[],
  limit: number,
  task: (item: T) => Promise<unknown>,
): Promise<void> {
  // Whoever leaves a loop over a generator ends it, and so the loops of all others.
  const waiting = (function* () {
    yield* items;
  })();
  const work = async () => {
    for (const item of waiting) await task(item);
  };
  await Promise.all(Array.from({ length: Math.min(limit, items.length) }, work));
}
