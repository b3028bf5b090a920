/*
 * Tests what leaves a review when an AI is asked about it: prompts that are copied or opened
 * elsewhere, prompts that run through a provider, and chains whose steps pass their answers on.
 * The cases that send something open a fake review through openDialog and replace single answers
 * of the bridge by channel name. They then compare the recorded calls, the questions put to the
 * user and the state of AskAi. Much depends on the order of question, freeze and send, and on what
 * must not be sent at all.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { promptChains, promptPacks } from '../../../shared/prompt-catalogue';
import type { AiGenerateReply } from '../../../shared/restore';
import english from '../../catalogues/en.json';
import type { Answers } from '../../fake/fake-bridge';
import { openFakeReview } from '../../testing/open-fake-review';
import { AskAi } from './ask-ai';
import { chooseHandOffRail, chooseProvider } from './choose-provider';
import { handOverPrompt } from './hand-over-prompt';
import { packDisclaimer, packItemTitle } from './prompt-texts';
import { runPackItem } from './run-pack-item';
import { runPromptChain } from './run-prompt-chain';

// Without this, a fake clock or a mock from one test would reach into the next.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const ollamaOnly = { ollamaAvailable: true, byoKeyConfigured: false };
/**
 * Expected below to be "trial-prep", with three steps.
 */
const chain = promptChains.legal[0]!;

/** A review whose "Ask AI" dialog is open, on a computer with Ollama and without a key. */
async function openDialog(answers: Partial<Answers> = {}) {
  // The answers of the test come last, so they can replace even the capabilities.
  const fake = await openFakeReview(undefined, { 'ai:capabilities': () => ollamaOnly, ...answers });
  const askAi = new AskAi(fake.review);
  // The wait lets the answers that start asks for arrive first. What comes back is the clean-up of
  // start, so a test can close the dialog and open it again.
  const open = async () => {
    const close = askAi.start();
    await fake.wait();
    return close;
  };
  return { ...fake, askAi, open, close: await open() };
}

describe('a prompt runs on', () => {
  const both = { ollamaAvailable: true, byoKeyConfigured: true };
  const none = { ollamaAvailable: false, byoKeyConfigured: false };
  // The rail and the provider are chosen apart. With both available, low risk gives the clipboard
  // and OpenRouter, while medium risk gives Ollama for both. High risk without Ollama still runs
  // on OpenRouter if there is a key, and on nothing if there is none.
  it.each([
    ['low', ollamaOnly, 'clipboard', 'ollama'],
    ['low', both, 'clipboard', 'openrouter'],
    ['medium', both, 'local-ollama', 'ollama'],
    ['high', { ...both, ollamaAvailable: false }, 'clipboard', 'openrouter'],
    ['high', none, 'clipboard', null],
  ] as const)('at %s risk with %j: %s, %s', (level, capabilities, rail, provider) => {
    expect(chooseHandOffRail(level, capabilities.ollamaAvailable)).toBe(rail);
    expect(chooseProvider(level, capabilities)).toBe(provider);
  });
});

it('has a text for all that an AI can be asked', () => {
  // Builds keys such as "item.legal.missing-docs", each of which needs a title and a description.
  // The filter keeps the keys that the catalogue lacks, so a failure lists them by name.
  const items = Object.entries(promptPacks).flatMap(([mode, ids]) => ids.map((id) => `item.${mode}.${id}`));
  const chains = Object.values(promptChains).flat();
  const named = [...items, ...chains.map(({ id }) => `chain.${id}`)].flatMap((key) => [
    `${key}.title`,
    `${key}.description`,
  ]);
  const lenses = chains.flatMap(({ steps }) => steps.map(({ lens }) => `lens.${lens}`));
  expect([...named, ...lenses].filter((key) => !(`review.packs.${key}` in english))).toEqual([]);
  expect(packItemTitle('medical', 'plain-language')).toBe('Explain my results in plain language');
  expect([packDisclaimer('secure'), packDisclaimer('legal')]).toEqual([
    null,
    expect.stringMatching(/not legal advice/),
  ]);
});

