import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import type { OcrEngine } from '../ocr/ocr-engine';
import { languageName } from '../ocr/ocr-languages';
import { fitsContextWindow, rewritePieces, splitText } from '../split-text';

interface Translation {
  /** "auto" when it isn't known. */
  readonly sourceLanguage: string;
  readonly targetLanguage: string;
  /** Asks to keep paragraphs, lists and line breaks, unless it is false. */
  readonly preserveFormatting?: boolean;
  readonly signal?: AbortSignal;
}

/** Engines read images. This one is blank, so that all they have to go by is the text that comes with it. */
const blankImage = {
  path: '',
  pageNumber: 1,
  format: 'png',
  base64:
    'iVBORw0KGgoAAAANSUhEUgAAAEAAAABAAQMAAACQp+OdAAAAA1BMVEX///+nxBvIAAAACXBIWXMAAAPoAAAD6AG1e1JrAAAAD0lEQVQoz2NgGAWjgHwAAAJAAAGMxat3AAAAAElFTkSuQmCC',
};

/** An engine takes no longer text with a page. */
const maxPromptLength = 5000;
/** What the rules, the engine's own instructions and the blank image take. */
const instructionTokens = 900;

/** The page's text in another language. A long page is translated in pieces, so that none of it is cut off. */
export async function translatePage(client: OcrEngine, text: string, translation: Translation): Promise<string> {
  const { sourceLanguage, targetLanguage, signal } = translation;
  logEvent('translate.start', { source: sourceLanguage, target: targetLanguage });
  const hasRoom = fitsContextWindow(client.contextWindow ?? 4096, instructionTokens);
  const fits = (piece: string) => hasRoom(piece) && translationPrompt(piece, translation).length < maxPromptLength;
  try {
    return await rewritePieces(splitText(text.trim(), fits), async (piece) => {
      const previousText = translationPrompt(piece, translation);
      const options = { previousText, outputLanguage: targetLanguage, signal };
      const { text: translated } = await client.processImage(blankImage, options);
      if (!translated) throw new Error('The model has left out a part of the text.');
      return translated;
    });
  } catch (error) {
    signal?.throwIfAborted();
    logEvent('translate.failed', {}, error);
    throw new Error(`The translation failed. ${errorMessageOf(error)}`, { cause: error });
  }
}

function translationPrompt(text: string, translation: Translation): string {
  const { sourceLanguage, targetLanguage, preserveFormatting = true } = translation;
  const target = languageName(targetLanguage);
  const source = sourceLanguage === 'auto' ? '' : ` from ${languageName(sourceLanguage)}`;
  return `Translate the text below${source} into ${target}.

IMPORTANT RULES:
- Provide ONLY the translated text, no explanations or notes
- Maintain the original meaning and tone
- Use natural, fluent ${target}
${preserveFormatting ? '- Keep the paragraphs, lists and line breaks of the original' : ''}

TEXT TO TRANSLATE:
${text}

TRANSLATION:`;
}
