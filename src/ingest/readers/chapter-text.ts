import { finishTags } from '../../shared/narration-tags';
import { headingKey, headingMark, type ParsedChapter } from '../parsed-chapter';

type ChapterStart = Omit<ParsedChapter, 'pageEnd'>;

/** Words as they are looked for: composed letters, and no hyphens that are only there for a line to break at. */
const plain = (text: string): string => finishTags(text.normalize('NFC').replaceAll('\u00AD', ''));

/** Takes a document's text line by line and keeps track of the chapters in it. */
export class ChapterText {
  readonly #lines: string[] = [];
  readonly #chapters: ChapterStart[] = [];
  readonly #headings = new Map<string, number>();
  #paragraphEnded = false;

  /** Begins a chapter. It starts at the next line unless the reader counts in pages. */
  addHeading(title: string, { level = 1, pageStart = 0, line = headingMark + title } = {}): void {
    this.addLines(line);
    this.#chapters.push({
      title: plain(title),
      pageStart: pageStart || this.#lines.length,
      level: level === 1 ? 1 : 2,
      ordinal: this.#headings.get(headingKey(this.#lines.at(-1)!)!),
    });
  }

  addLines(text: string): void {
    if (this.#paragraphEnded) this.#lines.push('');
    this.#paragraphEnded = false;
    for (const line of plain(text).split('\n')) {
      this.#lines.push(line);
      const key = headingKey(line);
      if (key !== undefined) this.#headings.set(key, (this.#headings.get(key) ?? 0) + 1);
    }
  }

  /** Adds a text that an empty line parts from the next; nothing when it is blank. */
  addParagraph(text: string): void {
    if (!text.trim()) return;
    this.addLines(text);
    this.endParagraph();
  }

  endParagraph(): void {
    this.#paragraphEnded = this.#lines.length > 0;
  }

  /** The text and its chapters: one with the default title when there was no heading. */
  finish(defaultTitle: string, end = this.#lines.length): { text: string; chapters: ParsedChapter[] } {
    const starts = this.#chapters.length ? this.#chapters : [{ title: defaultTitle, pageStart: 1, level: 1 } as const];
    return {
      text: this.#lines.join('\n'),
      chapters: starts.map((chapter, index) => ({
        ...chapter,
        pageEnd: (starts[index + 1]?.pageStart ?? end + 1) - 1,
      })),
    };
  }
}
