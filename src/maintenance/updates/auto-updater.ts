/*
 * Takes an update from the feed to the replaced file. A check fetches the offer and hands a newer
 * one to the gate, which is given the functions that authorize, download and verify it. The window
 * hears of progress and failures through events. Both installing and quitting ask the gate before
 * the application's file is touched.
 */
import type { Shell } from '../../desktop/shell';
import type { UpdateCheckResult } from '../../shared/app';
import type { ObservabilitySinkRegistry } from '../observability';
import { AppImage, findAppImage } from './app-image';
import { untrustedUpdate, updateErrorReporter } from './update-errors';
import {
  authorizeOfferedUpdate,
  fetchFromFeed,
  fetchOffer,
  hasUpdateFeed,
  readUpdateFeedBase,
  verifyDownloadedFile,
} from './update-feed';
import { VerifiedUpdateGate } from './verified-update-gate';

const waitAfterStart = 10_000;

export interface AutoUpdater {
  check(): Promise<UpdateCheckResult>;
  /** Ends Quorvan and starts the new version. */
  install(): void;
  /** Whether a new version is looked for after the start. */
  toggle(isEnabled: boolean): void;
}

/** For a copy that nobody can replace as a whole, or that knows no feed. */
const neverUpdates: AutoUpdater = {
  check: async () => ({ updateAvailable: false, error: 'no-feed', errorKind: 'no-feed' }),
  install: () => {},
  toggle: () => {},
};

interface AutoUpdaterOptions {
  readonly shell: Shell;
  readonly observability: Pick<ObservabilitySinkRegistry, 'recordError'>;
  readonly fetch?: typeof globalThis.fetch;
}

/** Looks for a new version soon after the start, downloads it, and puts it in the old one's place when Quorvan ends. */
export function setUpAutoUpdater({ shell, observability, fetch = globalThis.fetch }: AutoUpdaterOptions): AutoUpdater {
  const resources = shell.app.path('resources');
  const file = findAppImage(resources);
  if (!file || !hasUpdateFeed(resources)) return neverUpdates;

  // One reporter serves all three operations, so an error that comes by twice is recorded once.
  const reportUpdateError = updateErrorReporter(observability);
  const appImage = new AppImage(file);
  const gate = new VerifiedUpdateGate({
    authorize: (offer) => authorizeOfferedUpdate(offer, { resources, fetch }),
    download: async (artifact) =>
      appImage.receive(await fetchFromFeed(readUpdateFeedBase(resources) + artifact.name, fetch), artifact),
    verifyFile: verifyDownloadedFile,
    available: ({ version, releaseDate }) => shell.send('update:available', { version, releaseDate }),
    downloaded: ({ version }) => shell.send('update:downloaded', { version }),
    error: (error) => shell.send('update:error', { kind: reportUpdateError(error, 'download') }),
  });
  let isEnabled = true;
  let startsAnew = false;

  async function findUpdate(): Promise<string | null> {
    const offer = await fetchOffer(readUpdateFeedBase(resources), fetch);
    const { default: gt } = await import('semver/functions/gt.js');
    // An equal or older version counts as no update. The comparison goes by number, so 1.10.0 is
    // newer than 1.9.0.
    if (!gt(offer.version, shell.app.version)) return null;
    await gate.handleAvailable(offer);
    // That handleAvailable returned is not taken as proof: the version is answered only when the
    // gate vouches for it.
    if (!gate.authenticates(offer.version)) throw untrustedUpdate('Update verification did not complete.');
    return offer.version;
  }

  async function check(): Promise<UpdateCheckResult> {
    try {
      const version = await findUpdate();
      return { updateAvailable: version !== null, version };
    } catch (error) {
      // A failed search ends as an event and a result, not as a rejection, which lets the timer
      // below ignore the promise.
      const kind = reportUpdateError(error, 'check');
      shell.send('update:error', { kind });
      return { updateAvailable: false, error: kind, errorKind: kind };
    }
  }

  /** Answers whether the new version is in its place. */
  function replace(): boolean {
    try {
      if (!gate.canInstall) throw untrustedUpdate('There is no verified update to install.');
      appImage.replace();
      return true;
    } catch (error) {
      reportUpdateError(error, 'install');
      return false;
    }
  }

  shell.app.on('quit', (code) => {
    // After an exit code other than 0 the old file stays. If install() has already replaced it,
    // AppImage does nothing the second time. The start comes last, so that the new file is the one
    // that runs.
    if (code === 0 && gate.canInstall) replace();
    if (startsAnew) appImage.start();
  });
  // The flag is read when the timer fires, so switching off within the first ten seconds still
  // prevents the check. The timer doesn't keep the process alive.
  setTimeout(() => isEnabled && check(), waitAfterStart).unref();

  return {
    check,
    install: () => {
      if (!replace()) return;
      // Set only once the new file is in place, and before quitting, since the quit listener reads
      // it.
      startsAnew = true;
      shell.app.quit();
    },
    toggle: (enabled) => void (isEnabled = enabled),
  };
}
