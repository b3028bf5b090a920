import type { EngineSpan } from '../engines/pii-engine';
import type { Range } from '../ranges';
import { isPatronymic, type NameWords } from '../vocabulary/name-words';
import { isParticle } from '../vocabulary/particles';

/** One word of a name: "g" for a given name, "i" for an initial, "p" for "van" and the like, "f" for any other. */
interface Part extends Range {
  readonly kind: 'g' | 'i' | 'p' | 'f';
  readonly folded: string;
}

/** "Anna Nowak", "J. van der Berg" and "Nowak Anna", "Белов А. В." */
const orders = [/^[gi]+(?:p*f)+$/, /^(?:p*f)+(?:g+i*|i+)$/];
/** Nobody signs in a line with more people than fit into so many words. */
const mostParts = 12;

function partsOf(name: string, reader: NameWords): Part[] {
  return Array.from(name.matchAll(/\p{L}[\p{L}\p{M}'’-]*\.?/gu), ({ 0: word, index }) => {
    const kind = /^\p{Lu}(?:\p{Ll}?\.)?$/u.test(word)
      ? 'i'
      : isParticle.test(word)
        ? 'p'
        : reader.isFirstName(word) || isPatronymic.test(word)
          ? 'g'
          : 'f';
    return { start: index, end: index + word.length, kind, folded: reader.fold(word) };
  });
}

type IsName = (parts: readonly Part[]) => boolean;

/** The names that the words are when each of them passes, or undefined. */
function namesIn(parts: readonly Part[], isName: IsName): (readonly Part[])[] | undefined {
  if (isName(parts)) return [parts];
  for (let cut = 2; cut <= parts.length - 2; cut++) {
    const others = isName(parts.slice(0, cut)) && namesIn(parts.slice(cut), isName);
    if (others) return [parts.slice(0, cut), ...others];
  }
  return undefined;
}

/** "Juan Carlos García Ramos", who is called "Juan Carlos" and "García Ramos" elsewhere. */
const isOnePerson = (names: readonly (readonly Part[])[]) =>
  names.some((name) => name.every(({ kind }) => kind === 'g')) &&
  names.some((name) => name.every(({ kind }) => kind !== 'g'));

const keyOf = (parts: readonly Part[]) =>
  parts
    .filter(({ kind }) => kind !== 'p')
    .map(({ folded }) => folded)
    .join(' ');

/**
 * Makes what takes a find apart that holds several people, as signatures in one line do: "J. Wachtel C. Brehm". A name is
 * told by its order, or by one of the finds that is this name alone.
 */
export function personSeparator(finds: readonly EngineSpan[], reader: NameWords) {
  const persons = new Set(finds.filter(({ label }) => label === 'private_person').map(({ text }) => text));
  const partsOfFound = new Map(Array.from(persons, (text) => [text, partsOf(text, reader)]));
  const known = new Set(Array.from(partsOfFound.values(), keyOf));
  const isKnown: IsName = (parts) => known.has(keyOf(parts));

  const rangesOf = (text: string): readonly Range[] => {
    const parts = partsOfFound.get(text) ?? partsOf(text, reader);
    if (parts.length < 4 || parts.length > mostParts || !/\p{Lu}/u.test(text)) return [];
    for (const order of orders) {
      const names = namesIn(
        parts,
        (some) => some.length < parts.length && (order.test(some.map(({ kind }) => kind).join('')) || isKnown(some)),
      );
      if (names && !isOnePerson(names)) return names.map((name) => ({ start: name[0]!.start, end: name.at(-1)!.end }));
    }
    return [];
  };
  const ranges = new Map<string, readonly Range[]>();

  return <Span extends EngineSpan>(span: Span): Span[] => {
    if (span.label !== 'private_person') return [span];
    const found = ranges.get(span.text) ?? rangesOf(span.text);
    ranges.set(span.text, found);
    if (found.length === 0) return [span];
    return found.map(({ start, end }) => ({
      ...span,
      start: span.start + start,
      end: span.start + end,
      text: span.text.slice(start, end),
    }));
  };
}
