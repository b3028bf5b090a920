/*
 * Turns an HTML page into plain text with chapters. `parse` reads the file and reports progress,
 * while `extractFromHtml` works on a string alone and needs no file. Its blocks go one by one, in
 * reading order, into a single `ChapterText`, whose `finish` gives the result.
 */
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { ChapterText } from './chapter-text';
import { readTextFile } from './decode-text';
import type { DocumentParser, ParseOptions, ParseResult } from './document-parser';
import { blocksOf, nonContent, textOf, titleOf } from './html-text';

/** An HTML page. Its chapters begin at the `h1`, `h2` and `h3` that stand directly in the body. */
export const HtmlParser: DocumentParser = {
  supportedExtensions: ['.html', '.htm'],

  async parse(path, onProgress, options) {
    logEvent('parse.start', { format: 'html', file: fileRef(path) });
    onProgress?.(0, 1);
    const result = await extractFromHtml(await readTextFile(path), options);
    onProgress?.(1, 1);
    logEvent('parse.done', { format: 'html', chapters: result.chapters.length });
    return { ...result, pageCount: 1 };
  },
};

export async function extractFromHtml(
  html: string,
  { emphasisMarkers = true }: ParseOptions = {},
): Promise<Pick<ParseResult, 'text' | 'chapters'>> {
  const { load } = await import('cheerio');
  const $ = load(html);
  // Must come before the walk, since `textOf` takes every text node it meets, scripts and styles
  // included.
  $(nonContent).remove();
  const output = new ChapterText();
  try {
    for (const { tag, nodes } of blocksOf($('body')[0] ?? $.root()[0]!)) {
      // An empty heading gives '' here and goes on as a paragraph, so it opens no chapter.
      const title = /^h[123]$/.test(tag) && titleOf(nodes);
      if (title) output.addHeading(title, { level: tag === 'h1' ? 1 : 2 });
      else output.addParagraph(textOf(nodes, emphasisMarkers));
    }
  } catch (error) {
    // `textOf` calls itself for each nested element, so very deep markup overflows the stack,
    // which JavaScript reports as a RangeError.
    if (!(error instanceof RangeError)) throw error;
    throw new Error('This document is built too deep to be read. Save it as a PDF and add that.', { cause: error });
  }
  return output.finish('Full Text');
}
