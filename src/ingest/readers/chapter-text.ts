import { headingKey, headingMark, type ParsedChapter } from '../parsed-chapter';

type ChapterStart = Omit<ParsedChapter, 'pageEnd'>;

/** Takes a document's text line by line and keeps track of the chapters in it. */
export class ChapterText {
  private readonly lines: string[] = [];
  private readonly chapters: ChapterStart[] = [];
  private readonly headings = new Map<string, number>();

  /** Begins a chapter. It starts at the next line unless the reader counts in pages. */
  addHeading(title: string, { level = 1, pageStart = this.lines.length + 1, line = headingMark + title } = {}): void {
    this.addLines(line);
    const ordinal = this.headings.get(headingKey(this.lines.at(-1)!)!);
    this.chapters.push({ title: title.normalize('NFC'), pageStart, level: level === 1 ? 1 : 2, ordinal });
  }

  addLines(text: string): void {
    for (const line of text.normalize('NFC').split('\n')) {
      this.lines.push(line);
      const key = headingKey(line);
      if (key !== undefined) this.headings.set(key, (this.headings.get(key) ?? 0) + 1);
    }
  }

  /** Adds a text with an empty line after it; nothing when it is blank. */
  addParagraph(text: string): void {
    if (!text.trim()) return;
    this.addLines(text);
    this.endParagraph();
  }

  endParagraph(): void {
    if (this.lines.at(-1)) this.lines.push('');
  }

  /** The text and its chapters: one with the default title when there was no heading. */
  finish(defaultTitle: string, end = this.lines.length): { text: string; chapters: ParsedChapter[] } {
    const starts = this.chapters.length ? this.chapters : [{ title: defaultTitle, pageStart: 1, level: 1 } as const];
    return {
      text: this.lines.join('\n'),
      chapters: starts.map((chapter, index) => ({
        ...chapter,
        pageEnd: (starts[index + 1]?.pageStart ?? end + 1) - 1,
      })),
    };
  }
}
