/*
 * Cuts one small text into chapters in several ways, then checks the totals, the characters and
 * the word count. One and Two both stand in the shared text twice, in differing letter case or
 * heading level, so the cases can tell matching by title from matching by ordinal.
 */
import { describe, expect, it } from 'vitest';
import { countSpokenWords, enrichTranscript } from './enrich-transcript';

const text = 'Top\n## One\na b\n## Two\nc\n## one\nd\n# Two\ne';
const plain = (titles: readonly string[]) =>
  enrichTranscript(
    text,
    titles.map((title) => ({ title })),
  ).chapters.map(({ title, rawText }) => [title, rawText]);

describe('chapters', () => {
  it.each([
    [
      'begin at their title',
      ['One', 'Two'],
      [
        ['One', 'One\na b'],
        ['Two', 'Two\nc\none\nd\nTwo\ne'],
      ],
    ],
    [
      'are left out when their title is not there',
      ['One', 'x', 'Two'],
      [
        ['One', 'One\na b'],
        ['Two', 'Two\nc\none\nd\nTwo\ne'],
      ],
    ],
    [
      'share a line when they share a title',
      ['Two', 'two'],
      [
        ['Two', ''],
        ['two', 'Two\nc\none\nd\nTwo\ne'],
      ],
    ],
    ['are one when no title is there', ['x', 'y'], [['x', 'Top\nOne\na b\nTwo\nc\none\nd\nTwo\ne']]],
    ['are one when there are none', [], [['Chapter 1', 'Top\nOne\na b\nTwo\nc\none\nd\nTwo\ne']]],
  ])('%s', (_, titles, chapters) => {
    expect(plain(titles)).toEqual(chapters);
  });

  it('hold the whole text once with ordinals and leading text', () => {
    const chapters = [
      { title: 'One', ordinal: 1 },
      { title: 'Two', ordinal: 1 },
      { title: 'one', ordinal: 2 },
      { title: 'Two', ordinal: 2 },
    ];
    // The second Two has ordinal 2 and so starts at the last heading, which leaves it "Two\ne".
    // Top is in the first chapter only because keepLeadingText is set.
    const transcript = enrichTranscript(text, chapters, { keepLeadingText: true });
    expect(transcript.chapters.map(({ rawText }) => rawText)).toEqual(['Top\nOne\na b', 'Two\nc', 'one\nd', 'Two\ne']);
  });
});

it('sums up what the chapters hold', () => {
  const { metadata, characters, sourceLanguage } = enrichTranscript(text, [{ title: 'One' }, { title: 'Two' }], {
    characters: [{ name: 'Ann' }, { name: 'Narrator' }, { name: 'Ann', age: '5' }],
  });
  // One holds 3 words and Two, which runs to the end, holds 6. Top stands above the first title
  // and is not counted.
  expect(metadata).toMatchObject({ wordCount: 9, estimatedDuration: 1 + 3 });
  // The first entry of a name wins, so the second Ann is dropped and the default narrator gives
  // way to the one passed in.
  expect(characters).toEqual([{ name: 'Ann' }, { name: 'Narrator' }]);
  expect(sourceLanguage).toEqual({ code: 'en', name: 'English' });
});

it.each([
  ['[pause] two words', 2],
  ['Война и 42', 1],
  ['a [b [c] d] e', 3],
  ['[', 0],
])('counts the words of "%s"', (words, count) => {
  // The first "]" ends the bracket even when brackets are nested, so a, d and e are counted in the
  // third case. Cyrillic letters don't match \w, which leaves only 42 in the second.
  expect(countSpokenWords(words)).toBe(count);
});
