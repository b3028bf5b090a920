/*
 * Calls the channels that import documents as the app would, on a test library with real files,
 * and checks what they return, which events they send and what is left in the library and on disk.
 * The first group prepares page images, the second turns documents into chapters. Both come back
 * to the same promises: one bad file among several is named, a failure or a stop leaves no files
 * behind, and the project's status tells what happened. The tests share one ingest and its
 * settings.
 */
import { existsSync, mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { isPreparingPages } from './parsing-channels';
import { stopProjectWork } from './stop-work';
import { openTestIngest } from './testing/test-ingest';
import { drawPage, scannedPdf } from './testing/test-scans';

const ingest = openTestIngest();
const { repository, call, write, told } = ingest;
afterEach(ingest.forget);

const line = 'Dear Ms Kowalska, thank you for your letter of the third of May.';
/**
 * The outer list holds pages and the inner one their lines, so this is a scan of one page.
 */
const scan = write('scan.pdf', scannedPdf([[line]]));
const photo = write('photo.png', drawPage([line]).toBuffer('image/png'));
const newProject = (sourcePath = scan) => repository.createProject('New', undefined, sourcePath).id;
const folderOf = (id: string) => join(ingest.userData, 'page-images', id);

describe('preparing pages', () => {
  it('adds the pages of files after those that are there', async () => {
    const id = newProject();
    await call('project:preprocess', id, [scan, photo]);
    // One page of the scan and one photo: the total is 2 from the first report on, not the count
    // of the file at hand.
    expect(told('project:preprocessProgress').map(({ current, total }) => [current, total])).toEqual([
      [1, 2],
      [2, 2],
    ]);
    const { pageCount, pages } = await call('project:preprocess', id, scan);
    expect(pageCount).toBe(3);
    expect(pages.map((page) => page.pageNumber)).toEqual([1, 2, 3]);
    // The same scan was added twice, and its second drawing must get a file of its own instead of
    // taking the place of the first.
    expect(new Set(pages.map((page) => page.sourcePath)).size).toBe(3);
    // The photo is used where it lies; only pages drawn from a PDF go into the project's folder.
    expect(pages[1]).toMatchObject({ sourcePath: photo, ocrStatus: 'pending' });
    expect(pages[0]!.sourcePath.startsWith(folderOf(id))).toBe(true);
    // A JPEG begins with the bytes FF D8 FF, which are "/9j/" in base64.
    expect(pages[0]!.thumbnailBase64).toMatch(/^data:image\/jpeg;base64,\/9j/);
    // Progress covers the files of this call alone, so it ends at 1 of 1 though the project now
    // has 3 pages.
    expect(told('project:preprocessProgress').at(-1)).toMatchObject({ current: 1, total: 1, percentComplete: 100 });
    expect(repository.getProject(id)).toMatchObject({ status: 'ocr_pending', coverPageNum: 3 });
  });

  // The files are given as functions, so that a case writes its file when its test runs.
  it.each([
    ['no file', () => [], /no file to add/],
    ['a damaged file', () => [write('bad.pdf', 'no PDF')], /another kind/],
    ['a file that the user did not choose', () => ['/etc/hostname'], /outside allowed directories/],
  ])('leaves nothing behind after %s', async (_, files, message) => {
    const id = newProject();
    await expect(call('project:preprocess', id, files())).rejects.toThrow(message);
    expect(repository.getProject(id)).toMatchObject({ status: 'created', pageCount: 0 });
    expect(existsSync(folderOf(id))).toBe(false);
  });

  it('leaves no page images behind when the library cannot take them', async () => {
    const id = newProject();
    // The files are good here; the failure comes when their pages are to be stored, and it comes
    // once, so later tests get the real method again.
    vi.spyOn(repository, 'addPages').mockImplementationOnce(() => {
      throw new Error('disk full');
    });
    await expect(call('project:preprocess', id, scan)).rejects.toThrow('disk full');
    expect(existsSync(folderOf(id))).toBe(false);
  });

  it('names the files that it had to leave out', async () => {
    const bad = [write('bad.pdf', 'no PDF'), write('bad.png', 'no image')];
    // The photo stands between two bad files, which shows that the work goes on after a failure
    // and that the bad ones are named in the order given.
    const { pages, unreadFiles } = await call('project:preprocess', newProject(), [bad[0]!, photo, bad[1]!]);
    expect(pages.map((page) => page.sourcePath)).toEqual([photo]);
    expect(unreadFiles.map(({ path }) => path)).toEqual(bad);
    expect(unreadFiles[0]!.reason).toMatch(/another kind/);
  });

  // With several files the call succeeds even when none could be read, and the list of unread
  // files carries the news. The channels differ only in the status that they leave.
  it.each([
    ['project:preprocess', 'created'],
    ['project:startMixedParsing', 'ocr_pending'],
  ] as const)('names each of several files when none can be read: %s', async (channel, status) => {
    const id = newProject();
    const bad = [write('bad.pdf', 'no PDF'), write('bad.png', 'no image')];
    const { unreadFiles } = await call(channel, id, bad);
    expect(unreadFiles.map(({ path }) => path)).toEqual(bad);
    expect(repository.getProject(id)).toMatchObject({ status, pageCount: 0, chapterCount: 0 });
    expect(existsSync(folderOf(id))).toBe(false);
  });

  it('makes no folder for a project that there is not, and none survives a project that is deleted', async () => {
    // Joined to the folder of page images, this id would lead one level up, to "x" beside it,
    // which is the place checked next.
    await expect(call('project:preprocess', '../x', scan)).rejects.toThrow('Project not found');
    expect(existsSync(join(ingest.userData, 'x'))).toBe(false);

    const id = newProject();
    // Thirty pages keep the worker busy long enough to be stopped after the first image is
    // written.
    const long = write('long.pdf', scannedPdf(Array(30).fill([line])));
    const preparing = call('project:preprocess', id, long);
    // The rejection comes while the stop is still awaited, so it needs a handler from the start.
    preparing.catch(() => {});
    await vi.waitFor(() => expect(readdirSync(folderOf(id))).toHaveLength(1), 10_000);
    expect(isPreparingPages(id)).toBe(true);
    // Awaited before the project is deleted, because a worker that still ran could write into the
    // folder after its removal.
    await stopProjectWork(id);
    repository.deleteProject(id);
    // The message for a worker that exits with neither a result nor an error, as one does that was
    // killed from outside.
    await expect(preparing).rejects.toThrow('ended too early');
    expect(existsSync(folderOf(id))).toBe(false);
  });
});

describe('reading documents directly', () => {
  it('turns a text into chapters', async () => {
    const id = newProject(
      write('book.txt', 'Chapter 1\n\nThe rain fell on the house all night.\n\nChapter 2\n\nIt stopped.'),
    );
    await call('project:startParsing', id, 'txt');
    expect(repository.getChapters(id).map(({ title }) => title)).toEqual(['Chapter 1', 'Chapter 2']);
    expect(repository.getProject(id)).toMatchObject({ status: 'ocr_complete', language: 'en' });
    expect(ingest.heard().at(-1)).toBe('project:ocrComplete');
    // Images have no text to take directly. The refusal also moves a finished project back to
    // waiting for OCR.
    await expect(call('project:startParsing', id, 'image')).rejects.toThrow('requires OCR');
    expect(repository.getProject(id)?.status).toBe('ocr_pending');
    expect(ingest.heard().at(-1)).toBe('project:ocrError');
  });

  // In the first case no provider is set; in the second one is, but nothing answers at its
  // address. Both must end with the plain text and a flag, not with an error.
  it.each([[{}], [{ ocrProvider: 'ollama', 'ollama.baseUrl': 'http://127.0.0.1:9' }]])(
    'takes the text as it is, and says so, when no model can enrich it: %j',
    async (settings) => {
      Object.assign(ingest.settings, settings);
      const id = newProject(write('letter.html', `<p>${line}</p>`));
      await call('project:startParsing', id, 'html', true);
      expect(repository.getChapters(id)).toMatchObject([{ text: expect.stringContaining('Ms Kowalska') }]);
      expect(told('project:ocrComplete').at(-1)).toMatchObject({ notEnriched: true });
      // The settings belong to all the tests, so this case takes out again what it put in.
      for (const name in settings) delete ingest.settings[name];
    },
  );

  it('takes no document without a word for one that was read', async () => {
    // The only content is a script, which is no text to read, so the import has to fail rather
    // than finish empty.
    const id = newProject(write('empty.html', '<script>let name;</script>'));
    await expect(call('project:startParsing', id, 'html')).rejects.toThrow('No text was found');
  });

  it('keeps no language that a short text does not tell clearly', async () => {
    const id = newProject(write('invoice.txt', 'Faktura dla Anny Nowak, Krakow'));
    await call('project:startParsing', id, 'txt');
    expect(repository.getProject(id)?.language).toBeUndefined();
  });

  it('reads texts and scans together, a chapter for each, and keeps how the scans were read', async () => {
    const id = newProject();
    const setScanReads = vi.spyOn(repository, 'setScanReads');
    const bad = write('bad.pdf', 'no PDF');
    // The bad file stands in the middle, so the scan after it shows that reading went on.
    const { unreadFiles } = await call('project:startMixedParsing', id, [
      write('note.txt', 'A short note.'),
      bad,
      scan,
    ]);
    expect(unreadFiles).toMatchObject([{ path: bad, reason: /another kind/ }]);
    const [note, letter] = repository.getChapters(id);
    expect(note?.text).toContain('A short note.');
    expect(letter).toMatchObject({ text: expect.stringContaining('Kowalska'), sourceDocument: scan });
    // Chapters are counted from 1 and the unread file gets none: the note is 1 and the scan is 2.
    // Only the scan has a reading quality to keep.
    expect(setScanReads.mock.lastCall).toMatchObject([id, [{ chapterIndex: 2, quality: { pageScore: 'good' } }]]);
    // Three files make steps of a third, rounded to 33 and 67, and the unread one counts as a step
    // too. A set, because a percentage may be told more than once.
    expect(new Set(told('project:ocrProgress').map((event) => event.percentComplete))).toEqual(
      new Set([0, 33, 67, 100]),
    );
  });

  it('does not take what was left of an import of several files for the whole', async () => {
    const note = write('note.txt', 'A short note.');
    const id = newProject(note);
    // A single unreadable file is an error, unlike the several above, and it leaves the project
    // without pages.
    await expect(call('project:startMixedParsing', id, [write('bad.pdf', 'no PDF')])).rejects.toThrow(/another kind/);
    // The project's own source is a sound text, yet reading it now would pass off one file as the
    // whole import. Only after a mixed import that succeeds does the same call go through.
    await expect(call('project:startParsing', id, 'txt')).rejects.toThrow('OCR_NO_PAGES');
    await call('project:startMixedParsing', id, [note]);
    await call('project:startParsing', id, 'txt');
  });

  it('reads scans with the built-in engine when the chosen server is not there', async () => {
    Object.assign(ingest.settings, { ocrProvider: 'ollama', 'ollama.baseUrl': 'http://127.0.0.1:9' });
    const id = newProject();
    const result = await call('project:startMixedParsing', id, [write('note.txt', 'A short note.'), scan]);
    // The switch to the other engine is no error, but the result says it, so that the user can be
    // told.
    expect(result).toEqual({ unreadFiles: [], usedBuiltInEngine: true });
    expect(repository.getChapters(id)[1]?.text).toContain('Kowalska');
    delete ingest.settings.ocrProvider;
  });

  it('can be cancelled from the first moment on', async () => {
    const id = newProject();
    // Not awaited, so the cancel arrives before the import has got anywhere. The import then
    // resolves instead of failing: a cancel is told by its own event.
    const looking = call('project:startMixedParsing', id, [scan]);
    await call('project:cancelOCR', id);
    await looking;
    expect([ingest.heard().at(-1), repository.getProject(id)?.chapterCount]).toEqual(['project:ocrCancelled', 0]);

    const reading = call('project:startMixedParsing', id, [write('note.txt', 'A short note.'), scan]);
    // Number 2 is the scan, so the note has already been read by then. That no chapter is left
    // shows that a cancelled import keeps nothing of its finished part either.
    await vi.waitFor(() => expect(told('project:ocrProgress').at(-1)?.pageNumber).toBe(2), 30_000);
    await call('project:cancelOCR', id);
    await reading;
    expect(ingest.heard().at(-1)).toBe('project:ocrCancelled');
    expect(repository.getProject(id)).toMatchObject({ status: 'ocr_pending', chapterCount: 0 });
  });

  it('leaves no page of a document behind whose reading was stopped', async () => {
    const temp = join(ingest.userData, 'temp');
    mkdirSync(temp);
    // The temporary folder for drawn pages is looked up through this variable, so pointing it at
    // an empty folder makes whatever is left there countable.
    vi.stubEnv('TMPDIR', temp);
    const id = newProject();
    const reading = call('project:startMixedParsing', id, [write('long.pdf', scannedPdf(Array(30).fill([line])))]);
    // Looks every 5 ms, to stop the reading while the folder of drawn pages is there.
    await vi.waitFor(() => expect(readdirSync(temp)).toHaveLength(1), { timeout: 30_000, interval: 5 });
    vi.unstubAllEnvs();
    await stopProjectWork(id);
    await reading;
    // The folder itself must be gone, not only the pages in it.
    expect(readdirSync(temp)).toEqual([]);
  });

  it('looks into a document before it is imported', async () => {
    expect(await call('project:detectPdfMode', scan)).toMatchObject({ recommendation: 'pdf-scanned' });
    await expect(call('project:detectPdfMode', '/etc/hostname')).rejects.toThrow('may not read');
    // Metadata is an extra, so a photo and a file that may not be read both give null, while the
    // PDF check above rejects the latter.
    expect(await call('project:getDocumentMetadata', photo)).toBeNull();
    expect(await call('project:getDocumentMetadata', '/etc/hostname')).toBeNull();
  });
});
