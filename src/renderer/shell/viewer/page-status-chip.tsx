/*
 * Shows its children in a small chip, coloured by a page's status.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import type { PageViewItem } from './page-view-item';

/**
 * The null for pending adds no class, so that chip keeps its base look.
 */
const colors = {
  complete: 'bg-good-soft text-good',
  error: 'bg-bad-soft text-bad',
  processing: 'bg-warn-soft text-warn',
  pending: null,
} as const;

interface PageStatusChipProps {
  readonly status: PageViewItem['ocrStatus'];
  readonly children: ReactNode;
}

export const PageStatusChip = ({ status, children }: PageStatusChipProps) => (
  <span className={clsx('chip', colors[status])}>{children}</span>
);
