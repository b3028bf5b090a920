import { stopWorkers } from './in-document-worker';
import { stopAllLanguages, stopLanguages } from './languages/language-runs';
import { cancelAllOcrJobs, cancelOcrJob } from './ocr-run/ocr-jobs';
import { cancelPipeline } from './pipeline/pipeline-channels';

/** Ends all that reads a project's documents or writes its page images. Its files can be removed then. */
export async function stopProjectWork(projectId: string): Promise<void> {
  stopLanguages(projectId);
  await Promise.all([cancelOcrJob(projectId), stopWorkers(projectId)]);
}

/** The same for all projects. No page images are made any more until Quorvan starts again. */
export async function stopAllWork(): Promise<void> {
  stopAllLanguages();
  cancelPipeline();
  const [stuck] = await Promise.all([stopWorkers(), cancelAllOcrJobs()]);
  if (stuck > 0) throw new Error('a preprocess worker did not stop');
}
