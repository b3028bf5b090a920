import { builtInOcr, supportedOcrProviders } from '../../shared/ocr-providers';
import type { OcrConfig, OcrEngine } from './ocr-engine';
import { TesseractOcrEngine } from './tesseract-engine';

/** Offered by earlier versions, which sent pages to servers outside. */
const retiredOcrProviders: readonly string[] = ['gemini', 'openai', 'anthropic', 'openrouter'];

export class UnsupportedOcrProviderError extends Error {
  override readonly name = 'UnsupportedOcrProviderError';
  readonly provider: string;

  constructor(provider: string) {
    const fault = retiredOcrProviders.includes(provider) ? 'is no longer offered' : 'is not known';
    super(`The OCR provider "${provider}" ${fault}. Choose one of these: ${supportedOcrProviders.join(', ')}.`);
    this.provider = provider;
  }
}

/** The engine that the configuration asks for. It loads what it needs with the first page, or with `initialize`. */
export async function createOcrClient(config: OcrConfig): Promise<OcrEngine> {
  const provider = config.ocrProvider ?? builtInOcr;
  if (provider === builtInOcr) return new TesseractOcrEngine(config.tesseract);
  if (provider !== 'ollama') throw new UnsupportedOcrProviderError(provider);
  if (!config.ollama) throw new Error('Ollama configuration is required');
  const { OllamaOcrClient } = await import('../ollama/ollama-client');
  return new OllamaOcrClient(config.ollama);
}
