/*
 * Drives the OCR client for Ollama over real HTTP against a fake server, from the first check of
 * the model to the text of a page. A test sets `ollama.read` for what the model says, or replaces
 * the answer of a whole path to make the server stall, break off, redirect or fail. It then looks
 * at the result and at `ollama.questions()` or `ollama.requests`, which show what was really sent.
 * Server and client are renewed before each test, and some tests swap one of them midway.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { pageFailureRules } from '../../renderer/shell/language/page-failure';
import { type FakeOllama, pageAnswer, startFakeOllama, visionModel } from '../../shared/testing/fake-ollama';
import { createOcrClient } from '../ocr/create-ocr-client';
import type { OcrEngine, OcrOptions } from '../ocr/ocr-engine';
import { processImages } from '../ocr/process-images';

// Keeps the real retries and shortens only their first delay, so the tests go through the repeated
// requests without the usual waiting.
vi.mock(import('../../shared/node/retry'), async (original) => {
  const { retryWithBackoff } = await original();
  // `initialDelayMs` has to follow the spread, or the caller's own delay would win.
  return { retryWithBackoff: (task, options, name) => retryWithBackoff(task, { ...options, initialDelayMs: 1 }, name) };
});

let ollama: FakeOllama;
let client: OcrEngine;
/**
 * Reads the address when it is called, so a server must have been started before.
 */
const open = (model = 'qwen3-vl:8b') =>
  createOcrClient({ ocrProvider: 'ollama', ollama: { baseUrl: ollama.baseUrl, model } });
beforeEach(async () => {
  ollama = await startFakeOllama();
  client = await open();
});
afterEach(() => ollama.kill());

/**
 * The image data is a word that is easy to find again: a test searches all requests for it to show
 * that no page was sent.
 */
const image = { path: '', pageNumber: 7, format: 'jpeg', base64: 'SECRET' };
/**
 * Holds characters of two, three and four bytes in UTF-8, such as "ó", "“" and the emoji, and what
 * JSON has to escape: quotes, backslashes, a line break and a tab. Small chunks cut through all of
 * these.
 */
const text = 'Zażółć “gęślą” jaźń 🙂\nC:\\temp\t{"a": [1]}';
const transcriber = {
  ...visionModel,
  renderer: 'glm-ocr',
  parser: 'glm-ocr',
  model_info: { 'glm.vocab_size': 59253 },
};

/** Reads the page with its text appearing, and answers both that and the result. */
async function stream(options: OcrOptions = {}, signal?: AbortSignal) {
  // Collects the pieces in the order of their arrival, to be compared with the final text.
  let seen = '';
  const page = await client.processImage(image, { ...options, onText: (text) => void (seen += text), signal });
  return { page, seen };
}

/**
 * Passes no `onText`, so the answer is requested in one piece and not as a stream.
 */
const read = async (previousText?: string, options?: OcrOptions) =>
  (await client.processImage(image, { previousText, ...options })).text;

