import type { FileFilter, Theme } from '../shared/app';
import type { Handle, Sender, Sends } from '../shared/channels';

export type FolderName =
  | 'userData'
  | 'temp'
  | 'home'
  | 'desktop'
  | 'documents'
  | 'downloads'
  | 'pictures'
  | 'music'
  | 'videos'
  | 'resources'
  | 'crashDumps';

/** The desktop as the rest of Quorvan sees it. `openShell` makes the real one, `fakeShell` the one for tests. */
export interface Shell extends Sender {
  readonly app: ShellApp;
  /** There is one window. What is sent while it isn't open is lost. */
  openWindow(options: WindowOptions): Promise<ShellWindow>;
  /**
   * Answers everything that the window asks for, its own pages and the media scheme first: nothing of it reaches the
   * network by itself. `Response.error()` refuses.
   */
  serve(handler: (request: PageRequest) => Promise<Response>): void;
  /** A request whose handler is not there yet waits until `startAnswering`. */
  readonly handle: Handle<ShellWindow>;
  startAnswering(): void;
  /** Puts a function around every handler registered from now on. */
  wrapHandlers(wrap: HandlerWrap): void;
  onSend<C extends keyof Sends>(channel: C, listener: (payload: Sends[C]) => void): void;
  /** Called, and awaited, before the page learns of a drop or a pick. */
  onNativePaths(listener: (paths: readonly string[]) => void | Promise<void>): void;
  readonly dialog: ShellDialog;
  /** Opens an address in the system's own program for it. */
  openUrl(url: string): Promise<void>;
  /** Answers "" or what went wrong. */
  openFolder(path: string): Promise<string>;
  copyText(text: string): Promise<void>;
  readonly theme: ShellTheme;
  readonly keychain: Keychain;
  notify(title: string, body: string): void;
  setBadge(count: number): void;
  /** Starts a worker process from a script beside the main script. It ends with this process. */
  fork(script: string, env?: Readonly<Record<string, string>>): Worker;
  /** Empties what the browser keeps of the pages. */
  clearBrowserData(): Promise<void>;
}

export type HandlerWrap = (
  channel: string,
  handler: (sender: ShellWindow, ...args: never[]) => unknown,
) => (sender: ShellWindow, ...args: never[]) => unknown;

export type AppEvent = 'before-quit' | 'quit' | 'window-all-closed' | 'activate';

export interface ShellApp {
  readonly version: string;
  /** True when a user started the application, false in development and in tests. */
  readonly isPackaged: boolean;
  locale(): string;
  path(name: FolderName): string;
  setUserData(folder: string): void;
  /** Ends Quorvan when all "before-quit" listeners are done, or after three seconds. Closing the window does the same. */
  quit(): void;
  exit(code: number): void;
  /** Starts Quorvan anew once this process has ended. */
  relaunch(): void;
  on(event: AppEvent, listener: (code?: number) => unknown): void;
}

export interface WindowOptions {
  readonly title: string;
  readonly width: number;
  readonly height: number;
  readonly url: string;
  /** A CSS colour for the time before the first page: `light-dark(white, black)` follows the theme. */
  readonly background?: string;
}

export type WindowEvent = 'focus' | 'ready' | 'crashed' | 'closed' | 'message';

export interface ShellWindow extends Sender {
  /** The version of the browser that shows the window. */
  browserVersion(): Promise<string>;
  focus(): void;
  /**
   * True once for each click that the user has just made. No page can make one: ask for it right before something leaves
   * this computer.
   */
  takeClick(): boolean;
  /**
   * "message" tells what the page wrote to its console, and what it failed at. "closed" comes with "killed" when the
   * window was ended from outside and could not be opened again.
   */
  on(event: WindowEvent, listener: (message?: string) => void): void;
}

export interface PageRequest {
  readonly url: string;
  readonly method: string;
  readonly headers: Headers;
  /** True for a page, false for what a page loads. */
  readonly mainDocument: boolean;
  readonly body?: Uint8Array;
}

export interface ShellDialog {
  /** The paths that the user picked, or null. */
  open(options: {
    filters?: readonly FileFilter[];
    multiple?: boolean;
    directory?: boolean;
  }): Promise<readonly string[] | null>;
  /** The path that the user chose for a file, or null. */
  save(options: { defaultPath?: string; filters?: readonly FileFilter[] }): Promise<string | null>;
  /** Shows why Quorvan can't start, and waits until the user has read it. */
  fatal(text: string): Promise<void>;
}

export interface ShellTheme {
  source: Theme;
  isDark(): boolean;
  onChange(listener: (dark: boolean) => void): void;
}

/** Protects short texts with a key that the system keeps. All calls throw when it can't be reached, except `available`. */
export interface Keychain {
  available(): boolean;
  encrypt(text: string): Buffer;
  decrypt(bytes: Buffer): string;
}

/** Another process of Quorvan, spoken to in plain records. */
export interface Worker {
  post(message: unknown): void;
  kill(): void;
  on(event: 'message', listener: (message: unknown) => void): void;
  on(event: 'exit', listener: (code: number | null) => void): void;
}
