import { isLocalOllamaUrl } from '../shared/local-ollama';
import { builtInOcr, isSupportedOcrProvider } from '../shared/ocr-providers';
import type { SettingsStore } from '../shared/services';

/** Settings of earlier versions, which read pages and texts on servers outside. */
const retiredKeys = [
  'geminiThinkingPreset',
  'geminiModel',
  'geminiOcrModel',
  'openrouterOcrModel',
  'narrationModel',
  'narrationProvider',
];

/** Removes what this version no longer reads with, and answers the keys that it changed. */
export function removeRetiredOcrSettings(store: SettingsStore): string[] {
  const has = (key: string) => store.get(key) !== undefined;
  const changed: string[] = [];
  if (has('ocrProvider') && !isSupportedOcrProvider(store.get('ocrProvider'))) {
    store.set('ocrProvider', builtInOcr);
    changed.push('ocrProvider');
  }
  const baseUrl = store.get('ollama.baseUrl');
  const isRemote = typeof baseUrl === 'string' && !isLocalOllamaUrl(baseUrl);
  const unwanted = [
    ...retiredKeys.filter(has),
    ...(isRemote ? ['ollama.baseUrl'] : []),
    ...['openaiOcrModel', 'anthropicModel'].filter(has),
  ];
  for (const key of unwanted) store.delete(key);
  return [...changed, ...unwanted];
}
