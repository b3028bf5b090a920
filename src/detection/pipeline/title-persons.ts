import { overlapsAny } from '../../shared/overlaps-any';
import { personName, withoutOrigin } from '../engines/names/person-name';
import type { EngineSpan } from '../engines/pii-engine';
import type { Range } from '../ranges';
import { particle } from '../vocabulary/particles';
import { offices, titleNameCapitals, titleWordsFor } from '../vocabulary/words/title-words';
import type { NameText } from './name-text';

export interface TitleRuleStats {
  readonly found: number;
  /** Names that were known already. */
  readonly skipped: number;
}

const blanks = '[ \\t\\u00a0\\u202f]+';
const notAName = `(?:(?:${offices.join('|')})(?![\\p{L}\\p{M}])|(?:Dr|Prof)\\.)`;
const patterns = new Map<string, RegExp>();

/** Finds a name behind a title, or behind several in a row. The name is the first group and ends the match. */
function titlePersonPattern(language: string): RegExp {
  const known = patterns.get(language);
  if (known) return known;
  const title = `(?:${titleWordsFor(language).join('|')})`;
  const titleOrOffice = `(?:${title}|${offices.join('|')})`;
  // A small first letter counts only when a capitalised word follows: "господин де Лакруа", but not "суддя вирішив".
  const begin = `(?=\\p{Lu}|\\p{Ll}+${blanks}\\p{Lu})[\\p{Lu}${titleNameCapitals}]`;
  const pattern = new RegExp(
    `${title}(?<=(?<![\\p{L}\\p{N}#]|(?<!\\S\\S)-)${title})${blanks}(?:${titleOrOffice}${blanks}){0,4}((?:(?:${particle}|l[ao]s)${blanks}){0,3}(?!${notAName})${personName(begin, 2)})`,
    'gu',
  );
  patterns.set(language, pattern);
  return pattern;
}

/** The names that stand behind a title and that nobody found yet. */
export function findTitlePersons(
  { text, plain }: Pick<NameText, 'text' | 'plain'>,
  occupied: readonly Range[],
  language: string,
): { spans: EngineSpan[]; stats: TitleRuleStats } {
  const overlaps = overlapsAny(occupied);
  const names = Array.from(plain.matchAll(titlePersonPattern(language)), ({ 0: match, 1: name = '', index }) => {
    const start = index + match.length - name.length;
    const end = start + withoutOrigin(name).length;
    return { start, end, text: text.slice(start, end) };
  });
  const spans = names
    .filter(({ start, end }) => !overlaps(start, end))
    .map((name) => ({ ...name, label: 'private_person' as const, confidence: 0.7 }));
  return { spans, stats: { found: spans.length, skipped: names.length - spans.length } };
}
