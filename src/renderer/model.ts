import { useSyncExternalStore } from 'react';

/**
 * What a page or a service knows and does, without its view: plain state that changes through methods. A view creates
 * it once, starts it in an effect and reads it with `useModel`:
 *
 *     const [model] = useState(() => new ReviewModel(window.quorvan, projectId));
 *     useEffect(() => model.start(), [model]); // start() returns what stops it, and may be called again
 *     const { spans } = useModel(model);
 */
export abstract class Model<State extends object> {
  readonly #listeners = new Set<() => void>();
  #state: State;

  constructor(initial: State) {
    this.#state = initial;
  }

  /** A new record after each change, never changed in place. */
  get state(): State {
    return this.#state;
  }

  protected update(change: Partial<State>): void {
    this.#state = { ...this.#state, ...change };
    for (const listener of this.#listeners) listener();
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };
}

/** The model's state; the view is drawn again when it changes. */
export function useModel<State extends object>(model: Model<State>): State {
  return useSyncExternalStore(model.subscribe, () => model.state);
}
