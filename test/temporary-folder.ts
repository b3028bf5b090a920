import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** All that tests write into the temporary folder is gone when they are done. */
export default function giveTestsAFolder(): () => void {
  const folder = mkdtempSync(join(tmpdir(), 'quorvan-'));
  process.env.TMPDIR = process.env.TEMP = folder;
  return () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
}
