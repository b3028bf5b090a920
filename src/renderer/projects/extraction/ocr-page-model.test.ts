/*
 * Tests the OCR page model against a fake bridge, with no window and no main process. Each test
 * opens a project through the helper opened, which starts the model with stored details and
 * prepared answers. It then plays the main process by emitting events or changing what is stored,
 * and checks the model's state and the calls that reached the bridge. Timers are faked, so a test
 * has to let time pass or call settle before pending work shows its effect.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { ProjectDetails } from '../../../shared/project';
import { type Answers, createFakeBridge } from '../../fake/fake-bridge';
import { fakeDetails, fakePages, fakeProjects } from '../../fake/fake-library';
import { OcrPageModel } from './ocr-page-model';
import { countPages, type TextImport } from './ocr-page-state';
import type { OcrRunConfig } from './ocr-settings';
import { importText } from './read-text';

beforeEach(() => {
  // Time moves only when a test advances it, which makes the repeated looks at a project
  // countable.
  vi.useFakeTimers();
  // Many tests let calls fail on purpose; what is logged as an error on the way stays out of the
  // output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/**
 * Its id has to be 'log', the project that opened gives to the model and that the events below
 * name.
 */
const scan = fakeProjects.find(({ id }) => id === 'log')!; // three pages, none read
/**
 * The same project, but without pages and with a source whose text can be read directly.
 */
const letter = { ...scan, pageCount: 0, sourcePath: '/docs/letter.docx' };
const builtIn: OcrRunConfig = { provider: 'tesseract', model: 'tesseract', targetLanguage: 'auto' };
/**
 * Makes the rejected promise only when the bridge asks, so that none lies unhandled before that.
 */
const failWith = (message: string) => () => Promise.reject(new Error(message));

/** The page of a stored project. What the main process stores can be changed while it is open. */
async function opened(stored: Partial<ProjectDetails>, answers: Partial<Answers> = {}, textImport?: TextImport) {
  // Kept in a variable that the answer to 'project:get' reads at each call, so a later store is
  // seen by the next fetch.
  let details: ProjectDetails = { ...fakeDetails(stored.project ?? scan), ...stored };
  // The answers of a test are spread last and replace these. By default the question about notices
  // is switched off, so that it does not get in the way of tests about other things.
  const { bridge, calls, emit } = createFakeBridge({
    'project:get': () => details,
    'project:startOCR': () => {},
    'project:startParsing': () => {},
    'config:get': (key) => (key === 'notifications.askAgain' ? false : null),
    ...answers,
  });
  const model = new OcrPageModel(bridge, 'log', textImport ?? null);
  const leave = model.start();
  // Moves no time, but lets the promises settle that start has set off, so the project is loaded
  // when the test goes on.
  await vi.advanceTimersByTimeAsync(0);
  return {
    model,
    leave,
    emit,
    // Changes only what is stored. The model learns of it when it fetches the project again,
    // usually after an event.
    store: (change: Partial<ProjectDetails>) => {
      details = { ...details, ...change };
    },
    // Drops the channel and the first argument, which is the project's id for project calls. A
    // startOCR call is thus compared as language, provider and options. For 'config:set' the key
    // is dropped and the value remains.
    asked: (channel: string) => calls.filter(([name]) => name === channel).map((call) => call.slice(2)),
    settle: () => vi.advanceTimersByTimeAsync(0),
  };
}
const event = { projectId: 'log' };
const chapter = fakeDetails(fakeProjects[0]!).chapters[0]!;

