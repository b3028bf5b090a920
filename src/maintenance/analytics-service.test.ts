/*
 * Lets the analytics service send to a local HTTP server that stands for both the usage events and
 * the crash reports, and looks for words that must not be in what arrives. Settings live in a map
 * that is new for each test, while services made within one test share it. The last tests need no
 * network: they check the process hooks, the installation's id and the filter for event names and
 * properties.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { homedir, hostname } from 'node:os';
import { gunzipSync } from 'node:zlib';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AnalyticsService } from './analytics-service';
import { sanitizeAnalyticsEvent } from './usage-events';

let server: Server;
let received: { url: string; body: string }[];
let settings: Map<string, unknown>;

beforeEach(async () => {
  received = [];
  settings = new Map();
  server = createServer(async (request, response) => {
    const parts: Buffer[] = [];
    for await (const part of request) parts.push(part);
    const bytes = Buffer.concat(parts);
    // Bodies may arrive compressed, and the search for personal words would find nothing in those
    // bytes.
    const body = request.headers['content-encoding'] === 'gzip' ? gunzipSync(bytes) : bytes;
    received.push({ url: request.url ?? '', body: body.toString() });
    response.end('{}');
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});
afterEach(() => {
  // Connections kept alive by the clients would otherwise hold the server open after `close`.
  server.closeAllConnections();
  server.close();
});

function service() {
  const host = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  return new AnalyticsService(settings, {
    analyticsKey: 'key',
    analyticsHost: `http://${host}`,
    crashReportDsn: `http://public@${host}/1`,
    version: '1.0.7',
    isPackaged: true,
  });
}

it('sends nothing before the consent and after its end, and in between nothing personal', async () => {
  const analytics = service();
  const report = () => {
    analytics.trackEvent('app_launched', { format: 'pdf', title: 'Kowalski' });
    const error = new Error(`open '${homedir()}/Kowalski.pdf' for Anna Kowalska`, { cause: new Error('Nowak') });
    analytics.captureError(error, { op: 'ipc:project:startOCR', who: 'Kowalski' });
  };

  // No decision is stored yet, so this starts no client, and both calls in `report` return before
  // they reach one.
  analytics.initializeIfConsented();
  report();
  expect(analytics.getConsent()).toBeNull();

  analytics.setConsent(true);
  report();
  // One usage event and one crash report make two requests. Their order isn't fixed, which is why
  // the bodies are joined before the search.
  await vi.waitFor(() => expect(received).toHaveLength(2), 10_000);
  const all = received.map(({ body }) => body).join();
  expect(all).toContain('"event":"app_launched"');
  expect(all).toContain('"format":"pdf"');
  expect(all).toContain('"op":"ipc:project:startOCR"');
  expect(all).toContain(`"install_id":"${analytics.getInstallId()}"`);
  expect(all).toContain('"infer_ip":"never"');
  expect(all).toMatch(/"filename":"app:\/\/\/analytics-service.test.ts".*"lineno":\d+/);
  // The error carries names in its message, its cause and a tag, and the event has one in its
  // title, so each way out is covered.
  const personal = ['Kowalsk', 'Nowak', homedir(), `"${hostname()}"`, process.cwd(), 'ip_address', '"user"'];
  for (const word of personal) expect(all).not.toContain(word);

  analytics.setConsent(false);
  report();
  await analytics.flush();
  // Without consent `flush` returns at once, so this pause gives a request sent by mistake the
  // time to arrive.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(received).toHaveLength(2);
  expect(analytics.getConsent()).toBe(false);
});

// The three calls run before the client can be ready, so the event is waiting on its promise when
// the consent ends. Waiting for the import while the consent is off lets it be dropped; a consent
// given back sooner could let it through.
it('sends no event of a consent that ended while the client was loading', async () => {
  const analytics = service();
  analytics.setConsent(true);
  analytics.trackEvent('taken_back');
  analytics.setConsent(false);
  await vi.dynamicImportSettled();
  analytics.setConsent(true);
  analytics.trackEvent('allowed');
  await vi.waitFor(() => expect(received.map(({ body }) => body).join()).toContain('"event":"allowed"'), 10_000);
  expect(received.map(({ body }) => body).join()).not.toContain('taken_back');
});

it('reports what nobody caught once its hooks are installed', () => {
  const hooks = new Map<string | symbol, (error: unknown) => void>();
  // The hooks are kept in a map and not added to the real process, where they would outlive the
  // test.
  const on = vi.spyOn(process, 'on').mockImplementation((event, hook) => {
    hooks.set(event, hook);
    return process;
  });
  const analytics = service();
  analytics.installProcessHooks();
  on.mockRestore();
  const tracked = vi.spyOn(analytics, 'trackEvent');
  const captured = vi.spyOn(analytics, 'captureError');
  const error = new Error('Request timed out');
  for (const hook of hooks.values()) hook(error);
  expect(tracked.mock.calls).toEqual([
    ['error_occurred', { stage: 'uncaught', error_type: 'timeout' }],
    ['error_occurred', { stage: 'unhandled_rejection', error_type: 'timeout' }],
  ]);
  expect(captured.mock.calls).toEqual([
    [error, { source: 'uncaughtException' }],
    [error, { source: 'unhandledRejection' }],
  ]);
});

it('keeps one random id for the installation', () => {
  settings.set('analytics.installId', '');
  const id = service().getInstallId();
  expect(id).toMatch(/^[\da-f-]{36}$/);
  // The second service shares nothing with the first but the settings, so an equal id shows that
  // it was stored.
  expect(service().getInstallId()).toBe(id);
});

// Undefined means that the whole event is refused, as for a name of 41 characters. Unfit
// properties are merely left out and the event still passes: a text of 200 characters is cut to
// 64, and of 13 keys the first 12 stay.
it.each<[name: unknown, properties: unknown, expected: unknown]>([
  ['Launched', {}, undefined],
  ['9lives', {}, undefined],
  ['a'.repeat(41), {}, undefined],
  ['ok', { a: 1, B: 2, c: true, d: null, e: Number.POSITIVE_INFINITY }, { name: 'ok', props: { a: 1 } }],
  ['ok', { a: 'page '.repeat(40) }, { name: 'ok', props: { a: 'page '.repeat(40).slice(0, 64) } }],
  [
    'ok',
    { type: 'nps', error_type: 'rate_limited', source_format: 'htm' },
    { name: 'ok', props: { type: 'nps', error_type: 'rate_limited', source_format: 'htm' } },
  ],
  ['ok', { B: 1 }, { name: 'ok' }],
  ['ok', null, { name: 'ok' }],
  [
    'ok',
    Object.fromEntries('abcdefghijklm'.split('').map((key) => [key, 1])),
    { name: 'ok', props: Object.fromEntries('abcdefghijkl'.split('').map((key) => [key, 1])) },
  ],
])('lets through of the event %s %j', (name, properties, expected) => {
  expect(sanitizeAnalyticsEvent(name, properties)).toEqual(expected);
});
