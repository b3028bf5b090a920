/*
 * Drives scans through the same calls that the window makes and checks pages, chapters, project
 * status and events afterwards. The tests share one ingest and one fake Ollama server, so what a
 * test hears or changes on the server must be reset before the next. Runs that have to be caught
 * midway are held up by a server that gives no answer, and are then cancelled. The groups cover
 * whole runs and samples, cancelling with a new job close behind, and pages that are read again.
 */
import { rmSync } from 'node:fs';
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { pageAnswer, startFakeOllama } from '../../shared/testing/fake-ollama';
import { openTestIngest } from '../testing/test-ingest';
import { cancelAllOcrJobs, getOcrJob } from './ocr-jobs';

// These are more runs than a minute allows.
vi.mock(import('../../shared/rate-limits'), async (original) => ({
  ...(await original()),
  checkRateLimit: () => true,
}));

const ingest = openTestIngest();
const { repository, call, told, addScan } = ingest;
const ollama = await startFakeOllama(); // reads at once: here it is the run that is tested
// Resuming and reading again name no provider in these tests, so the settings have to point at the
// fake server.
Object.assign(ingest.settings, { ocrProvider: 'ollama', 'ollama.baseUrl': ollama.baseUrl });
/**
 * Takes the page number from the prompt, so that a text shows which page it came from. It takes a
 * single digit: page 12 would come back as "Text of page 1", so scans here must stay below ten
 * pages.
 */
const readPage = ({ prompt }: { prompt: string }) => pageAnswer(`Text of page ${/\(page (\d)/.exec(prompt)![1]}`);
// Tests replace `read` and `answers` on the shared server. Without this reset, an answer that
// never comes would hang the tests after it.
beforeEach(() => {
  ingest.forget();
  ollama.read = readPage;
  ollama.answers = {};
  vi.spyOn(console, 'error').mockReturnValue();
});
afterAll(async () => {
  await ollama.kill();
});

const image = ['An image'];
/**
 * A page without a line of text. The tests count on its reading to fail.
 */
const damaged: string[] = [];
const statuses = (id: string) => repository.getPages(id).map((page) => page.ocrStatus);
/**
 * With 'auto' as the language, the handler leaves the project's language alone.
 */
const start = (id: string, options = {}) => call('project:startOCR', id, 'auto', 'ollama', options);

