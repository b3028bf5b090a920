/*
 * Writes documents under right and wrong names into a temporary folder and checks which reason a
 * failed read ends up with. A row gives the name, the bytes behind it and the reason expected: the
 * advice for a PDF, the words about another kind, or the reader's own message.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { reasonUnread } from './reason-unread';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-reason-'));
const fixture = (name: string) => readFileSync(`test/fixtures/documents/${name}`);
const png = readFileSync('docs/review.png');
const isPdf = 'This is a PDF. Name it .pdf and add it.';
const isOther = /^This file is of another kind than its name says/;
const own = 'It is damaged.';

it.each([
  ['letter.docx', fixture('letter.pdf'), isPdf],
  ['letter.txt', fixture('letter.pdf'), isPdf],
  ['scan.jpg', fixture('letter.pdf'), isPdf],
  ['letter.pdf', fixture('letter.docx'), isOther],
  ['letter.docx', fixture('letter.epub'), isOther],
  ['letter.pdf', png, isOther],
  ['letter.docx', Buffer.from('{\\rtf1 Dear Ms Hill,}'), isOther],
  ['photo.jpg', Buffer.from('\0\0\0\x18ftypheic\0\0\0\0mif1heic', 'latin1'), isOther],
  // the name is right, or nothing tells what it is
  ['letter.pdf', fixture('letter.pdf').subarray(0, 900), own],
  ['letter.epub', fixture('letter.epub').subarray(0, 900), own],
  ['scan.jpg', png.subarray(0, 900), own],
  ['scan.png', Buffer.alloc(900), own],
  ['letter.docx', Buffer.alloc(0), own],
  ['letter.txt', png, own],
])('%s', (name, bytes, reason) => {
  // Several rows share a name, so a write replaces the file of an earlier row; this needs the rows
  // to run one after another.
  writeFileSync(join(folder, name), bytes);
  expect(reasonUnread(join(folder, name), new Error(own))).toMatch(reason);
});

it('leaves the reason of a file that is gone', () => {
  expect(reasonUnread(join(folder, 'gone.pdf'), new Error('ENOENT'))).toBe('ENOENT');
});
