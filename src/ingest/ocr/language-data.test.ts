/*
 * Exercises download, cache and digest check with a mocked fetch and a fresh cache folder.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { expect, it, vi } from 'vitest';
import { loadLanguageData } from './language-data';

it('fetches the data of a language once, and refuses another file than the one it knows', async () => {
  const cachePath = mkdtempSync(join(tmpdir(), 'quorvan-languages-'));
  const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(gzipSync('data')));
  // No digest is listed for "rus", so the fake file is accepted; the second round reads the cached
  // copy.
  for (let time = 0; time < 2; time++) expect(String(await loadLanguageData('rus', { cachePath }))).toBe('data');
  expect(fetched).toHaveBeenCalledTimes(1);
  // "tur" has a digest that the fake file does not match. With a langPath of the user's own, no
  // digest is checked.
  await expect(loadLanguageData('tur', { cachePath })).rejects.toThrow('OCR_LANGUAGE_DATA_MISSING');
  const langPath = 'https://data.example';
  expect(String(await loadLanguageData('tur', { cachePath, langPath }))).toBe('data');
  fetched.mockRestore();
});
