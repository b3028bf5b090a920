/*
 * Starts a built test application as a process of its own and judges it from outside: through its
 * page, the process list, the files it leaves and what it prints. The scripts are built once,
 * along with fake programs that note the addresses they are told to open. The tests of the first
 * group share one window and run in order, so each finds what the earlier ones left in the page.
 * The later tests start applications of their own, each on a new data folder, because they end,
 * kill or crash them.
 */
import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:http';
import { type AddressInfo, isIPv4 } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { build } from 'esbuild';
import type { ElementHandle, Page } from 'puppeteer-core';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { buildScript } from '../../test/build-script';
import { type DrivenQuorvan, driveQuorvan } from '../../test/drive-quorvan';
import type { Bridge } from '../shared/channels';

/* The real shell, in processes of its own, with a headless window. */

declare const quorvan: Bridge;
/**
 * These names exist in the page, not in this process: only functions handed to `evaluate` or
 * `waitForFunction` may use them.
 */
declare const picker: typeof import('./page/path-picker');
declare const seen: { globals: string[]; given: string[][]; granted?: string[]; events: unknown[] };

const folder = mkdtempSync(join(tmpdir(), 'quorvan-shell-'));
let script: string;
/**
 * All data folders lie in the one folder that is removed at the end.
 */
const newFolder = () => mkdtempSync(join(folder, 'data-'));

/** Stands in for the program that opens addresses outside, and notes them. */
const openedFile = join(folder, 'opened');
const programs = join(folder, 'bin');
/**
 * Full paths of the files at any depth, without the folders themselves.
 */
const filesIn = (path: string) =>
  readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));
/**
 * The file appears with the first address that is opened, so none yet means an empty list.
 */
const opened = () => (existsSync(openedFile) ? readFileSync(openedFile, 'utf8').trim().split('\n') : []);

beforeAll(async () => {
  mkdirSync(programs);
  for (const name of ['xdg-open', 'xdg-email']) {
    // Appends its first argument, so each call leaves one line.
    writeFileSync(join(programs, name), `#!/bin/sh\necho "$1" >> ${openedFile}\n`, { mode: 0o755 });
  }
  script = await buildScript('src/desktop/testing/test-app.ts');
  await buildScript('src/desktop/testing/test-worker.ts');
});

afterAll(() => rmSync(folder, { recursive: true, force: true }));

