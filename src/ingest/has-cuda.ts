import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

/** Whether this computer has a graphics card that CUDA runs on. False when its driver can't be asked. */
export const hasCuda = (): Promise<boolean> =>
  promisify(execFile)('nvidia-smi', ['--list-gpus'], { timeout: 10_000, windowsHide: true }).then(
    ({ stdout }) => stdout.trim() !== '',
    () => false,
  );
