import { createServer } from 'vite';
import './build.mjs';

/* Starts Quorvan with a window that follows every edit of src/renderer/. The main process has to be started anew. */
const server = await createServer();
await server.listen();
process.env.QUORVAN_DEV_SERVER_URL = server.resolvedUrls.local[0];
await import('../dist/main.js');
