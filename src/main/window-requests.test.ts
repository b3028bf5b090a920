/*
 * Calls the window's request handler directly, with real files in a temporary folder and a local
 * HTTP server in place of the one for crash reports. Media requests go through `media`, which
 * encodes the path into the query, and all requests end in `ask`, which builds a new handler
 * unless it is given one. The tests then look at status, headers and body, or at the rejection.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { windowOrigin } from '../desktop/window-origin';
import { windowRequests } from './window-requests';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-media-'));
/**
 * The names with a percent sign catch a path that is decoded twice: "100%25.png" would turn into
 * "100%.png", and "100%.png" would fail to decode.
 */
const names = ['a.wav', '100%.png', '100%25.png', 'a+b.JPG', 'a.txt'];
// Each file holds its own name padded to 1000 bytes, so the body tells which file was served and
// the ranges have a known size.
for (const name of names) writeFileSync(join(folder, name), name.padEnd(1000));
// This file lies beside the allowed folder and its path begins with the folder's path, so a check
// that merely compares the beginnings of strings would let it through.
writeFileSync(`${folder}.png`, '');

const options = { getAllowedRoots: () => [folder], hasConsent: () => true };
const ask = (url: string, headers: HeadersInit = {}, mainDocument = false, own = windowRequests(options)) =>
  own({ url, method: 'GET', headers: new Headers(headers), mainDocument });
const media = (path: string, range?: string) =>
  ask(`quorvan-media://load?path=${encodeURIComponent(path)}`, range ? { range } : {});

it.each([
  ['100%.png', 200, 'image/png'],
  ['100%25.png', 200, 'image/png'],
  ['a+b.JPG', 200, 'image/jpeg'],
  ['a.txt', 400, null],
  ['gone.png', 403, null],
  [`../${folder.split('/').pop()}.png`, 403, null],
])('answers the media request for %s with %i', async (name, status, type) => {
  const answer = await media(join(folder, name));
  expect(answer.status).toBe(status);
  if (type) {
    expect(answer.headers.get('content-type')).toBe(type);
    expect((await answer.text()).trimEnd()).toBe(name);
  }
});

// Of several ranges the first alone is answered. An end past the last byte (5-2000 of 1000) is
// refused and not shortened to 999, and a range that counts from the end is refused as well.
it.each([
  [undefined, 200, null, 1000],
  ['bytes=0-', 206, 'bytes 0-999/1000', 1000],
  ['bytes=999-999', 206, 'bytes 999-999/1000', 1],
  ['bytes=1-2,5-9', 206, 'bytes 1-2/1000', 2],
  ['bytes=1000-', 416, 'bytes */1000', undefined],
  ['bytes=5-2000', 416, 'bytes */1000', undefined],
  ['bytes=9-5', 416, 'bytes */1000', undefined],
  ['bytes=-500', 416, 'bytes */1000', undefined],
])('answers an audio file in the range %s with %i', async (range, status, contentRange, length) => {
  const answer = await media(join(folder, 'a.wav'), range);
  expect([answer.status, answer.headers.get('content-range')]).toEqual([status, contentRange]);
  const { byteLength } = await answer.arrayBuffer();
  if (length) expect([byteLength, answer.headers.get('content-length')]).toEqual([length, String(length)]);
});

it('serves the page with its policy, and no file outside the window', async () => {
  const page = await ask(`${windowOrigin}/review/1`, {}, true);
  expect(page.headers.get('content-type')).toMatch('text/html');
  expect(page.headers.get('content-security-policy')).toMatch(/^default-src 'self'; script-src 'self'; /);
  expect(page.headers.get('permissions-policy')).toMatch('camera=()');
  // The URL parser leaves "%2f" alone, so the dots get past its normalization and become steps
  // upwards when the handler decodes the path. The check of the root has to come after that
  // decoding.
  await expect(ask(`${windowOrigin}/..%2f..%2fpackage.json`)).rejects.toThrow('outside allowed');
  await expect(ask(`${windowOrigin}/gone.js`)).rejects.toThrow('ENOENT');
});

it('reaches no server but that of the crash reports, and that only with consent', async () => {
  let reports = 0;
  const server = createServer((_request, response) => response.end(String(++reports)));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const crashReportOrigin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const from = (hasConsent: boolean, origin?: string) =>
    ask(
      `${crashReportOrigin}/api`,
      {},
      false,
      windowRequests({ ...options, crashReportOrigin: origin, hasConsent: () => hasConsent }),
    );
  // The server counts what reaches it. The "1" in the third answer therefore also proves that the
  // two refused requests before it never arrived.
  expect((await from(true)).type).toBe('error');
  expect((await from(false, crashReportOrigin)).type).toBe('error');
  expect(await (await from(true, crashReportOrigin)).text()).toBe('1');
  server.close();
});
