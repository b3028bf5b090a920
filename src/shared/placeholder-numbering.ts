import { joinMarkedLines } from './line-marks';
import { type DetectedSpan, type PiiLabel, piiKindOf } from './pii';

type Unnumbered = Omit<DetectedSpan, 'placeholder'>;

export const formatPlaceholder = (label: PiiLabel, number: number): string => `<${label.toUpperCase()}_${number}>`;

const placeholderShape = /^<([A-Z_]+)_(\d+)>$/;

/** Gives out the placeholders behind those that the spans have: for each label the next free number, then the one after. */
export function nextPlaceholders(spans: readonly Pick<DetectedSpan, 'placeholder'>[]): (label: PiiLabel) => string {
  const highest = new Map<string, number>();
  for (const { placeholder } of spans) {
    const [, label, number] = placeholderShape.exec(placeholder) ?? [];
    if (label) highest.set(label, Math.max(highest.get(label) ?? 0, Number(number)));
  }
  return (label) => {
    const number = (highest.get(label.toUpperCase()) ?? 0) + 1;
    highest.set(label.toUpperCase(), number);
    return formatPlaceholder(label, number);
  };
}

/** What two spellings of one value have in common: equal results mean the same person, number or address. Empty for blanks. */
export function identityOf(label: PiiLabel, text: string): string {
  const plain = joinMarkedLines(text).normalize('NFC').replace(/\s+/g, ' ').trim();
  const value = piiKindOf(label).normalize(plain);
  return value && `${label}|${value}`;
}

/**
 * Numbers the spans of a text, which come in text order. A value keeps its placeholder wherever it recurs, and an
 * inflected form found by echo shares that of the name it stands for.
 */
export function assignPlaceholders(spans: readonly Unnumbered[]): DetectedSpan[] {
  const identities = spans.map(({ label, text }) => identityOf(label, text));
  const sources = new Set(identities.filter((_, i) => spans[i]!.propagatedFrom === undefined && !spans[i]!.mergeTail));
  const counts = new Map<PiiLabel, number>();
  const placeholders = new Map<string, string>();

  return spans.map((span, i) => {
    const source = span.propagatedFrom === undefined ? '' : identityOf(span.label, span.propagatedFrom);
    const key = span.mergeTail ? '' : source && sources.has(source) ? source : identities[i]!;
    let placeholder = placeholders.get(key);
    if (!placeholder) {
      const number = (counts.get(span.label) ?? 0) + 1;
      counts.set(span.label, number);
      placeholder = formatPlaceholder(span.label, number);
      if (key) placeholders.set(key, placeholder);
    }
    return { ...span, placeholder };
  });
}