describe('reading a page', () => {
  // Sizes 1 to 3 split even the multi-byte characters, and 65,536 can carry the whole answer at
  // once. The streamed text must equal the result each time, so an escape that is cut in two has
  // to wait for its second half.
  it.each([1, 2, 3, 7, 1 << 16])('gives its whole text when the network carries %i bytes at once', async (size) => {
    ollama.chunkSize = size;
    ollama.read = () => pageAnswer(text, 'Polish');
    expect(await stream()).toMatchObject({ page: { text, detectedLanguage: 'pl' }, seen: text });
  });

  // "42" and "null" are valid JSON but no objects, and a `text` of 5 is no string, so the raw
  // answer counts as the text. Notes on characters are cut from the end even when they break off
  // in the middle. The last row keeps its JSON line because more text follows it.
  it.each([
    ['42', '42'],
    ['null', 'null'],
    ['{"text": 5}', '{"text": 5}'],
    ['A letter\n{"gender": "female", "age": "ad', 'A letter'],
    ['A letter\n[characters: {"Anna": {"gender": "female"}}]', 'A letter'],
    [
      '{"gender": "f"}\nis a line of the code that is shown here.',
      '{"gender": "f"}\nis a line of the code that is shown here.',
    ],
  ])('takes the answer %j, which is no record, for the text', async (answer, expected) => {
    ollama.read = () => answer;
    expect(await read()).toBe(expected);
  });

  it('takes a page for blank when the record says so, and only then', async () => {
    // A record with nothing but a space in its text is a blank page, a valid result. An answer
    // that consists of notes on characters alone leaves no text without saying that the page is
    // blank, so it fails.
    ollama.read = () => pageAnswer(' ');
    expect(await client.processImage(image)).toMatchObject({ text: '', quality: { wordCount: 0 } });
    ollama.read = () => '[characters: {"Anna": {"gender": "female"}}]';
    await expect(read()).rejects.toThrow('no text on page 7');
  });

  // The tag gives its code in lower case. "unknown" is neither a code nor the name of a language,
  // so the second row gets its language from the German text itself.
  it.each([
    ['[lang: DE] Guten Tag', 'de'],
    [pageAnswer('Sehr geehrte Frau Kowalska, vielen Dank für Ihren Brief.', 'unknown'), 'de'],
  ])('knows the language of %j', async (answer, detectedLanguage) => {
    ollama.read = () => answer;
    expect(await client.processImage(image)).toMatchObject({ detectedLanguage });
  });

  it('tells a general model about the page before, and drops it from the answer', async () => {
    ollama.read = () => pageAnswer('Dear Anna,\nthank you.');
    // The model repeats the line that came before the page, and the result starts after it.
    expect(await read('Dear Anna,', { outputLanguage: 'de' })).toBe('thank you.');
    const [{ prompt, format, images, stream, options }] = ollama.questions();
    // The `s` flag lets the dots run across line breaks. The order is checked as well: the
    // language first, then the page before, then the request with its page number.
    expect(prompt).toMatch(/^Answer in German.*not the source language\.\n\n.*"""\nDear Anna,\n"""\n\n.*page 7\)/s);
    expect({ images, stream, options }).toEqual({
      images: ['SECRET'],
      stream: false,
      options: { temperature: 0.1, num_ctx: 16384 },
    });
    expect(format.required).toEqual(['detectedLanguage', 'text', 'pageFlags']);
  });

  it('asks again when the server stumbles or the model says nothing', async () => {
    // Three questions are needed: the first and second get an empty answer, the third gets the
    // page.
    const answers = [() => '', () => '', () => pageAnswer('At last')];
    ollama.read = () => answers.shift()!();
    expect(await read()).toBe('At last');
    // After the first empty answer the question is repeated without the form, and the attempt that
    // follows uses the form again.
    expect(ollama.questions().map(({ format }) => Boolean(format))).toEqual([true, false, true]);

    // The handler removes itself, so one request fails with status 500 and the next one reaches
    // `ollama.read`.
    ollama.answers['/api/generate'] = (response) => {
      delete ollama.answers['/api/generate'];
      response.writeHead(500).end('out of memory');
    };
    ollama.read = () => pageAnswer('Again');
    expect(await read()).toBe('Again');
  });

  // Each row has already delivered a word before it goes wrong. The last one ends without a record
  // that says `done`, which is treated as a lost connection and not as a finished answer.
  it.each<[string, object[], string]>([
    ['is cut off', [{ response: 'Dear' }, { done: true, done_reason: 'length' }], 'done_reason=length'],
    ['ends in an error', [{ response: 'Dear' }, { error: 'the model crashed' }], 'the model crashed'],
    ['just ends', [{ response: 'Dear' }], 'Cannot connect to Ollama'],
  ])('is no page when the answer %s', async (_, records, message) => {
    ollama.chunkSize = 5;
    ollama.answers['/api/generate'] = (response) => ollama.send(response, records);
    await expect(stream()).rejects.toThrow(message);
    // Rewriting a text must notice the same three endings, or a truncated text would replace the
    // whole one.
    await expect(client.enrichText!('Dear Anna', 'Improve')).rejects.toThrow(message);
  });
});

