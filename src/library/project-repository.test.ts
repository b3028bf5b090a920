/*
 * Runs the project repository on a test database and checks results, their order, refusals and the
 * effects that a change in one topic has on another. `db`, `repository` and `id` are replaced
 * before each test, so a test starts with one project, Contract, and shares nothing with the test
 * before it. States that are awkward to reach by calls, such as a review span, a damaged column or
 * an old timestamp, are written with plain SQL through `db` and then read back through the
 * repository. The last test looks at the SQL itself and asks SQLite how it would run it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Database } from './database';
import { addSpansOutdated, getSpansOutdated } from './outdated-spans';
import { createProjectRepository, type ProjectRepository } from './project-repository';
import { openTestDatabase } from './testing/test-database';

let db: Database;
let repository: ProjectRepository;
let id: string;

/**
 * Both names are fixed and quality is null, so a test spreads this object and overrides only what
 * it is about, such as flags or quality.
 */
const reading = (text: string, detectedLanguage: string | null = null) => ({
  text,
  detectedLanguage,
  provider: 'tesseract',
  model: 'tesseract',
  quality: null,
});
const chapter = (chapterIndex: number, text: string) => ({ chapterIndex, title: 'One', text, wordCount: 2 });
const addPages = (...numbers: number[]) =>
  repository.addPages(
    id,
    numbers.map((pageNumber) => ({ pageNumber, sourcePath: `/data/${pageNumber}.jpg` })),
  );
/**
 * The row leaves out the decision, so the column's default applies. The metrics test relies on
 * that default not being 'rejected'.
 */
const addSpan = () =>
  db
    .prepare(
      `INSERT INTO review_spans (project_id, label, start_offset, end_offset, original_text, placeholder, confidence, detected_by)
       VALUES (?, 'private_person', 0, 3, 'Ann', '<PRIVATE_PERSON_1>', 1, '[]')`,
    )
    .run(id);

beforeEach(() => {
  db = openTestDatabase();
  repository = createProjectRepository(db);
  id = repository.createProject('Contract', '', '/data/contract.pdf').id;
});

describe('projects', () => {
  it('come back as they were made, and an empty author or language is none', () => {
    expect(repository.getProject(id)).toMatchObject({ title: 'Contract', status: 'created', pageCount: 0 });
    expect(repository.updateProject(id, { author: 'Ann', language: 'de' })).toMatchObject({ language: 'de' });
    // An empty string is stored as NULL and comes back as undefined. The title is not among the
    // changes, so it has to survive.
    const bare = repository.updateProject(id, { author: '', language: '' });
    expect([bare?.author, bare?.language, bare?.title]).toEqual([undefined, undefined, 'Contract']);
    // The UPDATE matches no row here, and the null comes from reading the project back afterwards.
    expect(repository.updateProject('unknown', { title: 'x' })).toBeNull();
  });

  it('know the mode that they are redacted with, and no other word', () => {
    expect(repository.getRedactionMode(id)).toBeNull();
    repository.setRedactionMode(id, 'legal');
    expect(repository.getRedactionMode(id)).toBe('legal');
    // Written past the repository, because its type accepts only known modes. A word that is no
    // mode must read as none, not come through as it stands.
    db.prepare("UPDATE projects SET redaction_mode = 'old'").run();
    expect(repository.getRedactionMode(id)).toBeNull();
  });

  it('take all their rows with them', () => {
    addPages(1);
    addSpan();
    repository.addTag(id, 'x');
    expect(repository.deleteProject(id)).toBe(true);
    expect(repository.deleteProject(id)).toBe(false);
    // `deleteProject` sends a single DELETE for the projects table, so zero rows here show that
    // the schema carries the deletion on to the other tables.
    const left = ['project_pages', 'review_spans', 'project_tags'].map(
      (table) => db.prepare<{ n: number }>(`SELECT COUNT(*) AS n FROM ${table}`).get()!.n,
    );
    expect(left).toEqual([0, 0, 0]);
  });

  it('know their files and those of others', () => {
    repository.addPages(id, [{ pageNumber: 1, sourcePath: '/data/1.jpg', sourceDocument: '/data/contract.pdf' }]);
    const letter = { chapterIndex: 0, title: '', text: '', wordCount: 0, sourceDocument: '/data/letter.txt' };
    repository.saveChapters(id, [letter]);
    const other = repository.createProject('Other', 'Ann', '/data/other.pdf');
    // The contract is named twice, as the project's source and as the document of page 1, but is
    // listed once.
    expect(repository.getProjectFileReferences(id)).toEqual(['/data/1.jpg', '/data/contract.pdf', '/data/letter.txt']);
    expect(repository.getOtherProjectFileReferences(id)).toEqual([other.sourcePath]);
  });
});

