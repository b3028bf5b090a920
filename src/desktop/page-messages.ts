import { AnswerParts } from './answer-parts';
import type { BrowserWindow, WindowServices } from './browser-window';
import { decode, encode, lastPieceMark, pieceMark } from './wire';

const shortLength = 100_000;

interface FromPage {
  readonly channel: string;
  readonly args: readonly unknown[];
  readonly payload: unknown;
}

/** Answers what the page asks for through its bridge, and passes on what it only tells. */
export class PageMessages {
  /** Holds long answers until the page has fetched them. */
  readonly answerParts = new AnswerParts();
  readonly #window: BrowserWindow;
  readonly #services: Pick<WindowServices, 'answer' | 'receive'>;
  /** What has come of a long message. */
  #pieces = '';

  constructor(window: BrowserWindow, services: Pick<WindowServices, 'answer' | 'receive'>) {
    this.#window = window;
    this.#services = services;
  }

  /** The page is gone, and with it the rest of what it was sending. */
  forgetPieces(): void {
    this.#pieces = '';
  }

  /** Takes a message, or a piece of a long one. */
  take(text: string): void {
    const [mark] = text;
    const isPiece = mark === pieceMark || mark === lastPieceMark;
    if (isPiece) this.#pieces += text.slice(1);
    if (mark === pieceMark) return;
    this.#receive(isPiece ? this.#pieces : text).catch(console.error);
    if (isPiece) this.#pieces = '';
  }

  async #receive(request: string): Promise<void> {
    // Known also of a request that is nested too deep to be read: it must be answered all the same.
    const id = Number(/^\{"id":(\d+)/.exec(request)?.[1]);
    let text: string;
    try {
      const { channel, args, payload } = decode(request) as FromPage;
      if (!id) return this.#services.receive(channel, payload);
      text = encode({ id, value: await this.#services.answer(this.#window, channel, args) });
    } catch (error) {
      if (!id) throw error;
      text = encode({ id, error: error instanceof Error ? error.message : String(error) });
    }
    // The page may be gone by now.
    const { relay } = this.#window;
    if (text.length < shortLength) return relay.call('receive', text).catch(() => {});
    const addresses = this.answerParts.add(text);
    await relay.call('receiveFrom', addresses).catch(() => {});
    this.answerParts.remove(addresses);
  }
}
