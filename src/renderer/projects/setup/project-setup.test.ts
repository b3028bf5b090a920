/*
 * Runs ProjectSetup against a fake bridge, from the drop to the page it leads to, and checks the
 * state, the paths returned and the calls that reached the bridge. dropped builds a setup whose
 * files are already staged; a test then calls process, and proceed where there is a preview.
 * Answers given to dropped replace those of the fake, which is how failures, locked files and
 * scans are made. Timers are faked, so work that waits on one ends only when a test moves the
 * clock. The last tests cover the helpers for staged files.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type Answers, createFakeBridge } from '../../fake/fake-bridge';
import type { ConfirmOptions } from '../../shell/parts/alert-dialog';
import { ProjectSetup } from './project-setup';
import { foldersOfNamesakes, formatFileSize, isMixedSet, sortStagedFiles, toStagedFile } from './staged-file';

// The setup starts a timer of two seconds, and with fake timers no test has to wait for it.
// Failures are logged by design, so console.error is silenced to keep the output readable.
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/** A setup page on which files were dropped. */
async function dropped(names: readonly string[], answers: Partial<Answers> = {}) {
  const { bridge, calls, drop } = createFakeBridge(answers);
  // Collects the options of each dialog and answers at once, so the import never waits for a user.
  const told: ConfirmOptions[] = [];
  const setup = new ProjectSetup(bridge, async (options) => void told.push(options));
  // Without start the setup counts as not shown: it would return null instead of paths and would
  // not delete failed projects.
  const leave = setup.start();
  drop(...names.map((name) => `/docs/${name}`));
  await setup.stageDroppedFiles();
  // stageDroppedFiles does not wait for the title of the document. This lets that lookup come in
  // before a test looks at the state.
  await vi.advanceTimersByTimeAsync(0);
  // The work has to be started before the timers run, which holds here because the argument is
  // evaluated first. Awaiting the work before moving the clock would hang on a faked delay.
  const settle = async <T>(work: Promise<T>): Promise<T> => {
    await vi.runAllTimersAsync();
    return work;
  };
  return {
    setup,
    leave,
    told,
    drop,
    process: () => settle(setup.processStagedFiles()),
    proceed: () => settle(setup.continueToExtraction()),
    /** The arguments of the calls to a channel. */
    asked: (channel: string) => calls.filter(([name]) => name === channel).map((call) => call.slice(1)),
  };
}

describe('dropped files', () => {
  // The number is set together with the list. The title of letter.docx comes later from its
  // metadata and replaces the number.
  it('are listed under a title with the next number, or that of the document', async () => {
    const { setup } = await dropped(['a.pdf', 'b.exe']);
    expect(setup.state).toMatchObject({
      step: 'staging',
      title: 'Document 129',
      staged: [{ ext: 'pdf' }, { ext: 'exe' }],
    });
    expect((await dropped(['letter.docx'])).setup.state.title).toBe('Letter to landlord');
  });

  it('get neither a number that a project holds nor, once a title was typed, another one', async () => {
    // 129 is taken. The search for 130 also finds "Document 130 b", which only contains that
    // title, so 130 is still free.
    const held = [{ title: 'Document 129' }, { title: 'Document 130 b' }];
    // Takes the resolve function of the metadata request, so that the test can hold the answer
    // back until a title has been typed.
    let tellMetadata = (_: object) => {};
    const { setup } = await dropped(['letter.docx'], {
      'project:search': ({ search = '' }) => held.filter(({ title }) => title.includes(search)) as never,
      'project:getDocumentMetadata': () => new Promise((resolve) => (tellMetadata = resolve)),
    });
    expect(setup.state.title).toBe('Document 130');
    setup.typeTitle('Kowalski');
    tellMetadata({ title: 'Microsoft Word - Document1' });
    await vi.advanceTimersByTimeAsync(0);
    expect(setup.state.title).toBe('Kowalski');
  });

  // Without a path the method returns before it changes any state, hence no error. An empty folder
  // does have a path, and only its expansion shows that there is nothing in it.
  it('lead nowhere without a path, and to an error when a folder is empty', async () => {
    expect((await dropped([])).setup.state).toMatchObject({ step: 'upload', error: null });
    const { setup } = await dropped(['folder'], { 'project:expandPaths': () => ({ files: [], totalScanned: 0 }) });
    expect(setup.state).toMatchObject({ step: 'upload', processing: false, error: 'setup.errors.noSupportedFiles' });
  });

  it('can be added to and taken from the list', async () => {
    const { setup, drop } = await dropped(['a.pdf']);
    // a.pdf is already known by its path and is skipped, b.pdf is added, and remove then leaves
    // b.pdf alone.
    drop('/docs/a.pdf', '/docs/b.pdf');
    await setup.appendStagedFiles();
    setup.remove('/docs/a.pdf');
    expect(setup.state.staged.map(({ name }) => name)).toEqual(['b.pdf']);
  });
});

