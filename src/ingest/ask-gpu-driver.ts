import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { promisify } from 'node:util';

/** Where the driver puts its tool on Windows, not always on the search path. */
const installed = [
  'C:\\Windows\\System32\\nvidia-smi.exe',
  'C:\\Program Files\\NVIDIA Corporation\\NVSMI\\nvidia-smi.exe',
];

/** What the graphics driver's own tool answers. Fails where there is no such driver, or when it takes too long. */
export async function askGpuDriver(...args: string[]): Promise<string> {
  const tool = installed.find((path) => existsSync(path)) ?? 'nvidia-smi';
  const { stdout } = await promisify(execFile)(tool, args, { timeout: 10_000, windowsHide: true });
  return stdout.trim();
}
