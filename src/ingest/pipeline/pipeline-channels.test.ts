/*
 * Drives the pipeline's channels from start to cancel against a fake Ollama server, with one
 * ingest set-up shared by all tests. The settings point OCR at that server before the first run,
 * and what the set-up has recorded is forgotten before each test. Failures are checked as replies,
 * because the start handler answers with errors instead of rejecting.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { pageAnswer, startFakeOllama } from '../../shared/testing/fake-ollama';
import { openTestIngest } from '../testing/test-ingest';
import { drawPage } from '../testing/test-scans';

const ingest = openTestIngest();
const { call, told, write, settings } = ingest;
const ollama = await startFakeOllama();
Object.assign(settings, { ocrProvider: 'ollama', 'ollama.baseUrl': ollama.baseUrl });
beforeEach(ingest.forget);
afterAll(async () => {
  await ollama.kill();
});

const start = (inputDir: string, outputDir?: string) =>
  call('pipeline:start', { inputDir, outputDir, title: 'Letter', author: '' });
const scan = write('scan.png', drawPage(['Dear Anna']).toBuffer('image/png'));

// `success` is false although the pages were read: the run ends with the message about audio, and
// the transcript comes along in the same reply.
it('writes the transcript where a reset finds it, and tells what it does', async () => {
  ollama.read = () => pageAnswer('Dear Anna');
  const { success, errors, transcript } = await start(scan);
  expect([success, errors]).toEqual([false, [expect.stringMatching(/^TTS audio generation is not available/)]]);
  expect(transcript).toMatchObject({ title: 'Letter', chapters: [{ rawText: 'Dear Anna' }] });
  expect(existsSync(join(ingest.userData, 'imports', 'transcript', 'transcript.json'))).toBe(true);
  expect(told('pipeline:ocrEvent').map(({ type }) => type)).toContain('page-delta');
  const stages = told('pipeline:progress').map(({ stage }) => stage);
  // A notice is shown only when the stage changes, so there are as many as there are distinct
  // stages, however often progress was told.
  expect(ingest.shellNotices()).toHaveLength(new Set(stages).size);
});

it('runs once at a time, and a cancelled run leaves the next one alone', async () => {
  // The server takes the question and gives no answer, which keeps a run under way until it is
  // cancelled.
  ollama.answers['/api/generate'] = () => {};
  const asked = (times: number) => vi.waitFor(() => expect(ollama.questions()).toHaveLength(times), 60_000);
  // Questions are counted from here because the server is shared with the test above.
  const before = ollama.questions().length;
  const first = start(scan);
  await asked(before + 1);
  expect(await start(scan)).toMatchObject({ success: false, errors: [expect.stringContaining('already')] });

  await call('pipeline:cancel');
  const second = start(scan);
  // Waiting for the first run lets its clean-up happen while the second is under way. The refusal
  // below then proves that the second still holds its place.
  expect(await first).toMatchObject({ success: false, errors: ['Pipeline cancelled'] });
  await asked(before + 2);
  expect(await start(scan)).toMatchObject({ errors: [expect.stringContaining('already')] });
  await call('pipeline:cancel');
  expect(await second).toMatchObject({ errors: ['Pipeline cancelled'] });
});

it('reads and writes only where the user has let it', async () => {
  expect(await start('/etc/hostname')).toMatchObject({ errors: [expect.stringContaining('may not use')] });
  expect(await start(scan, '/etc')).toMatchObject({ errors: [expect.stringContaining('may not use')] });
});
