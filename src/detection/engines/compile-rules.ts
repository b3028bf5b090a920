import { signClass } from '../../shared/sign-table';
import { units } from './rules/label-words';
import type { Rule } from './rules/rule';

/** Scripts that write words without blanks between them, so a value may touch a word. For a class of signs. */
export const unspaced = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}\\p{Script=Hangul}ー';
const wordSign = `[${signClass(new RegExp(`(?![${unspaced}])[\\p{L}\\p{M}\\p{N}_]`))}]`;
export const wordStart = `(?<!${wordSign})`;
export const wordEnd = `(?!${wordSign})`;

export interface CompiledRule extends Rule {
  /** For the plain text: tried at one place, or, for a rule that searches by itself, everywhere. */
  readonly value: RegExp;
}

export function compileRule(rule: Rule, searches: 'at one place' | 'everywhere'): CompiledRule {
  const { pattern, behind } = rule;
  const indices = pattern.source.includes('(?<value>') ? 'd' : ''; // Asking for indices makes a pattern slower.
  let value: RegExp | undefined;
  return {
    ...rule,
    get value() {
      // At the first use: most rules are for other languages.
      value ??=
        searches === 'everywhere'
          ? new RegExp(`(?:${pattern.source})${wordEnd}`, `ug${indices}`)
          : new RegExp(`(?:${pattern.source})${wordEnd}(?! ?(?:${units.join('|')})${wordEnd})`, `uy${indices}`);
      return value;
    },
    behind: behind && new RegExp(`(?<=${behind.source})`, 'uy'),
  };
}
