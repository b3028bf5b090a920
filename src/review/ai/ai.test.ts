/*
 * Calls the AI channels on a frozen, redacted letter, with a fake server in place of both the
 * local model and the cloud router. `openLetter` prepares a setup in which a request succeeds, and
 * the tests then change one condition at a time or let the server misbehave. They look at the
 * reply, at the prompts that reached the server and at the recorded uses, because a refusal has to
 * come before the text leaves.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { RedactionMode } from '../../shared/pii';
import { promptChains, promptPacks } from '../../shared/prompt-catalogue';
import type { AiGenerateRequest, AiTask } from '../../shared/restore';
import { type FakeOllama, startFakeOllama } from '../../shared/testing/fake-ollama';
import { openFrozenReview } from '../testing/frozen-review';
import { findIn } from '../testing/test-review';
import { chainTexts, packTexts } from './prompts';

/**
 * Holds a name and a key, the two values that the prompts must not show.
 */
const text = 'Anna Nowak owes the rent of May. Her key: hunter22';

let server: FakeOllama;
beforeEach(async () => {
  server = await startFakeOllama();
  // Leads requests for the cloud router to the fake server, so that no test needs the network.
  vi.stubEnv('QUORVAN_OPENROUTER_URL', server.baseUrl);
  // The other timers stay real, as the exchange with the server depends on them.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 100_000 }); // so that no test uses up the next one's requests
});
afterEach(async () => {
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  await server.kill();
});

async function openLetter(mode: RedactionMode = 'legal') {
  const finds = [findIn(text, 'Anna Nowak'), findIn(text, 'hunter22', 'secret')];
  const review = await openFrozenReview(text, finds, mode);
  const { projectId, snapshotId, settings, apiKeys } = review;
  // Gives both providers a model, and the key is set below, so a test that wants a refusal has to
  // take something away.
  Object.assign(settings, { 'ollama.baseUrl': server.baseUrl, 'ollama.model': 'gemma3:4b', 'openrouter.model': 'a/b' });
  apiKeys.openrouter = 'sk-or-1';
  // `more` is spread last and can replace any field, including the provider and the task.
  const generate = (task: AiTask, more: Partial<AiGenerateRequest> = {}) =>
    review.call('ai:generate', { provider: 'ollama', projectId, snapshotId, task, ...more });
  return { ...review, generate };
}

const item = (packItemId = 'issue-spotting'): AiTask => ({ kind: 'item', packItemId });
const step = (stepIndex: number, priorOutputs: readonly string[], more = {}): AiTask => ({
  kind: 'chainStep',
  chainId: 'trial-prep',
  stepIndex,
  priorOutputs,
  ...more,
});

it('has words for every prompt of the catalogue, short enough for a link', () => {
  // The catalogue gives the ids for each mode, and the words are looked up by them. An id without
  // words yields undefined, which fails the match below.
  const packs = Object.entries(promptPacks).flatMap(([mode, ids]) =>
    ids.map((id) => packTexts[mode as RedactionMode].prompts[id]),
  );
  const steps = Object.values(promptChains)
    .flat()
    .flatMap((chain) => chain.steps.map(({ id }) => chainTexts[chain.id]?.prompts[id]));
  const texts = [...packs, ...steps];
  // Has to change along with the number of prompts in the catalogue.
  expect(texts).toHaveLength(19);
  // Between 100 and 550 characters, and no angle brackets, which are the marks of placeholders.
  for (const words of texts) expect(words).toMatch(/^[^<>]{100,550}$/);
});

