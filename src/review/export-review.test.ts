/*
 * Runs the file export and the freezing of a review against a test review with a real database and
 * a save dialog that the test answers. openExport prepares one detected project and helpers that
 * send requests with its current revision. The tests then change things before a freeze or while
 * the dialog is open, and check the file, the revision and the snapshots that remain.
 */
import { existsSync, mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { speak } from '../desktop/texts';
import type { ReviewSpan } from '../shared/review';
import { replacedFile } from './testing/replaced-file';
import { findIn, openTestReview } from './testing/test-review';

const text = 'Jan Kowalski wrote to Ann in Warsaw about the rent.';
/**
 * One span for each decision. Accepted and pending ones are replaced by tokens, the rejected one
 * stays readable.
 */
const spans: ReviewSpan[] = [
  { ...findIn(text, 'Jan Kowalski'), decision: 'accepted' },
  { ...findIn(text, 'Ann'), decision: 'pending' },
  { ...findIn(text, 'Warsaw', 'private_address'), decision: 'rejected' },
];

async function openExport() {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  await review.detect(projectId, spans);
  const path = join(mkdtempSync(join(tmpdir(), 'quorvan-export-')), 'redacted.txt');
  review.answers.save = path;
  // Loads the revision anew for each request, since every successful freeze raises it. A fixed
  // number would be refused the second time.
  const request = async () => {
    const { revision } = await review.call('review:load', { projectId });
    return { projectId, spans, expectedRevision: revision };
  };
  return {
    ...review,
    projectId,
    path,
    request,
    exportFile: async () => review.call('review:exportFile', { ...(await request()), format: undefined }),
    freeze: async () => review.call('restore:freeze', await request()),
    listSnapshots: async () => {
      const reply = await review.call('restore:listSnapshots', { projectId });
      return reply.ok ? reply.snapshots : [];
    },
  };
}

it('writes a token for everything that is redacted, and reuses the snapshot of an unchanged review', async () => {
  const { path, exportFile, listSnapshots, saveDialog, projectId } = await openExport();
  const replaced = replacedFile(path);
  expect(await exportFile()).toEqual({ canceled: false, filePath: path, revision: 2 });
  expect(replaced()).toEqual(['whole', 0o640]);
  const written = readFileSync(path, 'utf8');
  // The \1 demands that both tokens carry the same six characters. Warsaw was rejected, so it
  // stands as it was.
  expect(written).toMatch(/^<PV_(\w{6})_PERSON_1> wrote to <PV_\1_PERSON_2> in Warsaw about the rent\.$/);
  // The change of language must reach the dialog's texts but not the tokens in the file.
  speak('pl');
  // The revision goes from 2 to 3 although nothing was edited, because each export saves the spans
  // again.
  expect(await exportFile()).toMatchObject({ revision: 3 });
  expect(readFileSync(path, 'utf8')).toBe(written);
  expect(saveDialog.options).toEqual({
    defaultPath: `pseudonimizowany-${projectId.slice(0, 8)}.txt`,
    filters: [{ name: 'Pliki tekstowe', extensions: ['txt'] }],
  });
  // One snapshot with two uses shows that the second export took the first one's snapshot.
  expect(await listSnapshots()).toMatchObject([
    { current: true, sourceCurrent: true, uses: [{ purpose: 'export_file' }, { purpose: 'export_file' }] },
  ]);
});

type Export = Awaited<ReturnType<typeof openExport>>;
// Each row holds a change made while the dialog is open and the error it must lead to. The first
// two are caught by the check before writing, the third by the write itself.
it.each<[string, (opened: Export) => unknown, string]>([
  [
    'a save',
    ({ call, request }) => request().then((r) => call('review:save', { ...r, redactedText: '' })),
    'STALE_REVISION',
  ],
  ['another text', ({ readPage, projectId }) => readPage(projectId, 1, `${text}!`), 'STALE_REVISION'],
  ['a missing folder', ({ answers }) => (answers.save = '/no/such/folder/a.txt'), 'ENOENT'],
])('writes nothing and keeps no snapshot when %s comes in between', async (_, change, message) => {
  const opened = await openExport();
  opened.saveDialog.meanwhile = async () => void (await change(opened));
  await expect(opened.exportFile()).rejects.toThrow(message);
  expect(existsSync(opened.path)).toBe(false);
  // The snapshot was new with this export, so the failure has to remove it again.
  expect(await opened.listSnapshots()).toEqual([]);
});

it('keeps a snapshot that was handed out again while the dialog was open', async () => {
  const { answers, exportFile, listSnapshots, saveDialog, freeze } = await openExport();
  // No path stands for a user who closes the dialog.
  answers.save = undefined;
  // Revision 2 shows that the spans are saved even though no file was chosen.
  expect(await exportFile()).toEqual({ canceled: true, filePath: null, revision: 2 });
  expect(await listSnapshots()).toEqual([]);
  // The cancelled export before left no snapshot, so this export makes a new one and would drop it
  // on cancel. The freeze hands out that same snapshot meanwhile, and so it has to stay.
  saveDialog.meanwhile = async () => expect(await freeze()).toMatchObject({ ok: true, reused: true });
  expect(await exportFile()).toMatchObject({ canceled: true });
  expect(await listSnapshots()).toHaveLength(1);
});

it('does not call a written file a failure', async () => {
  const { db, path, exportFile, listSnapshots } = await openExport();
  // Makes the note of the use fail, which comes after the file is written. exportReview does not
  // catch errors there, so noteUse must keep this one to itself.
  db.exec(`CREATE TRIGGER full BEFORE INSERT ON restore_snapshot_uses BEGIN SELECT RAISE(ABORT, 'disk full'); END`);
  expect(await exportFile()).toMatchObject({ canceled: false, filePath: path });
  expect(await listSnapshots()).toHaveLength(1);
});

// Each row gives a change to the project, fields laid over a valid request, and the refusal. The
// reply is compared as a whole, so a row without a message also says that none is sent.
it.each<[string, (opened: Export) => unknown, object, object]>([
  ['no project', () => {}, { projectId: 'gone' }, { code: 'PROJECT_NOT_FOUND' }],
  [
    'no detection',
    ({ db }) => db.exec('DELETE FROM review_spans; DELETE FROM project_outputs'),
    { spans: [] },
    { code: 'NOT_DETECTED' },
  ],
  [
    'a page read again',
    ({ readPage, projectId }) => readPage(projectId, 1, `${text}!`),
    {},
    { code: 'GATE', message: expect.stringContaining('page 1') },
  ],
  ['invalid spans', () => {}, { spans: [{}] }, { code: 'INVALID_SPANS', message: expect.stringContaining('spans[0]') }],
  ['spans of another text', () => {}, { spans: [{ ...spans[0], text: 'Bob' }] }, { code: 'SPANS_DO_NOT_MATCH_TEXT' }],
  ['an old revision', () => {}, { expectedRevision: 0 }, { code: 'STALE_REVISION' }],
  [
    'a poorly read page',
    ({ db }) => db.exec(`UPDATE project_pages SET ocr_quality = 'damaged'`),
    {},
    { code: 'GATE', message: expect.stringContaining('read poorly') },
  ],
  [
    'a snapshot that no longer comes out alike',
    async ({ db, freeze }) => {
      // A snapshot has to exist first, or the next freeze would have no stored hash to disagree
      // with.
      await freeze();
      db.exec(`UPDATE restore_snapshots SET output_hash = ''`);
    },
    {},
    { code: 'SNAPSHOT_MISMATCH' },
  ],
  [
    'a full disk',
    ({ db }) =>
      db.exec(`CREATE TRIGGER full BEFORE INSERT ON restore_tokens BEGIN SELECT RAISE(ABORT, 'disk full'); END`),
    {},
    { code: 'INTERNAL' },
  ],
  ['no revision', () => {}, { expectedRevision: '1' }, { code: 'INVALID_REQUEST' }],
])('freezes nothing with %s', async (_, change, more, refusal) => {
  const opened = await openExport();
  await change(opened);
  // Loaded after the change and compared after the refusal, revision included. With the full disk
  // this shows that a freeze which fails while storing tokens leaves no saved spans behind.
  const before = await opened.call('review:load', { projectId: opened.projectId });
  const request = { ...(await opened.request()), ...more } as never;
  expect(await opened.call('restore:freeze', request)).toEqual({ ok: false, ...refusal });
  expect(await opened.call('review:load', { projectId: opened.projectId })).toEqual(before);
});

// All of these are refused before the dialog opens, which is why its options are still empty at
// the end.
it.each([
  [{ format: 'pdf' }, 'format'],
  [{ projectId: '../a' }, 'slash'],
  [{ projectId: 'a'.repeat(201) }, 'projectId'],
  [{ spans: [{}] }, 'INVALID_SPANS: '],
  [{ expectedRevision: 0 }, 'STALE_REVISION'],
])('asks for no file with %j', async (more, message) => {
  const { call, request, saveDialog } = await openExport();
  await expect(call('review:exportFile', { ...(await request()), ...more } as never)).rejects.toThrow(message);
  expect(saveDialog.options).toEqual({});
});
