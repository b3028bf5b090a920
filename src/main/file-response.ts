/*
 * Answers with a file from disk as a streamed web response, so that long audio needn't fit in
 * memory. The file is opened and checked first: a missing file or a folder fails the call, not a
 * body half sent.
 */
import { open } from 'node:fs/promises';
import { extname } from 'node:path';
import { Readable } from 'node:stream';

const types: Readonly<Record<string, string>> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const contentTypeOf = (path: string): string => types[extname(path).toLowerCase()] ?? 'application/octet-stream';

/** A file, or the bytes from `start` to `end` of it, sent as it is read. Fails when it can't be read. */
export async function fileResponse(path: string, init: ResponseInit = {}, range?: { start: number; end: number }) {
  const file = await open(path);
  if (!(await file.stat()).isFile()) {
    // No stream takes over the handle on this path, so it has to be closed here.
    await file.close();
    throw new Error('This is not a file');
  }
  const headers = new Headers(init.headers);
  if (!headers.has('Content-Type')) headers.set('Content-Type', contentTypeOf(path));
  // The stream closes the handle when it ends. `end` is inclusive: 0 to 99 sends 100 bytes.
  const body = Readable.toWeb(file.createReadStream(range)) as ReadableStream<Uint8Array>;
  return new Response(body, { ...init, headers });
}
