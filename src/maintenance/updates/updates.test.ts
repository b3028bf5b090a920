/*
 * Drives the updater from the check to the replaced file, against a local signed feed, a fake
 * desktop shell and a temporary folder where a tiny text file plays the AppImage. The set-up makes
 * these anew for each test, and start() must come after it because it uses the desktop made there.
 * Tests then publish, check, wait for an event and emit quit. They judge by the file on disk, the
 * events told and the errors in the shared list.
 */
import { generateKeyPairSync } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import type { ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Agent, fetch as undiciFetch } from 'undici';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../../desktop/testing/fake-shell';
import { localhostPem, startFakeUpdateFeed } from '../testing/fake-update-feed';
import { setUpAutoUpdater } from './auto-updater';
import { registerUpdateHandlers } from './update-channels';
import { readUpdateFeedBase } from './update-feed';

/**
 * The feed's certificate serves as the authority for this agent alone, so the connection is
 * accepted without changing what the rest of the process trusts.
 */
const dispatcher = new Agent({ connect: { ca: readFileSync(localhostPem) } });
const fetchWithTestKey = ((url: string, options: object) =>
  undiciFetch(url, { ...options, dispatcher })) as unknown as typeof fetch;

let folder: string;
let appImage: string;
let feed: Awaited<ReturnType<typeof startFakeUpdateFeed>>;
let desktop: ReturnType<typeof fakeShell>;
const reported: unknown[] = [];

