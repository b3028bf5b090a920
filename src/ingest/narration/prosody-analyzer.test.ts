/*
 * Follows single paragraphs through the analysis: to the one label that is chosen, to the
 * measurements behind it, and on to the reading parameters derived from them. The label cases are
 * mostly near misses, such as two action words against three, and so pin down the thresholds and
 * the precedence between labels.
 */
import { expect, it } from 'vitest';
import { analyzeText, detectContextType } from './prosody-analyzer';
import { deriveProsodyParams } from './prosody-params';

it.each([
  ['Chapter 5', 'chapter-start'],
  ['## Rain', 'chapter-start'],
  ['### Rain', 'description'],
  ['* * *', 'scene-break'],
  ['-----', 'scene-break'],
  ['He went on whispering of battle, chase and danger.', 'whisper'],
  ['They ran and jumped.', 'description'],
  ['They ran, jumped and fled.', 'action'],
  ['"They ran, jumped and fled," he said.', 'dialogue'],
  ['"Careful, there is danger in the dark," he said.', 'dialogue-tense'],
  ['She thought, wondered and wished.', 'introspection'],
  ['A dark shadow by the calm, quiet lake.', 'tense'],
  ['A dark and calm lake.', 'description'],
  ['A calm, quiet lake.', 'peaceful'],
  ['An ancient, forgotten lake.', 'mysterious'],
  ['', 'description'],
])('hears "%s" as %s', (paragraph, label) => {
  expect(detectContextType(paragraph)).toBe(label);
});

it('tells layout, sentences and intensity', () => {
  // The intensity adds up from two exclamation marks (0.4), one word in capitals (0.15) and one
  // action keyword (0.1). The four leading spaces make the block quote.
  expect(analyzeText('    _Run, JOHN! They attacked!_')).toMatchObject({
    layout: { isItalic: true, isBlockQuote: true, fontSize: 'normal' },
    textual: { pacing: 'fast', intensity: expect.closeTo(0.65) },
  });
  expect(analyzeText('Is it so?').textual.sentenceType).toBe('question');
});

it('derives how to read a tense question', () => {
  // Danger and dark make the mood tense, which lifts the emotion from 0.5 to 0.7 and the speed
  // from 0.95 to 1. The question adds 0.1 to the pitch. At 70 characters the pacing is normal and
  // changes nothing.
  const params = deriveProsodyParams(
    analyzeText('Is there danger in the dark, and why does nobody in the house hear it?'),
  );
  expect(params).toEqual({
    pitchShift: 0.1,
    pitchVariation: 0.4,
    speedMultiplier: 1,
    pauseMultiplier: 1,
    emotionIntensity: 0.7,
  });
});
