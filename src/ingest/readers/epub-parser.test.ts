import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { zipOf } from '../testing/test-documents';
import { EpubParser } from './epub-parser';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-epub-'));

interface Book {
  /** The body of each document. */
  readonly documents?: readonly string[];
  /** Entries of the table of contents: where they lead, and their titles. */
  readonly contents?: Readonly<Record<string, string>>;
  readonly metadata?: string;
  readonly files?: Readonly<Record<string, string>>;
}

function parse({ documents = [], contents = {}, metadata = '', files }: Book) {
  const names = documents.map((_, index) => `${index + 1}.xhtml`);
  const points = Object.entries(contents).map(
    ([href, title]) => `<navPoint><navLabel><text>${title}</text></navLabel><content src="text/${href}"/></navPoint>`,
  );
  const book = {
    'META-INF/container.xml': '<container><rootfiles><rootfile full-path="OPS/book.opf"/></rootfiles></container>',
    'OPS/book.opf': `<package xmlns:dc="x"><metadata>${metadata}</metadata>
      <manifest>${names.map((name) => `<item id="i${name}" href="text/${name}"/>`).join('')}
        <item id="ncx" href="toc.ncx" media-type="application/x-dtbncx+xml"/></manifest>
      <spine>${names.map((name) => `<itemref idref="i${name}"/>`).join('')}</spine></package>`,
    'OPS/toc.ncx': `<ncx><navMap>${points.join('')}</navMap></ncx>`,
    ...Object.fromEntries(
      documents.map((body, index) => [
        `OPS/text/${names[index]}`,
        `<?xml version="1.0"?><html xmlns="x"><head><title/></head><body>${body}</body></html>`,
      ]),
    ),
    ...files,
  };
  writeFileSync(join(folder, 'book.epub'), zipOf(book));
  return EpubParser.parse(join(folder, 'book.epub'));
}

it('titles each document by the table of contents, else by its first heading', async () => {
  const { text, chapters, pageCount } = await parse({
    documents: [
      '<h1>The&#160;<i>Sea</i></h1><p>a</p>',
      '<section><p>b</p><h2>Rain</h2>c<br/>d<div>e<p>f</p></div></section>',
      '<p>g</p>',
      '<p>h</p>',
    ],
    contents: { '1.xhtml#a': 'The Sea', '1.xhtml#b': 'A part', '2.xhtml': '', '3.xhtml': 'Wind' },
  });
  expect(text).toBe('## The Sea\na\n\n## Rain\nb\n\nRain\n\nc\nd\n\ne\n\nf\n\n## Wind\ng\n\nh');
  expect(chapters.map(({ title, pageStart, pageEnd }) => [title, pageStart, pageEnd])).toEqual([
    ['The Sea', 1, 3],
    ['Rain', 4, 15],
    ['Wind', 16, 19],
  ]);
  expect(pageCount).toBe(4);
});

it('reads what the book says about itself', async () => {
  const metadata = '<dc:title>Sea</dc:title><dc:creator>A. Writer</dc:creator><dc:language>DE-at</dc:language>';
  expect(await parse({ documents: ['<p>a</p>'], metadata })).toMatchObject({
    metadata: { title: 'Sea', author: 'A. Writer' },
    detectedLanguage: { code: 'de', name: 'German' },
    chapters: [{ title: 'Sea', pageStart: 1, pageEnd: 1 }],
  });
});

it('reads a book without documents as an empty one', async () => {
  expect(await parse({})).toMatchObject({ text: '', pageCount: 0, chapters: [{ pageStart: 1, pageEnd: 1 }] });
});

it.each<[string, Book, string]>([
  ['that is damaged', { files: { 'OPS/book.opf': 'damaged' } }, 'The EPUB archive could not be parsed.'],
  ['that is none', { files: { 'META-INF/container.xml': '<container/>' } }, 'The EPUB archive could not be parsed.'],
  [
    'that is encrypted',
    {
      documents: ['x'],
      files: { 'META-INF/encryption.xml': '<enc:CipherReference xmlns:enc="x" URI="OPS/text/1.xhtml"/>' },
    },
    'protected against copying',
  ],
])('refuses a book %s', async (_, book, reason) => {
  await expect(parse(book)).rejects.toThrow(reason);
});
