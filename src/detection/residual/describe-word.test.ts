/*
 * Runs each listed Slavic surname through its language's describer in legal mode; a failure shows
 * the surnames that word lists, endings or form rule out as names.
 */
import { expect, it } from 'vitest';
import { ensureStrategiesLoaded, getEchoStrategy } from '../profiles/registry';
import { slavicSurnames } from '../profiles/slavic-surnames';
import { wordDescriber } from './describe-word';

it.each(Object.entries(slavicSurnames))('takes no surname for an ordinary word (%s)', async (language, surnames) => {
  await ensureStrategiesLoaded();
  const describe = wordDescriber(language, 'legal', getEchoStrategy(language));
  expect([...surnames].filter((surname) => !describe(surname).mayBeName)).toEqual([]);
});