describe('reading a scan', () => {
  it('tells of each page as it is done, and ends with one chapter of all', async () => {
    const lines = ['Dear Ms Kowalska, thank you for your letter of May.', 'The rent is nine hundred euros a month.'];
    const id = addScan(...lines.map((line) => [line]));
    await call('project:startOCR', id, 'en', 'tesseract');

    // Two pages make three events, as one is sent before the first page is begun. After page 1 the
    // share is 1 of 2, so 50.
    const pages = told('project:ocrProgress');
    expect(pages.map((page) => [page.pageNumber, page.percentComplete, page.text])).toEqual([
      [0, 0, undefined],
      [1, 50, lines[0]],
      [2, 100, lines[1]],
    ]);
    // The second line has eight words. No time is left because (2 - 2) pages divided by any speed
    // is 0.
    expect(pages[2]).toMatchObject({ quality: { wordCount: 8 }, etaMs: 0, calibrated: true });
    expect(repository.getChapters(id)).toMatchObject([{ text: lines.join('\n\n'), pageStart: 1, pageEnd: 2 }]);
    expect(repository.getProject(id)).toMatchObject({ status: 'ocr_complete', language: 'en' });
    expect(ingest.heard().at(-1)).toBe('project:ocrComplete');
    expect(ingest.notices).toEqual(['Text extraction complete: "Letter" - 2 pages processed']);
    // The sample size is the number of pages that this run read, which the next run uses as the
    // weight of its starting value.
    expect(repository.getAverageThroughput('ocr', 'tesseract')?.sampleSize).toBe(2);
  });

  it('reads a sample, and then only what is left', async () => {
    const id = addScan(image, image, damaged);
    await start(id, { pageLimit: 1 });
    // One page of three was read, so two remain. The damaged one is among them, as it has not been
    // tried yet.
    expect(told('project:ocrSampleComplete')).toEqual([
      { projectId: id, processedPages: 1, remainingPages: 2, totalPages: 3 },
    ]);
    expect(repository.getProject(id)?.status).toBe('ocr_pending');

    ingest.forget();
    await call('project:resumeOCR', id);
    expect(told('project:ocrPageStart').map((page) => page.pageNumber)).toEqual([2, 3]);
    expect(statuses(id)).toEqual(['complete', 'complete', 'error']);
    // The chapter ends at page 2, not 3, because the failed page adds no text to it.
    expect(repository.getChapters(id)[0]).toMatchObject({ text: 'Text of page 1\n\nText of page 2', pageEnd: 2 });
  });

  it('is done when a sample has left nothing', async () => {
    const id = addScan(image, image);
    // The limit of 3 is more than the two pages there are, so the run ends as a full one although
    // a limit was given.
    await start(id, { pageLimit: 3 });
    expect(ingest.heard()).not.toContain('project:ocrSampleComplete');
    expect(told('project:ocrComplete')).toEqual([{ projectId: id, processedPages: 2 }]);
    expect(repository.getProject(id)?.status).toBe('ocr_complete');
  });

  it('can be tried again when its text could not be stored', async () => {
    const id = addScan(image);
    // Fails once only, so that the resumed run reaches the real method.
    vi.spyOn(repository, 'saveChapters').mockImplementationOnce(() => {
      throw new Error('database or disk is full');
    });
    await expect(start(id)).rejects.toThrow('disk is full');
    expect(repository.getProject(id)?.status).toBe('ocr_pending');
    expect(told('project:ocrError')).toEqual([{ projectId: id, error: 'database or disk is full' }]);
    await call('project:resumeOCR', id);
    expect(repository.getChapters(id)[0]?.text).toBe('Text of page 1');
  });

  it('leaves a chapter that the user has written in as it is when the rest is read', async () => {
    const id = addScan(image, image);
    const read = { text: 'One', detectedLanguage: null, provider: 'tesseract', model: 'tesseract', quality: null };
    // Page 1 gets its text straight through the repository, without a run. Page 2 is therefore
    // still open when the user writes, and the resumed run has something to read.
    repository.savePageOCRResult(id, 1, read);
    await call('project:saveChapterEdits', id, [{ chapterIndex: 0, title: 'Mine', text: 'My own words' }]);
    await call('project:resumeOCR', id);
    expect(statuses(id)).toEqual(['complete', 'complete']);
    expect(repository.getChapters(id)).toMatchObject([{ title: 'Mine', text: 'My own words' }]);
  });

  it('stops after three failures in a row, and keeps what it has', async () => {
    // The count of failures goes 1, 2, back to 0 at page 3, then 1, 2, 3. The run stops at page 6
    // and never touches page 7.
    const id = addScan(damaged, damaged, image, damaged, damaged, damaged, image);
    await start(id);
    expect(statuses(id)).toEqual(['error', 'error', 'complete', 'error', 'error', 'error', 'pending']);
    expect(told('project:ocrError')[0]?.error).toMatch(/^OCR_STOPPED_REPEATED \{"count":3\}: .*3 consecutive failures/);
    // Stopping early still completes the project with the one page that could be read, although an
    // error was told as well.
    expect(repository.getProject(id)?.status).toBe('ocr_complete');
    expect(repository.getChapters(id)[0]?.text).toBe('Text of page 3');
  });

  it('refuses what it cannot start, and leaves the project as it was', async () => {
    const empty = addScan();
    await expect(start(empty)).rejects.toThrow(/^OCR_NO_PAGES/);
    expect(repository.getProject(empty)?.status).toBe('created');
    await expect(start('nothing')).rejects.toThrow('Project not found');

    const id = addScan(image, image);
    for (const { sourcePath } of repository.getPages(id)) rmSync(sourcePath);
    // With both files gone, the message names the first missing page and counts the others: page 1
    // and 1 more.
    await expect(start(id)).rejects.toThrow(/^OCR_INPUT_MISSING_MANY \{"page":1,"more":1\}/);
    // One event for all three refusals in this test, since nothing is forgotten between them.
    expect(told('project:ocrError')).toHaveLength(1);
    expect(statuses(id)).toEqual(['pending', 'pending']);
    // A job left behind here would block every later start for this project.
    expect(getOcrJob(id)).toBeUndefined();
  });
});

