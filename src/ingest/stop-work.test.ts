/*
 * Stops all work while the pages of a long scan are being prepared, and checks that the running
 * call fails, its folder of images goes, and a later call is refused.
 */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { stopAllWork } from './stop-work';
import { openTestIngest } from './testing/test-ingest';
import { scannedPdf } from './testing/test-scans';

const { repository, call, write, userData } = openTestIngest();
/** Long enough to be stopped in the middle. */
const scan = write('scan.pdf', scannedPdf(Array(30).fill(['Dear Ms Kowalska'])));

it('prepares no pages any more once all work was stopped', async () => {
  const id = repository.createProject('New', undefined, scan).id;
  const folder = join(userData, 'page-images', id);
  const preparing = call('project:preprocess', id, scan);
  // The call may fail before the expectation below listens; without a handler Node would report an
  // unhandled rejection.
  preparing.catch(() => {});
  await vi.waitFor(() => expect(readdirSync(folder)).toHaveLength(1), 10_000);
  await stopAllWork();
  await expect(preparing).rejects.toThrow('ended too early');
  expect(existsSync(folder)).toBe(false);
  await expect(call('project:preprocess', id, scan)).rejects.toThrow('removing its data');
});
