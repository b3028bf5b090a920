import type { PiiLabel } from '../../shared/pii';
import { ensureModelFiles } from '../models/ensure-model-files';
import { ModelEngine } from './model-engine';
import { loadTokenClassifier } from './token-classifier';

const labels: readonly PiiLabel[] = [
  'account_number',
  'private_address',
  'private_date',
  'private_email',
  'private_person',
  'private_phone',
  'private_url',
  'secret',
];

/** The model's classes in the order of its output. No file beside the model names them. */
export const opfClasses: readonly string[] = [
  'O',
  ...labels.flatMap((label) => ['B', 'I', 'E', 'S'].map((part) => `${part}-${label}`)),
];

/** Finds names, addresses and dates, Slavic names among them. */
export class OpfEngine extends ModelEngine {
  constructor() {
    super('opf', async (onPercent) => {
      const files = await ensureModelFiles('opf', onPercent);
      return loadTokenClassifier(
        {
          model: files.get('model_q4.onnx')!,
          tokenizer: files.get('tokenizer.json')!,
          tokenizerConfig: files.get('tokenizer_config.json')!,
        },
        opfClasses,
        onPercent,
      );
    });
  }
}
