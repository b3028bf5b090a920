/*
 * Drives the RestoreAnswer model without rendering the dialog. The paste helper gives it a bridge
 * that records its calls, a clipboard that can be made to fail and a user who can be made to
 * refuse. Tests then call the model's methods in the order a user would and compare its state with
 * the requests that were sent. The last test checks the label of a saved text on its own.
 */
import { afterEach, expect, it, vi } from 'vitest';
import type { RestoreApplyResult, RestoreRefusal } from '../../../shared/restore';
import { type Answers, createFakeBridge } from '../../fake/fake-bridge';
import { RestoreAnswer, type SavedText } from './restore-answer';
import { savedTextLabel } from './restore-labels';

afterEach(() => vi.restoreAllMocks());

/**
 * The person's placeholder is replaced at once, while the secret's stays in the text until it is
 * revealed.
 */
const answer = 'Ask <PV_7K2QXM_PERSON_2> for <PV_7K2QXM_SECRET_1>.';

/** The dialog of a document with one saved text, into which an answer was pasted. */
async function paste(answers: Partial<Answers> = {}) {
  vi.spyOn(console, 'error').mockReturnValue();
  const { bridge, calls } = createFakeBridge(answers);
  // The clipboard and the user below are read at the moment of each call, so a test can switch
  // them after pasting.
  const clipboard = { text: '', works: true };
  const questions: string[] = [];
  const user = { agrees: true };
  const restoring = new RestoreAnswer('p', {
    bridge,
    ask: async ({ message }) => {
      questions.push(message);
      return user.agrees;
    },
    copy: async (text) => {
      if (!clipboard.works) throw new Error('not focused');
      clipboard.text = text;
    },
  });
  // Both steps are needed before any restore: canRestore asks for at least one saved text and an
  // answer that is not blank.
  await restoring.loadSavedTexts();
  restoring.write(answer);
  const callsOf = (channel: string) => calls.filter(([name]) => name === channel).map(([, request]) => request);
  return { restoring, clipboard, questions, user, callsOf };
}

// The reply stays in the state all the while and is only hidden. Even one added blank makes the
// answer differ, and choosing s1, the text the reply was made from, shows it again without a new
// request.
it('shows the restored answer until the answer or the choice changes', async () => {
  const { restoring, callsOf } = await paste();
  await restoring.restore();
  expect(callsOf('restore:apply')).toEqual([{ projectId: 'p', answer }]);
  expect(restoring.shown?.snapshotId).toBe('s1');
  restoring.write(`${answer} `);
  expect(restoring.shown).toBeNull();
  restoring.write(answer);
  restoring.select('s2');
  expect(restoring.shown).toBeNull();
  restoring.select('s1');
  expect(restoring.shown).not.toBeNull();
});

it('copies and saves credentials only once they were revealed', async () => {
  const { restoring, clipboard, questions, callsOf } = await paste();
  await restoring.restore();
  await restoring.copy(restoring.shown!);
  expect(clipboard.text).toBe('Ask Ines Okafor for <PV_7K2QXM_SECRET_1>.');
  await restoring.reveal(restoring.shown!);
  await restoring.copy(restoring.shown!);
  expect(clipboard.text).toBe('Ask Ines Okafor for i.okafor88.');
  await restoring.save(restoring.shown!);
  // A plain restore starts without credentials again, so the second save must not carry
  // revealCredentials.
  await restoring.restore();
  await restoring.save(restoring.shown!);
  const request = { projectId: 'p', answer, snapshotId: 's1' };
  expect(callsOf('restore:saveRestored')).toEqual([{ ...request, revealCredentials: true }, request]);
  // Two copies and two saves ask one question each; restoring and revealing ask none.
  expect(questions).toHaveLength(4);
});

it('says when the text can be neither copied nor saved', async () => {
  const { restoring, clipboard } = await paste({ 'restore:saveRestored': () => ({ ok: false, code: 'INTERNAL' }) });
  await restoring.restore();
  // The copy function now rejects. The model has to turn that into a message and leave copied
  // false.
  clipboard.works = false;
  await restoring.copy(restoring.shown!);
  expect(restoring.state).toMatchObject({ copied: false, actionError: 'The clipboard is not available.' });
  await restoring.save(restoring.shown!);
  expect(restoring.state.actionError).toBe('The answer could not be restored (INTERNAL).');
});

it('restores against the text that the user chooses, or that is suggested', async () => {
  const refusal: RestoreRefusal = { ok: false, code: 'CHOOSE_SNAPSHOT', candidates: ['s1', 's2'] };
  const { restoring, callsOf } = await paste({
    'restore:apply': ({ snapshotId }) => (snapshotId ? ({ ok: true, snapshotId } as RestoreApplyResult) : refusal),
  });
  await restoring.restore();
  expect([restoring.shown, restoring.state.reply]).toEqual([null, refusal]);
  restoring.select('s1');
  await restoring.restore();
  // The suggestion has to replace the choice of s1 as well. If s1 stayed selected, the reply for
  // s2 would not count as current and shown would be null.
  await restoring.followSuggestion('s2');
  expect([restoring.shown?.snapshotId, restoring.state.selectedId]).toEqual(['s2', 's2']);
  expect(callsOf('restore:apply')).toMatchObject([{ answer }, { snapshotId: 's1' }, { snapshotId: 's2' }]);
});

it('copies, saves and deletes nothing when the user says no', async () => {
  const { restoring, user, clipboard, callsOf } = await paste();
  await restoring.restore();
  // Refusing starts after the restore, so there is a result on show and only the answer no holds
  // the three actions back.
  user.agrees = false;
  await restoring.copy(restoring.shown!);
  await restoring.save(restoring.shown!);
  await restoring.forget('s1');
  expect([clipboard.text, callsOf('restore:saveRestored'), callsOf('restore:deleteSnapshot')]).toEqual(['', [], []]);
});

it('restores nothing without a saved text', async () => {
  // Each load takes one entry: pasting gets one saved text, the reload after forgetting gets an
  // empty list, and the third load finds nothing left and fails. An empty list is still truthy, so
  // it counts as a successful reply.
  const left: SavedText[][] = [[{ id: 's1' } as SavedText], []];
  const { restoring, callsOf } = await paste({
    'restore:listSnapshots': () => (left[0] ? { ok: true, snapshots: left.shift()! } : { ok: false, code: 'INTERNAL' }),
  });
  await restoring.restore();
  await restoring.forget('s1');
  expect([restoring.shown, restoring.canRestore]).toEqual([null, false]);
  await restoring.loadSavedTexts();
  await restoring.restore();
  // The single request is the one made before forgetting; the last restore sends nothing.
  expect([restoring.state.listFailed, callsOf('restore:apply').length]).toEqual([true, 1]);
});

it.each([
  [[{ purpose: 'prompt_deeplink', target: 'chatgpt' }], '2026-12-30 10:30:00', 'Sent to ChatGPT · Dec 30'],
  [[{ purpose: 'prompt_clipboard', target: 'chatgpt' }], '2026-12-30 10:30:00', 'Copied prompt · Dec 30'],
  [[], '', 'Saved, not sent · Nov 2'],
])('names a saved text by its last use: %j', (uses, lastUsedAt, label) => {
  // The third case has no last use, so the label falls back to the creation date, Nov 2.
  const text = { uses, lastUsedAt, createdAt: '2026-11-02 10:30:00', namespace: '7K2QXM' } as unknown as SavedText;
  // The time of day is left open in the pattern; only the date and the code are fixed.
  expect(savedTextLabel(text)).toMatch(new RegExp(`^${label}, .* · code 7K2QXM$`));
});
