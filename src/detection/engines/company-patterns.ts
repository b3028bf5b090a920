import { and } from '../vocabulary/and';
import { wordEnd, wordStart } from './compile-rules';
import {
  ambiguousLegalForms,
  beforeCompanies,
  cyrillicLegalForms,
  familyOfFirm,
  legalForms,
} from './rules/legal-forms';
import { endingIn } from './rules/look-back';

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
const anyForm = formsSource([...legalForms, ...Object.values(ambiguousLegalForms).flat()]);
/** "Reed Ltd and Hale Ltd", "Reed Ltd, Hale Ltd": a company ends with its form. */
const formBeforeNext = `(?:${anyForm})(?:,?\\s(?:${and}|&(?!\\s?Co))\\s|,\\s)`;
const notBefore = `(?!(?:${formsSource(beforeCompanies)})\\s|${formBeforeNext})`;
const quoted = (word: string) =>
  `${notBefore}["„“”«'’]?${word}[\\p{L}\\p{M}\\p{N}&'’./+-]{0,40}(?<!\\p{L}{5}\\.)["“”»'’]?`;
const firstWord = quoted('(?:\\p{Lu}|\\d{1,3}[\\p{L}&])');
const nextWord = quoted('[\\p{Lu}\\d]');
const nameWith = (comma: string) =>
  `(?<![\\p{L}\\p{M}\\p{N}_.@/-])${firstWord}(?:${comma}[ \\t](?:${joining}[ \\t]){0,2}${nextWord}){0,6}`;

/** What stands between a person and the company behind: "Peter Marlowe of Brightwater Ltd", "Anna Nowak, Budmax S.A." */
export const beforeOwnName = new RegExp(
  `^(?:,?[ \\t]${joining}|,)[ \\t](?:${joining}[ \\t])?(?=["„“«'’]?[\\p{Lu}\\d])(?!(?:${formsSource([...familyOfFirm, 'Co'])}|${anyForm})${wordEnd})`,
  'u',
);

/** A company: up to seven words of its name, then one of the forms. */
export const companySource = (forms: readonly string[], comma = ',?'): string =>
  endingIn(`${nameWith(comma)}${comma}`, `[ \\t](?:${formsSource(forms)})(?!-\\d)`);

/** A second form may follow, as in "GmbH & Co. KG". */
const formOrTwo = `(?:${anyForm})(?:\\s?(?:&\\s?Co\\.?\\s?)?(?:${anyForm}))?`;

/** Tells a company by its legal form. */
export const companyLegalFormPattern = new RegExp(`${wordStart}${formOrTwo}${wordEnd}`, 'u');
export const legalFormAtEnd = new RegExp(`,?\\s+${formOrTwo}$`, 'u');

/** A Cyrillic legal form with the company's name behind it, in quotation marks or as capitalised words. */
export const cyrillicCompanySource =
  `(?=[А-я])(?:${formsSource(cyrillicLegalForms)})(?:\\s{1,3}|(?=[«"„“]))` +
  `(?:[«"„“][^«»"„“”\\n]{1,80}[»"”“]|\\p{Lu}[\\p{L}\\p{M}\\p{N}'’-]{0,40}(?:[ \\t]\\p{Lu}[\\p{L}\\p{M}\\p{N}.'’-]{0,40}){0,3})`;

export const cyrillicCompanyPattern = new RegExp(wordStart + cyrillicCompanySource, 'u');
export const legalFormBefore = new RegExp(
  `^(?:${formsSource([...cyrillicLegalForms, 'SARL', 'SAS', 'SASU', 'EURL', 'SCI'])})\\s+`,
  'u',
);
