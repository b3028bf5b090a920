/*
 * Runs findTitlePersons over short sentences in many languages and compares the names it returns,
 * in text order. The table passes no occupied ranges, so every match comes back; the last test
 * passes one to see a match counted as skipped.
 */
import { expect, it } from 'vitest';
import { findTitlePersons } from './title-persons';

const names = (language: string, text: string) =>
  findTitlePersons({ text, plain: text }, [], language).spans.map((span) => {
    // The start is worked out backwards from the end of the match, so this proves that the offsets
    // cut exactly the reported name out of the text.
    expect(text.slice(span.start, span.end)).toBe(span.text);
    return span.text;
  });

// Empty lists guard against false finds: "pan\nKowalski" fails because only blanks, not a line
// break, may part title and name. In "C-p. Przenosi" the hyphen follows a lone letter, which bars
// "p." as a title.
it.each([
  [
    'pl',
    'Zeznaje świadek Jan Maria Rokita oraz dr hab. Anna Nowak-Kowalska.',
    ['Jan Maria Rokita', 'Anna Nowak-Kowalska'],
  ],
  ['pl', 'Pan przyszedł, a pan\nKowalski nie.', []],
  ['en', "It was Mr. O'Neill who met 'Judge Dredd' and HHJ Wainscott.", ["O'Neill", 'Dredd', 'Wainscott']],
  ['de', 'Herr Prof. Dr. Müller und Frau Özdemir-Groß kamen.', ['Müller', 'Özdemir-Groß']],
  ['de', 'Frau Dipl.-Psych. Ringwald und Herr Dipl.-Wirt.-Ing. (FH) Oberkofler', ['Ringwald', 'Oberkofler']],
  ['cs', 'Vážený pane Černý, paní Řezníčková přišla.', ['Černý', 'Řezníčková']],
  ['de', 'Herr Kollege, Frau Präsidentin Lang, Herr Dr. med. Frey, Herr Richter', ['Lang', 'Frey', 'Richter']],
  ['pl', 'Panie Mecenasie, proszę spytać Panią Prezes Kowal.', ['Kowal']],
  ['pt', 'Exmo. Senhor Diretor, a Dra. Ana de Sousa vem.', ['Ana de Sousa']],
  ['nl', 'Geachte heer van den Berg en mevrouw W.J. de Wit', ['van den Berg', 'W.J. de Wit']],
  ['uk', 'суддя вирішив, що пані Ірина Єрмоленко права', ['Ірина Єрмоленко']],
  ['ru', 'господин де Лакруа', ['де Лакруа']],
  ['en', 'He swore it before a notary. Both left with Dr. Hale.', ['Hale']],
  ['sv', 'Han träffade Dr. Öberg och pan Tadeusz.', ['Öberg', 'Tadeusz']],
  ['es', 'Habla el Sr. de los Ríos.', ['de los Ríos']],
  ['it', 'il dott. della Valle', ['della Valle']],
  ['pt', 'Falei com seu Zeca sobre o seu Sistema.', ['Zeca']],
  ['en', '#PV #SN Attr', []],
  ['pl', 'C-p. Przenosi wybór, p. Kowal nie.', ['Kowal']],
  ['es', 'C. Licencia\nD. Índice de instrucciones', []],
  ['es', 'Han venido Mr. Smith y la Sra. Ibáñez', ['Ibáñez']],
])('%s: %s', (language, text, expected) => expect(names(language, text)).toEqual(expected));

it('counts the names that are known already', () => {
  const text = 'Mr. Smith and Mr. Jones';
  // Smith stands at 4 to 9, so the range 8 to 12 shares just its last letter; a partial overlap is
  // enough to skip a name.
  const { spans, stats } = findTitlePersons({ text, plain: text }, [{ start: 8, end: 12 }], 'en');
  expect([spans.length, stats]).toEqual([1, { found: 1, skipped: 1 }]);
});
