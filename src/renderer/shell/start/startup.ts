/*
 * Decides what the window shows while the app starts. The screen is never stored but worked out
 * from the state, which the steps below fill in as the main process answers. A health check comes
 * first: damage holds the walk at recovery until a restore or a fresh start succeeds. After that
 * the splash time and the onboarding check run side by side, and the consent question follows once
 * onboarding is done.
 */
import type { DatabaseHealth } from '../../../shared/app';
import type { Bridge } from '../../../shared/channels';
import { Model } from '../../model';

interface StartupState {
  /** Set while the database can't be opened. */
  readonly damage: DatabaseHealth | null;
  readonly splashPending: boolean;
  /** Null until it is known. */
  readonly onboarded: boolean | null;
  readonly consentDialogOpen: boolean;
}

const minimumSplashMs = 1200;

/** Walks the window from its first moment to its pages; it never goes back. */
export class Startup extends Model<StartupState> {
  readonly #bridge: Pick<Bridge, 'db' | 'user' | 'analytics'>;
  /**
   * Set before the first request goes out, so a second start can't begin another walk.
   */
  #started = false;

  constructor(bridge: Pick<Bridge, 'db' | 'user' | 'analytics'>) {
    super({ damage: null, splashPending: true, onboarded: null, consentDialogOpen: false });
    this.#bridge = bridge;
  }

  start(): void {
    if (this.#started) return;
    this.#started = true;
    void this.#checkHealth();
  }

  /**
   * The order of the checks matters: damage wins over everything, and the splash stays until its
   * time is up and the onboarding answer is in. If that answer comes after 50 ms, the splash still
   * lasts its 1200 ms.
   */
  get screen(): 'splash' | 'recovery' | 'onboarding' | 'pages' {
    const { damage, splashPending, onboarded } = this.state;
    if (damage) return 'recovery';
    if (splashPending || onboarded === null) return 'splash';
    return onboarded ? 'pages' : 'onboarding';
  }

  /** Puts the backup on show in the database's place. Rejects when that fails, and shows the next older one. */
  readonly restoreBackup = async (): Promise<void> => {
    const { damage } = this.state;
    const backup = damage?.latestBackup;
    if (!backup) return;
    if (!(await this.#bridge.db.restoreFromBackup(backup.name))) {
      const backups = await this.#bridge.db.listBackups();
      // Takes the entry after the failed one, which is the next older if the list runs from new to
      // old. Past the end this is undefined, and hasBackups turns false.
      const latestBackup = backups[backups.findIndex(({ name }) => name === backup.name) + 1];
      // Updated before the throw, so whoever catches the error already finds the next backup in
      // the state.
      this.update({ damage: { ...damage, latestBackup, hasBackups: latestBackup !== undefined } });
      throw new Error('Restore operation failed');
    }
    await this.startOver();
  };

  /** Opens the database, a new one where the old one is damaged. Rejects when that fails. */
  readonly startOver = async (): Promise<void> => {
    await this.#bridge.db.initializeAfterRecovery();
    this.#continue();
  };

  readonly finishOnboarding = (): void => {
    this.update({ onboarded: true });
    void this.#askForConsent();
  };

  readonly closeConsentDialog = (): void => this.update({ consentDialogOpen: false });

  async #checkHealth(): Promise<void> {
    try {
      const healthStatus = await this.#bridge.db.getInitialHealthStatus();
      console.info('[App] Initial health status:', healthStatus);
      const { healthy, exists, hasBackups, isRecovered } = healthStatus;
      // A missing file without backups is no damage, as there is nothing to recover: the start
      // goes on.
      if (!healthy && (exists || hasBackups) && !isRecovered) {
        this.update({ damage: healthStatus });
        return;
      }
    } catch (error) {
      // A failed check doesn't hold up the start; it goes on as if the database were healthy.
      console.error('[App] Failed to check database health:', error);
    }
    this.#continue();
  }

  #continue(): void {
    this.update({ damage: null });
    void this.#showSplash();
    void this.#checkOnboarding();
  }

  async #showSplash(): Promise<void> {
    // The clock starts before the request, so the two overlap: an answer after 300 ms ends the
    // splash at 1200 ms, one after 2000 ms at 2000.
    const splashEnds = new Promise((resolve) => setTimeout(resolve, minimumSplashMs));
    try {
      const migration = await this.#bridge.db.getLastMigrationInfo();
      if (migration?.performed) {
        console.info(`[App] Database moved from version ${migration.fromVersion} to ${migration.toVersion}`);
      }
    } catch (error) {
      console.error('[App] Failed to check migration status:', error);
    }
    await splashEnds;
    this.update({ splashPending: false });
  }

  async #checkOnboarding(): Promise<void> {
    try {
      if (!(await this.#bridge.user.isOnboarded())) {
        this.update({ onboarded: false });
        return;
      }
    } catch (error) {
      console.error('[App] Failed to check onboarding status:', error);
    }
    // Also reached when the check failed, so an error counts as onboarded.
    this.finishOnboarding();
  }

  async #askForConsent(): Promise<void> {
    try {
      const consent = await this.#bridge.analytics.getConsent();
      // Null means never answered; a stored no is false and doesn't open the dialog.
      if (consent === null) this.update({ consentDialogOpen: true });
    } catch (error) {
      console.error('[App] Failed to get analytics consent:', error);
    }
  }
}
