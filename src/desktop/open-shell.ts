/*
 * Ties one browser window, the request handlers and the app's life cycle together into the Shell
 * object that it returns. The window, the page server and the listener for paths sit in local
 * variables that start out empty or with a stand-by answer. The closures read them at call time,
 * so they can be filled in after the services have been handed out. The instance lock comes before
 * the return, so a second start in the same data folder ends before it could open a window.
 */
import type { BrowserWindow, WindowServices } from './browser-window';
import { shellDialogs } from './dialogs';
import { forkWorker } from './fork-worker';
import { giveUpFolder } from './give-up';
import { takeInstanceLock } from './instance-lock';
import { systemKeychain } from './keychain';
import { openFolder, openUrl } from './open-outside';
import { openWindow } from './open-window';
import { requestHandlers } from './request-handlers';
import type { Shell } from './shell';
import { shellApp } from './shell-app';
import { shellTheme } from './theme';

/** The real desktop, with an installed browser as the window. There is one in a data folder. */
export async function openShell(): Promise<Shell> {
  // Set once a window has opened and cleared when it closes. Most calls below do nothing while it
  // is unset.
  let window: BrowserWindow | undefined;
  let serve: WindowServices['serve'] = async () => new Response(null, { status: 404 });
  let grantPaths: WindowServices['grantPaths'] = () => {};
  const sendListeners = new Map<string, (payload: never) => void>();
  const handlers = requestHandlers();
  let letNextStart: (() => void) | undefined;
  const app = shellApp(() => {
    letNextStart?.();
    return window?.close();
  });
  // The callback reads the very constant being assigned here, so it can run only after shellTheme
  // has returned.
  const theme = shellTheme(() => void window?.applyTheme(theme.source).catch(() => {}));
  const services: WindowServices = {
    // Looks the handler up at each request. Passing the variable itself would keep the 404 answer
    // for good, even after a handler has been set.
    serve: (request) => serve(request),
    answer: handlers.answer,
    receive: (channel, payload) => sendListeners.get(channel)?.(payload as never),
    grantPaths: (paths) => grantPaths(paths),
    systemIsDark: theme.systemIsDark,
  };

  const userData = app.path('userData');
  letNextStart = await takeInstanceLock(userData, () => {
    window?.focus();
    void app.emit('activate');
  }).catch((error) => giveUpFolder(userData, error));
  if (!letNextStart) {
    console.log('Quorvan is open already. Its window has come to the front.');
    process.exit(0);
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, app.quit);

  return {
    app,
    openWindow: async (options) => {
      const opened = await openWindow(options, app, theme, services);
      window = opened;
      opened.on('closed', (how) => {
        // Cleared before the event goes out, so listeners that run during the shutdown find no
        // window to call.
        window = undefined;
        if (how === 'killed') app.hasFailed();
        void app.emit('window-all-closed').then(app.quit);
      });
      return opened;
    },
    send: (channel, payload) => window?.send(channel, payload),
    serve: (handler) => void (serve = handler),
    handle: handlers.handle,
    startAnswering: handlers.startAnswering,
    wrapHandlers: handlers.wrapHandlers,
    // A channel has one listener: a second one replaces the first. A message on a channel without
    // a listener is dropped.
    onSend: (channel, listener) => void sendListeners.set(channel, listener as never),
    onNativePaths: (listener) => void (grantPaths = listener),
    dialog: {
      ...shellDialogs(
        () => window,
        () => [app.path('documents'), app.path('home')],
      ),
      fatal: async (text) => {
        console.error(text);
        app.hasFailed();
        await window?.showFatal(text);
      },
    },
    openUrl,
    openFolder,
    copyText: async (text) => {
      // Throws where notify and setBadge stay silent, so the caller learns that nothing was
      // copied.
      if (!window) throw new Error('Text can be copied only while the window is open');
      await window.copyText(text);
    },
    theme,
    keychain: systemKeychain(),
    notify: (title, body) => void window?.relay.call('notify', title, body).catch(() => {}),
    setBadge: (count) => void window?.relay.call('showBadge', count).catch(() => {}),
    fork: forkWorker,
    clearBrowserData: async () => window?.clearStorage(),
  };
}
