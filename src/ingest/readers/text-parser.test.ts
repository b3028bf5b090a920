/*
 * Writes small files and checks what the plain text parser makes of them: which lines become
 * headings, the lines a chapter spans, the encodings it can read and the files it refuses. The
 * cases share one path, which is written anew before each parse.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { TextParser } from './text-parser';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-text-'));

async function parse(content: string | Buffer) {
  writeFileSync(join(folder, 'letter.txt'), content);
  return TextParser.parse(join(folder, 'letter.txt'));
}

// The columns are the line, the stored text and the chapter's title. Headings lose their outer
// spaces, other lines keep them. A "#" of the document's own gets the invisible U+2060 before it,
// so it can't pass for a heading mark.
it.each([
  ['Chapter 4 Rain', '## Chapter 4 Rain', 'Chapter 4 Rain'],
  ['  CHAPTER IV  ', '## CHAPTER IV', 'CHAPTER IV'],
  ['# Rain', '## \u2060# Rain', 'Rain'],
  ['  #include <rain.h>', '  \u2060#include <rain.h>', 'Full Text'],
  ['preface', '## preface', 'preface'],
  ['Act 2', '## Act 2', 'Act 2'],
  ['chapter 4', 'chapter 4', 'Full Text'],
  ['Preface to it', 'Preface to it', 'Full Text'],
  ['  5 + 5', '  5 + 5', 'Full Text'],
  ['', '', 'Full Text'],
])('reads the line "%s"', async (line, text, title) => {
  expect(await parse(line)).toEqual({
    text,
    chapters: [expect.objectContaining({ title, pageStart: 1, pageEnd: 1, level: 1 })],
    pageCount: 1,
  });
});

it('ends a chapter where the next one begins', async () => {
  const { chapters } = await parse('Dear all,\r\nChapter 1\r\none\r\n\r\nChapter 2\r\ntwo');
  expect(chapters).toMatchObject([
    { title: 'Chapter 1', pageStart: 2, pageEnd: 4 },
    { title: 'Chapter 2', pageStart: 5, pageEnd: 6 },
  ]);
});

it('knows the lines of an old Mac', async () => {
  const { text, chapters } = await parse('Dear all,\rChapter 1\rone');
  expect(text).toBe('Dear all,\n## Chapter 1\none');
  expect(chapters).toHaveLength(1);
});

// Each case must end as the same composed letters. The last has no byte order mark and isn't valid
// UTF-8, so its encoding has to be inferred from the bytes.
it.each([
  ['UTF-8 with a mark', Buffer.from('\uFEFFZażółć')],
  ['UTF-16', Buffer.from('\uFEFFZażółć', 'utf16le')],
  ['decomposed letters', Buffer.from('Zażółć'.normalize('NFD'))],
  ['Windows Central European', Buffer.from([0x5a, 0x61, 0xbf, 0xf3, 0xb3, 0xe6])],
])('reads %s', async (_, bytes) => {
  expect((await parse(bytes)).text).toBe('Zażółć');
});

it('refuses what is no text', async () => {
  await expect(parse(readFileSync('docs/review.png'))).rejects.toThrow('no text file');
  await expect(parse(readFileSync('test/fixtures/documents/locked.pdf'))).rejects.toThrow('no text file');
});
