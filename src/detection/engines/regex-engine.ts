/*
 * Finds personal data in a text with patterns, labels and name finders, and returns it as spans.
 * `detect` searches plainer copies of the text, lets each language trim the spans and add names,
 * then completes dates and numbers and drops what lies inside something else. The spans are cut
 * from the original text at the end, so the copies must keep every character at its position. The
 * compiled rules are shared by all calls and carry their search position from one `exec` to the
 * next.
 */
import { primarySubtag } from '../../shared/language-codes';
import { ensureStrategiesLoaded } from '../profiles/registry';
import { wordDescriber } from '../vocabulary/describe-word';
import { type CompiledRule, compileRule } from './compile-rules';
import { findByWords } from './find-by-words';
import { findDates, withWeekday } from './find-dates';
import { findBelowHeads } from './find-in-columns';
import { findInJoinedWords } from './find-in-joined-words';
import { findNumbers, numberStarts } from './find-numbers';
import { acceptMatch } from './match-rule';
import { findScriptNames } from './name-scripts/find-script-names';
import { loadNameScripts } from './name-scripts/scripts';
import { findNames } from './names/find-names';
import { findPayees } from './names/find-payees';
import { findSpeakers } from './names/find-speakers';
import { isManual } from './names/is-manual';
import { onlyInLanguage } from './names/only-in-language';
import { withoutRoles } from './names/without-roles';
import type { DetectOptions, EngineSpan, PiiEngine } from './pii-engine';
import { foldedText, plainSigns } from './plain-text';
import { textRules } from './rules/all-rules';
import { separateCompany } from './separate-company';
import { unwrapLines } from './unwrap-lines';
import { withWholeNumber } from './whole-number';

const rules = textRules.map((rule) => compileRule(rule, 'everywhere'));

function* findEverywhere(text: string, applies: (rule: CompiledRule) => boolean): Generator<EngineSpan> {
  // Each `exec` must go on behind the last match through `lastIndex`, and the closing null sets it
  // back to 0 for the next text. A caller that stopped halfway would leave it set.
  for (const rule of rules.filter((rule) => applies(rule) && !rule.unless?.test(text))) {
    // `matchAll` would copy the pattern, and the engine makes its fast code anew for a copy.
    for (let match = rule.value.exec(text); match; match = rule.value.exec(text)) {
      const span = acceptMatch(text, match, rule);
      if (span) yield span;
    }
  }
}

/**
 * The spans in text order, without those that lie inside another one, and without what only lays the end of a surer
 * number together with the number behind it.
 */
function outermost(spans: readonly EngineSpan[]): EngineSpan[] {
  const kept: EngineSpan[] = [];
  // At the same start the longer span comes first, so a span inside another finds that one already
  // kept, and the last one kept reaches furthest.
  for (const span of [...spans].sort((a, b) => a.start - b.start || b.end - a.end || b.confidence - a.confidence)) {
    const last = kept.at(-1);
    const rest = last ? span.text.slice(last.end - span.start) : '';
    // With 10 to 20 kept at 0.9, a span from 15 to 25 at 0.8 stays if its last five characters
    // hold two letters in a row, but goes if they are digits. At 0.9 one letter or digit is
    // enough.
    const isNew =
      !last ||
      span.start >= last.end ||
      (span.confidence >= last.confidence && /[\p{L}\p{N}]/u.test(rest)) ||
      /\p{L}{2}/u.test(rest);
    if (isNew) kept.push(span);
  }
  return kept;
}

/** Finds what has a form of its own, such as numbers with check digits, and what a word beside it tells. Needs no files. */
export class RegexEngine implements PiiEngine {
  readonly id = 'presidio';

  isReady(): boolean {
    return true;
  }

  async detect(text: string, { language, otherLanguages = [], mode }: DetectOptions = {}): Promise<EngineSpan[]> {
    const main = primarySubtag(language);
    // Without a main language no rule is left out for its languages, even if `otherLanguages` are
    // given, while the name finders fall back to "en".
    const spoken = main && [main, ...otherLanguages];
    const signs = plainSigns(text);
    const plain = unwrapLines(signs);
    const inManual = isManual(plain);
    const applies = ({ languages, modes, notInManuals }: CompiledRule) =>
      !(inManual && notInManuals) &&
      (!languages || !spoken || spoken.some((code) => languages.includes(code))) &&
      (!modes || (!!mode && modes.includes(mode)));
    const starts = numberStarts(plain);
    const languages = [main ?? 'en', ...otherLanguages];
    // Nothing below waits, so no other call can move the search position of the shared patterns in
    // between.
    await Promise.all([ensureStrategiesLoaded(), loadNameScripts(languages)]);
    const spans = [
      ...findNumbers(plain, starts, applies),
      ...findByWords(plain, foldedText(plain), starts, applies),
      ...findEverywhere(plain, applies),
      ...findBelowHeads(text),
      ...findSpeakers(signs),
      ...findPayees(signs),
    ];
    const plainIn = onlyInLanguage(plain, languages);
    const found = [...spans, ...languages.flatMap((code) => findScriptNames(plainIn(code), code, spans))];
    // Each language works on what the one before it returned. `trimmed` is not added again, so a
    // known span lives on only if `findNames` yields it.
    const all = languages.reduce((known, code) => {
      const describe = wordDescriber(code, mode);
      const withoutRole = (span: EngineSpan) => withoutRoles(span, code, describe);
      const trimmed = known.flatMap((span) =>
        span.label === 'private_org' ? separateCompany(span, describe).flatMap(withoutRole) : withoutRole(span),
      );
      const named = [...findNames(plainIn(code), trimmed, code, describe, inManual)];
      return [...named, ...findInJoinedWords(plain, named, code, describe, inManual)];
    }, found);
    const withDates = [...all, ...findDates(signs, all)].map((span) => withWeekday(plain, span));
    // Taken from the spans `withWeekday` returned, so that these are the starts `withWholeNumber`
    // compares with.
    const taken = new Set(withDates.map(({ start }) => start));
    const whole = withDates.map((span) => withWholeNumber(plain, span, (start) => taken.has(start)));
    return outermost(whole).map((span) => ({
      ...span,
      text: text.slice(span.start, span.end),
    }));
  }
}
