/*
 * Tests the parts below the restore channels: the hashes that identify a text with its mask, the
 * drawing of a snapshot's code, the search for token-like strings, and the store. Texts are
 * written with their finds marked in braces, and readMarkedText splits them into source and mask.
 * The store tests run on a test database with two projects, so that each read or delete can also
 * be tried from the wrong one.
 */
import { expect, it } from 'vitest';
import { createProjectRepository } from '../../library/project-repository';
import { openTestDatabase } from '../../library/testing/test-database';
import { readMarkedText } from '../../shared/testing/marked-text';
import { computeContentKey } from './content-key';
import { createSnapshot, findSourceLiterals, generateNamespace, NamespaceExhaustedError } from './create-snapshot';
import { RestoreSnapshotStore } from './restore-snapshot-store';

// Stored snapshots are found again by these hashes: they may never change.
it('gives a text and its mask the same key as always', () => {
  const { source, mask } = readMarkedText('Zażółć {private_person:Jan}, {private_org manual:ł} {private_id from a:b}');
  // The mask is passed in reverse to show that the order of its entries doesn't change the hashes.
  expect(computeContentKey(source, [...mask].reverse())).toEqual({
    contentKey: '3e4b8e19c851505f8ef8e84ea9500a4d70056f536f3f557226054b3036675f78',
    sourceHash: '1adf1ca92bb2d798032fbeea48c5138f91afa9f19f7947ae8fe5da85ce1ca115',
    maskHash: 'cc4084e97d946b81dc9ca5077b56cdcb6a3cad19a64b31b60b0d7b05059e00eb',
  });
  // The same text and mask get another key under format version 2. verifySnapshot passes the
  // version stored in the header, so a change to any version's result would make unchanged reviews
  // look changed.
  expect(computeContentKey(source, mask, 2).contentKey).toBe(
    'c5cc2699971943f1a4a11800c0c5c71e13dc9bb01e8c3d040be6c3bdf274856a',
  );
});

/**
 * Turns wished codes into the random bytes that yield them, one code for each call. A byte is the
 * character's place in the 32-character alphabet plus 32: "7" gives 39 and "A" gives 42, which
 * lead back to 7 and 10 only when the generator reduces them modulo 32. When the codes run out,
 * the answer is an empty array.
 */
const bytesOf = (...codes: string[]) => {
  const draws = codes.map((code) => Array.from(code, (char) => '0123456789ABCDEFGHJKMNPQRSTVWXYZ'.indexOf(char) + 32));
  return () => Uint8Array.from(draws.shift() ?? []);
};

it('draws a code that is neither in the text nor taken', () => {
  const create = (attempts?: number) =>
    createSnapshot({
      ...readMarkedText('{private_person:Jan} has ７qk2mx'),
      projectId: 'p',
      reviewRevision: 1,
      redactionMode: null,
      language: null,
      // The first draw, 7QK2MX, is refused because the text holds it with a full-width 7 and small
      // letters, the second because it is taken. The third is used, so two attempts are not
      // enough.
      isNamespaceTaken: (code) => code === 'AAAAAA',
      randomBytes: bytesOf('7QK2MX', 'AAAAAA', 'BBBBBB'),
      attempts,
    });
  const { header, output } = create();
  expect(header.namespace).toBe('BBBBBB');
  expect(output).toBe('<PV_BBBBBB_PERSON_1> has ７qk2mx');
  expect(() => create(2)).toThrow(NamespaceExhaustedError);
  // A source that gives no bytes is an error, not a shorter code.
  expect(() => generateNamespace(bytesOf())).toThrow('RANDOM_SHORT');
});

it('remembers what looked like a token in the document', () => {
  const source = '<Person_1> <PERSON_1> <pv_7qk2mx_PERSON_1> <a> <B__2> <C_12345678>';
  // Plain tokens need capitals, so "<Person_1>" drops out, and so does "<C_12345678>" with its
  // eight digits. A token with a code is found in small letters too and is returned in capitals,
  // after the plain ones although it stands before "<B__2>". The limit of 1 then keeps only the
  // first plain token.
  expect(findSourceLiterals(source)).toEqual(['<PERSON_1>', '<B__2>', '<PV_7QK2MX_PERSON_1>']);
  expect(findSourceLiterals(source, 1)).toEqual(['<PERSON_1>']);
});

/**
 * insert takes a marked text through createSnapshot into the store and answers the header. Codes
 * are really random here and are checked against the store itself.
 */
