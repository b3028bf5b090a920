/*
 * Compares marked text with the exact markup expected, first for whole chapters and then for
 * quotations alone. The last two tests cover what must hold for any input: the tags can be
 * stripped again without losing a word, and the running time stays in proportion to the length.
 */
import { expect, it } from 'vitest';
import { stripNarrationTags } from '../../shared/narration-tags';
import { enrichDialogue, markNarration } from './mark-narration';

/**
 * Nothing stands out in this sentence, so it gets no context tag.
 */
const calm = 'The table stands by the window.';
/**
 * Three action words, just enough for the [action] tag.
 */
const fight = 'They fought, fled and jumped.';

it.each([
  ['paragraphs', `${calm}\n\n\n\n${calm}`, `[chapter-start] ${calm}\n[pause]\n${calm}`],
  ['paragraphs that begin in bold', `${calm}\n\n[bold]So[/bold]`, `[chapter-start] ${calm}\n[pause]\n[bold]So[/bold]`],
  ['marks at the start', ` [pause][scene-break]\n${calm}`, `[chapter-start] ${calm}`],
  ['what stands out', `${calm}\n\n${fight}`, `[chapter-start] ${calm}\n[pause]\n[action] ${fight}`],
  ['what says so already', `${calm}\n\n[dialogue] ${fight}`, `[chapter-start] ${calm}\n[dialogue] ${fight}`],
  ['speech', '"Run!" she shouted', '[chapter-start]\n[angry]"Run!" she shouted'],
  ['brackets of the author', 'm[0][1], see [1]\n[2]  Smith', '[chapter-start] m[0][1], see [1]\n[2]  Smith'],
])('marks %s', (_, text, marked) => {
  expect(markNarration(text, 'chatterbox')).toBe(marked);
});

it.each([
  ['"Hush" , she whispered', '[neutral]"Hush" , she whispered'],
  ['"No," he said sadly.', '[sad]"No," he said sadly.'],
  ['"Why?" he asked', '"Why?" he asked'],
  ['[happy] "No," he cried', '[happy] "No," he cried'],
])('marks the speech %s', (text, marked) => {
  expect(enrichDialogue(text, 'chatterbox')).toBe(marked);
});

it('comes off again and leaves every word', () => {
  const text = `${calm}\n\n"Go!" he screamed\n\n${fight}\n\n***\n\nShe spoke softly.\n\n[1] Note`;
  for (const provider of ['chatterbox', 'gemini-tts'] as const) {
    // Marking drops blank lines, so line breaks are brought back to pairs before comparing. The
    // two providers write different words for the same emotion, and both must come off again.
    expect(stripNarrationTags(markNarration(text, provider)).replace(/\n+/g, '\n\n')).toBe(text);
  }
});

it('takes linear time on hostile text', () => {
  // Nothing is asserted here. A pattern that backtracks over a long run of one character would
  // show by exceeding the test runner's time limit.
  for (const letter of ['a', ' ', '[', '"', '#', '\n']) markNarration(letter.repeat(1_000_000), 'chatterbox');
});
