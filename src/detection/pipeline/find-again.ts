import { saysNothing } from '../../shared/find-readable-values';
import { findValues } from '../../shared/find-values';
import { identityOf } from '../../shared/placeholder-numbering';
import { legalFormAtEnd, legalFormBefore } from '../engines/company-patterns';
import type { EngineSpan } from '../engines/pii-engine';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { overlapsAny, type Range } from '../ranges';
import { wordDescriber } from '../vocabulary/describe-word';
import type { NameWords } from '../vocabulary/name-words';
import { findNamesAgain } from './find-names-again';
import { findStreetsAgain } from './find-streets-again';
import type { SpanHit } from './merge-spans';
import type { NameText } from './name-text';
import { propagateStems } from './propagate-stems';

/** "Plöck 17a" of "Plöck 17a, 69117 Heidelberg", "14 Castle Gate" of "14 Castle Gate, Lincoln" */
const streetAndNumber =
  /^(?:\p{L}[^,;\n\d]{3,50} \d{1,4} ?\p{L}?(?=[,;\n]| \d)|\d{1,4}\p{L}? \p{L}[^,;\n\d]{3,50}(?=[,;\n].*\d))/su;

const persons = new Set(['private_person'] as const);
const placeOf = ({ start, end }: Range) => start * 2 ** 20 + (end - start);
const hasCase = ({ text }: EngineSpan) => /\p{Lu}|\p{Ll}/u.test(text);

/** Longer ones are keys that are known by their form. */
const longestValue = 500;

/** Whether a word is a part of "shop.example.com". */
const isInDomain = (text: string, start: number, end: number) =>
  text[start - 1] === '.' || /^\.\p{L}/u.test(text.slice(end, end + 2));

/** Finds the further places of what rules found: names in all their forms, everything else as it stands. */
export function findAgain(places: NameText, hits: readonly SpanHit[]): SpanHit[] {
  const { text, words } = places;
  const found = hits.filter(({ engineId }) => engineId === 'presidio' || engineId === 'title-rule');
  const names = found.filter(({ span }) => span.label === 'private_person');
  const known = new Set(found.map(({ span }) => placeOf(span)));
  const overlapsOther = overlapsAny(hits.filter(({ span }) => span.label !== 'private_person').map(({ span }) => span));
  const isNew = (place: Range) =>
    !known.has(placeOf(place)) &&
    !(overlapsOther(place.start, place.start + 1) && overlapsOther(place.end - 1, place.end));
  const written = names.map(({ span }) => span).filter(hasCase);
  const values = found
    .map(({ span }) => span)
    .filter((span) => (span.label !== 'private_person' || !hasCase(span)) && span.label !== 'private_url')
    .flatMap((span) => [span, ...withoutLegalForm(span), ...withoutTown(span)])
    .filter((span) => !isPlainWord(span, words.strategy))
    .concat(distinct(written).flatMap((span) => userNameOf(span, words)));
  const addresses = found.map(({ span }) => span).filter(({ label }) => label === 'private_address');
  const streets =
    addresses.length > 0 && !words.strategy.strictSuffixes
      ? [...findStreetsAgain(places, addresses)].filter(isNew)
      : [];
  const again = [...namesAgain(places, written, isNew), ...valuesAgain(text, values, isNew), ...streets].map(
    (span) => ({
      span,
      engineId: 'echo',
    }),
  );
  if (!words.strategy.cjkScan && !words.strategy.particles) return again;
  const settings = { enabled: true, requireAgreement: false };
  return [...again, ...propagateStems(places, [...names, ...again], settings, persons)];
}

