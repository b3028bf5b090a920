/*
 * Feeds answers with intact, damaged and foreign tokens to restoreAnswerText, and texts with
 * written-out names to findLeakedOriginals. A single small view serves the restore tests, so each
 * case differs just in the answer. Besides the kind of each finding, the tests check that its
 * offsets fit both the answer and the restored text, that letters touching a value call for a
 * check, and that long hostile input stays fast.
 */
import { expect, it } from 'vitest';
import type { PiiLabel } from '../../shared/pii';
import type { RestoreDiagnostic } from '../../shared/restore';
import { cpuTimeOf } from '../../shared/testing/cpu-time';
import { findLeakedOriginals } from './find-leaked-originals';
import { findNamespaces, restoreAnswerText } from './restore-answer-text';
import type { RestoreView } from './restore-snapshot-store';

/**
 * The literals are token-like texts that the document itself contained. They must come back as
 * written, even where they look like tokens of another snapshot.
 */
const view: RestoreView = {
  formatVersion: 1,
  namespace: '7QK2MX',
  tokens: new Map<string, { label: PiiLabel; representative: string }>([
    ['PERSON_1', { label: 'private_person', representative: 'Jan Kowalski' }],
    ['PERSON_2', { label: 'private_person', representative: 'Anna' }],
    ['SECRET_1', { label: 'secret', representative: 'hunter2' }],
  ]),
  sourceLiterals: new Set(['<EMAIL_7>', '<PV_ABCDEF_PERSON_9>']),
};

/**
 * Secrets are withheld, so SECRET_1 is recognised but its value must not appear in the text.
 */
const restore = (answer: string) => restoreAnswerText(answer, view, new Set(['secret'] as const));

// Each row lists just the fields it is about. Null means that the text is not token-like and
// leaves no diagnostic at all.
it.each<[string, Partial<RestoreDiagnostic> | null]>([
  ['<PV_7QK2MX_PERSON_1>', { kind: 'exact', body: 'PERSON_1', needsReview: false }],
  ['&lt;PV_7QK2MX_PERSON_1&gt;', { kind: 'normalised', normalisations: ['html_entity'] }],
  ['\\u003cPV_7QK2MX_PERSON_1\\u003e', { kind: 'normalised', normalisations: ['unicode_escape'] }],
  ['\\<PV\\_7QK2MX\\_PERSON\\_1\\>', { kind: 'normalised', normalisations: ['markdown_escape'] }],
  ['<pv 7qk2mx person 1>', { kind: 'normalised', normalisations: ['whitespace', 'case'], needsReview: true }],
  ['<PV_7QK2MX_OSOBA_1>', { kind: 'normalised', normalisations: ['label_words'] }],
  ['<PV_7QK2MX_PRIVATE_PERSON_1>', { kind: 'normalised', normalisations: ['label_words'] }],

  ['<PV_7QK2MX_SECRET_1>', { kind: 'withheld', body: 'SECRET_1', needsReview: false }],
  ['<PV_7QK2MX_PERSON_3>', { kind: 'unknown', body: 'PERSON_3', needsReview: true }],
  ['<PV_7QK2MX_PERSON_1_2>', { kind: 'ambiguous', hint: 'several_numbers', candidates: ['PERSON_1', 'PERSON_2'] }],
  ['<PV_8QK2MX_PERSON_1>', { kind: 'wrong_snapshot', namespace: '8QK2MX' }],
  ['<PV_8QK_PERSON_1>', { kind: 'malformed', namespace: '8QK' }],
  ['[[PV_7QK2MX_PERSON_1]]', { kind: 'malformed', shape: 'square_brackets' }],
  ['[PV_7QK2MX_PERSON_1]', { kind: 'malformed', shape: 'square_brackets' }],
  ['＜PV_7QK2MX_PERSON_1＞', { kind: 'malformed', shape: 'fullwidth_brackets' }],
  ['<PV_7QK2MX_PERSON_1', { kind: 'malformed', shape: 'broken' }],
  ['PV_7QK2MX_PERSON_1', { kind: 'malformed', shape: 'no_brackets' }],
  ['<PV_7QK2MX_ЛИЦО_1>', { kind: 'malformed', namespace: '7QK2MX', body: 'ЛИЦО_1' }],
  ['<PV_7QK2MX_TELÉFONO_1>', { kind: 'malformed', body: 'TELÉFONO_1' }],
  ['<PV_7QK2MX_PERSON>', { kind: 'malformed', shape: 'broken' }],
  ['&#60;PV_7QK2MX_PERSON_1&#62;', { kind: 'malformed', body: 'PERSON_1' }],
  ['<  PV_7QK2MX_PERSON_1  >', { kind: 'malformed', body: 'PERSON_1' }],
  ['&#60;PV_7QK2MX_PRIVATE_PERSON_1&#62;', { kind: 'malformed', hint: 'long_label' }],
  ['<PERSON_1>', { kind: 'legacy', needsReview: true }],
  ['<email_7>', { kind: 'source_literal', needsReview: false }],
  ['<PV_ABCDEF_PERSON_9>', { kind: 'source_literal', needsReview: false }],
  ['<PV_7QK2MX_\n  PERSON_1>', { kind: 'malformed', namespace: '7QK2MX', needsReview: true }],
  ['<PV_7QK2\nMX_PERSON_1>', { kind: 'malformed' }],
  ['<PV-7QK2MX-PERSON-1>', { kind: 'malformed' }],
  ['pv-7qk2mx-person-1', { kind: 'malformed' }],
  ['<P V_7QK2MX_PERSON_1>', { kind: 'malformed' }],
  ['<PV_7QK2MX\u200b_PERSON_1>', { kind: 'malformed' }],
  ['PV_SHORT_PERSON_1', null],
  ['<b>', null],
])('reads %s as %j', (raw, expected) => {
  // Blanks and a comma surround the token, so no touching letters can turn needsReview on.
  const answer = `Dear ${raw}, hello`;
  const { segments, diagnostics, counts } = restore(answer);
  expect(diagnostics).toEqual(expected ? [expect.objectContaining({ raw, ...expected })] : []);
  const text = segments.map((segment) => segment.text).join('');
  const isRestored = counts.exact + counts.normalised > 0;
  expect(text).toBe(isRestored ? 'Dear Jan Kowalski, hello' : answer);
  // An exact token of 20 characters stands at 5 to 25 in the answer. Its value, Jan Kowalski, has
  // 12 characters and so stands at 5 to 17 in the restored text.
  for (const { answerStart, answerEnd, restoredStart, restoredEnd } of diagnostics) {
    expect(answer.slice(answerStart, answerEnd)).toBe(raw);
    expect(text.slice(restoredStart, restoredEnd)).toBe(isRestored ? 'Jan Kowalski' : raw);
  }
});

