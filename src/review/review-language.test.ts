/*
 * Tests when a text is long and clear enough to be given a language. The last sentence of the
 * table's first half has 19 characters, one below the minimum; the later ones are long enough but
 * have too small a lead.
 */
import { expect, it } from 'vitest';
import { findOtherLanguages, resolveReviewLanguage } from './review-language';

it.each([
  ['Szanowny Panie, przesyłam umowę.', 'pl'],
  ['She moved to a new flat in March.', 'en'],
  ['Пан Шевченко живе у Києві.', 'uk'],
  ['اسم المستأجر أحمد العلي من دمشق', 'ar'],
  ['שם השוכר הוא דוד לוי מחיפה', 'he'],
  ['Only 19 letters so.', undefined],
  ['+48 601 202 303, 44051401359', undefined],
  // Too little to go by, and the likeliest guess is wrong.
  ['PESEL 44051401359, Jan Kowalski', undefined],
  ['Password reset for user admin', undefined],
  ['Faktura dla Anny Nowak, Krakow', undefined],
])('reads "%s" as %s', async (text, language) => {
  expect((await resolveReviewLanguage(null, text)).language).toBe(language);
});

it('names the languages of single documents, beside that of the first', async () => {
  // French is found but removed, as "fr-FR" is reduced to "fr"; the IBAN line, with 16 characters,
  // is too short.
  const letters = ['Le patient a été hospitalisé en mars.', 'She moved to a new flat in March.', 'IBAN 44051401359'];
  expect(await findOtherLanguages('fr-FR', letters)).toEqual(['en']);
});
