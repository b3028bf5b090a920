/*
 * Runs a batch whose language data cannot be fetched, and checks what the window and the project
 * are left with.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { openTestIngest } from '../testing/test-ingest';

const { repository, call, told, addScan } = openTestIngest();
afterEach(() => void vi.unstubAllEnvs());

it('tells how long it will take before it loads a language, and does not hold on to one that is missing', async () => {
  vi.stubEnv('QUORVAN_TESSDATA', 'http://127.0.0.1:9');
  vi.spyOn(console, 'error').mockReturnValue();
  const id = addScan(['Sehr geehrte Frau Lis']);
  const { language } = repository.getProject(id)!;
  await expect(call('project:startOCR', id, 'de', 'tesseract')).rejects.toThrow('OCR_LANGUAGE_DATA_MISSING');
  // The built-in engine reports progress before it starts, hence one message although no page is
  // read.
  expect(told('project:ocrProgress')).toMatchObject([{ pageNumber: 0, processedPages: 0, calibrated: true }]);
  expect(repository.getProject(id)?.language).toBe(language);
});