describe('cancelling', () => {
  // The server's list of questions grows across tests, so callers note its length first and wait
  // for that plus their own. The length must match exactly: one question too many also ends in a
  // timeout.
  const untilAsked = (count: number) => vi.waitFor(() => expect(ollama.questions()).toHaveLength(count), 10_000);

  it('keeps finished pages, and lets a new run begin at once', async () => {
    const id = addScan(image, image, image);
    // Page 1 is answered, but its question also sets the answer for the following ones, which then
    // hang. The run is thus stuck in page 2 when it is cancelled.
    ollama.read = (question) => {
      ollama.answers['/api/generate'] = () => {}; // the second page never comes
      return readPage(question);
    };
    const asked = ollama.questions().length;
    const running = start(id);
    await untilAsked(asked + 2);
    await expect(call('project:resumeOCR', id)).rejects.toThrow(/^OCR_ALREADY_RUNNING/);
    await expect(call('project:preprocess', id, [])).rejects.toThrow(/^OCR_ALREADY_RUNNING/);
    await expect(call('project:reprocessPage', id, 1)).rejects.toThrow(/^OCR_BATCH_RUNNING/);

    await call('project:cancelOCR', id);
    // The old run has not been awaited yet. The cancel call itself has already put page 2 back
    // from 'processing' to 'pending'.
    expect(statuses(id)).toEqual(['complete', 'pending', 'pending']);
    ingest.forget();
    // The new run begins before the old one has been awaited. The old one must then end silently:
    // telling of its cancelling or resetting the status would contradict the run that took its
    // place.
    const next = call('project:resumeOCR', id);
    await running;
    expect(ingest.heard()).not.toContain('project:ocrCancelled');
    expect(repository.getProject(id)?.status).toBe('ocr_in_progress');

    // Questions one and two were pages 1 and 2 of the first run. The third is page 2 again, asked
    // by the second run.
    await untilAsked(asked + 3);
    await call('project:cancelOCR', id);
    await next;
    ollama.answers = {};
    ollama.read = readPage;
    ingest.forget();
    await call('project:resumeOCR', id);
    expect(told('project:ocrPageStart').map((page) => page.pageNumber)).toEqual([2, 3]);
    expect(statuses(id)).toEqual(['complete', 'complete', 'complete']);
  });

  it('ends the run, also for who reads a page again at once', async () => {
    const id = addScan(image, image);
    ollama.answers['/api/generate'] = () => {};
    const asked = ollama.questions().length;
    const running = start(id);
    await untilAsked(asked + 1);
    // The server must answer again before the reread asks it, while the question already hanging
    // stays unanswered.
    ollama.answers = {};
    // Not awaited, so that the reread is requested while the old run is still ending. A reread
    // does not count as a new run, so the cancelled one must still set the status and tell of its
    // end.
    void call('project:cancelOCR', id);
    await Promise.all([call('project:reprocessPage', id, 2), running]);
    expect(repository.getProject(id)?.status).toBe('ocr_pending');
    expect(ingest.heard()).toContain('project:ocrCancelled');
  });

  it('of all runs waits until nothing is written any more', async () => {
    const id = addScan(image);
    ollama.answers['/api/generate'] = () => {};
    const asked = ollama.questions().length;
    const running = call('project:resumeOCR', id);
    await untilAsked(asked + 1);
    // Pages and project are checked before `running` is awaited, which proves that the waiting is
    // done by this call.
    await cancelAllOcrJobs();
    expect(statuses(id)).toEqual(['pending']);
    expect(repository.getProject(id)?.status).toBe('ocr_pending');
    expect(ingest.heard().at(-1)).toBe('project:ocrCancelled');
    await running;
  });
});

