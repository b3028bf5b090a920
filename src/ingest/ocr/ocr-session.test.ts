/*
 * Checks that a session shares a single engine among its pages and shuts it down once, with a stub
 * in place of a real engine.
 */
import { expect, it, vi } from 'vitest';
import type { OcrEngine } from './ocr-engine';
import { OcrSession } from './ocr-session';

it('reads pages with one engine, those that come at once too', async () => {
  const engine = {
    initialize: vi.fn(),
    shutdown: vi.fn(async () => {}),
    processImage: async () => ({ text: 'Dear Ann' }),
  };
  const session = new OcrSession({}, new AbortController().signal, () => engine as unknown as OcrEngine);
  const page = { path: 'x', pageNumber: 1, format: 'png' };
  const read = { text: 'Dear Ann' };
  // Both calls start before the engine is ready, so they must wait for the same promise.
  expect(await Promise.all([session.ocrPage(page), session.ocrPage(page)])).toEqual([read, read]);
  expect(await session.ocrPage(page)).toEqual(read);
  await session.shutdownOCR();
  expect(engine.initialize).toHaveBeenCalledOnce();
  expect(engine.shutdown).toHaveBeenCalledOnce();
});
