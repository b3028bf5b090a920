import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { docxOf } from '../testing/test-documents';
import { DocxParser } from './docx-parser';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-docx-'));

const olderFile = Buffer.from('D0CF11E0A1B11AE1', 'hex');
const run = (text: string) => `<w:r><w:t>${text}</w:t></w:r>`;
const box = (text: string) => `<w:txbxContent><w:p>${run(text)}</w:p></w:txbxContent>`;

it.each([
  ['a field', `<w:fldSimple w:instr=" AUTHOR ">${run('Jan')}</w:fldSimple>`, 'Jan'],
  ['a set direction', `<w:bdo w:val="rtl"><w:dir w:val="rtl">${run('דוד')}</w:dir></w:bdo>`, 'דוד'],
  ['letters with their reading', `<w:r><w:ruby><w:rubyBase>${run('山田')}</w:rubyBase></w:ruby></w:r>`, '山田'],
  [
    'a formula',
    '<m:oMath><m:sSup><m:e><m:r><m:t>x</m:t></m:r></m:e></m:sSup><m:r><m:t>=5</m:t></m:r></m:oMath>',
    'x=5',
  ],
  ['a line break of old', `<w:r><w:t>one</w:t><w:cr/><w:t>two</w:t></w:r>`, 'one\ntwo'],
  [
    'a text box that others see as a picture',
    `<w:r><mc:AlternateContent><mc:Choice Requires="wps"><w:drawing>${box('Ann')}</w:drawing></mc:Choice>
      <mc:Fallback><w:drawing/></mc:Fallback></mc:AlternateContent></w:r>`,
    'Ann',
  ],
  [
    'a text box that is there for all',
    `<w:r><mc:AlternateContent><mc:Choice Requires="wps"><w:drawing>${box('Ann')}</w:drawing></mc:Choice>
      <mc:Fallback><w:pict><v:textbox>${box('Ann')}</v:textbox></w:pict></mc:Fallback></mc:AlternateContent></w:r>`,
    'Ann',
  ],
])('reads the words of %s', async (_, markup, text) => {
  const path = join(folder, 'letter.docx');
  writeFileSync(path, docxOf(`<w:p>${markup}</w:p>`));
  expect((await DocxParser.parse(path)).text).toBe(text);
});

it.each([
  ['damaged', docxOf('<w:p><w:r></w:p>')],
  ['locked with a password', Buffer.concat([olderFile, Buffer.from('EncryptedPackage', 'utf16le')])],
  ['an older version of Word', Buffer.concat([olderFile, Buffer.alloc(512)])],
])('says of a document that it is %s', async (reason, bytes) => {
  const path = join(folder, 'bad.docx');
  writeFileSync(path, bytes);
  await expect(DocxParser.parse(path)).rejects.toThrow(reason);
});
