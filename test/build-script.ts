import { basename } from 'node:path';
import { build } from 'esbuild';

/** Builds a script that a test runs in a process of its own, and answers where it is. */
export async function buildScript(source: string): Promise<string> {
  const outdir = 'dist/test';
  await build({
    entryPoints: [source],
    outdir,
    bundle: true,
    platform: 'node',
    target: 'node20',
    format: 'esm',
    packages: 'external',
  });
  return `${outdir}/${basename(source, '.ts')}.js`;
}
