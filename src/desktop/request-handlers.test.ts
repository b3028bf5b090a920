/*
 * Sends handlers that fail through `answer` and checks what the window is told: a TypeError or
 * RangeError without a cause becomes a fixed text, other failures keep their own message.
 */
import { expect, it } from 'vitest';
import { requestHandlers } from './request-handlers';
import type { ShellWindow } from './shell';

it.each([
  [() => (undefined as unknown as { id: string }).id, 'Invalid request'],
  [() => 'a'.repeat(-1), 'Invalid request'],
  [() => fetch('http://127.0.0.1:9'), 'fetch failed'],
  [() => JSON.parse('{'), /JSON/],
  [() => Promise.reject('GATE: no text'), 'GATE: no text'],
])(
  'tells the window what is wrong, but not how the program failed on arguments of the wrong kind',
  async (handler, told) => {
    const { answer, handle } = requestHandlers();
    handle('app:getVersion', handler as never);
    // A handler may reject with a plain string, which has no `message`.
    const said = await answer({} as ShellWindow, 'app:getVersion', []).catch((error) => error.message ?? error);
    expect(said).toMatch(told);
  },
);