describe('a document with a text of its own', () => {
  it.each([
    ['as the address says', { format: 'pdf-digital', aiEnriched: true }, scan, ['pdf-digital', true]],
    ['when it was left before that', undefined, letter, ['docx', false]],
  ])('is read by itself, %s, whatever the engine', async (_, textImport, project, expected) => {
    // The settings cannot be read here, which shows that parsing does not depend on them. In the
    // second case no import is given, and the format 'docx' follows from the stored project.
    const { asked } = await opened({ project }, { 'config:get': failWith('no settings') }, textImport);
    expect(asked('project:startParsing')).toEqual([expected]);
  });

  it.each([
    ['has its chapters', { project: letter, chapters: [chapter] }, true],
    ['has pages that OCR has read', { pages: fakePages({ ...scan, status: 'ocr_complete' }) }, true],
    ['is being read', { project: { ...letter, status: 'ocr_in_progress' } }, false],
  ] as const)('is not read again when it %s', async (_, stored, isComplete) => {
    // An import is asked for in each case, yet no parsing may start. The first two projects are
    // complete, and the third is still running, so the two flags are opposites.
    const { model, asked } = await opened(stored, {}, { format: 'docx', aiEnriched: false });
    expect([asked('project:startParsing'), model.state.isComplete, model.state.isRunning]).toEqual([
      [],
      isComplete,
      !isComplete,
    ]);
  });

  // The last column counts the calls: 2 for the automatic try and the user's own, 1 where
  // importText must not ask again because a new try cannot help.
  it.each([
    ['This file is damaged.', 'Failed to start text extraction. This file is damaged or incomplete.', 2],
    ['OCR_NO_PAGES: cut off', 'Import it again.', 1],
  ])('is tried once, and then when the user asks for it, if that helps: %s', async (message, error, times) => {
    const { model, asked, settle } = await opened({ project: letter }, { 'project:startParsing': failWith(message) });
    await settle();
    expect(model.state).toMatchObject({ isRunning: false, error: expect.stringContaining(error) });
    await importText(model);
    expect(asked('project:startParsing')).toHaveLength(times);
  });

  it('runs on after a cancel until it tells how it ended', async () => {
    // The call never resolves, so whatever ends the run in this test has to come from an event.
    const { model, emit } = await opened(
      { project: letter },
      { 'project:startParsing': () => new Promise(() => {}), 'project:cancelOCR': () => {} },
    );
    await model.cancelOCR();
    // Cancelling is only a request. The run counts as running until the main process confirms it,
    // and that is no error.
    expect(model.state).toMatchObject({ isRunning: true, isCancelling: true });
    emit('project:ocrCancelled', event);
    expect(model.state).toMatchObject({ isRunning: false, isCancelling: false, error: null });
  });

  it('shows its progress and then its text', async () => {
    const { model, emit, store, settle } = await opened(
      { project: letter },
      { 'project:startParsing': () => new Promise(() => {}) },
    );
    emit('project:ocrProgress', { ...event, pageNumber: 1, totalPages: 4, processedPages: 1, percentComplete: 25 });
    expect(countPages(model.state).progressPercent).toBe(25);
    // Stored before the event, because the model fetches the finished chapters when it hears of
    // the completion.
    store({ chapters: [chapter] });
    emit('project:ocrComplete', { ...event, processedPages: 4, notEnriched: true });
    await settle();
    expect(model.state).toMatchObject({ isRunning: false, isComplete: true, chapters: [chapter] });
    // The text is there and the document is complete; the message only tells that the enrichment
    // was left out.
    expect(model.state.error).toMatch(/^AI-enriched extraction: Ollama is not ready/);
    expect(countPages(model.state).progressPercent).toBe(100);
  });
});

it('says what to do with a project that has nothing to read', async () => {
  // A PDF path without pages does not tell of a text that could be parsed, unlike the .docx path
  // of the letter.
  const { model } = await opened({ project: { ...letter, sourcePath: '/docs/scan.pdf' } });
  expect(model.state.error).toContain('Import it again.');
  expect((await opened({}, { 'project:get': () => null })).model.state.error).toBe('Project not found');
});

