/*
 * Carries many conversations over one pair of streams. A call gets a number and waits in a map
 * until the answer with that number settles its promise. Incoming bytes are cut into messages, and
 * those without a number go to onEvent first, then to the listeners of their session. Sessions
 * share the numbers and both maps, and differ only in the id that they send and listen for. Once
 * the pipe closes or fails, waiting calls are rejected and later ones refused.
 */
import type { Readable, Writable } from 'node:stream';
import type { ProtocolMapping } from 'devtools-protocol/types/protocol-mapping';

type Commands = ProtocolMapping.Commands;
type Events = ProtocolMapping.Events;
type Params<M extends keyof Commands> = Commands[M]['paramsType'][0];

/** One conversation with the browser, or with one of its pages. */
export interface Session {
  call<M extends keyof Commands>(method: M, params?: Params<M>): Promise<Commands[M]['returnType']>;
  on<E extends keyof Events>(event: E, listener: (params: Events[E][0]) => void): void;
}

/**
 * An answer has an id with a result or an error, an event has a method and no id. That is how
 * #receive tells them apart.
 */
export interface Message {
  readonly id?: number;
  readonly method?: string;
  readonly params?: unknown;
  readonly result?: unknown;
  readonly error?: { readonly message: string };
  readonly sessionId?: string;
}

export const browserEnded = 'the browser has ended';
/**
 * Can't occur inside a message, since JSON.stringify writes a zero character as an escape.
 */
const end = Buffer.from([0]);

/** Speaks the browser's debugging protocol over a pipe that only this process holds: JSON texts, each ended by a zero byte. */
export class BrowserPipe {
  readonly #output: Writable;
  readonly #waiting = new Map<number, { resolve: (result: never) => void; reject: (error: Error) => void }>();
  readonly #listeners = new Map<string, ((params: never) => void)[]>();
  #lastId = 0;
  #closed = false;
  /**
   * The bytes of a message whose end has not come yet.
   */
  #parts: Buffer[] = [];
  /** Sees every event, whatever session it belongs to. */
  onEvent: (event: Message) => void = () => {};

  constructor(input: Readable, output: Writable) {
    this.#output = output;
    input.on('data', (chunk: Buffer) => this.#read(chunk));
    input.on('close', () => this.#close());
    input.on('error', () => this.#close());
    output.on('error', () => this.#close());
  }

  session(sessionId?: string): Session {
    return {
      call: (method, params) =>
        new Promise((resolve, reject) => {
          // The waiting calls are rejected only when the pipe closes, so one added later would
          // never settle.
          if (this.#closed) return reject(new Error(browserEnded));
          const id = ++this.#lastId;
          this.#waiting.set(id, { resolve, reject });
          // Without a session, JSON.stringify leaves sessionId out, and the command goes to the
          // browser itself.
          this.#output.write(JSON.stringify({ id, method, params, sessionId }));
          this.#output.write(end);
        }),
      on: (event, listener) => {
        const key = `${sessionId ?? ''} ${event}`;
        // A new array each time, so a listener that adds another doesn't change the list being
        // walked.
        this.#listeners.set(key, [...(this.#listeners.get(key) ?? []), listener]);
      },
    };
  }

  #read(chunk: Buffer) {
    // A chunk may hold several messages or a piece of one. From {"id":1}, a zero byte and {"id"
    // the first is received and the rest kept until the next chunk brings its end.
    for (let from = 0; ; ) {
      const to = chunk.indexOf(0, from);
      if (to < 0) {
        this.#parts.push(chunk.subarray(from));
        return;
      }
      // Joined as bytes before decoding, because a chunk may end in the middle of a character.
      const text = Buffer.concat([...this.#parts, chunk.subarray(from, to)]).toString();
      this.#parts = [];
      this.#receive(JSON.parse(text));
      from = to + 1;
    }
  }

  #receive(message: Message) {
    const { id, method, params, result, error, sessionId } = message;
    if (id === undefined) {
      this.onEvent(message);
      for (const listener of this.#listeners.get(`${sessionId ?? ''} ${method}`) ?? []) {
        try {
          listener(params as never);
        } catch (error) {
          console.error(error); // the messages behind this one must still be read
        }
      }
      return;
    }
    const call = this.#waiting.get(id);
    this.#waiting.delete(id);
    if (error) call?.reject(new Error(error.message));
    else call?.resolve(result as never);
  }

  /**
   * May run more than once, as an error is often followed by a close. The second time finds no
   * calls left to reject.
   */
  #close() {
    this.#closed = true;
    for (const { reject } of this.#waiting.values()) reject(new Error(browserEnded));
    this.#waiting.clear();
  }
}
