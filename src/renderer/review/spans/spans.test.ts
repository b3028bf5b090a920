/*
 * Exercises the span helpers on short marked texts: decisions, edits by selection, the redacted
 * preview and the risk of what is kept. `readMarkedSpans` turns `{label:value}` marks into plain
 * text and spans, and values listed in its second argument start out rejected. Comparisons with
 * `toBe` on lists check identity, because the helpers hand back the same list when nothing
 * changes.
 */
import { describe, expect, it } from 'vitest';
import { maskFromSpans } from '../../../shared/mask-entries';
import type { PiiLabel } from '../../../shared/pii';
import { describeSpans, readMarkedSpans } from '../../testing/read-marked-spans';
import {
  acceptConfidentSpans,
  countPending,
  labelRedactionState,
  setLabelRedacted,
  setPendingDecision,
  setSpanDecision,
  spanKey,
} from './decide-spans';
import { applyManualSpans, markSelection } from './edit-spans';
import { buildRedactedPreview } from './redacted-preview';
import { assessResidualRisk } from './residual-risk';

describe('decisions', () => {
  const { spans } = readMarkedSpans('{private_org:Acme} {private_person:Jan} {private_org:Zorza} {private_org:Bux}', [
    'Zorza',
  ]);

  it('in bulk take only what is pending, in view', () => {
    // Acme starts at 0 and is the one span out of view. Zorza is in view but already rejected, so
    // a bulk decision leaves it alone.
    const inView = ({ start }: { start: number }) => start > 0;
    expect(countPending(spans)).toBe(3);
    expect(describeSpans(setPendingDecision(spans, 'accepted', inView))).toBe(
      'Acme pending, Jan accepted, Zorza rejected, Bux accepted',
    );
    expect(setPendingDecision(spans, 'accepted', () => false)).toBe(spans);
  });

  it('at a threshold take the spans in view that reach it', () => {
    // Acme sits exactly on the threshold of 0.8 and is taken, Jan falls just short, and Zorza
    // stays rejected despite a confidence of 1.
    const graded = spans.map((span, i) => ({ ...span, confidence: [0.8, 0.79, 1, 0.9][i]! }));
    const accepted = (inView: (span: { text: string }) => boolean) =>
      describeSpans(acceptConfidentSpans(graded, 0.8, inView));
    expect(accepted(() => true)).toBe('Acme accepted, Jan pending, Zorza rejected, Bux accepted');
    expect(accepted(({ text }) => text !== 'Bux')).toBe('Acme accepted, Jan pending, Zorza rejected, Bux pending');
  });

  it('on all organisations go from mixed to redacted to kept', () => {
    const org = 'private_org';
    const accepted = setSpanDecision(spans, spanKey(spans[0]!), 'accepted');
    expect(labelRedactionState(accepted, org)).toBe('mixed');
    // Switching redaction on only turns rejected spans back to pending, so Acme keeps its
    // acceptance and Jan has another label.
    const redacted = setLabelRedacted(accepted, org, true);
    expect(describeSpans(redacted)).toBe('Acme accepted, Jan pending, Zorza pending, Bux pending');
    expect(labelRedactionState(redacted, org)).toBe('redacted');
    // Switching it off rejects accepted spans too. Their acceptance is not remembered: switching
    // on again would make Acme pending.
    const kept = setLabelRedacted(redacted, org, false);
    expect(describeSpans(kept)).toBe('Acme rejected, Jan pending, Zorza rejected, Bux rejected');
    expect(labelRedactionState(kept, org)).toBe('off');
  });
});

describe('dragging over', () => {
  // In the plain text Jan Nowak stands at 5 to 14 and Zorza at 16 to 21, ends excluded.
  const { text, spans } = readMarkedSpans('Dear {private_person:Jan Nowak}, {private_org:Zorza}. Ask Ewa.');

  // A span is a candidate when it overlaps or merely touches the selection, as "Dear " (0 to 5)
  // does with Jan Nowak. Selecting "an Nowak, Zo" (6 to 18) shares 8 characters with Jan Nowak and
  // 2 with Zorza, so the former grows to 5 to 18. If Zorza is selected it grows to 6 to 21
  // instead. In the last row the selected name ends two characters before the selection, so it is
  // no candidate and Zorza is set to the bounds it already has.
  it.each([
    ['a part of a name shrinks it', 'Nowak', null, 'Nowak pending, Zorza pending'],
    ['more than a name grows it', 'Nowak, ', null, 'Jan Nowak,  pending, Zorza pending'],
    ['the text right before a name grows it', 'Dear ', null, 'Dear Jan Nowak pending, Zorza pending'],
    ['plain text adds a name', 'Ewa', null, 'Jan Nowak pending, Zorza pending, Ewa accepted'],
    ['two names moves the one that shares more', 'an Nowak, Zo', null, 'Jan Nowak, Zo pending, Zorza pending'],
    ['two names moves the selected one', 'an Nowak, Zo', 'Zorza', 'Jan Nowak pending, an Nowak, Zorza pending'],
    ['a name up to the next one changes nothing', 'Zorza', 'Jan Nowak', 'Jan Nowak pending, Zorza pending'],
  ])('%s', (_, selection, selected, expected) => {
    const start = text.indexOf(selection);
    const chosen = spans.find((span) => span.text === selected);
    const result = markSelection(
      spans,
      { start, end: start + selection.length },
      chosen ? spanKey(chosen) : null,
      text,
    );
    expect(describeSpans(result.spans)).toBe(expected);
    // Moving a span has to cut its text anew, or the text would no longer match the bounds.
    expect(result.spans.every((span) => span.text === text.slice(span.start, span.end))).toBe(true);
  });

  it('numbers new spans on from those of their label', () => {
    const add = (value: string) => {
      const start = text.indexOf(value);
      return { start, end: start + value.length, label: 'private_person' as const };
    };
    // Numbers follow the order of the items, while the result is in text order, so Ask carries 3
    // but stands before Ewa with 2. Zorza already has a span at that place, which is accepted with
    // its own label and placeholder instead of the label passed in.
    const added = applyManualSpans(spans, [add('Ewa'), add('Ask'), add('Zorza')], text);
    expect(added.map(({ placeholder, label, decision }) => [placeholder, label, decision])).toEqual([
      ['<PRIVATE_PERSON_1>', 'private_person', 'pending'],
      ['<PRIVATE_ORG_2>', 'private_org', 'accepted'],
      ['<PRIVATE_PERSON_3>', 'private_person', 'accepted'],
      ['<PRIVATE_PERSON_2>', 'private_person', 'accepted'],
    ]);
    // An accepted span at the same place makes the item a no-op.
    expect(applyManualSpans(added, [add('Ewa')], text)).toBe(added);
  });
});

