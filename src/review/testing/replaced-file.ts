import { chmodSync, linkSync, readFileSync, statSync, writeFileSync } from 'node:fs';

/**
 * Puts a file where the next one will be saved. Answers a look at what became of it: its old content, "whole" unless
 * the new one was written into it, where a full disk would have left half of a text; and the rights of the new file.
 */
export function replacedFile(path: string): () => [oldContent: string, mode: number] {
  const second = `${path}.link`;
  writeFileSync(path, 'whole');
  chmodSync(path, 0o640);
  linkSync(path, second);
  return () => [readFileSync(second, 'utf8'), statSync(path).mode & 0o777];
}
