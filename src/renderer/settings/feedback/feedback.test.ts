/*
 * Checks how `Feedback` turns each kind of answer into a step or an error, and when `LogPreview`
 * lets lines of the log go along. A fake bridge stands in for the main process: it records the
 * calls in the first test and lets the second decide when each read ends.
 */
import { expect, it } from 'vitest';
import type { FeedbackSubmitResult } from '../../../shared/app';
import { createFakeBridge } from '../../fake/fake-bridge';
import { Feedback } from './feedback';
import { LogPreview } from './log-preview';

// Each row holds a name, the answer and the part of the state expected afterwards. An `Error`
// makes the call itself fail, unlike an answer with `success: false`.
it.each<[string, FeedbackSubmitResult | Error, object]>([
  ['thanks', { success: true }, { step: 'success', error: null }],
  [
    'shows what was not sent',
    { success: false, error: 'not-configured', reportText: 'Rating' },
    { step: 'not-sent', reportText: 'Rating', error: null },
  ],
  ['does without the text', { success: false, error: 'not-configured' }, { step: 'not-sent', reportText: '' }],
  [
    'asks to wait',
    { success: false, error: 'FEEDBACK_TOO_SOON: Less than a minute ago' },
    { step: 'form', error: 'Please wait a moment before sending again.' },
  ],
  ['keeps the form', { success: false, error: 'refused: 500' }, { step: 'form', error: 'Failed to submit feedback' }],
  ['keeps the form', new Error('closed'), { step: 'form', error: 'Network error - please try again' }],
])('%s after %j', async (_what, answer, state) => {
  const { bridge, calls } = createFakeBridge({
    'feedback:submit': () => {
      if (answer instanceof Error) throw answer;
      return answer;
    },
  });
  const feedback = new Feedback(bridge);
  feedback.choose('nps');
  // Not awaited yet, so that the next line can see the busy state, which is set before the call is
  // made.
  const sent = feedback.submit({ score: 0, likeMost: '' });
  expect(feedback.state.submitting).toBe(true);
  await sent;
  // The score 0 and the empty text have to arrive as they are, not be dropped as falsy.
  expect(calls).toEqual([
    ['feedback:submit', { type: 'nps', data: { score: 0, likeMost: '' }, includeContext: true, includeLogs: false }],
  ]);
  expect(feedback.state).toMatchObject({ ...state, submitting: false });
});

it('sends the lines of the log only when they were shown', async () => {
  // Holds the resolver of each read, in the order the reads began.
  const answers: ((answer: { text: string | null } | Promise<never>) => void)[] = [];
  const { bridge } = createFakeBridge({
    'feedback:previewLogs': () => new Promise((resolve) => answers.push(resolve)),
  });
  const preview = new LogPreview(bridge);
  // A timer fires after the pending promise callbacks have run, so the answers have reached the
  // model by then.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  const stop = preview.read();
  await settle();
  expect(preview.logs(true)).toEqual({ includeLogs: false });
  stop();
  // The first read was called off, so its answer must leave the state at `loading`.
  answers[0]!({ text: 'too late' });
  await settle();
  expect(preview.state).toEqual({ status: 'loading', text: null });

  preview.read();
  await settle();
  // Here `failed` is the content of the log; it must not be taken for the status.
  answers[1]!({ text: 'failed' });
  await settle();
  expect(preview.logs(true)).toEqual({ includeLogs: true, logsText: 'failed' });
  expect(preview.logs(false)).toEqual({ includeLogs: false });

  preview.read();
  await settle();
  // Resolving with a rejected promise makes the read itself reject.
  answers[2]!(Promise.reject(new Error('unreadable')));
  await settle();
  expect([preview.state.status, preview.logs(true)]).toEqual(['failed', { includeLogs: false }]);
});
