import { spawnSync } from 'node:child_process';
import { existsSync, realpathSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * Whether no other user can put something else in the place of a file. A group with the user's own number is his alone,
 * and in a folder like /tmp nobody moves what isn't his.
 */
function isOutOfReach(path, isInside = false) {
  const { uid, gid, mode } = statSync(path);
  const ours = [0, process.getuid()];
  const isOpen = mode & 0o002 || (mode & 0o020 && !ours.includes(gid));
  if (!ours.includes(uid) || (isOpen && !(isInside && mode & 0o1000))) return false;
  return dirname(path) === path || isOutOfReach(dirname(path), true);
}

const quoted = (word) => (/^[\w./=-]+$/.test(word) ? word : `'${word.replaceAll("'", "'\\''")}'`);

/**
 * A browser shuts its pages off from the computer. Where users may not do that themselves, as on Ubuntu, it takes a
 * program that belongs to root. A fetched browser has brought it along: this asks for root's word, once, and answers
 * whether it was given.
 */
export function giveSandbox(browser) {
  const folder = realpathSync(dirname(browser));
  const [brought, inUse] = ['chrome_sandbox', 'chrome-sandbox'].map((name) => join(folder, name));
  if (!existsSync(brought) || !isOutOfReach(brought)) return false;
  const command = ['install', '--owner=root', '--group=root', '--mode=4755', brought, inUse];
  console.log(
    `On this computer, the browser can protect you from a harmful document only when one of its programs belongs to root. This sees to it, once:\n\n  sudo ${command.map(quoted).join(' ')}\n`,
  );
  if (process.stdin.isTTY && spawnSync('sudo', command, { stdio: 'inherit' }).status === 0) return true;
  console.error('Run this command, or install Chromium, Chrome or Edge. Then start again.');
  process.exit(1);
}
