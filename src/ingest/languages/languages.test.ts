/*
 * Takes further languages through the whole way, from the request over a fake Ollama server to the
 * stored pages, and checks the choice of strategy and the making of chapters by themselves. The
 * fake model writes a mark before each line, which shows the language asked for and whether text
 * or a page image was used. A start answers before the work is done, so tests that need the
 * outcome wait for the closing message. Repository, settings and heard messages are shared, and
 * `beforeEach` clears the messages and sets the engine anew.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type FakeOllama, pageAnswer, startFakeOllama } from '../../shared/testing/fake-ollama';
import { openTestIngest } from '../testing/test-ingest';
import { chaptersInLanguage } from './chapters-in-language';
import { chooseExtractionStrategy } from './choose-extraction-strategy';

const ingest = openTestIngest();
const { repository, call, told, settings } = ingest;
let ollama: FakeOllama;

/** Translates by writing the language's name in front of each paragraph, as far as the text has reached the model. */
const translate = ({ prompt }: { prompt: string }) => {
  // The `s` flag lets the text run over several lines. A prompt for a page image doesn't match and
  // leaves both values undefined.
  const [, language, text] = /into (\w+)\.\n.*TEXT TO TRANSLATE:\n(.*)\n\nTRANSLATION:\n"""/s.exec(prompt) ?? [];
  // Without a text to translate, the answer names the page number found in the prompt, so "(page
  // 2" gives "scanned page 2".
  const page = text ?? `scanned page ${/\(page (\d+)/.exec(prompt)![1]}`;
  // The lookahead skips empty lines: "a", a blank line and "b" become "German: a", a blank line
  // and "German: b".
  return pageAnswer(page.replace(/^(?=.)/gm, `${language ?? 'OCR'}: `));
};

beforeEach(async () => {
  ingest.forget();
  ollama = await startFakeOllama();
  ollama.read = translate;
  Object.assign(settings, { ocrProvider: 'ollama', 'ollama.baseUrl': ollama.baseUrl, 'ollama.contextWindow': 4096 });
});
afterEach(() => ollama.kill());

/** A project whose pages have these texts. */
function addBook(...texts: string[]): string {
  const id = ingest.addScan(...texts.map(() => ['Page']));
  // Stores each text as if the page had been read already, which a start demands. Page numbers
  // begin at 1, the index at 0.
  for (const [i, text] of texts.entries()) {
    const reading = { text, detectedLanguage: 'en', provider: 'ollama', model: 'm', quality: null };
    repository.savePageOCRResult(id, i + 1, reading);
  }
  return id;
}
const start = (id: string, ...languages: string[]) =>
  call('project:startMultiLanguageExtraction', id, 'en', languages, 'smart');
/**
 * Heard once per run, after its last language has ended, whether that went well or not.
 */
const ended = () => vi.waitFor(() => expect(ingest.heard()).toContain('project:multiLanguageComplete'), 15_000);
const jobs = (id: string) =>
  Object.fromEntries(repository.getExtractionJobs(id).map(({ languageCode, status }) => [languageCode, status]));
const inLanguage = (id: string, language: string) =>
  repository.getPageContentVersions(id, language).map(({ content }) => content);

describe('a book of 40 pages in two more languages', () => {
  const paragraph = (page: number, part: number) =>
    `${page}.${part} ${'It rained in Łódź, and 12 men waited. '.repeat(6)}end`;
  // Pages with index 0, 10, 20 and 30 get 22 paragraphs, more than 5,000 characters, and the
  // others get one. So long and short pages both occur.
  const page = (_: unknown, i: number) =>
    Array.from({ length: i % 10 ? 1 : 22 }, (_, part) => paragraph(i, part)).join('\n\n');
  const book = Array.from({ length: 40 }, page);

  it('comes whole, every page of it', async () => {
    const id = addBook(...book);
    // "EN" is the source language in capitals and makes no job, which leaves two.
    expect(await start(id, 'de', 'pl', 'EN')).toEqual({ success: true, jobCount: 2 });
    expect(told('project:multiLanguageProgress').slice(0, 2)).toMatchObject([
      { languageCode: 'de', status: 'pending', totalPages: 40 },
      { languageCode: 'pl', status: 'pending', totalPages: 40 },
    ]);
    await ended();
    expect(jobs(id)).toEqual({ de: 'complete', pl: 'complete' });
    // Compares whole texts, so a paragraph that is lost, doubled or out of place would show.
    expect(inLanguage(id, 'de')).toEqual(book.map((text) => text.replace(/^(?=.)/gm, 'German: ')));
    expect(inLanguage(id, 'pl')).toEqual(book.map((text) => text.replace(/^(?=.)/gm, 'Polish: ')));
    // The chapter's text is that of its pages, with a blank line between them.
    expect(repository.getChapterContentVersions(id, 'de')[0]?.content).toBe(inLanguage(id, 'de').join('\n\n'));
  });

  it('goes on in one language when the other is cancelled', async () => {
    const id = addBook('One', 'Two', 'Three');
    let pagesInGerman = 0;
    ollama.answers['/api/generate'] = (response, { body }) => {
      // The second German request never gets an answer, so German hangs with one page done while
      // Polish goes on.
      const isStuck = body.prompt.includes('into German') && ++pagesInGerman === 2;
      if (!isStuck) ollama.send(response, [{ response: translate(body), done: true }]);
    };
    await start(id, 'de', 'pl');
    // Makes sure the cancellation meets a job at work, not one that waits.
    await vi.waitFor(() => expect(pagesInGerman).toBe(2), 10_000);
    await call('project:cancelExtractionJob', id, 'de');
    await ended();
    expect(jobs(id)).toEqual({ de: 'cancelled', pl: 'complete' });
    // The German page that was done is not kept: a language is stored whole or not at all.
    expect([inLanguage(id, 'de').length, inLanguage(id, 'pl').length]).toEqual([0, 3]);
    // The manager and the job could both report the end, but only one of them may.
    expect(told('project:multiLanguageProgress').filter(({ status }) => status === 'cancelled')).toHaveLength(1);
    expect(told('project:languageExtractionFailed')).toEqual([]);
  });
});

// In the last row the target is the source in capitals. That is settled first, even though OCR was
// asked for.
it.each([
  ['en', 'de', 'smart', 'translation', 'Translation'],
  ['en', 'JA', 'smart', 'full-ocr', 'Target language (ja)'],
  ['en', 'de', 'parallel-ocr', 'full-ocr', 'Asked for'],
  ['ja', 'JA', 'parallel-ocr', 'translation', 'Already'],
] as const)('brings %s into %s (%s) by %s', (source, target, mode, type, reason) => {
  expect(chooseExtractionStrategy(source, target, mode)).toEqual({ type, reason: expect.stringContaining(reason) });
});

it('reads the pages again for a language in another script', async () => {
  const id = addBook('One', 'Two');
  await start(id, 'ja');
  await ended();
  // The mark "OCR" and the page numbers show that images were sent and not the stored texts "One"
  // and "Two".
  expect(inLanguage(id, 'ja')).toEqual(['OCR: scanned page 1', 'OCR: scanned page 2']);
  expect(repository.getExtractionJobs(id)[0]).toMatchObject({ extractionType: 'ocr', progressPages: 2 });
});

it('cancels a language before its turn, and says so at once', async () => {
  const id = addBook('One');
  // No request is answered. Two translations run at a time, so "de" and "pl" hold both places and
  // "fr" waits.
  ollama.answers['/api/generate'] = () => {};
  await start(id, 'de', 'pl', 'fr');
  // Gives the job's id where the test above gives the language code. The handler takes either.
  await call('project:cancelExtractionJob', id, repository.getExtractionJobs(id)[2]!.id);
  // Nothing is waited for: the report has to be there when the call returns.
  expect(told('project:multiLanguageProgress').at(-1)).toMatchObject({ languageCode: 'fr', status: 'cancelled' });

  ingest.forget();
  await call('project:cancelAllExtractions', id);
  expect(jobs(id)).toEqual({ de: 'cancelled', pl: 'cancelled', fr: 'cancelled' });
  // Gives the aborted requests time to come back. Not even the closing message may be heard after
  // all was cancelled.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(ingest.heard()).toEqual([]);
});

it('replaces an earlier run, and leaves the new jobs alone', async () => {
  const id = addBook('One');
  ollama.answers['/api/generate'] = () => {};
  await start(id, 'de');
  // The first run must have a request under way, so that a job in the middle of its work is
  // replaced.
  await vi.waitFor(() => expect(ollama.questions()).toHaveLength(1), 10_000);
  // Takes away the silent handler, so that the second run gets its answers.
  ollama.answers = {};
  await start(id, 'pl');
  await ended();
  // "pl" shows that the clearing of old jobs did not touch the new one.
  expect(jobs(id)).toEqual({ de: 'cancelled', pl: 'complete' });
});

it('ends a language that cannot be stored as failed', async () => {
  const id = addBook('One');
  // Fails only the first time, after the page has been translated, so the error comes from the
  // storing alone.
  const save = vi.spyOn(repository, 'saveLanguage').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  await start(id, 'de');
  await ended();
  expect(repository.getExtractionJobs(id)[0]).toMatchObject({ status: 'error', error: 'disk full' });
  expect(told('project:languageExtractionFailed')).toEqual([{ projectId: id, languageCode: 'de', error: 'disk full' }]);
  save.mockRestore();
});

it('does not take an empty answer for a translation', async () => {
  const id = addBook('One');
  ollama.read = () => pageAnswer('');
  await start(id, 'de');
  await ended();
  // The language ends as an error, where an empty page stored as complete would hide the loss.
  expect(jobs(id)).toEqual({ de: 'error' });
});

it('refuses what it cannot do, and leaves a running extraction alone', async () => {
  const id = addBook('One');
  ollama.answers['/api/generate'] = () => {};
  await start(id, 'de');
  await expect(start(id, 'EN')).rejects.toThrow(/^MULTILANG_NO_TARGETS/);
  // `addScan()` makes a document without pages. The next line has one page, but no text read from
  // it.
  await expect(start(ingest.addScan(), 'de')).rejects.toThrow('No pages found');
  await expect(start(ingest.addScan(['x']), 'de')).rejects.toThrow(/^MULTILANG_NO_OCR/);
  settings.ocrProvider = 'tesseract';
  await expect(start(id, 'pl')).rejects.toThrow(/^MULTILANG_MODEL_CANNOT_TRANSLATE/);
  settings.ocrProvider = 'ollama';
  await ollama.kill();
  // With the server gone, the missing pages are still what is named, because they are checked
  // before the engine. The next line gets past that check and meets the dead server.
  await expect(start(ingest.addScan(), 'de')).rejects.toThrow('No pages found');
  await expect(start(id, 'pl')).rejects.toThrow(/^OCR_OLLAMA_UNREACHABLE/);
});

// Each row gives a name, the page ranges of the chapters and the expected titles with their texts.
// In the second row `pageEnd` 1 has no effect, because a single chapter takes all three pages.
it.each([
  ['one for the whole when none has pages', [{}, {}], [['Document', '1\n\n2\n\n3']]],
  ['one with the title of the only one', [{ pageEnd: 1 }], [['A', '1\n\n2\n\n3']]],
  [
    'each with its pages, the last to the end',
    [{ pageStart: 1, pageEnd: 2 }, { pageStart: 3 }],
    [
      ['A', '1\n\n2'],
      ['B', '3'],
    ],
  ],
])('makes chapters: %s', (_, ranges, expected) => {
  // The titles are "A" and "B" by index, so "Document" in the first row can only be the fallback
  // title.
  const chapters = ranges.map((range, i) => ({ chapterIndex: i, title: 'AB'[i]!, ...range }));
  const pages = [1, 2, 3].map((n) => ({ pageNumber: n, extractionType: 'ocr' as const, content: String(n) }));
  expect(chaptersInLanguage(chapters, pages).map(({ title, content }) => [title, content])).toEqual(expected);
});