describe('search', () => {
  const titles = (filters: Parameters<ProjectRepository['searchProjects']>[0]) =>
    repository.searchProjects(filters).map(({ title }) => title);

  beforeEach(() => {
    repository.createProject('Umowa ŁÓDŹ 100%', 'Żaneta', '');
    const late = repository.createProject('Late_one', '', '');
    const change = db.prepare('UPDATE projects SET updated_at = ? WHERE id = ?');
    // A time without a zone is read as local time, and `toISOString` turns it into UTC. The date
    // filters compare local days, so both moments fall on 4 March in whatever time zone the test
    // runs.
    const [morning, night] = ['00:00', '23:59'].map((time) => new Date(`2025-03-04T${time}`).toISOString());
    change.run(morning, id);
    // Cuts the ISO form down to 'YYYY-MM-DD HH:MM:SS'. As text, a space sorts before 'T', so on
    // the same UTC day 23:59 in this form would count as older than 00:00 in the other.
    change.run(night!.slice(0, 19).replace('T', ' '), late.id); // both forms stand in libraries
  });

  it.each([
    [{}, ['Umowa ŁÓDŹ 100%', 'Late_one', 'Contract']],
    [{ search: 'łódź' }, ['Umowa ŁÓDŹ 100%']],
    [{ search: 'zan' }, ['Umowa ŁÓDŹ 100%']],
    [{ search: '%' }, ['Umowa ŁÓDŹ 100%']],
    [{ search: '_' }, ['Late_one']],
    [{ search: "' OR 1=1 --" }, []],
    [{ authors: ['Żaneta'], status: ['created'] }, ['Umowa ŁÓDŹ 100%']],
    [{ status: ['editing'] }, []],
    [{ dateFrom: '2025-03-04', dateTo: '2025-03-04' }, ['Late_one', 'Contract']],
    [{ limit: 1, offset: 1 }, ['Late_one']],
  ])('%j finds %j', (filters, expected) => {
    // The order counts too. Unfiltered it is Umowa, which keeps its creation time of now, then
    // Late_one, then Contract, so limit 1 with offset 1 gives Late_one. '%' and '_' find only
    // titles that contain them, as the search is no LIKE pattern, and 'zan' finds Żaneta because
    // both sides are folded.
    expect(titles(filters)).toEqual(expected);
  });

  it('finds a project by the language of a page, once that page is complete', () => {
    addPages(1, 2);
    // Sets the language on both pages while neither is complete, so the search has to find nothing
    // until page 1 gets its reading.
    db.prepare("UPDATE project_pages SET detected_lang = 'de'").run();
    expect(titles({ languages: ['de'] })).toEqual([]);
    repository.savePageOCRResult(id, 1, reading('Guten Tag', 'de'));
    expect(titles({ languages: ['de'] })).toEqual(['Contract']);
    expect(repository.getAllLanguages()).toEqual(['de']);
  });
});

