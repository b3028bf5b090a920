/*
 * Keeps the choices of the OCR settings dialog and turns them into the configuration of a run.
 * `OcrSettings` owns the state and is the one that changes it; the functions above it derive from
 * a state what may be chosen, what note is shown and whether the answer is complete. The state
 * starts with `isChecking` set, so with the local server `runConfigOf` gives null until `check`
 * has ended. Further languages depend on both provider and model, which is why changes to these go
 * through `choose`.
 */
import type { ParseKeys } from 'i18next';
import type { Bridge } from '../../../shared/channels';
import type { MultiLanguageMode } from '../../../shared/extraction';
import { builtInOcr, type OcrProvider, offlineOcrLanguages } from '../../../shared/ocr-providers';
import type { OllamaVisionModel } from '../../../shared/ollama';
import { isOcrModelName, sameModelId } from '../../../shared/vision-models';
import { Model } from '../../model';

/** How pages are to be read. */
export interface OcrRunConfig {
  readonly provider: OcrProvider;
  readonly model: string;
  /** Of `ocrLanguages`, or "auto". */
  readonly targetLanguage: string;
  /**
   * Absent unless further languages are switched on, so its presence is what makes a run go on to
   * them.
   */
  readonly multiLanguage?: {
    readonly targetLanguages: readonly string[];
    readonly extractionMode: MultiLanguageMode;
  };
}

interface OcrSettingsState {
  readonly provider: OcrProvider;
  /** On the local server. */
  readonly model: string;
  readonly targetLanguage: string;
  readonly multiLanguage: boolean;
  /** In the order in which they were chosen. */
  readonly targets: readonly string[];
  readonly extractionMode: MultiLanguageMode;
  readonly isChecking: boolean;
  readonly models: readonly OllamaVisionModel[];
  /** Why the local server can't be used; null when it can. */
  readonly notReady: ParseKeys | null;
}

/**
 * Spread over the state whenever further languages are switched or become impossible, so that no
 * old targets or mode survive unseen.
 */
const noFurtherLanguages = { multiLanguage: false, targets: [], extractionMode: 'smart' } as const;

/**
 * Undefined as long as the list is empty or lacks the chosen model. Names are compared with
 * `sameModelId`, as plain equality could miss another spelling of the same model.
 */
const modelOf = ({ models, model }: OcrSettingsState) => models.find(({ name }) => sameModelId(name, model));

/** Such a model writes down the document's own language and knows no other. */
export function isTranscriptionOnly(state: OcrSettingsState): boolean {
  if (state.provider !== 'ollama') return false;
  // The profile that the server's list gives has the last word. The name is judged only when the
  // model is not listed or has no profile, for example before `check` has filled the list.
  const profile = modelOf(state)?.ocrProfile;
  return profile ? profile === 'transcription' : isOcrModelName(state.model);
}

export const canAddLanguages = (state: OcrSettingsState): boolean =>
  state.provider === 'ollama' && !isTranscriptionOnly(state);

/** What the dialog says below the document's language. */
export function languageNote(state: OcrSettingsState): ParseKeys {
  const { provider, targetLanguage } = state;
  if (isTranscriptionOnly(state)) return 'ocrModal.transcriptionOnly';
  // "auto" names no language that could be looked up among the offline ones, so it gets the
  // general text.
  if (provider !== builtInOcr || targetLanguage === 'auto') return 'ocrModal.targetLanguageDesc';
  return offlineOcrLanguages.includes(targetLanguage) ? 'ocrModal.languageOffline' : 'ocrModal.languageDownload';
}

/** What the dialog answers, or null while something is missing. */
export function runConfigOf(state: OcrSettingsState): OcrRunConfig | null {
  const { provider, multiLanguage, targets, extractionMode } = state;
  // The built-in engine needs no server, so neither a running check nor a failed one holds it up.
  // For the other provider the chosen model must also be in the list.
  const isReady = provider === builtInOcr || (!state.notReady && !state.isChecking && modelOf(state) !== undefined);
  if (!isReady || (multiLanguage && targets.length === 0)) return null;
  // The built-in engine's own name stands in for a model, whatever `state.model` holds. A
  // transcription model gets "auto", but the language chosen stays in the state and counts again
  // with another model. Spreading `false` adds nothing, so `multiLanguage` is then missing
  // altogether.
  return {
    provider,
    model: provider === builtInOcr ? builtInOcr : state.model,
    targetLanguage: isTranscriptionOnly(state) ? 'auto' : state.targetLanguage,
    ...(multiLanguage && { multiLanguage: { targetLanguages: targets, extractionMode } }),
  };
}

/** The choices of the settings dialog, from its opening to its closing. */
export class OcrSettings extends Model<OcrSettingsState> {
  readonly #bridge: Pick<Bridge, 'ollama'>;

  constructor(
    bridge: Pick<Bridge, 'ollama'>,
    current: Pick<OcrSettingsState, 'provider' | 'model' | 'targetLanguage'>,
  ) {
    super({ ...current, ...noFurtherLanguages, isChecking: true, models: [], notReady: null });
    this.#bridge = bridge;
  }

  readonly choose = (
    change: Partial<Pick<OcrSettingsState, 'provider' | 'model' | 'targetLanguage' | 'extractionMode'>>,
  ): void => {
    // Judged with the change already applied: going from "ollama" to the built-in engine with the
    // targets ["de", "fr"] leaves no targets and switches further languages off.
    const next = { ...this.state, ...change };
    this.update(canAddLanguages(next) ? change : { ...change, ...noFurtherLanguages });
  };

  /**
   * Both directions start afresh: switching off and on again leaves the targets empty, and
   * `runConfigOf` gives null until one is chosen.
   */
  readonly toggleMultiLanguage = (): void =>
    this.update({ ...noFurtherLanguages, multiLanguage: !this.state.multiLanguage });

  readonly toggleTarget = (code: string): void => {
    // A shorter list means that the code was in it. From ["de", "fr"], toggling "de" gives ["fr"],
    // and toggling it again gives ["fr", "de"], as it is appended at the end.
    const others = this.state.targets.filter((target) => target !== code);
    this.update({ targets: others.length < this.state.targets.length ? others : [...others, code] });
  };

  /** Asks which models the local server has. */
  readonly check = async (): Promise<void> => {
    try {
      const status = await this.#bridge.ollama.checkStatus();
      if (!status.success || !status.running) this.update({ notReady: 'ocr.ollamaNotRunning' });
      else if (!status.localOnly) this.update({ notReady: 'settings.ollama.cloudOn' });
      else if (status.models.length === 0) this.update({ notReady: 'ocr.noVisionModels' });
      else {
        const { models } = status;
        // The list must be in the state before the lines below, as `modelOf` and `choose` look up
        // the model and its profile there.
        this.update({ models });
        // The server's own selection comes first, then the first model listed. There is one, since
        // the empty list was dealt with above.
        const fallback = models.find(({ name }) => sameModelId(name, status.selectedModel)) ?? models[0]!;
        // Goes through `choose` even when the model stays the same: its profile is known only now,
        // and may rule out further languages.
        this.choose({ model: modelOf(this.state) ? this.state.model : fallback.name });
      }
    } catch {
      this.update({ notReady: 'ocr.ollamaCheckFailed' });
    }
    // Comes last, after success and failure alike, so that no configuration is given out before
    // the model has been settled.
    this.update({ isChecking: false });
  };
}