it('ends the request of a model that never stops', async () => {
  // Follows the connection from the server's side: it turns false when the client lets go of the
  // request, which is what this test is about.
  let isOpen = true;
  ollama.answers['/api/generate'] = (response) => {
    response.writeHead(200).on('close', () => (isOpen = false));
    // The next thousand records are written once the last ones are handed over, and `setImmediate`
    // gives the client, which runs in the same process, a turn to read and to stop.
    const write = () => {
      if (isOpen) response.write(`${'{"response":"and "}\n'.repeat(1000)}`, () => setImmediate(write));
    };
    write();
  };
  const heard: string[] = [];
  await expect(client.processImage(image, { onText: (text) => void heard.push(text) })).rejects.toThrow(
    'done_reason=length',
  );
  // The server can notice the closed connection some time after the client has already failed, so
  // this waits up to ten seconds for it.
  await vi.waitFor(() => expect(isOpen).toBe(false), 10_000);
});

describe('models that only transcribe', () => {
  // Runs after the outer `beforeEach`, so the server exists, and replaces the client that was
  // opened there. The name without a tag finds "glm-ocr:latest".
  beforeEach(async () => {
    ollama.models['glm-ocr:latest'] = transcriber;
    ollama.read = () => 'Sehr geehrte Frau Kowalska, vielen Dank für Ihren Brief vom dritten Mai.';
    client = await open('glm-ocr');
  });

  it('write down the language of the document', async () => {
    const { page, seen } = await stream({ outputLanguage: 'auto' });
    expect(page).toMatchObject({ text: seen, detectedLanguage: 'de' });
    expect(client.canTranslate).toBe(false);
    // German output from a German page needs no translation, so it is allowed although
    // `canTranslate` is false.
    expect(await read('', { outputLanguage: 'de' })).toBe(seen);
    expect(ollama.questions()[0]).not.toHaveProperty('format');
  });

  it('refuse to translate, before the page is sent when the language is known', async () => {
    // The hint alone shows that German would have to become Polish, so no question is sent. The
    // later call has no hint, and the language is known only from the answer. The empty list must
    // therefore be checked between the two.
    const german = { sourceLanguageHint: 'de-AT', outputLanguage: 'pl' };
    await expect(client.processImage(image, german)).rejects.toThrow("can't translate");
    expect(ollama.questions()).toEqual([]);
    await expect(client.processImage(image, { outputLanguage: 'pl' })).rejects.toThrow("can't translate");
    await expect(client.enrichText!('Text', 'Improve')).rejects.toThrow('cannot rewrite');
  });

  it('are refused in an older build', async () => {
    ollama.models['glm-ocr:latest'] = { ...transcriber, model_info: { 'glm.vocab_size': 1 } };
    await expect(client.initialize()).rejects.toThrow(/^GLM_OCR_MODEL_UPDATE_REQUIRED/);
  });
});

describe('a page is not sent', () => {
  it('once the server no longer says that it works on this computer only', async () => {
    // The first check passes here and the server changes its status afterwards, so the page is
    // held back only if the client asks again before sending it.
    await client.initialize();
    ollama.answers['/api/status'] = (response) => response.end('{"cloud": {"disabled": false}}');
    await expect(client.processImage(image)).rejects.toThrow(/^OLLAMA_LOCAL_ONLY_UNCONFIRMED/);
    expect(JSON.stringify(ollama.requests)).not.toContain('SECRET');
  });

  it('to where the server redirects it', async () => {
    // Status 307 tells a client to repeat the request with the same body at the new address.
    // Following it would hand the page to the second server, whose list of requests must stay
    // empty.
    const elsewhere = await startFakeOllama();
    ollama.answers['/api/generate'] = (response) => response.writeHead(307, { location: elsewhere.baseUrl }).end();
    await expect(client.processImage(image)).rejects.toThrow('307');
    expect(elsewhere.requests).toEqual([]);
    await elsewhere.kill();
  });

  it('to a model that was replaced by one of another kind', async () => {
    // The client has taken the model for a general one by now. Replaced under the same name, it
    // needs another `initialize`, after which the new kind holds.
    await client.initialize();
    ollama.models['qwen3-vl:8b'] = transcriber;
    await expect(client.processImage(image)).rejects.toThrow('has changed');
    expect(ollama.questions()).toEqual([]);
    await client.initialize();
    expect(client.canTranslate).toBe(false);
  });

  it('to a model that cannot see, or is not there', async () => {
    ollama.models['qwen3-vl:8b'] = { capabilities: ['completion'] };
    await expect(client.processImage(image)).rejects.toThrow('cannot read images');
    // The name of the missing model comes with the names that the server does have, and the
    // "qwen3-vl:8b" from above is still among them.
    const missing = (await open('moondream')).processImage(image);
    await expect(missing).rejects.toThrow(/^OCR_OLLAMA_MODEL_MISSING .*"moondream" not found. Available: qwen3-vl:8b/);
  });
});