describe('pages', () => {
  // Added in descending order on purpose: `getPages` has to give them back by page number.
  beforeEach(() => addPages(2, 1));

  it('keep what was read, and lose it with the confirmation when they are read again', () => {
    const flag = { type: 'blank', message: 'Blank' };
    repository.savePageOCRResult(id, 1, {
      ...reading('Hello', 'en'),
      flags: [flag],
      quality: { pageScore: 'unknown', wordCount: 1 },
    });
    // The word in quotes is stored as plain text, not as a time. A value in the column is enough
    // for the page to count as confirmed.
    db.prepare("UPDATE project_pages SET quality_confirmed_at = 'now'").run();
    expect(repository.getPage(id, 1)).toMatchObject({
      ocrText: 'Hello',
      ocrStatus: 'complete',
      ocrFlags: [flag],
      ocrQuality: { pageScore: 'unknown', wordCount: 1 },
      qualityConfirmed: true,
    });
    // The text is the same as before, yet the confirmation and the flags go: they belong to one
    // reading, not to the text.
    repository.savePageOCRResult(id, 1, reading('Hello', 'en'));
    expect(repository.getPage(id, 1)).toMatchObject({ qualityConfirmed: false, ocrFlags: undefined });
    repository.resetPageOCR(id, 1);
    expect(repository.getPages(id).map((page) => [page.pageNumber, page.ocrStatus, page.ocrText])).toEqual([
      [1, 'pending', undefined],
      [2, 'pending', undefined],
    ]);
  });

  it('show a stored quality that is damaged as unreadable', () => {
    // A lone brace is not valid JSON. The page must still load, with a score that draws attention
    // instead of an error.
    db.prepare("UPDATE project_pages SET ocr_quality = '{'").run();
    expect(repository.getPage(id, 1)?.ocrQuality?.pageScore).toBe('unreadable');
  });

  it('wait for a reading until they are complete, whatever happened before', () => {
    repository.savePageOCRResult(id, 1, reading('x'));
    repository.setPageOCRError(id, 2, 'No file');
    // Page 2 failed and is still listed, together with its error, so a failed page is tried again.
    // Page 1 is complete and drops out.
    expect(repository.getPendingOcrPages(id)).toMatchObject([{ pageNumber: 2, ocrError: 'No file' }]);
  });

  it('dismiss one kind of warning, or all', () => {
    // A flag that was not dismissed may lack the field altogether, so the comparison turns a
    // missing value into false.
    const types = () => repository.getPage(id, 1)?.ocrFlags?.map(({ dismissed }) => dismissed === true);
    repository.savePageOCRResult(id, 1, {
      ...reading('x'),
      flags: ['a', 'b'].map((type) => ({ type, message: '' })),
    });
    repository.dismissPageFlag(id, 1, 'b');
    expect(types()).toEqual([false, true]);
    repository.dismissPageFlag(id, 1, '__all__');
    expect(types()).toEqual([true, true]);
    // Text that is no JSON must neither make the dismissal throw nor show up as flags.
    db.prepare("UPDATE project_pages SET ocr_flags = 'no list'").run();
    repository.dismissPageFlag(id, 1, '__all__');
    expect(repository.getPage(id, 1)?.ocrFlags).toBeUndefined();
  });

  it('are refused when a number is taken, and none of the batch stays', () => {
    // Number 3 is free and 2 is taken. Two pages afterwards mean that page 3 did not stay either.
    expect(() => addPages(3, 2)).toThrow('Failed to add 2 pages');
    expect(repository.getPages(id)).toHaveLength(2);
  });

  it.each([
    ['the only chapter', [chapter(0, 'text')], 'created', ['']],
    ['no chapter when there are several', [chapter(0, 'a'), chapter(1, 'b')], 'created', ['a', 'b']],
    ['no chapter that the user edited', [chapter(0, 'text')], 'editing', ['text']],
  ] as const)('empty %s when the last text goes', (_, chapters, status, expected) => {
    repository.savePageOCRResult(id, 1, reading('text'));
    repository.saveChapters(id, chapters);
    repository.updateProjectStatus(id, status);
    // Page 2 was never read, so this reset takes the last text that the project has. Only a single
    // chapter in a project that is not being edited is emptied with it.
    repository.resetPageOCR(id, 1);
    expect(repository.getChapters(id).map(({ text }) => text)).toEqual(expected);
  });
});