it('runs a chain on the local model, each step with the answers before it', async () => {
  const { generate, code, uses } = await openLetter();
  const outputs: string[] = [];
  // The steps run one after another, since each needs the answers collected so far.
  for (const stepIndex of [0, 1, 2]) {
    server.read = () => `Answer ${stepIndex} about <PV_${code}_PERSON_1>`;
    const reply = await generate(step(stepIndex, outputs));
    expect(reply).toEqual({ success: true, text: server.read({}) });
    outputs.push(server.read({}));
  }
  // The gap skips the second of the three questions.
  const [first, , last] = server.questions();
  expect(first).toMatchObject({ model: 'gemma3:4b', stream: false, truncate: false, options: { num_ctx: 8192 } });
  // The first step has no earlier answers to carry, and the hidden values must not appear in the
  // clear.
  expect(first.messages[0].content).not.toMatch(/EARLIER|Anna|hunter22/);
  // Pins the order within the prompt: the introduction, the meaning of the placeholders, the
  // earlier answers under their step names, and the document last. `[^]+` also matches line
  // breaks.
  expect(last.messages[0].content).toMatch(
    new RegExp(
      [
        'AI drafting aid[^]+under \\[adversarial\\][^]+',
        `such as <PV_${code}_PERSON_1>, stand for[^]+`,
        `\\n\\n\\[issue-spotting\\]\\nAnswer 0[^\\n]+\\n\\n\\[adversarial\\]\\nAnswer 1[^\\n]+\\n\\n`,
        `--- DOCUMENT \\(redacted\\) ---\\n<PV_${code}_PERSON_1> owes the rent`,
      ].join(''),
    ),
  );
  const use = { purpose: 'chain_inapp', target: 'ollama', model: 'gemma3:4b', promptRef: 'chain/legal/trial-prep' };
  // A chain of three steps leaves three records, not one.
  expect(await uses()).toMatchObject([use, use, use]);
});

it('stops a chain whose earlier answer names who is hidden, until the user agrees', async () => {
  const { generate } = await openLetter();
  const outputs = ['Nothing', 'This must be Anna Nowak.'];
  // Step 2 is asked for, but `stepIndex` is 1, the place of the answer that holds the name. `body`
  // gives the placeholder's label rather than the name itself.
  expect(await generate(step(2, outputs))).toEqual({
    success: false,
    error: 'MASKED_VALUE_IN_PRIOR_OUTPUT',
    code: 'MASKED_VALUE_IN_PRIOR_OUTPUT',
    body: 'PERSON_1',
    stepIndex: 1,
  });
  expect(server.questions()).toEqual([]);
  expect(await generate(step(2, outputs, { acknowledgeMaskedValues: true }))).toMatchObject({ success: true });
});

it('sends nothing when a decision is saved while the server is asked for its mode, then all anew on the same click', async () => {
  const { generate, freeze, uses, state } = await openLetter();
  // One click is there to be used. The refused attempt leaves it, the second attempt uses it up,
  // and the third is turned away with NO_CLICK.
  state.clicks = 1;
  let anew = { snapshotId: '' };
  // The status request falls between the start of the call and the sending of the prompt. Freezing
  // again inside this answer puts the change exactly into that gap.
  server.answers['/api/status'] = async (response) => {
    anew = await freeze('rejected');
    server.send(response, [{ cloud: { disabled: true } }]);
  };
  expect(await generate(item())).toMatchObject({ success: false, code: 'SOURCE_CHANGED' });
  // Neither a prompt nor a record of use may remain from the refused attempt.
  expect([server.questions(), await uses()]).toEqual([[], []]);
  expect(await generate(item(), anew)).toMatchObject({ success: true });
  expect(await generate(item(), anew)).toMatchObject({ success: false, code: 'NO_CLICK' });
  expect(server.questions()).toHaveLength(1);
});

it('asks the cloud router with the key of the user', async () => {
  const { generate, uses } = await openLetter();
  // Sends the authorization header back as the answer, so the reply shows which key was used.
  server.answers['/api/v1/chat/completions'] = (response) =>
    server.send(response, [{ choices: [{ message: { content: response.req.headers.authorization } }] }]);
  // The model in the request wins over the one in the settings, "a/b".
  expect(await generate(item(), { provider: 'openrouter', model: 'c/d' })).toEqual({
    success: true,
    text: 'Bearer sk-or-1',
  });
  expect(server.requests).toMatchObject([{ body: { model: 'c/d', messages: [{ role: 'user' }], stream: false } }]);
  expect(await uses()).toMatchObject([{ purpose: 'prompt_inapp', target: 'openrouter', model: 'c/d' }]);
});

