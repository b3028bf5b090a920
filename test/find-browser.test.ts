/*
 * Builds a throwaway home folder with made-up programs in it, runs the browser search there in a
 * separate Node process, and compares all that the process printed. Each test describes a computer
 * as a map from path to content. The child gets only HOME and a PATH with the one `bin` folder, so
 * the browsers of the real computer stay out of its reach.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { expect, it } from 'vitest';

/** Looks for a browser as `npm start` does for an ordinary user, on a computer that has these programs and no others. */
function findBrowser(programs: Readonly<Record<string, string>>) {
  const home = mkdtempSync(join(tmpdir(), 'quorvan-home-'));
  mkdirSync(join(home, 'node_modules'));
  for (const [path, content] of Object.entries(programs)) {
    mkdirSync(dirname(join(home, path)), { recursive: true });
    // Content that begins with `#!` becomes an executable script; other content is the target of a
    // symbolic link, relative to the folder of the link.
    if (content.startsWith('#!')) writeFileSync(join(home, path), content, { mode: 0o755 });
    else symlinkSync(content, join(home, path));
  }
  // Under root, `getuid` gives 0, and `||` turns that into 1000, so the search sees an ordinary
  // user there too.
  const script = `process.getuid = () => ${process.getuid!() || 1000};
    const { findBrowser } = await import(${JSON.stringify(resolve('tools/browser.mjs'))});
    console.log('found', await findBrowser());`;
  const { stdout, stderr } = spawnSync(process.execPath, ['--input-type=module', '-e', script], {
    cwd: home,
    env: { HOME: home, PATH: join(home, 'bin') },
    encoding: 'utf8',
  });
  // The folder has a new random name at each run; `~` in its place makes the output comparable.
  return (stdout + stderr).replaceAll(home, '~');
}

const fetched = '.cache/quorvan-browser/chrome/linux-156.0.1.1/chrome-linux64';
const runs = '#!/bin/sh\n';

it('passes over browsers that can not write into the data folder, and those that do not run', () => {
  const said = findBrowser({
    'snap/snap': runs,
    'bin/chromium': '../snap/snap',
    'bin/chromium-browser': '#!/bin/sh\nexec /snap/bin/chromium "$@"\n',
    'bin/google-chrome': '#!/bin/sh\nexec /usr/bin/flatpak run --command=chrome com.google.Chrome "$@"\n',
    'bin/google-chrome-stable': '#!/bin/sh\nexit 1\n',
    'bin/microsoft-edge': runs,
  });
  expect(said).toBe('found ~/bin/microsoft-edge\n');
});

it('passes over what the system lets nobody look at', () => {
  // A link that points to its own name: following it fails with an error instead of leading to a
  // file.
  const isItself = 'chromium';
  expect(findBrowser({ 'bin/chromium': isItself, 'bin/microsoft-edge': runs })).toBe('found ~/bin/microsoft-edge\n');
});

it('asks for what a fetched browser needs where users may make no sandbox, and never runs it without', () => {
  // Runs only if a file with its own path plus `-sandbox` exists. The fetched helper is spelled
  // `chrome_sandbox`, so the first search fails and prints the command that installs it under the
  // other spelling; the second search finds it there.
  const needsHelper = '#!/bin/sh\n[ -e "$0-sandbox" ] || { echo "FATAL: No usable sandbox!" >&2; exit 1; }\n';
  const programs = { [`${fetched}/chrome`]: needsHelper, [`${fetched}/chrome_sandbox`]: runs };
  expect(findBrowser(programs)).toMatch(
    `\n  sudo install --owner=root --group=root --mode=4755 ~/${fetched}/chrome_sandbox ~/${fetched}/chrome-sandbox\n`,
  );
  expect(findBrowser({ ...programs, [`${fetched}/chrome-sandbox`]: runs })).toBe(`found ~/${fetched}/chrome\n`);
});
