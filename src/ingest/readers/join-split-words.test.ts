/*
 * Checks which words `joinSplitWords` joins across a line end, which it leaves split, and that its
 * time stays bounded.
 */
import { expect, it } from 'vitest';
import { joinSplitWords } from './join-split-words';

// Each row has a title, a text and the result. The line break moves behind the joined word, and
// "user-" stays split because "defined" occurs as a word.
it.each([
  ['a name', 'Jan Kowal-\nski wrote.', 'Jan Kowalski\nwrote.'],
  ['a name that stands whole elsewhere', 'Jan Kowal-\nski skis. Kowalski', 'Jan Kowalski\nskis. Kowalski'],
  ['behind a hyphen that only splits', '(Kowal‐\nski) skis', '(Kowalski)\nskis'],
  ['nothing that could be meant so', 'a user-\ndefined word is defined', 'a user-\ndefined word is defined'],
  [
    'no word with a hyphen of its own',
    'e-\nmail, Nowa-\nkowi, Nowakowi, e-mail',
    'e-\nmail, Nowakowi,\nNowakowi, e-mail',
  ],
  [
    'no address',
    'jan-\nnowak@x.pl, x.pl/jan-\nnowak, jannowak, Ko-\nwal, Kowal',
    'jan-\nnowak@x.pl, x.pl/jan-\nnowak, jannowak, Kowal,\nKowal',
  ],
  ['no double name', 'Anna Nowak-\nKowal, No-\nwak, Nowak', 'Anna Nowak-\nKowal, Nowak,\nNowak'],
  ['no heading', '## Kowal-\nski, Kowalski', '## Kowal-\nski, Kowalski'],
])('joins %s', (_, text, joined) => {
  expect(joinSplitWords(text)).toBe(joined);
});

it('takes linear time on hostile text', () => {
  // Nothing is asserted: a pattern that backtracks too much would run into the test's time limit.
  for (const piece of ['a', 'a-', 'a-\n', '-', ' ']) joinSplitWords(piece.repeat(1_000_000 / piece.length));
});
