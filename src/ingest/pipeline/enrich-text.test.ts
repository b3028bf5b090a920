/*
 * Checks with a fake engine that a model may add structure to a text but not alter its words. Each
 * case passes its own `enrichText` function and compares the text and chunk counts that come back.
 * The longer case also follows how a text is cut into pieces, how progress is told and what an
 * abort stops.
 */
import { expect, it, vi } from 'vitest';
import type { OcrEngine } from '../ocr/ocr-engine';
import { enrichTextWithAI } from './enrich-text';

/**
 * Called without an argument it gives an engine whose `enrichText` is undefined, the case in which
 * nothing is started.
 */
const engine = (enrichText?: OcrEngine['enrichText']) =>
  ({ enrichText, initialize: vi.fn(async () => {}), contextWindow: 1000 }) as unknown as OcrEngine;

const paragraph = 'Anna Kowalska rents two rooms in Mill Street. She pays 900 euros a month, always in time.';

// "Foreword" is under 50 characters and the `##` lines are split off beforehand, so only the two
// paragraphs are asked about. The model's "# She" comes back as "#### She", since a heading of one
// to three marks would later pass for a chapter.
it('shows the structure of each chapter, whose headings stay', async () => {
  const text = `Foreword\n## Rooms\n${paragraph}\n\n## Rent\n${paragraph}`;
  const model = engine(async (part) => part.replace('. She', '.\n\n# She'));
  const enriched = await enrichTextWithAI(text, model);
  expect(enriched).toEqual({ text: text.replaceAll('. She', '.\n\n#### She'), failedChunks: 0, totalChunks: 2 });
});

// The first four answers differ once all but letters, digits and U+2060 is dropped; the last one
// throws. Both ways end in the same fallback to the old chunk.
it.each([
  ['changes a word', async (part: string) => part.replace('Kowalska', 'Kowalski')],
  ['leaves out the end', async (part: string) => part.slice(0, 50)],
  ['loses what keeps a bracket', async (part: string) => part.replace('\u2060', '')],
  ['adds a remark', async (part: string) => `Here is the text:\n${part}`],
  ['fails', async () => Promise.reject(new Error('done_reason=length'))],
])('keeps a text as it was when the model %s', async (_, enrichText) => {
  const text = `## Rent\n${paragraph} See [\u2060quote].`;
  expect(await enrichTextWithAI(text, engine(enrichText))).toEqual({ text, failedChunks: 1, totalChunks: 1 });
});

it('asks in pieces that fit, loses none, and stops asking when it is cancelled', async () => {
  // Sixty paragraphs of 92 or 93 characters make 5,688 in all, far more than one piece may hold
  // here.
  const text = Array.from({ length: 60 }, (_, i) => `${i}. ${paragraph}`).join('\n\n');
  const caller = new AbortController();
  const seen: string[] = [];
  const model = engine(async (part) => {
    seen.push(part);
    return part;
  });
  const progress: number[] = [];
  const tell = (done: number, total: number) => progress.push(done / total);
  expect(await enrichTextWithAI(text, model, caller.signal, tell)).toMatchObject({ text, failedChunks: 0 });
  expect(seen.join('\n\n')).toBe(text);
  // Progress is told once before each question and once at the end, hence one entry more than
  // there were pieces, running from 0 to 1.
  expect([progress[0], progress.length, progress.at(-1)]).toEqual([0, seen.length + 1, 1]);
  expect(Math.max(...seen.map((part) => part.length))).toBeLessThan(1300);

  seen.length = 0;
  caller.abort();
  expect(await enrichTextWithAI(text, model, caller.signal)).toMatchObject({ text });
  expect(seen).toEqual([]);
});

it('does not start an engine that cannot enrich', async () => {
  const tesseract = engine();
  expect(await enrichTextWithAI(paragraph, tesseract)).toMatchObject({ text: paragraph });
  expect(tesseract.initialize).not.toHaveBeenCalled();
});
