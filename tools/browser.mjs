import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'brave-browser',
];
const cache = join(homedir(), '.cache', 'quorvan-browser');

function installed() {
  const { env, platform } = process;
  const candidates = {
    win32: [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA].flatMap((folder) =>
      folder
        ? [join(folder, 'Google/Chrome/Application/chrome.exe'), join(folder, 'Microsoft/Edge/Application/msedge.exe')]
        : [],
    ),
    darwin: ['Google Chrome', 'Chromium', 'Microsoft Edge', 'Brave Browser'].map(
      (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
    ),
  }[platform];
  const onPath = () => (env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  return (candidates ?? onPath()).find((path) => existsSync(path));
}

/** A browser fetched by an earlier start, or undefined. */
async function fetched() {
  const { Browser, getInstalledBrowsers } = await import('@puppeteer/browsers');
  const found = await getInstalledBrowsers({ cacheDir: cache });
  return found.find(({ browser }) => browser === Browser.CHROME)?.executablePath;
}

async function fetchBrowser() {
  const { Browser, detectBrowserPlatform, install, resolveBuildId } = await import('@puppeteer/browsers');
  const platform = detectBrowserPlatform();
  const buildId = await resolveBuildId(Browser.CHROME, platform, 'stable');
  return (await install({ browser: Browser.CHROME, buildId, cacheDir: cache, platform })).executablePath;
}

/** Whether a browser runs. Asking it takes a while, so a good answer holds for as long as its file stays the same. */
function answers(path) {
  if (!path || !existsSync(path)) return false;
  const noted = 'node_modules/.browser';
  const asked = `${path} ${statSync(path).mtimeMs}`;
  if (existsSync(noted) && readFileSync(noted, 'utf8') === asked) return true;
  if (process.platform !== 'win32' && spawnSync(path, ['--version']).status !== 0) return false;
  writeFileSync(noted, asked);
  return true;
}

function giveUp(reason) {
  console.error(reason);
  process.exit(1);
}

/** The path of a browser that runs, installing one where there is none. Ends the process when none can be had. */
export async function findBrowser() {
  const chosen = process.env.QUORVAN_BROWSER;
  if (chosen) return answers(chosen) ? chosen : giveUp(`${chosen} doesn't run: let QUORVAN_BROWSER name a browser.`);
  let path = installed() ?? (await fetched());
  if (answers(path)) return path;
  console.log('Installing a browser for the window, about a minute ...');
  try {
    if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
      execFileSync('apt-get', ['update'], { stdio: 'ignore' });
      const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
      execFileSync('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], { stdio: 'ignore', env });
      path = installed();
    } else {
      path = await fetchBrowser();
    }
  } catch {
    path = undefined;
  }
  if (answers(path)) return path;
  giveUp('Quorvan needs a browser for its window: install Chromium, Chrome or Edge, then start again.');
}
