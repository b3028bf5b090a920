import { randomUUID } from 'node:crypto';
import { classifyErrorType, errorMessageOf } from '../shared/logging/errors';
import { sanitizeLogTextStrict } from '../shared/logging/sanitize';
import type { Analytics, SettingsStore } from '../shared/services';
import { type CrashReports, initCrashReports } from './crash-reports';
import { initAnalytics, sanitizeAnalyticsEvent, type UsageEvents } from './usage-events';

const consentKey = 'analytics.consent';
const consentTimeKey = 'analytics.consentAt';
const installIdKey = 'analytics.installId';

/** Where reports go. A build that names no key and no address sends none. */
export interface AnalyticsTargets {
  readonly analyticsKey: string;
  readonly analyticsHost: string;
  readonly crashReportDsn: string;
}

interface AnalyticsOptions extends AnalyticsTargets {
  readonly version: string;
  readonly isPackaged: boolean;
}

/** Knows whether the user allows usage events and crash reports, and sends them only then. Sending never throws. */
export class AnalyticsService implements Analytics {
  readonly #store: SettingsStore;
  readonly #options: AnalyticsOptions;
  #consent: boolean;
  #installId?: string;
  #usageEvents?: Promise<UsageEvents | undefined>;
  #crashReports?: Promise<CrashReports | undefined>;

  constructor(store: SettingsStore, options: AnalyticsOptions) {
    this.#store = store;
    this.#options = options;
    this.#consent = store.get(consentKey) === true;
  }

  initializeIfConsented(): void {
    if (this.#consent) this.#startUsageEvents();
  }

  /** Null until the user has decided. */
  getConsent(): boolean | null {
    const stored = this.#store.get(consentKey);
    return stored === undefined || stored === null ? null : stored === true;
  }

  /** Throws when the decision can't be stored; a consent then counts as not given. */
  setConsent(consent: boolean): void {
    if (!consent) this.#stop();
    this.#store.set(consentKey, consent);
    this.#store.set(consentTimeKey, new Date().toISOString());
    this.#consent = consent;
    if (consent) this.#startUsageEvents();
  }

  trackEvent(name: string, properties?: Readonly<Record<string, unknown>>): void {
    if (!this.#consent) return;
    const event = sanitizeAnalyticsEvent(name, properties);
    if (event) this.#withConsent(this.#usageEvents, (client) => client.send(event));
  }

  captureError(error: unknown, context: Readonly<Record<string, unknown>> = {}): void {
    if (!this.#consent) return;
    const tags = Object.entries(context).map(([name, value]) => [name, sanitizeLogTextStrict(value).slice(0, 200)]);
    this.#startCrashReports();
    this.#withConsent(this.#crashReports, (client) => client.capture(error, Object.fromEntries(tags)));
  }

  /**
   * Reports from now on every error that nobody caught. For a process without observability, whose own hooks report
   * them as well.
   */
  installProcessHooks(): void {
    const report = (source: string, stage: string) =>
      process.on(source, (error: unknown) => {
        this.trackEvent('error_occurred', { stage, error_type: classifyErrorType(error) });
        this.captureError(error, { source });
      });
    report('uncaughtException', 'uncaught');
    report('unhandledRejection', 'unhandled_rejection');
  }

  /** Waits at most two seconds for reports that are on their way. */
  async flush(): Promise<void> {
    if (this.#consent) await this.#crashReports?.then((client) => client?.flush()).catch(() => {});
  }

  /** A random name for this installation, the same at every start. */
  getInstallId(): string {
    const stored = this.#store.get(installIdKey);
    if (typeof stored === 'string' && stored !== '') return stored;
    if (this.#installId) return this.#installId;
    this.#installId = randomUUID();
    try {
      this.#store.set(installIdKey, this.#installId);
    } catch {
      // It will be another one at the next start.
    }
    return this.#installId;
  }

  #startUsageEvents(): void {
    const { analyticsKey, analyticsHost } = this.#options;
    if (analyticsKey) this.#usageEvents ??= orWarn(initAnalytics(analyticsKey, analyticsHost, this.getInstallId()));
  }

  /** The client takes long to load, and most runs need none: it comes with the first error. */
  #startCrashReports(): void {
    const { crashReportDsn: dsn, version, isPackaged } = this.#options;
    const hasConsent = () => this.#consent;
    if (dsn) {
      this.#crashReports ??= orWarn(
        initCrashReports({ dsn, version, isPackaged, installId: this.getInstallId(), hasConsent }),
      );
    }
  }

  #stop(): void {
    this.#consent = false;
    void this.#crashReports?.then((client) => client?.stop()).catch(() => {});
    this.#crashReports = undefined;
  }

  /** The consent may end while a client is still loading. */
  #withConsent<Client>(client: Promise<Client | undefined> | undefined, use: (client: Client) => void): void {
    void client?.then((ready) => ready && this.#consent && use(ready)).catch(() => {});
  }
}

const orWarn = <T>(client: Promise<T>): Promise<T | undefined> =>
  client.catch((error) => void console.warn('[Analytics] A client did not start:', errorMessageOf(error)));
