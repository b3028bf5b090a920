import type { Project, ProjectStatus } from '../../../shared/project';

export type DisplayStatus = 'pending' | 'extracting' | 'awaiting' | 'generating' | 'complete';

/** What users see of a project's state, and the states each word stands for. */
export const storedStatuses: Readonly<Record<DisplayStatus, readonly ProjectStatus[]>> = {
  pending: ['created', 'ocr_pending'],
  extracting: ['preprocessing', 'parsing', 'ocr_in_progress'],
  awaiting: ['ocr_complete', 'editing', 'tts_ready'],
  generating: [],
  complete: [],
};

export function toDisplayStatus(status: string, versionCount: number): DisplayStatus {
  if (versionCount > 0) return 'complete';
  const known = Object.entries(storedStatuses).find(([, statuses]) => statuses.some((each) => each === status));
  return (known?.[0] as DisplayStatus | undefined) ?? 'pending';
}

/** The page on which the work on a project goes on: its review as soon as there is a text. */
export function getProjectRoute({ id, status, chapterCount, versionCount }: Project): string {
  const isRead = versionCount > 0 || (chapterCount > 0 && toDisplayStatus(status, 0) === 'awaiting');
  return `/project/${id}/${isRead ? 'review' : 'ocr'}`;
}
