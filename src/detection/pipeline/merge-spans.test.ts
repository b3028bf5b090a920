/*
 * Runs `mergeSpanHits` on small sets of finds in one shared sentence and compares the spans that
 * come out, in text order. A row gives its finds as short tuples. `merge` works out their places
 * from the words, folds them and flattens each span into a list that the row can spell out.
 */
import { expect, it } from 'vitest';
import type { PiiLabel } from '../../shared/pii';
import { mergeSpanHits } from './merge-spans';

const text = 'Jan Kowalski, ul. Dluga 5';
type Hit = [engineId: string, part: string, label: 'person' | 'address', confidence: number];

const merge = (...hits: Hit[]) =>
  mergeSpanHits(
    hits.map(([engineId, part, label, confidence]) => {
      // The first occurrence counts, so a part must be copied exactly from `text`: "Kowalski"
      // gives 4 to 12. A missing part would give -1.
      const start = text.indexOf(part);
      const span = { start, end: start + part.length, text: part, label: `private_${label}` as PiiLabel, confidence };
      return { engineId, span };
    }),
  ).map((span) => {
    // Joining and cutting change `text` and the place separately, so both must still agree: the
    // cut "ul. Dluga 5" has to stand at 14 to 25.
    expect(text.slice(span.start, span.end)).toBe(span.text);
    const tail = span.mergeTail ? ['tail'] : [];
    // Engine names stand in folding order: with equal places the more confident find comes first
    // ("opf+zef"), otherwise the one that begins earlier ("zef+opf").
    return [span.text, span.label.slice(8), span.confidence, span.detectedBy.join('+'), ...tail];
  });

it.each<[string, Hit[], unknown[]]>([
  [
    'the same find of two engines is one span with both names',
    [
      ['zef', 'Jan Kowalski', 'person', 0.8],
      ['opf', 'Jan Kowalski', 'person', 0.9],
    ],
    [['Jan Kowalski', 'person', 0.9, 'opf+zef']],
  ],
  [
    'the more confident label wins',
    [
      ['zef', 'Jan Kowalski', 'person', 0.8],
      ['opf', 'Jan Kowalski', 'address', 0.9],
    ],
    [['Jan Kowalski', 'address', 0.9, 'opf']],
  ],
  [
    'a find inside another one leaves no trace',
    [
      ['zef', 'Jan Kowalski', 'person', 0.8],
      ['opf', 'Kowalski', 'person', 0.9],
    ],
    [['Jan Kowalski', 'person', 0.8, 'zef']],
  ],
  [
    'overlapping finds of one label are joined',
    [
      ['zef', 'Jan Kow', 'person', 0.8],
      ['opf', 'Kowalski', 'person', 0.9],
    ],
    [['Jan Kowalski', 'person', 0.9, 'zef+opf']],
  ],
  [
    'what reaches beyond a find of another label keeps its tail, without what joins them',
    [
      ['zef', 'Jan Kowalski,', 'person', 0.8],
      ['opf', 'Kowalski, ul. Dluga 5', 'address', 0.9],
    ],
    [
      ['Jan Kowalski,', 'person', 0.8, 'zef'],
      ['ul. Dluga 5', 'address', 0.9, 'opf'],
    ],
  ],
  [
    'a tail that begins inside a word is marked',
    [
      ['zef', 'Jan Kowal', 'person', 0.8],
      ['opf', 'Kowalski', 'address', 0.9],
    ],
    [
      ['Jan Kowal', 'person', 0.8, 'zef'],
      ['ski', 'address', 0.9, 'opf', 'tail'],
    ],
  ],
])('%s', (_, hits, spans) => expect(merge(...hits)).toEqual(spans));
