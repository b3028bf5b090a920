import type { EngineSpan } from '../engines/pii-engine';
import { NameForms } from '../vocabulary/name-forms';
import type { NameText } from './name-text';

/** The house and the street before it: a search that began with any capital would be slow. */
const houseBehindStreet =
  / (?=\d)(?<=(?<![\p{L}\p{M}\d])(\p{Lu}[\p{L}\p{M}-]{3,30}) )(\d{1,4}\p{L}?)(?![\p{L}\p{M}\d])/gu;

/** Finds the houses of known addresses by the streets' names in other cases: "ul. Kasztanowa 3", "przy Kasztanowej 3". */
export function* findStreetsAgain({ text, words }: NameText, addresses: readonly EngineSpan[]): Generator<EngineSpan> {
  const houses = new NameForms<string>(words.strategy);
  const numbers = new Set<string>();
  for (const { text: address } of addresses) {
    const [[, street, house] = []] = address.matchAll(houseBehindStreet);
    if (!street) continue;
    houses.add(words.fold(street), house!);
    numbers.add(house!);
  }
  for (const { 0: number, 1: street, 2: house, index } of text.matchAll(houseBehindStreet)) {
    if (!numbers.has(house!) || !houses.get(words.fold(street!)).includes(house!)) continue;
    const [start, end] = [index - street!.length, index + number.length];
    yield { start, end, text: text.slice(start, end), label: 'private_address', confidence: 0.8 };
  }
}
