/*
 * Builds invented review documents, one with a chosen number of pages and one cut down to a single
 * letter. The long one is written front to back while a running length is kept, and the finds and
 * page ranges take their offsets from it. Names, addresses and confidences follow from page and
 * paragraph numbers, so the same count gives the same text and finds.
 */
import type { PiiLabel } from '../../shared/pii';
import type { ReviewDocument, ReviewSource, ReviewSpan } from '../../shared/review';
import { fakeReview } from './fake-library';

const names = [
  'Ines Okafor',
  'Tomás Ferreira',
  'Ana Ruiz',
  'Józef Wróbel',
  'Mei Lin',
  'Oskar Lindqvist',
  'Amara Diallo',
];
const streets = ['Harrow Lane', 'Calle Mayor', 'Ogrodowa', 'Lindenstraße', 'Rue des Lilas'];
const filler =
  'The parties met again in the following week and went through the list of open points one by one. Most of them were settled without much ado, the rest was put off until the surveyor had answered. ';

/** A file of a thousand pages, or any other number, with ten finds on each. */
export function fakeLongReview(pageCount: number): ReviewDocument {
  const spans: ReviewSpan[] = [];
  const sources: ReviewSource[] = [];
  const parts: string[] = [];
  let length = 0;
  // Text must be added through here alone, or `length` no longer matches the joined parts and
  // later offsets shift.
  const write = (part: string) => {
    parts.push(part);
    length += part.length;
  };
  const find = (value: string, label: PiiLabel, placeholder: string) => {
    const start = length;
    write(value);
    // Runs from 0.99 down to 0.55: find 0 gets 0.99, find 1 gets 0.92, find 7 gets 0.95 because 49
    // % 45 is 4.
    const confidence = 0.99 - ((spans.length * 7) % 45) / 100;
    const span = { start, end: length, text: value, label, placeholder, confidence, detectedBy: ['zef'] };
    spans.push({ ...span, decision: 'pending', origin: 'detector' });
  };
  for (let page = 0; page < pageCount; page++) {
    const start = length;
    for (let paragraph = 0; paragraph < 5; paragraph++) {
      const person = names[(page * 3 + paragraph) % names.length]!;
      // The number picks both house and street, so one placeholder stands for one address: page 1,
      // paragraph 0 gives 5, thus "6 Harrow Lane".
      const number = (page * 5 + paragraph) % 97;
      find(person, 'private_person', `<PRIVATE_PERSON_${names.indexOf(person) + 1}>`);
      write(' wrote from ');
      find(`${number + 1} ${streets[number % streets.length]}`, 'private_address', `<PRIVATE_ADDRESS_${number + 1}>`);
      write(`. ${filler.repeat(3).trimEnd()}${paragraph < 4 ? '\n\n' : ''}`);
    }
    sources.push({
      kind: 'page',
      index: page + 1,
      label: `Page ${page + 1}`,
      startOffset: start,
      group: '/home/ana/Documents/All files of the case.pdf',
      textVersion: 'v1',
      textRange: { start, end: length },
      quality: { pageScore: 'good', meanConfidence: 96, wordCount: 520, confirmed: false },
    });
    // Written after the source is stored, so the gap between two pages belongs to neither range.
    if (page < pageCount - 1) write('\n\n');
  }
  return { ...fakeReview('supplier'), originalText: parts.join(''), spans, sources };
}

/** One short letter with that many finds. */
export function fakeShortReview(findings: number): ReviewDocument {
  const review = fakeReview('lease');
  const originalText = review.originalText.slice(0, review.sources[0]!.textRange!.end);
  // Finds that reach past the cut are dropped first, so fewer than `findings` may remain.
  const spans = review.spans.filter(({ end }) => end <= originalText.length).slice(0, findings);
  return { ...review, originalText, spans, sources: review.sources.slice(0, 1), detected: findings > 0 };
}
