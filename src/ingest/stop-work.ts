import { stopAllLanguages, stopLanguages } from './languages/language-runs';
import { cancelAllOcrJobs, cancelOcrJob } from './ocr-run/ocr-jobs';
import { stopPageImageWorkers } from './pages/page-image-workers';
import { cancelPipeline } from './pipeline/pipeline-channels';

/** Ends all that reads a project's documents or writes its page images. Its files can be removed then. */
export async function stopProjectWork(projectId: string): Promise<void> {
  stopLanguages(projectId);
  await Promise.all([cancelOcrJob(projectId), stopPageImageWorkers(projectId)]);
}

/** The same for all projects. No page images are made any more until Quorvan starts again. */
export async function stopAllWork(): Promise<void> {
  stopAllLanguages();
  cancelPipeline();
  const [stuck] = await Promise.all([stopPageImageWorkers(), cancelAllOcrJobs()]);
  if (stuck > 0) throw new Error('a preprocess worker did not stop');
}
