import { wordEnd, wordStart } from './compile-rules';
import { ambiguousLegalForms, beforeCompanies, cyrillicLegalForms, legalForms } from './rules/legal-forms';

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
const capitalised = (text: string) => text[0]!.toUpperCase() + text.slice(1);

/** One pattern source for all the forms, longest first, in the ways they are written. */
function formsSource(forms: readonly string[]): string {
  const written = forms.flatMap((form) => [form, capitalised(form), form.toUpperCase()]);
  return [...new Set(written)]
    .sort((a, b) => b.length - a.length)
    .map((form) =>
      escaped(form)
        .replace(/\\\. ?(?=.)/g, '\\.\\s?')
        .replace(/(?<!\?) /g, '\\s+')
        .replaceAll('ó', '[oó]'),
    )
    .join('|');
}

const joining =
  '(?:i|and|und|et|y|e|de|del|della|di|da|do|dos|des|du|van|für|for|of|the|w|we|z|ze|na|dla|pod|a|ve|&|\\+|[-–])';
const notBefore = `(?!(?:${formsSource(beforeCompanies)})\\s)`;
const quoted = (word: string) =>
  `${notBefore}["„“”«'’]?${word}[\\p{L}\\p{M}\\p{N}&'’./+-]{0,40}(?<!\\p{L}{5}\\.)["“”»'’]?`;
const firstWord = quoted('(?:\\p{Lu}|\\d{1,3}[\\p{L}&])');
const nextWord = quoted('[\\p{Lu}\\d]');
const name = `(?<![\\p{L}\\p{M}\\p{N}_.@/-])${firstWord}(?:,?[ \\t](?:${joining}[ \\t]){0,2}${nextWord}){0,6}`;

/** A company: up to seven words of its name, then one of the forms. */
export function companySource(forms: readonly string[]): string {
  const form = `(?:${formsSource(forms)})`;
  return `[ \\t]${form}(?<=(?<value>${name},?[ \\t]${form}))`;
}

const anyForm = formsSource([...legalForms, ...Object.values(ambiguousLegalForms).flat()]);

/** Tells a company by its legal form. A second form may follow, as in "GmbH & Co. KG". */
export const companyLegalFormPattern = new RegExp(
  `${wordStart}(?:${anyForm})(?:\\s?(?:&\\s?Co\\.?\\s?)?(?:${anyForm}))?${wordEnd}`,
  'u',
);

/** A Cyrillic legal form with the company's name behind it, in quotation marks or as capitalised words. */
export const cyrillicCompanySource =
  `(?=[А-я])(?:${formsSource(cyrillicLegalForms)})(?:\\s{1,3}|(?=[«"„“]))` +
  `(?:[«"„“][^«»"„“”\\n]{1,80}[»"”“]|\\p{Lu}[\\p{L}\\p{M}\\p{N}'’-]{0,40}(?:[ \\t]\\p{Lu}[\\p{L}\\p{M}\\p{N}.'’-]{0,40}){0,3})`;

export const cyrillicCompanyPattern = new RegExp(wordStart + cyrillicCompanySource, 'u');
