/*
 * Feeds the validator with sound archives at the edges of its limits and with archives that are
 * each spoiled in one respect. The spoiled ones come from patching single header fields by their
 * offsets in the ZIP format, so the helpers depend on the exact layout that `zipOf` writes.
 */
import { expect, it } from 'vitest';
import { zipOf } from '../testing/test-documents';
import { validateZipArchive } from './zip-archive';

const files = { a: 'first file', b: 'second file' };

/** An archive whose two entries have their headers changed: `central` and `local` are where these begin. */
function changed(change: (bytes: Buffer, central: number, local: number) => void): Buffer {
  const bytes = zipOf(files);
  // The end record is the last 22 bytes and holds the directory's offset at its byte 16, hence 6
  // from the end. The first entry's local header opens the file, at 0.
  change(bytes, bytes.readUInt32LE(bytes.length - 6), 0);
  return bytes;
}

/** An archive of one empty file under many names. */
function withEntries(count: number): Buffer {
  const one = zipOf({ '00000': '' });
  const [central, end] = [one.readUInt32LE(one.length - 6), one.length - 22];
  const entry = one.subarray(central, end);
  const directory = Buffer.alloc(count * entry.length, entry);
  // The name begins at byte 46 of a directory entry. Counting from 10,000 keeps it at five digits,
  // the length that the copied header declares.
  for (let index = 0; index < count; index++) directory.write(`${10_000 + index}`, index * entry.length + 46);
  const bytes = Buffer.concat([one.subarray(0, central), directory, one.subarray(end)]);
  // These three fields are the entries on this disk, the entries in total and the directory's
  // size. Its offset stays right, since the directory still begins at the same place.
  bytes.writeUInt16LE(count, bytes.length - 14);
  bytes.writeUInt16LE(count, bytes.length - 12);
  bytes.writeUInt32LE(directory.length, bytes.length - 10);
  return bytes;
}

it('reads the entries of a sound archive', () => {
  const entries = validateZipArchive(zipOf(files));
  expect([...entries].map(([name, read]) => [name, read().toString()])).toEqual(Object.entries(files));
  expect(validateZipArchive(withEntries(10_000)).size).toBe(10_000);
  // A picture may exceed the 16 MiB of other entries, and its extension counts in capitals too.
  expect(validateZipArchive(zipOf({ 'word/media/photo.JPEG': Buffer.alloc(20 * 1024 * 1024) })).size).toBe(1);
});

it.each([
  ['nothing', () => Buffer.alloc(0)],
  ['no archive', () => Buffer.alloc(1000, 'x')],
  ['a cut archive', () => zipOf(files).subarray(0, -30)],
  ['data after the end', () => Buffer.concat([zipOf(files), Buffer.from('more')])],
  [
    'a second end in the comment',
    () => {
      const bytes = Buffer.concat([zipOf(files), Buffer.from('PK\x05\x06')]);
      // Declares a comment of four bytes, so the first end record is valid and the refusal must
      // come from the second mark inside the comment.
      bytes.writeUInt16LE(4, bytes.length - 6);
      return bytes;
    },
  ],
  ['10,001 entries', () => withEntries(10_001)],
  ['two entries of one name', () => changed((bytes, central) => bytes.write('b', central + 46))],
  [
    'an encrypted entry',
    () =>
      changed((bytes, central, local) => {
        // Set in both headers, so that encryption is the one thing wrong with the entry.
        bytes.writeUInt16LE(1, central + 8);
        bytes.writeUInt16LE(1, local + 6);
      }),
  ],
  [
    'a stored entry of two sizes',
    () =>
      changed((bytes, central, local) => {
        // The method has to change in both headers, or their difference would be refused before
        // the sizes are compared.
        bytes.writeUInt16LE(0, central + 10);
        bytes.writeUInt16LE(0, local + 8);
      }),
  ],
  ['an entry larger than it says', () => changed((bytes, central) => bytes.writeUInt32LE(5, central + 24))],
  ['an entry smaller than it says', () => changed((bytes, central) => bytes.writeUInt32LE(50, central + 24))],
  ['an entry of over 16 MiB', () => zipOf({ a: Buffer.alloc(16 * 1024 * 1024 + 1) })],
  ['an entry that lies elsewhere', () => changed((bytes, central) => bytes.writeUInt32LE(3, central + 42))],
  ['headers that differ', () => changed((bytes, _, local) => bytes.writeUInt16LE(8, local + 6))],
])('refuses %s', (_, archive) => {
  // Compares the code and not the message, because an encrypted entry has a message of its own.
  // "first file" has ten bytes: a claim of 5 stops the inflating, and a claim of 50 fails when the
  // lengths are compared.
  expect(() => validateZipArchive(archive())).toThrow(expect.objectContaining({ code: 'UNSAFE_ARCHIVE' }));
});
