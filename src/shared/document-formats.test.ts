/*
 * Pins how a path or an explicit format decides the format, and keeps the window's file types
 * within what can be imported.
 */
import { expect, it } from 'vitest';
import { acceptedFileTypes, detectFormat, isSupportedFile } from './document-formats';

// The dot in "folder.pdf/scan" belongs to the folder, so the path has no extension and falls back
// to image.
it.each([
  ['/a.b/letter.PDF', undefined, 'pdf-digital'],
  ['letter.text', '', 'txt'],
  ['C:\\letters\\one.htm', undefined, 'html'],
  ['scan.tiff', undefined, 'image'],
  ['folder.pdf/scan', undefined, 'image'],
  ['letter.pdf', 'pdf-scanned', 'pdf-scanned'],
  ['letter.pdf', 'odd', 'odd'],
])('reads %s, said to be %s, as %s', (path, explicitFormat, format) => {
  expect(detectFormat(path, explicitFormat)).toBe(format);
});

it('has a format for every file type that the window takes', () => {
  const extensions = Object.values(acceptedFileTypes).flat();
  expect(extensions.filter((extension) => !isSupportedFile(`letter${extension}`))).toEqual([]);
});
