import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { writeFileAtomic } from './write-file-atomic';

vi.mock('node:fs', async (importOriginal) => ({
  ...(await importOriginal<typeof import('node:fs')>()),
  fsyncSync: () => {
    throw Object.assign(new Error('ENOSPC: no space left on device'), { code: 'ENOSPC' });
  },
}));

it('says in words that the disk is full, and leaves the file as it was', () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorvan-full-'));
  writeFileSync(join(folder, 'a.json'), 'old');
  expect(() => writeFileAtomic(join(folder, 'a.json'), 'new')).toThrow('The disk is full. Free some space');
  expect([readFileSync(join(folder, 'a.json'), 'utf8'), readdirSync(folder)]).toEqual(['old', ['a.json']]);
});
