import { expect, it } from 'vitest';
import { stripNarrationTags } from './narration-tags';

it.each([
  ['tags, speakers and heading marks', '## One\n\n\n\n[dialogue] [speaker:Ann]Good  morning.', 'One\n\nGood morning.'],
  ['both ends of paired tags', 'a [italic]fine[/italic] [bold]day[/bold]', 'a fine day'],
  ['title and author', '[TITLE PAGE]\n[title: The Sea][author: A. Writer]\nText', 'Text'],
  ['no other brackets, and letter case counts', 'see [note], [1] and [Dialogue]', 'see [note], [1] and [Dialogue]'],
  ['nothing from an empty text', '', ''],
])('strips %s', (_, stored, plain) => {
  expect(stripNarrationTags(stored)).toBe(plain);
});

it('takes linear time on a long run of blanks', () => {
  expect(stripNarrationTags(`a${' '.repeat(1_000_000)}b`)).toBe('a b');
});
