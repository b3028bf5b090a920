import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Shell } from '../desktop/shell';
import type { ModelCacheReportRequest, ModelCacheState } from '../shared/detection-messages';
import { MODELS_FOLDER } from '../shared/user-data';

interface Finding {
  readonly worker?: ModelCacheState;
  readonly error?: string;
}

/**
 * Writes to a file where a detection worker would keep its model files, and whether it could. For support: it starts a
 * worker of its own and always resolves, so that it can't stop the start of the application.
 */
export async function writeModelCacheReport(
  shell: Pick<Shell, 'fork'>,
  reportPath: string,
  userData: string,
  timeoutMs = 60_000,
): Promise<void> {
  const finding = await askWorker(shell, timeoutMs).catch((error): Finding => ({ error: String(error) }));
  const report = {
    userData,
    published: process.env.QUORVAN_MODELS_DIR ?? null,
    expected: join(userData, MODELS_FOLDER),
    worker: null,
    ...finding,
  };
  await writeFile(reportPath, JSON.stringify(report, null, 2)).catch(() => {});
}

async function askWorker(shell: Pick<Shell, 'fork'>, timeoutMs: number): Promise<Finding> {
  const worker = shell.fork('detection-worker.js');
  const request: ModelCacheReportRequest = { type: 'model-cache-report', requestId: 'model-cache-report' };
  let timer: NodeJS.Timeout | undefined;
  try {
    return await new Promise((resolve) => {
      timer = setTimeout(() => resolve({ error: `The detection worker gave no answer in ${timeoutMs} ms` }), timeoutMs);
      worker.on('exit', (code) => resolve({ error: `The detection worker exited (code ${code})` }));
      worker.on('message', (message) => {
        const reply = message as { type?: string; state?: ModelCacheState; error?: string };
        if (reply.type === request.type) resolve(reply.error ? { error: reply.error } : { worker: reply.state });
      });
      worker.post(request);
    });
  } finally {
    clearTimeout(timer);
    worker.kill();
  }
}
