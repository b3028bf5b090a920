import { overlapsAny } from '../../shared/overlaps-any';
import type { NameScript } from '../engines/name-scripts/name-script';
import type { EngineSpan } from '../engines/pii-engine';
import { countBy } from './count-by';
import { findPlaces, type StemPlace } from './find-stems';

/** What no list holds, and is found once in so many places, is an ordinary word: "伺服器". */
const mostPlaces = 30;
/** The same for the part of a name that is an ordinary word as well: "כוכב". */
const mostPlacesOfWord = 5;

/** The places that lie in no other one. */
function outermost(places: readonly StemPlace[]): StemPlace[] {
  let last = 0;
  return places.filter(({ end }) => {
    if (end <= last) return false;
    last = end;
    return true;
  });
}

const isListed = (name: string, { namesAt }: NameScript): boolean =>
  [...namesAt(name, 0)].some(({ end, isUnknown }) => end === name.length && !isUnknown);

/**
 * Finds the further places of names, and of the parts of them, in a language without capitals. What stands inside longer
 * words more often than alone is no name: "プログラム".
 */
export function findScriptNamesAgain(
  text: string,
  names: readonly EngineSpan[],
  covered: readonly EngineSpan[],
  script: NameScript,
): EngineSpan[] {
  const owners = new Map<string, EngineSpan>();
  for (const name of [...names].sort((a, b) => b.text.length - a.text.length))
    for (const part of script.partsOf(name.text)) if (!owners.has(part)) owners.set(part, name);

  const overlaps = overlapsAny(covered);
  const places = outermost(findPlaces(text, [...owners.keys()]).filter(({ start, end }) => !overlaps(start, end)));
  const words = places.filter((place) => script.isWord(text, place));
  const found = countBy(names.map((name) => name.text));
  const everywhere = countBy(places.map(({ stem }) => stem));
  const alone = countBy(words.map(({ stem }) => stem));
  const isName = (part: string) =>
    2 * alone[part]! >= everywhere[part]! &&
    (!script.isAlsoWord?.(part) ||
      alone[part]! <= mostPlacesOfWord * Math.max(found[part] ?? 0, found[owners.get(part)!.text]!)) &&
    (!found[part] || alone[part]! <= mostPlaces * found[part] || isListed(part, script));
  const parts = new Set(Object.keys(alone).filter(isName));
  return words
    .filter(({ stem }) => parts.has(stem))
    .map(({ start, end: stemEnd, stem }) => {
      const end = script.endOfForm?.(text, stemEnd) ?? stemEnd;
      const { label, confidence, text: propagatedFrom } = owners.get(stem)!;
      return { start, end, text: text.slice(start, end), label, confidence, propagatedFrom };
    });
}
