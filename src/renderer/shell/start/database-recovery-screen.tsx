/*
 * Shows why the database can't be opened and offers to restore the latest backup, if there is one,
 * or to start with an empty slate. Both buttons go through `run`, which blocks them while the work
 * lasts and shows the reason if it fails. The work itself is done by the callbacks handed in, and
 * the owner of the screen decides what is shown after it succeeds. `InstallId` loads and draws
 * itself separately, so a failure there doesn't affect the two ways on.
 */
import { Check, Copy, DatabaseBackup, LoaderCircle, TriangleAlert } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { DatabaseHealth } from '../../../shared/app';
import { failureMessage } from '../language/failure-message';
import { writeDate } from '../language/format';
import { BrandLogo } from '../parts/brand-logo';
import { Button } from '../parts/button';
import { Callout } from '../parts/callout';
import { IconButton } from '../parts/icon-button';
import { LogoTile, StartScreen } from './start-screen';

interface DatabaseRecoveryScreenProps {
  readonly damage: DatabaseHealth;
  /** Resolves when the backup is in place and the database open. */
  readonly onRestore: () => Promise<void>;
  /** Resolves when a database is open. */
  readonly onStartFresh: () => Promise<void>;
}

/** "812 B", "4.0 KB", "4.4 MB" */
export function formatBackupSize(bytes: number): string {
  // Whole bytes need no decimals. From 1024 on the size has one: 1536 gives "1.5 KB" and 1,572,864
  // gives "1.5 MB", the largest unit used.
  if (bytes < 1024) return `${bytes} B`;
  return bytes < 1024 ** 2 ? `${(bytes / 1024).toFixed(1)} KB` : `${(bytes / 1024 ** 2).toFixed(1)} MB`;
}

const formatBackupDate = (date: Date, language: string): string =>
  writeDate(date, language, {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });

/** Shown when the projects can't be opened: what is wrong, and the two ways on. */
export function DatabaseRecoveryScreen({ damage, onRestore, onStartFresh }: DatabaseRecoveryScreenProps) {
  const { t, i18n } = useTranslation();
  // Which action is under way, or null. Any value disables both buttons, so a restore and a fresh
  // start can't overlap.
  const [running, setRunning] = useState<'restore' | 'startOver' | null>(null);
  const [failure, setFailure] = useState<string | null>(null);
  // Undefined when there is nothing to restore, which hides both the backup card and the restore
  // button and leaves starting over as the only way.
  const backup = damage.hasBackups ? damage.latestBackup : undefined;

  // On success `running` is deliberately not reset here: the buttons stay disabled for as long as
  // this screen is still drawn, so the action can't be started twice.
  const run = async (action: 'restore' | 'startOver') => {
    setRunning(action);
    // Takes away the message of an earlier attempt before the new one begins.
    setFailure(null);
    try {
      // The await has to be inside the `try`; a promise merely returned would reject past the
      // `catch`.
      await (action === 'restore' ? onRestore() : onStartFresh());
    } catch (error) {
      const reason = failureMessage(error, 'recovery.restoreFailedHint');
      // A failed restore is named as such before the reason, while a failed fresh start shows the
      // reason alone.
      setFailure(action === 'restore' ? `${t('recovery.restoreFailed')}: ${reason}` : reason);
      // Frees the buttons, so the user can try again or take the other way.
      setRunning(null);
    }
  };

  return (
    <StartScreen look="recovery" className="grid place-items-center px-6 py-12">
      <div className="flex w-105 max-w-full flex-col items-center text-center">
        <LogoTile>
          <BrandLogo size={44} />
          <span className="absolute -right-2 -bottom-2 grid size-8 place-items-center rounded-full bg-warn-soft text-warn">
            <TriangleAlert aria-hidden className="size-4" />
          </span>
        </LogoTile>
        <h1 className="mt-6 text-2xl font-semibold tracking-tight">{t('recovery.title')}</h1>
        <p className="mt-2 text-ink-2">{failureMessage(damage.error, 'recovery.unknownError')}</p>

        {backup && (
          <div className="card mt-8 flex w-full items-center gap-4 p-4 text-left">
            <DatabaseBackup aria-hidden className="size-6 flex-none text-ink-3" strokeWidth={1.6} />
            <div>
              <h2 className="font-semibold">{t('recovery.backupAvailable')}</h2>
              <p className="text-sm text-ink-2">{formatBackupDate(backup.date, i18n.language)}</p>
              <p className="text-sm text-ink-2">{formatBackupSize(backup.size)}</p>
            </div>
          </div>
        )}
        {failure && (
          <Callout look="bad" className="mt-3 w-full text-left">
            {failure}
          </Callout>
        )}

        <div className="mt-6 flex w-full flex-col gap-2">
          {backup && (
            <Button size="lg" disabled={running !== null} onClick={() => run('restore')}>
              {running === 'restore' && <LoaderCircle aria-hidden className="animate-spin" />}
              {t(running === 'restore' ? 'recovery.restoring' : 'recovery.restoreFromBackup')}
            </Button>
          )}
          <Button size="lg" variant="outline" disabled={running !== null} onClick={() => run('startOver')}>
            {t('recovery.startFresh')}
          </Button>
        </div>
        <p className="mt-3 text-xs text-ink-2">{t('recovery.startFreshWarning')}</p>
        <InstallId />
      </div>
    </StartScreen>
  );
}

/** The installation's id, for a message to the people who can help. */
function InstallId() {
  const { t } = useTranslation();
  // Null until the id has arrived, and for good if the request fails; nothing is drawn in either
  // case.
  const [id, setId] = useState<string | null>(null);
  const [copied, setCopied] = useState(false);
  // The empty rejection handler keeps a failed request from being reported as an unhandled
  // rejection. The id is only an extra on this screen.
  useEffect(() => {
    window.quorvan.app.getInstallId().then(setId, () => {});
  }, []);
  // Stands after the hooks, which must run on every drawing.
  if (!id) return null;
  // Called only once the clipboard has accepted the text. It swaps the icon for a tick for 1.5
  // seconds; a refused write leaves the icon as it was.
  const showCopied = () => {
    setCopied(true);
    setTimeout(() => setCopied(false), 1500);
  };
  return (
    <p className="mt-10 flex items-center gap-1 text-xs text-ink-3">
      {t('recovery.installIdLabel')}: <span className="font-mono select-all">{id}</span>
      <IconButton
        icon={copied ? Check : Copy}
        label={t('recovery.copyInstallId')}
        className={copied ? 'size-7 text-good' : 'size-7'}
        onClick={() => navigator.clipboard.writeText(id).then(showCopied, () => {})}
      />
    </p>
  );
}
