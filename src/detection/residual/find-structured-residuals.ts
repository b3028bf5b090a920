import { findBirthDates } from './find-birth-dates';
import { findCaseNumbers, findLongNumbers, findMixedCodes, findNumbersByForm } from './find-identifiers';
import { findEmails, findLinks } from './find-net-addresses';
import { findLabelledPhones, findPhoneShapes } from './find-phones';
import { findStreets } from './find-streets';
import type { ResidualFind } from './residual-find';

/** In the order in which they claim text: a number that is a telephone number is no long number any more. */
const finders: readonly ((text: string, language: string) => Iterable<ResidualFind>)[] = [
  findEmails,
  findLinks,
  findBirthDates,
  findStreets,
  findCaseNumbers,
  findNumbersByForm,
  findPhoneShapes,
  findLabelledPhones,
  findLongNumbers,
  findMixedCodes,
];

/** Finds what has a form of its own: addresses, numbers and dates of birth. The text must be plain. */
export function* findStructuredResiduals(text: string, language: string): Generator<ResidualFind> {
  for (const finder of finders) yield* finder(text, language);
}
