import {
  type Answer,
  type Bridge,
  type BridgeTransport,
  createBridge,
  type EventChannel,
  type EventPayload,
  type HandlerArguments,
  type RequestChannel,
  type Sends,
} from '../../shared/channels';
import { fakeAnswers } from './fake-answers';

export type Answers = { [C in RequestChannel]: (...args: HandlerArguments<C>) => Answer<C> | Promise<Answer<C>> };
export type Emit = <C extends EventChannel>(channel: C, payload: EventPayload<C>) => void;

export interface FakeBridge {
  readonly bridge: Bridge;
  /** Sends an event as the main process would. */
  readonly emit: Emit;
  /** What the window asked and sent, in order: the channel and its arguments. */
  readonly calls: readonly (readonly [channel: string, ...args: unknown[]])[];
  /** What the bridge then knows as the last drop or pick. */
  readonly drop: (...paths: readonly string[]) => void;
}

/**
 * A main process made of answers: for tests, and for opening a page in a plain browser. Every channel answers
 * something sensible; pass the answers that matter to a test.
 *
 *     const { bridge, emit, calls } = createFakeBridge({ 'review:load': () => { throw new Error('GATE: no'); } });
 */
export function createFakeBridge(answers: Partial<Answers> = {}): FakeBridge {
  const calls: [string, ...unknown[]][] = [];
  let dropped: readonly { readonly key: string; readonly path: string }[] = [];
  const subscribers = new Map<EventChannel, Set<(payload: never) => void>>();
  const emit: Emit = (channel, payload) => {
    for (const callback of subscribers.get(channel) ?? []) callback(payload as never);
  };
  const all: Answers = { ...fakeAnswers(emit), ...answers };
  const transport: BridgeTransport = {
    request: async (channel, args) => {
      calls.push([channel, ...args]);
      return (all[channel] as (...args: readonly unknown[]) => unknown)(...args);
    },
    send: <C extends keyof Sends>(channel: C, payload: Sends[C]) => void calls.push([channel, payload]),
    subscribe: (channel, callback) => {
      const callbacks = subscribers.get(channel) ?? new Set();
      subscribers.set(channel, callbacks.add(callback));
      return () => callbacks.delete(callback);
    },
    droppedFiles: () => dropped,
  };
  const drop = (...paths: readonly string[]) => {
    dropped = paths.map((path) => ({ key: path, path }));
  };
  return { bridge: createBridge(transport), emit, calls, drop };
}
