import type { OpenRouterModel } from '../../../shared/app';
import type { AiGenerateRequest } from '../../../shared/restore';
import { Model } from '../../model';
import { i18n } from '../../shell/language/i18n';
import { askToLeave, beforeHandOff } from '../hand-over';
import type { Review } from '../review';
import { assessResidualRisk, type ResidualRisk } from '../spans/residual-risk';
import { type AiCapabilities, type AiProvider, chooseProvider } from './choose-provider';

/** A model that runs prompts inside Quorvan. The local server's own choice stands in the settings. */
export type Generator = Pick<AiGenerateRequest, 'provider' | 'model'>;

export interface ChainOutput {
  readonly stepId: string;
  readonly lens: string;
  readonly output: string;
}

/** Names a prompt by its mode and id, such as "legal/missing-docs", or a chain by its id. */
type PromptKey = string;

interface AskAiState {
  readonly capabilities: AiCapabilities;
  readonly models: readonly OpenRouterModel[];
  readonly modelsLoading: boolean;
  /** The cloud model that runs prompts; empty until one is chosen. */
  readonly modelId: string;
  /** Why nothing could be handed over at all. */
  readonly error: string | null;
  /** What went otherwise than expected, for each prompt and chain. */
  readonly messages: Readonly<Record<PromptKey, string>>;
  /** The last answer to each prompt. */
  readonly results: Readonly<Record<PromptKey, string>>;
  readonly copied: PromptKey | null;
  readonly runningItem: PromptKey | null;
  readonly runningChain: PromptKey | null;
  /** The finished steps of each chain's last run. */
  readonly chainOutputs: Readonly<Record<PromptKey, readonly ChainOutput[]>>;
}

const initialState: AskAiState = {
  capabilities: { ollamaAvailable: false, byoKeyConfigured: false },
  models: [],
  modelsLoading: false,
  modelId: '',
  error: null,
  messages: {},
  results: {},
  copied: null,
  runningItem: null,
  runningChain: null,
  chainOutputs: {},
};

/**
 * Hands the reviewed text to an AI. The files beside this one hold the ways. It lives as long as the page, so answers
 * stay when the dialog is closed.
 */
export class AskAi extends Model<AskAiState> {
  readonly review: Review;
  /** The review as it was frozen since the dialog opened. */
  snapshotId: string | null = null;
  #isOpen = false;
  #copiedTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(review: Review) {
    super(initialState);
    this.review = review;
  }

  readonly set = (change: Partial<AskAiState>): void => this.update(change);

  /** Follows the dialog while it is open. */
  readonly start = (): (() => void) => {
    this.#isOpen = true;
    void this.#askCapabilities();
    return () => {
      this.#isOpen = false;
      this.snapshotId = null;
    };
  };

  get risk(): ResidualRisk {
    const { spans, mode } = this.review.state;
    return assessResidualRisk(spans, mode);
  }

  get provider(): AiProvider | null {
    return chooseProvider(this.risk.level, this.state.capabilities);
  }

  /** Null while no prompt can be run. */
  get generator(): Generator | null {
    const { provider } = this;
    const model = this.state.modelId;
    if (provider === 'openrouter') return model ? { provider, model } : null;
    return provider && { provider };
  }

  /** Two modes may have a prompt of the same id. */
  readonly keyOf = (packItemId: string): PromptKey => `${this.review.state.mode}/${packItemId}`;

  /** Later uses take the same snapshot until the dialog is closed. */
  keepSnapshot(snapshotId: string): void {
    if (this.#isOpen) this.snapshotId = snapshotId;
  }

  /** An empty message takes the last one away. */
  tell(key: PromptKey, message: string): void {
    this.set({ messages: { ...this.state.messages, [key]: message } });
  }

  showCopied(key: PromptKey): void {
    clearTimeout(this.#copiedTimer);
    this.set({ copied: key });
    this.#copiedTimer = setTimeout(() => this.set({ copied: null }), 2500);
  }

  /** Whether the text is fit to be handed over. When it isn't, the page has said why. */
  readonly isFit = (): Promise<boolean> => {
    this.set({ error: null });
    return beforeHandOff(this.review);
  };

  /** Asked before every single hand-over. */
  readonly confirm = (way: 'copy' | 'link' | 'cloud' | 'local', model?: string): Promise<boolean> => {
    const residual = this.risk.contributors.map(({ detail }) => `\n• ${detail}`).join('');
    return askToLeave(this.review, i18n.t(`review.packs.confirmHandoff.${way}`, { residual, model }));
  };

  async #askCapabilities(): Promise<void> {
    const capabilities = await this.review.bridge.ai.capabilities().catch(() => initialState.capabilities);
    this.set({ capabilities });
  }

  /** Learns which cloud models there are, unless it is known, and picks the one that the user took last. */
  readonly loadModels = async (): Promise<void> => {
    if (this.state.modelsLoading || this.state.models.length) return;
    const { openrouter, config } = this.review.bridge;
    this.set({ modelsLoading: true });
    const [list, stored] = await Promise.all([
      openrouter.fetchModels().catch(() => null),
      config.get('openrouter.model').catch(() => null),
    ]);
    const models = (list?.success && list.models) || [];
    const chosen = models.find(({ id }) => id === stored) ?? models[0];
    this.set({ models, modelsLoading: false, modelId: chosen?.id ?? '' });
  };

  readonly chooseModel = (modelId: string): void => {
    this.set({ modelId });
    this.review.bridge.openrouter.setModel(modelId).catch(() => {}); // it counts for this page all the same
  };
}
