/*
 * Checks that stripping removes the program's own tags and heading marks, leaves a document's own
 * brackets alone, and stays quick on long repetitive texts.
 */
import { expect, it } from 'vitest';
import { guardOwnBrackets, stripNarrationTags } from './narration-tags';
import { cpuTimeOf } from './testing/cpu-time';

it.each([
  ['tags, speakers and heading marks', '## One\n\n\n\n[dialogue] [speaker:Ann]Good  morning.', 'One\n\nGood morning.'],
  ['both ends of paired tags', 'a [italic]fine[/italic] [bold]day[/bold]', 'a fine day'],
  ['title and author', '[TITLE PAGE]\n[title: The Sea][author: A. Writer]\nText', 'Text'],
  ['no other brackets, and letter case counts', 'see [note], [1] and [Dialogue]', 'see [note], [1] and [Dialogue]'],
  ['no tag that is never closed', 'one [title: a] [title: two [speaker:', 'one [title: two [speaker:'],
  ['nothing from an empty text', '', ''],
])('strips %s', (_, stored, plain) => {
  expect(stripNarrationTags(stored)).toBe(plain);
});

it.each([
  'delivers [description] to the Buyer, see [quote]',
  'as [bold]marked[/bold], by [author: A. Writer] [speaker:Ann] [pause]',
  'see [note], [1] and a[title:',
])('leaves a document its own brackets: "%s"', (text) => {
  // Guards first and adds the real tag afterwards, the order that guardOwnBrackets asks for. The
  // tag must go, while the guarded brackets come back without their hidden sign.
  expect(stripNarrationTags(`[chapter-start] ${guardOwnBrackets(text)}`)).toBe(text);
});

it.each([' ', '\t\n', ' \n', '#', '# ', '\n# ', '[', '[title:', '[/', '[title:]', '\n\n\n'])(
  'takes linear time on "%s" again and again',
  async (piece) => {
    // The letters at both ends keep trim() from removing the blank pieces, so the patterns have to
    // deal with all of them.
    const text = `a${piece.repeat(400_000 / piece.length)}b`;
    expect(await cpuTimeOf(() => stripNarrationTags(text))).toBeLessThan(1000);
  },
);
