import type { Range } from '../pipeline/ranges';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { firstNamesIn } from '../profiles/first-names';
import { wordSet } from '../word-set';

/** How people write who leave out capitals and apostrophes. */
const careless =
  /(?<![\p{L}.("'/=[])i(?:['’](?:m|ve|ll|d))? (?!in |is |of |to |from |and |or |th )\p{Ll}{2,12}(?= )|(?<!\p{L})(?:im|ive|dont|didnt|cant|thats|hes|shes|omg|lol|tmrw|gonna|hiya|yeah|pls)(?!\p{L})/gu;
const shortNames = wordSet('amy ben bob dan ian jim kev lee leo liz lou sam tim tom zoe');
/** First names that are words as well, beside those that the language lists. */
const wordsToo = wordSet(`
  amber beat carmine coos corrie curt derrick dirk eddy emir fanny felicity flora frank glen greet grit hardy harm hazel heather
  hector iris jack jade jasper jetty joke josh kelvin lech lien lies lily lino lore ludo mads marina mason mattes melody
  mien modest nadir nick peer piers poppy puck ravish rick robin rosemary rowan ruby sally sander sandy serge sienna teddy tiny
  trees victor viola violet warren wellington willy wolfram
`);
const word = /(?<![\p{L}\p{N}@._/-])\p{Ll}{3,20}(?![\p{L}\p{N}@_/-]|\.\p{L})/gu;
const title = /(?<!\p{L})mrs? $/u;

const known = new Map<string, ReadonlySet<string>>();

/** Finds first names in small letters, "becca told simon", where a text is written without care. */
export function* findSmallNames(text: string, { language, alsoNames }: EchoStrategy): Generator<Range> {
  if (language !== 'en' || (text.match(careless)?.length ?? 0) < 2) return;
  let names = known.get(language);
  if (!names) {
    const small = Array.from(firstNamesIn(language), (name) => name.toLowerCase());
    names = new Set(
      small.filter((name) => (name.length > 3 || shortNames.has(name)) && !wordsToo.has(name) && !alsoNames.has(name)),
    );
    known.set(language, names);
  }
  for (const { 0: found, index } of text.matchAll(word))
    if (names.has(found) || title.test(text.slice(Math.max(0, index - 5), index)))
      yield { start: index, end: index + found.length };
}
