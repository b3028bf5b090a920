import { getEchoStrategy } from '../profiles/registry';
import type { DescribeWord } from '../vocabulary/describe-word';
import { wordSet } from '../word-set';
import type { EngineSpan } from './pii-engine';

const dotInAccount = /(?<=\p{Ll}{3})\.(?=\p{Ll}{3})/gu;
const accountBefore = /(?<![\p{L}\p{N}_.@/\\$-])\p{Ll}{3,20}$/u;
const accountBehind = /^\p{Ll}[\p{Ll}-]{2,25}(?![\p{L}\p{N}_(@/\\=[]|\.[\p{L}\p{N}])/u;
/** What files, sites and program code have behind a dot. */
const noFamily = wordSet(`
  com net org info name biz edu gov dev app txt pdf doc docx odt rtf xls xlsx csv json xml yaml yml toml ini conf cfg log html htm css
  local conf ttf otf php jsx tsx java class jar ppt pptx png jpg jpeg gif svg mp3 mp4 zip tar exe dll bat msi iso img deb rpm service socket timer target
  length value type text size width height data list item items node path file line code test main index next prev parent child
  map set get add push pop call apply bind then catch find sort keys values format parse string
`);

/** "job.entry = ..." */
const variable = /[=(](?<=(?<![\p{L}\d.])(\p{Ll}{3,20})(?:\.\w{1,30})? ?[=(])/gu;

const documentEnding = /\.(?:pdf|docx?|odt|rtf|txt|xlsx?|jpe?g|png|eml|msg)(?!\p{L})/giu;
const longestFileName = 80;

/**
 * Finds people whose names stand inside words of machines: accounts, "anna.brandt", and files, "lease_brandt.docx" and
 * "AnnaBrandt_scan.jpg". `found` are the people that the text names already.
 */
export function* findInJoinedWords(
  text: string,
  found: readonly EngineSpan[],
  language: string,
  describe: DescribeWord,
  inManual: boolean,
): Generator<EngineSpan> {
  const { alsoNames } = getEchoStrategy(language);
  const describeName = (part: string) => describe(part[0]!.toUpperCase() + part.slice(1).toLowerCase());
  const isFirstName = (part: string) => {
    const { isFirstName, norm } = describeName(part);
    return isFirstName && !alsoNames.has(norm);
  };

  let variables: ReadonlySet<string> | undefined;
  for (const { index } of text.matchAll(dotInAccount)) {
    const first = accountBefore.exec(text.slice(Math.max(0, index - 21), index))?.[0];
    const family = first && accountBehind.exec(text.slice(index + 1, index + 30))?.[0];
    if (!family || noFamily.has(family) || !isFirstName(first)) continue;
    if (inManual && !describeName(family).looksLikeSurname) continue; // "deb.deps"

    variables ??= new Set(Array.from(text.matchAll(variable), ([, name]) => name!));
    if (variables.has(first)) continue;
    const [start, end] = [index - first.length, index + 1 + family.length];
    yield { start, end, text: text.slice(start, end), label: 'private_username', confidence: 0.8 };
  }

  const people = found.filter(({ label }) => label === 'private_person');
  const known = new Set(
    people.flatMap((span) => span.text.match(/\p{L}{4,}/gu) ?? []).map((word) => describe(word).norm),
  );
  for (const { index } of text.matchAll(documentEnding)) {
    const stem = /[\p{L}\p{M}\d_.-]+$/u.exec(text.slice(Math.max(0, index - longestFileName), index))?.[0] ?? '';
    const from = index - stem.length;
    for (const { 0: part, index: at } of stem.matchAll(/\p{Lu}?\p{Ll}{2,}|\p{Lu}{3,}/gu)) {
      const { isSurname, norm } = describeName(part);
      if (!(isFirstName(part) || (isSurname && !alsoNames.has(norm)) || known.has(norm))) continue;
      const [start, end] = [from + at, from + at + part.length];
      yield { start, end, text: part, label: 'private_person', confidence: 0.8 };
    }
  }
}