/**
 * The start of the query for documents read as text. Page images go to the same page without a
 * query.
 */
const digital = 'provider=none&format=';

// Each row gives the files, the choice made in the preview and the query expected. In the scanned
// row aiEnriched is set too and still gives no query, because the choice counts for text alone. In
// the row with .DS_Store the format comes from a.htm, as unsupported files are dropped first.
it.each([
  ['a text', ['a.docx'], {}, `${digital}docx`],
  ['a text that AI is to enrich', ['a.epub'], { aiEnriched: true }, `${digital}epub&aiEnriched=true`],
  ['a text beside a file of no use', ['.DS_Store', 'a.htm'], {}, `${digital}htm`],
  ['a PDF with text', ['a.pdf'], {}, `${digital}pdf-digital`],
  ['a PDF that is to be scanned', ['a.pdf'], { pdfMode: 'scanned', aiEnriched: true }, ''],
  ['photographs', ['a.jpg', 'b.png'], {}, ''],
] as const)('takes %s to the page that reads it', async (_, names, choice, query) => {
  const { setup, process, proceed, asked } = await dropped(names);
  expect(await process()).toBeNull();
  expect(setup.state).toMatchObject({ step: 'preview', processing: false, error: null });
  // The choice can only be made after process, which sets pdfMode and aiEnriched back when it
  // prepares the files.
  setup.set(choice);
  setup.typeTitle('Mine');
  const { projectId } = setup.state;
  // An empty query makes the && give an empty string, so the path ends at /ocr without a question
  // mark.
  expect(await proceed()).toBe(`/project/${projectId}/ocr${query && '?'}${query}`);
  // The title was typed after the project had been created, so it reaches the project through this
  // one update.
  expect(asked('project:update')).toEqual([[projectId, { title: 'Mine' }]]);
});

describe('several documents', () => {
  it.each([
    ['texts', ['a.docx', 'b.txt', 'c.exe']],
    ['texts and scans', ['a.txt', 'b.jpg']],
  ])('are imported at once when they are %s', async (_, names) => {
    // c.exe is dropped in the first row but missing from the paths expected below: unsupported
    // files never reach the import.
    const { setup, process, asked } = await dropped(names);
    // The texts pass by during the import, so they are collected by a subscriber; the final state
    // would show the last one only.
    const steps: unknown[] = [];
    setup.subscribe(() => steps.push(setup.state.progressText));
    expect(await process()).toBe(`/project/${setup.state.projectId}`);
    expect(asked('project:startMixedParsing')).toEqual([
      [setup.state.projectId, [`/docs/${names[0]}`, `/docs/${names[1]}`]],
    ]);
    expect(steps).toContain(`File 2 of 2: ${names[1]}`);
    expect(setup.state.processing).toBe(true); // until the page has gone, or a second Enter would import all again
  });

  // Unlike the mixed sets above, PDFs alone stop at the preview first. startMixedParsing is called
  // when the user goes on from there.
  it('are all read when they are PDFs with text', async () => {
    const { setup, process, proceed, asked } = await dropped(['a.pdf', 'b.pdf']);
    await process();
    expect(await proceed()).toBe(`/project/${setup.state.projectId}`);
    expect(asked('project:startMixedParsing')).toEqual([[setup.state.projectId, ['/docs/a.pdf', '/docs/b.pdf']]]);
  });

  it.each([
    ['texts', 'a.txt'],
    ['page images', 'a.jpg'],
  ])('name those that were left out of %s', async (_, name) => {
    // The same unread file is put into both answers: a.txt makes the set go through
    // startMixedParsing, a.jpg through preprocess. In both cases one file was read, so the user is
    // told and the import goes on.
    const unreadFiles = [{ path: '/docs/b.pdf', reason: 'This PDF is locked.' }];
    const { process, told } = await dropped([name, 'b.pdf'], {
      'project:startMixedParsing': () => ({ unreadFiles }),
      'project:preprocess': () => ({ pages: [{}], pageCount: 1, unreadFiles }) as never,
    });
    await process();
    expect(told).toMatchObject([{ title: '1 failed', message: 'b.pdf: This PDF is locked.', cancelText: null }]);
  });

  it('say when another engine than the chosen one has read them', async () => {
    const { process, told } = await dropped(['a.txt', 'b.pdf'], {
      'project:startMixedParsing': () => ({ unreadFiles: [], usedBuiltInEngine: true }),
    });
    await process();
    expect(told).toMatchObject([{ message: expect.stringContaining('built-in engine'), cancelText: null }]);
  });

  // Leaving is not cancelling: the import runs to its end and the project is kept, but no path is
  // returned that would pull the user back.
  it('go on without the page, which then leads nowhere', async () => {
    const { setup, leave, asked } = await dropped(['a.txt', 'b.txt']);
    const work = setup.processStagedFiles();
    // The import must still be running when the page goes; had it ended before, the result would
    // be a path and not null.
    await vi.advanceTimersByTimeAsync(100);
    leave();
    await vi.runAllTimersAsync();
    expect([await work, asked('project:delete')]).toEqual([null, []]);
  });
});

