import { saysNothing } from '../../shared/find-readable-values';
import { findValues } from '../../shared/find-values';
import { identityOf } from '../../shared/placeholder-numbering';
import { legalFormAtEnd, legalFormBefore } from '../engines/company-patterns';
import type { EngineSpan } from '../engines/pii-engine';
import type { Range } from '../ranges';
import type { SpanHit } from './merge-spans';
import type { NameText } from './name-text';

type Found = SpanHit['span'];

/** Trades of firms that are named after people. "Green Lane" without "Surgery" is a street. */
const partnership = / (?:Solicitors|Attorneys|Accountants|(?:Estate|Letting) Agents)$/;

/** "Northwind Freight Ltd" is called "Northwind Freight" elsewhere. A single word may mean anything. */
function withoutLegalForm(span: EngineSpan): Found[] {
  if (span.label !== 'private_org') return [];
  const text = span.text.replace(legalFormAtEnd, '').replace(partnership, '').replace(legalFormBefore, '');
  return text !== span.text && /\s|^[«"„“]/.test(text) ? [{ ...span, text, propagatedFrom: span.text }] : [];
}

/** "Plöck 17a" of "Plöck 17a, 69117 Heidelberg", "14 Castle Gate" of "14 Castle Gate, Lincoln" */
const streetAndNumber =
  /^(?:\p{L}[^,;\n\d]{3,50} \d{1,4} ?\p{L}?(?=[,;\n]| \d)|\d{1,4}\p{L}? \p{L}[^,;\n\d]{3,50}(?=[,;\n].*\d))/su;

/** The street and the number of an address also stand alone. */
function withoutTown(span: EngineSpan): Found[] {
  const text = span.label === 'private_address' && streetAndNumber.exec(span.text)?.[0];
  return text ? [{ ...span, text }] : [];
}

/** A user may be called "main", too, or "delay" where there are delays. */
function isPlainWord({ label, text }: EngineSpan, nameText: NameText): boolean {
  if (label !== 'private_username' || !/^\p{Ll}+$/u.test(text)) return false;
  const { mayBeName, isFirstName } = nameText.describe(text[0]!.toUpperCase() + text.slice(1));
  const isEnglish = nameText.words.strategy.language === 'en';
  const hasForms = isEnglish && ['s', 'es', 'ed', 'ing'].some((ending) => nameText.standsSmall(text + ending));
  return !mayBeName || (hasForms && !isFirstName);
}

/** "rachterberg" is Ruth Achterberg. Shorter ones may be ordinary words: "shall" is no Sam Hall. */
function userNameOf(span: EngineSpan, nameText: NameText): EngineSpan[] {
  const { words, family } = nameText.readName(span.text);
  const [first = '', last = ''] = [words[0], words.at(-1)];
  const isWhole = !family.has(first) && family.has(last) && last.length > 5;
  return isWhole ? [{ ...span, text: first[0] + last, label: 'private_username' }] : [];
}

/** "pushes onto the array": what has an article is no user. */
const articleBefore = /(?<!\p{L})(?:the|an|this|each|der|die|das|ein|eine|le|une?|el|il|lo|una|het|een|uma?)\s$/iu;

/** Longer ones are keys that are known by their form. */
const longestValue = 500;

/** Whether a word is a part of "shop.example.com". */
const isInDomain = (text: string, start: number, end: number) =>
  text[start - 1] === '.' || /^\.\p{L}/u.test(text.slice(end, end + 2));

/** Finds the new places where values stand as they were found, and the user names that are made of the people's names. */
export function findValuesAgain(
  nameText: NameText,
  found: readonly EngineSpan[],
  people: readonly EngineSpan[],
  isNew: (place: Range) => boolean,
): Found[] {
  const { text } = nameText;
  const spellings = found
    .flatMap((span): Found[] => [span, ...withoutLegalForm(span), ...withoutTown(span)])
    .filter((span) => !isPlainWord(span, nameText))
    .concat(people.flatMap((span) => userNameOf(span, nameText)));
  const values = [...new Map(spellings.map((span) => [identityOf(span.label, span.text), span])).values()].filter(
    (span) => !saysNothing.test(span.text) && span.text.length <= longestValue,
  );
  const places = findValues(
    text,
    values.map((span) => span.text),
  );
  const users = places.filter(({ value }) => values[value]!.label === 'private_username');
  /** "the array", "saned(8)" */
  const isThing = ({ start, end }: Range) =>
    articleBefore.test(text.slice(Math.max(0, start - 6), start)) || /^\(\d\)/.test(text.slice(end, end + 3));
  const ordinary = new Set(users.filter(isThing).map(({ value }) => value));
  /** How often a word ends another one, "keyboard-delay", less how often it doesn't. */
  const endings = new Map<number, number>();
  for (const { start, value } of users)
    endings.set(value, (endings.get(value) ?? 0) + (text[start - 1] === '-' ? 1 : -1));
  for (const [value, balance] of endings) if (balance > 0) ordinary.add(value);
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