describe('a page in the window', () => {
  let app: DrivenQuorvan;
  let page: Page;
  beforeAll(async () => {
    // The folder of the fakes comes first, so they are found before the programs of the system.
    const env = { PATH: `${programs}:${process.env.PATH}`, LC_ALL: 'C' }; // as where no language is set
    app = await driveQuorvan({ script, userData: newFolder(), env });
    page = app.page;
    // The page fills `seen` itself; before that there is nothing to compare.
    await page.waitForFunction(() => seen.globals);
  });
  afterAll(() => app.quit());

  it('sees the bridge alone, and is answered through it', async () => {
    expect(await page.evaluate(() => seen.globals)).toEqual(['quorvan']);
    const answers = await page.evaluate(async () => {
      // A date, bytes at both ends of their range, and a text with a NUL must arrive as what they
      // were, not as JSON would leave them.
      const [date, bytes, text] = (await quorvan.config.get('kinds')) as [Date, Uint8Array, string];
      const error = await quorvan.config.get('nothing').catch((reason) => reason.message);
      // The events are looked at once this has been answered: by then all hundred must be there,
      // in the order 0 to 99.
      await quorvan.config.getAll();
      return [date.toISOString(), [...bytes], text, error, seen.events];
    });
    const inOrder = Array.from({ length: 100 }, (_, count) => count);
    expect(answers).toEqual(['1970-01-01T00:00:00.000Z', [0, 255], 'ž\0', 'GATE: no nothing', inOrder]);
  });

  it('is answered at once while a long answer is on its way', async () => {
    const [isWhole, shortFirst] = await page.evaluate(async () => {
      // Each `ž` takes two bytes in UTF-8, so this answer is about ten million bytes long.
      const long = quorvan.config.get('foreign').then((text) => text === `x${'ž'.repeat(5_000_000)}`);
      const short = quorvan.config.get('short').then(() => true);
      // The long answer is awaited first. `false` is ready at once, so the race gives true only if
      // the short answer had already come by then.
      return [await long, await Promise.race([short, false])];
    });
    expect([isWhole, shortFirst]).toEqual([true, true]);
  });

  it('sends a long text whole, and short ones at once meanwhile', async () => {
    const [isWhole, shortFirst] = await page.evaluate(async () => {
      // The numbers make each piece different, so a lost or swapped one would show. The text comes
      // back in the error, and so is checked both ways.
      const text = Array.from({ length: 300_000 }, (_, number) => `${number}ž`).join();
      const long = quorvan.config.get(text).catch(({ message }) => message === `GATE: no ${text}`);
      const short = quorvan.config.get('short').then(() => 'short');
      // As above, `short` wins only if it was answered before the long text.
      return [await long, await Promise.race([short, false])];
    });
    expect([isWhole, shortFirst]).toEqual([true, 'short']);
  });

  it('knows the paths of dropped and picked files, which are granted by then', async () => {
    // A space and an umlaut in the name, and a folder beside the file, must come through unharmed.
    const paths = [join(folder, 'Brief Müller.txt'), join(folder, 'Akten')] as const;
    writeFileSync(paths[0], 'text');
    mkdirSync(paths[1]);
    // Drag events sent over the protocol carry real paths, which a script in the page could not
    // make up.
    const devtools = await page.createCDPSession();
    const data = { items: [], files: [...paths], dragOperationsMask: 1 };
    for (const type of ['dragEnter', 'dragOver', 'drop'] as const) {
      await devtools.send('Input.dispatchDragEvent', { type, x: 50, y: 200, data });
    }
    await page.waitForFunction(() => seen.granted);
    const input = (await page.$('input')) as ElementHandle<HTMLInputElement>;
    await input.uploadFile(paths[0]);
    // The first entry came from the drop, the second comes from the picked file.
    await page.waitForFunction(() => seen.given.length === 2);
    // The pick takes the place of the drop in `getLastDropPaths`, while `granted` still holds what
    // was dropped.
    expect(await page.evaluate(() => [seen.given, seen.granted, quorvan.getLastDropPaths()])).toEqual([
      [paths, [paths[0]]],
      paths,
      [paths[0]],
    ]);

    // A drop without files must empty the list, or the paths of an earlier one would pass for its
    // own.
    const text = { items: [{ mimeType: 'text/plain', data: 'a link' }], files: [], dragOperationsMask: 1 };
    for (const type of ['dragEnter', 'dragOver', 'drop'] as const) {
      await devtools.send('Input.dispatchDragEvent', { type, x: 50, y: 200, data: text });
    }
    await page.waitForFunction(() => quorvan.getLastDropPaths().length === 0);
  });

  it('shows local images', async () => {
    const file = 'src/renderer/icon.svg';
    const width = await page.evaluate(async (path) => {
      const image = new Image();
      image.src = `Quorvan-media://load?path=${encodeURIComponent(path)}`;
      // Rejects when the image can't be loaded, so a refused address fails here.
      await image.decode();
      return image.naturalWidth;
    }, file);
    expect(width).toBeGreaterThan(0);
  });

  it('stays, alone, whatever it tries', async () => {
    // Collects each request that reaches the server and each datagram that reaches the socket
    // below. It must stay empty.
    const visits: string[] = [];
    // Port 0 lets the system pick a free one.
    const stranger = createServer(({ url }, response) => void response.end(String(visits.push(url!)))).listen(
      0,
      '127.0.0.1',
    );
    await once(stranger, 'listening');
    const address = `http://127.0.0.1:${(stranger.address() as AddressInfo).port}`;
    const url = page.url();
    const leave = async (target: string) => {
      await page.evaluate((to) => void (location.href = to), target);
      // Holds again once the page with `seen` stands complete, whether it never left or was loaded
      // anew.
      await page.waitForFunction(() => 'seen' in globalThis && document.readyState === 'complete');
    };
    // Nobody has clicked yet, so none of these may reach the server or the opener.
    for (const target of ['secret', 'mailto:a@example.com', 'file:///etc/hostname', 'about:blank'])
      await leave(target.replace('secret', `${address}/secret`));
    await page.evaluate((to) => void window.open(to), `${address}/window`);
    await page.evaluate((to) => fetch(to).catch(() => {}), `${address}/fetch`);
    // A click made by a script is no act of the user and must open nothing.
    await page.evaluate(() => document.querySelector<HTMLElement>('a')!.click());
    await sleep(1000); // until all of it has been refused
    // Each click of the user opens one address, whatever it was meant for.
    await page.click('div');
    // This address is missing from the expected list and `clicked` is in it: the mail address
    // neither opens nor uses up the click.
    await leave('mailto:a@example.com');
    // The first address uses up the click, so `again` is refused.
    for (const name of ['clicked', 'again']) await leave(`${address}/${name}`);
    await page.keyboard.press('Enter'); // as a dialog is confirmed
    for (const name of ['pressed', 'again']) await leave(`${address}/${name}`);
    // Enter on the focused link counts as an act of the user too, and its address is the third one
    // expected. It leaves nothing over for the `again` that follows.
    await page.focus('a[target]');
    await page.keyboard.press('Enter');
    await leave(`${address}/again`);
    // WebRTC sends over UDP, past the proxy for web requests, so it needs a listener of its own.
    const calls = createSocket('udp4').on('message', () => visits.push('call'));
    await new Promise<void>((resolve) => calls.bind(0, resolve));
    // Tries each IPv4 address of this computer, since the browser may reach one of them and not
    // another.
    const ownAddresses = Object.values(networkInterfaces()).flatMap((found) => found!.map((one) => one.address));
    await page.evaluate(
      async (urls) => {
        const call = new RTCPeerConnection({ iceServers: [{ urls }] });
        // Without a channel the connection has nothing to carry and would contact no server, so
        // the test would prove nothing.
        call.createDataChannel('');
        await call.setLocalDescription();
        await new Promise((resolve) => setTimeout(resolve, 500));
      },
      ownAddresses.filter(isIPv4).map((own) => `stun:${own}:${calls.address().port}`),
    );
    // The openers are processes of their own and may write late and in any order, hence the
    // waiting and the sorting.
    await vi.waitFor(
      () => expect(opened().sort()).toEqual([`${address}/clicked`, `${address}/pressed`, 'https://example.com/new']),
      30_000,
    );
    // Still the same address, nothing received, and no second page.
    expect([page.url(), visits, (await page.browser().pages()).length]).toEqual([url, [], 1]);
    stranger.close();
    calls.close();
  });

  it('gets no key that is meant for the file picker above it', async () => {
    // Bundles the picker alone into one script, which leaves its exports in a variable named
    // `picker`.
    const { outputFiles } = await build({
      entryPoints: ['src/desktop/page/path-picker.ts'],
      bundle: true,
      write: false,
      format: 'iife',
      globalName: 'picker',
    });
    // Set on `globalThis`, so that the next `evaluate` finds it.
    await page.evaluate(outputFiles[0]!.text.replace('var picker', 'globalThis.picker'));
    // Not awaited yet: it ends only when the keys pressed below have answered both pickers.
    const pressed = page.evaluate(async () => {
      const keys: string[] = [];
      // Listens on the document as the page's own shortcuts might; a key that gets past the picker
      // would land in `keys`.
      document.addEventListener('keydown', ({ key }) => keys.push(key));
      const labels = { action: 'Save', cancel: 'Cancel', nameLabel: 'Name' };
      const view = { ...labels, folder: '/', folders: [], files: [], fileName: 'a.txt' };
      return [await picker.pickPath(view), await picker.pickPath(view), keys];
    });
    for (const key of ['Enter', 'Escape'] as const) {
      // The picker stands beside the body, right under `html`. A key pressed before it has the
      // focus would go to the page.
      await page.waitForFunction(() => document.activeElement?.matches('html > div'));
      await page.keyboard.press(key);
    }
    // Enter answers with the proposed name, Escape with null, and the page heard neither.
    expect(await pressed).toEqual([{ choose: 'a.txt' }, null, []]);
  });

  it('may ask for nothing that a page would otherwise ask the user for', async () => {
    const states = await page.evaluate(() =>
      Promise.all(
        ['clipboard-read', 'local-fonts', 'midi', 'idle-detection', 'window-management', 'camera', 'geolocation'].map(
          async (name) => (await navigator.permissions.query({ name: name as 'midi' })).state,
        ),
      ),
    );
    // The set folds the answers into one, so a single other state fails.
    expect(new Set(states)).toEqual(new Set(['denied']));
    // A page may ask to share the screen only after an act of the user. With the click, the lack
    // of one can't be the reason for the refusal.
    await page.click('div');
    const shared = page.evaluate(() => navigator.mediaDevices.getDisplayMedia().catch((error) => error.name));
    expect(await shared).toBe('NotAllowedError');
  });
});

