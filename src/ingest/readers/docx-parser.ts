import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import type { DocumentParser } from './document-parser';
import { withKnownMarkup } from './docx-markup';
import { extractFromHtml } from './html-parser';
import { readZipArchive, type ZipEntries } from './zip-archive';

const styleMap = [
  "p[style-name='Title'] => h1:fresh",
  "p[style-name='Subtitle'] => h2:fresh",
  "p[style-name='Quote'] => blockquote:fresh",
  "p[style-name='Intense Quote'] => blockquote:fresh",
  "p[style-name='Quotations'] => blockquote:fresh",
];

/** Leads from a footnote back to its place in the text. */
const wayBack = / <a href="#(?:foot|end)note-ref-\d+">↑<\/a>/g;

/** A Word document. Page headers and footers, and comments, stay out. */
export const DocxParser: DocumentParser = {
  supportedExtensions: ['.docx'],

  async parse(path, onProgress, options) {
    logEvent('parse.start', { format: 'docx', file: fileRef(path) });
    onProgress?.(0, 1);
    const entries = await readZipArchive(path);
    const { default: mammoth } = await import('mammoth');
    const file = { file: docxFile(entries) } as never; // the way to hand in an archive that is open already
    const html = await mammoth
      .convertToHtml(file, {
        styleMap,
        includeEmbeddedStyleMap: false, // it could leave out text
        convertImage: mammoth.images.imgElement(async () => ({ src: '' })),
      })
      .catch((cause) => {
        throw new Error('This document is damaged. Save it anew and add the new copy.', { cause });
      });
    for (const { type } of html.messages) if (type === 'warning') logEvent('parse.docx.warning');
    const result = await extractFromHtml(html.value.replace(wayBack, ''), options);
    onProgress?.(1, 1);
    logEvent('parse.done', { format: 'docx', chapters: result.chapters.length });
    return { ...result, pageCount: 1 };
  },
};

/** The archive as the converter asks for it. */
const docxFile = (entries: ZipEntries) => ({
  exists: (name: string) => entries.has(name),
  read: async (name: string) => withKnownMarkup(entries.get(name)!().toString()),
});
