/*
 * Draws a project's state as one of three decorative shapes. Running work with a progress strictly
 * between 0 and 100 gets a ring, pending a dot, and all else the icon it shares with
 * ProjectStatusBadge.
 */
import clsx from 'clsx';
import { toDisplayStatus } from './project-status';
import { isRunning, statusIcons } from './project-status-badge';

const colors = {
  pending: 'text-ink-3',
  extracting: 'text-info',
  awaiting: 'text-warn',
  generating: 'text-busy',
  complete: 'text-good',
} as const;

/**
 * Must follow the r of the circles below: radius 10 gives about 62.83. The dash is as long as the
 * circle and is shifted by the part not yet done, so 25 percent gives an offset of about 47.12 and
 * leaves a quarter visible.
 */
const circumference = 2 * Math.PI * 10;

interface ProjectProgressRingProps {
  readonly status: string;
  readonly versionCount?: number;
  /** Percent. */
  readonly progress?: number;
  /** On a highlighted row the ring takes the row's colour. */
  readonly isActive?: boolean;
}

/** A project's state as one small sign: a ring while its work has a known progress. */
export function ProjectProgressRing({
  status,
  versionCount = 0,
  progress = 0,
  isActive = false,
}: ProjectProgressRingProps) {
  const shown = toDisplayStatus(status, versionCount);
  const look = clsx('size-4 flex-none', isActive ? 'text-current' : colors[shown]);
  // At 0 or 100 percent, running work falls through to the spinning icon, so it still shows
  // movement without a usable figure.
  if (isRunning(shown) && progress > 0 && progress < 100) {
    return (
      <svg aria-hidden="true" viewBox="0 0 24 24" className={look} fill="none" stroke="currentColor" strokeWidth="3">
        <circle cx="12" cy="12" r="10" opacity="0.2" />
        <circle
          cx="12"
          cy="12"
          r="10"
          transform="rotate(-90 12 12)"
          strokeLinecap="round"
          strokeDasharray={circumference}
          strokeDashoffset={circumference * (1 - progress / 100)}
          className="transition-[stroke-dashoffset] duration-300"
        />
      </svg>
    );
  }
  if (shown === 'pending') {
    return (
      <span aria-hidden className={clsx('grid place-items-center', look)}>
        <span className={clsx('size-1.5 rounded-full bg-current', isActive && 'opacity-50')} />
      </span>
    );
  }
  const Icon = statusIcons[shown];
  return <Icon aria-hidden className={clsx(look, isRunning(shown) && 'animate-spin')} />;
}
