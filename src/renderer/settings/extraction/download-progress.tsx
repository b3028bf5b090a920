/*
 * Shows a download's status text and percentage with a bar, and nothing while there is no progress
 * to show.
 */
import { useModel } from '../../model';
import type { ModelDownload } from './model-download';

/** How far a model's download is, or why it failed. */
export function DownloadProgress({ download }: { readonly download: ModelDownload }) {
  // Progress that remains after isRunning turned false is the message of a failed download, hence
  // the red text.
  const { progress, isRunning } = useModel(download);
  if (!progress) return null;
  const { status, percentComplete } = progress;
  return (
    <div role="status">
      <p className="flex justify-between gap-4">
        <span className={isRunning ? 'min-w-0 truncate text-ink-2' : 'text-bad'}>{status}</span>
        <span className="tabular-nums">{percentComplete}%</span>
      </p>
      <div className="bar mt-2">
        <div style={{ width: `${percentComplete}%` }} />
      </div>
    </div>
  );
}
