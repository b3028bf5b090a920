import { lastPieceMark, pieceMark } from '../wire';
import { pickPath } from './path-picker';

/*
 * Runs beside the page in a world of its own: both see the same document, neither sees the other's variables.
 * It carries the bridge's messages, and holds back each drop and pick of files until the main process knows their
 * paths. The main process calls the functions of `relay`.
 */

/** What the relay itself tells the main process. */
export type Report =
  | { readonly files: number }
  | { readonly focused: boolean }
  | { readonly dark: boolean }
  | { readonly clicked: true }
  | { readonly noticeClicked: true };

declare global {
  /** Made by the main process, for this world alone. */
  function quorvanRequest(text: string): void;
  function quorvanReport(text: string): void;
  var relay: Relay;
}
export type Relay = typeof functions;

/** A file that the user gave to the page. */
export interface GivenFile {
  readonly name: string;
  readonly size: number;
  readonly lastModified: number;
  readonly path: string;
}

const tell = (report: Report) => quorvanReport(JSON.stringify(report));
const held = new Map<number, { readonly files: readonly File[]; readonly repeat: () => void }>();
const released: (() => void)[] = [];
let port: MessagePort;
let lastHeld = 0;

const badge = /^\(\d+\) /;

const functions = {
  receive: (text: string) => port.postMessage(text),
  async receiveFrom(addresses: readonly string[]) {
    const decoder = new TextDecoder(); // a part may end within a character
    let text = '';
    for (const address of addresses) {
      text += decoder.decode(await (await fetch(address)).arrayBuffer(), { stream: true });
    }
    port.postMessage(text);
  },
  heldFiles: (id: number) => held.get(id)?.files ?? [],
  release(id: number, paths: readonly string[]) {
    const { files, repeat } = held.get(id)!;
    held.delete(id);
    released.push(repeat);
    port.postMessage(
      files.map(({ name, size, lastModified }, at) => ({ name, size, lastModified, path: paths[at] ?? '' })),
    );
  },
  /** Opens the browser's own dialog, which stands over the window. */
  pickFiles: (accept: string, multiple: boolean) =>
    new Promise<readonly File[]>((resolve) => {
      const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple });
      input.onchange = () => resolve([...input.files!]);
      input.oncancel = () => resolve([]);
      input.click();
    }),
  pickPath,
  copy: (text: string) => navigator.clipboard.writeText(text),
  notify(title: string, body: string) {
    new Notification(title, { body }).onclick = () => tell({ noticeClicked: true });
  },
  showBadge(count: number) {
    document.title = (count ? `(${count}) ` : '') + document.title.replace(badge, '');
  },
};

/** A long message in one piece would hold the page up for as long as its way takes. */
const pieceLength = 64 * 1024;
const pieces: string[] = [];
let isLeaving = false;

/** Sends one piece and lets the page breathe, or all pieces when nobody would notice or the page is about to go. */
function sendPieces() {
  const isHurried = isLeaving || document.hidden;
  for (const piece of pieces.splice(0, isHurried ? pieces.length : 1)) quorvanRequest(piece);
  if (pieces.length) setTimeout(sendPieces);
}

/** Short messages overtake the pieces of a long one. */
function send(text: string) {
  if (text.length <= pieceLength || isLeaving) return quorvanRequest(text);
  const isSending = pieces.length > 0;
  for (let at = 0; at < text.length; at += pieceLength) {
    const isLast = at + pieceLength >= text.length;
    pieces.push((isLast ? lastPieceMark : pieceMark) + text.slice(at, at + pieceLength));
  }
  if (!isSending) sendPieces();
}

function hold(event: Event, files: readonly File[], repeat: () => void) {
  event.stopImmediatePropagation();
  event.preventDefault();
  held.set(++lastHeld, { files, repeat });
  tell({ files: lastHeld });
}

