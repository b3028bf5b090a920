/** A vision model that can read pages on the local server. */
interface VisionModelEntry {
  /** Its name on the server. Without a tag, the tag "latest" is meant. */
  readonly id: string;
  readonly name: string;
  readonly size: string;
  /** The video memory that it needs. */
  readonly vramMB: number;
  readonly description: string;
  /** False for a model that is only used where the server has it already. */
  readonly downloadable: boolean;
  /** Shown as recommended only together with its evidence, such as a measurement. */
  readonly recommended: boolean;
  readonly recommendationEvidence?: string;
}

const entry = (
  id: string,
  name: string,
  size: string,
  vramMB: number,
  description: string,
  downloadable = true,
): VisionModelEntry => ({ id, name, size, vramMB, description, downloadable, recommended: false });

const installedOnly = false;

const visionModelCatalogue: readonly VisionModelEntry[] = [
  entry('moondream', 'Moondream', '1 GB', 2000, 'Compact vision model'),
  entry('qwen3-vl:2b', 'Qwen 3 VL 2B', '2 GB', 4000, '2B vision model'),
  entry('gemma4:e2b', 'Gemma 4 E2B', '3 GB', 4000, 'Compact Gemma vision model'),
  entry('qwen3-vl:4b', 'Qwen 3 VL 4B', '3 GB', 4000, '4B vision model'),
  entry('gemma4:e4b', 'Gemma 4 E4B', '5 GB', 6000, 'Gemma vision model'),
  entry('qwen3-vl:8b', 'Qwen 3 VL 8B', '6 GB', 8000, '8B vision model'),
  entry('gemma4:26b', 'Gemma 4 26B MoE', '17 GB', 10000, '26B mixture-of-experts vision model'),
  entry('qwen2.5vl:7b', 'Qwen 2.5 VL 7B', '5 GB', 6000, '7B vision model'),
  entry('qwen2.5vl:3b', 'Qwen 2.5 VL 3B', '2 GB', 3000, 'Use an existing installation', installedOnly),
  entry('llama3.2-vision:11b', 'Llama 3.2 Vision 11B', '7 GB', 8000, 'Use an existing installation', installedOnly),
  entry('glm-ocr', 'GLM-OCR', '2.7 GB', 4000, 'Original-language transcription', installedOnly),
  entry('glm-ocr:bf16', 'GLM-OCR BF16', '2.7 GB', 4000, 'Original-language transcription', installedOnly),
  entry('deepseek-ocr:latest', 'DeepSeek OCR', '6.7 GB', 8000, 'Use an existing installation', installedOnly),
];

export const defaultVisionModel = 'qwen3-vl:8b';

export const downloadableVisionModels = visionModelCatalogue.filter(({ downloadable }) => downloadable);

/** The id with its tag. A colon before the last slash belongs to a host and its port. */
function withDefaultTag(id: string): string {
  const name = id.trim();
  return name.lastIndexOf(':') > name.lastIndexOf('/') ? name : `${name}:latest`;
}

/** Whether two ids name the same model: "moondream" is "moondream:latest". */
export const sameModelId = (a: string, b: string): boolean => withDefaultTag(a) === withDefaultTag(b);

export const findVisionModel = (id: string): VisionModelEntry | undefined =>
  visionModelCatalogue.find((model) => sameModelId(model.id, id));

export const isDownloadableVisionModel = (id: unknown): id is string =>
  typeof id === 'string' && findVisionModel(id)?.downloadable === true;

export function hasRecommendationEvidence(id: string): boolean {
  const model = findVisionModel(id);
  return Boolean(model?.recommended && model.recommendationEvidence);
}

/** Whether the name alone says that the model only writes down what it reads, in the document's own language. */
export const isOcrModelName = (id: string): boolean => /(^|\/)glm-ocr:[^/]*$/i.test(withDefaultTag(id));
