import type { RedactionMode } from '../../shared/pii';
import { getEchoStrategy } from '../profiles/registry';
import { type FlatHit, fixInstitutionOrgs } from './institutions';
import type { MergedSpan } from './merge-spans';
import { addressLeadWords, leadingRoleWords, streetPrefixPatterns } from './words/lead-words';
import { roleWordsFor } from './words/role-words';

const firstWord = /^(\S+)\s+/u;
const residencePhrase = /^(?:zamieszka\S*\s+)?przy\s+/i;
const mailLabel = /^e?-?mail:\s*/i;
const trailingMarks = /(?<![.,;:])[.,;:]+$/;
const startsSmall = /^\p{Ll}/u;

/** The rules for the edges of a language's spans, or null when it has none. */
function trimRulesFor(language: string, mode: RedactionMode | undefined) {
  const rules = {
    roles: roleWordsFor(language, mode),
    personLead: leadingRoleWords[language],
    addressLead: addressLeadWords[language],
    street: streetPrefixPatterns[language],
  };
  return Object.values(rules).some(Boolean) ? rules : null;
}
type TrimRules = NonNullable<ReturnType<typeof trimRulesFor>>;

/**
 * Takes public bodies out and cleans the edges of what is left: titles before a name, labels before an address,
 * punctuation behind it. Spans of which nothing personal remains are dropped. Most languages have no such rules.
 */
export function trimDetectedSpans(
  spans: readonly MergedSpan[],
  hits: readonly FlatHit[],
  language: string,
  mode: RedactionMode | undefined,
): MergedSpan[] {
  const found = fixInstitutionOrgs(spans, hits);
  const rules = trimRulesFor(language, mode);
  if (!rules) return found;
  const { normChar } = getEchoStrategy(language);
  const fold = (text: string) => Array.from(text.trim(), normChar).join('').toLowerCase();
  return found.map((span) => trimSpan(span, rules, fold)).filter((span) => span !== null);
}

/** The span without what does not belong to it, or null when nothing personal is left. */
function trimSpan(span: MergedSpan, rules: TrimRules, fold: (text: string) => string): MergedSpan | null {
  const { roles } = rules;
  const isPerson = span.label === 'private_person';
  const isAddress = span.label === 'private_address';
  const isWholeName = isPerson && !span.mergeTail;
  let { start, text } = span;
  const cut = (length = 0) => {
    if (length >= text.length) return;
    start += length;
    text = text.slice(length);
  };
  /** Cuts words off the front while they pass. The last word always stays. */
  const cutWords = (passes: (word: string) => boolean) => {
    for (let match = firstWord.exec(text); match; match = firstWord.exec(text)) {
      if (match[0].length === text.length || !passes(match[1]!)) return;
      cut(match[0].length);
    }
  };

  if (!/[\p{L}\p{N}]/u.test(text)) return null;
  const lead = isPerson ? rules.personLead : isAddress ? rules.addressLead : undefined;
  if (lead) cutWords((word) => lead.has(fold(word).replace(/\.+$/, '')));
  if (isAddress) {
    cut(residencePhrase.exec(text)?.[0].length);
    cut(rules.street?.exec(text)?.index);
  }
  if (span.label === 'private_email') cut(mailLabel.exec(text)?.[0].length);
  if (isPerson || isAddress) text = text.replace(trailingMarks, '');
  if (!text.trim()) return null;

  if (roles && isWholeName) cutWords((word) => startsSmall.test(word) && word.length >= 3);
  if (roles && (isPerson || isAddress)) {
    const words = fold(text)
      .split(/[\s-]+/)
      .filter(Boolean);
    if (words.length > 0 && words.every((word) => roles.has(word))) return null;
  }
  if (roles && isWholeName && /^(?:.$|[\p{Ll}\d-])/u.test(text.trim())) return null;
  return { ...span, start, end: start + text.length, text };
}
