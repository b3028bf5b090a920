/*
 * Keeps a cover over the window while one page gives way to another. `show` starts the clock,
 * `hide` says that the page is there, and a page that still loads data delays the end with `hold`.
 * The end is reached through `#finish`, which waits out the minimum time, while a safety timer
 * runs alongside in case `hide` or a release does not come. The provider shares one `PageChange`
 * through context and draws the cover from its `visible`.
 */
import clsx from 'clsx';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Model, useModel } from '../../model';
import { BrandLogo } from '../parts/brand-logo';

const minimumTime = 300;
const safetyTime = 5000;
/**
 * Compared only when a safety check runs, every 5 seconds: at 55 seconds a hold still defers the
 * end, at 60 it no longer does.
 */
const longestHold = 60_000;
const slow = 2000;

type Timer = ReturnType<typeof setTimeout>;

/**
 * Covers the window between two pages: for a short moment at least, until the new page is drawn and nobody holds the
 * cover any more, and never for ever.
 */
export class PageChange extends Model<{ readonly visible: boolean }> {
  readonly #path: () => string;
  #previousPath: string;
  #holds = 0;
  /**
   * Set when `hide` came while somebody held the cover; the last release then does the hiding.
   */
  #hidePending = false;
  /**
   * Null while no change is under way, which makes `#finish` do nothing.
   */
  #startedAt: number | null = null;
  #hideTimer: Timer | undefined;
  #safetyTimer: Timer | undefined;

  constructor(path: () => string) {
    super({ visible: false });
    this.#path = path;
    this.#previousPath = path();
  }

  /**
   * Holds are not reset here: one that was taken earlier still counts for the new change.
   */
  readonly show = (): void => {
    // A hide timer left from the change before would otherwise lift the cover too early for this
    // one.
    this.stop();
    this.#hidePending = false;
    this.#startedAt = Date.now();
    console.info(`[perf:nav] Navigation started: ${this.#previousPath} → ${this.#path()} at ${this.#startedAt}`);
    this.#previousPath = this.#path();
    this.update({ visible: true });
    this.#armSafetyCheck(this.#startedAt);
  };

  readonly hide = (): void => {
    if (this.#holds > 0) this.#hidePending = true;
    else this.#finish();
  };

  /** Keeps the cover until the returned function is called. */
  readonly hold = (): (() => void) => {
    this.#holds++;
    console.info(`[perf:nav] hold +1 → ${this.#holds}`);
    let released = false;
    return () => {
      // A second call must not give back a hold that belongs to somebody else.
      if (released) return;
      released = true;
      // The safety check may have set the count to 0 already; a late release must not take it
      // below that.
      this.#holds = Math.max(0, this.#holds - 1);
      console.info(`[perf:nav] release → ${this.#holds} (pendingHide=${this.#hidePending})`);
      // Without a pending hide the page has not reported yet, and its own `hide` will end the
      // change.
      if (this.#holds > 0 || !this.#hidePending) return;
      this.#hidePending = false;
      this.#finish();
    };
  };

  /**
   * Only clears the timers; `visible` stays as it is.
   */
  readonly stop = (): void => {
    clearTimeout(this.#hideTimer);
    clearTimeout(this.#safetyTimer);
  };

  #finish(): void {
    const startedAt = this.#startedAt;
    if (startedAt === null) return;
    clearTimeout(this.#hideTimer);
    const end = () => {
      const duration = Date.now() - startedAt;
      console.info(`[perf:nav] Navigation complete: ${duration}ms to ${this.#path()}`);
      if (duration > slow) console.warn(`[perf:nav] Slow navigation: ${duration}ms to ${this.#path()}`);
      clearTimeout(this.#safetyTimer);
      this.#startedAt = null;
      this.update({ visible: false });
    };
    // A page ready after 50 ms waits another 250; one that took 2500 ms waits 0, but still ends in
    // a timer, not at once.
    this.#hideTimer = setTimeout(end, Math.max(0, startedAt + minimumTime - Date.now()));
  }

  #armSafetyCheck(startedAt: number): void {
    this.#safetyTimer = setTimeout(() => {
      const elapsed = Date.now() - startedAt;
      if (this.#holds > 0 && elapsed < longestHold) {
        console.info(`[perf:nav] Safety check — ${this.#holds} hold(s) still active after ${elapsed}ms, deferring`);
        this.#armSafetyCheck(startedAt);
        return;
      }
      console.warn(`[perf:nav] Safety timeout — force-hiding overlay after ${elapsed}ms`);
      this.#holds = 0;
      this.#hidePending = false;
      this.#finish();
    }, safetyTime);
  }
}

const NavigationOverlayContext = createContext<PageChange | null>(null);

export function NavigationOverlayProvider({ children }: { readonly children: ReactNode }) {
  // The route stands in the hash: `#/project/7f3c/ocr?readonly=true` gives `/project/7f3c/ocr`,
  // and no hash gives `/`.
  const [change] = useState(() => new PageChange(() => window.location.hash.slice(1).split('?')[0] || '/'));
  useEffect(() => change.stop, [change]);
  const { visible } = useModel(change);
  return (
    <NavigationOverlayContext value={change}>
      {children}
      <NavigationOverlay visible={visible} />
    </NavigationOverlayContext>
  );
}

/** A page that loads data before it can draw takes a hold: `const release = hold()`, and releases it when it is ready. */
export function useNavigationOverlay(): PageChange {
  const overlay = useContext(NavigationOverlayContext);
  if (!overlay) throw new Error('useNavigationOverlay must be used within NavigationOverlayProvider');
  return overlay;
}

/**
 * Stays mounted while invisible, so that the opacity can fade both ways; only the running bar
 * comes and goes.
 */
function NavigationOverlay({ visible }: { readonly visible: boolean }) {
  const { t } = useTranslation();
  return (
    <div
      role="status"
      aria-live="polite"
      aria-label={t('nav.loading')}
      aria-hidden={!visible}
      className={clsx(
        'fixed inset-0 z-60 grid place-content-center justify-items-center gap-4 bg-paper/80 backdrop-blur-[2px] transition-[opacity,visibility] duration-150',
        !visible && 'pointer-events-none invisible opacity-0',
      )}
    >
      <BrandLogo size={24} />
      {visible && (
        <div className="bar bar-running w-28">
          <div />
        </div>
      )}
    </div>
  );
}
