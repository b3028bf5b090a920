/*
 * Opens a window on a small page and gives it requests that strain the connection to the main
 * process: huge texts, values that JSON lacks, files with native paths, a worker and a slow quit.
 * The page's first script notes what it sees and asks through `config.get`, which looks up the key
 * in `answers`. Some answers write an empty file into the user data folder, so that the call can
 * be noticed from outside the process. Handlers are registered before the window opens, and
 * `startAnswering` comes last.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { openShell } from '../open-shell';
import { windowOrigin } from '../window-origin';

/* A main process with nothing but the shell, for its tests. */

const html = `<!doctype html><meta charset="utf-8"><title>Contract of Ana Kovač</title>
<script src="/first.js"></script>
<body><input type="file" multiple><textarea></textarea>
<a href="https://example.com/same">here</a> <a href="https://example.com/new" target="_blank">there</a>
<div style="height: 300px">Drop files here</div>`;

/** Notes what a page can see before any other script of it has run, and which files it is given. */
const firstScript = `
globalThis.seen = { globals: Object.getOwnPropertyNames(window).filter((name) => /quorvan|relay/i.test(name)), given: [], events: [] };
quorvan.theme.onChanged((payload) => seen.events.push(payload));
const given = (event) => {
  event.preventDefault();
  const { files } = event.dataTransfer ?? event.target;
  seen.given.push([...files].map((file) => quorvan.getPathForFile(file.name, file.size, file.lastModified)));
  quorvan.config.get('granted').then((paths) => seen.granted ??= paths);
};
document.addEventListener('dragover', (event) => event.preventDefault());
document.addEventListener('drop', given);
document.addEventListener('change', given);
quorvan.config.get('page stands');`;

const shell = await openShell();
const note = (name: string) => writeFileSync(join(shell.app.path('userData'), name), '');
const granted: string[] = [];
const answers: Readonly<Record<string, () => unknown>> = {
  granted: () => granted,
  // The text holds the sign with which the wire format marks its records for dates and bytes, and
  // yet is only a text.
  kinds: () => [new Date(0), new Uint8Array([0, 255]), 'ž\0'],
  long: () => 'x'.repeat(50_000_000),
  // In UTF-8 the "x" takes one byte and each "ž" two, so each "ž" begins at an odd offset. A cut
  // after an even number of bytes falls inside a letter.
  foreign: () => `x${'ž'.repeat(5_000_000)}`,
  short: () => 1,
  'last save': () => note('last save'),
  'page stands': () => note('page stands'),
  'slow end': () => shell.app.on('before-quit', () => sleep(1500)),
  worker: () =>
    new Promise((resolve) => {
      const worker = shell.fork('test/test-worker.js');
      // The first message settles the promise; later ones change nothing.
      worker.on('message', resolve);
      worker.post({ since: new Date(0) });
    }),
};

shell.serve(async ({ url }) => {
  // Scripts must come from the page's own address, which is why the first script is served as a
  // file and not written into the page. Inline styles are let through for the height of the drop
  // area.
  const policy = "default-src 'self'; img-src quorvan-media:; style-src 'unsafe-inline'";
  const headers = { 'content-type': 'text/html', 'content-security-policy': policy };
  if (url === `${windowOrigin}/`) return new Response(html, { headers });
  if (url.endsWith('/first.js')) return new Response(firstScript, { headers: { 'content-type': 'text/javascript' } });
  if (url.startsWith('quorvan-media:')) {
    const image = readFileSync(new URL(url).searchParams.get('path')!);
    return new Response(image, { headers: { 'content-type': 'image/svg+xml' } });
  }
  return Response.error();
});
shell.onNativePaths(async (paths) => {
  // The page asks for `granted` right after it hands over its files. An answer that did not wait
  // for this listener would come before the paths are in the list.
  await sleep(100); // it looks at each of them on the disk
  granted.push(...paths);
});
shell.handle('config:getAll', (sender) => {
  // The counts 0 to 99 go out before the reply does, and show by their values whether any was lost
  // or changed places.
  for (let count = 0; count < 100; count++) sender.send('theme:changed', count as never);
  return {};
});
shell.handle('config:get', (_, key) => {
  // "short" with a million blanks behind it still finds `short`.
  const answer = answers[key.trimEnd()]; // blanks make a message long
  if (!answer) throw new Error(`GATE: no ${key}`);
  return answer();
});
shell.handle('shell:openExternal', async (window, url) => {
  // The reply is true whether or not there was a click to take, so it does not tell if the address
  // was opened.
  if (window.takeClick()) await shell.openUrl(url);
  return true as const;
});
shell.app.on('activate', () => shell.send('theme:changed', 'activated' as never));
await shell.openWindow({ title: 'Quorvan', width: 1000, height: 700, url: `${windowOrigin}/` });
shell.startAnswering();
