import type { Shell } from '../../desktop/shell';
import type { EventChannel, EventPayload } from '../../shared/channels';
import type { ReviewDetectProgress, ReviewDetectSettled, ReviewDetectStatus } from '../../shared/review';

export function broadcastToWindows<C extends EventChannel>(
  shell: Pick<Shell, 'windows'>,
  channel: C,
  payload: EventPayload<C>,
): void {
  for (const window of shell.windows()) if (!window.isDestroyed()) window.send(channel, payload);
}

interface DetectionRun {
  readonly projectId: string;
  progress: ReviewDetectProgress;
}

/** The detections that run now, each with its own progress, and the word to all windows when one ends. */
export class DetectionRuns {
  readonly #shell: Pick<Shell, 'windows'>;
  readonly #runs = new Set<DetectionRun>();

  constructor(shell: Pick<Shell, 'windows'>) {
    this.#shell = shell;
  }

  get isDetecting(): boolean {
    return this.#runs.size > 0;
  }

  get projectIds(): readonly string[] {
    return [...this.#runs].map(({ projectId }) => projectId);
  }

  /** The run that started last. */
  get status(): ReviewDetectStatus {
    const run = [...this.#runs].at(-1);
    return run ? { running: true, projectId: run.projectId, progress: run.progress } : { running: false };
  }

  begin(projectId: string): DetectionRun {
    const run = { projectId, progress: { pct: 0, phase: 'loading' } };
    this.#runs.add(run);
    return run;
  }

  notifyDetectSettled(run: DetectionRun, outcome: Omit<ReviewDetectSettled, 'projectId'>): void {
    this.#runs.delete(run);
    broadcastToWindows(this.#shell, 'review:detect-settled', { projectId: run.projectId, ...outcome });
  }
}
