import type { Handle } from '../shared/channels';
import type { HandlerWrap, ShellWindow } from './shell';

type AnyHandler = (sender: ShellWindow, ...args: never[]) => unknown;

/** What the language and the libraries say to arguments of the wrong kind. A failed download is one too, and names its cause. */
const isOfWrongArguments = (error: unknown) =>
  (error instanceof TypeError || error instanceof RangeError) && error.cause === undefined;

/** The handlers of the window's requests. A request that comes before its handler waits until all are there. */
export function requestHandlers() {
  const handlers = new Map<string, AnyHandler>();
  let wrap: HandlerWrap = (_channel, handler) => handler;
  let startAnswering = () => {};
  const complete = new Promise<void>((resolve) => (startAnswering = resolve));

  const handle: Handle<ShellWindow> = (channel, handler) => void handlers.set(channel, wrap(channel, handler as never));

  return {
    handle,
    startAnswering,
    wrapHandlers: (next: HandlerWrap) => void (wrap = next),
    answer: async (sender: ShellWindow, channel: string, args: readonly unknown[]): Promise<unknown> => {
      if (!handlers.has(channel)) await complete;
      const handler = handlers.get(channel);
      if (!handler) throw new Error(`No handler for ${channel}`);
      try {
        return await handler(sender, ...(args as never[]));
      } catch (error) {
        throw isOfWrongArguments(error) ? new Error('Invalid request') : error;
      }
    },
  };
}
