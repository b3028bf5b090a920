/*
 * Starts the development commands and the application itself, after bringing the working folder up
 * to date. It refuses an unfit Node version, installs packages where they differ from the lock
 * file, and then follows the command word. `check` ends before a browser is looked up, `dev` skips
 * the build, and whatever is neither `test` nor `bench` starts the built application in this same
 * process. Two stamp files, in `node_modules` and `dist`, carry over between runs what was last
 * installed and built.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { adviseOnInstallation, headersBesideNode } from './compiler.mjs';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

const read = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');
const packages = (file) => JSON.parse(read(file) || '{}').packages ?? {};

/** Like "^20.20 || >=24": of 20 those from 20.20 on, and all from 24 on. */
const ranges = JSON.parse(read('package.json')).engines.node.split(' || ');
const [major, minor] = process.versions.node.split('.').map(Number);
const isNodeFit = ranges.some((range) => {
  // ">=24" yields just 24, so the minor becomes 0. Node 22 fails both example ranges: it is above
  // 20, but "^" admits no later major.
  const [firstMajor, firstMinor = 0] = range.match(/\d+/g).map(Number);
  return major === firstMajor ? minor >= firstMinor : major > firstMajor && range.startsWith('>=');
});
if (!isNodeFit) {
  const fit = ranges.map((range) => range.replace(/^\D+/, '')).join(', ');
  console.error(
    `Quorvan needs Node.js ${fit} or newer, and this is ${process.versions.node}: get it from https://nodejs.org, then start again.`,
  );
  process.exit(1);
}

function run(script, args = [], onFailure = () => {}) {
  // Later entries win: the caller's environment overrides the headers, and the skip overrides
  // both.
  const env = { ...headersBesideNode, ...process.env, ONNXRUNTIME_NODE_INSTALL: 'skip' };
  const { status } = spawnSync(process.execPath, [script, ...args], { stdio: 'inherit', env });
  if (status === 0) return;
  onFailure();
  // The status is null when a signal ended the child or it could not start.
  process.exit(status ?? 1);
}

/** npm keeps its own list of what is installed; it is compared with the lock file, so a package added by hand counts too. */
function installPackages() {
  const native = `${process.versions.modules}-${process.platform}-${process.arch}`;
  const fresh = read('node_modules/.native') !== native; // compiled modules fit one Node version
  const have = packages('node_modules/.package-lock.json');
  // The empty path is the project itself. An optional package may be absent, but one that is
  // present must match.
  const stale = Object.entries(packages('package-lock.json')).some(
    ([path, { optional, integrity }]) => path && !(optional && !have[path]) && have[path]?.integrity !== integrity,
  );
  if (!fresh && !stale) return;
  console.log(fresh ? 'Installing packages, about two minutes ...' : 'Updating packages ...');
  run(process.env.npm_execpath, fresh ? ['ci'] : ['install', '--no-save'], adviseOnInstallation);
  // Reached only after success, since `run` exits on failure; a failed first installation is
  // therefore tried again.
  writeFileSync('node_modules/.native', native);
}

function build() {
  const files = ['src', 'tools'].flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((name) => join(folder, name)),
  );
  const named = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_')); // they go into the build
  // Sorted, so that the listing order cannot trigger a build; an added, removed or touched file
  // does.
  const now = [
    ...[...files, 'vite.config.ts', 'package-lock.json'].map((file) => `${file} ${statSync(file).mtimeMs}`),
    ...named.map(([name, value]) => `${name}=${value}`),
  ].sort();
  if (read('dist/.built') === now.join('\n')) return;
  console.log('Building ...');
  // This removes the old stamp too, so a failed build is not taken for a finished one.
  rmSync('dist', { recursive: true, force: true });
  run('tools/build.mjs');
  writeFileSync('dist/.built', now.join('\n'));
}

const command = process.argv[2];
installPackages();
if (command === 'check') {
  run('node_modules/@biomejs/biome/bin/biome', ['check', ...process.argv.slice(3)]);
  run('node_modules/typescript/bin/tsc');
  process.exit(0);
}
const { findBrowser } = await import('./browser.mjs');
// Set on `process.env`, it reaches both the modules imported here and the children of `run`.
process.env.QUORVAN_BROWSER = await findBrowser();
if (command === 'dev') {
  await import('./dev.mjs');
} else {
  build();
  if (command === 'test') {
    const reporters = ['--reporter=default', '--reporter=./tools/last-line.ts'];
    run('node_modules/vitest/vitest.mjs', ['run', ...reporters, ...process.argv.slice(3)]);
  } else if (command === 'bench') {
    run('tools/bench.mjs', process.argv.slice(3));
  } else {
    process.env.QUORVAN_PACKAGED = '1';
    await import('../dist/main.js');
  }
}