function openStore() {
  const db = openTestDatabase();
  const repository = createProjectRepository(db);
  const newProject = () => repository.createProject('Contract', undefined, '').id;
  const store = new RestoreSnapshotStore(db);
  const projectId = newProject();
  const insert = (marked: string) => {
    const snapshot = createSnapshot({
      ...readMarkedText(marked),
      projectId,
      reviewRevision: 1,
      redactionMode: 'legal',
      language: 'pl',
      isNamespaceTaken: (code) => store.isNamespaceTaken(code),
    });
    store.insertSnapshot(snapshot);
    return snapshot.header;
  };
  return { db, store, projectId, other: newProject(), insert };
}

it('lists the snapshots that were used before those that never were', () => {
  const { db, store, projectId, insert } = openStore();
  const [used, older, newer] = [insert('{private_id:1}'), insert('{private_id:2}'), insert('{private_id:3}')];
  store.recordUse(projectId, used.id, { purpose: 'export_file' });
  store.recordUse(projectId, used.id, { purpose: 'prompt_deeplink', target: 'chatgpt', promptRef: 'sum' });
  // Gives all three the same creation time, so that it can't decide the order. The used one comes
  // first although it was inserted first, and the unused ones follow with the later insert ahead.
  // Its uses are listed latest first.
  db.exec(`UPDATE restore_snapshots SET created_at = '2020-01-01 00:00:00'`);
  expect(store.listForProject(projectId)).toMatchObject([
    {
      id: used.id,
      uses: [
        { purpose: 'prompt_deeplink', target: 'chatgpt', model: null, promptRef: 'sum' },
        { purpose: 'export_file' },
      ],
    },
    { id: newer.id, lastUsedAt: '', uses: [] },
    { id: older.id },
  ]);
});

it('knows in which forms the document writes a value', () => {
  const { store, projectId, other, insert } = openStore();
  // Twelve different spellings, with "Kowalski" repeated at the end. All are propagated from the
  // plain Kowalski that closes the text, so they share PERSON_1.
  const names = ['Kowalski', ...Array.from({ length: 11 }, (_, i) => `Kowalski${i}`), 'Kowalski'];
  const { id } = insert(
    [...names.map((name) => `{private_person from Kowalski:${name}}`), '{private_person:Kowalski}'].join(' '),
  );
  // A token asked for twice gets one entry, and an unknown one an empty list. Repeats are dropped
  // and at most ten forms are kept by default, here "Kowalski" to "Kowalski8", in the order of the
  // text.
  const forms = store.originalFormsByBody(projectId, id, ['PERSON_1', 'PERSON_1', 'ORG_1']);
  expect([...forms]).toEqual([
    ['PERSON_1', names.slice(0, 10)],
    ['ORG_1', []],
  ]);
  expect(store.originalFormsByBody(projectId, id, ['PERSON_1'], 2).get('PERSON_1')).toEqual(names.slice(0, 2));
  expect(store.maskedValues(projectId, id)).toHaveLength(15);
  // For another project's snapshot the map is empty, without even empty lists.
  expect(store.originalFormsByBody(other, id, ['PERSON_1']).size).toBe(0);
});

it('gives a snapshot only to its own project, and deletes it with all that belongs to it', () => {
  const { db, store, projectId, other, insert } = openStore();
  const { id, namespace } = insert('{private_id:1} <ID_7>');
  // Stores a use, so that the last check has a row in restore_snapshot_uses that must go with the
  // snapshot.
  store.recordUse(projectId, id, { purpose: 'export_file' });
  // A number among the stored literals must be dropped on reading, not break it.
  db.prepare('UPDATE restore_snapshots SET source_literals = ?').run('[1, "<ID_7>"]');
  expect(store.findById(projectId, id)).toMatchObject({ namespace, sourceLiterals: ['<ID_7>'], language: 'pl' });
  expect([store.findById(other, id), store.loadRestoreView(other, id), store.maskedValues(other, id)]).toEqual([
    null,
    null,
    [],
  ]);
  expect(() => store.recordUse(other, id, { purpose: 'export_file' })).toThrow('not found');
  // A delete from the wrong project removes nothing and says so; the true on the next line shows
  // that the snapshot was still there.
  expect(store.deleteSnapshot(other, id)).toBe(false);
  expect(store.deleteSnapshot(projectId, id)).toBe(true);
  for (const table of ['restore_tokens', 'restore_occurrences', 'restore_snapshot_uses'])
    expect(db.prepare(`SELECT * FROM ${table}`).all()).toEqual([]);
});
