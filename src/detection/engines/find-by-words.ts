import { type CompiledRule, compileRule } from './compile-rules';
import { indexWords, valueStart } from './index-words';
import { matchAt } from './match-rule';
import type { EngineSpan } from './pii-engine';
import { labelledRules, numberRules } from './rules/all-rules';

const rules = [...labelledRules, ...numberRules.filter(({ near }) => near)].map((rule) =>
  compileRule(rule, 'at one place'),
);
const findWords = indexWords(rules);

/** How far a word of `near` may stand before and behind its value. */
const reach = { before: 60, behind: 24 };

/**
 * Finds values that words lead to: right behind a word of `after`, or close to a word of `near`. `folded` is the same
 * text in small letters without accents, `starts` holds the places where numbers begin.
 */
export function* findByWords(
  text: string,
  folded: string,
  starts: readonly number[],
  applies: (rule: CompiledRule) => boolean,
): Generator<EngineSpan> {
  const tried = new Map<CompiledRule, number>(); // for each rule, the first of `starts` that it has not seen
  const active = new Set(rules.filter(applies));
  let first = 0;
  for (const { index, words } of findWords(folded)) {
    while (starts[first]! < index - reach.before) first++;
    const done = new Set<CompiledRule>();
    for (const { rules, end } of words)
      for (const rule of rules) {
        if (done.has(rule) || !active.has(rule)) continue;
        done.add(rule);
        if (rule.after) {
          const span = matchAt(text, valueStart(folded, end), rule);
          if (span) yield span;
          continue;
        }
        let i = Math.max(first, tried.get(rule) ?? 0);
        for (; starts[i]! <= index + reach.before; i++) {
          const span = matchAt(text, starts[i]!, rule);
          if (span && span.end >= index - reach.behind) yield span;
        }
        tried.set(rule, i);
      }
  }
}
