interface Waiter {
  readonly onProgress: (message: never) => void;
  readonly resolve: (reply: never) => void;
  readonly reject: (error: Error) => void;
}

/** What every answer of a worker says: which request it belongs to, and whether more will follow. */
interface Answer {
  readonly type: string;
  readonly requestId: string;
}

/** Pairs the answers of one worker process with the requests of one kind that wait for them. */
export class WorkerRequestRouter {
  readonly #port: { post(message: unknown): void };
  readonly #prefix: string;
  readonly #waiters = new Map<string, Waiter>();
  #count = 0;
  #end: Error | null = null;

  /** Request ids begin with the prefix, which keeps two kinds of request apart. */
  constructor(port: { post(message: unknown): void }, prefix: string) {
    this.#port = port;
    this.#prefix = prefix;
  }

  /** How many requests wait. */
  get size(): number {
    return this.#waiters.size;
  }

  request<Reply extends Answer, Progress extends Answer = never>(
    message: { readonly type: string },
    onProgress: (message: Progress) => void = () => {},
  ): { requestId: string; reply: Promise<Reply> } {
    const requestId = `${this.#prefix}${++this.#count}`;
    const reply = new Promise<Reply>((resolve, reject) => {
      if (this.#end) reject(this.#end);
      else this.#waiters.set(requestId, { onProgress, resolve, reject });
    });
    this.#port.post({ ...message, requestId });
    return { requestId, reply };
  }

  /** Hands an answer to its request. Ignores one that nobody waits for. */
  handle(message: unknown): void {
    const { type, requestId } = message as Answer;
    const waiter = this.#waiters.get(requestId);
    if (type.endsWith('progress')) waiter?.onProgress(message as never);
    else if (this.#waiters.delete(requestId)) waiter?.resolve(message as never);
  }

  /** Call it when the process ends: it fails all requests that wait, and those that still come. */
  rejectAll(error: Error): void {
    this.#end ??= error;
    for (const { reject } of this.#waiters.values()) reject(error);
    this.#waiters.clear();
  }
}