it('says that a server is gone which dies in the middle of a page, and reads on when it is back', async () => {
  ollama.answers['/api/generate'] = (response) => {
    // Half of a record's text arrives, and the server dies 20 ms later without having finished the
    // answer.
    response.write('{"response": "{\\"text\\": \\"Dear"}\n');
    setTimeout(ollama.kill, 20);
  };
  await expect(stream()).rejects.toThrow(/^Cannot connect to Ollama/);
  // The same port is needed because the client keeps the address it was created with.
  ollama = await startFakeOllama({ port: ollama.port });
  ollama.read = () => pageAnswer('Dear Anna');
  expect(await read()).toBe('Dear Anna');
});

it('asks as freely, and waits as long, as it is configured to', async () => {
  const ollamaConfig = { baseUrl: ollama.baseUrl, temperature: 0.7, timeout: 500 };
  client = await createOcrClient({ ocrProvider: 'ollama', ollama: ollamaConfig });
  // Never answers, so only the configured 500 ms can end the request.
  ollama.answers['/api/generate'] = () => {};
  await expect(client.processImage(image)).rejects.toThrow('timed out');
  expect(ollama.questions()[0].options.temperature).toBe(0.7);
});

// Each path that is used on the way to a page stalls in turn. The handler aborts after 10 ms and
// sends nothing, so the signal has to reach every one of these requests.
it.each(['/api/status', '/api/tags', '/api/show', '/api/generate'])('is cancelled while %s stalls', async (path) => {
  const caller = new AbortController();
  ollama.answers[path] = () => setTimeout(() => caller.abort(), 10);
  await expect(stream({}, caller.signal)).rejects.toThrow(expect.objectContaining({ name: 'AbortError' }));
});

it('reads a document page by page, each with the last lines of the one before', async () => {
  // The fake model takes the page number from the prompt, so each text shows which page was asked
  // for.
  ollama.read = ({ prompt }) => pageAnswer(`Chapter ${/page (\d)/.exec(prompt)![1]}: Rain\nIt rained.`, 'en');
  const onProgress = vi.fn();
  // The pages are handed over in reverse, yet they are read, joined and reported from 1 to 2.
  const pages = [2, 1].map((pageNumber) => ({ ...image, pageNumber }));
  const result = await processImages(client, pages, { onProgress, outputLanguage: 'auto' });
  expect(result).toMatchObject({
    text: 'Chapter 1: Rain\nIt rained.\n\nChapter 2: Rain\nIt rained.',
    detectedLanguage: { code: 'en', name: 'English' },
    chapters: [{ title: 'Chapter 1: Rain' }, { title: 'Chapter 2: Rain' }],
  });
  expect(onProgress.mock.calls).toEqual([
    [1, 2],
    [2, 2],
  ]);
  // The second question is about page 2 and quotes the text of page 1.
  expect(ollama.questions()[1].prompt).toContain('"""\nChapter 1: Rain\nIt rained.\n"""');
});

const answerWith = (answer: FakeOllama['answers'][string]) => void (ollama.answers['/api/generate'] = answer);

// Each row names the explanation, what goes wrong and, for the last one, changes to the image:
// without `base64` the page has to be read from its path, where there is no file.
it.each<[string, () => unknown, object?]>([
  ['ollamaDown', () => ollama.kill()],
  ['truncated', () => answerWith((response) => ollama.send(response, [{ done: true, done_reason: 'length' }]))],
  ['serverError', () => answerWith((response) => response.writeHead(500).end('out of memory'))],
  ['fileMissing', () => {}, { path: '/scans/page-7.jpg', base64: undefined }],
])('fails in words that the window can explain: %s', async (explanation, change, page) => {
  await change();
  const message = await client.processImage({ ...image, ...page }).catch((error) => error.message);
  // The first rule that fits decides, so a broad rule placed before a narrower one would change
  // the explanation.
  const rule = pageFailureRules.find(({ test }) => test.test(message));
  // Comparing the message with itself shows it in the report when the key is wrong.
  expect([message, rule?.key]).toEqual([message, `failure.page.${explanation}`]);
});
