import type { ReviewSpan } from '../../shared/review';
import { Model } from '../model';

export interface SaveStatus {
  readonly saveState: 'idle' | 'saving' | 'saved' | 'error';
  /** The time of the last save, or null. */
  readonly lastSavedAt: number | null;
}

/** What is saved, and how. */
interface Saving {
  readonly spans: () => readonly ReviewSpan[];
  /** False while the spans on the page are about to be replaced. */
  readonly enabled: () => boolean;
  /** `isLast` when the window closes while another save is under way, whose answer can't be waited for. */
  readonly save: (spans: readonly ReviewSpan[], isLast?: boolean) => Promise<void>;
  /** Called when saves begin to fail. They are tried again until one succeeds. */
  readonly onFailing: (error: unknown) => void;
}

const saveDelayMs = 500;
const retryMs = 5000;

/** Two lists with equal places and decisions need no save between them. */
export const decisionFingerprint = (spans: readonly ReviewSpan[]): string =>
  spans.map(({ start, end, decision }) => `${start}:${end}:${decision}`).join('|');

/** Saves decisions shortly after they are made, one save at a time, and never what is older than the library's own. */
export class ReviewAutosave extends Model<SaveStatus> {
  readonly #saving: Saving;
  /** The fingerprint of what the library holds; null until the page knows. */
  #saved: string | null = null;
  #generation = 0;
  #timer: ReturnType<typeof setTimeout> | undefined;
  #queue: Promise<unknown> = Promise.resolve();
  /** How many pieces of work wait in the queue or are under way. */
  #turns = 0;
  #isOpen = false;
  #isFailing = false;

  constructor(saving: Saving) {
    super({ saveState: 'idle', lastSavedAt: null });
    this.#saving = saving;
  }

  /** Follows the page until the returned function is called, which starts a last save and does not wait for it. */
  start(): () => void {
    this.#isOpen = true;
    return () => {
      this.#isOpen = false;
      this.saveNow();
    };
  }

  /** Call it whenever the spans, or whether they may be saved, have changed. */
  readonly changed = (): void => {
    clearTimeout(this.#timer);
    if (this.#isOpen && this.#canSave) this.#timer = setTimeout(this.saveNow, saveDelayMs);
  };

  /** Saves what has changed, without waiting for it. */
  readonly saveNow = (): void => {
    clearTimeout(this.#timer);
    this.inTurn(this.#save).catch((error) => {
      console.error('review:save failed', error);
      if (!this.#isFailing) this.#saving.onFailing(error);
      this.#isFailing = true;
    });
  };

  /**
   * The window closes: a save or an export that is under way can't be waited for, so the next save is sent right behind
   * it.
   */
  readonly saveBeforeUnload = (): void => {
    if (this.#turns > 0 && this.#canSave) {
      clearTimeout(this.#timer);
      this.#saving.save(this.#saving.spans(), true).catch((error) => console.error('review:save failed', error));
    } else this.saveNow();
  };

  /** Runs work that writes the spans, too, when no other save is under way. */
  readonly inTurn = <T>(work: () => Promise<T>): Promise<T> => {
    this.#turns++;
    const turn = this.#queue.then(work).finally(() => this.#turns--);
    this.#queue = turn.catch(() => {});
    return turn;
  };

  /** Names the spans that the library holds now. */
  markSaved(spans: readonly ReviewSpan[], announce = false): void {
    this.#generation++;
    this.#isFailing = false;
    this.#saved = decisionFingerprint(spans);
    if (announce) this.update({ saveState: 'saved', lastSavedAt: Date.now() });
  }

  /** Resolves when nothing is left to save; rejects when that can't be reached. */
  readonly flushSave = async (): Promise<void> => {
    clearTimeout(this.#timer);
    await this.#queue;
    if (!this.#canSave)
      throw new Error('Review changes cannot be saved right now (project loading or detection running)');
    do {
      await this.inTurn(this.#save).catch((error) => {
        this.#isFailing = true; // whoever called says so
        throw error;
      });
    } while (this.isUnsaved); // decided while the save was under way
  };

  /** True when the library lacks decisions that it may be given, and while some are on their way to it. */
  get isUnsaved(): boolean {
    const isUnderWay = this.state.saveState === 'saving';
    return this.#canSave && (isUnderWay || decisionFingerprint(this.#saving.spans()) !== this.#saved);
  }

  get #canSave(): boolean {
    return this.#saved !== null && this.#saving.enabled();
  }

  readonly #save = async (): Promise<void> => {
    if (!this.#canSave) return;
    const spans = this.#saving.spans();
    const fingerprint = decisionFingerprint(spans);
    if (fingerprint === this.#saved) return;
    const generation = this.#generation;
    this.update({ saveState: 'saving' });
    try {
      await this.#saving.save(spans);
    } catch (error) {
      this.update({ saveState: 'error' });
      clearTimeout(this.#timer);
      this.#timer = setTimeout(this.saveNow, retryMs); // also when the page has gone
      throw error;
    }
    if (generation === this.#generation) this.#saved = fingerprint;
    this.#isFailing = false;
    this.update({ saveState: 'saved', lastSavedAt: Date.now() });
  };
}
