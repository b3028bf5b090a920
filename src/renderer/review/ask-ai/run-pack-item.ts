import type { AiGenerateReply, AiTask } from '../../../shared/restore';
import { failureMessage } from '../../shell/language/failure-message';
import type { AskAi, Generator } from './ask-ai';
import { refusalText, withFrozenSnapshot } from './with-frozen-snapshot';

export const runFailure = ({ code, error }: Extract<AiGenerateReply, { success: false }>): string =>
  code === 'PROMPT_TOO_LARGE' ? refusalText(code) : failureMessage(code ?? error, 'review.packs.runFailed');

/** Says which model is going to read the text, and asks whether it may. */
export const confirmRun = (askAi: AskAi, { provider, model }: Generator): Promise<boolean> =>
  askAi.confirm(provider === 'ollama' ? 'local' : 'cloud', model);

/** Has a model answer a prompt inside Quorvan. A call that fails on its way is a failed answer. */
export async function generate(
  { review }: AskAi,
  generator: Generator,
  snapshotId: string,
  task: AiTask,
): Promise<AiGenerateReply> {
  const { projectId, bridge } = review;
  try {
    return await bridge.ai.generate({ ...generator, projectId, snapshotId, task });
  } catch (error) {
    return { success: false, error: String(error) };
  }
}

/** Runs a single prompt and shows its answer. */
export async function runPackItem(askAi: AskAi, packItemId: string): Promise<void> {
  const { generator } = askAi;
  const key = askAi.keyOf(packItemId);
  if (!generator || askAi.state.runningItem) return;
  if (!(await askAi.isFit()) || !(await confirmRun(askAi, generator))) return;
  askAi.tell(key, '');
  askAi.set({ runningItem: key });
  const reply = await withFrozenSnapshot(askAi, (snapshotId) =>
    generate(askAi, generator, snapshotId, { kind: 'item', packItemId }),
  ).finally(() => askAi.set({ runningItem: null }));
  if (reply?.success) askAi.set({ results: { ...askAi.state.results, [key]: reply.text } });
  else if (reply) askAi.tell(key, runFailure(reply));
}
