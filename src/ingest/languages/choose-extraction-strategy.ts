import type { MultiLanguageMode } from '../../shared/extraction';
import { logEvent } from '../../shared/logging/log-event';
import type { ExtractionType } from '../../shared/project';

/** Local models write these better from the page itself than by translating. */
const complexScripts = new Set(['ja', 'zh', 'ko', 'ar', 'he', 'th', 'hi', 'ta', 'vi', 'ru', 'uk', 'bg', 'el']);

interface ExtractionStrategy {
  readonly type: 'translation' | 'full-ocr';
  readonly reason: string;
}

/** How a document comes into another language: by translating its text, or by reading its pages again. */
export function chooseExtractionStrategy(
  sourceLanguage: string,
  targetLanguage: string,
  mode: MultiLanguageMode = 'smart',
): ExtractionStrategy {
  const target = targetLanguage.toLowerCase();
  if (target === sourceLanguage.toLowerCase()) return { type: 'translation', reason: 'Already in this language' };
  if (mode === 'parallel-ocr') return { type: 'full-ocr', reason: 'Asked for by the user' };
  if (complexScripts.has(target)) {
    return { type: 'full-ocr', reason: `Target language (${target}) needs the page images` };
  }
  return { type: 'translation', reason: 'Translation of the text is enough' };
}

/** How the text in the target language will have come about. The choice and its reason are noted in the log. */
export function extractionTypeFor(
  sourceLanguage: string,
  targetLanguage: string,
  mode: MultiLanguageMode,
): ExtractionType {
  const { type: strategy, reason } = chooseExtractionStrategy(sourceLanguage, targetLanguage, mode);
  logEvent('extraction.language.strategy', { lang: targetLanguage, strategy, reason });
  return strategy === 'full-ocr' ? 'ocr' : 'translation';
}