// A PDF counts as scanned when its name contains "scan". One PDF with words is enough to send all
// files through startMixedParsing, even behind a scan or a photograph. With scans alone the
// project is updated and goes to the ocr page.
it.each([
  ['a scan before a PDF with text', ['scan.pdf', 'text.pdf'], '', 'project:startMixedParsing'],
  ['a photograph before a PDF with text', ['a.jpg', 'text.pdf'], '', 'project:startMixedParsing'],
  ['nothing but scans', ['scan.pdf', 'scan2.pdf'], '/ocr', 'project:update'],
])('reads each as it needs: %s', async (_, names, page, call) => {
  const { setup, process, proceed, asked } = await dropped(names, {
    'project:detectPdfMode': (path) => ({ looksScanned: path.includes('scan') }) as never,
  });
  await process();
  const { projectId } = setup.state;
  expect(await proceed()).toBe(`/project/${projectId}${page}`);
  expect(asked(call)).toHaveLength(1);
});

describe('Cancel', () => {
  /** Waits until the project goes, as the main process does. */
  const untilDeleted = () => {
    // Does nothing until work has been called, so a delete that comes earlier is harmless.
    let end = () => {};
    // The promise never resolves. It stays open until the delete rejects it, so the setup has to
    // cope with an error that its own cancel brought about.
    const work = () => new Promise<never>((_, reject) => (end = () => reject(new Error('ended'))));
    const remove = () => {
      end();
      return true;
    };
    return { work, 'project:delete': remove };
  };

  it.each([
    ['pages are prepared', ['a.pdf'], 'project:preprocess'],
    ['several files are read', ['a.txt', 'b.pdf'], 'project:startMixedParsing'],
  ] as const)('while %s leads back to the list, and leaves no project', async (_, names, channel) => {
    // work stands in for the channel under test; what is left in answers is the delete that ends
    // it.
    const { work, ...answers } = untilDeleted();
    const { setup, asked } = await dropped(names, { [channel]: work, ...answers });
    const done = setup.processStagedFiles();
    await vi.advanceTimersByTimeAsync(100);
    await setup.cancel();
    expect(await done).toBeNull();
    expect(setup.state).toMatchObject({ step: 'staging', processing: false, projectId: null, error: null });
    expect(setup.state.staged).toHaveLength(names.length);
    // The count is left open, because cancel deletes the project and the cleanup after the failed
    // import may ask for it again.
    expect(asked('project:delete').length).toBeGreaterThan(0);
  });

  // Here the project already exists and the preview was shown. Cancel has to go back past the
  // preview to the list, since the project behind it is deleted.
  it('works after the preview too', async () => {
    const { work, ...answers } = untilDeleted();
    const { setup, process } = await dropped(['a.pdf', 'b.pdf'], { 'project:startMixedParsing': work, ...answers });
    await process();
    const done = setup.continueToExtraction();
    await vi.advanceTimersByTimeAsync(100);
    await setup.cancel();
    expect(await done).toBeNull();
    expect(setup.state).toMatchObject({ step: 'staging', processing: false, projectId: null, error: null });
  });
});

