/*
 * Runs a chain step by step, giving each step the answers before it. All steps must read the same
 * frozen text, and the run ends at the first refusal, failure or "no" from the user. Progress and
 * messages go into the shared model under the chain's id.
 */
import type { PromptChain } from '../../../shared/prompt-catalogue';
import type { AiGenerateReply } from '../../../shared/restore';
import { i18n } from '../../shell/language/i18n';
import { isBlocked } from '../review';
import type { AskAi, ChainOutput, Generator } from './ask-ai';
import { lensLabel } from './prompt-texts';
import { confirmRun, generate, runFailure } from './run-pack-item';
import { refusalText, withFrozenSnapshot } from './with-frozen-snapshot';

const { t } = i18n;

/** Runs prompts that build on each other's answers, and asks before each. What was answered stays, however it ends. */
export async function runPromptChain(askAi: AskAi, chain: PromptChain): Promise<void> {
  // Taken once, so choosing another model during the run doesn't change who answers the later
  // steps.
  const { generator } = askAi;
  // `runningChain` is looked at after the wait: two quick clicks may both pass through the check,
  // but the second then finds the first one's mark.
  if (!generator || !(await askAi.isFit()) || askAi.state.runningChain) return;
  askAi.tell(chain.id, '');
  askAi.set({ runningChain: chain.id });
  await runSteps(askAi, generator, chain).finally(() => askAi.set({ runningChain: null }));
}

async function runSteps(askAi: AskAi, generator: Generator, { id: chainId, steps }: PromptChain): Promise<void> {
  const { review } = askAi;
  /** The one that all steps read: in another, a placeholder may stand for somebody else. */
  let firstSnapshot = '';
  const outputs: ChainOutput[] = [];
  // Hands over a copy, because `outputs` goes on growing after the state has been set.
  const showOutputs = () => askAi.set({ chainOutputs: { ...askAi.state.chainOutputs, [chainId]: [...outputs] } });
  showOutputs();
  for (const [stepIndex, { id: stepId, lens }] of steps.entries()) {
    const fail = (reason: string) =>
      askAi.tell(chainId, t('review.packs.chainFailed', { step: lensLabel(lens), reason }));
    // In step order: the third step, with index 2, sends two answers.
    const priorOutputs = outputs.map(({ output }) => output);
    const send = (acknowledgement?: { readonly acknowledgeMaskedValues: true }) =>
      withFrozenSnapshot(askAi, async (snapshotId): Promise<AiGenerateReply | null> => {
        if (stepIndex === 0) firstSnapshot = snapshotId;
        if (snapshotId !== firstSnapshot) {
          fail(refusalText('SOURCE_CHANGED'));
          return null;
        }
        const task = { kind: 'chainStep', chainId, stepIndex, priorOutputs, ...acknowledgement } as const;
        return generate(askAi, generator, snapshotId, task);
      });

    // The dialog may have been closed since the last step.
    if (review.state.isDetecting || isBlocked(review.state)) return fail(refusalText('GATE'));
    if (!review.mounted || !(await confirmRun(askAi, generator))) return;
    let reply = await send();
    if (reply?.success === false && reply.code === 'MASKED_VALUE_IN_PRIOR_OUTPUT') {
      const message = t('review.packs.maskedValueInPrior', { body: reply.body });
      if (!review.mounted || !(await review.ask({ type: 'warning', message }))) return;
      // Sent again once, for this step alone. A second refusal of the same kind ends the run as a
      // failure below.
      reply = await send({ acknowledgeMaskedValues: true });
    }
    // When the snapshot had changed, `fail` has already said so.
    if (!reply) return;
    if (!reply.success) return fail(runFailure(reply));
    outputs.push({ stepId, lens, output: reply.text });
    showOutputs();
  }
}
