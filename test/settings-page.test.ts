/*
 * Runs the application in a real window and works its settings page mostly with the keyboard,
 * checking what is stored, what is shown and what is left on disk. The tests share the variable
 * app: openSettings or the test itself puts the started application there, and the hook after a
 * test quits it. Settings are compared through a snapshot of the page's controls, taken before and
 * after a restart or a failed save. The model server is a fake one, whose answers a test replaces
 * to hold a download halfway. The test that removes all data finds the restarted application
 * through /proc, so it needs Linux.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Page } from 'puppeteer-core';
import { afterEach, expect, it, vi } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { startFakeOllama, visionModel } from '../src/shared/testing/fake-ollama';
import { createLibrary } from './create-library';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { keepPicture, openAsKnownUser, press, pressButton, tabTo } from './steps';

declare const quorvan: Bridge;

/**
 * Holds the latest start alone. A test that starts the application twice has to end the first one
 * itself, as the hook below quits just what stands here.
 */
let app: DrivenQuorvan | undefined;
afterEach(() => app?.quit());

const settingsLink = '[href$="#/settings"]';
const homeLink = '[href$="#/"]';
const switches = '[role=switch]';
/**
 * The summary of the last details element in a div that follows a fieldset. Enter on it unfolds
 * the server's address and context size.
 */
const serverSettings = 'fieldset ~ div details:last-of-type summary';

/** Opens the page with all its sections, as a user who has been here before. */
async function openSettings(userData?: string): Promise<Page> {
  // A given folder comes from an earlier start and already records that the first run is over.
  // Without one the start is a new user's, so openAsKnownUser has to answer those questions and
  // reload.
  app = await driveQuorvan({ userData });
  const { page } = app;
  if (!userData) await openAsKnownUser(page);
  await page.waitForSelector('#main-content h1');
  await tabTo(page, settingsLink, 'Enter');
  await page.waitForSelector('#userName');
  // Enter toggles a section, so this counts on all three being folded. tabTo throws for a control
  // that can't be seen, which would stop the tests at the first field of a folded section.
  for (const section of [1, 2, 3]) await tabTo(page, `section:nth-of-type(${section}) > h2 > button`, 'Enter');
  return page;
}

/** Of each field its value, of each switch whether it is on. */
const shown = (page: Page) =>
  page.$$eval('main :is(select, input:not([type=radio]), input:checked, [role=switch])', (controls) =>
    controls.map((control) => control.ariaChecked ?? (control as HTMLInputElement).value),
  );

it('keeps every setting over a restart, all chosen with the keyboard', async () => {
  const page = await openSettings();
  // openAsKnownUser refused consent, so Space turns this switch on, the 'true' near the end of the
  // list below. The next switch goes from on to off, the 'false'.
  await tabTo(page, switches, 'Space'); // usage data
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space'); // notifications
  await tabTo(page, 'select');
  // Letters typed on a focused select choose the option whose text begins with them. The snapshot
  // then holds the option's value, 'dark'.
  await page.keyboard.type('Dark');
  await tabTo(page, '#openrouterKeySettings');
  await page.keyboard.type('sk-or-1234');
  await page.keyboard.press('Enter');
  // Once stored, the key shows by its last four characters in the placeholder, while the field
  // itself is empty: the '' in the list below.
  await page.waitForSelector('[placeholder="••••1234"]');
  // In a group of radio buttons Tab stops at the checked one, and an arrow key both moves and
  // checks. The snapshot takes checked radios alone, so the group adds one value, 'ollama'.
  await tabTo(page, '[name=ocrProvider]', 'ArrowDown');
  await tabTo(page, serverSettings, 'Enter');
  await tabTo(page, 'details[open] select');
  await page.keyboard.type('2048');
  await tabTo(page, '[role=combobox]');
  // Typed without the tilde, it still has to find 'Español (Spanish)'.
  await page.keyboard.type('espanol');
  await page.keyboard.press('Enter');
  await tabTo(page, '#userName');
  await page.keyboard.type('Zofia');
  const chosen = await shown(page);
  // The values come in the order of the page, not in the order in which they were chosen above.
  expect(chosen).toEqual([
    'Español (Spanish)',
    'dark',
    'Zofia',
    '',
    'ollama',
    'http://localhost:11434',
    '2048',
    'true',
    'false',
  ]);
  await app!.quit(); // the name was typed a moment ago

  // The argument is read before openSettings puts the new start into app, so this is the folder of
  // the one that has just quit.
  const again = await openSettings(app!.userData);
  expect(await shown(again)).toEqual(chosen);
  expect(await again.$('[placeholder="••••1234"]')).not.toBeNull();
  await keepPicture(again, 'settings-dark');
});

