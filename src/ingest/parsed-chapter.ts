import { withoutOwnMark } from '../shared/narration-tags';

/** A chapter as a reader or an OCR engine finds it, by its place in the text. */
export interface ParsedChapter {
  readonly title: string;
  /** From 1. Pages for a PDF or a scan, output lines for other documents. */
  readonly pageStart: number;
  readonly pageEnd: number;
  readonly level: 1 | 2;
  /** Which of the heading lines with this title begins the chapter, from 1; the first when it is not known. */
  readonly ordinal?: number;
}

/** Stands before a chapter's title, in a line of its own. */
export const headingMark = '## ';

/** The title in a heading line of one to three "#", in lower case for comparing; undefined for any other line. */
export function headingKey(line: string): string | undefined {
  const title = /^#{1,3}\s+(.*)$/.exec(line)?.[1];
  return title === undefined ? undefined : withoutOwnMark(title).trim().toLowerCase();
}

/** The text with its headings moved so far down that none begins a chapter. */
export const withDeeperHeadings = (text: string): string => text.replace(/^#{1,3}(?=\s)/gm, '####');
