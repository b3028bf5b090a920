/*
 * Shows the outcome of a reset in an alert dialog whose close handler does nothing, with buttons
 * for the data folder and the restart. There are three cases: no report, a report with a fatal
 * error, and an itemised one that `ResetReport` breaks down by status. The first two share a
 * warning title and icon, while the third is titled as partial or done.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { ResetItem, ResetResult } from '../../shared/app';
import { AlertIcon } from '../shell/parts/alert-icon';
import { Button } from '../shell/parts/button';
import { Dialog } from '../shell/parts/dialog';

interface ResetReportDialogProps {
  /** Null when the reset did not report back. */
  readonly report: ResetResult | null;
  readonly onRestart: () => void;
}

/**
 * Caps the paths written out for one item, so that a folder with many locked files does not flood
 * the dialog.
 */
const namedFailures = 5;

/** Tells what a reset left behind. The only way on is the restart. */
export function ResetReportDialog({ report, onRestart }: ResetReportDialogProps) {
  const { t } = useTranslation();
  // A failed listing makes the result partial even when no item failed. Without a report this is
  // merely undefined, which looks like success, so the icon and the title also depend on
  // `isKnown`.
  const isPartial = report?.listingError || report?.items.some(({ status }) => status === 'failed');
  const title = isPartial ? 'settings.dangerZone.resultPartialTitle' : 'settings.dangerZone.resultDoneTitle';
  const isKnown = report !== null && !report.fatal;
  return (
    <Dialog
      busy
      closable={false}
      role="alertdialog"
      onClose={() => {}}
      className="w-140"
      icon={<AlertIcon type={isKnown && !isPartial ? 'success' : 'warning'} />}
      title={t(isKnown ? title : 'alert.warningTitle')}
      footer={
        <>
          <Button variant="outline" onClick={() => void window.quorvan.app.openUserDataFolder()}>
            {t('settings.dangerZone.openFolder')}
          </Button>
          <Button autoFocus variant="destructive" onClick={onRestart}>
            {t('settings.dangerZone.restart')}
          </Button>
        </>
      }
    >
      <div className="flex flex-col gap-4 text-sm break-words">
        {!report ? (
          <p>{t('settings.dangerZone.resultNoReport')}</p>
        ) : report.fatal ? (
          <p>{t('settings.dangerZone.resultFatal', { code: report.fatal.code })}</p>
        ) : (
          <ResetReport report={report} />
        )}
      </div>
    </Dialog>
  );
}

/**
 * Expects a report without a fatal error; the dialog branches on that first. Skipped items get one
 * common sentence instead of a list, and the folder path is shown in any case.
 */
function ResetReport({ report }: { readonly report: ResetResult }) {
  const { t } = useTranslation();
  const { items, listingError, unrecognised, userDataDir } = report;
  // The key is put together from the id, so a new item id needs its own translation under this
  // prefix.
  const labelOf = ({ id }: ResetItem) => t(`settings.dangerZone.item.${id}`);
  const failuresOf = ({ failures }: ResetItem) => {
    const named = failures.slice(0, namedFailures).map(({ path, code }) => `${path} (${code})`);
    // With 7 failures, 5 are named and `extra` is 2; with 5 or fewer it is 0 and nothing is
    // appended.
    const extra = failures.length - named.length;
    return named.join(', ') + (extra > 0 ? t('settings.dangerZone.resultMore', { extra }) : '');
  };
  // Returns null when no item has the status, so that no heading stands above an empty list.
  // `textOf` lets the failed items add their causes to the label.
  const list = (title: string, status: ResetItem['status'], textOf: (item: ResetItem) => ReactNode) => {
    const found = items.filter((item) => item.status === status);
    if (found.length === 0) return null;
    return (
      <div>
        <h3 className="font-medium">{title}</h3>
        <ul className="mt-1 list-disc pl-5 text-ink-2">
          {found.map((item) => (
            <li key={item.id}>{textOf(item)}</li>
          ))}
        </ul>
      </div>
    );
  };
  return (
    <>
      {list(t('settings.dangerZone.resultRemovedLabel'), 'removed', labelOf)}
      {list(t('settings.dangerZone.resultFailedLabel'), 'failed', (item) => `${labelOf(item)}: ${failuresOf(item)}`)}
      {items.some(({ status }) => status === 'skipped') && <p>{t('settings.dangerZone.resultKeySkipped')}</p>}
      {listingError && <p>{t('settings.dangerZone.resultListing', { code: listingError })}</p>}
      {unrecognised.length > 0 && (
        <p>{t('settings.dangerZone.resultUnrecognised', { names: unrecognised.join(', ') })}</p>
      )}
      <p className="text-ink-2">{t('settings.dangerZone.resultFolder', { path: userDataDir })}</p>
    </>
  );
}
