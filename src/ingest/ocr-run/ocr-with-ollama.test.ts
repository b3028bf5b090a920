/*
 * Runs OCR against a fake Ollama server and checks what the window hears, what is stored, and what
 * happens when the server hangs, dies or is unfit. Each test gets a server of its own, because
 * several of them kill it or change its models, and the settings are pointed at it before the test
 * begins. The last test takes another path: a document with its own text is parsed, and the model
 * only proposes its structure.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { stripNarrationTags } from '../../shared/narration-tags';
import { type FakeOllama, pageAnswer, startFakeOllama } from '../../shared/testing/fake-ollama';
import { openTestIngest } from '../testing/test-ingest';

// Keeps the real retrying with its number of attempts, and only shortens the first wait to 1 ms.
// Tests with a dead server would otherwise wait for real.
vi.mock(import('../../shared/node/retry'), async (original) => {
  const { retryWithBackoff } = await original();
  return { retryWithBackoff: (task, options, name) => retryWithBackoff(task, { ...options, initialDelayMs: 1 }, name) };
});

const ingest = openTestIngest();
const { repository, call, told, addScan } = ingest;
const statuses = (id: string) => repository.getPages(id).map((page) => page.ocrStatus);
/**
 * Names the model, so that the checks on model names don't depend on the settings.
 */
const start = (id: string) => call('project:startOCR', id, 'auto', 'ollama', { model: 'qwen3-vl:8b' });

let ollama: FakeOllama;
beforeEach(async () => {
  ingest.forget();
  vi.spyOn(console, 'error').mockReturnValue();
  ollama = await startFakeOllama();
  ollama.read = ({ prompt }) => pageAnswer(`Text of page ${/\(page (\d)/.exec(prompt)![1]}`);
  // Has to follow the start, since the address is known only once the server runs.
  ingest.settings['ollama.baseUrl'] = ollama.baseUrl;
});
afterEach(() => ollama.kill());

it('reads a scan page by page, with the text of each appearing as it is written', async () => {
  const id = addScan(['One'], ['Two']);
  await start(id);
  // The progress event among these is the one for page 0, sent before the first page starts. Text
  // arrives before any page is finished.
  expect(ingest.heard().slice(0, 4)).toEqual([
    'project:ocrConnecting',
    'project:ocrProgress',
    'project:ocrPageStart',
    'project:ocrTextDelta',
  ]);
  // The deltas of both pages come through one channel and are told apart by their page number.
  const deltas = told('project:ocrTextDelta').filter(({ pageNumber }) => pageNumber === 2);
  expect(deltas.map(({ text }) => text)).toEqual(['Text', ' of', ' page', ' 2']);
  expect(repository.getChapters(id)[0]?.text).toBe('Text of page 1\n\nText of page 2');
  expect(repository.getPage(id, 2)).toMatchObject({ ocrProvider: 'ollama', ocrModel: 'qwen3-vl:8b' });
  // The question for page 2 carries the text of page 1, so that the model can see what came
  // before.
  expect(ollama.questions()[1].prompt).toContain('"""\nText of page 1\n"""');
});

it.each([
  ['Document 18', 'Lease'],
  ['Kowalska', 'Kowalska'],
])('finds a title for %j: %j', async (title, expected) => {
  const id = addScan(['One']);
  repository.updateProject(id, { title });
  ollama.read = () => pageAnswer('[title page]\n[title: Lease]');
  await start(id);
  expect(repository.getProject(id)?.title).toBe(expected);
});

it('is cancelled at once, in the middle of a page', async () => {
  const id = addScan(['One'], ['Two']);
  // Writes the beginning of an answer and never ends the response, so the page stays half read.
  ollama.answers['/api/generate'] = (response) => response.write('{"response": "{\\"text\\": \\"Dear"}\n');
  const running = start(id);
  // Once the first piece of text has arrived, the cancel is sure to fall within the page.
  await vi.waitFor(() => expect(told('project:ocrTextDelta')).toHaveLength(1), 10_000);
  const cancelledAt = Date.now();
  await call('project:cancelOCR', id);
  // Resolves instead of rejecting, because the handler takes a cancelled run as a normal end.
  await running;
  expect(Date.now() - cancelledAt).toBeLessThan(5000); // on a busy machine
  // The page that was begun goes back to 'pending', like the one never reached.
  expect(statuses(id)).toEqual(['pending', 'pending']);
});

