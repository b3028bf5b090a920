/*
 * Draws one dialog for each phase of the model download, from asking for consent through progress
 * to success or failure. The phase lives in the ModelReadiness object: buttons call its methods,
 * it changes its state, and the dialog renders again from that. Nothing about the download is
 * decided here. Only the progress view keeps something of its own, the point from which it
 * measures speed.
 */
import type { ParseKeys, TFunction } from 'i18next';
import { CircleCheck, Download, LoaderCircle, TriangleAlert } from 'lucide-react';
import { type ReactNode, useEffect, useReducer, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ReadinessReport } from '../../../shared/models';
import type { ModelEngineId } from '../../../shared/pii';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import { Dialog } from '../../shell/parts/dialog';
import { type DownloadStart, formatMegabytes, formatSize, minutesLeft } from './download-progress';
import type { ModelDownloadPhase, ModelReadiness, PrepareFailureClass } from './model-readiness';

/**
 * Picks the member of the phase union with the given name, so that a helper can rely on the fields
 * that only this phase has.
 */
type PhaseOf<Name extends ModelDownloadPhase['phase']> = Extract<ModelDownloadPhase, { phase: Name }>;

/**
 * Short names for the sentence about fallback hosts; the list of downloads uses translated
 * descriptions instead.
 */
const engineNames: Readonly<Record<ModelEngineId, string>> = { zef: 'Zef', opf: 'OPF', gliner2: 'GLiNER2' };

/** Why a download did not finish, and what to do about it. */
const failureTexts = {
  offline: 'models.failedOffline',
  host_unreachable: 'models.failedHost',
  interrupted: 'models.failedInterrupted',
  disk_full: 'models.failedDiskFull',
  not_writable: 'models.failedNotWritable',
  checksum: 'models.failedChecksum',
  busy: 'models.failedBusy',
  cancelled: 'models.failedUnknown',
  unknown: 'models.failedUnknown',
} as const satisfies Record<PrepareFailureClass, ParseKeys>;

/** Takes the user from missing model files to a run that can start, or tells what stands in the way. */
export function ModelDownloadDialog({ models }: { readonly models: ModelReadiness }) {
  const { t } = useTranslation();
  // Subscribes to the model, so each change of phase or progress renders the dialog anew.
  const state = useModel(models);
  const warning = (color: string) => <TriangleAlert aria-hidden className={`size-5 flex-none ${color}`} />;
  // The keys on the single footer buttons differ from phase to phase. They keep React from reusing
  // one phase's button for the next, in which case autoFocus, which acts on mounting, would not
  // move the focus.
  const closeButton = (
    <Button key="close" autoFocus variant="outline" onClick={models.close}>
      {t('common.close')}
    </Button>
  );
  // What the phases have in common. Those that pass false for closable, downloading and ready, can
  // be left only through the button in their footer.
  const frame = (title: string, icon: ReactNode, body: ReactNode, footer: ReactNode, closable = true) => (
    <Dialog
      busy={state.phase === 'downloading'}
      closable={closable}
      onClose={models.close}
      title={title}
      icon={icon}
      footer={footer}
      className="w-125"
    >
      {body}
    </Dialog>
  );

  switch (state.phase) {
    case 'closed':
    // The check runs unseen; a dialog appears only if there is something to ask or tell.
    case 'checking':
      return null;
    case 'confirm':
      return frame(
        t('models.confirmTitle'),
        <Download aria-hidden className="size-5 flex-none text-accent" />,
        <WhatToDownload readiness={state.readiness} />,
        <>
          <Button variant="outline" onClick={models.close}>
            {t('common.cancel')}
          </Button>
          <Button autoFocus onClick={() => void models.download()}>
            {t('models.download')}
          </Button>
        </>,
      );
    // Only a missing server offers a start without models. For lack of space or a folder that
    // can't be written to, closing is the one way on.
    case 'blocked': {
      const [title, body] = whyBlocked(state, t);
      const startOrClose = (
        <>
          <Button variant="outline" onClick={models.close}>
            {t('common.close')}
          </Button>
          <Button autoFocus onClick={models.startWithoutModels}>
            {t('models.start')}
          </Button>
        </>
      );
      return frame(
        title,
        warning('text-warn'),
        <p className="break-words text-ink-2">{body}</p>,
        state.reason === 'no_server' ? startOrClose : closeButton,
      );
    }
    // The cancel button is disabled once cancelling has begun, and the dialog stays until the
    // model moves to another phase.
    case 'downloading':
      return frame(
        t('models.downloadingTitle'),
        <LoaderCircle aria-hidden className="size-5 flex-none animate-spin text-accent" />,
        <Downloading {...state} />,
        <Button key="cancel" autoFocus variant="outline" disabled={state.cancelling} onClick={models.cancelDownload}>
          {t(state.cancelling ? 'models.cancelling' : 'models.cancelDownload')}
        </Button>,
        false,
      );
    // A finished download doesn't start the run by itself; that waits for this button.
    case 'ready':
      return frame(
        t('models.readyTitle'),
        <CircleCheck aria-hidden className="size-5 flex-none text-good" />,
        <p className="text-ink-2">{t('models.readyBody')}</p>,
        <Button key="start" autoFocus onClick={models.startRun}>
          {t('models.start')}
        </Button>,
        false,
      );
    // Shows the reason, and the file concerned if one is known. Retrying calls the same download
    // method as the first attempt, and is not offered when the failure is "busy".
    case 'failed': {
      // All hosts go into one list, which is handed to whichever failure text applies.
      const { primary, fallback } = state.readiness.hosts;
      return frame(
        t('models.failedTitle'),
        warning('text-bad'),
        <p className="break-words text-ink-2">
          {t(failureTexts[state.failureClass], { hosts: [...primary, ...fallback].join(', ') })}
          {state.file && ` ${t('models.failedAt', { file: state.file })}`}
        </p>,
        <>
          <Button variant="outline" onClick={models.close}>
            {t('common.close')}
          </Button>
          {state.failureClass !== 'busy' && (
            <Button autoFocus onClick={() => void models.download()}>
              {t('common.retry')}
            </Button>
          )}
        </>,
      );
    }
  }
}

