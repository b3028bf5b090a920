import type { OcrProgressEvent } from '../../../shared/extraction';
import { Model } from '../../model';

interface LiveStatus {
  readonly phase: 'idle' | 'connecting' | 'warmup' | 'processing';
  readonly currentProcessingPage: number | null;
  /** What the engine has written of that page. */
  readonly streamingText: string;
  /* These keep the values of the last run until a new one tells its own. */
  readonly etaMs: number | null;
  readonly etaCalibrated: boolean;
  /** Nothing but a usual speed is known yet. */
  readonly isGuess: boolean;
  readonly avgPageMs: number | null;
  readonly elapsedMs: number;
}

/** What a running OCR is at, and how long it will take. */
export class OcrLiveStatus extends Model<LiveStatus> {
  #timer: ReturnType<typeof setInterval> | undefined;
  #frame: ReturnType<typeof setTimeout> | undefined;
  #unseen = '';

  constructor() {
    super({
      phase: 'idle',
      currentProcessingPage: null,
      streamingText: '',
      etaMs: null,
      etaCalibrated: false,
      isGuess: false,
      avgPageMs: null,
      elapsedMs: 0,
    });
  }

  /** The time counts from here on, until the run ends. Only runs on the local server begin this way. */
  setConnecting(): void {
    const startedAt = Date.now();
    clearInterval(this.#timer);
    this.#timer = setInterval(() => this.update({ elapsedMs: Date.now() - startedAt }), 1000);
    this.update({ phase: 'connecting' });
  }

  setPageStart(currentProcessingPage: number, isWarmup: boolean): void {
    this.update({ currentProcessingPage, phase: isWarmup ? 'warmup' : 'processing' });
  }

  /** Shows the text at once, and what comes right after it together: a model writes faster than the window can draw. */
  stream(text: string): void {
    this.#unseen += text;
    if (this.#frame === undefined) this.#showUnseen();
  }

  readonly #showUnseen = (): void => {
    const text = this.#unseen;
    this.#dropUnseen();
    if (!text) return;
    this.update({ streamingText: this.state.streamingText + text });
    this.#frame = setTimeout(this.#showUnseen, 16);
  };

  #dropUnseen(): void {
    clearTimeout(this.#frame);
    this.#frame = undefined;
    this.#unseen = '';
  }

  updateFromProgress(event: Partial<OcrProgressEvent>): void {
    const { etaMs, elapsedMs = 0, calibrated = false, roughEstimate = false, avgPageMs } = event;
    const { state } = this;
    this.#dropUnseen();
    this.update({
      phase: 'processing',
      streamingText: '',
      etaMs: etaMs ?? state.etaMs,
      avgPageMs: avgPageMs ?? state.avgPageMs,
      etaCalibrated: calibrated,
      isGuess: roughEstimate,
      elapsedMs,
    });
  }

  readonly end = (): void => {
    clearInterval(this.#timer);
    this.#dropUnseen();
    this.update({ phase: 'idle', currentProcessingPage: null, streamingText: '' });
  };
}
