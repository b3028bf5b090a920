import { RegexEngine } from '../src/detection/engines/regex-engine';
import { PiiDetector } from '../src/detection/pipeline/detector';
import { type PiiLabel, piiLabels } from '../src/shared/pii';
import { labelledTexts } from './support/labelled-texts';
import { measureNamesAgain } from './support/names-again';

/*
 * How well rules find what is marked in bench/texts, without any model. VERBOSE=1 names every miss and
 * false find. Names are found where something tells them, such as a title or a label: the rest is the models' work.
 *
 * No rule was ever made for a text with "unseen" in its name: these tell how well the rules do on new documents. Leave
 * their misses alone, or write new ones in their place.
 */

const texts = labelledTexts('bench/texts');
const detector = new PiiDetector([new RegexEngine()], { echo: { enabled: false } });
const verbose = Boolean(process.env.VERBOSE);
const counts = new Map(piiLabels.map((label): [PiiLabel, number[]] => [label, [0, 0, 0]]));
const unseen = [0, 0, 0];

for (const { name, language, text, marks } of texts) {
  const isUnseen = name.includes('unseen');
  const add = (label: PiiLabel, column: number) => {
    counts.get(label)![column]!++;
    if (isUnseen) unseen[column]!++;
  };
  const { detectedSpans: spans } = await detector.detect(text, {
    language,
    mode: name.includes('code') ? 'developer' : 'legal',
  });
  for (const mark of marks) {
    const found = spans.some((span) => span.label === mark.label && span.start <= mark.start && span.end >= mark.end);
    add(mark.label, found ? 1 : 0);
    if (!found && verbose && !isUnseen && mark.label !== 'private_person')
      console.log(`missed  ${name}: ${mark.label} ${JSON.stringify(text.slice(mark.start, mark.end))}`);
  }
  for (const span of spans) {
    if (marks.some((mark) => span.label === mark.label && span.start < mark.end && span.end > mark.start)) continue;
    add(span.label, 2);
    if (verbose && !isUnseen) console.log(`wrong   ${name}: ${span.label} ${JSON.stringify(span.text)}`);
  }
}

const percent = (part: number, whole: number) => (whole ? `${Math.round((100 * part) / whole)} %` : '-').padStart(10);
console.log(`${'label'.padEnd(18)}    marked     found     wrong precision    recall`);
for (const [label, [missed = 0, found = 0, wrong = 0]] of counts) {
  const numbers = [missed + found, found, wrong].map((n) => String(n).padStart(10)).join('');
  console.log(label.padEnd(18) + numbers + percent(found, found + wrong) + percent(found, missed + found));
}
console.log(`unseen texts: ${unseen[1]} of ${unseen[0]! + unseen[1]!} found, ${unseen[2]} wrong`);
await measureNamesAgain(detector, verbose);
