import type { MultiLanguageMode } from '../../shared/extraction';
import type { ExtractionType } from '../../shared/project';

/** Local models write these better from the page itself than by translating. */
const complexScripts = new Set(['ja', 'zh', 'ko', 'ar', 'he', 'th', 'hi', 'ta', 'vi', 'ru', 'uk', 'bg', 'el']);

/** How a document comes into another language: by translating its text, or by reading its pages again. */
export const extractionTypeFor = (targetLanguage: string, mode: MultiLanguageMode): ExtractionType =>
  mode === 'parallel-ocr' || complexScripts.has(targetLanguage.toLowerCase()) ? 'ocr' : 'translation';
