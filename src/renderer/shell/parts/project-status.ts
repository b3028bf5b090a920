import type { Project, ProjectStatus } from '../../../shared/project';

export type DisplayStatus = 'pending' | 'extracting' | 'awaiting' | 'generating' | 'complete';

/** What users see of a project's state, and the states each word stands for. */
export const STATUS_FILTER_STATUSES: Readonly<Record<DisplayStatus, readonly ProjectStatus[]>> = {
  pending: ['created', 'ocr_pending'],
  extracting: ['preprocessing', 'parsing', 'ocr_in_progress'],
  awaiting: ['ocr_complete', 'editing', 'tts_ready'],
  generating: [],
  complete: [],
};

export function toDisplayStatus(status: string, versionCount: number): DisplayStatus {
  if (versionCount > 0) return 'complete';
  const known = Object.entries(STATUS_FILTER_STATUSES).find(([, statuses]) => statuses.some((each) => each === status));
  return (known?.[0] as DisplayStatus | undefined) ?? 'pending';
}

/** The page on which the work on a project goes on. */
export function getProjectRoute({
  id,
  status,
  chapterCount,
  versionCount,
}: Pick<Project, 'id' | 'status'> & Partial<Project>): string {
  const project = `/project/${id}`;
  if (versionCount) return `${project}/review`;
  if (!chapterCount) return `${project}/ocr`;
  if (status === 'ocr_pending' || status === 'ocr_in_progress') return `${project}/ocr`;
  return toDisplayStatus(status, 0) === 'awaiting' ? `${project}/review` : project;
}
