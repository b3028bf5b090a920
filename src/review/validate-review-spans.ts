/*
 * Checks spans that come from outside before they are used, and reduces them to the fields the
 * sender may decide. A check is a pair of a test and a reason; checkSpans runs a given list of
 * them over each span and throws at the first that fails, with an error made by its caller.
 * validateReviewSpans runs the full list, then looks for duplicate places and copies the result.
 * The order of the checks matters, as later ones rely on what earlier ones have proved.
 */
import { isRecord } from '../shared/is-record';
import { piiLabels } from '../shared/pii';
import type { ReviewSpan, SpanDecision } from '../shared/review';
import { isCount } from './check-request';

/**
 * Leaves out origin, mergeTail, pageNumber and propagatedFrom. The last three are checked when
 * present, but not passed on.
 */
type CheckedSpan = Pick<
  ReviewSpan,
  'label' | 'start' | 'end' | 'text' | 'placeholder' | 'confidence' | 'detectedBy' | 'decision'
>;

export class SpanValidationError extends Error {
  override readonly name = 'SpanValidationError';

  constructor(reason: string) {
    super(`Invalid review spans: ${reason}`);
  }
}

const maxSpans = 100_000;
const maxDetectors = 16;
const detectorId = /^[a-z][a-z0-9_-]{0,31}$/;
/**
 * For the label private_person this accepts <PRIVATE_PERSON_1>, but not <PRIVATE_PERSON_> or text
 * around it. Being a Map, it knows no inherited names, so a label such as toString is refused.
 */
const placeholderShapes = new Map<unknown, RegExp>(
  piiLabels.map((label) => [label, new RegExp(`^<${label.toUpperCase()}_\\d+>$`)]),
);
const decisions: ReadonlySet<unknown> = new Set<SpanDecision>(['accepted', 'rejected', 'pending']);

const isText = (value: unknown, maxLength: number): value is string =>
  typeof value === 'string' && value.length <= maxLength;

/**
 * The reason starts with a dot because checkSpans puts it right behind the index, as in
 * spans[0].label.
 */
export type SpanCheck = readonly [
  isGood: (span: Record<string, unknown>, textLength: number) => boolean,
  reason: string,
];

export const labelCheck: SpanCheck = [({ label }) => placeholderShapes.has(label), '.label is not a known PII label'];
/**
 * The third check may treat both values as numbers because the first two have passed. Together
 * they give 0 <= start < end <= length, so start needs no upper limit of its own, and an empty
 * span is refused.
 */
export const placeChecks: readonly SpanCheck[] = [
  [({ start }) => isCount(start), '.start must be a whole number, 0 or more'],
  [({ end }, length) => isCount(end) && end <= length, '.end must be a whole number within the source text'],
  [({ start, end }) => (start as number) < (end as number), '.start must lie before .end'],
];
export const decisionCheck: SpanCheck = [
  ({ decision }) => decisions.has(decision),
  '.decision must be accepted, rejected or pending',
];

/** What a span from the window must be like, in the order in which it is checked. */
const checks: readonly SpanCheck[] = [
  labelCheck,
  ...placeChecks,
  [({ text }, length) => isText(text, length), '.text must be a string no longer than the source text'],
  [
    ({ placeholder, label }) => typeof placeholder === 'string' && placeholderShapes.get(label)!.test(placeholder),
    '.placeholder does not have the <LABEL_N> shape for its label',
  ],
  [
    ({ confidence }) => typeof confidence === 'number' && confidence >= 0 && confidence <= 1,
    '.confidence must be a number from 0 to 1',
  ],
  [
    ({ detectedBy }) =>
      Array.isArray(detectedBy) &&
      detectedBy.length <= maxDetectors &&
      detectedBy.every((id) => typeof id === 'string' && detectorId.test(id)),
    `.detectedBy must be a list of at most ${maxDetectors} detector ids`,
  ],
  decisionCheck,
  [({ mergeTail }) => mergeTail === undefined || typeof mergeTail === 'boolean', '.mergeTail must be a boolean'],
  [
    ({ pageNumber }) => pageNumber === undefined || pageNumber === null || isCount(pageNumber),
    '.pageNumber must be a whole number, 0 or more',
  ],
  [
    ({ propagatedFrom }, length) => propagatedFrom === undefined || isText(propagatedFrom, length),
    '.propagatedFrom must be a string no longer than the source text',
  ],
];

/** Throws what `refuse` makes of the first reason against a list of spans. */
export function checkSpans(
  spans: unknown,
  textLength: number,
  checks: readonly SpanCheck[],
  refuse: (reason: string) => Error,
): void {
  if (!Array.isArray(spans)) throw refuse('spans must be a list');
  // Comes before the loop, so that an oversized list is refused without looking at its spans.
  if (spans.length > maxSpans) throw refuse(`too many spans (limit ${maxSpans})`);
  for (const [i, span] of spans.entries()) {
    if (!isRecord(span)) throw refuse(`spans[${i}] must be an object`);
    // Stopping at the first failure is needed, not just quicker: the placeholder check fetches the
    // pattern of the label and would fail with a TypeError if an unknown label got that far.
    for (const [isGood, reason] of checks) if (!isGood(span, textLength)) throw refuse(`spans[${i}]${reason}`);
  }
}

/**
 * Checks a list of spans that the window sent, before anything of it is stored. Answers only the fields that the
 * window may decide.
 */
export function validateReviewSpans(spans: unknown, textLength: number): CheckedSpan[] {
  checkSpans(spans, textLength, checks, (reason) => new SpanValidationError(reason));
  // Catches spans with exactly the same range, such as two at "22:25", whatever their labels.
  // Spans that merely overlap pass.
  const places = new Set<string>();
  return (spans as readonly CheckedSpan[]).map((span, i) => {
    const { label, start, end, text, placeholder, confidence, detectedBy, decision } = span;
    const place = `${start}:${end}`;
    if (places.has(place)) throw new SpanValidationError(`spans[${i}] has the same start and end as an earlier span`);
    places.add(place);
    // Builds a new object from named fields, so extra properties of the sent span are left behind,
    // and copies detectedBy so that the result doesn't share its list with the payload.
    return { label, start, end, text, placeholder, confidence, detectedBy: [...detectedBy], decision };
  });
}
