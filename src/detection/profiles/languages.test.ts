/*
 * Runs the language profiles through the real echo pipeline and checks which later words count as
 * the same name. A table holds, per language, a full name, forms that must be found and lookalikes
 * that must not. Each row becomes one test: the name is passed in as an already detected span, and
 * a candidate word after it must or must not yield a new span. Further tests tie the table to the
 * registered languages, check how language codes resolve, and check that folding keeps offsets.
 */
import { beforeAll, expect, it } from 'vitest';
import { identifiedLanguages } from '../../shared/language-codes';
import { runEcho } from '../pipeline/echo';
import { NameText } from '../pipeline/name-text';
import { allLanguages } from './all-languages';
import { foldEchoText } from './fold-echo-text';
import { ensureStrategiesLoaded, getEchoStrategy } from './registry';

// Strategies have to be loaded before getEchoStrategy or runEcho asks for one, so this runs ahead
// of every test here.
beforeAll(ensureStrategiesLoaded);

/** A name, its other forms as they stand in texts, and ordinary words that look like it. */
const cases: [language: string, name: string, forms: string[], others: string[]][] = [
  ['pl', 'Marta Wiśniewska', ['Wiśniewskiej', 'Wiśniewską', 'Wisniewskich'], ['martwić', 'wiśnia']],
  ['en', 'Emily Carter', ['Carter', 'Carters', 'EMILY'], ['cart', 'carterpillar']],
  ['de', 'Jürgen Schröder', ['Schröders', 'Jürgens', 'Schroder'], ['Schrott', 'Jugend']],
  ['es', 'Lucía Fernández', ['Fernandez', 'LUCÍA', 'Lucía'], ['lucir', 'fernandino']],
  ['fr', 'Élodie Lefèvre', ['Lefèvre', 'ELODIE', 'Lefevre'], ['mélodie', 'lèvre']],
  ['it', 'Giulia Ferrara', ['Ferrara', 'GIULIA', 'Giulia'], ['ferro', 'giulivo']],
  ['nl', 'Sanne Janssen', ['Janssens', 'Sannes', 'JANSSEN'], ['janboel', 'sanering']],
  ['pt', 'João Ferreira', ['Ferreira', 'Joao', 'JOÃO'], ['joaninha', 'ferro']],
  ['ru', 'Андрей Достоевский', ['Достоевского', 'Андрея', 'Достоевская'], ['достоинство', 'андроид']],
  ['sk', 'Pavol Horváth', ['Horváthovi', 'Pavla', 'Horváthová'], ['pavúk', 'hora']],
  ['cs', 'Pavel Dvořák', ['Dvořákovi', 'Pavla', 'Dvořáková'], ['pavilon', 'dvorana']],
  ['tr', 'Mehmet Yılmaz', ["Yılmaz'ın", 'Mehmet’e', 'Yilmazlar'], ['yılan', 'mehter']],
  ['uk', 'Сергій Коваленко', ['Коваленка', 'Сергія', 'Коваленком'], ['кований', 'сергеант']],
  ['ar', 'خالد منصور', ['منصور', 'خالد', 'ومنصور'], ['نصر', 'خلود']],
  ['he', 'יוסף אברהמי', ['אברהמי', 'ליוסף', 'ואברהמי'], ['אבריק', 'יוסיף']],
  ['ja', '佐藤健一', ['佐藤さん', '佐藤健一', '佐藤'], ['砂糖', '健康']],
  ['ko', '김민준', ['김민준은', '김민준에게', '김민준'], ['김치', '민주']],
  ['zh', '欧阳娜娜', ['欧阳女士', '欧阳娜娜', '欧阳'], ['欧洲', '太阳']],
];

it.each(cases)('%s: %s is known in its other forms', (language, name, forms, others) => {
  // The offsets fit the text built below, where the name stands first, so the span covers 0 to
  // name.length.
  const source = {
    engineId: 'zef',
    span: { start: 0, end: name.length, text: name, label: 'private_person' as const, confidence: 1 },
  };
  const settings = { enabled: true, requireAgreement: false };
  // Lookalikes must give an empty list although the source span is passed in, so the spans
  // returned hold only the additional finds.
  const isFound = (word: string) =>
    runEcho(new NameText(`${name}. ${word}`, language), [source], settings).spans.length > 0;
  // Filtering keeps the order, so one comparison catches both a missed form and a lookalike
  // wrongly found, and the failure shows which word it was.
  expect([...forms, ...others].filter(isFound)).toEqual(forms);
});

it('has a case for each language, which texts are tested for, and English rules for all others', () => {
  const languages = allLanguages.map(({ language }) => language).sort();
  // Sorted lists are compared whole, so a new language without a row fails, and so does a second
  // row for the same one.
  expect(cases.map(([language]) => language).sort()).toEqual(languages);
  expect(Object.values(identifiedLanguages).sort()).toEqual(languages);
  // A region suffix is ignored when only the base language has a profile.
  expect(getEchoStrategy('pt-BR').language).toBe('pt');
  expect(getEchoStrategy('tlh').language).toBe('en');
});

// Folded text must line up with the original index by index: İ has to become a single i, although
// plain lowercasing gives i plus a combining dot. The Japanese row must come back unchanged,
// including a letter that takes two UTF-16 units.
it.each([
  ['pl', 'ŁÓDŹ, Gdańsk', 'lodz, gdansk'],
  ['tr', 'İSTANBUL, ılık', 'istanbul, ilik'],
  ['ru', 'Ёлкин, Йошкар', 'елкин, йошкар'],
  ['ja', '𝐀がé', '𝐀がé'],
])('%s: folds %s without moving an offset', (language, text, folded) => {
  expect(foldEchoText(text, getEchoStrategy(language))).toBe(folded);
});