describe('outdated spans', () => {
  beforeEach(() => addPages(1, 2, 3));

  it('are noted with the page whose text changed, once there are spans', () => {
    repository.savePageOCRResult(id, 1, reading('Ann'));
    // Without spans there is nothing that could be outdated, so the first reading leaves no note.
    expect(getSpansOutdated(db, id)).toBeNull();
    addSpan();
    // Reading the same text again leaves the offsets of the spans valid, so nothing is noted.
    repository.savePageOCRResult(id, 1, reading('Ann'));
    expect(getSpansOutdated(db, id)).toBeNull();
    repository.savePageOCRResult(id, 3, reading('Bob'));
    repository.savePageOCRResult(id, 1, reading('Anna'));
    repository.resetPageOCR(id, 1);
    // Page 3 was noted first and page 1 twice, by the new text and by the reset, yet the pages
    // come back sorted and once each.
    expect(getSpansOutdated(db, id)).toEqual({ pages: [1, 3], dropped: 0 });
    // Adding a count of dropped spans merges with the note that is there and keeps its pages.
    expect(addSpansOutdated(db, id, { dropped: 2 })).toEqual({ pages: [1, 3], dropped: 2 });
  });

  it('are noted when chapters change, as long as the review reads chapters', () => {
    repository.saveChapters(id, [chapter(0, 'Ann'), chapter(1, 'Bob')]);
    addSpan();
    // The same two chapters in another order of the array. Their indexes and texts are unchanged,
    // so the spans stay valid.
    repository.saveChapters(id, [chapter(1, 'Bob'), chapter(0, 'Ann')]);
    expect(getSpansOutdated(db, id)).toBeNull();
    repository.updateChapterText(id, 1, 'word '.repeat(300));
    // The change came from a chapter, so a note exists but names no page. An empty list is
    // therefore not the same as null.
    expect(getSpansOutdated(db, id)).toEqual({ pages: [], dropped: 0 });
    // 300 words give an estimate of 120, which is 0.4 for each word.
    expect(repository.getChapters(id)[1]).toMatchObject({ wordCount: 300, estimatedDuration: 120 });
  });
});

it('keeps tags trimmed and once each', () => {
  repository.addTag(id, ' urgent ');
  repository.addTag(id, 'urgent');
  // Only adding trims. Removal takes the tag literally, so the padded form matches nothing and the
  // tag stays.
  repository.removeTag(id, ' urgent ');
  expect(repository.getProjectTags(id)).toEqual(['urgent']);
  repository.removeTag(id, 'urgent');
  expect(repository.getAllTags()).toEqual([]);
  expect(() => repository.addTag('unknown', 'x')).toThrow('Failed to add tag "x"');
});

it('weighs newer samples of throughput more, and forgets old ones', () => {
  for (const throughput of [4, 2, 1]) repository.saveProcessingMetric('ocr', 'tesseract', throughput, 10, 'fast');
  // From the oldest to the newest the weights are 1, 2 and 3: (4 × 1 + 2 × 2 + 1 × 3) / 6 = 11 /
  // 6. The sample size is the sum, 3 × 10. Leaving out the last argument also takes in samples
  // that were saved as 'fast'.
  expect(repository.getAverageThroughput('ocr', 'tesseract')).toEqual({ throughput: 11 / 6, sampleSize: 30 });
  expect(repository.getAverageThroughput('ocr', 'tesseract', 'other')).toBeNull();
  for (let run = 0; run < 25; run++) repository.saveProcessingMetric('ocr', 'tesseract', 3, 1);
  // 25 samples of size 1 were added but only 20 are counted, so the older ones, among them the
  // first three, no longer weigh in.
  expect(repository.getAverageThroughput('ocr', 'tesseract')).toEqual({ throughput: 3, sampleSize: 20 });
});

it('replaces an earlier text of the same page and language', () => {
  const version = { pageNumber: 1, languageCode: 'fr', extractionType: 'translation' } as const;
  repository.createPageContentVersion(id, { ...version, content: 'un' });
  repository.createPageContentVersion(id, { ...version, content: 'deux' });
  expect(repository.getPageContentVersions(id, 'fr').map(({ content }) => content)).toEqual(['deux']);
  expect(repository.getAvailableLanguages(id)).toEqual(['fr']);
});

