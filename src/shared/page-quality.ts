import { parseRecord } from './is-record';

export type PageGrade = 'good' | 'unknown' | 'poor' | 'unreadable';

export interface TextRange {
  readonly start: number;
  readonly end: number;
}

type ScoredGrade = Exclude<PageGrade, 'unknown'>;

/** How well a page was read. A page without word confidences is "unknown" and has only its word count. */
export type PageQuality = { readonly pageScore: 'unknown'; readonly wordCount: number } | ScoredQuality;

export interface ScoredQuality {
  readonly pageScore: ScoredGrade;
  /** 0 to 100, one decimal. */
  readonly meanConfidence: number;
  readonly wordCount: number;
  /** 0 to 1, three decimals. */
  readonly lowConfidenceWordShare: number;
  /** Where the doubtful words stand in the page text. */
  readonly lowConfidenceRanges: readonly TextRange[];
}

/** A word as the OCR engine read it, with its confidence from 0 to 100. */
export interface RecognizedWord {
  readonly text: string;
  readonly confidence: number;
}

export const OcrQualityThresholds = {
  /** A word below this is a doubtful one. */
  lowConfidenceWord: 60,
  /** A page of fewer words is "unreadable". */
  minWords: 10,
  unreadableMeanConfidence: 50,
  poorMeanConfidence: 90,
  poorLowConfidenceShare: 0.1,
} as const;

type Thresholds = { readonly [name in keyof typeof OcrQualityThresholds]: number };

const grades = ['good', 'unknown', 'poor', 'unreadable'] as const satisfies readonly PageGrade[];

/** From 0 for the best. One unknown page is enough for a document not to be "good". */
const gradeRank = (grade: PageGrade): number => grades.indexOf(grade);

/** The first one when they are equal. */
const worseGrade = (a: PageGrade, b: PageGrade): PageGrade => (gradeRank(b) > gradeRank(a) ? b : a);

/** Whether the user has to confirm the page before its text counts as clean. */
export const isLowQuality = (quality: Pick<PageQuality, 'pageScore'> | null | undefined): boolean =>
  quality?.pageScore === 'poor' || quality?.pageScore === 'unreadable';

/** Whether a page was read well and has so many words that one without a find looks missed. */
export const expectsFinds = (quality: Pick<PageQuality, 'pageScore' | 'wordCount'>): boolean =>
  !isLowQuality(quality) && quality.wordCount >= 10;

const isWord = (text: string): boolean => /[\p{L}\p{N}]/u.test(text);
const round = (value: number, decimals: number): number => Math.round(value * 10 ** decimals) / 10 ** decimals;
const ratio = (sum: number, count: number, decimals: number): number => (count ? round(sum / count, decimals) : 0);

export function gradePageQuality(
  page: { readonly wordCount: number; readonly meanConfidence: number; readonly lowConfidenceWordShare: number },
  thresholds: Thresholds = OcrQualityThresholds,
): ScoredGrade {
  const { wordCount, meanConfidence, lowConfidenceWordShare } = page;
  if (wordCount < thresholds.minWords || meanConfidence < thresholds.unreadableMeanConfidence) return 'unreadable';
  const poor =
    meanConfidence < thresholds.poorMeanConfidence || lowConfidenceWordShare > thresholds.poorLowConfidenceShare;
  return poor ? 'poor' : 'good';
}

/** Grades a page by the confidences of its words, which come in reading order. Marks without a letter or digit don't count. */
export function scoreTesseractPage(
  pageText: string,
  words: readonly RecognizedWord[],
  thresholds: Thresholds = OcrQualityThresholds,
): ScoredQuality {
  const counted = locateWords(pageText, words)
    .filter(({ text }) => isWord(text))
    .map((word) => ({ ...word, confidence: Number.isFinite(word.confidence) ? word.confidence : 0 }));
  const low = counted.filter(({ confidence }) => confidence < thresholds.lowConfidenceWord);
  const numbers = {
    meanConfidence: ratio(
      counted.reduce((sum, { confidence }) => sum + confidence, 0),
      counted.length,
      1,
    ),
    wordCount: counted.length,
    lowConfidenceWordShare: ratio(low.length, counted.length, 3),
  };
  const ranges = low.flatMap(({ range }) => range ?? []);
  return {
    pageScore: gradePageQuality(numbers, thresholds),
    ...numbers,
    lowConfidenceRanges: mergeRanges(pageText, ranges),
  };
}

