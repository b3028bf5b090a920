import { findValues } from './find-values';
import { joinMarkedLines, withoutLineMarks } from './line-marks';
import type { TextRange } from './page-quality';
import type { PiiLabel } from './pii';
import { identityOf } from './placeholder-numbering';
import type { ReviewSpan } from './review';

/** A value that is hidden in one place and can be read in others. */
export interface ReadableValue {
  readonly text: string;
  readonly label: PiiLabel;
  readonly places: readonly TextRange[];
}

type Span = Pick<ReviewSpan, 'start' | 'end' | 'text' | 'label' | 'decision' | 'detectedBy'>;

const rules = new Set(['presidio', 'title-rule', 'echo']);
const isSingleWord = (text: string) => !/\s/.test(text.trim());
const startsSmall = /^\p{Ll}/u;
/** Names of accounts that every machine has, and values too short to be told from other text. */
export const saysNothing =
  /^(?:root|admin|administrator|ubuntu|debian|git|postgres|mysql|www-data|nobody|test|guest|.{0,3})$/i;

/**
 * Finds what a redacted text would still show of the values that it hides. Places that the user keeps in clear are no
 * such find. Neither is a single name that rules found: detection has looked for it everywhere, and left only words that
 * mean something else, as in "Frau Richter" and "der Richter". Nor is an account such as "root".
 */
export function findReadableValues(text: string, spans: readonly Span[]): ReadableValue[] {
  const values = new Map<string, Span>();
  const settled = new Set<string>();
  for (const span of spans) {
    if (span.decision === 'rejected') continue;
    const identity = identityOf(span.label, span.text);
    const isLeftOnPurpose =
      (span.label === 'private_person' && isSingleWord(span.text)) ||
      (span.label === 'private_username' && saysNothing.test(span.text));
    if (isLeftOnPurpose && span.detectedBy.some((id) => rules.has(id))) settled.add(identity);
    if (span.text.trim().length > (/\p{Lo}/u.test(span.text) ? 1 : 2)) values.set(identity, span);
  }
  const hidden = [...values].filter(([identity]) => !settled.has(identity));
  const covered = new Uint8Array(text.length);
  for (const { start, end } of spans) covered.fill(1, start, end);

  const readable = new Map<string, { text: string; label: PiiLabel; places: TextRange[] }>();
  const written = hidden.map(([, span]) => joinMarkedLines(span.text));
  const plain = withoutLineMarks(text);
  const places = findValues(text, written);
  if (plain.text !== text) places.push(...findValues(plain.text, written).map(plain.toMarked));
  places.sort((a, b) => a.start - b.start || b.end - a.end);
  for (const { start, end, value } of places) {
    const [identity, { label, text: known }] = hidden[value]!;
    const place = text.slice(start, end);
    if (covered.subarray(start, end).includes(1) || identityOf(label, place) !== identity) continue;
    if (label === 'private_person' && isSingleWord(place) && startsSmall.test(place)) continue;
    covered.fill(1, start, end);
    const found = readable.get(identity) ?? { text: known, label, places: [] };
    readable.set(identity, found);
    found.places.push({ start, end });
  }
  return [...readable.values()];
}