describe('a copied prompt', () => {
  it('is asked for each time, with what stays in clear, and frozen once while the dialog is open', async () => {
    const { askAi, close, open, decide, callsOf, questions, wait } = await openDialog();
    // A rejected find stays in clear, so these two are what the question has to list.
    decide('Ewa', 'rejected');
    decide('Zorza', 'rejected');
    await handOverPrompt(askAi, 'missing-docs');
    await handOverPrompt(askAi, 'missing-docs');
    // The second question, which shows that an earlier yes doesn't cover a new copy. It names the
    // finds by kind and not by their text.
    expect(questions[1]).toMatch(/you kept:\n• Name kept in output \(not redacted\)\n• Organisation kept.*\n\nCopy it/);
    expect([callsOf('restore:freeze').length, askAi.state.copied]).toEqual([1, 'legal/missing-docs']);
    // Long enough for the "copied" mark to go by itself.
    await wait(2500);
    expect(askAi.state.copied).toBeNull();
    // Closing ends the use of the frozen snapshot, so the hand-over after reopening brings the
    // count of freezes to 2.
    close();
    await open();
    await handOverPrompt(askAi, 'missing-docs');
    expect(callsOf('restore:freeze')).toHaveLength(2);
    expect(callsOf('restore:egress').at(-1)).toEqual({
      projectId: 'p',
      snapshotId: 's1',
      kind: 'copy',
      packItemId: 'missing-docs',
    });
  });

  it('stays when a detection takes the finds away while the user is asked', async () => {
    const { askAi, detection, library, wait, callsOf, questions } = await openDialog({
      'review:detect': () => new Promise(() => {}),
    });
    // Starts a detection from inside the question and says yes only once it is under way. Its
    // answer never comes, so it is still running when the hand-over goes on, which has to check
    // again after the yes.
    library.answer = async () => {
      void detection.runDetection({ mode: 'legal' });
      await wait();
      return true;
    };
    await handOverPrompt(askAi, 'missing-docs');
    expect([...callsOf('restore:freeze'), ...callsOf('restore:egress')]).toEqual([]);
    expect(questions.at(-1)).toMatch(/changed while the confirmation was open/);
  });

  it('never leaves without a yes, nor while a decision cannot be saved', async () => {
    const { askAi, library, decide, callsOf, questions } = await openDialog();
    library.answer = () => false;
    await handOverPrompt(askAi, 'missing-docs');
    // From here on saving fails, so the second rejection stays unsaved. That hand-over ends at the
    // notice about it, before any confirmation, which is why the list holds one question and one
    // notice.
    library.failure = 'disk full';
    decide('Ewa', 'rejected');
    await handOverPrompt(askAi, 'missing-docs', 'chatgpt');
    expect(questions).toEqual([expect.stringMatching(/Copy it/), expect.stringMatching(/could not be saved/)]);
    expect([...callsOf('restore:freeze'), ...callsOf('restore:egress')]).toEqual([]);
  });

  // Each row gives the replies in order, the number of sends and the message. A stale snapshot or
  // a changed source leads to one new freeze and one more send, and a second refusal ends it. The
  // other codes are not tried again. A fallback to the clipboard succeeds, but with a message that
  // says why.
  it.each([
    [[{ ok: false, code: 'SNAPSHOT_STALE' }, { ok: true }], 2, /^$/],
    [
      [
        { ok: false, code: 'SOURCE_CHANGED' },
        { ok: false, code: 'SNAPSHOT_STALE' },
      ],
      2,
      /over \(SNAPSHOT_STALE\)/,
    ],
    [[{ ok: false, code: 'GATE' }], 1, /^Nothing was handed over/],
    [[{ ok: true, fellBackToClipboard: true }], 1, /^Document too long for a link/],
    [[{ ok: true, fellBackToClipboard: true, isMissing: true }], 1, /^No program on this computer opens/],
    [[{ ok: false, code: 'PROMPT_TOO_LARGE' }], 1, /^The text is too long for one prompt/],
    [[], 1, /over \(INTERNAL\)/],
  ] as const)('answered with %j is sent %i times', async (replies, times, message) => {
    // A copy, because shift empties it and the row is a shared constant. Once it is empty the call
    // rejects, so the row without replies tests a call that fails outright, reported as INTERNAL.
    const left = [...replies];
    const { askAi, callsOf, questions } = await openDialog({
      'restore:egress': () => left.shift() ?? Promise.reject(new Error('the window closes')),
    });
    await handOverPrompt(askAi, 'missing-docs', 'claude-desktop');
    expect([callsOf('restore:freeze').length, callsOf('restore:egress').length]).toEqual([times, times]);
    expect(askAi.state.messages['legal/missing-docs']).toMatch(message);
    // The second send goes out under the first yes.
    expect(questions).toHaveLength(1);
  });

  it('is not built when the review cannot be frozen', async () => {
    const { askAi, callsOf } = await openDialog({ 'restore:freeze': () => ({ ok: false, code: 'NOT_DETECTED' }) });
    await handOverPrompt(askAi, 'missing-docs');
    // A failed freeze is reported as the error of the whole dialog, not as a message of the item.
    expect([askAi.state.error, callsOf('restore:egress')]).toEqual([expect.stringMatching(/\(NOT_DETECTED\)/), []]);
  });
});

