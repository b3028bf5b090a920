/*
 * Checks that the word lists, with the roles of legal mode added, leave each listed Slavic surname
 * able to be a name.
 */
import { expect, it } from 'vitest';
import { slavicSurnames } from '../profiles/names/surnames-slavic';
import { ensureStrategiesLoaded } from '../profiles/registry';
import { wordDescriber } from './describe-word';

it.each(Object.entries(slavicSurnames))('takes no surname for an ordinary word (%s)', async (language, surnames) => {
  // wordDescriber asks for the echo strategy at once, so loading has to come first.
  await ensureStrategiesLoaded();
  const describe = wordDescriber(language, 'legal');
  // Comparing the list itself makes a failure show which surnames were lost.
  expect([...surnames].filter((surname) => !describe(surname).mayBeName)).toEqual([]);
});
