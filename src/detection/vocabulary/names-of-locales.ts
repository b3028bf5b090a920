import { allLocales } from '@faker-js/faker';

const namesOf = (gender: 'male' | 'female' | 'generic'): readonly string[] => [
  ...new Set(Object.values(allLocales).flatMap(({ person }) => person?.first_name?.[gender] ?? [])),
];

/*
 * What people are called by their first name somewhere, as a generator of test data knows it. The build holds these lists
 * in place of this file (tools/build-lists.mjs): loading all that the generator knows takes long.
 */
export const men = namesOf('male');
export const women = namesOf('female');
export const menAndWomen = namesOf('generic');
