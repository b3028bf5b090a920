import type { PDFDocumentProxy } from 'pdfjs-dist';
import { loadPdfTextLibrary } from './pdf-document';
import { left, right, type TextItem } from './pdf-lines';
import { stampTexts } from './pdf-stamps';

/** A text that lies over the page: the value of a form field, what was typed onto the page, a signature or a stamp. */
export interface FilledIn {
  readonly text: string;
  /** Two opposite corners. */
  readonly rect: readonly [x1: number, y1: number, x2: number, y2: number];
}

interface Annotation {
  readonly id: string;
  readonly annotationType: number;
  readonly pageIndex: number;
  readonly rect: FilledIn['rect'];
  readonly hidden?: boolean;
  /** "Tx" for text, "Ch" for a choice, "Sig" for a signature. */
  readonly fieldType?: string;
  readonly fieldValue?: string | readonly string[] | null;
  readonly options?: readonly { readonly exportValue: string; readonly displayValue: string }[];
  readonly contentsObj?: { readonly str: string };
}

/** What was filled in over some pages of a document, by the page's index. Asking for all at once would fill the memory. */
export async function filledInTexts(
  document: PDFDocumentProxy,
  [first, last]: readonly [number, number],
): Promise<ReadonlyMap<number, readonly FilledIn[]>> {
  const { AnnotationType } = await loadPdfTextLibrary();
  const types = new Set([AnnotationType.WIDGET, AnnotationType.FREETEXT, AnnotationType.STAMP]);
  const pages = Array.from({ length: document.numPages }, (_, index) => index);
  const others = new Set(pages.filter((index) => index < first || index > last));
  const annotations = ((await document.getAnnotationsByType(types, others)) ?? []) as Annotation[];
  const isDrawn = ({ annotationType, fieldType }: Annotation) =>
    annotationType === AnnotationType.STAMP || fieldType === 'Sig';
  const stamps = new Map<number, ReadonlyMap<string, string>>();
  for (const pageIndex of new Set(annotations.filter(isDrawn).map((annotation) => annotation.pageIndex))) {
    stamps.set(pageIndex, await stampTexts(await document.getPage(pageIndex + 1)));
  }
  const byPage = new Map<number, FilledIn[]>();
  for (const annotation of annotations) {
    const { id, pageIndex, rect } = annotation;
    const text = isDrawn(annotation) ? (stamps.get(pageIndex)?.get(id) ?? '') : textOf(annotation);
    if (text.trim()) byPage.set(pageIndex, [...(byPage.get(pageIndex) ?? []), { text, rect }]);
  }
  return byPage;
}

function textOf({ hidden, fieldType, fieldValue, options = [], contentsObj }: Annotation): string {
  if (hidden) return '';
  if (fieldType === undefined) return contentsObj?.str ?? '';
  if (fieldType !== 'Tx' && fieldType !== 'Ch') return '';
  return [fieldValue ?? []]
    .flat()
    .map((value) => options.find(({ exportValue }) => exportValue === value)?.displayValue ?? value)
    .join('\n');
}

/** Puts filled-in texts behind the words beside them, so that a name stands in one line with its label. */
export function addFilledIn(items: readonly TextItem[], filledIn: readonly FilledIn[]): TextItem[] {
  const result = [...items];
  const withoutLabel: TextItem[] = [];
  const fromRight = filledIn.toSorted((a, b) => b.rect[0] - a.rect[0]); // what is nearest to its label comes right behind it
  for (const { text, rect } of fromRight) {
    const [x1, x2] = [Math.min(rect[0], rect[2]), Math.max(rect[0], rect[2])];
    const [bottom, top] = [Math.min(rect[1], rect[3]), Math.max(rect[1], rect[3])];
    const distance = (item: TextItem) => Math.max(left(item) - x2, x1 - right(item), 0);
    const [label] = items
      .filter((item) => item.str.trim() && item.transform[5]! < top && item.transform[5]! + item.height / 2 > bottom)
      .sort((a, b) => distance(a) - distance(b));
    const height = label?.height || Math.min(10, top - bottom);
    const firstLine = label?.transform[5] ?? top - height;
    const lines = text.split(/\r\n?|\n/).map((str, index) => ({
      str,
      width: Math.min(x2 - x1, str.length * height * 0.5),
      height,
      transform: [height, 0, 0, height, x1, firstLine - index * height * 1.2],
    }));
    if (label) result.splice(result.indexOf(label) + 1, 0, ...lines);
    else withoutLabel.push(...lines);
  }
  // Their labels stand above them: they come row by row, as in a table.
  return result.concat(withoutLabel.sort((a, b) => b.transform[5]! - a.transform[5]! || left(a) - left(b)));
}
