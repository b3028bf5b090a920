/*
 * Checks for a browser and a screen, then builds the window around a launch function and waits for
 * it to open. The launch function is handed over instead of being called here, so each run of it
 * prepares the profile again and takes the theme of that moment. What goes wrong ends in a message
 * for the user, unless the app is already quitting.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { BrowserWindow, type WindowServices } from './browser-window';
import { giveUp, giveUpFolder } from './give-up';
import { launchBrowser } from './launch-browser';
import { prepareProfile } from './profile';
import type { WindowOptions } from './shell';
import type { RunningApp } from './shell-app';
import { startPage } from './start-page';
import type { RunningTheme } from './theme';

const { env, platform } = process;

/** Opens the window, or says in a sentence why this computer can't show it, and ends. */
export async function openWindow(
  { title, width, height, url, background = 'Canvas' }: WindowOptions,
  app: RunningApp,
  theme: RunningTheme,
  services: WindowServices,
): Promise<BrowserWindow> {
  const browser = env.QUORVAN_BROWSER;
  const headless = env.QUORVAN_HEADLESS === '1';
  if (!browser || !existsSync(browser)) {
    giveUp('Quorvan needs a browser for its window: install Chromium, Chrome or Edge, then start again.');
  }
  // Either display variable is enough, and a headless run needs neither.
  if (platform === 'linux' && !headless && !env.DISPLAY && !env.WAYLAND_DISPLAY) {
    giveUp('Quorvan needs a screen: start it from a desktop session.');
  }
  const profile = join(app.path('userData'), 'window');
  const crashDumps = app.path('crashDumps');
  const { protocol, host } = new URL(url);
  const launch = () => {
    try {
      prepareProfile(profile, crashDumps);
    } catch (error) {
      // Caught here so that a folder that can't be prepared is reported as such, not as a browser
      // that fails to start.
      giveUpFolder(profile, error);
    }
    return launchBrowser({
      browser,
      profile,
      crashDumps,
      headless,
      width,
      height,
      firstPage: startPage(title, background, theme.source),
      developmentServer: protocol === 'http:' ? host : '',
    });
  };
  try {
    const window = new BrowserWindow(launch, url, theme.source, services);
    await window.open();
    return window;
  } catch (error) {
    if (app.isEnding()) return new Promise(() => {}); // Quorvan is quitting, and so is whoever waits for the window
    const { message } = error as Error;
    return giveUp(
      `${browser} can't show Quorvan's window: ${message}. Start it by hand to see why, or install another.`,
    );
  }
}
