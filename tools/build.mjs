import { build } from 'esbuild';
import { build as buildWindow } from 'vite';

/** What runs in Node: the main process and one entry for each worker. Libraries stay in node_modules. */
export const nodeBundle = {
  entryPoints: {
    main: 'src/main/main.ts',
  },
  outdir: 'dist',
  bundle: true,
  platform: 'node',
  target: 'node20',
  format: 'esm',
  packages: 'external',
  splitting: true,
  sourcemap: 'linked',
  logLevel: 'warning',
};

await Promise.all([build(nodeBundle), buildWindow({ logLevel: 'warn' })]);
