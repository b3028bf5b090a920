import { companyLegalFormPattern } from '../engines/company-patterns';
import type { MergedSpan } from './merge-spans';

/** The words of a company's name, whatever their capitals and signs: "S.A." is "sa". */
const wordsOf = (name: string): string =>
  name
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}\s]/gu, '')
    .replace(/\blimited\b/, 'ltd')
    .replace(/\s+/g, ' ')
    .trim();

/**
 * Gives all spellings of a company's name one owner, as `unitePersons` does: "NORTHWIND FREIGHT LTD" goes with "Northwind
 * Freight Ltd", and so does "Northwind", unless another company's name begins like this too.
 */
export function uniteCompanies(spans: readonly MergedSpan[]): MergedSpan[] {
  const isName = ({ label, mergeTail }: MergedSpan) => label === 'private_org' && !mergeTail;
  const names = new Map<string, string>();
  for (const { text } of spans.filter((span) => isName(span) && !span.propagatedFrom)) {
    const words = wordsOf(text);
    const known = names.get(words);
    if (!known || !/\p{Ll}/u.test(known)) names.set(words, text);
  }
  /** The only name that begins so, or undefined. */
  const beginnings = new Map<string, string | undefined>();
  for (const [words, name] of names) {
    const parts = words.split(' ');
    for (let length = 1; length < parts.length; length++) {
      const beginning = parts.slice(0, length).join(' ');
      beginnings.set(beginning, beginnings.has(beginning) ? undefined : name);
    }
  }
  /** A name with a legal form is whole: "Reed GmbH" is not "Reed GmbH & Co. KG". */
  const ownerOf = (text: string): string | undefined => {
    const words = wordsOf(text);
    return (companyLegalFormPattern.test(text) ? undefined : beginnings.get(words)) ?? names.get(words);
  };
  return spans.map((span) => {
    const owner = isName(span) && ownerOf(span.propagatedFrom ?? span.text);
    if (!owner) return span;
    const { propagatedFrom: _, ...own } = span;
    return owner === span.text ? own : { ...own, propagatedFrom: owner };
  });
}