describe('the redacted preview', () => {
  const marked = '{private_person:Jan}, {private_org:Zorza} {private_person:Ewa}\n\n{private_person:jan} and Bux';

  it('numbers a source as the whole text does', () => {
    const { text, spans } = readMarkedSpans(marked, ['Zorza']);
    // The search is case-sensitive and finds the second mention, so the window leaves out the
    // first three spans.
    const page = { start: text.indexOf('jan'), end: text.length };
    const preview = buildRedactedPreview(text, spans, maskFromSpans(spans, null), page);
    // "jan" shares its number with the earlier "Jan" outside the window, and Bux stays because no
    // span covers it.
    expect(preview.output.text).toBe('<PERSON_1> and Bux');
    // Spans before the window get their tokens as well, since the fate of a span does not depend
    // on what is shown.
    expect(spans.map(preview.labelOf)).toEqual([
      { kind: 'token', token: '<PERSON_1>' },
      { kind: 'kept' },
      { kind: 'token', token: '<PERSON_2>' },
      { kind: 'token', token: '<PERSON_1>' },
    ]);
  });

  it('says what a span inside another one becomes, and leaves out what is not in the text', () => {
    const { text, spans } = readMarkedSpans('{private_address:27 Harrow Lane} x');
    // Lies within the address at 0 to 14, so the run that covers it starts earlier and the result
    // is `part`, not `token`.
    const inner = { ...spans[0]!, start: 3, end: 9, label: 'private_person' as const };
    // Its end is past the 16 characters of the text. It is dropped before the masking and does not
    // make the preview fail.
    const outside = { ...inner, end: 99 };
    const { labelOf, output } = buildRedactedPreview(text, [...spans, inner, outside], []);
    expect(output.text).toBe('<ADDRESS_1> x');
    expect(labelOf(inner)).toEqual({ kind: 'part', token: '<ADDRESS_1>' });
    expect(labelOf(outside)).toEqual({ kind: 'unknown' });
  });

  it('fails for a label that nobody knows, unless it is kept in clear', () => {
    // A rejected span is filtered out before the text is pseudonymised, so its unknown label does
    // no harm there.
    const odd = (decision: 'pending' | 'rejected') => {
      const { text, spans } = readMarkedSpans('{private_person:Jan}');
      return buildRedactedPreview(text, [{ ...spans[0]!, label: 'private_pet' as PiiLabel, decision }], []).failed;
    };
    expect([odd('pending'), odd('rejected')]).toEqual([true, false]);
  });
});

it.each([
  [
    'private_date private_org',
    'legal',
    'medium',
    'Quasi-identifiers kept together (Date + Organisation) — combination may re-identify',
  ],
  ['private_date', 'secure', 'low', 'Date kept in output'],
  ['private_date', 'medical', 'medium', 'Date kept — identifying in clinical context'],
  ['private_person private_person', 'legal', 'high', 'Name ×2 kept in output (not redacted)'],
  ['private_ip', 'medical', 'low', ''],
] as const)('rates the risk of keeping %s in %s mode as %s', (labels, mode, level, detail) => {
  // Each label becomes a mark with the value "kept", which starts out rejected. The added key
  // stays pending and is the one redacted span: two labels give 3 found, 1 redacted and 2
  // residual.
  const { spans } = readMarkedSpans(`${labels.replace(/\w+/g, '{$&:kept}')} {private_key:x}`, ['kept']);
  const { contributors, ...risk } = assessResidualRisk(spans, mode);
  expect(contributors.map((each) => each.detail).join()).toBe(detail);
  expect(risk).toEqual({ level, found: spans.length, redacted: 1, residual: spans.length - 1 });
});