/**
 * Gives the title and body for each reason. The switch covers all reasons of the phase, so a new
 * one has to be added here too.
 */
function whyBlocked({ reason, readiness }: PhaseOf<'blocked'>, t: TFunction): readonly [title: string, body: string] {
  const { disk, missingBytes, cacheDir: dir } = readiness;
  switch (reason) {
    case 'space': {
      const required = formatSize(disk.requiredBytes);
      // Free space may be unknown; a question mark then takes the place of the number.
      const free = disk.freeBytes === null ? '?' : formatSize(disk.freeBytes);
      return [t('models.noSpaceTitle'), t('models.noSpaceBody', { size: formatSize(missingBytes), required, free })];
    }
    case 'not_writable':
      return [t('models.notWritableTitle'), t('models.notWritableBody', { dir })];
    case 'no_server':
      return [t('models.noServerTitle'), t('models.noServerBody', { dir })];
  }
}

function WhatToDownload({ readiness }: { readonly readiness: ReadinessReport }) {
  const { t } = useTranslation();
  const { files, missingBytes, disk, hosts, cacheDir } = readiness;
  const texts = { zef: t('models.engineZef'), opf: t('models.engineOpf'), gliner2: t('models.engineGliner2') };
  // Adds up what is missing for each engine, counting only cache files that aren't present. Two
  // missing "zef" files of 300 MB and 76 MB give one row of 376 MB, and an engine with nothing
  // missing gets no row. Rows follow the order in which engines first turn up in files.
  const sizes = new Map<ModelEngineId, number>();
  for (const { engine, size, present, source } of files)
    if (source === 'cache' && !present) sizes.set(engine, (sizes.get(engine) ?? 0) + size);
  const fallback = {
    fallback: hosts.fallback.join(', '),
    engines: hosts.fallbackEngines.map((engine) => engineNames[engine]).join(', '),
  };
  return (
    <div className="flex flex-col gap-3 text-ink-2">
      <p>{t('models.confirmIntro')}</p>
      <ul className="rounded-md bg-well px-4 py-2 text-ink">
        {[...sizes].map(([engine, size]) => (
          <li key={engine} className="flex justify-between gap-4 py-1">
            {texts[engine]}
            <span className="flex-none text-ink-2 tabular-nums">{formatSize(size)}</span>
          </li>
        ))}
      </ul>
      <p>
        {t('models.size', { size: formatSize(missingBytes) })}
        {disk.freeBytes !== null && (
          <>
            <br />
            {t('models.freeSpace', { free: formatSize(disk.freeBytes) })}
          </>
        )}
      </p>
      {disk.status === 'unknown' && (
        <p className="text-warn">{t('models.freeSpaceUnknown', { required: formatSize(disk.requiredBytes) })}</p>
      )}
      <p className="text-sm">
        {t('models.hosts', { primary: hosts.primary.join(', ') })}
        {hosts.fallback.length > 0 && ` ${t('models.hostsFallback', fallback)}`} {t('models.checksumNote')}
      </p>
      <p className="text-sm break-words">{t('models.oneTime', { dir: cacheDir })}</p>
    </div>
  );
}

function Downloading({ progress, readiness }: PhaseOf<'downloading'>) {
  const { t } = useTranslation();
  // A ref, since setting it needs no render of its own. It goes when the phase ends and this
  // component unmounts, so a retry measures afresh.
  const start = useRef<DownloadStart>(null);
  // Renders once a second even when no progress arrives, because the time left also depends on the
  // clock.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(redraw, 1000);
    return () => clearInterval(timer);
  }, []);
  // Set once, at the first progress report, so bytes counted before it don't inflate the speed.
  // Example: first report at 200 MB, and 20 seconds later 300 of 800 MB. That is 5 MB a second, so
  // 500 MB take 100 seconds, shown as 2 minutes.
  if (progress) start.current ??= { startedAt: Date.now(), startDone: progress.overallDone };

  const done = progress?.overallDone ?? 0;
  // Until the first report, the total is what the check found missing, and the bar stands at zero.
  const total = progress?.overallTotal ?? readiness.missingBytes;
  // Null hides the estimate, while 0 shows the text for less than a minute.
  const minutes = minutesLeft(start.current, Date.now(), done, total);
  return (
    <div className="flex flex-col gap-2 text-ink-2 tabular-nums">
      <div
        role="progressbar"
        aria-label={t('models.progressLabel')}
        aria-valuemin={0}
        aria-valuemax={total}
        aria-valuenow={done}
        className="bar"
      >
        <div style={{ width: `${total ? Math.min(100, (done / total) * 100) : 0}%` }} />
      </div>
      <p className="flex justify-between gap-4">
        <span>{t('models.progressMb', { done: formatMegabytes(done), total: formatMegabytes(total) })}</span>{' '}
        {minutes !== null && <span>{minutes ? t('models.eta', { minutes }) : t('models.etaSoon')}</span>}
      </p>
      <p className="truncate text-sm text-ink-3">
        {progress
          ? t('models.currentFile', { index: progress.fileIndex, count: progress.fileCount, file: progress.file })
          : t('models.starting')}
      </p>
    </div>
  );
}
