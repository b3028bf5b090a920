/*
 * Checks the options handed to the crash reporter by installing the handlers and catching the call
 * to `init`. Nothing is sent: the integrations filter and `beforeSend` are taken from that call
 * and run by hand.
 */
import { type BrowserOptions, getDefaultIntegrations, init } from '@sentry/browser';
import { expect, it, vi } from 'vitest';
import { installRendererErrorHandlers } from './error-reporting';

// Without an endpoint the reporter would return before it asks for consent. Vitest lifts these
// mocks above the imports.
vi.mock('../../build-settings', () => ({ crashEndpoint: 'https://key@crash.example/1' }));
// Only `init` is replaced; `getDefaultIntegrations` stays real, so the filter meets the library's
// own names.
vi.mock(import('@sentry/browser'), async (original) => ({ ...(await original()), init: vi.fn() }));

it('sends crash reports without what the user clicked on, and without a path', async () => {
  const quorvan = { analytics: { getConsent: async () => true }, app: { getVersion: async () => '1.0.0' } };
  vi.stubGlobal('window', { quorvan, addEventListener: () => {} });
  installRendererErrorHandlers();
  // Consent, the import and the version are awaited first, so `init` comes some time after the
  // install call returns.
  await vi.waitFor(() => expect(init).toHaveBeenCalled());
  const { integrations, beforeSend } = vi.mocked(init).mock.calls[0]![0] as BrowserOptions;
  const chosen = (integrations as (all: object[]) => { name: string }[])(getDefaultIntegrations({}));
  const names = chosen.map(({ name }) => name);
  expect(names).toContain('GlobalHandlers');
  for (const telling of ['Breadcrumbs', 'HttpContext', 'BrowserSession']) expect(names).not.toContain(telling);
  // The path holds a blank and backticks, yet is masked up to its closing quote. `user` must be
  // gone altogether.
  const event = { type: undefined, message: 'No file "/home/ana/Jan `Kowalski`.pdf"', user: { ip_address: '::1' } };
  expect(beforeSend!(event, {})).toEqual({ type: undefined, message: 'No file "<path>"' });
});
