/*
 * Decides whether a name is a known phrase for a public body with nothing behind it but a place.
 * Phrases, prepositions and places are folded once at load, and each name is folded the same way,
 * so inflected or accented forms compare as plain letters. Capitals are lost in that, so the
 * unfolded words are kept beside the folded ones, under the same indexes.
 */
import { type InstitutionData, institutionData, placeNameStarters } from '../vocabulary/words/institutions';
import { companyLegalFormPattern, cyrillicCompanyPattern } from './company-patterns';

/** The form in which names of public bodies are compared: small letters without marks. */
const foldRoleText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[łŁ]/g, 'l')
    .replaceAll('ß', 'ss')
    .replace(/[’`]/g, "'")
    .toLowerCase();

const foldedSet = (words: readonly string[]) => new Set(words.map(foldRoleText));
const compile = ({ preps, places = [], institutions }: InstitutionData) => ({
  preps: foldedSet(preps),
  places: foldedSet(places),
  institutions: institutions.map(({ phrase, place }) => ({
    re: new RegExp(`^(?:${foldRoleText(phrase)})(?=\\s|$)`, 'u'),
    place,
  })),
});
type CompiledInstitutions = ReturnType<typeof compile>;
const institutionPatterns = institutionData.map(compile);

/**
 * Commas, colons and full stops go only at the end, with quotes and brackets at both.
 */
const edges = /^[\s"'„“”«»([]+|[\s"'„“”«»)\].,;:]+$/g;
const maxBarePlaces = 2;
const maxPlaceGroups = 2;

const isCapitalisedWord = (word: string | undefined): boolean =>
  word !== undefined && /^(?:\p{Lu}[\p{L}'’]*|m\.st\.)(?:-\p{L}+)*\.?$/u.test(word);

/** Whether a text names a court, an office or another public body, in any language. Companies never do. */
export function looksLikeInstitution(text: string): boolean {
  if (/\d/.test(text) || companyLegalFormPattern.test(text) || cyrillicCompanyPattern.test(text)) return false;
  const name = text.replace(edges, '');
  if (!name) return false;
  const words = name.split(/\s+/);
  const folded = words.map(foldRoleText);
  const joined = folded.join(' ');
  // Phrase and prepositions come from the same entry, so those of one entry never serve another.
  // If the tail fails for one phrase, the next may still fit.
  return institutionPatterns.some((data) =>
    data.institutions.some(({ re, place }) => {
      const phrase = re.exec(joined)?.[0];
      return phrase !== undefined && placeTailAllowed(data, place, words, folded, phrase.split(' ').length);
    }),
  );
}

/** Whether the words from `next` on only say where the public body is. */
function placeTailAllowed(
  { preps, places }: CompiledInstitutions,
  kind: 'none' | 'bare' | undefined,
  words: readonly string[],
  folded: readonly string[],
  next: number,
): boolean {
  // In "d'Orléans" preposition and place are one word, so the capital is looked for behind the
  // first two signs.
  const isElided = (i: number) =>
    preps.has("d'") && folded[i]!.length > 2 && folded[i]!.startsWith("d'") && isCapitalisedWord(words[i]!.slice(2));
  const prepositionAt = (i: number) => preps.has(folded[i]!) || isElided(i);
  // The first half of a double name is enough: "Warmińsko-Mazurskie" is looked up as "warminsko"
  // too.
  const isKnownPlaceWord = (i: number) =>
    isCapitalisedWord(words[i]) && (places.has(folded[i]!) || places.has(folded[i]!.split('-', 1)[0]!));

  if (next >= words.length) return true;
  if (kind === 'none') return false;
  let i = next;
  if (kind === 'bare' && !prepositionAt(i)) {
    while (i < words.length && i < next + maxBarePlaces && !prepositionAt(i) && isKnownPlaceWord(i)) i++;
    if (i === next) return false;
  }
  // Each round takes a preposition and its place. In "Sąd Rejonowy w Gdyni we Lwowie na Pradze"
  // the third round meets the limit of two and refuses.
  for (let groups = 0; i < words.length; groups++) {
    if (groups === maxPlaceGroups || !prepositionAt(i)) return false;
    let place = i;
    if (!isElided(i)) {
      place = preps.has('of') && folded[i + 1] === 'the' ? i + 2 : i + 1;
      // A preposition at the very end fails here too, as there is no word behind it.
      if (!isCapitalisedWord(words[place])) return false;
    }
    i = place + 1;
    // A place of two words, such as "Nowym Sączu", counts as one if its first word is a known
    // starter.
    if (placeNameStarters.has(folded[place]!) && isCapitalisedWord(words[i]) && !prepositionAt(i)) i++;
  }
  return true;
}
