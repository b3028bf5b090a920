/*
 * Runs the request handlers and the downloader against a local HTTP server and a fresh temporary
 * cache for each test. The server hands each request to the replaceable `answer` and records its
 * address, so a test can stage a failure and then check both what was asked for and what lies on
 * disk. The helpers `prepare` and `readiness` send a request for the one engine that has files and
 * collect the replies.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type {
  ModelsPrepareProgress,
  ModelsPrepareResult,
  ModelsReadinessResult,
} from '../../shared/detection-messages';

/* The model store against a server on this computer. The manifest is replaced by one with three small files. */

const contents: Record<string, string> = { 'a.onnx': 'a'.repeat(300_000), 'b.json': '{"b":1}', 'c.json': '{"c":1}' };
/**
 * Hoisted because the mock factory below runs before ordinary code of this module. The tests
 * change this same object later, and the code under test sees new addresses and a new token host
 * because it reads them at each call.
 */
const manifest = vi.hoisted(() => {
  const source = (folder: string) => ({
    folder,
    revision: 'r1',
    urls: [] as string[],
    files: {} as Record<string, object>,
  });
  return {
    tokenHost: '',
    zef: source('zef'),
    opf: source('opf'),
    opfTokenizer: source('opf-t'),
    gliner2: source('gliner2'),
  };
});
vi.mock('./model-manifest.json', () => ({ default: manifest }));

for (const [name, content] of Object.entries(contents)) {
  // The string length serves as the byte size because the contents are plain ASCII.
  manifest.zef.files[name] = { size: content.length, sha256: createHash('sha256').update(content).digest('hex') };
}

const { downloadVerified } = await import('./download');
const { cancelPreparation, handleModelsPrepare, handleModelsReadiness } = await import('./handle-model-requests');
const { requiredDiskBytes } = await import('./readiness');

const choice = { requestId: 'r', engineOverride: ['zef'] };
let server: Server;
let answer: RequestListener;
let requests: string[];
let cache: string;
let base: string;

/**
 * Looks only at the last part of the address, so the first and second source serve the same files.
 */
const serve: RequestListener = ({ url = '' }, response) => void response.end(contents[url.split('/').pop()!]);

beforeEach(async () => {
  answer = serve;
  requests = [];
  cache = mkdtempSync(join(tmpdir(), 'quorvan-models-'));
  vi.stubEnv('QUORVAN_MODELS_DIR', cache);
  vi.stubEnv('QUORVAN_ZEF_MODEL_DIR', '');
  server = createServer((request, response) => {
    requests.push(request.url!);
    // Reads `answer` at each request, so a test can swap it while the server runs.
    answer(request, response);
  });
  // Port 0 lets the system pick a free one, which is why the addresses are built afterwards.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // Set anew each time, since the port changes and one test empties the list. Only the first
  // address contains the revision, so the recorded requests tell the two apart.
  manifest.zef.urls = [`${base}/first/{revision}/{file}`, `${base}/second/{file}`];
});

afterEach(async () => {
  // Some tests leave a response open; without this, close would wait for it.
  server.closeAllConnections();
  await new Promise((closed) => server.close(closed));
  vi.unstubAllEnvs();
});

const place = (name: string) => join(cache, 'zef/r1', name);
const put = (path: string, content: string) => {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
};
/**
 * The folder does not exist until something is put or downloaded there.
 */
const files = () => (existsSync(place('')) ? readdirSync(place('')) : []);

async function prepare(
  statistics?: Parameters<typeof handleModelsPrepare>[2],
  onProgress = (_p: ModelsPrepareProgress) => {},
) {
  const progress: ModelsPrepareProgress[] = [];
  const results: ModelsPrepareResult[] = [];
  await handleModelsPrepare(
    { type: 'models-prepare', ...choice },
    (reply) => {
      if (reply.type === 'models-prepare-result') results.push(reply);
      else {
        progress.push(reply);
        onProgress(reply);
      }
    },
    statistics,
  );
  // Holds for every run, failed and cancelled ones included: one request, one result.
  expect(results).toHaveLength(1);
  return { result: results[0]!, progress };
}

async function readiness(): Promise<ModelsReadinessResult> {
  const replies: ModelsReadinessResult[] = [];
  await handleModelsReadiness({ type: 'models-readiness', ...choice }, (reply) => replies.push(reply));
  return replies[0]!;
}

