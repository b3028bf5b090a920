/*
 * Guides a full reset from the first button to the final report, with one Reset object holding the
 * current phase and each phase picking what is shown. Pressing the button calls ask, and
 * 'confirming' swaps the button row for a question that needs a typed word. Its confirm button
 * calls run, 'running' lays a cover over the window, and 'reported' opens a dialog with the report
 * and a way to restart. The components keep no copy of the phase, so a new phase needs its own
 * branch here.
 */
import { LoaderCircle, TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { createPortal } from 'react-dom';
import { useTranslation } from 'react-i18next';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { useFocusTrap } from '../shell/parts/use-focus-trap';
import { Reset } from './reset';
import { ResetReportDialog } from './reset-report-dialog';

/**
 * Each entry is the last part of a translation key, 'images' giving
 * settings.dangerZone.removes.images. The lists only tell the user what happens and steer no
 * deletion, so they must be kept in step with what the reset really removes.
 */
const removed = ['content', 'images', 'imports', 'backups', 'settings', 'logs'] as const;
const kept = ['models', 'exports', 'temp', 'homeLogs'] as const;

/** Removes all that Quorvan keeps of the user, after a word that nobody types by accident. */
export function DangerZone({ stopWriting }: { readonly stopWriting: () => void }) {
  const { t } = useTranslation();
  // The initializer runs on the first render only, so one Reset lasts as long as the section is
  // mounted. Building it on each render would lose the phase. It also means that a different
  // stopWriting passed later has no effect.
  const [reset] = useState(() => new Reset(window.quorvan, stopWriting));
  const { phase, report } = useModel(reset);

  return (
    <section className="py-5">
      <h3 className="flex items-center gap-2 font-semibold text-bad">
        <TriangleAlert aria-hidden className="size-4" />
        {t('settings.dangerZone.title')}
      </h3>
      <p className="mt-0.5 text-sm text-ink-2">{t('settings.dangerZone.description')}</p>
      {phase === 'confirming' ? (
        <ResetQuestion onConfirm={reset.run} onCancel={reset.cancel} />
      ) : (
        <div className="mt-4 flex flex-wrap items-center justify-between gap-x-8 gap-y-3">
          <p className="min-w-52 flex-1 text-sm text-ink-2">{t('settings.dangerZone.resetDesc')}</p>
          <Button variant="destructive" size="sm" onClick={reset.ask}>
            {t('settings.dangerZone.resetAll')}
          </Button>
        </div>
      )}
      {phase === 'running' && <ResetCover />}
      {phase === 'reported' && <ResetReportDialog report={report} onRestart={reset.restart} />}
    </section>
  );
}

interface ResetQuestionProps {
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

function ResetQuestion({ onConfirm, onCancel }: ResetQuestionProps) {
  const { t } = useTranslation();
  // Lives only while the question is shown: cancelling unmounts it, so the next attempt starts
  // with an empty field. The comparison is exact, with no trimming and no change of case: 'delete'
  // or 'DELETE ' keeps the button disabled, 'DELETE' enables it. The word is fixed in the code, so
  // translated texts have to name this same word.
  const [typed, setTyped] = useState('');
  return (
    <div className="mt-4 rounded-md bg-bad-soft p-4 text-sm">
      <h4 className="font-semibold">{t('settings.dangerZone.confirmTitleAll')}</h4>
      <div className="mt-3 grid gap-x-8 gap-y-4 sm:grid-cols-2">
        <div>
          <h5 className="font-medium">{t('settings.dangerZone.removesTitle')}</h5>
          <ul className="mt-1 list-disc pl-5">
            {removed.map((each) => (
              <li key={each}>{t(`settings.dangerZone.removes.${each}`)}</li>
            ))}
          </ul>
        </div>
        <div>
          <h5 className="font-medium">{t('settings.dangerZone.staysTitle')}</h5>
          <ul className="mt-1 list-disc pl-5">
            {kept.map((each) => (
              <li key={each}>{t(`settings.dangerZone.stays.${each}`)}</li>
            ))}
          </ul>
        </div>
      </div>
      <label className="mt-4 block font-medium">
        {t('settings.dangerZone.confirmLead')}
        <input
          // biome-ignore lint/a11y/noAutofocus: it takes the place of the button that was just pressed
          autoFocus
          autoComplete="off"
          spellCheck={false}
          className="field mt-1.5 font-normal"
          placeholder={t('settings.dangerZone.confirmPlaceholder')}
          value={typed}
          onChange={({ target }) => setTyped(target.value)}
        />
      </label>
      <div className="mt-4 flex flex-wrap justify-end gap-2">
        <Button variant="outline" size="sm" onClick={onCancel}>
          {t('common.cancel')}
        </Button>
        <Button variant="destructive" size="sm" disabled={typed !== 'DELETE'} onClick={onConfirm}>
          {t('settings.dangerZone.resetAll')}
        </Button>
      </div>
    </div>
  );
}

/** Stands over the whole window: whatever is behind it is being removed. */
function ResetCover() {
  const { t } = useTranslation();
  // Rendered into the body, because a transformed or clipped ancestor in the settings could
  // otherwise confine a fixed element to its own box. The cover offers no button: it goes away
  // only when the phase leaves 'running'.
  return createPortal(
    <div
      ref={useFocusTrap()}
      role="alertdialog"
      aria-modal="true"
      aria-busy="true"
      aria-label={t('settings.dangerZone.resetting')}
      className="fixed inset-0 z-80 grid animate-appear place-content-center justify-items-center gap-4 bg-paper/95"
    >
      <LoaderCircle aria-hidden className="size-6 animate-spin text-ink-3" />
      <p role="status">{t('settings.dangerZone.resetting')}</p>
    </div>,
    document.body,
  );
}
