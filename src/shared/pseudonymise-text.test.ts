/*
 * Checks the text that pseudonymiseText writes for a source and its mask, and the tokens and runs
 * it reports. Small marked texts and golden files fix the grouping, the numbering and the exact
 * output. The last test compares random masks with a plain model that works unit by unit, and
 * holds applyRedaction to the same result.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { applyRedaction } from './apply-redaction';
import type { MaskEntry } from './mask-entries';
import { piiLabels } from './pii';
import { pseudonymiseText } from './pseudonymise-text';
import { readMarkedText } from './testing/marked-text';
import { randomBelow } from './testing/random-below';

const golden = (name: string) => readFileSync(new URL(`golden/${name}`, import.meta.url), 'utf8');
/**
 * Without a namespace the tokens are short, such as <PERSON_1> in place of <PV_7QK2MX_PERSON_1>,
 * which keeps the expected texts readable.
 */
const preview = (marked: string) => {
  const { source, mask } = readMarkedText(marked);
  return pseudonymiseText(source, mask, { namespace: null });
};
/**
 * A detector's person span that is neither echo nor tail. Fields in "more" come last and override
 * these.
 */
const entry = (start: number, end: number, more?: Partial<MaskEntry>): MaskEntry => ({
  start,
  end,
  label: 'private_person',
  origin: 'detector',
  propagatedFrom: null,
  mergeTail: false,
  ...more,
});

// Stored snapshots hold hashes of this output. A change here locks users out of answers to what they already sent.
it.each([
  [1, 'letter.redacted-1.txt'],
  [2, 'letter.redacted-2.txt'],
] as const)('writes format %i as it always has', (formatVersion, name) => {
  const { source, mask } = readMarkedText(golden('letter.marked.txt'));
  expect(pseudonymiseText(source, mask, { namespace: '7QK2MX', formatVersion }).text).toBe(golden(name));
});

it.each([
  [
    'one name has one token whatever its case and blanks, a label each its own numbers',
    '{private_person:Jan  Kowalski} {private_person:jan kowalski} {private_org:Jan Kowalski} {private_person:Ewa}',
    '<PERSON_1> <PERSON_1> <ORG_1> <PERSON_2>',
  ],
  [
    'an echo shares the token of its seed, wherever that stands',
    '{private_person from Nowak:Nowakiem} {private_person:Nowak} {private_person from Kos:Kosem}',
    '<PERSON_1> <PERSON_1> <PERSON_2>',
  ],
  [
    'a tail never shares a token, and is no seed for an echo',
    '{private_person tail:ski} {private_person tail:ski} {private_person from ski:skim}',
    '<PERSON_1> <PERSON_2> <PERSON_3>',
  ],
  ['blanks alone are equal to nothing', '{private_id: } {private_id: }', '<ID_1> <ID_2>'],
])('%s', (_, marked, expected) => expect(preview(marked).text).toBe(expected));

it('keeps for each token the value that a restored answer gets', () => {
  // The first three spans are one person. Nowak represents them, although the echo Nowakiem comes
  // first and the manual spelling comes later. May never stands in the text by itself, so the echo
  // Mays has to represent its own token.
  const { tokens, legacyGrouping } = preview(
    '{private_person from Nowak:Nowakiem} {private_person legacy:Nowak} {private_person manual:nowak} ' +
      '{private_org manual:Zorza} {private_date from May:Mays}',
  );
  expect(tokens).toEqual([
    {
      body: 'PERSON_1',
      label: 'private_person',
      number: 1,
      representative: 'Nowak',
      representativeKind: 'seed',
      occurrenceCount: 3,
      hasEcho: true,
    },
    expect.objectContaining({ body: 'ORG_1', representative: 'Zorza', representativeKind: 'manual', hasEcho: false }),
    expect.objectContaining({ body: 'DATE_1', representative: 'Mays', representativeKind: 'first_occurrence' }),
  ]);
  expect(legacyGrouping).toBe(true);
});

