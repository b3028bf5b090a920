import { allLocales } from '@faker-js/faker';

/** The surnames of a language that a generator of test data knows. Ordinary words are among them: "Koch". */
export const possibleSurnamesIn = (language: string): readonly string[] =>
  Object.entries(allLocales)
    .filter(([locale]) => locale.split('_')[0] === language)
    .flatMap(([, { person }]) => Object.values(person?.last_name ?? {}))
    .flatMap((names) => names ?? []);