it('leaves nothing of what was read or typed on the disk, even when the page crashes', async () => {
  const [userData, home] = [newFolder(), newFolder()];
  // With a home folder of its own, whatever the browser writes there can be searched too.
  const app = await driveQuorvan({ script, userData, env: { HOME: home, XDG_CONFIG_HOME: '' } });
  await app.page.waitForSelector('textarea');
  await app.page.type('textarea', 'Typed-by-Ana');
  await app.page.evaluate(() => void (document.title = 'Titled-by-Ana'));
  await sleep(3000); // the browser writes down an open page within this time, and once more at its end
  const devtools = await app.page.createCDPSession();
  // A crashed page may never answer this call, so it is neither awaited nor allowed to fail the
  // test.
  devtools.send('Page.crash').catch(() => {});
  // The title was changed above, so this one shows that the page has been loaded again after the
  // crash.
  await app.page.waitForFunction(() => document.title.startsWith('Contract'));
  await app.quit();

  // Looks for each text both as UTF-8 and as UTF-16, as a browser may store either. A crash dump
  // counts whatever is in it.
  const telling = [...filesIn(userData), ...filesIn(home)].filter((file) => {
    const bytes = readFileSync(file);
    return (
      file.endsWith('.dmp') || // holds parts of the page's memory
      ['Typed-by-Ana', 'Titled-by-Ana', 'Contract of Ana'].some(
        (text) => bytes.includes(text) || bytes.includes(text, 0, 'utf16le'),
      )
    );
  });
  expect(telling).toEqual([]);
});

