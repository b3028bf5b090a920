/*
 * Asks one model for seven kinds of values by English words, each paired with one of the app's
 * labels. The constructor only hands `ModelEngine` a function, so nothing is fetched or built
 * before the first `load`; the base class then keeps the model and answers `detect`.
 */
import { primarySubtag } from '../../shared/language-codes';
import type { PiiLabel } from '../../shared/pii';
import { ensureModelFiles } from '../models/ensure-model-files';
import { gliner2FileList, resolveGliner2Variant } from '../models/model-files';
import { ModelEngine } from './model-engine';
import { loadSpanExtractor } from './span-extractor';

/** What the model is asked for, and the label for it. */
const wanted: readonly (readonly [words: string, label: PiiLabel])[] = [
  ['person', 'private_person'],
  ['address', 'private_address'],
  ['date', 'private_date'],
  ['email', 'private_email'],
  ['phone number', 'private_phone'],
  ['identification number', 'private_id'],
  ['organization', 'private_org'],
];

const languages = ['pl'];

/** Finds names, addresses and more in Polish text. */
export class Gliner2Engine extends ModelEngine {
  constructor() {
    super('gliner2', async (onPercent) => {
      const files = await ensureModelFiles('gliner2', onPercent);
      // Taken by position: the list must name the model, the tokenizer and its configuration in
      // this order.
      const [model, tokenizer, tokenizerConfig] = gliner2FileList(resolveGliner2Variant()).map(
        (file) => files.get(file)!,
      );
      return loadSpanExtractor(
        { model: model!, tokenizer: tokenizer!, tokenizerConfig: tokenizerConfig! },
        wanted,
        onPercent,
      );
    });
  }

  supportsLanguage(language: string | undefined): boolean {
    // Without a primary subtag the '' is not in the list, so an unknown language is refused.
    return languages.includes(primarySubtag(language) ?? '');
  }
}
