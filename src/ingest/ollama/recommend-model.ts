/*
 * Picks a vision model and a context window from two tables, one by graphics memory and one by
 * main memory. Each table runs from the largest threshold down to 0, and the first row that the
 * memory reaches wins. A model seen running on the CPU changes only the warning, not the choice.
 */
import type { GpuInfo, ModelRecommendation, OllamaProcessInfo } from '../../shared/ollama';

interface Row extends ModelRecommendation {
  /** The memory from which on this row holds, in MB. */
  readonly from: number;
}

const large = 'gemma4:26b';
const medium = 'gemma4:e4b';
const small = 'qwen3-vl:2b';
const tiny = 'moondream';

/**
 * Without an alternative both of its fields are absent, not undefined, and `window` goes unused.
 */
const row = (
  from: number,
  model: string,
  context: number,
  reason: string,
  alternative?: string,
  window = 4096,
): Row => ({
  from,
  recommendedModel: model,
  recommendedContextWindow: context,
  reason,
  ...(alternative && { alternativeModel: alternative, alternativeContextWindow: window }),
});

/** By the memory of the graphics card. */
const withGpu: readonly Row[] = [
  row(12_000, large, 4096, 'The best quality for your graphics card', medium),
  row(10_000, large, 2048, 'The best quality for your graphics card', medium),
  row(8000, 'qwen3-vl:8b', 4096, 'High quality on your graphics card', small),
  row(6000, 'qwen3-vl:8b', 2048, 'High quality on your graphics card', small),
  row(4000, small, 4096, 'Fast and great for your hardware', 'gemma4:e2b'),
  row(0, tiny, 4096, 'Small enough for your graphics card', small, 2048),
];

const slower = 'Running on CPU — OCR will be slower than with a GPU.';
const muchSlower = 'Running on CPU with little memory — OCR will be slow. The built-in engine may serve you better.';

/** By the computer's own memory, when no graphics card helps. */
const withoutGpu: readonly Row[] = [
  { ...row(32_000, 'qwen3-vl:8b', 4096, 'High quality (CPU mode, slower)', small), warning: slower },
  { ...row(16_000, medium, 2048, 'High quality (CPU mode, slower)', small), warning: slower },
  { ...row(8000, small, 2048, 'Good quality for the memory of this computer', tiny), warning: slower },
  { ...row(0, tiny, 2048, 'Small enough for this computer'), warning: muchSlower },
];

/** The model and context window that suit this computer. */
export function recommendModel(gpu: GpuInfo, process: OllamaProcessInfo | null): ModelRecommendation {
  const { vramMB = 0, systemRamMB = 0 } = gpu;
  // A card that reports no memory counts as none, and unknown main memory counts as 0, which leads
  // to the last row.
  const [rows, memory] = gpu.detected && vramMB > 0 ? [withGpu, vramMB] : [withoutGpu, systemRamMB];
  // The order of the rows matters: 11,000 MB misses 12,000 and takes the row of 10,000, so the
  // large model with a window of 2048. The row from 0 makes sure that one is found. `from` stays
  // behind.
  const { from, ...recommendation } = rows.find((row) => memory >= row.from)!;
  if (!process?.cpuFallback || !process.modelName) return recommendation;
  const warning = `"${process.modelName}" is running entirely on CPU — this is very slow.`;
  // Rows for a graphics card have no warning of their own; the filter keeps a trailing space from
  // the text.
  return { ...recommendation, warning: [warning, recommendation.warning].filter(Boolean).join(' ') };
}
