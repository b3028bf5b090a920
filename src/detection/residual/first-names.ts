import { allLocales } from '@faker-js/faker';

/** First names of many languages, as they are spelt. */
export const firstNames: ReadonlySet<string> = new Set(
  Object.values(allLocales)
    .flatMap(({ person }) => Object.values(person?.first_name ?? {}))
    .flatMap((names) => names ?? []),
);
