import type { AnyNode } from 'domhandler';
import { primarySubtag } from '../../shared/language-codes';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { languageName } from '../ocr/ocr-languages';
import { ChapterText } from './chapter-text';
import { decodeText } from './decode-text';
import type { DocumentParser } from './document-parser';
import { openEpub } from './epub-package';
import { blocksOf, nonContent, textOf, titleOf } from './html-text';
import { readZipArchive } from './zip-archive';

/** An EPUB book. Its chapters are its documents, titled by the table of contents, else by their first heading. */
export const EpubParser: DocumentParser = {
  supportedExtensions: ['.epub'],

  async parse(path, onProgress, { emphasisMarkers = true } = {}) {
    logEvent('parse.start', { format: 'epub', file: fileRef(path) });
    const entries = await readZipArchive(path);
    const { metadata, language, spine } = await openEpub(entries);
    const code = primarySubtag(language);
    const book = {
      metadata,
      detectedLanguage: code ? { code, name: languageName(code) } : undefined,
      pageCount: spine.length,
    };
    if (!spine.length) {
      logEvent('parse.epub.noSpine');
      return { ...book, text: '', chapters: [{ title: 'Empty Book', pageStart: 1, pageEnd: 1, level: 1 }] };
    }

    const { load } = await import('cheerio');
    const output = new ChapterText();
    for (const [index, { path: name, title }] of spine.entries()) {
      onProgress?.(index, spine.length);
      const markup = entries.get(name)?.();
      if (!markup?.length) continue;
      try {
        const $ = load(decodeText(markup), { xml: { xmlMode: false, recognizeSelfClosing: true } });
        $(`${nonContent}, nav`).remove();
        addDocument(output, [...blocksOf($('body')[0] ?? $.root()[0]!, true)], title, emphasisMarkers);
      } catch (error) {
        logEvent('parse.epub.chapterFailed', {}, error);
      }
    }
    onProgress?.(spine.length, spine.length);
    const result = output.finish(metadata.title ?? 'Full Text');
    logEvent('parse.done', { format: 'epub', chapters: result.chapters.length });
    return { ...book, ...result };
  },
};

/** Writes one document. Its title takes the place of the heading that says the same, when it begins with that; else it stands in front. */
function addDocument(
  output: ChapterText,
  blocks: readonly { tag: string; nodes: readonly AnyNode[] }[],
  contentsTitle: string | undefined,
  emphasis: boolean,
): void {
  const headings = blocks
    .filter(({ tag }) => /^h[123]$/.test(tag))
    .map((block) => ({ block, text: titleOf(block.nodes) }));
  const title = contentsTitle ?? headings.find(({ text }) => text)?.text;
  const fold = (text?: string) => text?.normalize('NFC').toLowerCase().replace(/\s+/g, ' ');
  const same = headings.find(({ text }) => text && fold(text) === fold(title))?.block;
  const isFirst = same && !blocks.slice(0, blocks.indexOf(same)).some(({ nodes }) => textOf(nodes, false).trim());
  const own = isFirst ? same : undefined; // what stands above a heading belongs to this document too
  if (title && !own) output.addHeading(title);
  for (const block of blocks) {
    if (title && block === own) output.addHeading(title);
    else output.addParagraph(textOf(block.nodes, emphasis));
  }
}
