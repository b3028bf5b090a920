/*
 * Follows one letter through the whole exchange with an AI: detection masks it, the prompt goes
 * out over the clipboard, an answer comes back and is restored and saved, and then a local model
 * is asked directly. The model is a fake server in the test's process, which records the questions
 * it gets. The steps build on each other, since the placeholders read from the copied prompt are
 * used to write the answer.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'puppeteer-core';
import { afterEach, expect, it, vi } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { type FakeOllama, startFakeOllama } from '../src/shared/testing/fake-ollama';
import { createLibrary } from './create-library';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { choose, keepPicture, openAsKnownUser, press } from './steps';

declare const quorvan: Bridge;

let app: DrivenQuorvan | undefined;
let server: FakeOllama | undefined;
// Either may be undefined if the test failed early.
afterEach(() => Promise.all([app?.quit(), server?.kill()]));

const letter = `Dear Sir,

the tenant reads jan@example.com, or call 601 202 303. The deposit was never paid back.`;

/**
 * Sets its own limit of 30 seconds, shorter than the page's default of two minutes.
 */
const shows = (page: Page, text: string) => page.waitForSelector(`::-p-text(${text})`, { timeout: 30_000 });

/** Says yes to a question, once it is asked. */
async function agree(page: Page, question: string): Promise<void> {
  await shows(page, question);
  await press(page, 'Confirm');
}

/** What the clipboard holds, pasted where an answer goes. */
async function paste(page: Page): Promise<string> {
  await choose(page, 'Restore AI answer…');
  await page.waitForSelector('textarea:focus');
  // The key press alone would not paste, so the editing command is sent with it. It acts on
  // whatever has the focus, hence the wait before it.
  await page.keyboard.press('KeyV', { commands: ['Paste'] });
  await page.waitForFunction(() => document.querySelector('textarea')!.value); // the clipboard takes its time
  return page.$eval('textarea', ({ value }) => value);
}

it('takes a letter to an AI and its answer back, with the keyboard only', async () => {
  const { userData, id } = createLibrary(letter, 'legal');
  server = await startFakeOllama();
  app = await driveQuorvan({ userData });
  const { page } = app;
  await page.evaluate(
    async (projectId, baseUrl) => {
      await quorvan.config.set('ollama.baseUrl', baseUrl);
      await quorvan.config.set('ollama.model', 'gemma3:4b');
      await quorvan.review.detect(projectId, { engines: ['presidio'] });
    },
    id,
    server.baseUrl,
  );
  await openAsKnownUser(page, `#/project/${id}/review`);
  await page.waitForSelector('mark');

  // What is copied names nobody.
  await choose(page, 'Ask AI');
  await keepPicture(page, 'ask-ai');
  await press(page, 'Copy');
  await agree(page, 'Copy it to the system clipboard?');
  await page.waitForSelector('.lucide-check');
  await page.keyboard.press('Escape');
  // The text field serves as a window on the clipboard: what lands in it is what was copied.
  const prompt = await paste(page);
  // Without the heading the text is empty, and the comparison below fails.
  const [, redacted = ''] = prompt.split('--- DOCUMENT (redacted) ---\n');
  // Placeholders come in the order of the letter, so the address is first and the phone number
  // second.
  const [email = '', phone = ''] = redacted.match(/<PV_\w+>/g) ?? [];
  // Putting the two placeholders into the letter must give the copied text exactly, so nothing
  // else was masked, lost or changed.
  expect(redacted).toBe(letter.replace('jan@example.com', email).replace('601 202 303', phone));
  expect(prompt).not.toMatch(/jan@example|601 202/);

  // What comes back is whole again, however the AI writes the placeholders.
  const answer = (mail: string, number: string, lowerCase: string) =>
    `Write to **${mail}**, or to the ${number}s owner.\n\n| Who | Number |\n|---|---|\n| ${lowerCase} | ${number} |`;
  // Selects the pasted prompt, so that the typed answer replaces it.
  await page.keyboard.press('KeyA', { commands: ['SelectAll'] });
  await page.keyboard.sendCharacter(answer(email, phone, email.toLowerCase()));
  await press(page, 'Restore');
  await page.waitForSelector('.restored-text');
  await keepPicture(page, 'restored');
  const restored = answer('jan@example.com', '601 202 303', 'jan@example.com');
  // Compares with the same template filled with the real values. The asterisks and table bars have
  // to be there too, so the pane must not swallow the Markdown.
  expect(await page.$eval('.restored-text', (pane) => pane.textContent)).toBe(restored);
  const file = join(userData, 'answer.txt');
  // Handed over before the button is pressed, so that the path is there when the dialog asks for
  // it.
  app.answerDialog([file]);
  await press(page, 'Save as .txt…');
  await agree(page, 'The saved file is not encrypted');
  // Tries again while the file is missing or incomplete, as the save goes on after the
  // confirmation.
  await vi.waitFor(() => expect(readFileSync(file, 'utf8')).toBe(restored), 30_000);
  await page.keyboard.press('Escape');
  // The focus has to return to the menu button, or someone without a mouse would lose their place.
  await page.waitForFunction(() => document.activeElement?.ariaLabel === 'More actions');

  // The model on this computer is asked as often as the user agrees.
  const answers = ['Papers are missing.', 'The deposit.', 'So says jan@example.com.', 'Who has it?'];
  // Each question takes the next answer: one for the single run and three for the chain.
  server.read = () => answers.shift()!;
  await choose(page, 'Ask AI');
  const send = 'Pass this text to the configured Ollama model?';
  await press(page, 'Run on-device');
  await agree(page, send);
  await shows(page, 'Papers are missing.');
  await press(page, '3×');
  await agree(page, send);
  await shows(page, 'Step 1/3…');
  await agree(page, send);
  await shows(page, 'Step 2/3…');
  await agree(page, send);
  // The second step's answer contained the real address. Before it goes into the third question,
  // the user is asked once more, on top of the usual consent.
  await agree(page, 'a value that is masked in this document (EMAIL_1)');
  await shows(page, 'Who has it?');
  await keepPicture(page, 'chain');
  expect(server.questions()).toHaveLength(4);

  // "Select all" takes the answers, not the document behind them.
  await page.keyboard.press('KeyA', { commands: ['SelectAll'] });
  await page.keyboard.press('KeyC', { commands: ['Copy'] });
  await page.keyboard.press('Escape');
  // The dialog is closed and the clipboard read by pasting again. It must hold the last answer and
  // nothing from the letter.
  const copied = await paste(page);
  expect(copied).toContain('Who has it?');
  expect(copied).not.toMatch(/601 202|never paid/);
});
