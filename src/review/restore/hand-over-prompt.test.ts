/*
 * Sends restore:egress requests for a frozen legal review and compares the reply with what reached
 * the clipboard, what was opened and which use was recorded. openLetter builds the review and
 * returns a sender that fills in the ids, so a test gives just the fields it is about. The
 * simulated desktop is steered through state, which has to be set after openLetter and before the
 * request.
 */
import { expect, it } from 'vitest';
import { openFrozenReview } from '../testing/frozen-review';
import { findIn } from '../testing/test-review';

async function openLetter(length = 0) {
  // The letter ends in half a surrogate pair, on which encodeURIComponent throws, so the link
  // tests also show that the prompt was repaired before. Each Ж is one character of the prompt but
  // six of the link (%D0%96).
  const text = `Anna Nowak owes the rent. ${'Ж'.repeat(length)}\uD800`;
  const review = await openFrozenReview(text, [findIn(text, 'Anna Nowak')], 'legal');
  const { projectId, snapshotId } = review;
  const egress = (more: object) =>
    review.call('restore:egress', { projectId, snapshotId, packItemId: 'issue-spotting', ...more } as never);
  return { ...review, egress };
}

it('copies a prompt with placeholders and no name', async () => {
  const { egress, state, code, uses } = await openLetter();
  expect(await egress({ kind: 'copy', target: 'elsewhere' })).toEqual({ ok: true });
  const token = `<PV_${code}_PERSON_1>`;
  expect(state.clipboard).toMatch(new RegExp(`such as ${token}, stand for[^]+\\n${token} owes the rent`));
  expect(state.clipboard).not.toMatch(/Anna|Nowak/);
  const use = { purpose: 'prompt_clipboard', target: null, promptRef: 'legal/issue-spotting' };
  expect(await uses()).toMatchObject([{ ...use, promptVersion: expect.stringMatching(/^[\da-f]{64}$/) }]);
});

/**
 * %EF%BF%BD is U+FFFD, the character that took the place of the lone surrogate.
 */
const withPrompt = /\?q=This%20is%20an%20AI.*%EF%BF%BD$/;
it.each([
  { target: 'chatgpt', letters: 6000, link: withPrompt },
  { target: 'claude-desktop', letters: 8000, link: withPrompt },
  { target: 'chatgpt', letters: 8000, link: /^https:\/\/chatgpt\.com\/$/ },
  { target: 'claude-desktop', letters: 6000, longestUrl: 2080, link: /^claude:\/\/claude\.ai\/new$/ },
])('opens $target with $letters letters, and copies what its link can not carry', async (example) => {
  const { target, letters, longestUrl = Number.POSITIVE_INFINITY, link } = example;
  const { egress, state, opened, uses } = await openLetter(letters);
  // With 6000 letters the prompt fits the app's own limit, but the desktop refuses the link above
  // 2080 characters. The bare address is short enough, so it still opens.
  state.longestUrl = longestUrl;
  // Compares the RegExp objects themselves, so rows that expect a full link must share withPrompt.
  const isCopied = link !== withPrompt;
  expect(await egress({ kind: 'deeplink', target })).toEqual({
    ok: true,
    ...(isCopied && { fellBackToClipboard: true }),
  });
  expect(opened).toEqual([expect.stringMatching(link)]);
  expect(state.clipboard.includes('owes the rent')).toBe(isCopied);
  expect(await uses()).toMatchObject([{ purpose: isCopied ? 'prompt_clipboard' : 'prompt_deeplink', target }]);
});

it('copies the prompt where no app opens, and says so', async () => {
  const { egress, state } = await openLetter();
  // No address is short enough now, so the bare app fails to open after the prompt link did, which
  // sets isMissing.
  state.longestUrl = 0;
  expect(await egress({ kind: 'deeplink', target: 'chatgpt' })).toEqual({
    ok: true,
    fellBackToClipboard: true,
    isMissing: true,
  });
  expect(state.clipboard).toContain('owes the rent');
});

it.each([{ kind: 'copy' }, { kind: 'deeplink', target: 'chatgpt' }])(
  'hands a text over once for a click: %j',
  async (way) => {
    const { egress, state, opened, uses } = await openLetter();
    state.clicks = 1;
    expect(await egress(way)).toEqual({ ok: true });
    expect(await egress(way)).toEqual({ ok: false, code: 'NO_CLICK' });
    expect([opened.length + Number(state.clipboard !== ''), (await uses()).length]).toEqual([1, 1]);
  },
);

it('hands nothing over that differs from what was frozen, and no prompt of another mode', async () => {
  const { egress, call, projectId, state, db } = await openLetter();
  // Every plain object inherits toString, so a careless lookup in the table of apps would accept
  // it as a target.
  expect(await egress({ kind: 'deeplink', target: 'toString' })).toEqual({ ok: false, code: 'INVALID_REQUEST' });
  expect(await egress({ kind: 'copy', packItemId: 'explain-config' })).toEqual({ ok: false, code: 'UNKNOWN_ITEM' });
  const { spans, revision } = await call('review:load', { projectId });
  const rejected = spans.map((span) => ({ ...span, decision: 'rejected' as const }));
  await call('review:save', { projectId, spans: rejected, redactedText: '', expectedRevision: revision });
  expect(await egress({ kind: 'copy' })).toEqual({ ok: false, code: 'SOURCE_CHANGED' });
  // The spans still differ from the snapshot here, yet the reply is GATE: that check comes before
  // the comparison with what was frozen.
  db.prepare("UPDATE projects SET detection_degraded = '{}'").run();
  expect(await egress({ kind: 'copy' })).toMatchObject({ code: 'GATE', message: expect.stringMatching('incomplete') });
  expect(state.clipboard).toBe('');
});
