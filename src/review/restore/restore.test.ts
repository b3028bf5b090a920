/*
 * Tests how an answer that carries placeholders is turned back into real values, by calling the
 * review and restore channels of a test review. openRestore stores three finds in a project; its
 * freeze decides on the spans and takes a snapshot, whose code the tests write into their answers,
 * and its apply sends such an answer back. A freeze must therefore come before any answer that is
 * to be recognised. The later tests cover broken lines, damaged placeholders, competing and
 * deleted snapshots, refused requests and the limit on calls.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { guardOwnMark } from '../../shared/narration-tags';
import { openFrozenReview } from '../testing/frozen-review';
import { replacedFile } from '../testing/replaced-file';
import { findIn, openTestReview } from '../testing/test-review';

const text = 'Anna Nowak met Annie Nowak. Key: hunter22';

/**
 * The second name is stored as propagated from the first, so both share the token PERSON_1, with
 * two forms. The key becomes SECRET_1.
 */
async function openRestore() {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  const finds = [
    findIn(text, 'Anna Nowak'),
    { ...findIn(text, 'Annie Nowak'), propagatedFrom: 'Anna Nowak' },
    findIn(text, 'hunter22', 'secret'),
  ];
  await review.detect(projectId, finds);
  return {
    ...review,
    projectId,
    /** Freezes the review without its first finds, and answers how its tokens begin. */
    freeze: async (skipped = 0) => {
      // Loaded anew for each freeze, because the reply must name the revision that the decisions
      // were made on, and an earlier freeze may have moved it on. With skipped = 1 the span of
      // "Anna Nowak" is rejected, and "Annie Nowak" and the key stay masked.
      const { spans, revision } = await review.call('review:load', { projectId });
      const reply = await review.call('restore:freeze', {
        projectId,
        spans: spans.map((span, i) => ({
          ...span,
          decision: i < skipped ? ('rejected' as const) : ('accepted' as const),
        })),
        expectedRevision: revision,
      });
      if (!reply.ok) throw new Error(reply.code);
      return { id: reply.snapshotId, code: reply.namespace };
    },
    apply: (answer: string, more: object = {}) => review.call('restore:apply', { projectId, answer, ...more }),
  };
}

it('recognises the snapshot, restores the answer, and keeps credentials back until they are asked for', async () => {
  const { freeze, apply, answers, call, projectId } = await openRestore();
  const { id: snapshotId, code } = await freeze();
  // One token of each kind: the person counts as exact, the secret as withheld. The secret's forms
  // come back empty, so its value doesn't leak through tokenInfo either.
  const answer = `<PV_${code}_PERSON_1> has <PV_${code}_SECRET_1>`;
  expect(await apply(answer)).toMatchObject({
    ok: true,
    snapshotId,
    recognised: true,
    current: true,
    sourceCurrent: true,
    result: { counts: { exact: 1, withheld: 1 } },
    tokenInfo: {
      PERSON_1: { label: 'private_person', forms: ['Anna Nowak', 'Annie Nowak'], wordFormMayDiffer: true },
      SECRET_1: { label: 'secret', forms: [], wordFormMayDiffer: false },
    },
  });

  // The cast lets the test leave out snapshotId, which the handler must refuse at run time.
  const save = (more: object) => call('restore:saveRestored', { projectId, answer, ...more } as never);
  expect(await save({})).toMatchObject({ code: 'INVALID_REQUEST' });
  // No path has been set in answers.save yet, so the save dialog counts as canceled, which is
  // still an ok reply.
  expect(await save({ snapshotId })).toEqual({ ok: true, canceled: true, filePath: null });
  answers.save = join(mkdtempSync(join(tmpdir(), 'quorvan-restore-')), 'answer.txt');
  // Must be set up before the save, as it is asked afterwards what became of the file at that
  // path.
  const replaced = replacedFile(answers.save);
  expect(await save({ snapshotId, revealCredentials: true })).toMatchObject({ canceled: false });
  expect(readFileSync(answers.save, 'utf8')).toBe('Anna Nowak has hunter22');
  expect(replaced()).toEqual(['whole', 0o640]);
});

it('puts a name that the document breaks over two lines back on one, and no other value', async () => {
  // Three kinds of break: a name over two lines that also occurs on one, an address over two
  // lines, and a name hyphenated at the line end.
  const broken = 'Anna\nNowak lives in Mill Lane\nLeeds. Anna Nowak agrees, Ida Hollo-\nway too.';
  const finds = [
    findIn(broken, 'Anna\nNowak'),
    findIn(broken, 'Anna Nowak'),
    findIn(broken, 'Mill Lane\nLeeds', 'private_address'),
    findIn(broken, 'Ida Hollo-\nway'),
  ];
  const { call, projectId, code } = await openFrozenReview(broken, finds, 'legal');
  const answer = `<PV_${code}_PERSON_1>: <PV_${code}_ADDRESS_1>, <PV_${code}_PERSON_2>`;
  // Both spellings of Anna Nowak fall together into PERSON_1 with a single form, so no other word
  // form is announced. "Hollo-" and "way" are joined without the hyphen, while the address keeps
  // its line break. The empty objects match the ": " and ", " between the tokens, whatever they
  // hold.
  expect(await call('restore:apply', { projectId, answer })).toMatchObject({
    result: { segments: [{ text: 'Anna Nowak' }, {}, { text: 'Mill Lane\nLeeds' }, {}, { text: 'Ida Holloway' }] },
    tokenInfo: { PERSON_1: { forms: ['Anna Nowak'], wordFormMayDiffer: false } },
  });
});