function namesAgain(places: NameText, found: readonly EngineSpan[], isNew: (place: Range) => boolean): EngineSpan[] {
  const { text, words: reader } = places;
  const { strategy } = reader;
  const search = (names: readonly EngineSpan[]) =>
    findNamesAgain(
      places,
      names.map((span) => span.text),
      isNew,
    ).map(({ start, end, name }) => {
      const { text: propagatedFrom, label, confidence } = names[name]!;
      return { start, end, text: text.slice(start, end), label, confidence, propagatedFrom };
    });
  const names = distinct(found);
  const again = search(names);
  // "Kowalska" has led to "Anna Kowalska", who may stand alone as "Anna". "KYJOV-ANNA" is a till.
  const describe = wordDescriber(strategy.language);
  const known = new Set(names.flatMap((span) => reader.readName(span.text).words));
  const isLearnt = ({ text: name }: EngineSpan) => {
    const isNewWord = reader.readName(name).words.some((word) => !known.has(word));
    return isNewWord && name.includes(' ') && strategy.splitComponents(name).some((word) => describe(word).isFirstName);
  };
  return [...again, ...search(distinct(again).filter(isLearnt))];
}

const distinct = (spans: readonly EngineSpan[]) => [...new Map(spans.map((span) => [span.text, span])).values()];

/** Trades of firms that are named after people. "Green Lane" without "Surgery" is a street. */
const partnership = / (?:Solicitors|Attorneys|Accountants|(?:Estate|Letting) Agents)$/;

/** "Northwind Freight Ltd" is called "Northwind Freight" elsewhere. A single word may mean anything. */
function withoutLegalForm(span: EngineSpan): SpanHit['span'][] {
  if (span.label !== 'private_org') return [];
  const text = span.text.replace(legalFormAtEnd, '').replace(partnership, '').replace(legalFormBefore, '');
  return text !== span.text && /\s|^[«"„“]/.test(text) ? [{ ...span, text, propagatedFrom: span.text }] : [];
}

/** The street and the number of an address also stand alone. */
function withoutTown(span: EngineSpan): SpanHit['span'][] {
  const text = span.label === 'private_address' && streetAndNumber.exec(span.text)?.[0];
  return text ? [{ ...span, text }] : [];
}

/** A user may be called "main", too. */
function isPlainWord({ label, text }: EngineSpan, strategy: EchoStrategy): boolean {
  if (label !== 'private_username' || !/^\p{Ll}+$/u.test(text)) return false;
  return !wordDescriber(strategy.language)(text[0]!.toUpperCase() + text.slice(1)).mayBeName;
}

/** "rachterberg" is Ruth Achterberg. Shorter ones may be ordinary words: "shall" is no Sam Hall. */
function userNameOf(span: EngineSpan, reader: NameWords): EngineSpan[] {
  const { words, family } = reader.readName(span.text);
  const [first = '', last = ''] = [words[0], words.at(-1)];
  const isWhole = !family.has(first) && family.has(last) && last.length > 5;
  return isWhole ? [{ ...span, text: first[0] + last, label: 'private_username' }] : [];
}

/** "pushes onto the array": what has an article is no user. */
const articleBefore = /(?<!\p{L})(?:the|an|this|each|der|die|das|ein|eine|le|une?|el|il|lo|una|het|een|uma?)\s$/iu;

function valuesAgain(
  text: string,
  found: readonly SpanHit['span'][],
  isNew: (place: Range) => boolean,
): SpanHit['span'][] {
  const values = [...new Map(found.map((span) => [identityOf(span.label, span.text), span])).values()].filter(
    (span) => !saysNothing.test(span.text) && span.text.length <= longestValue,
  );
  const places = findValues(
    text,
    values.map((span) => span.text),
  );
  const isUser = ({ value }: { readonly value: number }) => values[value]!.label === 'private_username';
  const hasArticle = ({ start }: Range) => articleBefore.test(text.slice(Math.max(0, start - 6), start));
  const ordinary = new Set(places.filter((place) => isUser(place) && hasArticle(place)).map(({ value }) => value));
  return places.flatMap(({ start, end, value }) => {
    const { label, confidence, text: known, propagatedFrom } = values[value]!;
    if (!isNew({ start, end }) || ordinary.has(value)) return [];
    if (label === 'private_username' && isInDomain(text, start, end)) return [];
    const place = text.slice(start, end);
    const isCompany = label === 'private_org' && !/(?<!\p{L})\p{Ll}{4}/u.test(place); // "NORTHWIND FREIGHT"
    return isCompany || identityOf(label, place) === identityOf(label, known)
      ? [{ start, end, text: place, label, confidence, ...(propagatedFrom && { propagatedFrom }) }]
      : [];
  });
}
