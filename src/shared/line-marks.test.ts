/*
 * Checks that withoutLineMarks takes out the signs at line beginnings and maps places between both
 * texts. Generated documents pass through asReview, and what is left must equal the result of
 * stripNarrationTags for the bare document.
 */
import { expect, it } from 'vitest';
import { withoutLineMarks } from './line-marks';
import { guardOwnMark, stripNarrationTags } from './narration-tags';
import { cpuTimeOf } from './testing/cpu-time';

const asReview = (document: string) => stripNarrationTags(document.split('\n').map(guardOwnMark).join('\n'));

it.each([
  ['# DEBUG=false\nA=1', '# DEBUG=false\nA=1'],
  ['  #  of\tblanks\n\n\n\n#!/bin/sh', '# of blanks\n\n#!/bin/sh'],
  ['a # b\n####### c', 'a # b\n####### c'],
])('a review shows the signs of %j', (document, review) => expect(asReview(document)).toBe(review));

/** Documents of every kind of line, the same in each run. */
function* documents() {
  const pieces = ['#', '# ', '###', ' ', '\t', '\n', '\n', '\n#\n', 'a', 'Jan Kos', '# #', '#######'];
  let seed = 7;
  for (let count = 0; count < 3000; count++) {
    let document = '';
    // Each document gets one to thirteen pieces, as count % 13 runs from 0 to 12 and the loop
    // includes 0.
    for (let length = count % 13; length >= 0; length--) {
      // The product stays below 2 ** 53, so the remainder is exact.
      seed = (seed * 48_271) % 2_147_483_647;
      document += pieces[seed % pieces.length];
    }
    yield document;
  }
}

it('gives the text that a document without signs would have, and each sign of it its place', () => {
  for (const document of documents()) {
    const review = asReview(document);
    const { text, toMarked, toPlain } = withoutLineMarks(review);
    // With the document on both sides, a failed comparison shows its input.
    expect([document, text]).toEqual([document, stripNarrationTags(document)]);
    for (let start = 0; start < text.length; start++) {
      const place = toMarked({ start, end: start + 1 });
      expect([place.end - place.start, review[place.start]]).toEqual([1, text[start]]);
      expect(toPlain(place)).toEqual({ start, end: start + 1 });
    }
  }
});

it('takes a find over the signs inside it, and none beside it', () => {
  const review = 'by\n# Jan\n# Kos\n#\n# Ewa';
  const { text, toMarked } = withoutLineMarks(review);
  // The plain text is "by\nJan\nKos\n\nEwa", so the place of "Jan\nKos" takes in the "# " before
  // Kos, while that of "Ewa" begins behind its own sign.
  const placeOf = (find: string) => toMarked({ start: text.indexOf(find), end: text.indexOf(find) + find.length });
  const read = (find: string) => review.slice(placeOf(find).start, placeOf(find).end);
  expect([read('Jan\nKos'), read('Ewa'), read('by')]).toEqual(['Jan\n# Kos', 'Ewa', 'by']);
});

it('takes linear time', async () => {
  for (const piece of ['#', '\n', '#\n', '# \n\n', '\n#a'])
    expect(await cpuTimeOf(() => withoutLineMarks(`#${piece.repeat(1_000_000 / piece.length)}a`))).toBeLessThan(1000);
});
