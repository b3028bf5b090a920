import { expect, it, vi } from 'vitest';
import type { OcrEngine } from './ocr-engine';
import { OcrSession } from './ocr-session';

it('reads single pages with one engine', async () => {
  const engine = {
    initialize: vi.fn(),
    shutdown: vi.fn(async () => {}),
    processImage: async () => ({ text: 'Dear Ann' }),
  };
  const session = new OcrSession({}, () => engine as unknown as OcrEngine);
  const page = { path: 'x', pageNumber: 1, format: 'png' };
  await session.ocrPage(page);
  expect(await session.ocrPage(page)).toEqual({ text: 'Dear Ann' });
  await session.shutdownOCR();
  expect(engine.initialize).toHaveBeenCalledOnce();
  expect(engine.shutdown).toHaveBeenCalledOnce();
});
