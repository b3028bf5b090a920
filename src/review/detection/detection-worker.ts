import type { Shell } from '../../desktop/shell';
import { formatCodedError } from '../../shared/coded-errors';
import { logEvent } from '../../shared/logging/log-event';
import { WorkerRequestRouter } from './worker-request-router';

/** One worker process with all that waits for it. What a late exit ends is only its own. */
export interface DetectionProcess {
  readonly detections: WorkerRequestRouter;
  readonly models: WorkerRequestRouter;
  post(message: unknown): void;
  kill(): void;
  readonly ended: Promise<void>;
}

/** The worker process that detections and model downloads share: started when it is needed, replaced when it has ended. */
export class DetectionWorker {
  readonly #shell: Pick<Shell, 'fork'>;
  #current: DetectionProcess | null = null;

  constructor(shell: Pick<Shell, 'fork'>) {
    this.#shell = shell;
  }

  /** The running process, or null. */
  get current(): DetectionProcess | null {
    return this.#current;
  }

  getDetectWorker(): DetectionProcess {
    this.#current ??= this.#start();
    return this.#current;
  }

  /** Ends the process with all that runs in it, downloads too. Answers how many detections ran, or null without one. */
  cancel(): number | null {
    const worker = this.#current;
    if (!worker) return null;
    const pending = worker.detections.size;
    logEvent('review.detect.cancel', { pending });
    this.#current = null;
    worker.detections.rejectAll(new Error(formatCodedError('DETECT_CANCELLED', 'Detection was cancelled')));
    worker.kill();
    return pending;
  }

  #start(): DetectionProcess {
    logEvent('review.worker.fork');
    const worker = this.#shell.fork('detection-worker.js');
    const detections = new WorkerRequestRouter(worker, 'req-');
    const models = new WorkerRequestRouter(worker, 'models-');
    worker.on('message', (message) => {
      detections.handle(message);
      models.handle(message);
    });
    const ended = new Promise<void>((resolve) =>
      worker.on('exit', (code) => {
        logEvent('review.worker.exited', { code, pending: detections.size });
        const error = new Error(formatCodedError('DETECT_WORKER_EXIT', `PII worker exited (code ${code})`));
        if (this.#current === started) this.#current = null;
        detections.rejectAll(error);
        models.rejectAll(error);
        resolve();
      }),
    );
    const started: DetectionProcess = {
      detections,
      models,
      post: (message) => worker.post(message),
      kill: () => worker.kill(),
      ended,
    };
    return started;
  }
}
