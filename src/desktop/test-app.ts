/*
 * Opens the window on a small page served from strings and gathers what tests ask about. On the
 * page, `seen` collects events and the paths of given files; in this process, `config:get` answers
 * with the entry of `facts` that its key names. Serving and handlers are set up before the window
 * opens.
 */
import { readFileSync } from 'node:fs';
import { openShell } from './open-shell';
import { windowOrigin } from './window-origin';

/* A main process with nothing but the shell, for its tests: it answers with what they look at. */

const page = `<!doctype html><title>Contract of Ana Kovač</title>
<script src="/first.js"></script>
<input type="file" id="pick" multiple><textarea></textarea>
<div id="drop" style="width:300px;height:300px">Drop</div>
<a id="leave" href="https://example.com/">leave</a><a id="new" href="https://example.com/new" target="_blank">new</a>`;

/**
 * Browsers fire "drop" only where "dragover" was prevented. A "change" event has no
 * `dataTransfer`, so its files come from the input.
 */
const firstScript = `
window.seen = { globals: Object.keys(window).filter((key) => /quorvan|relay/i.test(key)), given: [], events: [] };
quorvan.theme.onChanged((payload) => seen.events.push(payload));
const drop = (event) => {
  event.preventDefault();
  const files = [...(event.dataTransfer ?? event.target).files];
  seen.given.push(files.map((file) => quorvan.getPathForFile(file.name, file.size, file.lastModified)));
};
document.addEventListener('dragover', (event) => event.preventDefault());
document.addEventListener('drop', drop);
document.addEventListener('change', drop);`;

const shell = await openShell();
const granted: string[] = [];
const opened: string[] = [];
const facts: Record<string, () => unknown> = {
  granted: () => granted,
  opened: () => opened,
  long: () => 'x'.repeat(50_000_000),
  // Plain JSON would lose these: the date would become a string, undefined null, and the bytes an
  // object with numbered keys.
  date: () => [new Date(0), undefined, new Uint8Array([1, 2, 3])],
  uptime: () => process.uptime(),
};

shell.serve(async ({ url }) => {
  // This policy blocks inline scripts, so the page's script has to come from an address of its
  // own.
  const html = { 'content-type': 'text/html', 'content-security-policy': "default-src 'self'; img-src quorvan-media:" };
  if (url === `${windowOrigin}/`) return new Response(page, { headers: html });
  if (url.endsWith('/first.js')) return new Response(firstScript, { headers: { 'content-type': 'text/javascript' } });
  if (url.startsWith('quorvan-media:')) return new Response(readFileSync(new URL(url).searchParams.get('path')!));
  return Response.error();
});
shell.onNativePaths((paths) => void granted.push(...paths));
shell.handle('config:getAll', (sender) => {
  // Events 0 to 99 are sent before the answer is returned.
  for (let count = 0; count < 100; count++) sender.send('theme:changed', count as never);
  return {};
});
shell.handle('config:get', (_, key) => {
  if (!facts[key]) throw new Error(`GATE: no ${key}`);
  return facts[key]();
});
await shell.openWindow({ title: 'Quorvan', width: 1000, height: 700, url: `${windowOrigin}/` });
shell.startAnswering();
