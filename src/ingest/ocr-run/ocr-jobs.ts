import { formatCodedError } from '../../shared/coded-errors';
import { logEvent } from '../../shared/logging/log-event';
import type { OcrConfig } from '../ocr/ocr-engine';
import { OcrSession } from '../ocr/ocr-session';

/** The reading of a project's pages. A project has one at a time. */
export interface OcrJob {
  readonly projectId: string;
  readonly config: OcrConfig;
  readonly session: OcrSession;
  readonly signal: AbortSignal;
  /** True for single pages that are read again. They don't change how far the project is. */
  readonly isReread: boolean;
}

const ocrJobs = new Map<string, { job: OcrJob; controller: AbortController; ended: Promise<unknown> }>();

export const getOcrJob = (projectId: string): OcrJob | undefined => ocrJobs.get(projectId)?.job;

export function assertNotReading(projectId: string): void {
  if (getOcrJob(projectId))
    throw new Error(formatCodedError('OCR_ALREADY_RUNNING', 'This document is being read already.'));
}

/** True when a newer job has taken the place of this one, whose word on pages and project then no longer counts. */
export const isReplaced = (job: OcrJob): boolean => (getOcrJob(job.projectId) ?? job) !== job;

/** The same for its word on how far the project is: only another run knows better. */
export const isReplacedByRun = (job: OcrJob): boolean => isReplaced(job) && !getOcrJob(job.projectId)?.isReread;

/** Registers a job for as long as `work` takes, and shuts its engine down afterwards, whatever comes. */
export function runOcrJob<T>(
  projectId: string,
  config: OcrConfig,
  work: (job: OcrJob) => Promise<T>,
  { isReread = false }: Partial<Pick<OcrJob, 'isReread'>> = {},
): Promise<T> {
  const controller = new AbortController();
  const { signal } = controller;
  const session = new OcrSession(config, signal);
  const job: OcrJob = { projectId, config, session, signal, isReread };
  const perform = async () => {
    try {
      return await work(job);
    } finally {
      await session.shutdownOCR();
      if (!isReplaced(job)) ocrJobs.delete(projectId);
    }
  };
  const entry = { job, controller, ended: Promise.resolve<unknown>(undefined) };
  ocrJobs.set(projectId, entry);
  const result = perform();
  entry.ended = result.catch(() => {});
  return result;
}

/** Stops a project's job and makes room for the next one. Resolves when nothing of the job runs any more. */
export async function cancelOcrJob(projectId: string): Promise<void> {
  const entry = ocrJobs.get(projectId);
  if (!entry) return;
  ocrJobs.delete(projectId);
  entry.controller.abort();
  logEvent('pipeline.cancel');
  await entry.ended;
}

export async function cancelAllOcrJobs(): Promise<void> {
  await Promise.all([...ocrJobs.keys()].map(cancelOcrJob));
}
