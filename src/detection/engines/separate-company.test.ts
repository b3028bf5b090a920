/*
 * Runs the whole detector with the regex engine alone and checks that a person before a company
 * gets a span of their own. The last two rows are the counterpart: names that are part of the
 * company must not be split off.
 */
import { expect, it } from 'vitest';
import { PiiDetector } from '../pipeline/detector';
import { RegexEngine } from './regex-engine';

it.each([
  ['en', 'between Peter Marlowe of Brightwater Ltd. and', 'Peter Marlowe', 'Brightwater Ltd.'],
  ['en', 'Signed by Mrs Whitcombe - Harrow Glass Ltd', 'Whitcombe', 'Harrow Glass Ltd'],
  ['de', 'Es unterschrieb Ivo Petrović für Talblick Bau AG.', 'Ivo Petrović', 'Talblick Bau AG'],
  ['pl', 'Pozwany Nowicki Adam i Drewpol sp. z o.o. odpowiadają', 'Nowicki Adam', 'Drewpol sp. z o.o.'],
  ['fr', 'entre Sophie Lemaire et Batirex SARL', 'Sophie Lemaire', 'Batirex SARL'],
  ['it', 'La lettera è di Paolo Conti, Officine Meridiana S.p.A.', 'Paolo Conti', 'Officine Meridiana S.p.A.'],
  ['nl', 'tussen Femke Visser van Bloemrijk B.V.', 'Femke Visser', 'Bloemrijk B.V.'],
  ['en', 'She banks with Bank of Scotland plc.', undefined, 'Bank of Scotland plc'],
  ['en', 'Peter Jones and Partners LLP wrote it.', undefined, 'Peter Jones and Partners LLP'],
])('keeps a person hidden where the company behind is read: %s, %s', async (language, text, person, company) => {
  const { detectedSpans } = await new PiiDetector([new RegexEngine()]).detect(text, { language });
  // Takes the first span of a label, or undefined if there is none. An undefined person in a row
  // thus demands that no person is found at all.
  const textOf = (label: string) => detectedSpans.find((span) => span.label === label)?.text;
  expect([textOf('private_person'), textOf('private_org')]).toEqual([person, company]);
});
