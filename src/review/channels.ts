import { registerAiHandlers } from './ai/ai-channels';
import { registerDetectionHandlers } from './detection/detection-channels';
import { DetectionRuns } from './detection/detection-runs';
import { DetectionWorker } from './detection/detection-worker';
import { registerModelHandlers } from './detection/model-channels';
import { registerQualityHandlers } from './gate/quality-channels';
import { registerRedactionFeedbackHandlers } from './redaction-feedback';
import { residualThread } from './residual/ask-residual-thread';
import { registerResidualHandler } from './residual/residual-channel';
import { registerRestoreHandlers } from './restore/restore-channels';
import { registerReviewHandlers } from './review-channels';
import type { ReviewServices } from './review-services';

interface ReviewRoom {
  /** Ends the detections of a project that is about to go, unless others share their process. */
  stopProjectDetection(projectId: string): Promise<void>;
  /** Ends the detection worker with all that runs in it, and waits until it is gone. */
  stopDetection(): Promise<void>;
}

/** Registers all requests about reviews, model files, prompts and restored answers. It needs no open library. */
export function registerReviewChannels(services: ReviewServices): ReviewRoom {
  const { shell, getDb } = services;
  const worker = new DetectionWorker(shell);
  const runs = new DetectionRuns(shell);
  const detection = { getDb, worker, runs };
  registerReviewHandlers(services);
  registerQualityHandlers(shell, getDb);
  registerDetectionHandlers(shell, detection);
  registerResidualHandler(shell, getDb, residualThread());
  registerModelHandlers(shell, detection);
  registerRestoreHandlers(services);
  registerAiHandlers(services);
  registerRedactionFeedbackHandlers(shell, getDb);

  const stopDetection = async () => {
    const process = worker.current;
    worker.cancel();
    await process?.ended;
  };
  return {
    stopDetection,
    stopProjectDetection: async (projectId) => {
      const { projectIds } = runs;
      const isAlone = projectIds.length > 0 && projectIds.every((id) => id === projectId);
      if (isAlone && !worker.current?.models.size) await stopDetection();
    },
  };
}