describe('an OCR run', () => {
  it('fills in page after page', async () => {
    const { model, emit, settle } = await opened({}, { 'project:startOCR': () => new Promise(() => {}) });
    model.openSettings({ mode: 'start' });
    // Not awaited, as the run's call never answers here and the test would hang.
    void model.confirmSettings(builtIn);
    await settle();
    const progress = { ...event, totalPages: 3, percentComplete: 33, elapsedMs: 900, etaMs: 1800, calibrated: true };
    // Page number 0 belongs to no page. It brings times and totals, but must not mark a page as
    // read.
    emit('project:ocrProgress', { ...progress, pageNumber: 0, processedPages: 0 });
    emit('project:ocrPageStart', { ...event, pageNumber: 1, totalPages: 3, isWarmup: false });
    emit('project:ocrTextDelta', { ...event, pageNumber: 1, text: 'Dear' });
    expect(model.liveStatus.state).toMatchObject({ streamingText: 'Dear', currentProcessingPage: 1 });
    emit('project:ocrProgress', { ...progress, pageNumber: 1, processedPages: 1, text: 'Dear Sir' });
    // Comes from another project and has to be ignored: page 3 is still pending below.
    emit('project:ocrProgress', { ...progress, projectId: 'another', pageNumber: 3, processedPages: 3, text: 'No' });
    // A failed page does not end the run, so isRunning stays true.
    emit('project:ocrPageError', { ...event, pageNumber: 2, error: 'timeout' });
    expect(model.state.pageData.map(({ ocrStatus }) => ocrStatus)).toEqual(['complete', 'error', 'pending']);
    expect(model.state).toMatchObject({ isRunning: true, settings: null });
    // The finished page has cleared the streamed text, while the estimate of 1800 ms from the
    // progress event remains.
    expect(model.liveStatus.state).toMatchObject({ phase: 'processing', streamingText: '', etaMs: 1800 });
  });

  it.each([
    [false, [[false], [false]]], // a "no" is remembered
    [true, [[true]]], // they may have been switched off in the settings
  ])("reads three pages as a sample, and doesn't wait for the question about notices: %s", async (enabled, stored) => {
    // Answers null to each setting, so that the question about notices is asked, unlike with the
    // default answers.
    const { model, asked, settle } = await opened({}, { 'config:get': () => null });
    model.openSettings({ mode: 'sample' });
    void model.confirmSettings(builtIn);
    await settle();
    expect(model.questions.state.question).toEqual({ about: 'notices' });
    // The run was requested while the question was still open. The limit of three pages is what
    // makes it a sample.
    expect(asked('project:startOCR')).toMatchObject([['auto', 'tesseract', { pageLimit: 3 }]]);
    model.questions.answer({ enabled, dontAskAgain: false });
    await settle();
    // The values in the order they were stored: the engine first, then the answer. A refusal
    // stores false twice, a consent stores true once.
    expect(asked('config:set')).toEqual([['tesseract'], ...stored]);
  });

  it('reads the rest after a sample as it has read the sample', async () => {
    const { model, emit, asked } = await opened({});
    const german = { provider: 'ollama', model: 'llava', targetLanguage: 'de' } as const;
    const multiLanguage = { targetLanguages: ['fr'], extractionMode: 'smart' } as const;
    model.openSettings({ mode: 'sample' });
    await model.confirmSettings({ ...german, multiLanguage });
    // The sample ends with seven of ten pages left, which continueOCR then has to read.
    emit('project:ocrSampleComplete', { ...event, processedPages: 3, remainingPages: 7, totalPages: 10 });
    await model.continueOCR();
    // Both runs have the same language, provider and model; only the second has no page limit. The
    // further languages are not part of either call.
    expect(asked('project:startOCR')).toEqual([
      ['de', 'ollama', { model: 'llava', pageLimit: 3 }],
      ['de', 'ollama', { model: 'llava' }],
    ]);
  });

  // The answer null calls the run off. The other two start it and pass the answer on as
  // replaceChapters.
  it.each([
    [null, []],
    [false, [['auto', 'tesseract', { model: 'tesseract', replaceChapters: false }]]],
    [true, [['auto', 'tesseract', { model: 'tesseract', replaceChapters: true }]]],
  ])('asks what becomes of sections: %s', async (answer, runs) => {
    const { model, asked, settle } = await opened({ chapters: [chapter, chapter] });
    model.openSettings({ mode: 'start' });
    void model.confirmSettings(builtIn);
    await settle();
    expect(model.questions.state.question).toEqual({ about: 'sections', reason: 'split' });
    model.questions.answer(answer);
    await settle();
    expect(asked('project:startOCR')).toEqual(runs);
    // The settings stay open when the question is dismissed, so the user can go on from there.
    expect(model.state.settings === null).toBe(answer !== null);
  });

  // An error that tells of a run already under way counts as running, since that run goes on by
  // itself. With another error nothing runs.
  it.each([
    ['OCR_ALREADY_RUNNING: busy', true],
    ['disk on fire', false],
  ])('that cannot start (%s) leaves one that goes on alone: %s', async (message, isRunning) => {
    const { model } = await opened({}, { 'project:startOCR': failWith(message) });
    model.openSettings({ mode: 'start' });
    await model.confirmSettings({ ...builtIn, provider: 'ollama', model: 'llava' });
    // The provider asked for was 'ollama', but its run did not start, so the state keeps
    // 'tesseract'.
    expect(model.state).toMatchObject({ isRunning, ocrProvider: 'tesseract', error: expect.any(String) });
  });

  it.each([
    ['project:ocrComplete', { ...event, processedPages: 3 }, [['de', ['fr'], 'smart']]],
    ['project:ocrCancelled', event, []],
    ['project:ocrError', { ...event, error: 'OCR_STOPPED_REPEATED {"count":3}: no' }, []],
  ] as const)('is followed by further languages only when it ends well: %s', async (channel, payload, extractions) => {
    const { model, emit, store, asked } = await opened(
      {},
      {
        'project:startOCR': () => {
          // The run was started with 'auto'. The language 'de' is stored before the end is
          // announced, and has to be the source for the further languages.
          store({ project: { ...scan, language: 'de' } });
          // Sent from within the call, so the end of the run is known before startOCR has
          // answered.
          emit(channel, payload as never);
        },
      },
    );
    model.openSettings({ mode: 'start' });
    const multiLanguage = { targetLanguages: ['fr'], extractionMode: 'smart' } as const;
    await model.confirmSettings({ ...builtIn, multiLanguage });
    expect(asked('project:startMultiLanguageExtraction')).toEqual(extractions);
    expect(model.state.isRunning).toBe(false);
  });

  it('is followed by them also when the user has left the page meanwhile', async () => {
    const { model, leave, emit, asked } = await opened(
      {},
      {
        'project:startOCR': () => {
          // The model has stopped before the run completes, and the further languages must be
          // asked for all the same.
          leave();
          emit('project:ocrComplete', { ...event, processedPages: 3 });
        },
      },
    );
    model.openSettings({ mode: 'start' });
    const multiLanguage = { targetLanguages: ['fr'], extractionMode: 'smart' } as const;
    await model.confirmSettings({ ...builtIn, multiLanguage });
    // The source sent is 'auto', the same as the setting of the run.
    expect(asked('project:startMultiLanguageExtraction')).toEqual([['auto', ['fr'], 'smart']]);
  });

  it('shows all pages as unread for a restart, until that is called off', async () => {
    const project = { ...scan, status: 'ocr_complete' } as const;
    const { model } = await opened({ project, pages: fakePages(project) });
    // Only asks for the settings. Nothing is deleted yet, which is why closing them can bring the
    // three read pages back.
    await model.restartOCR();
    expect(countPages(model.state).completedPages).toBe(0);
    expect(model.state).toMatchObject({ isComplete: false, chapters: [] });
    await model.closeSettings();
    expect([countPages(model.state).completedPages, model.state.isComplete]).toEqual([3, true]);
  });
});