function onDrop(event: DragEvent) {
  const { dataTransfer, clientX, clientY } = event;
  if (!event.isTrusted || !dataTransfer?.files.length) return;
  const files = [...dataTransfer.files];
  const target = event.composedPath()[0]!;
  hold(event, files, () => {
    const again = new DataTransfer();
    for (const file of files) again.items.add(file);
    const init = { bubbles: true, cancelable: true, composed: true, clientX, clientY, dataTransfer: again };
    target.dispatchEvent(new DragEvent('drop', init));
  });
}

function onChange(event: Event) {
  const input = event.composedPath()[0];
  if (!event.isTrusted || !(input instanceof HTMLInputElement) || !input.files?.length) return;
  hold(event, [...input.files], () => input.dispatchEvent(new Event('change', { bubbles: true })));
}

/** No script can make such a click: it comes from the mouse, the keyboard or a screen reader. */
function tellClick({ isTrusted }: Event) {
  if (isTrusted) tell({ clicked: true });
}

/** Enter confirms a dialog also where it clicks no button. */
function tellEnter(event: KeyboardEvent) {
  if (event.key === 'Enter') tellClick(event);
}

/** The browser writes the address of a link over a corner of the page, unless it is none. The page follows it by itself. */
function hideAddress({ target }: Event) {
  const link = target instanceof Element && target.closest('a[href^="#"]');
  if (link) link.setAttribute('href', `https://${link.getAttribute('href')}`);
}

/** The browser's own menu would search the web for a name, or save the page with all its names. Fields need it to paste. */
function hideMenu(event: Event) {
  if (!(event.target as Element).matches('input, textarea')) event.preventDefault();
}

/**
 * The browser would save or print the page with all its names and buttons, of the document only what is in view. It would
 * show the page's source, open a file in its place, or an empty window of its own for a moment.
 */
function keepPage(event: KeyboardEvent) {
  const isMac = /^Mac/.test(navigator.platform);
  const isCommand = isMac ? event.metaKey : event.ctrlKey; // a Mac's Ctrl+P moves up a line
  const keys = isMac ? /^[jnopstu]$/i : /^[hjnopstu]$/i; // its Command+H hides the window
  if (event.key === 'F1' || (isCommand && keys.test(event.key))) event.preventDefault();
}

// Some addresses, such as "mailto:", would go to other programs without the main process.
navigation.addEventListener('navigate', (event) => {
  if (!/^https?:/.test(event.destination.url)) event.preventDefault();
});

if (window === window.top) {
  globalThis.relay = functions;
  window.addEventListener(
    'quorvan-bridge',
    (event) => {
      const { ports, data: messageEvent } = event as MessageEvent<string>;
      port = ports[0]!;
      port.onmessage = () => released.shift()?.(); // now the page knows the paths of the files it was given
      window.addEventListener(messageEvent, (message) => send((message as CustomEvent<string>).detail));
    },
    { once: true },
  );
  window.addEventListener('beforeunload', () => {
    isLeaving = true;
    sendPieces();
    setTimeout(() => (isLeaving = false), 3000); // where the page has stayed after all
  });
  window.addEventListener('drop', onDrop, true);
  window.addEventListener('change', onChange, true);
  window.addEventListener('click', tellClick, true);
  window.addEventListener('keydown', tellEnter, true);
  // There is one window: a link that asks for another is followed as any other link.
  window.addEventListener('click', (event) => {
    for (const link of event.composedPath()) if (link instanceof HTMLAnchorElement) link.removeAttribute('target');
  });

  window.addEventListener('contextmenu', hideMenu);
  window.addEventListener('keydown', keepPage);
  window.addEventListener('mouseover', hideAddress, true);
  window.addEventListener('focusin', hideAddress, true);

  const tellFocus = () => tell({ focused: document.hasFocus() });
  window.addEventListener('focus', tellFocus);
  window.addEventListener('blur', tellFocus);
  document.addEventListener('DOMContentLoaded', tellFocus);

  const dark = matchMedia('(prefers-color-scheme: dark)');
  dark.addEventListener('change', () => tell({ dark: dark.matches }));
  tell({ dark: dark.matches });
}
