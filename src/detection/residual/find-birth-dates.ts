/*
 * Finds label words in folded text, then tries the rules of each word on the original text where
 * its value would start.
 */
import { compileRule } from '../engines/compile-rules';
import { indexWords, valueStart } from '../engines/index-words';
import { matchAt } from '../engines/match-rule';
import { foldedText } from '../engines/plain-text';
import { labelledDates } from '../engines/rules/labelled-dates';
import type { ResidualFind } from './residual-find';

/**
 * The id prefix alone picks the rules, so renaming one drops it here.
 */
const rules = labelledDates.filter(({ id }) => /^birth-/.test(id)).map((rule) => compileRule(rule, 'at one place'));
const findWords = indexWords(rules);

/** Dates behind a word that speaks of a birth. The rules know both. */
export function* findBirthDates(text: string): Generator<ResidualFind> {
  const folded = foldedText(text);
  for (const { words } of findWords(folded))
    for (const { rules, end: wordEnd } of words)
      for (const rule of rules) {
        // The offset comes from the folded text, so folding must keep every position unchanged.
        const found = matchAt(text, valueStart(folded, wordEnd), rule);
        if (found) yield { start: found.start, end: found.end, kind: 'birth-date', label: 'private_date', score: 0.9 };
      }
}