type Letter = Awaited<ReturnType<typeof openLetter>>;
const cloud = { provider: 'openrouter' } as const;
// A row holds the name of the case, the changed request fields, the expected part of the refusal
// and, where needed, a step that spoils the setup.
it.each<[string, Partial<AiGenerateRequest>, object, ((letter: Letter) => unknown)?]>([
  ['an unknown provider', { provider: 'x' as never }, { error: 'Invalid provider' }],
  ['no snapshot', { snapshotId: '' }, { code: 'SNAPSHOT_REQUIRED' }],
  ['a deleted snapshot', { snapshotId: 'gone' }, { code: 'SNAPSHOT_NOT_FOUND' }],
  ['a prompt of another mode', { task: item('explain-config') }, { code: 'UNKNOWN_ITEM' }],
  [
    'a chain of another mode',
    { task: { ...step(0, []), chainId: 'second-read' } as AiTask },
    { code: 'UNKNOWN_CHAIN' },
  ],
  ['too few earlier answers', { task: step(2, ['one']) }, { code: 'INVALID_REQUEST' }],
  ['too long earlier answers', { task: step(1, ['a'.repeat(200_001)]) }, { code: 'PROMPT_TOO_LARGE' }],
  [
    'a project without a mode',
    {},
    { code: 'NO_MODE' },
    ({ db }) => db.prepare('UPDATE projects SET redaction_mode = NULL').run(),
  ],
  [
    'no local model',
    {},
    { error: expect.stringMatching(/^AI_NO_OLLAMA_MODEL/), code: 'AI_NO_MODEL' },
    ({ settings }) => delete settings['ollama.model'],
  ],
  [
    'a server elsewhere',
    {},
    { error: expect.stringMatching('Ollama') },
    ({ settings }) => (settings['ollama.baseUrl'] = 'http://192.0.2.1'),
  ],
  ['no key', cloud, { error: expect.stringMatching(/^AI_NO_API_KEY/) }, ({ apiKeys }) => delete apiKeys.openrouter],
  [
    'no cloud model',
    cloud,
    { error: expect.stringMatching(/^AI_NO_MODEL/) },
    ({ settings }) => delete settings['openrouter.model'],
  ],
  ['a free route', { ...cloud, model: 'a/b:free' }, { error: expect.stringMatching(/^AI_FREE_ROUTE/) }],
])('sends nothing for %s', async (_, request, refusal, prepare) => {
  const letter = await openLetter();
  // Runs after the letter is frozen, so the setup is complete but for the one thing taken away.
  prepare?.(letter);
  // The request is spread over the default task, so a row with its own `task` replaces it.
  expect(await letter.generate(item(), request)).toMatchObject({ success: false, ...refusal });
  // Asking the server for its status is allowed, as that carries nothing of the document.
  expect(server.requests.filter(({ path }) => path !== '/api/status')).toEqual([]);
});

// The redirect is reported with its status 307 and not followed, and an answer of one blank counts
// as no content.
it.each<[string, FakeOllama['answers'][string], string]>([
  ['refuses', (response) => response.writeHead(400).end(), 'AI_REQUEST_FAILED {"status":400}: '],
  [
    'sends the prompt elsewhere',
    (response) => response.writeHead(307, { location: '/x' }).end(),
    'AI_REQUEST_FAILED {"status":307}: ',
  ],
  ['answers nothing', (response) => response.end('{"message":{"content":" "},"choices":[]}'), 'AI_NO_CONTENT: '],
])('says why there is no answer from a server that %s', async (_, answer, error) => {
  const { generate } = await openLetter();
  // The same answer stands on the local and the cloud path, so one row tests both providers.
  server.answers['/api/chat'] = server.answers['/api/v1/chat/completions'] = answer;
  const failure = { success: false, error: expect.stringContaining(error) };
  expect(await generate(item())).toEqual(failure);
  expect(await generate(item(), cloud)).toEqual(failure);
});

it('gives up on a server that hangs: on this computer after 30 minutes, elsewhere after 10', async () => {
  const { generate } = await openLetter();
  // Hands out a signal that has already been aborted, so nothing has to wait, while the spy keeps
  // the limits that were asked for.
  const limits = vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => AbortSignal.abort(new Error('late')));
  server.answers['/api/chat'] = server.answers['/api/v1/chat/completions'] = () => {};
  expect(await generate(item())).toEqual({ success: false, error: 'late' });
  expect(await generate(item(), cloud)).toEqual({ success: false, error: 'late' });
  // In milliseconds: 30 × 60 × 1000 and 10 × 60 × 1000.
  expect(limits.mock.calls).toEqual([[1_800_000], [600_000]]);
});

it('offers what is there', async () => {
  const { call, apiKeys } = await openLetter();
  expect(await call('ai:capabilities')).toEqual({ ollamaAvailable: true, byoKeyConfigured: true });
  delete apiKeys.openrouter;
  // The server still runs, but it no longer says that its cloud is disabled, so it does not count
  // as a model on this computer.
  server.answers['/api/status'] = (response) => server.send(response, [{ cloud: { disabled: false } }]);
  expect(await call('ai:capabilities')).toEqual({ ollamaAvailable: false, byoKeyConfigured: false });
});
