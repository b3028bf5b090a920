/*
 * Checks the search for masked values that still stand readable elsewhere in a text. Table rows
 * mark their spans inline as {label:value}; readMarkedText yields the source and the offsets, and
 * every span of a row gets that row's detector. The last test builds its spans by hand, since it
 * needs differing decisions.
 */
import { expect, it } from 'vitest';
import { findReadableValues } from './find-readable-values';
import { readMarkedText } from './testing/marked-text';

it.each<[why: string, marked: string, detectedBy: string, readable: string]>([
  ['a name in any case', '{private_person:Ewa Kos} EWA KOS, ewa kos', 'zef', 'Ewa Kos 2'],
  ['a single name with a capital', '{private_person:Long} took long. Long left', 'zef', 'Long 1'],
  ['no single name that rules have looked for', 'Frau {private_person:Richter}, der Richter', 'title-rule', ''],
  ['no account that every machine has', 'user={private_username:git}, git pull', 'presidio', ''],
  ['an account that the user marked', 'user={private_username:tom}, ask tom', 'manual', 'tom 1'],
  [
    'the longest of several values',
    '{private_person:Ewa Kos} {private_person:Kos}: Ewa Kos, Kos',
    'manual',
    'Ewa Kos 1, Kos 1',
  ],
  ['a company as it is written', '{private_org:Zorza S.A.} zorza s.a. Zorza\nS.A.', 'presidio', 'Zorza S.A. 1'],
  ['a name that goes on in the next comment', '{private_person:Ewa Kos}\n# by Ewa\n# Kos', 'zef', 'Ewa Kos 1'],
  ['a value with a sign, at the beginning of a line too', 'a {secret:#x7Kq} b\n#x7Kq', 'presidio', '#x7Kq 1'],
  ['nothing that is too short', '{private_id:12} 12', 'manual', ''],
])('finds %s', (_, marked, detectedBy, readable) => {
  const { source, mask } = readMarkedText(marked);
  const spans = mask.map(({ start, end, label }) => ({
    start,
    end,
    label,
    text: source.slice(start, end),
    decision: 'pending' as const,
    detectedBy: [detectedBy],
  }));
  // Only places outside the spans count: "Ewa Kos 2" stands for EWA KOS and ewa kos, not the
  // marked name. The Kos within a found Ewa Kos is not counted again for Kos.
  expect(
    findReadableValues(source, spans)
      .map(({ text, places }) => `${text} ${places.length}`)
      .join(', '),
  ).toBe(readable);
});

it('leaves places alone that the user keeps in clear', () => {
  const span = { start: 0, end: 3, text: 'Ewa', label: 'private_person', detectedBy: ['zef'] } as const;
  // Covers the second Ewa, the only other place, so its rejection leaves nothing to report.
  const kept = { ...span, start: 4, end: 7, decision: 'rejected' } as const;
  expect(findReadableValues('Ewa Ewa', [{ ...span, decision: 'accepted' }, kept])).toEqual([]);
});
