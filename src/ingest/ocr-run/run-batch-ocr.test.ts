import { afterEach, expect, it, vi } from 'vitest';
import { openTestIngest } from '../testing/test-ingest';

const { repository, call, addScan } = openTestIngest();
afterEach(() => void vi.unstubAllEnvs());

it('does not hold on to a language that could not be loaded', async () => {
  vi.stubEnv('QUORVAN_TESSDATA', 'http://127.0.0.1:9');
  vi.spyOn(console, 'error').mockReturnValue();
  const id = addScan(['Sehr geehrte Frau Lis']);
  const { language } = repository.getProject(id)!;
  await expect(call('project:startOCR', id, 'de', 'tesseract')).rejects.toThrow('OCR_LANGUAGE_DATA_MISSING');
  expect(repository.getProject(id)?.language).toBe(language);
});