it('says on the page that the server is gone, and reads the page again once it is back', async () => {
  const id = addScan(['One'], ['Two']);
  const { read } = ollama;
  // The server goes down while it is being asked for page 2, after page 1 has been stored. One
  // failure is below the limit of three in a row, so the run itself ends normally.
  ollama.read = (question) => {
    if (question.prompt.includes('(page 2')) void ollama.kill();
    return read(question);
  };
  await start(id);
  expect(statuses(id)).toEqual(['complete', 'error']);
  expect(told('project:ocrPageError')[0]?.error).toMatch(/^Cannot connect to Ollama/);

  // The same port, because the settings still hold the address of the first server.
  ollama = await startFakeOllama({ port: ollama.port });
  // Without this the new server would not give the numbered texts, and the old reader would be
  // needed again without its killing.
  ollama.read = read;
  const page = await call('project:reprocessPage', id, 2, { provider: 'ollama' });
  expect(page).toEqual({ success: true, text: 'Text of page 2' });
  expect(repository.getChapters(id)[0]?.text).toBe('Text of page 1\n\nText of page 2');
});

// Each row holds the end of the test's name, a change that makes the server unfit, and the start
// or a part of the expected error.
it.each<[string, () => unknown, RegExp]>([
  ['is not there', () => ollama.kill(), /^OCR_OLLAMA_UNREACHABLE \{"url":"http:\/\/127/],
  ['lacks the model', () => void (ollama.models = {}), /^OCR_OLLAMA_MODEL_MISSING \{"model":"qwen3-vl:8b"\}/],
  [
    'has a model that cannot see',
    () => void (ollama.models = { 'qwen3-vl:8b': {} }),
    /^OCR_OLLAMA_PREFLIGHT: .*cannot read images/,
  ],
  [
    'may pass pages on',
    () => void (ollama.answers['/api/status'] = (response) => response.end('{}')),
    /^OLLAMA_LOCAL_ONLY_UNCONFIRMED/,
  ],
  [
    'is another computer',
    () => void (ingest.settings['ollama.baseUrl'] = 'http://192.0.2.1:11434'),
    /OCR_REMOTE_OLLAMA_REJECTED/,
  ],
])('does not begin when the server %s', async (_, change, message) => {
  const id = addScan(['One']);
  // Awaited for the row that kills the server, which must be down before the run begins. The other
  // rows change a value at once.
  await change();
  await expect(start(id)).rejects.toThrow(message);
  expect(statuses(id)).toEqual(['pending']);
  // No question at all was asked, so the run was refused before a page went to the server.
  expect(ollama.questions()).toEqual([]);
});

it('shows the structure of a document that holds its own text, and drops it rather than a word', async () => {
  const paragraph = 'Anna Kowalska rents two rooms in Mill Street. She pays 900 euros a month.';
  // Two chapters that differ in one word, "two" and "three", so that the answer below can treat
  // them differently.
  const html = `<h1>Rooms</h1><p>${paragraph}</p><h1>Rent</h1><p>${paragraph.replace('two', 'three')}</p>`;
  const { id } = repository.createProject('Letter', undefined, ingest.write('letter.html', html));
  // Takes the second block of the prompt and puts a paragraph break before "She". The word "three"
  // also becomes "four", so the answer for the first chapter only adds structure, while that for
  // the second changes the text.
  ollama.read = ({ prompt }) => prompt.split('\n\n')[1].replace('. She', '.\n\nShe').replace('three', 'four');
  ingest.settings.ocrProvider = 'ollama';
  await call('project:startParsing', id, 'html', true);
  const texts = repository.getChapters(id).map(({ text }) => stripNarrationTags(text));
  // The first chapter takes over the new break. The second keeps its own "three" and has no break,
  // as its answer was dropped whole.
  expect(texts).toEqual([
    expect.stringContaining(paragraph.replace('. She', '.\n\nShe')),
    expect.stringContaining('three rooms in Mill Street. She'),
  ]);
});
