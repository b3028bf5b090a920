import { existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';

/* What a person sees of Quorvan's start: the first one, an ordinary one, and one with a damaged library. */

const press = ({ page }: DrivenQuorvan, name: string) =>
  page.locator(`::-p-aria([role="button"][name="${name}"])`).click();
const shows = ({ page }: DrivenQuorvan, text: string) => page.waitForSelector(`::-p-text(${text})`);

/** Keeps a picture of what stands there, for whoever wants to look: QUORVAN_PICTURES=/tmp/pictures npm test. */
async function picture({ page }: DrivenQuorvan, name: string): Promise<void> {
  const folder = process.env.QUORVAN_PICTURES;
  if (!folder) return;
  for (const width of [900, 1600]) {
    await page.setViewport({ width, height: 900 });
    await new Promise((resolve) => setTimeout(resolve, 400));
    await page.screenshot({ path: join(folder, `${name}-${width}.png`) });
  }
}

let quorvan: DrivenQuorvan;
afterEach(() => quorvan?.quit());

it('leads a new user to the pages, and finds the way back from a damaged library', { timeout: 120_000 }, async () => {
  const userData = mkdtempSync(join(tmpdir(), 'quorvan-start-'));
  writeFileSync(join(userData, 'Quorvan-config.json'), '{"ui":');
  quorvan = await driveQuorvan({ userData });
  const again = async () => {
    await quorvan.quit();
    quorvan = await driveQuorvan({ userData });
  };
  await picture(quorvan, 'splash');
  await shows(quorvan, 'Redact PII before sharing with AI');
  await picture(quorvan, 'first-start');
  await press(quorvan, 'Get Started');
  await shows(quorvan, 'Extract Text from Any Source');
  await picture(quorvan, 'extraction');
  await press(quorvan, 'Continue');
  await shows(quorvan, 'Your Privacy, Your Choice');
  await picture(quorvan, 'privacy');
  await press(quorvan, 'Continue');
  await shows(quorvan, 'Before You Begin');
  await picture(quorvan, 'terms');
  await quorvan.page.locator('label').click();
  await press(quorvan, 'Continue');
  await shows(quorvan, 'Help improve Quorvan');
  await picture(quorvan, 'consent');
  await press(quorvan, 'No thanks');
  await shows(quorvan, 'Your settings were damaged');
  await picture(quorvan, 'damaged-settings');
  await press(quorvan, 'Continue');
  await quorvan.page.waitForFunction('!document.querySelector("[role=dialog]")');

  await again();
  await quorvan.page.waitForSelector('#main-content');
  await picture(quorvan, 'ordinary-start');
  expect(await quorvan.page.$('[role=dialog]')).toBeNull();

  const database = join(userData, readdirSync(userData).find((name) => name.endsWith('.db'))!);
  const damage = () => writeFileSync(database, 'not a database'.repeat(1000));
  await quorvan.quit();
  damage();
  await again();
  await shows(quorvan, 'Latest Backup Found');
  await picture(quorvan, 'damaged');
  await press(quorvan, 'Restore Projects');
  await quorvan.page.waitForSelector('#main-content');
  await quorvan.page.reload();
  await quorvan.page.waitForSelector('#main-content');

  await quorvan.quit();
  damage();
  rmSync(join(userData, 'backups'), { recursive: true });
  await again();
  await shows(quorvan, "We Couldn't Load Your Projects");
  await picture(quorvan, 'damaged-without-backup');
  expect(await quorvan.page.$('::-p-text(Restore Projects)')).toBeNull();
  await press(quorvan, 'Start Over');
  await quorvan.page.waitForSelector('#main-content');
  await quorvan.quit();
  expect(existsSync(database)).toBe(true);
});