it('joins spans that overlap and keeps apart those that only touch', () => {
  // The mask is out of order on purpose. 5 to 15 and 0 to 10 join into 0 to 15 with one span
  // absorbed, while 15 to 18 begins where that run ends and keeps its own token. The second run
  // starts at output offset 10, the length of <PERSON_1>.
  const { runs, text } = pseudonymiseText('0123456789abcdefghij', [entry(5, 15), entry(0, 10), entry(15, 18)], {
    namespace: null,
  });
  expect(text).toBe('<PERSON_1><PERSON_2>ij');
  expect(runs.map((run) => [run.sourceStart, run.sourceEnd, run.outputStart, run.absorbedSpans])).toEqual([
    [0, 15, 0, 1],
    [15, 18, 10, 0],
  ]);
});

// "Hello" has five units, so an end of 6 is too far; empty and fractional spans are refused as
// well. "toString" is a name that every plain object inherits, so a label check by bare property
// lookup would accept it.
it.each([
  [[entry(0, 6)], 'SPAN_OUT_OF_RANGE'],
  [[entry(2, 2)], 'SPAN_OUT_OF_RANGE'],
  [[entry(0.5, 2)], 'SPAN_OUT_OF_RANGE'],
  [[entry(0, 2, { label: 'toString' as never })], 'UNKNOWN_LABEL:toString'],
])('refuses a mask it cannot follow', (mask, message) => {
  expect(() => pseudonymiseText('Hello', mask, { namespace: null })).toThrow(new RangeError(message));
});

it('lets nothing of a masked stretch through, and changes nothing else', () => {
  const below = randomBelow(1);
  for (let round = 0; round < 500; round++) {
    // Indexing the string picks single UTF-16 units, so half of the emoji can turn up alone and a
    // span can begin or end inside a pair. The alphabet has no "<", so no complete token can arise
    // from the source itself.
    const source = Array.from({ length: 1 + below(60) }, () => 'abą \n💚_1>'[below(10)]).join('');
    const spans = Array.from({ length: below(12) }, () => {
      const start = below(source.length);
      // The end lies between start + 1 and the source length, so each span is valid and never
      // empty.
      const end = start + 1 + below(source.length - start);
      const kind = [{}, { origin: 'manual' }, { mergeTail: true }, { propagatedFrom: 'ab' }][below(4)];
      return {
        ...entry(start, end, { label: piiLabels[below(piiLabels.length)]!, ...kind }),
        placeholder: '<X_1>',
        decision: 'pending' as const,
      };
    });

    // The model asks two things of each unit: whether a span covers it, and whether a span crosses
    // the border just before it. With spans 0 to 10 and 5 to 15, only unit 0 is hidden with no
    // span running on into it, so one token stands there. A span from 15 would start a second one.
    const hides = (i: number) => spans.some(({ start, end }) => start <= i && i < end);
    const goesOn = (i: number) => spans.some(({ start, end }) => start < i && i < end);
    const expected = source
      .split('')
      .map((unit, i) => (!hides(i) ? unit : goesOn(i) ? '' : '<X_1>'))
      .join('');

    // The model knows where tokens stand but not their labels or numbers, so these are blinded to
    // the placeholder that each span carries for applyRedaction.
    const blindTokens = (text: string) => text.replace(/<PV_7QK2MX_[A-Z]+_\d+>/g, '<X_1>');
    const whole = pseudonymiseText(source, spans, { namespace: '7QK2MX' }).text;
    expect(blindTokens(whole)).toBe(expected);
    expect(applyRedaction(source, spans)).toBe(expected);

    // The cut may fall inside a masked stretch or at either end, which leaves one window empty.
    // The two outputs must still join to the whole text, so a token may be neither lost nor
    // written twice, and its number may not depend on the window.
    const cut = below(source.length + 1);
    const windows = [
      { start: 0, end: cut },
      { start: cut, end: source.length },
    ].map((window) => pseudonymiseText(source, spans, { namespace: '7QK2MX', window }).text);
    expect(windows.join('')).toBe(whole);
  }
});