it('downloads what is missing, with progress, and then needs nothing', async () => {
  put(place('b.json'), contents['b.json']!);
  // These 15 bytes are not the 7 of the pin, so the file counts as missing: 300,000 + 7 = 300,007
  // bytes in two files.
  put(place('c.json'), 'of another size');
  expect(await readiness()).toMatchObject({
    readiness: {
      missingFiles: 2,
      missingBytes: 300_007,
      ready: false,
      hosts: { primary: [new URL(base).hostname], fallback: [] },
    },
  });

  const { result, progress } = await prepare();
  expect(result).toMatchObject({ ok: true, staleRemoved: 0 });
  expect(readFileSync(place('a.onnx'), 'utf8')).toBe(contents['a.onnx']);
  expect(readFileSync(place('c.json'), 'utf8')).toBe(contents['c.json']);
  // b.json was in place and is not fetched, and the second address is not touched while the first
  // one works.
  expect(requests).toEqual(['/first/r1/a.onnx', '/first/r1/c.json']);
  expect(progress[0]).toMatchObject({ file: 'a.onnx', fileIndex: 1, fileCount: 2, fileDone: 0, overallTotal: 300_007 });
  expect(progress.at(-1)).toMatchObject({ file: 'c.json', fileDone: 7, overallDone: 300_007 });

  expect(await readiness()).toMatchObject({
    readiness: { ready: true, missingFiles: 0, disk: { status: 'ok', requiredBytes: 0 }, hosts: { primary: [] } },
  });
  // With nothing missing the download step is skipped, so not even a first report of zero bytes
  // comes.
  expect((await prepare()).progress).toEqual([]);
});

it('refuses a file that differs in one byte, and takes it from the second address', async () => {
  answer = (request, response) =>
    request.url!.startsWith('/first')
      ? void response.end(contents['a.onnx']!.replace(/a$/, 'b'))
      : serve(request, response);
  expect((await prepare()).result.ok).toBe(true);
  expect(readFileSync(place('a.onnx'), 'utf8')).toBe(contents['a.onnx']);
});

// Both addresses give the same bad answer, so the fallback can't help. The cases are: right size
// but wrong content, one byte too many, far too few, an error status, a connection closed before
// any answer, and one cut after 3 of 300,000 bytes.
it.each<[failure: string, answer: RequestListener]>([
  ['checksum', (_request, response) => void response.end('b'.repeat(300_000))],
  ['checksum', (_request, response) => void response.end('a'.repeat(300_001))],
  ['checksum', (_request, response) => void response.end('a')],
  ['host_unreachable', (_request, response) => void response.writeHead(503).end()],
  ['host_unreachable', (request) => void request.socket.destroy()],
  [
    'interrupted',
    (request, response) => {
      response.writeHead(200, { 'content-length': 300_000 }).write('aaa');
      setTimeout(() => request.socket.destroy(), 20);
    },
  ],
])('answers "%s" and leaves nothing half in place', async (failureClass, bad) => {
  answer = bad;
  expect((await prepare()).result).toMatchObject({ ok: false, failureClass, engine: 'zef', file: 'a.onnx' });
  expect(files()).toEqual([]);
  answer = serve;
  // The same cache works again once the server does, so the failure left nothing behind that
  // blocks a retry.
  expect((await prepare()).result.ok).toBe(true);
});

it('stops at once when cancelled, and keeps the files that are finished', async () => {
  answer = (request, response) =>
    request.url!.endsWith('b.json') ? void response.writeHead(200).write('{') : serve(request, response);
  const { result } = await prepare(undefined, ({ file, fileDone }) => {
    // The short delay lets the request get under way, so that the cancel meets a running transfer.
    if (file === 'b.json' && fileDone === 0) setTimeout(() => cancelPreparation('r'), 20);
  });
  expect(result).toMatchObject({ ok: false, failureClass: 'cancelled', file: 'b.json' });
  expect(files()).toEqual(['a.onnx']);
});

it('removes part files of ended processes only', async () => {
  // Two of the four should go. The part with this process's own id belongs to a living process,
  // and other.part matches no model file.
  for (const name of ['b.json.999999999.part', `b.json.${process.pid}.part`, 'b.json.part', 'other.part'])
    put(place(name), '');
  expect((await prepare()).result).toMatchObject({ ok: true, staleRemoved: 2 });
  expect(files()).toContain('other.part');
});

