import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { parse } from 'node:path';
import { build } from 'esbuild';
import { buildLists } from './build-lists.mjs';

/* Runs the benchmarks of bench/, or one of them with what it is given: npm run bench words FOLDER */

const all = readdirSync('bench').filter((file) => file.endsWith('.ts'));
const [wanted, ...given] = process.argv.slice(2);
const files = all.filter((file) => !wanted || wanted === parse(file).name);
if (!files.length) {
  console.error(`No such benchmark. There are: ${all.map((file) => parse(file).name).join(', ')}`);
  process.exit(1);
}

await build({
  entryPoints: files.map((file) => `bench/${file}`),
  outdir: 'dist/bench',
  bundle: true,
  platform: 'node',
  target: 'node20',
  // Every Node that runs this knows them. Else each use of such a pattern would build it anew.
  supported: { 'regexp-unicode-property-escapes': true },
  format: 'esm',
  packages: 'external',
  plugins: [buildLists],
  logLevel: 'warning',
});
for (const file of files) {
  console.log(`\n${parse(file).name}`);
  const script = `dist/bench/${parse(file).name}.js`;
  const env = { QUORVAN_LOG_LEVEL: 'error', ...process.env };
  const asWorkersRun = ['--no-regexp-tier-up', '--heap-growing-percent=50'];
  const { status } = spawnSync(process.execPath, [...asWorkersRun, script, ...given], { stdio: 'inherit', env });
  if (status !== 0) process.exitCode = 1;
}
