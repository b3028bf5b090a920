import { readFile } from 'node:fs/promises';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { headingMark } from '../parsed-chapter';
import { chapterHeadingPatterns } from './chapter-heading-patterns';
import { ChapterText } from './chapter-text';
import { decodeText } from './decode-text';
import type { DocumentParser } from './document-parser';

/** A text has next to no control characters. The colours in the output of a program count as text. */
const isBinary = (text: string): boolean => {
  const controls = text.slice(0, 100_000).match(/[\0-\x08\x0E-\x1A\x1C-\x1F\uFFFD]/g)?.length ?? 0;
  return controls > 0.01 * Math.min(text.length, 100_000);
};

/** Plain text. Lines stay as they are, except that headings get their mark. */
export const TextParser: DocumentParser = {
  supportedExtensions: ['.txt', '.text'],

  async parse(path, onProgress) {
    logEvent('parse.start', { format: 'txt', file: fileRef(path) });
    onProgress?.(0, 1);
    const text = decodeText(await readFile(path));
    if (isBinary(text))
      throw new Error('This is no text file, whatever its name says. Name it after its kind and add it.');
    const output = new ChapterText();
    for (const line of text.split(/\r?\n/)) {
      const trimmed = line.trim();
      if (chapterHeadingPatterns.some((pattern) => pattern.test(trimmed))) {
        output.addHeading(trimmed.replace(/^#{1,3}\s*/, ''), {
          line: trimmed.startsWith('#') ? trimmed : headingMark + trimmed,
        });
      } else {
        output.addLines(line);
      }
    }
    const result = output.finish('Full Text');
    onProgress?.(1, 1);
    logEvent('parse.done', { format: 'txt', chapters: result.chapters.length });
    return { ...result, pageCount: 1 };
  },
};
