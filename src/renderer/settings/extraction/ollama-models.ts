import coerce from 'semver/functions/coerce.js';
import lt from 'semver/functions/lt.js';
import type { GpuDetectionResult } from '../../../shared/ollama';
import { type downloadableVisionModels, findVisionModel } from '../../../shared/vision-models';

type DownloadableModel = (typeof downloadableVisionModels)[number];

/** Older servers don't know the newer models. */
export const minimumOllamaVersion = '0.20.0';

/** "0.20.0-rc1" counts as 0.20.0, and 0.20 too. */
export const isOllamaVersionOlder = (version: string, minimum: string): boolean =>
  lt(coerce(version) ?? '0.0.0', minimum);

/** The models that run in the video memory, or without any in half of the computer's own. */
export function filterModelsByMemory(
  models: readonly DownloadableModel[],
  detection: GpuDetectionResult | null,
): readonly DownloadableModel[] {
  const { detected, vramMB = 0, systemRamMB = 0 } = detection?.gpu ?? { detected: false };
  const memory = (detected && vramMB) || systemRamMB / 2;
  return memory > 0 ? models.filter((model) => model.vramMB <= memory) : models;
}

export const visionModelDisplayName = (id: string): string => findVisionModel(id)?.name ?? id;
