/*
 * Checks each way to a verdict: marker, look, few words, or none of these.
 */
import { expect, it } from 'vitest';
import { detectTitlePage } from './title-page-detector';

const words = (count: number) => 'word '.repeat(count);

// The word counts aim at the limits of 30 and 15. The "by" row has 25 words and no author, since
// "hand" lacks a capital; "few words" has 12 once the note and the hashes are gone.
it.each([
  [
    'a marker, whatever the length',
    `Front\n [Title Page]\n[title: The Sea]\n[AUTHOR: A. Writer]\n${words(200)}`,
    { isTitlePage: true, title: 'The Sea', author: 'A. Writer' },
  ],
  [
    'capitals',
    `THE OLD HOUSE\nby Jane Doe\n${words(14)}`,
    { isTitlePage: true, title: 'THE OLD HOUSE', author: 'Jane Doe' },
  ],
  [
    'a line with "by"',
    `The House\n${words(20)}\nWritten by hand`,
    { isTitlePage: true, title: 'The House', author: undefined },
  ],
  ['few words', `[note] ## The House\n${words(10)}`, { isTitlePage: true, title: 'The House' }],
  ['nothing', words(25), { isTitlePage: false, confidence: 'high' }],
  ['nothing, with capitals in much text', `THE OLD HOUSE\n${words(78)}`, { isTitlePage: false, confidence: 'high' }],
])('tells a title page by %s', (_, text, result) => {
  expect(detectTitlePage(text)).toMatchObject(result);
});