it('shows the pages of a document that are still being prepared as soon as they are there', async () => {
  const { model, emit, store } = await opened({ pages: [], isPreparing: true });
  emit('project:preprocessProgress', { ...event, current: 2, total: 8, percentComplete: 25 });
  // One second is enough for another look at the project, which still finds it in preparation.
  await vi.advanceTimersByTimeAsync(1000);
  expect(model.state).toMatchObject({ isPreparing: true, textProgress: { done: 2, total: 8 }, error: null });
  store({ pages: fakePages(scan), isPreparing: false });
  await vi.advanceTimersByTimeAsync(1000);
  // The progress of the preparation is cleared with the flag, so nothing from it is left over for
  // a later run.
  expect(model.state).toMatchObject({ isPreparing: false, isRunning: false, textProgress: null, error: null });
  expect(model.state.pageData).toHaveLength(3);
});

it('looks for those pages no more, and reads nothing, once the user has gone', async () => {
  const { leave, asked, store } = await opened({ pages: [], isPreparing: true });
  // The synchronous call starts the second fetch without letting its promise settle, so the user
  // leaves while it is pending.
  vi.advanceTimersByTime(1000); // the next look has begun
  leave();
  store({ project: letter, isPreparing: false });
  await vi.advanceTimersByTimeAsync(5000);
  // Two fetches, one at opening and one after a second. None follows in the next five seconds, and
  // the letter that is stored by now is not parsed.
  expect([asked('project:get').length, asked('project:startParsing')]).toEqual([2, []]);
});

it('reads the rest of a document in a run, which completes the project, also after a full disk', async () => {
  const [first, second, ...others] = fakePages(scan);
  // One page is read, one was under way when the disk filled up, and one is untouched.
  const { model, asked, emit, settle } = await opened({
    pages: [{ ...first!, ocrStatus: 'complete', ocrText: 'Dear' }, { ...second!, ocrStatus: 'processing' }, ...others],
  });
  emit('project:ocrError', { ...event, error: 'database or disk is full' });
  await settle();
  expect(model.state.error).toContain('Free up space');
  expect(countPages(model.state)).toMatchObject({ isPartial: true, completedPages: 1 });
  // Opens the settings; the run starts with their confirmation.
  model.resumeOCR();
  await model.confirmSettings(builtIn);
  // Neither a page limit nor a list of pages is sent: what is left goes through a normal run and
  // not through the reading of single pages.
  expect([asked('project:startOCR'), asked('project:reprocessPages')]).toEqual([
    [['auto', 'tesseract', { model: 'tesseract' }]],
    [],
  ]);
});

