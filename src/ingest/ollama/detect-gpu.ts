/*
 * Gathers the graphics card, the system memory and the model that Ollama has loaded, and has a
 * model recommended from them. The two probes run side by side, and each turns its own failure
 * into a value, so a missing driver or a stopped server does not fail the detection.
 */
import { totalmem } from 'node:os';
import { errorMessageOf } from '../../shared/logging/errors';
import { askOllamaBriefly } from '../../shared/node/ask-ollama';
import type { GpuDetectionResult, GpuInfo, OllamaProcessInfo } from '../../shared/ollama';
import { askGpuDriver } from '../ask-gpu-driver';
import { recommendModel } from './recommend-model';

const toMB = (bytes: number) => Math.round(bytes / 1024 / 1024);

/** What this computer has for running a vision model, and which model suits it. */
export async function detectGPU(baseUrl: string): Promise<GpuDetectionResult> {
  const [card, ollamaProcess] = await Promise.all([queryGpu(), probeLoadedModel(baseUrl)]);
  const gpu = { ...card, systemRamMB: toMB(totalmem()) };
  return { gpu, ollamaProcess, recommendation: recommendModel(gpu, ollamaProcess) };
}

/** The first graphics card. */
async function queryGpu(): Promise<GpuInfo> {
  try {
    const columns = '--query-gpu=name,memory.total,memory.free,driver_version';
    // The driver prints one line per card. Empty output becomes an empty line, which the check for
    // the driver version then rejects.
    const [line = ''] = (await askGpuDriver(columns, '--format=csv,noheader,nounits')).split('\n');
    const [name, total, free, driverVersion] = line.split(',').map((field) => field.trim());
    // The version is the last of the four columns, so its presence shows that the line is
    // complete.
    if (!driverVersion) throw new Error(`The graphics driver gave no useful answer: ${line}`);
    // A field without a number, such as "[N/A]", counts as 0 instead of NaN.
    const megabytes = (field = '') => Number.parseInt(field, 10) || 0;
    return { detected: true, name, vramMB: megabytes(total), vramFreeMB: megabytes(free), driverVersion };
  } catch (error) {
    return { detected: false, error: errorMessageOf(error) };
  }
}

interface LoadedModel {
  readonly name: string;
  readonly size: number;
  readonly size_vram: number;
}

/** How the model that the server has in memory runs; null when the server can't be asked. */
async function probeLoadedModel(baseUrl: string): Promise<OllamaProcessInfo | null> {
  try {
    const { models } = await askOllamaBriefly<{ models: readonly LoadedModel[] }>(baseUrl, '/api/ps');
    const model = models?.[0];
    // The server did answer here, which callers can tell from the null of a failed request.
    if (!model) return { loaded: false, cpuFallback: false };
    const sizeMB = toMB(model.size);
    const sizeVramMB = toMB(model.size_vram);
    // Compares bytes, because a tiny share on the card could round to 0 MB.
    const cpuFallback = model.size_vram === 0;
    const processor = describeProcessor(sizeVramMB / sizeMB, cpuFallback);
    return { loaded: true, modelName: model.name, sizeMB, sizeVramMB, processor, cpuFallback };
  } catch {
    return null;
  }
}

function describeProcessor(shareOnGpu: number, cpuFallback: boolean): string {
  if (cpuFallback) return '100% CPU';
  // 5800 of 6000 MB is about 0.97 and counts as all; 3000 of 6000 gives "50% GPU / 50% CPU".
  if (shareOnGpu >= 0.95) return '100% GPU';
  const percent = Math.round(shareOnGpu * 100);
  return `${percent}% GPU / ${100 - percent}% CPU`;
}
