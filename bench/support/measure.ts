/** Prints the median and the slowest of several runs. */
export function measure(name: string, work: (run: number) => unknown, runs = 20): void {
  const times = Array.from({ length: runs }, (_, run) => {
    const start = performance.now();
    work(run);
    return performance.now() - start;
  }).sort((a, b) => a - b);
  const median = times[runs >> 1]!;
  console.log(
    `${name.padEnd(34)}${median.toFixed(1).padStart(9)} ms${times.at(-1)!.toFixed(1).padStart(9)} ms at worst`,
  );
}
