import { allLocales } from '@faker-js/faker';
import { wordSet } from '../word-set';

/** Months and feasts, which stand in every letter. */
const dates = wordSet(
  'May April June August Avril Abril Julio Juli Maja Marca Noël Natale Pascua Eylül Ekim Kasım Nisan',
);

/** First names of many languages, as they are spelt: a generator of test data keeps the best list of them. */
export const firstNames: readonly string[] = Object.values(allLocales)
  .flatMap(({ person }) => Object.values(person?.first_name ?? {}))
  .flatMap((names) => names ?? [])
  .filter((name) => !dates.has(name));