// Known system errors get a message of their own and no detail. Others get the general message,
// with a readable reason as the detail, so the code OCR_NO_PAGES turns into a sentence.
describe('a failure', () => {
  it.each([
    ['ENOENT: no such file', 'setup.errors.fileNotFound', ''],
    ['EPERM: operation not permitted', 'setup.errors.accessBlocked', ''],
    ['This PDF is locked.', 'setup.errors.generic', 'This PDF is locked.'],
    ['OCR_NO_PAGES: none', 'setup.errors.generic', 'This document has no pages to read. Import it again.'],
  ])('%j leaves the list as it was, and no project', async (message, error, errorDetail) => {
    const { setup, process, asked } = await dropped(['a.pdf'], {
      'project:preprocess': () => Promise.reject(new Error(message)),
    });
    expect(await process()).toBeNull();
    expect(setup.state).toMatchObject({ step: 'staging', error, errorDetail, processing: false, projectId: null });
    // Exactly one, as nobody cancelled and only the cleanup asks for it.
    expect(asked('project:delete')).toHaveLength(1);
  });

  // The txt files fail in startMixedParsing and the jpg files in preprocess, and both must end
  // alike: when nothing could be read, the reasons go into the error on the page and no dialog
  // opens.
  it.each(['txt', 'jpg'])('of all files names each, with its reason: %s', async (extension) => {
    const names = ['a', 'b'].map((name) => `${name}.${extension}`);
    const unreadFiles = names.map((name) => ({ path: `/docs/${name}`, reason: `No ${name}` }));
    const { setup, process, told, asked } = await dropped(names, {
      'project:startMixedParsing': () => ({ unreadFiles }),
      'project:preprocess': () => ({ pages: [], pageCount: 0, unreadFiles }),
    });
    expect(await process()).toBeNull();
    const errorDetail = names.map((name) => `${name}: No ${name}`).join('\n\n');
    expect(setup.state).toMatchObject({ step: 'staging', errorDetail, processing: false, projectId: null });
    expect([told, asked('project:delete').length]).toEqual([[], 1]);
  });

  it('to point at a file is answered with a copy of it', async () => {
    const { setup, process } = await dropped(['a.txt'], {
      'project:create': (title, _author, sourcePath) => {
        // Refuses the dropped path, so the first attempt fails. The second comes with the path of
        // the copy and succeeds.
        if (sourcePath.startsWith('/docs')) throw new Error('The path is outside allowed directories');
        return { id: 'new', title, sourcePath } as never;
      },
      'file:copyToInternal': () => '/imports/1.txt',
    });
    await process();
    // The source now points at the copy but keeps the name the user knows.
    expect(setup.state).toMatchObject({ step: 'preview', sources: [{ name: 'a.txt', path: '/imports/1.txt' }] });
  });
});

it('tells files of one name apart by their folders', () => {
  // The first three share the name 1.jpg. The folder x alone would not tell /a/x from /b/x, so two
  // folders are given. 2.jpg has no namesake and gets none.
  const paths = ['/a/x/1.jpg', '/b/x/1.jpg', '/b/y/1.jpg', '/b/2.jpg'];
  const files = paths.map((path) =>
    toStagedFile({ name: path.split('/').at(-1)!, path, size: 1, mtime: 0, supported: true }),
  );
  const folders = foldersOfNamesakes(files);
  expect(paths.map((path) => folders.get(path))).toEqual(['a/x', 'b/x', 'b/y', undefined]);
});

it('sorts the list for the eye', () => {
  // The size is the position in this list, so Été.txt is the largest with 2.
  const files = ['page10.txt', 'page2.txt', 'Été.txt'].map((name, at) =>
    toStagedFile({ name, path: name, size: at, mtime: 0, supported: true }),
  );
  // The flag asks for descending order.
  const names = (...order: ['name' | 'size', boolean]) =>
    sortStagedFiles(files, ...order, 'en').map(({ name }) => name);
  // A plain comparison of characters would put page10 before page2 and É behind p. The order
  // expected counts numbers as numbers and follows the language.
  expect(names('name', false)).toEqual(['Été.txt', 'page2.txt', 'page10.txt']);
  expect(names('size', true)).toEqual(['Été.txt', 'page2.txt', 'page10.txt']);
  // A single file is no set, so it goes to a preview.
  expect(isMixedSet(files.slice(0, 1))).toBe(false);
});

// 1536 bytes are 1.5 KB and round up to 2. One byte below a megabyte still counts in KB and rounds
// to 1024, and at 1,048,576 the unit changes. Zero gives no text at all.
it.each([
  [0, ''],
  [1536, '2 KB'],
  [1_048_575, '1024 KB'],
  [1_048_576, '1.0 MB'],
])('%i bytes are "%s"', (bytes, text) => {
  expect(formatFileSize(bytes)).toBe(text);
});
