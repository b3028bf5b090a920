import { type CompiledRule, compileRule } from './compile-rules';
import { matchAt } from './match-rule';
import type { EngineSpan } from './pii-engine';
import { numberRules } from './rules/all-rules';

const rules = numberRules.filter(({ near }) => !near).map((rule) => compileRule(rule, 'at one place'));

/**
 * Rules that are tried together, and a pattern that tells quickly whether one of them can match at a place. For one of all
 * rules, the engine would make no fast code: it would have more than 20,000 signs.
 */
interface RuleGroup {
  readonly any: RegExp;
  readonly rules: readonly CompiledRule[];
}
const groupSize = 6;
const groupsByRules = new Map<string, readonly RuleGroup[]>();

function groupsOf(active: readonly CompiledRule[]): readonly RuleGroup[] {
  const key = active.map(({ id }) => id).join();
  const known = groupsByRules.get(key);
  if (known) return known;
  const groups: RuleGroup[] = [];
  for (let at = 0; at < active.length; at += groupSize) {
    const rules = active.slice(at, at + groupSize);
    const sources = rules.map(({ pattern }) => pattern.source.replace('(?<value>', '(?:')); // a name may stand once
    groups.push({ any: new RegExp(sources.join('|'), 'uy'), rules });
  }
  groupsByRules.set(key, groups);
  return groups;
}

/** What a number goes on behind: "1-2", "8080:10" but not "8080:10.0.0.7", "1,250". */
const insideNumber = '[A-Za-z\\d_]|\\d[.-]|\\d:(?!\\d{1,3}(?:\\.\\d{1,3}){3})|\\d,(?=\\d{3}(?![\\d.-]))';
/** The first digit of a number, and up to six letters before it. */
const firstDigit = new RegExp(`\\d(?<=((?<!${insideNumber})[A-Za-z]{0,6})\\d)`, 'g');

/** Every place where a value with digits may begin: at "1", and at "+1", "(1" or "AB 1". */
export function numberStarts(text: string): number[] {
  const starts: number[] = [];
  for (const { index: digit, 1: letters } of text.matchAll(firstDigit)) {
    const index = digit - letters!.length;
    const before = /(?:\+ ?\(?|\(|(?<![A-Za-z\d])[A-Z]{1,4}[ -])$/.exec(text.slice(Math.max(0, index - 6), index));
    if (before) starts.push(index - before[0].length);
    starts.push(index);
  }
  return starts;
}

/** Finds numbers that are known by their form and check digits alone. */
export function findNumbers(
  text: string,
  starts: readonly number[],
  applies: (rule: CompiledRule) => boolean,
): EngineSpan[] {
  const groups = groupsOf(rules.filter(applies));
  const found: EngineSpan[] = [];
  const findAt = (start: number) => {
    for (const { any, rules } of groups) {
      any.lastIndex = start;
      if (!any.test(text)) continue;
      for (const rule of rules) {
        const span = matchAt(text, start, rule);
        if (span) found.push(span);
      }
    }
  };
  starts.forEach(findAt);
  return found;
}
