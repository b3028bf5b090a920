import { firstNames } from '../profiles/names/first-names';
import { wordSet } from '../word-set';
import { men, menAndWomen, women } from './names-of-locales';

/** Months and feasts, which stand in every letter, and words of forms and programs. */
const ordinary = wordSet(`
  May April June August Avril Abril Julio Juli Maja Marca Noël Natale Pascua Eylül Ekim Kasım Nisan Name Server Valid Kalender Per
  Unique Aura
`);

export type Gender = 'man' | 'woman';

const ofMen = new Set(men);
const ofWomen = new Set(women);

/** "Gerlinde", "Waltraud", "Ernestine" */
const womansEnding = /(?:linde|traude?|trude?|hilde?|gard|gunde?|burga|ine|ette)$/;

/** Whether men or women are called so, or undefined where it is both or nobody knows. */
export function genderOfFirstName(name: string): Gender | undefined {
  if (ofMen.has(name) === ofWomen.has(name)) return !ofMen.has(name) && womansEnding.test(name) ? 'woman' : undefined;
  return ofMen.has(name) ? 'man' : 'woman';
}

const known = [...men, ...women, ...menAndWomen].filter((name) => /^\p{Lu}/u.test(name) && !ordinary.has(name));

/**
 * What people are called by their first name somewhere. Among them are places and ordinary words, "Milano" and "Pink", so
 * this is a sign beside others. `firstNames` are sure without any.
 */
export const possibleFirstNames: ReadonlySet<string> = new Set([...firstNames, ...known]);
