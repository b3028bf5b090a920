/*
 * Fetches the model files where needed, reads the class names from the model's config and hands
 * both to the token classifier.
 */
import { readFile } from 'node:fs/promises';
import { ensureModelFiles } from '../models/ensure-model-files';
import { ModelEngine } from './model-engine';
import { loadTokenClassifier } from './token-classifier';

/** Finds names, addresses, contact details, identifiers and companies in 22 languages. */
export class ZefEngine extends ModelEngine {
  constructor() {
    super('zef', async (onPercent) => {
      const files = await ensureModelFiles('zef', onPercent);
      const { id2label = {} } = JSON.parse(await readFile(files.get('config.json')!, 'utf8'));
      // A name's place in the list must equal its class number, hence the order by number: as
      // strings, "10" would come before "2".
      const ids = Object.keys(id2label).sort((a, b) => Number(a) - Number(b));
      return loadTokenClassifier(
        {
          model: files.get('model_int8.onnx')!,
          tokenizer: files.get('tokenizer.json')!,
          tokenizerConfig: files.get('tokenizer_config.json')!,
        },
        ids.map((id) => id2label[id]),
        onPercent,
      );
    });
  }
}
