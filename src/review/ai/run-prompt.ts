import type { ShellWindow } from '../../desktop/shell';
import type { AiGenerateRequest } from '../../shared/restore';
import { noteUse } from '../restore/restore-snapshot-store';
import type { ReviewServices } from '../review-services';
import { AiPromptError, assertPromptCurrent, buildAiPrompt } from './build-ai-prompt';
import { findModel } from './find-model';
import { requestChatCompletion } from './request-chat-completion';

/** Sends the prompt that a request names to its model, once for each click of the user. Answers what the model wrote. */
export async function runPrompt(
  services: ReviewServices,
  window: Pick<ShellWindow, 'takeClick'>,
  request: AiGenerateRequest,
): Promise<string> {
  const { getDb } = services;
  const { projectId, snapshotId, task } = request;
  const { prompt, ...names } = buildAiPrompt(getDb(), request);
  const model = await findModel(services, request);

  return requestChatCompletion(model, prompt, () => {
    // Decisions may have been saved while the server was asked whether it works on this computer only.
    assertPromptCurrent(getDb(), request, prompt);
    if (!window.takeClick()) throw new AiPromptError('NO_CLICK');
    const purpose = task.kind === 'chainStep' ? 'chain_inapp' : 'prompt_inapp';
    const use = { purpose, target: model.provider, model: model.name, ...names } as const;
    noteUse(getDb(), projectId, snapshotId, use);
  });
}
