import type { EngineSpan } from '../engines/pii-engine';
import { NameForms } from '../vocabulary/name-forms';
import type { NameText } from './name-text';

const streetAndHouse = /(?<![\p{L}\p{M}\d])(\p{Lu}[\p{L}\p{M}-]{3,30}) (\d{1,4}\p{L}?)(?![\p{L}\p{M}\d])/gu;

/** Finds the houses of known addresses by the streets' names in other cases: "ul. Kasztanowa 3", "przy Kasztanowej 3". */
export function* findStreetsAgain({ text, words }: NameText, addresses: readonly EngineSpan[]): Generator<EngineSpan> {
  const houses = new NameForms<string>(words.strategy);
  const numbers = new Set<string>();
  for (const { text: address } of addresses) {
    const [[, street, house] = []] = address.matchAll(streetAndHouse);
    if (!street) continue;
    houses.add(words.fold(street), house!);
    numbers.add(house!);
  }
  for (const { 0: place, 1: street, 2: house, index } of text.matchAll(streetAndHouse))
    if (numbers.has(house!) && houses.get(words.fold(street!)).includes(house!))
      yield { start: index, end: index + place.length, text: place, label: 'private_address', confidence: 0.8 };
}