function locateWords(pageText: string, words: readonly RecognizedWord[]) {
  let position = 0;
  return words.map((word) => {
    const text = word.text.trim();
    const start = text ? pageText.indexOf(text, position) : -1;
    if (start < 0) return { ...word, range: undefined };
    position = start + text.length;
    return { ...word, range: { start, end: position } };
  });
}

function mergeRanges(pageText: string, ranges: readonly TextRange[]): TextRange[] {
  const merged: TextRange[] = [];
  for (const range of ranges) {
    const last = merged.at(-1);
    if (last && !pageText.slice(last.end, range.start).trim()) {
      merged[merged.length - 1] = { start: last.start, end: Math.max(last.end, range.end) };
    } else {
      merged.push(range);
    }
  }
  return merged;
}

/** The quality of a text that came without word confidences. */
export const unknownPageQuality = (text: string): PageQuality => ({
  pageScore: 'unknown',
  wordCount: text.split(/\s+/).filter(isWord).length,
});

/** The quality of a document whose page texts are joined by a separator: the worst grade, and means by words. */
export function mergePageQualities(
  pages: readonly { readonly textLength: number; readonly quality: PageQuality }[],
  separatorLength = 2,
): PageQuality {
  if (!pages.length) return { pageScore: 'unknown', wordCount: 0 };
  let pageScore: PageGrade = 'good';
  let offset = 0;
  let wordCount = 0;
  let scoredWords = 0;
  let confidence = 0;
  let lowWords = 0;
  const lowConfidenceRanges: TextRange[] = [];
  for (const { textLength, quality } of pages) {
    pageScore = worseGrade(pageScore, quality.pageScore);
    wordCount += quality.wordCount;
    if (quality.pageScore !== 'unknown') {
      scoredWords += quality.wordCount;
      confidence += quality.meanConfidence * quality.wordCount;
      lowWords += Math.round(quality.lowConfidenceWordShare * quality.wordCount);
      for (const { start, end } of quality.lowConfidenceRanges) {
        lowConfidenceRanges.push({ start: start + offset, end: end + offset });
      }
    }
    offset += textLength + separatorLength;
  }
  if (pageScore === 'unknown') return { pageScore, wordCount };
  return {
    pageScore,
    meanConfidence: ratio(confidence, scoredWords, 1),
    wordCount,
    lowConfidenceWordShare: ratio(lowWords, scoredWords, 3),
    lowConfidenceRanges,
  };
}

/** Reads the JSON text stored with a page; undefined when there is none or it holds no quality. Never throws. */
export function parseStoredPageQuality(stored: string | null | undefined): PageQuality | undefined {
  const record = parseRecord(stored);
  const pageScore = grades.find((grade) => grade === record?.pageScore);
  if (!record || !pageScore) return undefined;
  const number = (value: unknown): number => (typeof value === 'number' ? value : 0);
  const wordCount = number(record.wordCount);
  if (pageScore === 'unknown') return { pageScore, wordCount };
  return {
    pageScore,
    meanConfidence: number(record.meanConfidence),
    wordCount,
    lowConfidenceWordShare: number(record.lowConfidenceWordShare),
    lowConfidenceRanges: Array.isArray(record.lowConfidenceRanges) ? record.lowConfidenceRanges : [],
  };
}

/** Stands for a stored quality that can't be read. */
export const unreadablePage: PageQuality = {
  pageScore: 'unreadable',
  meanConfidence: 0,
  wordCount: 0,
  lowConfidenceWordShare: 0,
  lowConfidenceRanges: [],
};
