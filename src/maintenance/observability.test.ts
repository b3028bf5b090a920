/*
 * Checks how failures are reported: what a failing handler leaves in the log and in analytics,
 * what each kind of sink may see, and how odd values are written as text. The name Kowalski plays
 * the personal detail that has to become "?" or vanish wherever it may not go.
 */
import { expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { ObservabilitySinkRegistry } from './observability';
import { safeValueText } from './safe-value-text';
import { initObservability } from './start-observability';

it('reports a failing handler, and lets its error reach the window', async () => {
  const lines = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { shell, call } = fakeShell();
  const captured: unknown[] = [];
  const analytics = {
    trackEvent: () => {},
    captureError: (error: unknown, tags?: object) => captured.push([(error as Error).message, tags]),
  };
  initObservability({ shell, analytics, schema: 18 });
  // One error object serves two channels, which log it differently.
  const failure = new Error('Cannot open the page of Kowalski');
  const fail = () => {
    throw failure;
  };
  shell.handle('project:getPages', fail);
  shell.handle('db:checkHealth', fail);
  shell.handle('project:startOCR', () => {
    throw new Error('OCR_NO_PAGES: Nothing of Kowalski can be read');
  });

  // The window must get the very same object, with its message unscrubbed.
  await expect(call('project:getPages', 'p1')).rejects.toBe(failure);
  await expect(call('db:checkHealth')).rejects.toBe(failure);
  await expect(call('project:startOCR', 'p1', 'en', 'tesseract')).rejects.toThrow();
  expect(captured[0]).toEqual([
    'Cannot open the page of ?',
    { error_type: 'unknown', op: 'ipc:project:getPages', channel: 'project:getPages' },
  ]);
  // Only the first line of each log call counts here, as a stack may follow.
  const [first, second, third] = lines.mock.calls.map(([line]) => String(line).split('\n')[0]);
  // For this channel the message is left out of the line. The health check below shows it
  // scrubbed, and an error with a code shows the code alone.
  expect(first).toMatch(/\[ipc\] project:getPages failed after \d+ms \[Error\]$/);
  expect(second).toMatch(/\[ipc\] db:checkHealth failed after \d+ms \[Error\]: Cannot open the page of \?$/);
  expect(third).toMatch(/\[ipc\] project:startOCR failed after \d+ms \[Error OCR_NO_PAGES\]$/);
});

it('gives personal details only to sinks that may have them, and survives a broken sink', () => {
  const registry = new ObservabilitySinkRegistry();
  const seen: unknown[] = [];
  const sink = (name: string, allowsPII: boolean) => ({
    name,
    allowsPII,
    recordError: (error: { message: string }, context: object) => seen.push([name, error.message, context]),
    recordEvent: (_event: string, message: string) => seen.push([name, message]),
  });
  // Registered first, so its throw would keep the error from the other two if it were not caught.
  // Its recordEvent still works, which is why "broken" appears once below.
  registry.register({ ...sink('broken', true), recordError: () => expect.fail() });
  registry.register(sink('here', true));
  registry.register(sink('elsewhere', false));
  // The sink without personal details gets neither the name nor the "local" part of the context.
  registry.recordError('Kowalski', { op: 'x', local: { path: 'a' } });
  // A value that is not an Error is recorded with its text as the message, and a missing context
  // becomes an empty object.
  registry.recordError(42);
  registry.recordEvent('e', 'Kowalski');
  expect(seen).toEqual([
    ['here', 'Kowalski', { op: 'x', local: { path: 'a' } }],
    ['elsewhere', '?', { op: 'x' }],
    ['here', '42', {}],
    ['elsewhere', '42', {}],
    ['broken', 'Kowalski'],
    ['here', 'Kowalski'],
    ['elsewhere', '?'],
  ]);
});

// Text inside an object is cut at 500 characters, bytes are only counted, and a bigint, which JSON
// refuses, is written by inspect.
it.each<[unknown, string]>([
  [5, '5'],
  [{ a: 'x'.repeat(600) }, `{"a":"${'x'.repeat(500)}"}`],
  [Buffer.alloc(3), '[binary, 3 bytes]'],
  [10n, '10n'],
])('writes any value in short', (value, text) => {
  expect(safeValueText(value)).toBe(text);
});
