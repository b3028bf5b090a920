/*
 * Keeps in maps, arrays and one state object what a desktop would keep or show, so that a test can
 * set off the code under test and look at what it did. That code registers handlers and listeners
 * through `shell`; the test reaches them through `call`, `send`, `drop`, `request` and the
 * emitters. Registration comes first: a call to a channel without a handler throws, while a send
 * or an event without a listener passes silently. The test holds the same `state` and `answers`
 * objects that the shell reads, so it may change them between two steps.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Answer, HandlerArguments, RequestChannel, Sends } from '../../shared/channels';
import type { HandlerWrap, Shell, ShellWindow, WindowEvent, Worker } from '../shell';

type AnyHandler = (sender: ShellWindow, ...args: unknown[]) => unknown;

/**
 * A shell for tests, without a browser: requests are made with `call`, events are found in `events`, and dialogs
 * answer what `answers` says.
 */
export function fakeShell({ userData = mkdtempSync(join(tmpdir(), 'quorvan-test-')) } = {}) {
  const handlers = new Map<string, AnyHandler>();
  const sendListeners = new Map<string, (payload: never) => void>();
  const appListeners = new Map<string, ((code?: number) => unknown)[]>();
  const windowListeners = new Map<string, ((message?: string) => void)[]>();
  const events: [channel: string, payload: unknown][] = [];
  const opened: string[] = [];
  const notices: string[] = [];
  const answers = { open: null as readonly string[] | null, save: undefined as string | undefined };
  const state = {
    isOpen: false,
    keychain: true,
    badge: 0,
    clipboard: '',
    exitCode: undefined as number | undefined,
    /** How many clicks of the user nobody has taken yet. */
    clicks: Number.POSITIVE_INFINITY,
    dark: false,
    /** The desktop refuses longer addresses. */
    longestUrl: Number.POSITIVE_INFINITY,
  };
  const themeListeners: ((dark: boolean) => void)[] = [];
  let wrapHandler: HandlerWrap = (_channel, handler) => handler;
  let serveHandler: Parameters<Shell['serve']>[0] = async () => new Response(null, { status: 404 });
  let nativePaths: Parameters<Shell['onNativePaths']>[0] = () => {};

  // Each addition makes a new array. A listener that is added while an event is being emitted is
  // therefore not called for that event, because the loop still runs over the old array.
  const add = <T>(map: Map<string, T[]>, key: string, value: T) => map.set(key, [...(map.get(key) ?? []), value]);
  const window: ShellWindow = {
    browserVersion: async () => '131.0.6778.85',
    send: (channel, payload) => void events.push([channel, payload]),
    focus: () => {},
    // The comparison uses the count before it is lowered: with `clicks` at 1, the first call gives
    // true and the second false. A refused call lowers it too, to -1 and below, so a test should
    // set a new number and not add to the old one. Infinity less one stays Infinity, so by default
    // no click runs out.
    takeClick: () => state.clicks-- > 0,
    on: (event, listener) => void add(windowListeners, event, listener),
  };

  const shell: Shell = {
    app: {
      version: '1.0.7',
      isPackaged: false,
      locale: () => 'en-GB',
      // Other names lead to siblings of the user data folder: with `/tmp/a` as `userData`, `logs`
      // becomes `/tmp/logs`.
      path: (name) => (name === 'userData' ? userData : join(userData, '..', name)),
      setUserData: () => {},
      quit: () => {},
      // Only notes the code. Unlike a real exit it returns, so the code after the call still runs.
      exit: (code) => void (state.exitCode = code),
      relaunch: () => {},
      on: (event, listener) => void add(appListeners, event, listener),
    },
    openWindow: async () => {
      state.isOpen = true;
      return window;
    },
    send: window.send,
    serve: (handler) => void (serveHandler = handler),
    handle: (channel, handler) =>
      void handlers.set(channel, wrapHandler(channel, handler as never) as unknown as AnyHandler),
    startAnswering: () => {},
    // `handle` wraps a handler at the moment it is registered, so a wrap set here leaves the
    // handlers before it as they are.
    wrapHandlers: (wrap) => void (wrapHandler = wrap),
    onSend: (channel, listener) => void sendListeners.set(channel, listener as never),
    onNativePaths: (listener) => void (nativePaths = listener),
    dialog: {
      open: async () => answers.open,
      save: async () => answers.save ?? null,
      fatal: async (text) => void notices.push(text),
    },
    openUrl: async (url) => {
      // An address of exactly `longestUrl` characters still opens. A refused one throws before it
      // is noted in `opened`.
      if (url.length > state.longestUrl) throw new Error(`No program opens ${url}`);
      opened.push(url);
    },
    openFolder: async (path) => {
      opened.push(path);
      return '';
    },
    copyText: async (text) => void (state.clipboard = text),
    theme: { source: 'system', isDark: () => state.dark, onChange: (listener) => void themeListeners.push(listener) },
    keychain: {
      available: () => state.keychain,
      // Base64 behind a prefix, with no key: "a" becomes `sealed:YQ==`. The prefix lets `decrypt`
      // refuse bytes that did not come from here.
      encrypt: (text) => Buffer.from(`sealed:${Buffer.from(text).toString('base64')}`),
      decrypt: (bytes) => {
        const sealed = /^sealed:(.*)$/s.exec(bytes.toString());
        if (!sealed) throw new Error('Not sealed by this keychain');
        return Buffer.from(sealed[1]!, 'base64').toString();
      },
    },
    notify: (title, body) => void notices.push(`${title}: ${body}`),
    setBadge: (count) => void (state.badge = count),
    fork: (): Worker => {
      throw new Error('This test starts no worker');
    },
    clearBrowserData: async () => {},
  };

  return {
    shell,
    window,
    userData,
    /** What was sent to the window, in order. */
    events,
    /** Addresses and folders that were opened outside. */
    opened,
    /** Notifications, and texts of fatal errors. */
    notices,
    /** What the next dialogs answer. */
    answers,
    state,
    /** Asks as the window does. */
    call: async <C extends RequestChannel>(channel: C, ...args: HandlerArguments<C>): Promise<Answer<C>> => {
      const handler = handlers.get(channel);
      if (!handler) throw new Error(`No handler for ${channel}`);
      // The await turns an error that a handler throws at once into a rejection, the same as one
      // from an async handler.
      return (await handler(window, ...args)) as Answer<C>;
    },
    send: <C extends keyof Sends>(channel: C, payload: Sends[C]) => sendListeners.get(channel)?.(payload as never),
    drop: (...paths: string[]) => nativePaths(paths),
    request: (url: string, headers: HeadersInit = {}, mainDocument = false) =>
      serveHandler({ url, method: 'GET', headers: new Headers(headers), mainDocument }),
    emitApp: async (event: string, code?: number) => {
      // Waits for each listener before it calls the next, so a test can await all the work done on
      // quitting.
      for (const listener of appListeners.get(event) ?? []) await listener(code);
    },
    emitWindow: (event: WindowEvent, message?: string) => {
      for (const listener of windowListeners.get(event) ?? []) listener(message);
    },
    setDark: (dark: boolean) => {
      // Set before the listeners run, so that one which asks `isDark` gets the value it was just
      // told.
      state.dark = dark;
      for (const listener of themeListeners) listener(dark);
    },
  };
}
