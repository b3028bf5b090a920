/*
 * Connects the window's requests to start, cancel and follow a detection with the services that
 * they share.
 */
import type { Shell } from '../../desktop/shell';
import { type DetectionServices, detectReview } from './detect-review';

/** Starts, stops and follows detections. */
export function registerDetectionHandlers(shell: Shell, services: DetectionServices): void {
  shell.handle('review:detect', (sender, payload) => detectReview(services, sender, payload));

  shell.handle('review:cancel', () => {
    // Null means that no process was there. A process without detections gives 0, which still
    // counts as cancelled.
    const pending = services.worker.cancel();
    return { cancelled: pending !== null, pending: pending ?? 0 };
  });

  shell.handle('review:detect-status', (_sender, projectId) => services.runs.statusOf(projectId));
}
