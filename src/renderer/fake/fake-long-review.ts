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
  let text = '';
  const find = (value: string, label: PiiLabel, placeholder: string) => {
    const start = text.length;
    text += value;
    const confidence = 0.99 - ((spans.length * 7) % 45) / 100;
    const span = { start, end: text.length, text: value, label, placeholder, confidence, detectedBy: ['zef'] };
    spans.push({ ...span, decision: 'pending', origin: 'detector' });
  };
  for (let page = 0; page < pageCount; page++) {
    const start = text.length;
    for (let paragraph = 0; paragraph < 5; paragraph++) {
      const person = names[(page * 3 + paragraph) % names.length]!;
      const number = (page * 5 + paragraph) % 97;
      find(person, 'private_person', `<PRIVATE_PERSON_${names.indexOf(person) + 1}>`);
      text += ' wrote from ';
      find(`${number + 1} ${streets[number % streets.length]}`, 'private_address', `<PRIVATE_ADDRESS_${number + 1}>`);
      text += `. ${filler.repeat(3)}${paragraph < 4 ? '\n\n' : ''}`;
    }
    text = text.trimEnd();
    sources.push({
      kind: 'page',
      index: page + 1,
      label: `Page ${page + 1}`,
      startOffset: start,
      group: '/home/ana/Documents/All files of the case.pdf',
      textVersion: 'v1',
      textRange: { start, end: text.length },
      quality: { pageScore: 'good', meanConfidence: 96, wordCount: 520, confirmed: false },
    });
    if (page < pageCount - 1) text += '\n\n';
  }
  return { ...fakeReview('supplier'), originalText: text, spans, sources };
}

/** One short letter with that many finds. */
export function fakeShortReview(findings: number): ReviewDocument {
  const review = fakeReview('lease');
  const originalText = review.originalText.slice(0, review.sources[0]!.textRange!.end);
  const spans = review.spans.filter(({ end }) => end <= originalText.length).slice(0, findings);
  return { ...review, originalText, spans, sources: review.sources.slice(0, 1), detected: findings > 0 };
}
