import type { EchoStrategy } from '../../profiles/echo-strategy';
import type { Range } from '../../ranges';
import type { TextWords } from '../../vocabulary/text-words';
import type { WordToken } from '../../vocabulary/tokenize-words';
import { wordSet } from '../../word-set';

/** What only people do. */
const deeds = wordSet(`
  sagt sagte meint meinte fragt fragte antwortet antwortete will wollte möchte glaubt glaubte weiß wusste hofft hoffte
  schreibt schrieb ruft rief anruft telefoniert telefonierte klingelt klingelte schläft schlief weint weinte lacht lachte
  schimpft schimpfte jammert klagt klagte behauptet behauptete verspricht versprach bittet bat beschwert wünscht wünschte
  verlangt verlangte erzählt erzählte erklärt erklärte bestätigt bestätigte bestreitet bestritt unterschreibt unterschrieb
  verweigert verweigerte isst aß trinkt trank wohnt wohnte
`);

/** He needs no article either. */
const god = /^gott(?:es)?$/;

interface Found {
  readonly places: WordToken[];
  deeds: number;
  articles: number;
  /** How often it stands inside a sentence, where an adverb would begin small. */
  inside: number;
}

/**
 * German gives every noun a capital, so a family name that nobody knows looks like one. But a name has no article, and
 * says, wants and sleeps: "Wottawa klingelt. Bei Wottawa Verband wechseln."
 */
export function* findSubjects(words: TextWords, { articles }: EchoStrategy): Generator<Range> {
  if (!articles) return;
  const { tokens } = words;
  const nouns = new Map<string, Found>();
  for (let at = 0; at < tokens.length; at++) {
    const token = tokens[at]!;
    if (!token.word.cap || token.word.text.length < 4 || !words.mayStandInRun(token) || god.test(token.word.norm))
      continue;
    const found = nouns.get(token.word.norm) ?? { places: [], deeds: 0, articles: 0, inside: 0 };
    nouns.set(token.word.norm, found);
    found.places.push(token);
    const [before, next] = [tokens[at - 1], tokens[at + 1]];
    const isAdjective = /^\p{Ll}+e[nrsm]?$/u.test(before?.word.text ?? '');
    if (!words.startsSentence(at)) found.inside++;
    if (before?.word.isArticle || (isAdjective && tokens[at - 2]?.word.isArticle)) found.articles++;
    else if (!words.areSpaced(before, token) && words.areSpaced(token, next) && deeds.has(next!.word.text))
      found.deeds++;
  }
  for (const { places, deeds, articles, inside } of nouns.values())
    if (places.length > 1 && deeds > 0 && inside > 0 && articles === 0) yield* places;
}
