import { build } from 'esbuild';
import { build as buildWindow } from 'vite';
import { buildLists } from './build-lists.mjs';

/** The addresses that a build may name. The window's half of the build reads them in the same way. */
const addresses = ['VITE_CRASH_ENDPOINT', 'VITE_ANALYTICS_KEY', 'VITE_ANALYTICS_HOST'].map((name) => [
  `process.env.${name}`,
  JSON.stringify(process.env[name] ?? ''),
]);

/** What runs in Node: the main process and one entry for each worker and thread. Libraries stay in node_modules. */
const nodeBundle = {
  entryPoints: {
    main: 'src/main/main.ts',
    'document-worker': 'src/ingest/document-worker.ts',
    'detection-worker': 'src/detection/worker.ts',
    'residual-thread': 'src/review/residual/residual-thread.ts',
  },
  outdir: 'dist',
  bundle: true,
  platform: 'node',
  target: 'node20',
  // Every Node that runs this knows them. Else each use of such a pattern would build it anew.
  supported: { 'regexp-unicode-property-escapes': true },
  format: 'esm',
  packages: 'external',
  splitting: true,
  charset: 'utf8', // names in other scripts would take three times the room
  define: Object.fromEntries(addresses),
  plugins: [buildLists],
  sourcemap: 'linked',
  logLevel: 'warning',
};

/** What runs in the window before its page: the bridge, and the relay that carries its messages. */
const pageBundle = {
  entryPoints: {
    bridge: 'src/desktop/page/bridge.ts',
    relay: 'src/desktop/page/relay.ts',
  },
  outdir: 'dist',
  bundle: true,
  platform: 'browser',
  target: 'chrome120',
  format: 'iife',
  logLevel: 'warning',
};

await Promise.all([build(nodeBundle), build(pageBundle), buildWindow({ logLevel: 'warn' })]);