describe('a prompt that runs in Quorvan', () => {
  // A code decides the message where the reply has one. Otherwise the status is read from the
  // error text, and an error with neither gets the general message. None of the failures leaves a
  // result.
  it.each([
    [{ success: true, text: 'Two papers.' }, 'Two papers.', ''],
    [{ success: false, error: 'x', code: 'AI_NO_MODEL' }, undefined, /^No model is selected/],
    [{ success: false, error: 'AI_REQUEST_FAILED {"status":503}: (503)' }, undefined, /\(code 503\)/],
    [{ success: false, error: 'AI_REQUEST_FAILED {"status":401}: (401)' }, undefined, /accept the key \(code 401\)/],
    [{ success: false, error: 'AI_REQUEST_FAILED {"status":402}: (402)' }, undefined, /too little credit/],
    [{ success: false, error: 'x', code: 'PROMPT_TOO_LARGE' }, undefined, /^The text is too long for one prompt/],
    [{ success: false, error: 'Rate limit exceeded' }, undefined, /did not return a result/],
  ] as const)('shows %j', async (reply, result, message) => {
    const { askAi, callsOf } = await openDialog({ 'ai:generate': () => reply });
    await runPackItem(askAi, 'missing-docs');
    const { results, messages, runningItem } = askAi.state;
    expect([results['legal/missing-docs'], runningItem]).toEqual([result, null]);
    expect(messages['legal/missing-docs']).toMatch(message);
    const task = { kind: 'item', packItemId: 'missing-docs' };
    // The call names the item and the snapshot by id and carries no text of the document.
    expect(callsOf('ai:generate')).toEqual([{ provider: 'ollama', projectId: 'p', snapshotId: 's1', task }]);
  });

  it.each([
    ['b/2', 'b/2'],
    ['gone', 'a/1'],
  ])('takes the cloud model %s of the settings, else the first: %s', async (stored, model) => {
    // With a key and no Ollama the provider is OpenRouter, the one that needs a model. "gone" is
    // not among the fetched models, so "a/1" takes its place.
    const { askAi, callsOf, questions } = await openDialog({
      'ai:capabilities': () => ({ ollamaAvailable: false, byoKeyConfigured: true }),
      'openrouter:fetchModels': () => ({
        success: true,
        models: [
          { id: 'a/1', name: 'A' },
          { id: 'b/2', name: 'B' },
        ],
      }),
      'config:get': () => stored,
      'ai:generate': () => ({ success: true, text: '' }),
    });
    // No model is known yet, so this run must leave no trace: the single call and the single
    // question expected below belong to the second run.
    await runPackItem(askAi, 'missing-docs'); // too early
    await askAi.loadModels();
    await runPackItem(askAi, 'missing-docs');
    expect(callsOf('ai:generate')).toMatchObject([{ provider: 'openrouter', model }]);
    expect(questions).toEqual([expect.stringContaining(`Send this text to OpenRouter using ${model}?`)]);
  });
});