it('shows the letters that were glued to a value, and lets a word with a code in it alone', () => {
  // The x makes the second token part of a longer word, which yields no diagnostic. The
  // underscores around the third are no letters of a word, so it is reported, without them in raw.
  const { diagnostics } = restore('pre<PV_7QK2MX_PERSON_2>om xPV_7QK2MX_PERSON_1 __PV_7QK2MX_PERSON_1__');
  expect(diagnostics).toEqual([
    expect.objectContaining({ kind: 'exact', attachedBefore: 'pre', attachedAfter: 'om', needsReview: true }),
    expect.objectContaining({ kind: 'malformed', raw: 'PV_7QK2MX_PERSON_1' }),
  ]);
});

it('finds nothing to check where words touch by the rules of their script', () => {
  // Han, Kana and Thai are written without blanks between words, so touching letters there are no
  // sign of an ending.
  const { diagnostics, needsReview } = restore(
    '請<PV_7QK2MX_PERSON_1>簽名。<PV_7QK2MX_PERSON_2>さん、ให้<PV_7QK2MX_PERSON_2>ลงนาม',
  );
  expect([diagnostics.length, needsReview]).toEqual([3, false]);
});

it('names each foreign snapshot once', () => {
  // The code in lower case is reported in capitals, the repeated one once. LOUI is no valid code,
  // and <PERSON_1> names no snapshot.
  const answer = '<PV_8QK2MX_ID_1> <pv_9qk2mx_id_1> <PV_8QK2MX_ID_2> <PV_LOUI_ID_1> <PERSON_1>';
  expect(restore(answer).foreignNamespaces).toEqual(['8QK2MX', '9QK2MX']);
  expect(findNamespaces(answer)).toEqual(['8QK2MX', '9QK2MX']);
});

it('takes the longest answers, in linear time', async () => {
  // Most pieces are beginnings of a token that never ends, on which a pattern that starts over at
  // each position would need quadratic time: over 100 billion steps for 500,000 characters.
  for (const piece of [
    '<',
    '<PV_',
    'PV_7QK2MX_A',
    'PV_A_1_',
    'PV_Ж_',
    'P-',
    '<PV-7QK2MX ',
    'PV-7QK2MX-',
    '[ ',
    '&lt;a_',
    '<PV_7QK2MX_PERSON_1>',
  ]) {
    // repeat cuts a fractional count down, so a piece of 11 characters is repeated 45,454 times.
    const answer = piece.repeat(500_000 / piece.length);
    expect(await cpuTimeOf(() => restore(answer))).toBeLessThan(3000);
  }
});

it.each([
  ['He met Anna there', [{ body: 'PERSON_1', textOffset: 7 }]],
  ['He met ANNA, ANNA.', [{ body: 'PERSON_1', textOffset: 7 }]],
  ['Annabel Hanna Anna1', []],
  ['Bob and Al', []],
  ['By Eva Roth', [{ body: 'PERSON_5', textOffset: 3 }]],
])('finds hidden values that an AI wrote out in "%s"', (text, leaks) => {
  // Anna is listed twice for one body, yet gives one leak, at its first place. The blank value
  // must match nothing, and Eva Roth must be found although the document breaks the name over two
  // lines with a heading mark between.
  const values = [
    { body: 'PERSON_1', value: 'Anna' },
    { body: 'PERSON_1', value: ' Anna ' },
    { body: 'PERSON_2', value: 'Bob' },
    { body: 'PERSON_3', value: 'Al' },
    { body: 'PERSON_4', value: ' ' },
    { body: 'PERSON_5', value: 'Eva\n# Roth' },
  ];
  // The emitted text already has bob in it, so the AI may write Bob without a leak. Case does not
  // matter in that comparison.
  expect(findLeakedOriginals(text, { emittedText: 'bob wrote to <PV_7QK2MX_PERSON_1>', values })).toEqual(leaks);
});