beforeEach(async () => {
  // Emptied in place, because the list is a constant that the recorder made by start() pushes to.
  reported.length = 0;
  folder = mkdtempSync(join(tmpdir(), 'quorvan-updates-'));
  mkdirSync(join(folder, 'bin'));
  appImage = join(folder, 'bin/Quorvan.AppImage');
  // The mode is set explicitly so that a test can see an installed release keep the permissions of
  // the file it replaces.
  writeFileSync(appImage, 'old', { mode: 0o750 });
  vi.stubEnv('APPIMAGE', appImage);
  vi.stubEnv('APPDIR', folder);
  feed = await startFakeUpdateFeed();
  feed.addTo(join(folder, 'resources'));
  desktop = fakeShell({ userData: join(folder, 'data') });
  await desktop.shell.openWindow({ title: '', width: 1, height: 1, url: '' });
});
afterEach(() => {
  feed.close();
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

/** Starts the updater, as Quorvan does at its start. */
function start(fetch = fetchWithTestKey) {
  const observability = { recordError: (error: unknown, context?: object) => void reported.push([error, context]) };
  const updater = setUpAutoUpdater({ shell: desktop.shell, observability, fetch });
  registerUpdateHandlers(desktop.shell, updater);
  return updater;
}
/**
 * Polls for up to ten seconds, since the download goes on after a check has resolved. It returns
 * the payload of the first event of that name, so a wrong earlier event makes the caller's
 * comparison fail.
 */
const told = (channel: string) =>
  vi.waitFor(() => {
    const event = desktop.events.find(([name]) => name === channel);
    expect(event).toBeDefined();
    return event![1];
  }, 10_000);
const installed = () => readFileSync(appImage, 'utf8');

it('finds, downloads and installs a signed release, and starts it', async () => {
  const started = join(folder, 'started');
  // The release is a script that adds a line to a file each time it runs. Although install is
  // asked for twice below, one line must result: one replacement, one start.
  const release = `#!/bin/sh\necho once >> ${started}\n`;
  feed.publish('1.0.8', release);
  start();
  expect(await desktop.call('updates:check')).toEqual({ updateAvailable: true, version: '1.0.8' });
  expect(await told('update:downloaded')).toEqual({ version: '1.0.8' });
  expect(installed()).toBe('old');
  await desktop.call('updates:install');
  await desktop.call('updates:install');
  await desktop.emitApp('quit', 0);
  // The listing of the folder also shows that no partial file stays beside the new one.
  expect([installed(), statSync(appImage).mode & 0o777, readdirSync(join(folder, 'bin'))]).toEqual([
    release,
    0o750,
    ['Quorvan.AppImage'],
  ]);
  await vi.waitFor(() => expect(readFileSync(started, 'utf8')).toBe('once\n'), 10_000);
  expect(reported).toEqual([]);
});

it('installs a downloaded release when Quorvan is closed, without starting it', async () => {
  feed.publish('1.0.8', 'new');
  const updater = start();
  await updater.check();
  await told('update:downloaded');
  // Exit code 1 leaves the download unused; the later quit with 0 installs it.
  await desktop.emitApp('quit', 1);
  expect(installed()).toBe('old');
  await desktop.emitApp('quit', 0);
  expect(installed()).toBe('new');
});

it.each<[string, () => void, string]>([
  ['no release', () => feed.files.clear(), 'no-feed'],
  [
    'a wrong signature',
    () => feed.publish('1.0.8', 'new', { key: generateKeyPairSync('ed25519').privateKey }),
    'signature',
  ],
  ['the signature of another version', () => feed.publish('1.0.8', 'new', { signedVersion: '1.0.6' }), 'signature'],
  ['no signature', () => feed.files.delete('/feed/platform-release-1.0.8.json.sig'), 'signature'],
  ['a server that is gone', () => feed.close(), 'offline'],
  [
    'a server that goes away meanwhile',
    () => feed.special.set('/feed/platform-release-1.0.8.json', (response) => response.destroy()),
    'offline',
  ],
  ['no page of the feed', () => feed.files.set('/feed/latest-linux-x64.json', '<html>Log in</html>'), 'other'],
])('installs nothing after %s, and says why', async (_what, spoil, errorKind) => {
  // The sound release comes first, so that the row's change is the only thing wrong.
  feed.publish('1.0.8', 'new');
  spoil();
  const updater = start();
  expect(await updater.check()).toEqual({ updateAvailable: false, error: errorKind, errorKind });
  expect(await told('update:error')).toEqual({ kind: errorKind });
  // No file was authorized, so install must be refused, and it is reported as 'signature' whatever
  // kind the check failed with.
  updater.install();
  await desktop.emitApp('quit', 0);
  expect([installed(), readdirSync(join(folder, 'bin'))]).toEqual(['old', ['Quorvan.AppImage']]);
  expect(reported).toMatchObject([
    [{ message: expect.stringMatching(/^Update check failed/) }, { op: 'updates:check', errorType: errorKind }],
    [{ message: 'Update install failed' }, { op: 'updates:install', errorType: 'signature' }],
  ]);
});

// The signed file is the three bytes of 'new'. 'ne' is too short, 'neu' has the right length so
// that only the digest gives it away, and 'new and more' begins correctly but runs past the signed
// size. A connection that breaks after one of three bytes counts as 'offline', not as 'checksum'.
it.each<[string, (response: ServerResponse) => void, string]>([
  ['misses a byte', (response) => response.end('ne'), 'checksum'],
  ['has another byte', (response) => response.end('neu'), 'checksum'],
  ['never ends', (response) => response.end('new and more'), 'checksum'],
  [
    'breaks off',
    (response) => response.writeHead(200, { 'Content-Length': 3 }).write('n', () => response.destroy()),
    'offline',
  ],
])('installs no file that %s', async (_what, answer, kind) => {
  feed.special.set(feed.publish('1.0.8', 'new'), answer);
  const updater = start();
  // The manifest is sound, so the check succeeds; the bad file shows only in the event that
  // follows.
  expect(await updater.check()).toMatchObject({ updateAvailable: true });
  expect(await told('update:error')).toEqual({ kind });
  await desktop.emitApp('quit', 0);
  expect([installed(), readdirSync(join(folder, 'bin'))]).toEqual(['old', ['Quorvan.AppImage']]);
});

it('installs only the new one of two releases when the offer changes during the download', async () => {
  let finish = () => {};
  feed.special.set(feed.publish('1.0.8', 'first'), (response) => {
    response.write('fir');
    finish = () => response.end('st');
  });
  const updater = start();
  await updater.check();
  // The partial file shows that the first download is under way; without this wait the offer could
  // change before it begins.
  await vi.waitFor(() => expect(existsSync(`${appImage}.part`)).toBe(true), 10_000);
  feed.publish('1.0.9', 'second');
  await updater.check();
  // The gate starts the second download only when the first has ended, as both write the same
  // file. 'first' now arrives whole, so it is dropped for being outdated and not for a bad digest.
  finish();
  expect(await told('update:downloaded')).toEqual({ version: '1.0.9' });
  await desktop.emitApp('quit', 0);
  expect(installed()).toBe('second');
});

it('leaves the same and older releases alone', async () => {
  const updater = start();
  // The same version, a beta that ranks below it, and 0.9.12, which is older although its last
  // number is greater.
  for (const version of ['1.0.7', '1.0.7-beta.1', '0.9.12']) {
    feed.publish(version, 'other');
    expect(await updater.check()).toEqual({ updateAvailable: false, version: null });
  }
});

it.each<[string, () => void]>([
  ['runs from no file that can be replaced', () => vi.stubEnv('APPIMAGE', undefined)],
  ["stands in the terminal of another application's file", () => vi.stubEnv('APPDIR', '/tmp/.mount_other')],
  ['came without a feed', () => rmSync(join(folder, 'resources/update-feed.yml'))],
])('has no feed when it %s', async (_what, change) => {
  change();
  const updater = start();
  expect(await updater.check()).toMatchObject({ updateAvailable: false, errorKind: 'no-feed' });
});

it.each([
  [true, 1],
  [false, 0],
])('looks for a release ten seconds after the start when that is %s', async (isEnabled, times) => {
  // Timers are faked before start(), so that the wait set there obeys advanceTimersByTime.
  vi.useFakeTimers();
  const fetch = vi.fn(async () => Response.error());
  start(fetch);
  await desktop.call('updates:toggle', isEnabled);
  vi.advanceTimersByTime(9999);
  expect(fetch).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(fetch).toHaveBeenCalledTimes(times);
});

// An accepted address comes back with one slash at its end, whatever the quotes, spaces or order
// of the lines. Null marks files that must throw: another provider, plain http, a query, or a user
// name in the address.
it.each<[string, string | null]>([
  ["provider: generic\nurl: 'https://a.example/feed'", 'https://a.example/feed/'],
  ['url: https://a.example/feed/\nprovider:  generic ', 'https://a.example/feed/'],
  ['provider: other\nurl: https://a.example', null],
  ['provider: generic\nurl: http://a.example', null],
  ['provider: generic\nurl: https://a.example/?a', null],
  ['provider: generic\nurl: https://a@a.example/', null],
])('reads the address of the feed in %j', (text, address) => {
  writeFileSync(join(folder, 'resources/update-feed.yml'), text);
  const read = () => readUpdateFeedBase(join(folder, 'resources'));
  if (address) expect(read()).toBe(address);
  else expect(read).toThrow('not signed');
});
