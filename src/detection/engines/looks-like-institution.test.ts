/*
 * Checks `looksLikeInstitution` with names that are public bodies in several languages and with
 * near misses.
 */
import { expect, it } from 'vitest';
import { looksLikeInstitution } from './looks-like-institution';

it.each([
  'Sąd Rejonowy w Warszawie',
  'Sądu Okręgowego Warszawa',
  'Sąd Rejonowy dla Warszawy w Nowym Sączu',
  '„Urząd Skarbowy w Łodzi”,',
  'Urząd Wojewódzki Warmińsko-Mazurskie',
  'Komendy Miejskiej Policji w Gdyni',
  'the Supreme Court of the United',
  'Amtsgericht München',
  'Amtsgericht Frankfurt am Main',
  "Tribunal d'Orléans",
  'Okresní soud v Brně',
  'Районный суд г. Москвы',
  'Міністерство юстиції',
])('%s is a public body', (name) => expect(looksLikeInstitution(name)).toBe(true));

// Three bare places are one too many, as are three places behind prepositions. A digit or a
// company form refuses at once, and '",.' is empty once trimmed.
it.each([
  'Stadt-Apotheke',
  'Amtsgericht München Berlin Hamburg',
  'Sąd Rejonowy w Gdyni we Lwowie na Pradze',
  'Sąd Rejonowy 5',
  'Policja Kowalski',
  'Gericht GmbH',
  'ООО «Суд»',
  'Budimex',
  '",.',
])('%s is none', (name) => expect(looksLikeInstitution(name)).toBe(false));
