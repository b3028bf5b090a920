/*
 * Makes a PDF, a DOCX and an EPUB of known text in a temporary folder, reads each with the parser
 * for its format and prints the time, beside that of a command-line program if it runs. The three
 * tables share the format as their key, so a new format needs an entry in makers and in others.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createParser } from '../src/ingest/readers/create-parser';
import { docxOf, type PlacedText, pdfOf, zipOf } from '../src/ingest/testing/test-documents';

/*
 * How long the text of 250 and of 500 pages takes, next to other programs where they are installed. A PDF may take ten
 * times as long as pdftotext does; DOCX and EPUB must be faster than pandoc.
 */

const line = 'The tenant, Ann Kowalska, pays 1,200 euros on the first day of each month, and';
const linesOfPage = 38;
const folder = mkdtempSync(join(tmpdir(), 'quorvan-bench-'));

const repeat = (count: number, piece: string) => Array.from({ length: count }, () => piece).join('');

const makers: Record<string, (pages: number) => Buffer> = {
  pdf: (pages) => {
    // One page serves for all. The second number falls by 18 for each line, from 780 to 114 for
    // the 38th.
    const page = Array.from({ length: linesOfPage }, (_, index): PlacedText => [60, 780 - 18 * index, 11, line]);
    return pdfOf(Array.from({ length: pages }, () => page));
  },
  docx: (pages) => docxOf(repeat(pages * linesOfPage, `<w:p><w:r><w:t>${line}</w:t></w:r></w:p>`)),
  epub: (pages) => {
    // Ten pages make one document, so the number of pages must be a multiple of ten: 250 pages
    // give 25 documents of 380 paragraphs.
    const names = Array.from({ length: pages / 10 }, (_, index) => `${index}.xhtml`);
    const body = `<h1>Part</h1>${repeat(10 * linesOfPage, `<p>${line}</p>`)}`;
    const documents = names.map((name) => [
      name,
      `<html xmlns="http://www.w3.org/1999/xhtml"><head><title>Part</title></head><body>${body}</body></html>`,
    ]);
    // EPUB wants mimetype as the first entry, so it leads the object. The ids get an "i" in front
    // because an XML id may not begin with a digit.
    return zipOf({
      mimetype: 'application/epub+zip',
      'META-INF/container.xml': `<container xmlns="urn:oasis:names:tc:opendocument:xmlns:container" version="1.0">
        <rootfiles><rootfile full-path="book.opf" media-type="application/oebps-package+xml"/></rootfiles></container>`,
      'book.opf': `<package xmlns="http://www.idpf.org/2007/opf" version="3.0"><metadata/>
        <manifest>${names.map((name) => `<item id="i${name}" href="${name}" media-type="application/xhtml+xml"/>`).join('')}</manifest>
        <spine>${names.map((name) => `<itemref idref="i${name}"/>`).join('')}</spine></package>`,
      ...Object.fromEntries(documents),
    });
  },
};

/**
 * The path is added as the last argument. Given no output, pdftotext writes a text file next to
 * the PDF, which goes with the folder at the end.
 */
const others: Record<string, readonly string[]> = {
  pdf: ['pdftotext', '-q'],
  docx: ['pandoc', '--quiet', '--to=plain', '--output=/dev/null'],
  epub: ['pandoc', '--quiet', '--to=plain', '--output=/dev/null'],
};

const seconds = (start: number) => `${((performance.now() - start) / 1000).toFixed(2)} s`;

for (const [format, make] of Object.entries(makers)) {
  for (const pages of [250, 500]) {
    const path = join(folder, `${pages}.${format}`);
    writeFileSync(path, make(pages));
    // The clock starts after the file is written, so making it is not counted.
    let start = performance.now();
    const { text } = await createParser(format === 'pdf' ? 'pdf-digital' : format).parse(path);
    const ours = seconds(start);
    const [program = '', ...options] = others[format]!;
    start = performance.now();
    const { status } = spawnSync(program, [...options, path]);
    // spawnSync does not throw when a program is missing; its status is then null and the
    // comparison is left out.
    const theirs = status === 0 ? `, ${program} ${seconds(start)}` : '';
    // Counts the unbroken copies of the line, which shows whether text was lost: 250 pages should
    // give 250 * 38 = 9,500.
    console.log(`${format}, ${pages} pages, ${text.split(line).length - 1} lines: ${ours}${theirs}`);
  }
}
rmSync(folder, { recursive: true });
