import type { EchoStrategy } from '../../profiles/echo-strategy';
import { NameForms } from '../../vocabulary/name-forms';
import { nameWordsOf } from '../../vocabulary/name-words';
import { products } from '../../vocabulary/products';
import { sentenceWords } from './sentence-words';

type Test = (word: string) => boolean;

const tests = new Map<EchoStrategy, Test>();

/** A test for capitalised words that are no people, in any of their forms. It passes nothing where a language lists none. */
export function otherWordTest(strategy: EchoStrategy): Test {
  const known = tests.get(strategy);
  if (known) return known;
  const words = sentenceWords[strategy.language];
  const { fold } = nameWordsOf(strategy);
  const forms = new NameForms<true>(strategy);
  for (const word of words ? [...words.others, ...products] : []) forms.add(fold(word), true);
  const test = (word: string) => forms.has(fold(word.split('-')[0]!)) || !!words?.ordinary?.test(fold(word)); // "Krakowa-Śródmieścia"
  tests.set(strategy, test);
  return test;
}
