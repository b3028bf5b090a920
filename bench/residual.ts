/*
 * Detects in each labelled text, then scans what is left again and again, adding right suggestions
 * to the redacted spans until a round brings none. The marks are then checked twice, against the
 * first detection and against the final spans. All results go into one map of counters, from which
 * the table at the end is printed.
 */
import { RegexEngine } from '../src/detection/engines/regex-engine';
import { PiiDetector } from '../src/detection/pipeline/detector';
import { getModePreset } from '../src/detection/pipeline/mode-presets';
import { ensureResidualScanReady, scanResidual } from '../src/detection/residual/scan-residual';
import type { PiiLabel } from '../src/shared/pii';
import type { ResidualCandidate } from '../src/shared/review';
import { labelledTexts, type Mark } from './support/labelled-texts';

/*
 * What stays in clear for a user of the mode Developer who redacts every right suggestion of the residual scan until no
 * new one comes. VERBOSE=1 names what is missed and every wrong suggestion, but not those of texts with "unseen" in their
 * name: no word list was ever made for them.
 */

const languages = ['de', 'en', 'es', 'fr', 'it', 'pl'];
/**
 * Marks with a label that is not listed here are left out of the table.
 */
const kinds: readonly (readonly [name: string, labels: readonly PiiLabel[]])[] = [
  ['names', ['private_person']],
  ['numbers', ['private_phone', 'private_id', 'account_number']],
  ['addresses', ['private_address']],
];
const strongScore = 0.5;
const verbose = Boolean(process.env.VERBOSE);
const detector = new PiiDetector([new RegexEngine()], { echo: getModePreset('developer').echo });
// Must be awaited before the loop, because scanResidual itself is called without waiting.
await ensureResidualScanReady();

type Span = Pick<ResidualCandidate, 'start' | 'end' | 'label'>;

/** Counts in lines: "unseen pl" has a count for "names marked". */
const counts = new Map<string, Map<string, number>>();
/**
 * Each event is counted for several lines at once: a Polish unseen text adds to "unseen" and to
 * "unseen pl".
 */
function count(lines: readonly string[], what: string): void {
  for (const line of lines) {
    const own = counts.get(line) ?? new Map<string, number>();
    counts.set(line, own.set(what, (own.get(what) ?? 0) + 1));
  }
}

for (const { name, language, text, marks } of labelledTexts('bench/texts')) {
  if (!languages.includes(language)) continue;
  const set = name.includes('unseen') ? 'unseen' : 'seen';
  const lines = [set, `${set} ${language}`];
  const explain = (line: string) => verbose && set === 'seen' && console.log(line);
  // Ends are exclusive, so a span 5 to 10 does not touch a mark 10 to 14, but a span 5 to 11 does.
  // One shared character is enough, and the label plays no part.
  const touches = (span: Span) => (mark: Mark) => span.start < mark.end && span.end > mark.start;
  /** A mark is hidden when no capitalised word and no number of it stays in clear. */
  const isHidden = ({ start, end }: Mark, spans: readonly Span[]) =>
    [...text.slice(start, end).matchAll(/[\p{Lu}\p{N}][\p{L}\p{M}\p{N}]*/gu)].every(({ 0: word, index }) =>
      spans.some((span) => span.start <= start + index && span.end >= start + index + word.length),
    );

  const { detectedSpans } = await detector.detect(text, { language, mode: 'developer' });
  // A copy, since the loop adds to it while detectedSpans must stay as first found for the
  // "detected" figures.
  const redacted: Span[] = [...detectedSpans];
  const judged = new Set<string>();
  // Ends because a further round needs a right suggestion at a place not judged before, and a text
  // has a limited number of places.
  for (let isNew = true; isNew; ) {
    isNew = false;
    for (const candidate of scanResidual(text, redacted, { language, mode: 'developer', minScore: 0.3 })) {
      const { start, end, kind, score, text: found } = candidate;
      // A wrong suggestion is not redacted and can come back in the next round; it must count
      // once.
      if (judged.has(`${start}:${end}`)) continue;
      judged.add(`${start}:${end}`);
      const isRight = marks.some(touches(candidate));
      count(lines, `${score >= strongScore ? 'strong' : 'weak'} ${isRight ? 'right' : 'wrong'}`);
      if (!isRight) explain(`wrong   ${name}: ${kind} ${score} ${JSON.stringify(found)}`);
      if (isRight) redacted.push(candidate);
      isNew ||= isRight;
    }
  }
  for (const mark of marks) {
    const kind = kinds.find(([, labels]) => labels.includes(mark.label))?.[0];
    if (!kind) continue;
    count(lines, `${kind} marked`);
    // A mark without any capitalised word or number counts as hidden, since every holds for an
    // empty list.
    if (isHidden(mark, detectedSpans)) count(lines, `${kind} detected`);
    if (isHidden(mark, redacted)) count(lines, `${kind} hidden`);
    else explain(`missed  ${name}: ${mark.label} ${JSON.stringify(text.slice(mark.start, mark.end))}`);
  }
}

const heads = [...kinds.map(([kind]) => `${kind}: found, with suggestions`), 'strong right', 'weak right'];
console.log(['texts'.padEnd(10), ...heads].join(' | '));
// The default sort compares each entry as a string, in which a comma follows the name. A space
// sorts before a comma, so "seen" comes after "seen pl".
for (const [line, own] of [...counts].sort()) {
  const percent = (part: string, ...whole: readonly string[]) => {
    // The whole may be a sum of counters: 6 strong right and 2 strong wrong give 6 / 8 = 75 %. An
    // empty whole gives 0 %.
    const sum = whole.reduce((total, what) => total + (own.get(what) ?? 0), 0);
    return `${sum ? Math.round((100 * (own.get(part) ?? 0)) / sum) : 0} %`;
  };
  const cells = [
    ...kinds.map(
      ([kind]) =>
        `${own.get(`${kind} marked`)}: ${percent(`${kind} detected`, `${kind} marked`)}, ${percent(`${kind} hidden`, `${kind} marked`)}`,
    ),
    ...['strong', 'weak'].map((strength) => percent(`${strength} right`, `${strength} right`, `${strength} wrong`)),
  ];
  console.log([line.padEnd(10), ...cells.map((cell, i) => cell.padEnd(heads[i]!.length))].join(' | '));
}
