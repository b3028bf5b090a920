/*
 * Drives the built application through its window and checks what must hold across processes:
 * settings that outlive a restart, keys, failed starts, logs and keyboard shortcuts. Each test
 * starts its own process and leaves it in the shared variable, from which the hook ends it.
 * Callbacks given to the page run there and not in the test, so they see only the page's globals
 * and the arguments passed along.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { createLibrary } from './create-library';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';

declare const quorvan: Bridge;
/**
 * Lives in the page, where the first test creates it. The declaration only informs the compiler.
 */
declare const seen: boolean[];

let app: DrivenQuorvan | undefined;
// Also runs after a failed expectation, so no process stays behind. Quitting twice does no harm,
// as the exit code comes from a promise that is settled by then.
afterEach(() => app?.quit());

it('keeps settings and the look over a restart, until all data is reset', async () => {
  app = await driveQuorvan();
  const { userData } = app;
  await app.page.waitForFunction(() => quorvan.config.get('ui.language')); // the first start chooses one itself
  await app.page.evaluate(async () => {
    Object.assign(globalThis, { seen: [] });
    // Listens before the theme is set, or the change could pass unnoticed.
    quorvan.theme.onChanged((dark) => seen.push(dark));
    await quorvan.config.set('ui.language', 'pl');
    await quorvan.theme.set('dark');
  });
  await app.page.waitForFunction(() => seen.includes(true));
  expect(await app.quit()).toBe(0);

  // Only the data folder is handed on. The home folder is new at each start, so what is found
  // again must come from the data folder.
  app = await driveQuorvan({ userData });
  const after = await app.page.evaluate(async () => [
    await quorvan.config.get('ui.language'),
    await quorvan.theme.get(),
    matchMedia('(prefers-color-scheme: dark)').matches,
  ]);
  expect(after).toEqual(['pl', 'dark', true]);

  const reset = await app.page.evaluate(() => quorvan.db.resetAllData());
  expect(reset).toMatchObject({ success: true, unrecognised: [] });
  expect(await app.page.evaluate(() => quorvan.theme.get())).toBe('system');
});

it('stores a key for the cloud router and tests it there', async () => {
  const router = createServer(({ headers }, response) => {
    response.statusCode = headers.authorization === 'Bearer sk-right' ? 200 : 401;
    response.end();
  });
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => router.listen(0, '127.0.0.1', resolve));
  const { port } = router.address() as AddressInfo;
  app = await driveQuorvan({ env: { QUORVAN_OPENROUTER_URL: `http://127.0.0.1:${port}` } });
  const test = async (key: string) => {
    await app!.page.keyboard.press('Enter'); // the page stores nothing that no user asked for
    return app!.page.evaluate(async (text) => {
      await quorvan.secure.setApiKey('openrouter', text);
      return [await quorvan.secure.getApiKeyMask('openrouter'), await quorvan.apiKeyTest.testOpenRouter()];
    }, key);
  };
  // The mask shows just the last four characters: "sk-right" ends in "ight".
  expect(await test('sk-right')).toEqual(['••••ight', { success: true }]);
  expect(await test('sk-wrong')).toEqual([
    '••••rong',
    { success: false, error: expect.stringMatching('API_KEY_REJECTED') },
  ]);
  router.close();
});

it('says what to do when the library has lost its key, writes down where the start failed, and ends', async () => {
  const userData = mkdtempSync(join(tmpdir(), 'quorvan-app-'));
  writeFileSync(join(userData, 'db.key'), 'sealed by a keychain that is gone');
  // The home folder is the data folder here, so that both logs can be found under one path.
  app = await driveQuorvan({ userData, env: { HOME: userData } });
  await app.page.waitForSelector('[role=alert]');
  expect(await app.page.$eval('[role=alert]', (text) => text.textContent)).toMatch(/restart Quorvan/);
  await app.page.click('button');
  // Waits for the process to end by itself after the click. Calling quit would send a signal and
  // hide whether the button works.
  expect(await app.ended).toBe(1);
  for (const file of ['Quorvan-crash.log', 'logs/Quorvan.log']) {
    // The stack's first frame has to be readKey, directly below the line with the error. The
    // optional space accepts both spellings, "uncaughtException" and "Uncaught exception".
    expect(readFileSync(join(userData, file), 'utf8')).toMatch(/uncaught ?exception.*Error.*\n {4}at readKey/i);
  }
});

it('works on when its console is gone, and leaves no core dump of a document', async () => {
  const { userData, id } = createLibrary('A letter to Zofia Nowak, zofia@example.com', 'secure');
  app = await driveQuorvan({ userData, env: { HOME: userData } });
  // Closes the test's ends of the pipes, so that whatever the application writes from now on has
  // no reader.
  for (const output of [app.process.stdout!, app.process.stderr!]) output.destroy();
  const answers = await app.page.evaluate(async (projectId) => {
    // A request without an id has to fail, and the failure is looked for in the log below.
    const refused = await quorvan.project.get({} as never).catch(({ message }) => message);
    const { spans } = await quorvan.review.detect(projectId); // its process writes to the console, too
    return [refused, spans.length];
  }, id);
  expect(answers).toEqual(['Invalid request', 2]);
  // Soft and hard limit are both 1. This reads Linux's process table, so it has to come before the
  // process quits.
  expect(readFileSync(`/proc/${app.process.pid}/limits`, 'utf8')).toMatch(/^Max core file size +1 +1 /m);
  expect(await app.quit()).toBe(0);
  expect(readFileSync(join(userData, 'logs/Quorvan.log'), 'utf8')).toMatch('project:get failed');
  // Reading throws if there is no such file, so the crash log must exist and yet tell of no
  // uncaught exception.
  expect(readFileSync(join(userData, 'Quorvan-crash.log'), 'utf8')).not.toMatch('uncaught');
});

it('keeps the keys from the browser that would save or print the page, and leaves a Mac the one that hides it', async () => {
  app = await driveQuorvan();
  const { page } = app;
  const keptKeys = async (platform: string, command: KeyboardEventInit) => {
    await page.setUserAgent({ userAgent: 'any', platform });
    return page.evaluate((init) => {
      // Without "cancelable", a listener could not prevent the default, and no key would count as
      // kept.
      const press = (key: string) => new KeyboardEvent('keydown', { ...init, key, bubbles: true, cancelable: true });
      // dispatchEvent answers false when a listener has prevented the default, so the filter
      // leaves the keys that the page keeps from the browser. Copy and paste must not be among
      // them.
      return ['c', 'h', 'p', 's', 'v'].filter((key) => !document.body.dispatchEvent(press(key)));
    }, command);
  };
  expect(await keptKeys('Linux x86_64', { ctrlKey: true })).toEqual(['h', 'p', 's']);
  // Command and H hides an application on a Mac, so "h" is missing here.
  expect(await keptKeys('MacIntel', { metaKey: true })).toEqual(['p', 's']);
});
