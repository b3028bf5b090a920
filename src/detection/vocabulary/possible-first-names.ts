import { allLocales } from '@faker-js/faker';
import { firstNames } from '../profiles/names/first-names';
import { wordSet } from '../word-set';

/** Months and feasts, which stand in every letter, and words of forms and programs. */
const ordinary = wordSet(`
  May April June August Avril Abril Julio Juli Maja Marca Noël Natale Pascua Eylül Ekim Kasım Nisan Name Server Valid Kalender Per
  Unique Aura
`);

export type Gender = 'man' | 'woman';

const namesOf = (gender: 'male' | 'female') =>
  new Set(Object.values(allLocales).flatMap(({ person }) => person?.first_name?.[gender] ?? []));
const men = namesOf('male');
const women = namesOf('female');

/** "Gerlinde", "Waltraud", "Ernestine" */
const womansEnding = /(?:linde|traude?|trude?|hilde?|gard|gunde?|burga|ine|ette)$/;

/** Whether men or women are called so, or undefined where it is both or nobody knows. */
export function genderOfFirstName(name: string): Gender | undefined {
  if (men.has(name) === women.has(name)) return !men.has(name) && womansEnding.test(name) ? 'woman' : undefined;
  return men.has(name) ? 'man' : 'woman';
}

const known = Object.values(allLocales)
  .flatMap(({ person }) => Object.values(person?.first_name ?? {}))
  .flatMap((names) => names ?? [])
  .filter((name) => /^\p{Lu}/u.test(name) && !ordinary.has(name));

/**
 * What people are called by their first name somewhere, as a generator of test data knows it. Among them are places and
 * ordinary words, "Milano" and "Pink", so this is a sign beside others. `firstNames` are sure without any.
 */
export const possibleFirstNames: ReadonlySet<string> = new Set([...firstNames, ...known]);
