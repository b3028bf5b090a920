/*
 * Shows a project's state as a chip with an icon and a translated word. The icon table and
 * isRunning are exported for the progress ring, so both signs agree on them.
 */
import { Check, CircleDashed, Clock, LoaderCircle } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { type DisplayStatus, toDisplayStatus } from './project-status';

/**
 * The satisfies clause makes the compiler demand an icon for every DisplayStatus, so a new state
 * can't be forgotten here.
 */
export const statusIcons = {
  pending: CircleDashed,
  extracting: LoaderCircle,
  awaiting: Clock,
  generating: LoaderCircle,
  complete: Check,
} as const satisfies Record<DisplayStatus, unknown>;

const colors: Record<DisplayStatus, string> = {
  pending: 'bg-well text-ink-2',
  extracting: 'bg-info-soft text-info',
  awaiting: 'bg-warn-soft text-warn',
  generating: 'bg-busy-soft text-busy',
  complete: 'bg-good-soft text-good',
};

export const isRunning = (status: DisplayStatus) => status === 'extracting' || status === 'generating';

export function ProjectStatusBadge({
  status,
  versionCount = 0,
}: {
  readonly status: string;
  readonly versionCount?: number;
}) {
  const { t } = useTranslation();
  // A versionCount above 0 gives 'complete' whatever the stored status says.
  const shown = toDisplayStatus(status, versionCount);
  const Icon = statusIcons[shown];
  return (
    <span className={`chip duration-300 ${colors[shown]}`}>
      <Icon aria-hidden className={isRunning(shown) ? 'animate-spin' : undefined} />
      {t(`status.${shown}`)}
    </span>
  );
}
