import { Model } from '../model';
import { failureOf } from './failure-of';

/**
 * A stored setting as its control shows it: at once what the user chose, and what is stored when that could not be
 * saved. The user's edit always wins over what is read meanwhile.
 */
export class Setting<T> extends Model<{ readonly value: T }> {
  readonly #write: (value: T) => Promise<unknown>;
  readonly #pauseMs: number;
  #stored: T;
  #edits = 0;
  #readings = 0;
  #isClosed = false;
  #endPause: () => void = () => {};

  /** With a pause, edits that follow each other quickly are stored as one. */
  constructor(initial: T, write: (value: T) => Promise<unknown>, pauseMs = 0) {
    super({ value: initial });
    this.#stored = initial;
    this.#write = write;
    this.#pauseMs = pauseMs;
  }

  /** Shows what the main process answers, unless the user has edited the setting since the question. */
  async take(stored: Promise<T>): Promise<void> {
    const edits = this.#edits;
    const reading = ++this.#readings;
    const value = await stored;
    if (edits !== this.#edits || reading !== this.#readings) return;
    this.#stored = value;
    this.update({ value });
  }

  /** False when the value could not be saved. True also for one that a newer edit has overtaken. */
  readonly change = async (value: T): Promise<boolean> => {
    const edit = ++this.#edits;
    this.update({ value });
    if (this.#pauseMs) await this.#pause();
    if (edit !== this.#edits || this.#isClosed) return true;
    const failure = await failureOf(this.#write(value));
    if (failure === null) {
      this.#stored = value;
      return true;
    }
    console.error('Failed to save a setting:', failure);
    if (edit === this.#edits) this.update({ value: this.#stored });
    return false;
  };

  /** Stores an edit that still waits. */
  readonly flush = (): void => this.#endPause();

  /** From now on nothing is written any more. */
  close(): void {
    this.#isClosed = true;
  }

  #pause(): Promise<void> {
    this.#endPause(); // an older edit finds that it is overtaken
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, this.#pauseMs);
      this.#endPause = () => {
        clearTimeout(timer);
        resolve();
      };
    });
  }
}