it('puts a control back when its value cannot be stored, and says so', async () => {
  const page = await openSettings();
  const before = await shown(page);
  const file = join(app!.userData, 'Quorvan-config.json');
  // rmSync throws when there is no such file, so the settings must have been written by now. A
  // directory in its place stops even root, whom missing permissions would not.
  rmSync(file);
  mkdirSync(file); // nothing can be written there
  const said = (label: string) => page.waitForSelector(`[role=alert] ::-p-text(Failed to save ${label})`);
  await tabTo(page, switches, 'Space');
  await said('Usage Analytics');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await said('Notifications');
  await tabTo(page, '[role=combobox]');
  await page.keyboard.type('polish');
  await page.keyboard.press('Enter');
  await said('UI Language');
  await tabTo(page, 'select');
  await page.keyboard.type('Dark');
  await said('Appearance');
  await tabTo(page, '#userName');
  await page.keyboard.type('Zofia');
  await said('Name');
  await tabTo(page, '[name=ocrProvider]', 'ArrowDown');
  await said('OCR engine');
  // There is no wait here: a control has to be back by the time its message shows.
  expect(await shown(page)).toEqual(before);
});

it('sets up a model server: its address, a model to download, another to use, one to delete', async () => {
  const ollama = await startFakeOllama();
  ollama.models = { 'qwen2.5vl:3b': visionModel };
  let isDiskFull = true;
  // Does nothing until a pull with room on the disk arrives and replaces it. The wait for 40%
  // below makes sure of that before it is called.
  let finish = () => {};
  // The first pull ends with an error. The second reports 40 of 100, shown as 40%, and leaves its
  // response open until finish adds the model and closes it.
  ollama.answers['/api/pull'] = (response, { body }) => {
    if (isDiskFull) return response.end('{"error":"no space left"}\n');
    response.write(`${JSON.stringify({ status: 'pulling layers', completed: 40, total: 100 })}\n`);
    finish = () => {
      ollama.models[body.model ?? body.name] = visionModel;
      response.end('{"status":"success"}\n');
    };
  };
  ollama.answers['/api/delete'] = (response, { body }) => {
    delete ollama.models[body.model ?? body.name];
    response.end();
  };
  const page = await openSettings();
  await tabTo(page, '[name=ocrProvider]', 'ArrowDown');
  await tabTo(page, serverSettings, 'Enter');
  await tabTo(page, '#ollamaBaseUrl'); // with its text selected
  await page.keyboard.type(ollama.baseUrl);
  await pressButton(page, 'Download model');
  await page.waitForSelector('::-p-text(could not be downloaded)');
  isDiskFull = false;
  await pressButton(page, 'Download model');
  await page.waitForSelector('::-p-text(40%)');
  await keepPicture(page, 'settings-download');

  // Leaves the page in the middle of the download and comes back, to see that the progress does
  // not depend on the page staying open.
  await tabTo(page, homeLink, 'Enter');
  await page.waitForSelector('#userName', { hidden: true });
  await tabTo(page, settingsLink, 'Enter');
  await page.waitForSelector('::-p-text(40%)');
  finish();
  await page.waitForFunction(() => !document.querySelector('main .bar'));
  const inUse = () => page.evaluate(() => quorvan.config.get('ollama.model'));
  const downloaded = await inUse();
  // Keys keep the order in which they were added, so the new model stands last. It is also the one
  // in use, without having been chosen by hand.
  expect(Object.keys(ollama.models)).toEqual(['qwen2.5vl:3b', downloaded]);

  await tabTo(page, 'section:nth-of-type(2) > h2 > button', 'Enter');
  await press(page, 'Change model');
  await tabTo(page, '[name=ollamaModel]', 'ArrowDown');
  // The choice reaches the settings some time after the key press, so they are asked again until
  // they agree.
  await vi.waitFor(async () => expect(await inUse()).toBe('qwen2.5vl:3b'), 30_000);
  await keepPicture(page, 'settings-models');
  await pressButton(page, 'Delete Qwen 2.5 VL 3B');
  await pressButton(page, 'Confirm');
  await page.waitForSelector('::-p-text(Ollama running)');
  expect(Object.keys(ollama.models)).toEqual([downloaded]);
  await ollama.kill();
});

