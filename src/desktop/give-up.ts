/** Tells the person who started Quorvan why it can't go on, and ends. */
export function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

/** For a folder of Quorvan that can't be written to. */
export const giveUpFolder = (folder: string, error: unknown): never =>
  giveUp(
    `Quorvan can't write to ${folder} (${(error as Error).message}). Make sure that you may write there and that the disk has room, then start again.`,
  );