describe('reading pages again', () => {
  it('names each page that failed, also when its stored text stays', async () => {
    const { model, emit, settle } = await opened(
      {},
      {
        'project:reprocessPage': failWith('OCR_INPUT_MISSING {"page":1}: gone'),
        'project:reprocessPages': () => {
          // The error arrives as an event while the call itself succeeds with no results, so the
          // model has to keep it from there.
          emit('project:batchPageError', { ...event, pageNumber: 2, error: 'damaged' });
          return { results: [] };
        },
      },
    );
    // A single page goes through reprocessPage, which rejects, and two pages through
    // reprocessPages, which reports page 2 by event. This covers both ways an error can come in.
    for (const pages of [[1], [2, 3]]) {
      model.askToReprocess(pages);
      await model.confirmSettings(builtIn);
      await settle();
    }
    // Page 3 was asked for but had no error reported, so it is back to pending and has no message.
    expect(model.state.pageData.map(({ ocrStatus, ocrError }) => [ocrStatus, ocrError])).toEqual([
      ['error', 'OCR_INPUT_MISSING {"page":1}: gone'],
      ['error', 'damaged'],
      ['pending', undefined],
    ]);
  });

  it('is not offered where the text came from the document itself, which a few read pages would replace', async () => {
    // Chapters without a page that OCR has read mean that the text is the document's own. Both
    // requests below must then leave the state as it is.
    const { model } = await opened({ chapters: [chapter] });
    model.askToReprocess([2]);
    await model.restartOCR();
    expect(model.state).toMatchObject({ isComplete: true, settings: null, chapters: [chapter] });
  });

  it('is offered for a scan whose only page could not be read again and kept its text', async () => {
    const [page] = fakePages(scan);
    // The page has failed, but its kept text shows that OCR has read it before. The chapter
    // therefore does not count as the document's own text.
    const { model } = await opened({ pages: [{ ...page!, ocrStatus: 'error', ocrText: 'Dear' }], chapters: [chapter] });
    model.askToReprocess([1]);
    expect(model.state.settings).toEqual({ mode: 'reprocess', pageNumbers: [1] });
  });

  it.each([
    ['project:pageReprocessed', { ...event, pageNumber: 2, text: 'Two', provider: 'tesseract', model: 'tesseract' }],
    ['project:batchReprocessComplete', { ...event, results: [] }],
  ] as const)('can be cancelled on a page that was opened meanwhile, until %s', async (channel, payload) => {
    const project = { ...scan, status: 'ocr_complete' } as const;
    const pages = fakePages(project);
    const isReread = (page: (typeof pages)[number]) => page.pageNumber === 2;
    const { model, emit, store, settle } = await opened({
      project,
      pages: pages.map((page) => (isReread(page) ? { ...page, ocrStatus: 'processing' } : page)),
    });
    // The project's status is complete, yet one page is in processing, and that alone makes the
    // model count as running.
    expect(model.state.isRunning).toBe(true);
    // What a cancel leaves behind: page 2 is pending again, and the model is to show this once
    // either event makes it look.
    store({ pages: pages.map((page) => (isReread(page) ? { ...page, ocrStatus: 'pending' } : page)) });
    emit(channel, payload as never);
    await settle();
    expect(model.state).toMatchObject({ isRunning: false, isComplete: true });
    expect(countPages(model.state).pendingPages).toBe(1);
  });

  // One page is passed as a number, several as a list in ascending order, whatever the order of
  // selection: 3 and 1 become 1 and 3.
  it.each([
    [[2], 'project:reprocessPage', 2],
    [[3, 1], 'project:reprocessPages', [1, 3]],
  ])('%j asks %s, and shows what is stored in the end', async (pages, channel, argument) => {
    const { model, asked } = await opened({}, { 'project:reprocessPage': () => ({ success: false, cancelled: true }) });
    model.askToReprocess(pages);
    const work = model.confirmSettings(builtIn);
    // Pages being read again no longer count as pending, so of three unread pages two are left in
    // the first case and one in the second.
    expect(countPages(model.state).pendingPages).toBe(3 - pages.length);
    await vi.runAllTimersAsync();
    await work;
    expect(asked(channel)).toMatchObject([[argument, { provider: 'tesseract' }]]);
    // The stored pages were never changed, so all three are pending again and none is marked as
    // being read.
    expect([countPages(model.state).pendingPages, model.state.reprocessingPages.size]).toEqual([3, 0]);
  });
});