it('follows an extraction job to its end', () => {
  const create = (languageCode: string) =>
    repository.createExtractionJob(id, { languageCode, extractionType: 'translation', totalPages: 3 });
  const [french, german] = [create('fr'), create('de')];
  expect(french).toMatchObject({ status: 'pending', progressPages: 0, totalPages: 3 });
  repository.updateExtractionJobProgress(french.id, 2);
  repository.updateExtractionJobStatus(french.id, 'complete');
  expect(repository.getActiveExtractionJobs(id)).toMatchObject([{ id: german.id }]);
  expect(repository.cancelExtractionJobsByLanguage(id, 'de')).toBe(1);
  create('es');
  // French is complete and German cancelled by now, so the new Spanish job is the only one left to
  // interrupt.
  expect(repository.markStaleJobsAsInterrupted()).toBe(1);
  // An interrupted job has no completion time, unlike a complete or a cancelled one.
  expect(repository.getExtractionJobs(id).map((job) => [job.status, !!job.completedAt])).toEqual([
    ['complete', true],
    ['cancelled', true],
    ['interrupted', false],
  ]);
});

it('counts over all projects, leaving out the spans that are kept in clear', () => {
  addPages(1, 2);
  repository.savePageOCRResult(id, 1, reading('x'));
  addSpan();
  addSpan();
  // The database is new for this test, so the first span has id 1. One of the two spans remains in
  // the count.
  db.prepare("UPDATE review_spans SET decision = 'rejected' WHERE id = 1").run();
  // A duration of 100 seconds is 1.67 minutes, which is rounded to the 2 expected below.
  db.prepare(
    "INSERT INTO project_versions (id, project_id, created_at, status, total_duration) VALUES ('v', ?, '', 'complete', 100)",
  ).run(id);
  db.prepare("INSERT INTO version_chapters (version_id, chapter_index, audio_path) VALUES ('v', 0, '/a.mp3')").run();
  expect(repository.getAggregateMetrics()).toEqual({
    totalProjects: 1,
    processedPages: 1,
    audioMinutes: 2,
    redactedSpans: 1,
  });
  expect(repository.getVersions(id)).toMatchObject([{ id: 'v', chapters: [{ audioPath: '/a.mp3' }] }]);
});

it('never reads all pages, chapters or spans to answer for a few', () => {
  const statements = new Set<string>();
  // Taken before the spy is set. Looked up inside the mock, it would be the spy itself and call
  // itself without end.
  const { prepare } = Database.prototype;
  const spy = vi.spyOn(Database.prototype, 'prepare').mockImplementation(function (this: Database, sql) {
    statements.add(sql);
    return prepare.call(this, sql) as never;
  });
  // The calls run for their SQL, not for their results. Deleting comes last because the others
  // need the project.
  addPages(1);
  repository.savePageOCRResult(id, 1, reading('x'));
  repository.resetPageOCR(id, 1);
  repository.saveChapters(id, [chapter(0, 'x')]);
  repository.searchProjects({ search: 'x', languages: ['de'], tags: ['x'], voices: ['x'] });
  repository.getVersions(id);
  repository.getPendingOcrPages(id);
  repository.deleteProject(id);
  // Restored before the plans are asked for, or the EXPLAIN statements would add to the count that
  // is checked at the end.
  spy.mockRestore();

  // Parameters become the literal '1', so that a plan can be had without binding values. INSERT
  // statements are not examined, and a scan of the projects table itself is allowed: the pattern
  // matches only tables with rows below a project.
  const scans = [...statements]
    .filter((sql) => /^\s*(SELECT|UPDATE|DELETE)/.test(sql))
    .map((sql) => `EXPLAIN QUERY PLAN ${sql.replace(/\?|@\w+/g, "'1'")}`)
    .flatMap((sql) => db.prepare<{ detail: string }>(sql).all())
    .filter(({ detail }) => /^SCAN (project_|review_|version_)/.test(detail));
  // Without this, a spy that recorded nothing would leave no scans and the test would pass.
  expect(statements.size).toBeGreaterThan(10);
  expect(scans).toEqual([]);
});