it('puts a name that goes on in the next comment back without the sign of that line', async () => {
  const comments = ['# Anna', '# Nowak'].map(guardOwnMark).join('\n');
  // The find is located in the text without the "# " signs, where the name is one run from 0 to
  // 10. In the comments themselves a sign stands between its two words.
  const { call, projectId, code } = await openFrozenReview(comments, [findIn('Anna\nNowak', 'Anna\nNowak')], 'legal');
  expect(await call('restore:apply', { projectId, answer: `<PV_${code}_PERSON_1>` })).toMatchObject({
    result: { segments: [{ text: 'Anna Nowak' }] },
  });
});

it('recognises the snapshot of an answer whose placeholders are all broken, and says so of each', async () => {
  const { freeze, apply } = await openRestore();
  const { id, code } = await freeze();
  // The first placeholder has hyphens for underscores, the second a line break inside. The code is
  // still readable in both, which is enough to find the snapshot.
  expect(await apply(`<PV-${code}-PERSON-1> and <PV_${code}_\nSECRET_1>`)).toMatchObject({
    snapshotId: id,
    recognised: true,
    result: { counts: { malformed: 2 } },
  });
});

it('asks which snapshot is meant, and names the other one', async () => {
  const { freeze, apply, call, projectId, readPage } = await openRestore();
  const older = await freeze();
  const newer = await freeze(1);
  const answer = `<PV_${older.code}_PERSON_1> <PV_${newer.code}_SECRET_1>`;
  // With the codes of two snapshots in one answer none is picked; the candidates come newest
  // first.
  expect(await apply(answer)).toEqual({ ok: false, code: 'CHOOSE_SNAPSHOT', candidates: [newer.id, older.id] });
  readPage(projectId, 1, `${text}!`);
  // A snapshot that the caller names is used but not reported as recognised, and the other code in
  // the answer becomes the suggestion. The page read just before has one more character than the
  // frozen text, so the source is no longer current.
  expect(await apply(answer, { snapshotId: older.id })).toMatchObject({
    recognised: false,
    current: false,
    sourceCurrent: false,
    suggestion: { snapshotId: newer.id },
  });

  expect(await call('restore:deleteSnapshot', { projectId, snapshotId: older.id })).toEqual({
    ok: true,
    deleted: true,
  });
  // Once its snapshot is deleted, a well-formed code is reported as unknown rather than as no code
  // at all. Only the newer snapshot is then left for the last call to delete.
  expect(await apply(`<PV_${older.code}_PERSON_1>`)).toEqual({
    ok: false,
    code: 'UNKNOWN_CODE',
    namespaces: [older.code],
  });
  expect(await call('restore:deleteAllForProject', { projectId })).toEqual({ ok: true, deleted: 1 });
});

// No snapshot is frozen for these cases, so each refusal comes from the request or the answer
// alone.
it.each([
  ['nothing to restore', {}, 'NO_CODE'],
  ['a', { snapshotId: 'gone' }, 'SNAPSHOT_NOT_FOUND'],
  ['a', { revealCredentials: 'yes' }, 'INVALID_REQUEST'],
  ['a'.repeat(500_001), {}, 'ANSWER_TOO_LONG'],
])('says why %.20s can not be restored with %j', async (answer, more, code) => {
  const { apply } = await openRestore();
  expect(await apply(answer, more)).toEqual({ ok: false, code });
});

it('counts restored answers, and goes on when their minute is over', async () => {
  const { apply } = await openRestore();
  // Only performance is faked. The other timers stay real, so that the awaited calls can still
  // finish.
  vi.useFakeTimers({ toFake: ['performance'] });
  // Moves the clock 100 seconds on before the count begins, more than the minute that is tested
  // below.
  vi.advanceTimersByTime(100_000);
  // Answers without a code count too: 100 go through, the 101st is refused, and 60,001 ms later,
  // just past the minute, the next one passes.
  for (let count = 0; count < 100; count++) expect(await apply('a')).toMatchObject({ code: 'NO_CODE' });
  expect(await apply('a')).toMatchObject({ code: 'RATE_LIMIT' });
  vi.advanceTimersByTime(60_001);
  expect(await apply('a')).toMatchObject({ code: 'NO_CODE' });
  vi.useRealTimers();
});