it.each([
  ['its window is closed', (app: DrivenQuorvan) => app.page.close()],
  ['it is killed', async (app: DrivenQuorvan) => void app.process.kill('SIGKILL')],
])('leaves no process behind when %s', async (_how, end) => {
  const app = await driveQuorvan({ script, userData: newFolder() });
  const worker = (await app.page.evaluate(() => quorvan.config.get('worker'))) as { heard: unknown; pid: number };
  // The processes of the application and its browser are known by the data folder in their
  // arguments, the worker by its id.
  const left = () =>
    execFileSync('ps', ['-eo', 'pid=,args='], { encoding: 'utf8' })
      .split('\n')
      .filter((line) => line.includes(app.userData) || Number.parseInt(line, 10) === worker.pid);
  // Proves that the search finds them while they run; otherwise the empty list below would mean
  // nothing.
  expect(left().length).toBeGreaterThan(2);
  // The connection breaks as the application goes, so an error here is expected.
  await end(app).catch(() => {});
  await vi.waitFor(() => expect(left()).toEqual([]), 10_000);
});

it('waits for what a busy page saves last when it is told to end', async () => {
  const app = await driveQuorvan({ script, userData: newFolder() });
  await app.page.evaluate(() => {
    // Three million characters take a while to send, so ending too early would cut them off.
    addEventListener('beforeunload', () => void quorvan.config.get('last save'.padEnd(3_000_000)));
    // The timer lets `evaluate` return first. Then the loop blocks the page for three seconds, and
    // the order to quit meets a page that can't answer.
    setTimeout(() => {
      for (const end = performance.now() + 3000; performance.now() < end; );
    });
  });
  await app.quit();
  expect(existsSync(join(app.userData, 'last save'))).toBe(true);
});