describe('reading pages again', () => {
  it('keeps the text of a page whose file is gone', async () => {
    const id = addScan(image, image);
    await start(id);
    const [one, two] = repository.getPages(id);
    rmSync(one!.sourcePath);
    await expect(call('project:reprocessPage', id, 1)).rejects.toThrow(/^OCR_INPUT_MISSING \{"page":1\}/);
    expect(repository.getPage(id, 1)).toEqual(one);

    // Page 1 has lost its file and page 9 does not exist. Page 2 between them still succeeds, so
    // one failure does not end the batch.
    const { results } = await call('project:reprocessPages', id, [1, 2, 9]);
    expect(results.map(({ success }) => success)).toEqual([false, true, false]);
    expect(told('project:batchPageError').map((event) => event.pageNumber)).toEqual([1, 9]);
    expect(repository.getPage(id, 1)).toEqual(one);
    expect(repository.getPage(id, 2)).toEqual(two);
  });

  it('keeps the text of a page until it has the new one, on the page and in the chapter', async () => {
    const id = addScan(image, image, image);
    const chapter = () => repository.getChapters(id)[0]?.text.replaceAll('Text of page ', '');
    await start(id);
    ollama.answers['/api/generate'] = () => {};
    const again = call('project:reprocessPage', id, 2);
    // Waits until page 2 is really being read, as a cancel before that would test nothing.
    await vi.waitFor(() => expect(statuses(id)).toEqual(['complete', 'processing', 'complete']), 10_000);
    await call('project:cancelOCR', id);
    expect(await again).toEqual({ success: false, cancelled: true });
    // The old text stays, but the status is 'pending', so that a later resume reads this page once
    // more.
    expect(repository.getPage(id, 2)).toMatchObject({ ocrText: 'Text of page 2', ocrStatus: 'pending' });

    ollama.answers = {};
    await call('project:reprocessPage', id, 1);
    // Page 2 is still pending here, yet its old text is part of the rebuilt chapter.
    expect(chapter()).toBe('1\n\n2\n\n3');
    // The server now says "Two" for whichever page is asked. That 1 and 3 stay as they are shows
    // that the resume read page 2 alone.
    ollama.read = () => pageAnswer('Two');
    await call('project:resumeOCR', id);
    expect(chapter()).toBe('1\n\nTwo\n\n3');
  });

  it('saves chapters that the user has written in before it replaces them', async () => {
    const id = addScan(image);
    await start(id);
    const [chapter] = repository.getChapters(id);
    await call('project:saveChapterEdits', id, [{ ...chapter!, text: 'My own words' }]);
    expect(await call('project:reprocessPage', id, 1)).toEqual({ success: true, text: 'Text of page 1' });
    // The page has been read again with success, but the chapter keeps the user's words, because
    // nobody asked to replace it.
    expect(repository.getChapters(id)[0]?.text).toBe('My own words');

    // Holds the clock still, because the name of the backup contains the time and has to be the
    // same in the run and in the check below.
    vi.spyOn(Date, 'now').mockReturnValue(Date.now());
    await start(id, { replaceChapters: true });
    expect(repository.getChapters(id)[0]?.text).toBe('Text of page 1');
    expect(repository.getChapterContentVersions(id, `backup-${Date.now()}`)[0]?.content).toBe('My own words');
    // Tests after this one need a clock that moves.
    vi.mocked(Date.now).mockRestore();
  });
});
