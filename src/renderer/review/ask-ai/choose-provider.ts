import type { AiGenerateRequest } from '../../../shared/restore';
import type { ResidualRisk } from '../spans/residual-risk';

/** The way that the dialog proposes for the text. */
type HandOffRail = 'clipboard' | 'local-ollama';

export type AiProvider = AiGenerateRequest['provider'];

/** What this computer can run prompts on. */
export interface AiCapabilities {
  readonly ollamaAvailable: boolean;
  readonly byoKeyConfigured: boolean;
}

/** A text in which somebody could be recognised stays on this computer when a local model is there to read it. */
export const chooseHandOffRail = (level: ResidualRisk['level'], ollamaAvailable: boolean): HandOffRail =>
  level !== 'low' && ollamaAvailable ? 'local-ollama' : 'clipboard';

/** Where prompts run inside Quorvan, or null when there is no such place. */
export function chooseProvider(
  level: ResidualRisk['level'],
  { ollamaAvailable, byoKeyConfigured }: AiCapabilities,
): AiProvider | null {
  if (chooseHandOffRail(level, ollamaAvailable) === 'local-ollama') return 'ollama';
  if (byoKeyConfigured) return 'openrouter';
  return ollamaAvailable ? 'ollama' : null;
}
