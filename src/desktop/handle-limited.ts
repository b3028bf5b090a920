import type { Answer, Handler, RequestChannel } from '../shared/channels';
import { checkRateLimit, rateLimits, tooManyRequests } from '../shared/rate-limits';
import type { Shell, ShellWindow } from './shell';

export type LimitName = keyof typeof rateLimits;

interface Limited<C extends RequestChannel> {
  readonly limit: LimitName;
  /** What a request over the limit is told. Without it, it fails with "Rate limit exceeded". */
  readonly refuse?: () => Answer<C>;
}

const fail = (): never => {
  throw new Error(tooManyRequests);
};

/** Registers a handler that gets no more requests in a minute than its limit lets through. */
export const handleLimited = <C extends RequestChannel>(
  shell: Shell,
  channel: C,
  { limit, refuse = fail }: Limited<C>,
  handler: Handler<C, ShellWindow>,
): void =>
  shell.handle(channel, (window, ...args) =>
    checkRateLimit(channel, rateLimits[limit]) ? handler(window, ...args) : refuse(),
  );
