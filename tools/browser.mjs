import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, realpathSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { homedir, release, tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { giveSandbox } from './sandbox.mjs';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'brave-browser',
];
const cache = join(homedir(), '.cache', 'quorvan-browser');

/** A browser from a Snap or a Flatpak, or a script that starts one, can't write into the folder of Quorvan's data. */
function isConfined(path) {
  if (/^\/snap\/|\/snap$|\/flatpak\//.test(realpathSync(path))) return true;
  const { size } = statSync(path);
  return size < 100_000 && /\/snap\/bin\/|flatpak run/.test(readFileSync(path, 'utf8'));
}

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
  // A folder on the path may be closed to this user: then nothing is there.
  const isFile = (path) => existsSync(path) && statSync(path).isFile();
  return (candidates ?? onPath()).find((path) => isFile(path) && !isConfined(path) && !complaintOf(path));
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

/** The path of a browser that was not there before, or undefined where none can be had. */
async function addBrowser() {
  console.log('Installing a browser for the window, about a minute ...');
  try {
    if (!existsSync('/etc/debian_version') || process.getuid() !== 0) return await fetchBrowser();
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    execFileSync('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], { stdio: 'ignore', env });
    return installed();
  } catch {
    return undefined;
  }
}

const noted = 'node_modules/.browser';
const noteOn = (path) => `${path}\n${statSync(path).mtimeMs} ${release()}`;

/** The browser that ran last time. It will again, as long as its file and the system are the same. */
function knownBrowser() {
  const note = existsSync(noted) ? readFileSync(noted, 'utf8') : '';
  const [path] = note.split('\n');
  return existsSync(path) && noteOn(path) === note ? path : undefined;
}

/** What a browser says when it can't show a page, else "". */
function complaintOf(path) {
  if (process.platform !== 'win32') {
    const profile = mkdtempSync(join(tmpdir(), 'quorvan-browser-'));
    const flags = ['--headless=new', '--no-first-run', `--user-data-dir=${profile}`, '--dump-dom', 'about:blank'];
    if (process.getuid() === 0) flags.push('--no-sandbox'); // the sandbox refuses root
    const { status, stderr } = spawnSync(path, flags, { encoding: 'utf8', timeout: 60_000 });
    rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    if (status !== 0) return stderr || 'no answer';
  }
  writeFileSync(noted, noteOn(path));
  return '';
}

function giveUp(reason) {
  console.error(reason);
  process.exit(1);
}

/** The path of a browser that runs, installing one where there is none. Ends the process when none can be had. */
export async function findBrowser() {
  const [known, chosen] = [knownBrowser(), process.env.QUORVAN_BROWSER];
  if (known && known === (chosen || known)) return known;
  if (chosen) {
    if (existsSync(chosen) && !complaintOf(chosen)) return chosen;
    giveUp(`${chosen} doesn't run: let QUORVAN_BROWSER name a browser.`);
  }
  const ready = installed();
  if (ready) return ready;
  const path = (await fetched()) ?? (await addBrowser());
  const complaint = path ? complaintOf(path) : 'no browser';
  if (!complaint || (/no usable sandbox/i.test(complaint) && giveSandbox(path) && !complaintOf(path))) return path;
  giveUp('Quorvan needs a browser for its window: install Chromium, Chrome or Edge, then start again.');
}
