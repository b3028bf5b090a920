/*
 * Pins down how page quality is scored from word confidences, graded, merged over a document and
 * read back from storage. The cases sit mostly on the limits of the default thresholds, so
 * changing a limit or a comparison there shows up here. Expected ranges are character offsets,
 * first in a page's text and then in the joined text of the document.
 */
import { describe, expect, it } from 'vitest';
import {
  gradePageQuality,
  mergePageQualities,
  OcrQualityThresholds,
  type PageQuality,
  parseStoredPageQuality,
  scoreTesseractPage,
  unknownPageQuality,
} from './page-quality';

const words = (text: string, confidence = 95) => text.split(' ').map((word) => ({ text: word, confidence }));
const ten = 'one two three four five six seven eight nine ten';

describe('scoreTesseractPage', () => {
  it('needs ten words, and counts no marks', () => {
    expect(scoreTesseractPage(ten, words(ten))).toMatchObject({ pageScore: 'good', wordCount: 10, meanConfidence: 95 });
    // Two marks replace the tenth word: eleven pieces go in, but the nine with letters or digits
    // count.
    const nine = ten.replace('ten', '— |');
    expect(scoreTesseractPage(nine, words(nine))).toMatchObject({ pageScore: 'unreadable', wordCount: 9 });
    const lenient = { ...OcrQualityThresholds, minWords: 9 };
    expect(scoreTesseractPage(nine, words(nine), lenient).pageScore).toBe('good');
  });

  it('marks doubtful words where they stand, neighbours as one range', () => {
    const text = 'the cat and\nthe cat and the dog';
    const read = words('the cat and the cat and the dog');
    // Words 3 and 4 are the second "the cat", at 12 to 19, so the search must go on from the
    // previous word and not find the first pair again. The space between them joins their ranges.
    // `NaN` counts as 0, which makes "dog" doubtful too: 3 of 8 words are 0.375.
    for (const index of [3, 4, 7]) read[index] = { text: read[index]!.text, confidence: index === 7 ? Number.NaN : 20 };
    const quality = scoreTesseractPage(text, read);
    expect(quality).toMatchObject({
      lowConfidenceWordShare: 0.375,
      lowConfidenceRanges: [
        { start: 12, end: 19 },
        { start: 28, end: 31 },
      ],
    });
  });

  it('rounds before it grades', () => {
    const read = words(ten, 90);
    // The mean is 899.6 / 10 = 89.96, which rounds to 90 and so just escapes "poor".
    read[0] = { text: 'one', confidence: 89.6 };
    expect(scoreTesseractPage(ten, read)).toMatchObject({ meanConfidence: 90, pageScore: 'good' });
  });
});

// A mean of exactly 50 or 90 and a share of exactly 0.1 still get the better grade; too few words
// outweigh even a mean of 99.
it.each([
  [10, 50, 0, 'poor'],
  [10, 49.9, 0, 'unreadable'],
  [10, 90, 0.1, 'good'],
  [10, 90, 0.101, 'poor'],
  [9, 99, 0, 'unreadable'],
])('%i words, mean %d, share %d of doubtful words: %s', (wordCount, meanConfidence, lowConfidenceWordShare, grade) => {
  expect(gradePageQuality({ wordCount, meanConfidence, lowConfidenceWordShare })).toBe(grade);
});

describe('mergePageQualities', () => {
  const good: PageQuality = {
    pageScore: 'good',
    meanConfidence: 96,
    wordCount: 30,
    lowConfidenceWordShare: 0,
    lowConfidenceRanges: [],
  };
  const poor: PageQuality = {
    pageScore: 'poor',
    meanConfidence: 70,
    wordCount: 10,
    lowConfidenceWordShare: 0.2,
    lowConfidenceRanges: [{ start: 5, end: 8 }],
  };

  it('takes the worst grade and weighs by words', () => {
    // The second page starts at 100 + 2 for the separator, so its range 5 to 8 moves to 107 to
    // 110. The mean is (96 × 30 + 70 × 10) / 40 = 89.5, and 2 doubtful words of 40 give 0.05.
    const pages = [good, poor].map((quality, index) => ({ pageNumber: index + 1, textLength: 100, quality }));
    expect(mergePageQualities(pages)).toEqual({
      pageScore: 'poor',
      meanConfidence: 89.5,
      wordCount: 40,
      lowConfidenceWordShare: 0.05,
      lowConfidenceRanges: [{ start: 107, end: 110 }],
    });
  });

  it('is unknown with an unknown page among good ones, and without pages', () => {
    // The dash is no word, so the unknown page adds 2 to the 30.
    const pages = [good, unknownPageQuality('two – words')].map((quality) => ({
      pageNumber: 1,
      textLength: 1,
      quality,
    }));
    expect(mergePageQualities(pages)).toEqual({ pageScore: 'unknown', wordCount: 32 });
    expect(mergePageQualities([])).toEqual({ pageScore: 'unknown', wordCount: 0 });
  });
});

// A damaged number is read as 0, but without a known grade the whole record is dropped.
it.each<[string | undefined, unknown]>([
  ['{"pageScore":"unknown","wordCount":3,"meanConfidence":9}', { pageScore: 'unknown', wordCount: 3 }],
  [
    '{"pageScore":"poor","meanConfidence":"x"}',
    { pageScore: 'poor', meanConfidence: 0, wordCount: 0, lowConfidenceWordShare: 0, lowConfidenceRanges: [] },
  ],
  ...['{"pageScore":"excellent"}', 'null', '42', '{', '', undefined].map((stored): [typeof stored, undefined] => [
    stored,
    undefined,
  ]),
])('reads the stored quality %j', (stored, quality) => {
  expect(parseStoredPageQuality(stored)).toEqual(quality);
});
