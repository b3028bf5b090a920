/*
 * Yields spans for people's names inside dotted accounts and the names of documents, where no
 * space sets the words apart. Both searches start from a dot, cut a bounded stretch of text beside
 * it and judge the parts with one shared test. Accounts come first and need only the text; file
 * names also accept parts of the people found before.
 */
import { getEchoStrategy } from '../profiles/registry';
import type { DescribeWord } from '../vocabulary/describe-word';
import { wordSet } from '../word-set';
import type { EngineSpan } from './pii-engine';

const dotInAccount = /\.[a-z]{3}/g;
const accountBefore = /(?<![\p{L}\p{N}_.@/\\$-])[a-z]{3,20}$/u;
/**
 * A dot with a letter behind it is refused, so "anna.brandt.pdf" is left to the search in file
 * names, while a full stop that ends the sentence does no harm.
 */
const accountBehind = /^[a-z][a-z-]{2,25}(?![\p{L}\p{N}_(@/\\=[]|\.[\p{L}\p{N}])/u;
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

/** Tells names in small letters from other words. */
function nameTest(language: string, describe: DescribeWord) {
  const { alsoNames } = getEchoStrategy(language);
  return (part: string) => {
    const word = describe(part[0]!.toUpperCase() + part.slice(1).toLowerCase());
    // A word in `alsoNames` proves nothing by itself, but in a file name it still counts when
    // `found` holds a person called so.
    const isOnlyName = !alsoNames.has(word.norm);
    return { word, isFirstName: isOnlyName && word.isFirstName, isFamily: isOnlyName && word.isSurname };
  };
}
type NameTest = ReturnType<typeof nameTest>;

/** "anna.brandt" */
function* findAccounts(text: string, test: NameTest, inManual: boolean): Generator<EngineSpan> {
  let variables: ReadonlySet<string> | undefined;
  for (const { index } of text.matchAll(dotInAccount)) {
    // 21 characters hold the longest first part, 20 letters, and the one before it. Without that
    // one, the tail of a longer word would pass as whole.
    const first = accountBefore.exec(text.slice(Math.max(0, index - 21), index))?.[0];
    const family = first && accountBehind.exec(text.slice(index + 1, index + 30))?.[0];
    if (!family || noFamily.has(family) || !test(first).isFirstName) continue;
    if (inManual && !test(family).word.looksLikeSurname) continue; // "deb.deps"
    // Built once, for the first candidate that gets this far. One "job.entry =" rules out "job"
    // before a dot in the whole text.
    variables ??= new Set(Array.from(text.matchAll(variable), ([, name]) => name!));
    if (variables.has(first)) continue;
    const [start, end] = [index - first.length, index + 1 + family.length];
    yield { start, end, text: text.slice(start, end), label: 'private_username', confidence: 0.8 };
  }
}

/** "lease_brandt.docx", "AnnaBrandt_scan.jpg" */
function* findInFileNames(text: string, people: readonly EngineSpan[], test: NameTest): Generator<EngineSpan> {
  let known: ReadonlySet<string> | undefined;
  for (const { index } of text.matchAll(documentEnding)) {
    // The match ends at the dot, so `from` follows from its length. In "lease_brandt.docx" the dot
    // is at 12, `from` is 0 and "brandt" spans 6 to 12.
    const stem = /[\p{L}\p{M}\d_.-]+$/u.exec(text.slice(Math.max(0, index - longestFileName), index))?.[0] ?? '';
    const from = index - stem.length;
    // Both sides are compared by `norm`. Parts under four letters, such as "von", are left out.
    known ??= new Set(
      people.flatMap(({ text: name }) => name.match(/\p{L}{4,}/gu) ?? []).map((part) => test(part).word.norm),
    );
    for (const { 0: part, index: at } of stem.matchAll(/\p{Lu}?\p{Ll}{2,}|\p{Lu}{3,}/gu)) {
      const { word, isFirstName, isFamily } = test(part);
      if (!isFirstName && !isFamily && !known.has(word.norm)) continue;
      const [start, end] = [from + at, from + at + part.length];
      yield { start, end, text: part, label: 'private_person', confidence: 0.8 };
    }
  }
}

/** Finds people whose names stand inside accounts and the names of files. `found` are those that the text names already. */
export function* findInJoinedWords(
  text: string,
  found: readonly EngineSpan[],
  language: string,
  describe: DescribeWord,
  inManual: boolean,
): Generator<EngineSpan> {
  const test = nameTest(language, describe);
  yield* findAccounts(text, test, inManual);
  yield* findInFileNames(
    text,
    found.filter(({ label }) => label === 'private_person'),
    test,
  );
}