describe('a chain', () => {
  // Gives out one reply for each call, in order. A test has to bring as many as its chain will ask
  // for.
  const answering = (replies: readonly AiGenerateReply[]) => {
    const left = [...replies];
    return { 'ai:generate': () => left.shift()! };
  };
  const said = (text: string) => ({ success: true, text }) as const;
  // The body holds the masked value that the question then shows to the user.
  const masked = { success: false, error: 'm', code: 'MASKED_VALUE_IN_PRIOR_OUTPUT', body: 'PERSON_1' } as const;
  // Throws if the chain has no outputs in the state.
  const outputs = (askAi: AskAi) => askAi.state.chainOutputs[chain.id]!.map(({ lens, output }) => `${lens}: ${output}`);

  it('asks before each step, and once when an earlier answer holds a masked value', async () => {
    const { askAi, callsOf, questions } = await openDialog(
      answering([said('one'), masked, said('two'), said('three')]),
    );
    await runPromptChain(askAi, chain);
    expect(outputs(askAi)).toEqual(['issue-spotting: one', 'adversarial: two', 'deposition: three']);
    // Four calls for three steps: the one at index 1 is refused, then sent again with the
    // acknowledgement. The flag covers that step only and is absent from the next, although the
    // same answer "one" goes along again.
    expect(callsOf('ai:generate').map(({ task }) => task)).toEqual([
      { kind: 'chainStep', chainId: 'trial-prep', stepIndex: 0, priorOutputs: [] },
      { kind: 'chainStep', chainId: 'trial-prep', stepIndex: 1, priorOutputs: ['one'] },
      { kind: 'chainStep', chainId: 'trial-prep', stepIndex: 1, priorOutputs: ['one'], acknowledgeMaskedValues: true },
      { kind: 'chainStep', chainId: 'trial-prep', stepIndex: 2, priorOutputs: ['one', 'two'] },
    ]);
    // Cuts each question down to the part that tells the two kinds apart.
    expect(questions.map((question) => /\(PERSON_1\)|Ollama/.exec(question)?.[0])).toEqual([
      'Ollama',
      'Ollama',
      '(PERSON_1)',
      'Ollama',
    ]);
  });

  it('ends at a no, and at a failure that it names', async () => {
    const { askAi, library, questions } = await openDialog(
      answering([said('one'), said('one'), { success: false, error: 'AI_NO_CONTENT: ' }]),
    );
    // A question is counted before it is answered: 1 < 2 is a yes, 2 < 2 a no. So the first step
    // runs, the second doesn't, and a no leaves no message.
    library.answer = () => questions.length < 2;
    await runPromptChain(askAi, chain);
    expect([outputs(askAi), askAi.state.messages[chain.id]]).toEqual([['issue-spotting: one'], '']);
    library.answer = () => true;
    // A new run begins at the first step again, so it takes the second "one" and then meets the
    // failure.
    await runPromptChain(askAi, chain);
    expect(askAi.state).toMatchObject({ runningChain: null, messages: { [chain.id]: /./ } });
    expect(askAi.state.messages[chain.id]).toBe(
      'Step "Counter-arguments" failed: The model returned no answer. Try again or choose another model.',
    );
  });

  it('sends nothing of another snapshot, in which the placeholders may stand for others', async () => {
    const { askAi, close, store, decide, callsOf } = await openDialog({
      'ai:generate': () => {
        // Closing makes the next step freeze again. The fake freeze builds its id from the
        // decisions, so the rejection of "Jan" gives that step another snapshot than the one its
        // earlier answer belongs to.
        close();
        decide('Jan', 'rejected');
        return said('one');
      },
      'restore:freeze': ({ spans, expectedRevision }) => ({
        ok: true,
        snapshotId: spans.map(({ decision }) => decision).join(),
        namespace: '7K2QXM',
        revision: store(spans, expectedRevision),
        tokenCount: 3,
        legacyGrouping: false,
        reused: false,
      }),
    });
    await runPromptChain(askAi, chain);
    expect(askAi.state.messages[chain.id]).toMatch(
      /^Step "Counter-arguments" failed: Not handed over .SOURCE_CHANGED./,
    );
    // The first step only; its answer must not travel with the new snapshot.
    expect(callsOf('ai:generate')).toHaveLength(1);
  });

  it('ends without a question when a detection runs by the time of its next step', async () => {
    const { askAi, close, detection, wait, questions } = await openDialog({
      'ai:generate': async () => {
        close();
        // The detection gets no answer, so it is still running when the first step returns and the
        // second is due.
        void detection.runDetection({ mode: 'legal' });
        await wait();
        return said('one');
      },
      'review:detect': () => new Promise(() => {}),
    });
    await runPromptChain(askAi, chain);
    expect(askAi.state.messages[chain.id]).toMatch(/^Step "Counter-arguments" failed: Nothing was handed over/);
    // The question of the first step; the second fails before it asks.
    expect(questions).toHaveLength(1);
  });

  it('asks nothing more once the page has gone', async () => {
    const { askAi, review, questions } = await openDialog({
      'ai:generate': () => {
        // Stands for a page that goes away while the answer is on its way. The chain must stop
        // asking, yet still clear runningChain.
        review.mounted = false;
        return said('one');
      },
    });
    await runPromptChain(askAi, chain);
    expect([questions.length, askAi.state.runningChain]).toEqual([1, null]);
  });
});

it('the dialog closes when the text of a page has changed', async () => {
  const { review } = await openDialog();
  review.set({ askAiOpen: true });
  // One changed page is enough for the review to reset the flag itself, with no call to the
  // dialog.
  review.set({ textChangedPages: [2] });
  expect(review.state.askAiOpen).toBe(false);
});
