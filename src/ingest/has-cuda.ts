import { askGpuDriver } from './ask-gpu-driver';

/** Whether this computer has a graphics card that CUDA runs on. False when its driver can't be asked. */
export const hasCuda = (): Promise<boolean> =>
  askGpuDriver('--list-gpus').then(
    (cards) => cards !== '',
    () => false,
  );
