/**
 * A console that is gone, as after `| head` or with its terminal, is no error: what is written there from now on is lost.
 * Otherwise each line would fail as an error that nobody caught, which is logged, which fails.
 */
export function outliveConsole(): void {
  for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {});
}
