/*
 * Starts from the spans of two engine ids and looks for more places of the same text, tagging each
 * result 'echo'. The spans are split by kind: names with cased letters go to the search by name
 * forms, other values to the literal search and addresses, unless suffixes are strict, to the
 * street search as well. Names without case, in a language that has a name script, come last,
 * because that search must know what the others have covered.
 */
import { overlapsAny } from '../../shared/overlaps-any';
import { nameScriptOf } from '../engines/name-scripts/scripts';
import type { EngineSpan } from '../engines/pii-engine';
import { placeOf, type Range } from '../ranges';
import { findNamesAgain } from './find-names-again';
import { findScriptNamesAgain } from './find-script-names-again';
import { findStreetsAgain } from './find-streets-again';
import { findValuesAgain } from './find-values-again';
import type { SpanHit } from './merge-spans';
import type { NameText } from './name-text';

const isPerson = ({ label }: EngineSpan) => label === 'private_person';
const hasCase = ({ text }: EngineSpan) => /\p{Lu}|\p{Ll}/u.test(text);

/** Finds the further places of what rules found: names in all their forms, everything else as it stands. */
export function findAgain(nameText: NameText, hits: readonly SpanHit[]): SpanHit[] {
  const { strategy } = nameText.words;
  const byRules = hits.filter(({ engineId }) => engineId === 'presidio' || engineId === 'title-rule');
  const found = byRules.map(({ span }) => span);
  const known = new Set(found.map(placeOf));
  const overlapsOther = overlapsAny(hits.map(({ span }) => span).filter((span) => !isPerson(span)));
  // A place is new unless a rule found exactly it, or non-person hits of any engine lie over both
  // its first and its last character. A name at 10–20 stays new beside an address at 10–14, but
  // not under one at 8–25.
  const isNew = (place: Range) =>
    !known.has(placeOf(place)) &&
    !(overlapsOther(place.start, place.start + 1) && overlapsOther(place.end - 1, place.end));
  const people = distinct(found.filter((span) => isPerson(span) && hasCase(span)));
  const script = nameScriptOf(strategy.language);
  const isInScript = (span: EngineSpan) => !!script && isPerson(span) && !hasCase(span);
  // Names without case come here only when the language has no name script; otherwise they would
  // be searched twice.
  const values = found.filter(
    (span) => !(isPerson(span) && hasCase(span)) && !isInScript(span) && span.label !== 'private_url',
  );
  const addresses = strategy.strictSuffixes ? [] : found.filter(({ label }) => label === 'private_address');
  const again = [
    ...findPeopleAgain(nameText, people, isNew),
    ...findValuesAgain(nameText, values, people, isNew),
    ...(addresses.length > 0 ? [...findStreetsAgain(nameText, addresses)].filter(isNew) : []),
  ].map((span) => ({ span, engineId: 'echo' }));
  const names = found.filter(isInScript);
  if (!script || names.length === 0) return again;
  const covered = [...hits, ...again].map(({ span }) => span);
  const parts = findScriptNamesAgain(nameText.text, names, covered, script);
  return [...again, ...parts.map((span) => ({ span, engineId: 'echo' }))];
}

function findPeopleAgain(
  nameText: NameText,
  names: readonly EngineSpan[],
  isNew: (place: Range) => boolean,
): EngineSpan[] {
  const { text, words, describe } = nameText;
  const search = (some: readonly EngineSpan[]) =>
    findNamesAgain(
      nameText,
      some.map((span) => span.text),
      isNew,
    ).map(({ start, end, name }) => {
      const { text: propagatedFrom, label, confidence } = some[name]!;
      return { start, end, text: text.slice(start, end), label, confidence, propagatedFrom };
    });
  const again = search(names);
  // "Kowalska" has led to "Anna Kowalska", who may stand alone as "Anna". "KYJOV-ANNA" is a till.
  const known = new Set(names.flatMap((span) => nameText.readName(span.text).words));
  const isLearnt = ({ text: name }: EngineSpan) => {
    const isNewWord = nameText.readName(name).words.some((word) => !known.has(word));
    return (
      isNewWord && name.includes(' ') && words.strategy.splitComponents(name).some((word) => describe(word).isFirstName)
    );
  };
  // There is one more round and no third. It takes names with a blank that bring a word no
  // starting name had and contain a first name. Its places may repeat those of the first round, as
  // isNew knows only the hits.
  return [...again, ...search(distinct(again).filter(isLearnt))];
}

/**
 * Of spans with the same text the last one stays, in the position of the first.
 */
const distinct = (spans: readonly EngineSpan[]) => [...new Map(spans.map((span) => [span.text, span])).values()];
