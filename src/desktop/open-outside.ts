import { existsSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { runHelper } from './system-helper';

const opener = {
  win32: ['rundll32', 'url.dll,FileProtocolHandler'],
  darwin: ['open'],
}[process.platform as string] ?? ['xdg-open'];

/** Hands an address or a folder to the system's own program for it. */
async function open(target: string): Promise<void> {
  const [program, ...args] = opener;
  // Some openers stay until the program that they started is closed.
  const result = await Promise.race([runHelper(program!, [...args, target]), sleep(3000, { code: 0 })]);
  if (!result) throw new Error(`${program} is missing on this computer`);
  if (result.code !== 0) throw new Error(`No program on this computer opens ${target}`);
}

/** Windows drops an address that is longer than this, and its opener says nothing of it. */
const longestWindowsUrl = 2080;

export async function openUrl(url: string): Promise<void> {
  if (process.platform === 'win32' && url.length > longestWindowsUrl)
    throw new Error('Windows opens no address this long');
  await open(url);
}

/** Answers "" or what went wrong. */
export async function openFolder(path: string): Promise<string> {
  if (!existsSync(path)) return `There is no folder ${path}`;
  try {
    await open(path);
    return '';
  } catch (error) {
    return (error as Error).message;
  }
}
