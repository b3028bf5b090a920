/*
 * Reads a text file whole, then passes it line by line to a `ChapterText`, which collects headings
 * and plain lines and builds the chapters when it is finished after the last line.
 */
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { guardOwnMark, withoutOwnMark } from '../../shared/narration-tags';
import { headingMark } from '../parsed-chapter';
import { chapterHeadingPatterns } from './chapter-heading-patterns';
import { ChapterText } from './chapter-text';
import { readTextFile } from './decode-text';
import type { DocumentParser } from './document-parser';

/** Plain text. Lines stay as they are, except that headings get their mark. */
export const TextParser: DocumentParser = {
  supportedExtensions: ['.txt', '.text'],

  async parse(path, onProgress) {
    logEvent('parse.start', { format: 'txt', file: fileRef(path) });
    onProgress?.(0, 1);
    const text = await readTextFile(path);
    const output = new ChapterText();
    // "\r\n" has to match as one break, or such a file would gain a blank line after each line and
    // the chapters' line numbers would be wrong.
    for (const line of text.split(/\r\n?|\n/)) {
      const trimmed = line.trim();
      if (chapterHeadingPatterns.some((pattern) => pattern.test(trimmed))) {
        const heading = guardOwnMark(trimmed);
        // The title and the stored line differ: "# Rain" gives the title "Rain", while the line
        // keeps its guarded "#" behind the heading mark.
        output.addHeading(withoutOwnMark(heading), { line: headingMark + heading });
      } else {
        output.addLines(guardOwnMark(line));
      }
    }
    const result = output.finish('Full Text');
    onProgress?.(1, 1);
    logEvent('parse.done', { format: 'txt', chapters: result.chapters.length });
    return { ...result, pageCount: 1 };
  },
};
