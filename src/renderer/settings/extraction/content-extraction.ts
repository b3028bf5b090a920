import type { Bridge } from '../../../shared/channels';
import { completeOllamaUrl, defaultOllamaUrl, isLocalOllamaUrl } from '../../../shared/local-ollama';
import { builtInOcr, normalizeOcrProvider, type OcrProvider } from '../../../shared/ocr-providers';
import type { GpuDetectionResult, OllamaVisionModel } from '../../../shared/ollama';
import { Model } from '../../model';
import { failureMessage } from '../../shell/language/failure-message';
import { failureOf } from '../failure-of';
import { Setting } from '../setting';
import { ModelDownload } from './model-download';

interface OllamaServerStatus {
  readonly running: boolean;
  readonly localOnly: boolean;
  readonly models: readonly OllamaVisionModel[];
  readonly version?: string;
}

interface ContentExtractionState {
  /** What the address field holds, half typed at times. */
  readonly ollamaBaseUrl: string;
  /** Why the main process refused that address. */
  readonly ollamaUrlError: string | null;
  /** Null until the server was asked. */
  readonly ollamaStatus: OllamaServerStatus | null;
  readonly gpuInfo: GpuDetectionResult | null;
  /** Until the hardware was looked at for the first time. */
  readonly isDetectingGPU: boolean;
}

const notRunning: OllamaServerStatus = { running: false, localOnly: false, models: [] };

/** What reads page images: the engine that the user chose, and the server of this computer with its vision models. */
export class ContentExtraction extends Model<ContentExtractionState> {
  readonly #bridge: Pick<Bridge, 'ollama'>;
  readonly ocrProvider: Setting<OcrProvider>;
  /** Empty when the server doesn't have the model that was chosen. */
  readonly selectedModel: Setting<string>;
  /** In tokens; null until one is chosen. */
  readonly contextWindow: Setting<number | null>;
  readonly download: ModelDownload;
  #checks = 0;
  #addressTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(bridge: Pick<Bridge, 'config' | 'ollama'>) {
    super({
      ollamaBaseUrl: defaultOllamaUrl,
      ollamaUrlError: null,
      ollamaStatus: null,
      gpuInfo: null,
      isDetectingGPU: true,
    });
    const { config, ollama } = bridge;
    this.#bridge = bridge;
    this.ocrProvider = new Setting<OcrProvider>(builtInOcr, (provider) => config.set('ocrProvider', provider));
    this.selectedModel = new Setting<string>('', ollama.setModel);
    this.contextWindow = new Setting<number | null>(null, (tokens) => ollama.setContextWindow(tokens!));
    this.download = new ModelDownload(bridge, async (modelId) => {
      await this.selectedModel.change(modelId);
      await this.check();
    });
  }

  async load(config: Promise<Readonly<Record<string, unknown>>>): Promise<void> {
    const { ollamaBaseUrl } = this.state;
    const [stored] = await Promise.all([
      config,
      this.ocrProvider.take(config.then(({ ocrProvider }) => normalizeOcrProvider(ocrProvider))),
      this.contextWindow.take(config.then((all) => (all['ollama.contextWindow'] as number | undefined) || null)),
    ]);
    if (ollamaBaseUrl !== this.state.ollamaBaseUrl) return; // typed meanwhile
    const address = (stored['ollama.baseUrl'] as string | undefined) || defaultOllamaUrl;
    this.update({ ollamaBaseUrl: address, ollamaUrlError: null });
  }

  readonly chooseProvider = async (provider: OcrProvider): Promise<boolean> => {
    const isSaved = await this.ocrProvider.change(provider);
    if (isSaved && provider === 'ollama') void this.check();
    return isSaved;
  };

  get isLocalAddress(): boolean {
    return isLocalOllamaUrl(completeOllamaUrl(this.state.ollamaBaseUrl));
  }

  /** Takes what is typed into the address field, and looks for a server there after a pause. */
  readonly setOllamaBaseUrl = (ollamaBaseUrl: string): void => {
    this.update({ ollamaBaseUrl, ollamaUrlError: null });
    this.#dropAddressTimer();
    if (this.isLocalAddress) this.#addressTimer = setTimeout(this.connect, 500);
  };

  /** Stores the address, and asks whatever answers there. */
  readonly connect = async (): Promise<void> => {
    this.#dropAddressTimer();
    const { ollamaBaseUrl } = this.state;
    const failure = await failureOf(this.#bridge.ollama.setBaseUrl(completeOllamaUrl(ollamaBaseUrl)));
    if (ollamaBaseUrl !== this.state.ollamaBaseUrl) return; // typed on meanwhile
    if (failure === null) await this.check();
    else this.update({ ollamaUrlError: failureMessage(failure, 'settings.ollama.urlRefused') });
  };

  /** Asks the server what it has, and looks what this computer can carry. Of several checks the newest counts. */
  readonly check = async (): Promise<void> => {
    const check = ++this.#checks;
    const { checkStatus, detectGPU } = this.#bridge.ollama;
    try {
      const asked = checkStatus();
      const selected = asked.then((status) => (status.success ? status.selectedModel : ''));
      const [status] = await Promise.all([asked, this.selectedModel.take(selected)]);
      if (check !== this.#checks) return;
      this.update({ ollamaStatus: status.success ? status : notRunning });
      if (!status.success || !status.running) return;
      const gpuInfo = await detectGPU().finally(() => this.update({ isDetectingGPU: false }));
      this.update({ gpuInfo });
      await this.#takeRecommendation(gpuInfo);
    } catch (error) {
      console.error('Failed to check the local models:', error);
    }
  };

  /** False when the server could not delete it. */
  readonly deleteModel = async (name: string): Promise<boolean> => {
    const failure = await failureOf(this.#bridge.ollama.deleteModel(name));
    await this.check();
    return failure === null;
  };

  /** Stores an address that was typed a moment ago. */
  flush(): void {
    if (this.#addressTimer !== undefined) void this.connect();
  }

  stopWriting(): void {
    this.#dropAddressTimer();
    this.selectedModel.close();
    this.contextWindow.close();
  }

  #dropAddressTimer(): void {
    clearTimeout(this.#addressTimer);
    this.#addressTimer = undefined;
  }

  /** The first context window is the one that fits this computer. One that was chosen meanwhile stays. */
  async #takeRecommendation({ recommendation }: GpuDetectionResult): Promise<void> {
    if (this.ocrProvider.state.value !== 'ollama') return;
    await this.contextWindow.take(this.#bridge.ollama.getContextWindow().then((tokens) => tokens ?? null));
    if (this.contextWindow.state.value === null) {
      await this.contextWindow.change(recommendation.recommendedContextWindow);
    }
  }
}
