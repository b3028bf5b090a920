import { type Bridge, createBridge, fileKey } from '../../shared/channels';
import { decode, encode } from '../wire';
import type { GivenFile } from './relay';

/*
 * Runs in the page, before the page's own scripts, and leaves one thing behind: the bridge object.
 * Its messages pass through relay.ts, which the page can't reach.
 */

interface FromMain {
  readonly id?: number;
  readonly value?: unknown;
  readonly error?: string;
  readonly channel?: string;
  readonly payload?: unknown;
}

const { port1: port, port2: relayPort } = new MessageChannel();
/** Events of this name carry the page's messages: unlike the port's, they arrive at once, even when the page closes. */
const messageEvent = crypto.randomUUID();
const post = (message: object) => void window.dispatchEvent(new CustomEvent(messageEvent, { detail: encode(message) }));
const waiting = new Map<number, { resolve: (value: unknown) => void; reject: (error: Error) => void }>();
const subscribers = new Map<string, Set<{ callback: (payload: never) => void }>>();
let files: { readonly key: string; readonly path: string }[] = [];
let lastId = 0;

function receive({ id, value, error, channel, payload }: FromMain) {
  if (id === undefined) {
    for (const { callback } of [...(subscribers.get(channel!) ?? [])]) {
      try {
        callback(payload as never);
      } catch (failure) {
        reportError(failure);
      }
    }
    return;
  }
  const call = waiting.get(id);
  waiting.delete(id);
  if (error === undefined) call?.resolve(value);
  else call?.reject(new Error(error));
}

port.onmessage = ({ data }: MessageEvent<string | readonly GivenFile[]>) => {
  if (typeof data === 'string') return receive(decode(data) as FromMain);
  files = data.map(({ name, size, lastModified, path }) => ({ key: fileKey(name, size, lastModified), path }));
  port.postMessage(null);
};

const bridge = createBridge({
  request: (channel, args) =>
    new Promise((resolve, reject) => {
      waiting.set(++lastId, { resolve, reject });
      post({ id: lastId, channel, args });
    }),
  send: (channel, payload) => post({ channel, payload }),
  subscribe: (channel, callback) => {
    const subscriber = { callback };
    if (!subscribers.has(channel)) subscribers.set(channel, new Set());
    subscribers.get(channel)!.add(subscriber);
    return () => subscribers.get(channel)!.delete(subscriber);
  },
  droppedFiles: () => files,
}) as Bridge & Record<string, object>;

/** What is dropped or picked without a file, such as a link, leaves none of the files before it. */
function forgetFiles({ isTrusted, target, dataTransfer }: Event & { readonly dataTransfer?: DataTransfer | null }) {
  const given = dataTransfer ?? (target instanceof HTMLInputElement ? target : undefined);
  if (isTrusted && given?.files?.length === 0) files = [];
}

if (window === window.top) {
  for (const event of ['drop', 'change']) window.addEventListener(event, forgetFiles, true);
  for (const group of Object.values(bridge)) Object.freeze(group);
  Object.defineProperty(window, 'quorvan', { value: Object.freeze(bridge), enumerable: true });
  window.dispatchEvent(new MessageEvent('quorvan-bridge', { data: messageEvent, ports: [relayPort] }));
}