it('asks for room on the drive before it downloads', async () => {
  // Nothing to download needs no room at all, not even the fixed reserve.
  expect([0, 400_000_000].map(requiredDiskBytes)).toEqual([0, 1_000_000_000]);
  const room = (bavail: number) => async () => ({ bavail, bsize: 1 });
  // All three files are missing, 300,014 bytes, which asks for 500,375,018; 200 free bytes are too
  // few, and no request may go out.
  expect((await prepare(room(200))).result).toMatchObject({ ok: false, failureClass: 'disk_full' });
  expect(requests).toEqual([]);
  // A number of blocks that is not finite gives "unknown", and the download goes ahead.
  expect((await prepare(room(Number.NaN))).result.ok).toBe(true);
});

it('downloads nothing without an address or a digest, and deletes nothing then', async () => {
  put(place('a.onnx'), 'of another size');
  manifest.zef.urls = [];
  expect((await prepare()).result).toMatchObject({ failureClass: 'host_unreachable', engine: 'zef', file: 'a.onnx' });
  // The old file survives because the missing address is noticed before anything is removed.
  expect(files()).toEqual(['a.onnx']);
  await expect(downloadVerified(`${base}/x`, place('x'), { size: 1, sha256: '' })).rejects.toThrow('No digest');
  expect(requests).toEqual([]);
});

it('leaves a folder of the user alone', async () => {
  vi.stubEnv('QUORVAN_ZEF_MODEL_DIR', join(cache, 'own'));
  // In a user's folder a file counts as present whatever its size, and the absent b.json and
  // c.json are not counted as missing. The total is 0 because it adds up cache files only.
  put(join(cache, 'own/a.onnx'), 'of another size');
  expect(await readiness()).toMatchObject({ readiness: { ready: true, totalBytes: 0 } });
  expect((await prepare()).result.ok).toBe(true);
  expect(requests).toEqual([]);
});

it('shares one transfer among callers, until the last of them has left', async () => {
  let stream: Parameters<RequestListener>[1] | undefined;
  // Sends 4 of the 7 bytes and keeps the response, so that the test decides when the transfer goes
  // on.
  answer = (_request, response) => {
    stream = response;
    response.writeHead(200).write('{"b"');
  };
  const pin = manifest.zef.files['b.json'] as { size: number; sha256: string };
  // Calling downloadVerified directly skips downloadMissingModelFiles, which otherwise makes the
  // folder.
  mkdirSync(place(''), { recursive: true });
  const start = () => {
    const abort = new AbortController();
    const progress: number[] = [];
    const options = { signal: abort.signal, onBytes: (done: number) => progress.push(done) };
    // Turns either ending into a plain string, so a rejection can be awaited and compared like a
    // success.
    const done = downloadVerified(`${base}/b.json`, place('b.json'), pin, undefined, options).then(
      () => 'done',
      ({ name }) => name,
    );
    return { abort, progress, done };
  };
  const [first, second] = [start(), start()];
  await vi.waitFor(() => expect(second.progress).toEqual([4]), 10_000);
  // The first caller leaves in the middle, yet the transfer must go on for the second.
  first.abort.abort();
  expect(await first.done).toBe('DownloadCancelledError');
  stream!.end(':1}');
  expect(await second.done).toBe('done');
  // One request served both. The first caller heard nothing after its cancel, while the second
  // went from 4 to 7 bytes.
  expect([requests, files(), first.progress, second.progress]).toEqual([['/b.json'], ['b.json'], [4], [4, 7]]);

  rmSync(place('b.json'));
  // Here the only caller leaves, so the transfer ends and no part file may remain.
  const third = start();
  await vi.waitFor(() => expect(third.progress).toEqual([4]), 10_000);
  third.abort.abort();
  expect([await third.done, files()]).toEqual(['DownloadCancelledError', []]);
});

it('shows the hub token to one host only, and only over https', async () => {
  vi.stubEnv('QUORVAN_MODEL_HUB_TOKEN', 'hub-token');
  manifest.tokenHost = 'hub.example';
  // No request leaves the computer: fetch is replaced, and the 404 ends each download while its
  // headers are kept for comparison.
  const sent = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(null, { status: 404 }));
  const pin = { size: 1, sha256: '0'.repeat(64) };
  // The second address has the right host but not https; the third merely begins with the host's
  // name, so a prefix comparison would wrongly send the token there.
  for (const url of ['https://hub.example/x', 'http://hub.example/x', 'https://hub.example.evil.example/x']) {
    await expect(downloadVerified(url, place('x'), pin)).rejects.toMatchObject({ status: 404 });
  }
  expect(sent.mock.calls.map(([, init]) => init?.headers)).toEqual([{ authorization: 'Bearer hub-token' }, {}, {}]);
  sent.mockRestore();
});
