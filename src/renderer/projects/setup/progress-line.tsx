import { useTranslation } from 'react-i18next';

interface ProgressLineProps {
  readonly text: string;
  readonly progress: { readonly current: number; readonly total: number } | null;
}

/** What is being done to the files, and how far that has come. */
export function ProgressLine({ text, progress }: ProgressLineProps) {
  const { t } = useTranslation();
  const percent = progress && progress.total > 0 ? Math.round((progress.current / progress.total) * 100) : null;
  return (
    <div role="status" className="w-full">
      <p className="mb-3 truncate text-sm text-ink-2">{text}</p>
      <div className={percent === null ? 'bar bar-running' : 'bar'}>
        <div style={percent === null ? undefined : { width: `${percent}%` }} />
      </div>
      {progress && percent !== null && (
        <p className="mt-2 text-xs text-ink-3 tabular-nums">{t('setup.progressPage', progress)}</p>
      )}
    </div>
  );
}
