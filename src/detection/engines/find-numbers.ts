import { type CompiledRule, compileRule } from './compile-rules';
import { matchAt } from './match-rule';
import type { EngineSpan } from './pii-engine';
import { numberRules } from './rules/all-rules';

const rules = numberRules.filter(({ near }) => !near).map((rule) => compileRule(rule, 'at one place'));

const anyOf = new Map<string, RegExp>();

/** Tells quickly whether one of the rules can match at a place. */
function anyRuleOf(active: readonly CompiledRule[]): RegExp {
  const key = active.map(({ id }) => id).join();
  let any = anyOf.get(key);
  if (!any) {
    const sources = active.map(({ pattern }) => pattern.source.replace('(?<value>', '(?:')); // a name may stand once
    anyOf.set(key, (any = new RegExp(sources.join('|'), 'uy')));
  }
  return any;
}

/** Every place where a value with digits may begin: at "1", and at "+1", "(1" or "AB 1". */
export function numberStarts(text: string): number[] {
  const starts: number[] = [];
  for (const { index } of text.matchAll(
    /(?<![A-Za-z\d_]|\d[.-]|\d:(?!\d{1,3}(?:\.\d{1,3}){3})|\d,(?=\d{3}(?![\d.-])))[A-Za-z]{0,6}\d/g,
  )) {
    const before = /(?:\+ ?\(?|\(|(?<![A-Za-z\d])[A-Z]{1,4}[ -])$/.exec(text.slice(Math.max(0, index - 6), index));
    if (before) starts.push(index - before[0].length);
    starts.push(index);
  }
  return starts;
}

/** Finds numbers that are known by their form and check digits alone. */
export function* findNumbers(
  text: string,
  starts: readonly number[],
  applies: (rule: CompiledRule) => boolean,
): Generator<EngineSpan> {
  const active = rules.filter(applies);
  const anyRule = anyRuleOf(active);
  for (const start of starts) {
    anyRule.lastIndex = start;
    if (!anyRule.test(text)) continue;
    for (const rule of active) {
      const span = matchAt(text, start, rule);
      if (span) yield span;
    }
  }
}