it('opens its window again when the browser is killed, once', async () => {
  const userData = newFolder();
  // Started directly, to read its error output and its exit code.
  const app = spawn(process.execPath, [script], {
    env: { ...process.env, QUORVAN_HEADLESS: '1', QUORVAN_USER_DATA: userData },
  });
  const ended = once(app, 'exit');
  let output = '';
  app.stderr.on('data', (text) => (output += text));
  // Helper processes of the browser carry `--type=`; the one without it is the browser itself.
  const browsers = () =>
    execFileSync('ps', ['-eo', 'pid=,args='], { encoding: 'utf8' })
      .split('\n')
      .filter((line) => line.includes(`--user-data-dir=${userData}`) && !line.includes('--type='))
      .map((line) => Number.parseInt(line, 10));
  const killed: number[] = [];
  // The first kill must bring a new browser, the second must end the application.
  for (let time = 0; time < 2; time++) {
    const next = await vi.waitFor(() => {
      const found = browsers().find((pid) => !killed.includes(pid));
      // Both must hold: a browser that was not killed before, and a page that has reported itself
      // by this file.
      expect([found, existsSync(join(userData, 'page stands'))]).toEqual([expect.any(Number), true]);
      return found!;
    }, 30_000);
    // Removed before the kill, or the next round would take the old file for the sign of the new
    // page.
    rmSync(join(userData, 'page stands'));
    killed.push(next);
    process.kill(next, 'SIGKILL');
  }
  // Ended by itself with code 1, not by a signal.
  expect(await ended).toEqual([1, null]);
  expect(output.match(/the browser was ended from outside/g)).toHaveLength(2);
});

it('starts after its browser was killed while the computer had another name', async () => {
  const userData = newFolder();
  mkdirSync(join(userData, 'window'));
  // Chromium locks its profile with a link that names the computer and the process, here
  // `old-name` and 1. Left by another computer name, it would look like a browser still running
  // elsewhere.
  symlinkSync('old-name-1', join(userData, 'window/SingletonLock'));
  const app = await driveQuorvan({ script, userData });
  await app.quit();
});

it('comes to the front when it is started a second time', async () => {
  const app = await driveQuorvan({ script, userData: newFolder() });
  // Same data folder, so this start finds the lock taken, rings at the first one and ends with
  // code 0.
  const second = spawnSync(process.execPath, [script], { env: { ...process.env, QUORVAN_USER_DATA: app.userData } });
  expect(second.status).toBe(0);
  await vi.waitFor(async () => expect(await app.page.evaluate(() => seen.events)).toEqual(['activated']), 10_000);

  // One that is started while the first ends takes its place.
  await app.page.evaluate(() => quorvan.config.get('slow end'));
  // Not awaited, so that the next start falls into the time in which this one is still ending.
  void app.quit();
  // The socket goes when the first one begins to end. From then on a later start gets no reply to
  // its ring and waits for the lock instead of giving up.
  await vi.waitFor(() => expect(existsSync(join(app.userData, 'instance.sock'))).toBe(false), 10_000);
  const next = await driveQuorvan({ script, userData: app.userData });
  await next.quit();
});

it.each([
  ['no browser', { QUORVAN_BROWSER: '/none' }, /needs a browser .* install/],
  ['no screen', { QUORVAN_HEADLESS: '', DISPLAY: '', WAYLAND_DISPLAY: '' }, /needs a screen/],
  [
    'a browser that ends at once',
    { QUORVAN_BROWSER: '/bin/true' },
    /can't show Quorvan's window: the browser has ended/,
  ],
  ['a data folder that is none', { QUORVAN_USER_DATA: '/dev/null/data' }, /can't write to \/dev\/null\/data/],
])('says in a sentence what is wrong: %s', (_what, env, sentence) => {
  // The values of the row come last and so replace the defaults, even the headless mode and the
  // data folder.
  const { status, stderr } = spawnSync(process.execPath, [script], {
    env: { ...process.env, QUORVAN_HEADLESS: '1', QUORVAN_USER_DATA: newFolder(), ...env },
    encoding: 'utf8',
  });
  expect(stderr.trim()).toMatch(sentence);
  // One line and code 1: a stack trace would add more lines.
  expect([status, stderr.trim().split('\n').length]).toEqual([1, 1]);
});
