import type { RedactionMode } from '../../shared/pii';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { foldEchoText } from '../profiles/fold-echo-text';
import { getEchoStrategy } from '../profiles/registry';
import { addressLeadWords, leadingRoleWords, streetPrefixPatterns } from '../vocabulary/words/lead-words';
import { roleWordsFor } from '../vocabulary/words/role-words';
import { fixInstitutionOrgs } from './fix-institution-orgs';
import type { MergedSpan, SpanHit } from './merge-spans';

/** Why nothing is left of a span. */
type DropReason = 'public-body' | 'no-letter-or-digit' | 'blank-after-trim' | 'only-role-words' | 'fragment';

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

function strategyFor(language: string): EchoStrategy | null {
  try {
    return getEchoStrategy(language);
  } catch {
    return null;
  }
}

/**
 * Takes public bodies out and cleans the edges of what is left: titles before a name, labels before an address,
 * punctuation behind it. Spans of which nothing personal remains are dropped. Most languages have no such rules.
 * `onDrop` hears of every span that goes, and why.
 */
export function trimDetectedSpans(
  spans: readonly MergedSpan[],
  language: string,
  mode: RedactionMode | undefined,
  onDrop: ((span: MergedSpan, reason: DropReason) => void) | undefined,
  hits: readonly SpanHit[],
): MergedSpan[] {
  const found = fixInstitutionOrgs(spans, hits, (span) => onDrop?.(span, 'public-body'));
  const strategy = strategyFor(language);
  const rules = trimRulesFor(language, mode);
  if (!strategy || !rules) return found;
  const fold = (text: string) => foldEchoText(text.trim(), strategy);
  return found.flatMap((span) => {
    const trimmed = trimSpan(span, rules, fold);
    if (typeof trimmed !== 'string') return [trimmed];
    onDrop?.(span, trimmed);
    return [];
  });
}

/** The span without what does not belong to it, or why nothing personal is left. */
function trimSpan(span: MergedSpan, rules: TrimRules, fold: (text: string) => string): MergedSpan | DropReason {
  const { roles } = rules;
  const isPerson = span.label === 'private_person';
  const isAddress = span.label === 'private_address';
  /** A full name that was found again may stand in small letters. */
  const isKnownName = span.propagatedFrom?.includes(' ') ?? false;
  const isWholeName = isPerson && !span.mergeTail && !isKnownName;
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

  if (!/[\p{L}\p{N}]/u.test(text)) return 'no-letter-or-digit';
  const lead = isPerson ? rules.personLead : isAddress ? rules.addressLead : undefined;
  if (lead) cutWords((word) => lead.has(fold(word).replace(/\.+$/, '')));
  if (isAddress) {
    cut(residencePhrase.exec(text)?.[0].length);
    cut(rules.street?.exec(text)?.index);
  }
  if (span.label === 'private_email') cut(mailLabel.exec(text)?.[0].length);
  if (isPerson || isAddress) text = text.replace(trailingMarks, '');
  if (!text.trim()) return 'blank-after-trim';

  if (roles && isWholeName) cutWords((word) => startsSmall.test(word) && word.length >= 3);
  if (roles && (isPerson || isAddress)) {
    const words = fold(text).match(/[^\s-]+/g);
    if (words?.every((word) => roles.has(word))) return 'only-role-words';
  }
  // Rules find no fragments, but names in careless messages: "powiedz justynie".
  const fragment = span.detectedBy.includes('presidio') ? /^(?:.$|[\d-])/u : /^(?:.$|[\p{Ll}\d-])/u;
  if (roles && isWholeName && fragment.test(text.trim())) return 'fragment';
  return { ...span, start, end: start + text.length, text };
}
