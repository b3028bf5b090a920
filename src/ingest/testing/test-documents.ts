/*
 * Builds small ZIP, DOCX and PDF files in memory from plain strings. The DOCX is a ZIP of three
 * XML parts around the given markup. The ZIP and the PDF follow one plan: the position of each
 * part is noted as it is added, and a table of these positions goes to the end, by which a reader
 * finds the parts.
 */
import { deflateRawSync } from 'node:zlib';

/* Small documents for tests. */

/** A ZIP archive of the given files, compressed unless they are empty. */
export function zipOf(files: Readonly<Record<string, string | Buffer>>): Buffer {
  const locals: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [name, content] of Object.entries(files)) {
    const data = content.length ? deflateRawSync(content) : Buffer.alloc(0);
    // The directory entry is filled first, since the local header takes its fields from it. The
    // name starts at byte 46, behind the fixed fields.
    const header = Buffer.alloc(46 + Buffer.byteLength(name));
    header.writeUInt32LE(0x02014b50);
    header.writeUInt16LE(content.length ? 8 : 0, 10);
    header.writeUInt32LE(data.length, 20);
    header.writeUInt32LE(Buffer.byteLength(content), 24);
    header.writeUInt16LE(Buffer.byteLength(name), 28);
    header.writeUInt32LE(offset, 42);
    header.write(name, 46);
    const local = Buffer.alloc(30 + Buffer.byteLength(name));
    local.writeUInt32LE(0x04034b50);
    // Bytes 8 to 29, from the flags to the length of the name, are the same in both headers; the
    // local one has them two bytes earlier.
    header.copy(local, 6, 8, 30);
    local.write(name, 30);
    directory.push(header);
    locals.push(local, data);
    offset += local.length + data.length;
  }
  const end = Buffer.alloc(22);
  end.writeUInt32LE(0x06054b50);
  end.writeUInt16LE(directory.length, 8);
  end.writeUInt16LE(directory.length, 10);
  end.writeUInt32LE(Buffer.concat(directory).length, 12);
  // After the loop the offset is the length of all local parts, which is where the directory
  // begins.
  end.writeUInt32LE(offset, 16);
  return Buffer.concat([...locals, ...directory, end]);
}

/** A DOCX with this markup as its body. */
export function docxOf(body: string): Buffer {
  const [office, drawing] = ['http://schemas.openxmlformats.org', 'urn:schemas-microsoft-com:vml'];
  const relationships = `${office}/officeDocument/2006/relationships`;
  return zipOf({
    '[Content_Types].xml': `<Types xmlns="${office}/package/2006/content-types"><Override PartName="/word/document.xml"
      ContentType="application/vnd.openxmlformats-officedocument.wordprocessingml.document.main+xml"/></Types>`,
    '_rels/.rels': `<Relationships xmlns="${office}/package/2006/relationships"><Relationship Id="r1"
      Type="${relationships}/officeDocument" Target="word/document.xml"/></Relationships>`,
    'word/document.xml': `<w:document xmlns:w="${office}/wordprocessingml/2006/main" xmlns:v="${drawing}"
      xmlns:m="${office}/officeDocument/2006/math" xmlns:mc="${office}/markup-compatibility/2006"
      ><w:body>${body}</w:body></w:document>`,
  });
}

export type PlacedText = readonly [x: number, y: number, size: number, text: string];

/**
 * A font of bitmaps as TeX makes them, whose signs have numbers for names. Each is about half as wide as it is high. It
 * holds those from the first code to the last.
 */
export function bitmapFont(first: number, last: number): string {
  const codes = Array.from({ length: 256 }, (_, code) => code);
  const names = codes.map((code) => `/a${code}`).join('');
  const widths = codes.map((code) => (code < first || code > last ? 0 : 500 + (code % 2))).join(' ');
  return `<</Type/Font/Subtype/Type3/FontMatrix[.001 0 0 .001 0 0]/FontBBox[0 0 0 0]/CharProcs<<>>
    /FirstChar 0/LastChar 255/Widths[${widths}]/Encoding<</Differences[0${names}]>>>>`;
}

const helvetica = '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>';

/** A PDF with texts at their places on each page, written in the order given. Pages and texts can be stored `turned`. */
export function pdfOf(pages: readonly (readonly PlacedText[])[], turned = false, font = helvetica): Buffer {
  // The text matrix turns by 90 degrees one way and the page's Rotate by 90 the other, so a turned
  // page still reads upright.
  const matrix = turned ? '0 1 -1 0' : '1 0 0 1';
  // Objects 1 to 3 are the catalog, the page tree and the font. A page takes the next two numbers,
  // for itself and its content: the second page is object 6, its content object 7.
  const kids = pages.map((_, index) => `${4 + 2 * index} 0 R`).join(' ');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${kids}]>>`,
    font,
    ...pages.flatMap((texts, index) => {
      // Texts go in as they are, so a caller has to escape backslashes and unbalanced brackets.
      const content = texts
        .map(([x, y, size, text]) => `BT /F ${size} Tf ${matrix} ${x} ${y} Tm (${text}) Tj ET`)
        .join('\n');
      const page = `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F 3 0 R>>>>`;
      return [
        `${page}/Contents ${5 + 2 * index} 0 R/Rotate ${turned ? 90 : 0}>>`,
        `<</Length ${content.length}>>stream\n${content}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  // Lengths in characters serve as byte positions, because latin1 writes one byte for each
  // character.
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj${object} endobj\n`;
    // An xref entry is exactly 20 bytes long, hence the padding and the space before the line
    // break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer<</Size ${size}/Root 1 0 R>>\n`;
  // The table is not part of `file` yet, so its length is the position where the table starts.
  return Buffer.from(`${file}${table}startxref\n${file.length}\n%%EOF\n`, 'latin1');
}
