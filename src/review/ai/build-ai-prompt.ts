import type { Database } from '../../library/database';
import { isRecord } from '../../shared/is-record';
import type { RedactionMode } from '../../shared/pii';
import { promptChains, promptPacks } from '../../shared/prompt-catalogue';
import { isId } from '../check-request';
import { assertHandOverAllowed, HandOverRefusal } from '../gate/hand-over-gate';
import { hashText } from '../restore/content-key';
import type { SnapshotHeader } from '../restore/create-snapshot';
import { findLeakedOriginals } from '../restore/find-leaked-originals';
import { RestoreSnapshotStore } from '../restore/restore-snapshot-store';
import { SnapshotCheckError, verifySnapshot } from '../restore/verify-snapshot';
import { findReviewState } from '../review-state';
import { buildPromptText, type PromptParts } from './prompt-text';
import { chainTexts, packTexts } from './prompts';

/** How long a prompt may be, and the earlier answers in it together. */
const maxLength = 200_000;

type AiPromptErrorCode =
  | 'INVALID_REQUEST'
  | 'PROJECT_NOT_FOUND'
  | 'GATE'
  | 'NO_MODE'
  | SnapshotCheckError['code']
  | 'UNKNOWN_ITEM'
  | 'UNKNOWN_CHAIN'
  | 'PROMPT_TOO_LARGE'
  | 'MASKED_VALUE_IN_PRIOR_OUTPUT'
  | 'SNAPSHOT_STALE'
  | 'AI_NO_MODEL'
  | 'NO_CLICK';

/** Why a prompt may not leave Quorvan. The message of "GATE" tells the user what to do. */
export class AiPromptError extends Error {
  override readonly name = 'AiPromptError';
  readonly code: AiPromptErrorCode;
  /** Whose value an earlier answer repeats, and which answer that is. */
  readonly detail?: { readonly body: string; readonly stepIndex: number };

  constructor(code: AiPromptErrorCode, message: string = code, detail?: AiPromptError['detail']) {
    super(message);
    this.code = code;
    this.detail = detail;
  }
}

/** What the window asks for. It names a prompt, and never sends one. */
interface AiPromptRequest {
  readonly projectId?: unknown;
  readonly snapshotId?: unknown;
  readonly task?: unknown;
}

export interface AiPrompt {
  readonly prompt: string;
  /** Names what was asked. */
  readonly promptRef: string;
  /** Changes only with the words of the prompt, not with the document. */
  readonly promptVersion: string;
}

/** The prompt with the frozen text of a review. Throws when the review has changed since, or may not be handed over. */
export function buildAiPrompt(db: Database, { projectId, snapshotId, task }: AiPromptRequest): AiPrompt {
  if (!isId(projectId) || !isId(snapshotId) || !isRecord(task)) throw new AiPromptError('INVALID_REQUEST');
  const mode = assertModeAndGate(db, projectId);
  const { header, output: document } = loadSnapshot(db, projectId, snapshotId);
  const { promptRef, earlier, ...texts } = findQuestion(mode, task);
  if (task.acknowledgeMaskedValues !== true) assertNothingLeaked(db, header, document, earlier);

  const { namespace } = header;
  // Half of a surrogate pair, as damaged documents hold them, can be written neither into a link nor as UTF-8.
  const prompt = buildPromptText({ ...texts, earlier, document, namespace }).replace(/\p{Surrogate}/gu, '\uFFFD');
  if (prompt.length > maxLength) throw new AiPromptError('PROMPT_TOO_LARGE');
  const promptVersion = hashText(buildPromptText({ ...texts, earlier: [], document: '', namespace }));
  return { prompt, promptRef, promptVersion };
}

/** Throws unless the same request still gives the same prompt. */
export function assertPromptCurrent(db: Database, request: AiPromptRequest, prompt: string): void {
  if (buildAiPrompt(db, request).prompt !== prompt) throw new AiPromptError('SNAPSHOT_STALE');
}

function assertModeAndGate(db: Database, projectId: string): RedactionMode {
  const project = findReviewState(db, projectId);
  if (!project) throw new AiPromptError('PROJECT_NOT_FOUND', 'project not found');
  try {
    assertHandOverAllowed(db, projectId);
  } catch (error) {
    throw error instanceof HandOverRefusal ? new AiPromptError('GATE', error.message) : error;
  }
  if (!project.mode) throw new AiPromptError('NO_MODE');
  return project.mode;
}

function loadSnapshot(db: Database, projectId: string, snapshotId: string) {
  try {
    return verifySnapshot(db, projectId, snapshotId);
  } catch (error) {
    throw error instanceof SnapshotCheckError ? new AiPromptError(error.code) : error;
  }
}

type Question = Omit<PromptParts, 'document' | 'namespace'> & Pick<AiPrompt, 'promptRef'>;

function findQuestion(mode: RedactionMode, task: Record<string, unknown>): Question {
  if (task.kind === 'item') return findPackItem(mode, task.packItemId);
  if (task.kind === 'chainStep') return findChainStep(mode, task);
  throw new AiPromptError('INVALID_REQUEST');
}

function findPackItem(mode: RedactionMode, id: unknown): Question {
  if (!isId(id)) throw new AiPromptError('INVALID_REQUEST');
  if (!promptPacks[mode].includes(id)) throw new AiPromptError('UNKNOWN_ITEM');
  const { disclaimer, prompts } = packTexts[mode];
  return { promptRef: `${mode}/${id}`, disclaimer, task: prompts[id]!, earlier: [] };
}

function findChainStep(mode: RedactionMode, { chainId, stepIndex, priorOutputs }: Record<string, unknown>): Question {
  if (!isId(chainId) || !Number.isInteger(stepIndex) || !Array.isArray(priorOutputs))
    throw new AiPromptError('INVALID_REQUEST');
  const chain = promptChains[mode].find(({ id }) => id === chainId);
  if (!chain) throw new AiPromptError('UNKNOWN_CHAIN');
  const step = chain.steps[stepIndex as number];
  const isComplete = priorOutputs.length === stepIndex && priorOutputs.every((output) => typeof output === 'string');
  if (!step || !isComplete) throw new AiPromptError('INVALID_REQUEST');
  if (priorOutputs.join('').length > maxLength) throw new AiPromptError('PROMPT_TOO_LARGE');
  const { disclaimer, prompts } = chainTexts[chainId]!;
  const earlier = priorOutputs.map((output, index) => ({ lens: chain.steps[index]!.lens, output }));
  return { promptRef: `chain/${mode}/${chainId}`, disclaimer, task: prompts[step.id]!, earlier };
}

/** An AI that guessed a hidden name would get it confirmed by reading it again. */
function assertNothingLeaked(
  db: Database,
  { id, projectId }: SnapshotHeader,
  emittedText: string,
  earlier: Question['earlier'],
): void {
  if (earlier.length === 0) return;
  const values = new RestoreSnapshotStore(db).maskedValues(projectId, id);
  for (const [stepIndex, { output }] of earlier.entries()) {
    const [leak] = findLeakedOriginals(output, { emittedText, values });
    if (leak) throw new AiPromptError('MASKED_VALUE_IN_PRIOR_OUTPUT', undefined, { body: leak.body, stepIndex });
  }
}
