import type { TextWords } from '../../vocabulary/text-words';
import { products } from './products';
import type { Row } from './read-rows';

/** A word that goes on in the next line, "Kate-\ngorie", unless a surname follows: "Chris-\ntophe Blaess". */
const goesOn = /^-\s{1,20}\p{Ll}+(?!\p{Ll}| {1,4}\p{Lu}\p{Ll})/u;

/** 'Debian 8 "Jessie"' */
const version = /(\p{Lu}\p{L}+) \d[\d.]{0,9} ?["„“«(]?$/u;

/** "Mark the box" */
const object = /^ (?:the|an?|your|this|all|any|each) /;

/** Whether a word that people are called by names a thing at this place, or is a verb. */
export function isThingHere(names: TextWords, { first, last }: Row): boolean {
  const { text, tokens } = names;
  const [{ start }, { end }] = [tokens[first]!, tokens[last]!];
  const behind = text.slice(end, end + 50);
  const product = version.exec(text.slice(Math.max(0, start - 40), start))?.[1];
  const before = tokens[first - 1];
  const isListed = // "Java, Ruby, PHP"
    !!before && products.has(before.word.text) && text.slice(before.end, start) === ', ' && /^[,)]/.test(behind);
  return (
    isListed ||
    products.has(product ?? '') ||
    goesOn.test(behind) ||
    (object.test(behind) && names.startsSentence(first))
  );
}
