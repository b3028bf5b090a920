/*
 * Checks which language is read from a text alone, and which further languages are found among
 * several sections.
 */
import { expect, it } from 'vitest';
import { findOtherLanguages, resolveReviewLanguage } from './review-language';

// The stored language is null in these cases, so the text decides. Undefined means that no
// language leads clearly enough.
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
])('reads "%s" as %s', (text, language) => {
  expect(resolveReviewLanguage(null, text)).toBe(language);
});

it('names the languages of single documents beside the main one, and none for a table', async () => {
  const letters = [
    'Le patient a été hospitalisé en mars pour une pneumonie, et son épouse a été informée de son état.',
    'She moved to a new flat in March, and her daughter has been visiting her there every week since then.',
    'id,name,total\n1,Jan Kowalski,20.50\n2,Maria Lopez,31.00\n3,Ana Costa,12.25',
  ];
  // French is found too, but "fr-FR" is cut to "fr" and taken out. The table stays below the
  // required lead.
  expect(await findOtherLanguages('fr-FR', letters)).toEqual(['en']);
});
