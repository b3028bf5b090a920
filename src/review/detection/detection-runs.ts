import type { Sender } from '../../shared/channels';
import type { ReviewDetectProgress, ReviewDetectSettled, ReviewDetectStatus } from '../../shared/review';

interface DetectionRun {
  readonly projectId: string;
  progress: ReviewDetectProgress;
}

/** The detections that run now, each with its own progress, and the word to the window when one ends. */
export class DetectionRuns {
  readonly #shell: Sender;
  readonly #runs = new Set<DetectionRun>();

  constructor(shell: Sender) {
    this.#shell = shell;
  }

  get isDetecting(): boolean {
    return this.#runs.size > 0;
  }

  get projectIds(): readonly string[] {
    return [...this.#runs].map(({ projectId }) => projectId);
  }

  /** The run that started last, of one project or of all. */
  statusOf(projectId?: string): ReviewDetectStatus {
    const run = [...this.#runs].filter((each) => !projectId || each.projectId === projectId).at(-1);
    return run ? { running: true, projectId: run.projectId, progress: run.progress } : { running: false };
  }

  begin(projectId: string): DetectionRun {
    const run = { projectId, progress: { pct: 0, phase: 'loading' } };
    this.#runs.add(run);
    return run;
  }

  notifyDetectSettled(run: DetectionRun, outcome: Omit<ReviewDetectSettled, 'projectId'>): void {
    this.#runs.delete(run);
    this.#shell.send('review:detect-settled', { projectId: run.projectId, ...outcome });
  }
}
