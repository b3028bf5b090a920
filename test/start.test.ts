/*
 * Follows one data folder through several starts of the application, from a new user with broken
 * settings to a library that is damaged with and without a backup. The steps build on each other:
 * the ordinary start needs the finished first run, and the restore needs a backup made by the
 * starts before it. The variable quorvan holds the running application, and the helper again
 * replaces it with a new start on the same folder.
 */
import { existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { keepPicture, pressButton } from './steps';

/* What a person sees of Quorvan's start: the first one, an ordinary one, and one with a damaged library. */

const shows = ({ page }: DrivenQuorvan, text: string) => page.waitForSelector(`::-p-text(${text})`);

let quorvan: DrivenQuorvan;
afterEach(() => quorvan?.quit());

it('leads a new user to the pages, and finds the way back from a damaged library', { timeout: 120_000 }, async () => {
  const userData = mkdtempSync(join(tmpdir(), 'quorvan-start-'));
  // JSON that breaks off, so the first start meets settings it can't read. The message about them
  // is expected after the questions to a new user.
  writeFileSync(join(userData, 'Quorvan-config.json'), '{"ui":');
  quorvan = await driveQuorvan({ userData });
  // Also called when the application has already quit, so quit has to bear a second call.
  const again = async () => {
    await quorvan.quit();
    quorvan = await driveQuorvan({ userData });
  };
  await keepPicture(quorvan.page, 'splash');
  await shows(quorvan, 'Redact PII before sharing with AI');
  await keepPicture(quorvan.page, 'first-start');
  await pressButton(quorvan.page, 'Get Started');
  await shows(quorvan, 'Extract Text from Any Source');
  await keepPicture(quorvan.page, 'extraction');
  await pressButton(quorvan.page, 'Continue');
  await shows(quorvan, 'Your Privacy, Your Choice');
  await keepPicture(quorvan.page, 'privacy');
  await pressButton(quorvan.page, 'Continue');
  await shows(quorvan, 'Before You Begin');
  await keepPicture(quorvan.page, 'terms');
  await quorvan.page.locator('label').click();
  await pressButton(quorvan.page, 'Continue');
  await shows(quorvan, 'Help improve Quorvan');
  await keepPicture(quorvan.page, 'consent');
  await pressButton(quorvan.page, 'No thanks');
  await shows(quorvan, 'Your settings were damaged');
  await keepPicture(quorvan.page, 'damaged-settings');
  await pressButton(quorvan.page, 'Continue');
  await quorvan.page.waitForFunction('!document.querySelector("[role=dialog]")');

  await again();
  await quorvan.page.waitForSelector('#main-content');
  await keepPicture(quorvan.page, 'ordinary-start');
  expect(await quorvan.page.$('[role=dialog]')).toBeNull();

  const database = join(userData, readdirSync(userData).find((name) => name.endsWith('.db'))!);
  // Writes 14,000 bytes that are no database over the library. The application has to be quit
  // before, or it would still have the file open.
  const damage = () => writeFileSync(database, 'not a database'.repeat(1000));
  await quorvan.quit();
  damage();
  await again();
  await shows(quorvan, 'Latest Backup Found');
  await keepPicture(quorvan.page, 'damaged');
  await pressButton(quorvan.page, 'Restore Projects');
  await quorvan.page.waitForSelector('#main-content');
  // Loads the window again, so that the restored library must open without the dialog of the
  // restore.
  await quorvan.page.reload();
  await quorvan.page.waitForSelector('#main-content');

  await quorvan.quit();
  damage();
  // With no backup left, the restore must not be offered, and starting over is the way that
  // remains.
  rmSync(join(userData, 'backups'), { recursive: true });
  await again();
  await shows(quorvan, "We Couldn't Load Your Projects");
  await keepPicture(quorvan.page, 'damaged-without-backup');
  expect(await quorvan.page.$('::-p-text(Restore Projects)')).toBeNull();
  await pressButton(quorvan.page, 'Start Over');
  await quorvan.page.waitForSelector('#main-content');
  await quorvan.quit();
  expect(existsSync(database)).toBe(true);
});
