import { RegexEngine } from '../src/detection/engines/regex-engine';
import { PiiDetector } from '../src/detection/pipeline/detector';
import { getModePreset } from '../src/detection/pipeline/mode-presets';
import { ensureResidualScanReady, scanResidual } from '../src/detection/residual/scan-residual';
import type { PiiLabel } from '../src/shared/pii';
import type { ResidualCandidate } from '../src/shared/review';
import { labelledTexts, type Mark } from './support/labelled-texts';

/*
 * What stays in clear for a user of the mode Developer who redacts every right suggestion of the residual scan, and how
 * long the scan takes. VERBOSE=1 names what is missed and every wrong suggestion, but not those of texts with "unseen" in
 * their name: no word list was ever made for them.
 */

const languages = ['en', 'pl', 'de', 'fr', 'es', 'it'];
const groups: Readonly<Partial<Record<PiiLabel, string>>> = {
  private_person: 'names',
  private_phone: 'numbers',
  private_id: 'numbers',
  account_number: 'numbers',
  private_address: 'addresses',
};
const strongScore = 0.5;

interface Tally {
  marked: number;
  detected: number;
  hidden: number;
}
const newReport = () => ({
  names: { marked: 0, detected: 0, hidden: 0 },
  numbers: { marked: 0, detected: 0, hidden: 0 },
  addresses: { marked: 0, detected: 0, hidden: 0 },
  strong: { right: 0, wrong: 0 },
  weak: { right: 0, wrong: 0 },
});

const detector = new PiiDetector([new RegexEngine()], { echo: getModePreset('developer').echo });
const verbose = Boolean(process.env.VERBOSE);
await ensureResidualScanReady();
const reports = new Map<string, ReturnType<typeof newReport>>();
for (const { name, language, text, marks } of labelledTexts('bench/texts')) {
  if (!languages.includes(language)) continue;
  const isUnseen = name.includes('unseen');
  const report = (key: string) => {
    if (!reports.has(key)) reports.set(key, newReport());
    return reports.get(key)!;
  };
  const counted = [report(isUnseen ? 'unseen' : 'seen'), report(`${isUnseen ? 'unseen' : 'seen'} ${language}`)];
  const { detectedSpans } = await detector.detect(text, { language, mode: 'developer' });
  const redacted: { start: number; end: number; label: PiiLabel }[] = [...detectedSpans];

  const isRight = (candidate: ResidualCandidate) =>
    marks.some(({ start, end }) => candidate.start < end && candidate.end > start);
  const wrong = new Set<string>();
  for (let found = true; found; ) {
    found = false;
    for (const candidate of scanResidual(text, redacted, { language, mode: 'developer', minScore: 0.3 })) {
      const right = isRight(candidate);
      const key = `${candidate.start}:${candidate.end}`;
      if (!right && wrong.has(key)) continue;
      for (const { strong, weak } of counted)
        (candidate.score >= strongScore ? strong : weak)[right ? 'right' : 'wrong']++;
      if (right) {
        redacted.push(candidate);
        found = true;
      } else {
        wrong.add(key);
        if (verbose && !isUnseen)
          console.log(`wrong   ${name}: ${candidate.kind} ${candidate.score} ${JSON.stringify(candidate.text)}`);
      }
    }
  }

  /** A mark is hidden when no capitalised word and no number of it stays in clear. */
  const isHidden = ({ start, end }: Mark, spans: readonly { start: number; end: number }[]) =>
    [...text.slice(start, end).matchAll(/[\p{Lu}\p{N}][\p{L}\p{M}\p{N}]*/gu)].every(({ 0: word, index }) =>
      spans.some((span) => span.start <= start + index && span.end >= start + index + word.length),
    );
  for (const mark of marks) {
    const group = groups[mark.label] as 'names' | undefined;
    if (!group) continue;
    const isFound = isHidden(mark, redacted);
    for (const entry of counted) {
      const tally: Tally = entry[group];
      tally.marked++;
      if (isHidden(mark, detectedSpans)) tally.detected++;
      if (isFound) tally.hidden++;
    }
    if (!isFound && verbose && !isUnseen)
      console.log(`missed  ${name}: ${mark.label} ${JSON.stringify(text.slice(mark.start, mark.end))}`);
  }
}

const percent = (part: number, whole: number) => (whole ? `${Math.round((100 * part) / whole)} %` : '-').padStart(7);
console.log(`${''.padEnd(12)}names: detected, with suggestions; numbers; addresses; strong suggestions right; weak`);
for (const [key, { names, numbers, addresses, strong, weak }] of [...reports].sort())
  console.log(
    key.padEnd(12) +
      [names, numbers, addresses]
        .map(
          ({ marked, detected, hidden }) =>
            `${String(marked).padStart(5)}${percent(detected, marked)}${percent(hidden, marked)}`,
        )
        .join(' |') +
      ' |' +
      [strong, weak].map(({ right, wrong }) => `${percent(right, right + wrong)} of ${right + wrong}`).join(','),
  );