/** The main processes that work on a data folder, by their ids. */
const processesOn = (userData: string): number[] =>
  readdirSync('/proc')
    .map(Number)
    .filter((id) => {
      try {
        // Entries that are no process, such as cpuinfo, became NaN, and reading /proc/NaN fails
        // into the catch below. The script's name leaves out children that merely inherit the
        // environment.
        const isQuorvan = readFileSync(`/proc/${id}/cmdline`, 'utf8').includes('dist/main.js');
        // Variables in environ end with a zero byte. With it in the search, /tmp/a does not match
        // a process that works on /tmp/ab.
        return isQuorvan && readFileSync(`/proc/${id}/environ`, 'utf8').includes(`QUORVAN_USER_DATA=${userData}\0`);
      } catch {
        return false; // no process, or one that has just ended
      }
    });

/**
 * Gives paths relative to the folder. Files are searched as bytes, so databases and pictures count
 * too, and one that vanishes after the listing is passed over.
 */
const filesWith = (text: string, folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => {
    const path = join(folder, name);
    return statSync(path, { throwIfNoEntry: false })?.isFile() && readFileSync(path).includes(text);
  });

it('removes all data, keeps what it promised to keep, and starts as new', async () => {
  const { userData } = createLibrary('A letter to Zofia');
  const model = 'models/zef/model.onnx';
  // The name goes into a model, a page image, an import and a backup. After the reset the search
  // for it may find the model alone.
  for (const path of [model, 'page-images/p1/1.jpg', 'imports/letter.pdf', 'backups/Quorvan-daily-2026-12-30.db']) {
    mkdirSync(dirname(join(userData, path)), { recursive: true });
    writeFileSync(join(userData, path), 'Zofia');
  }
  app = await driveQuorvan({ userData });
  const { page } = app;
  await openAsKnownUser(page, '#/settings');
  await page.waitForSelector('#userName');
  await page.keyboard.press('Enter'); // no key is stored that no user asked for
  await page.evaluate(() => quorvan.secure.setApiKey('openrouter', 'sk-or-1234'));
  await tabTo(page, '#userName');
  await page.keyboard.type('Zofia');
  await tabTo(page, 'section:nth-of-type(3) > h2 > button', 'Enter');
  await tabTo(page, '.btn-destructive', 'Enter');
  await keepPicture(page, 'settings-reset');
  // The space at the end makes the word wrong, so the button must stay disabled. Backspace leaves
  // exactly DELETE.
  await page.keyboard.type('DELETE ');
  expect(await page.$('.btn-destructive:enabled')).toBeNull();
  await page.keyboard.press('Backspace');
  await tabTo(page, '.btn-destructive', 'Enter');
  expect(await app.ended).toBe(0);

  // It starts again by itself, out of this test's hands.
  const [next] = await vi.waitUntil(() => processesOn(userData).length && processesOn(userData), 20_000);
  process.kill(next!);
  // The folder is searched and used for another start below, so the process that works on it must
  // be gone first.
  await vi.waitUntil(() => processesOn(userData).length === 0, 20_000);
  expect(filesWith('Zofia', userData)).toEqual([model]);
  expect(existsSync(join(userData, 'api-keys.secret'))).toBe(false);

  app = await driveQuorvan({ userData });
  await app.page.waitForSelector('::-p-text(Get Started)');
  expect(await app.page.evaluate(() => quorvan.project.list())).toEqual([]);
});
