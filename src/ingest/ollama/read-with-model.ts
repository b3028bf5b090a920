import { readFile } from 'node:fs/promises';
import { detectTextLanguage } from '../../shared/detect-text-language';
import { logEvent } from '../../shared/logging/log-event';
import { retryWithBackoff } from '../../shared/node/retry';
import type { PageOptions } from '../ocr/ocr-engine';
import type { PageImage } from '../pages/page-image';
import { ocrAnswerSchema, type ParsedOcrAnswer, parseOcrAnswer, streamPageText } from './page-answer';
import { normalizeLanguageTag, pagePrompt, transcriptionPrompt } from './page-prompt';
import type { VisionModel } from './vision-model';

const emptyResponse = 'OCR response empty';
const retryableErrors = ['500', 'ECONNRESET', 'ETIMEDOUT', emptyResponse, 'Cannot connect to Ollama'];

/** Reads one page, and tries again when the server or the model has failed for a moment. */
export async function readWithModel(
  model: VisionModel,
  image: PageImage,
  options: PageOptions,
): Promise<ParsedOcrAnswer> {
  const { signal } = options;
  await model.open(signal);
  const read = model.onlyTranscribes ? transcriber(model, options) : generalReader(model, options);
  const { pageNumber } = image;
  let stream = options.onText;
  return retryWithBackoff(
    async () => {
      const base64 = image.base64 ?? (await readImageBase64(image));
      logEvent('ollama.page.start', { page: pageNumber });
      const listener = stream;
      stream = undefined; // a second try would show the beginning of the page twice
      const page = await read(base64, pageNumber, listener);
      const text = page.text.trim();
      const saysBlank = page.flags !== undefined; // only an answer in the asked form has them
      if (!text && !saysBlank) throw new Error(`The model found no text on page ${pageNumber}`);
      return { ...page, text };
    },
    { maxRetries: 2, initialDelayMs: 5000, maxDelayMs: 15_000, retryableErrors, signal },
    `ollama-page-${pageNumber}`,
  );
}

type Reader = (image: string, pageNumber: number, onText: PageOptions['onText']) => Promise<ParsedOcrAnswer>;

/** Reads with a model that follows instructions: it can translate, and tells what is wrong with a page. */
function generalReader(model: VisionModel, options: PageOptions): Reader {
  const { previousText = '', signal } = options;
  return async (image, pageNumber, onText) => {
    const question = {
      prompt: pagePrompt(pageNumber, options),
      images: [image],
      temperature: model.temperature,
    };
    const structured = { ...question, format: ocrAnswerSchema };
    let answer = await model.ask(structured, signal, onText && streamPageText(onText));
    if (!answer) {
      logEvent('ollama.emptyStructured');
      answer = await model.ask(question, signal);
    }
    if (!answer) throw new Error(emptyResponse);
    const page = parseOcrAnswer(answer);
    const text = stripEchoedContext(page.text, previousText);
    const isTranslated = normalizeLanguageTag(options.outputLanguage) !== undefined;
    const detectedLanguage = page.detectedLanguage ?? (isTranslated ? undefined : detectTextLanguage(text));
    return { ...page, text, detectedLanguage };
  };
}

/** Reads with a model that writes down what it sees. Fails when a language is asked for that isn't the document's own. */
function transcriber(model: VisionModel, { outputLanguage = '', sourceLanguageHint, signal }: PageOptions): Reader {
  const refusal = new Error(
    `The model "${model.name}" can't translate. Choose another one, or the page's own language.`,
  );
  const wanted = outputLanguage
    .trim()
    .toLowerCase()
    .replace(/^auto$/, '');
  const output = normalizeLanguageTag(wanted);
  const source = normalizeLanguageTag(sourceLanguageHint);
  if (wanted && (!output || (source && source !== output))) throw refusal;
  const mustVerify = output !== undefined && source === undefined;

  return async (image, _pageNumber, onText) => {
    const question = { prompt: transcriptionPrompt, images: [image], temperature: 0 };
    const text = await model.ask(question, signal, mustVerify ? undefined : onText);
    if (!text) throw new Error(emptyResponse);
    const detectedLanguage = source ?? detectTextLanguage(text) ?? undefined;
    if (mustVerify && !detectedLanguage) throw new Error('The language of the page could not be determined');
    if (mustVerify && detectedLanguage !== output) throw refusal;
    return { text, detectedLanguage };
  };
}

const readImageBase64 = ({ path, pageNumber }: PageImage): Promise<string> =>
  readFile(path, 'base64').catch((cause) => {
    throw new Error(`The image file of page ${pageNumber} is missing: ${path}`, { cause });
  });

/** Some models begin a page with what they were told of the page before. */
function stripEchoedContext(answer: string, previousText: string): string {
  const previous = previousText.replaceAll('\r', '').trim();
  const text = answer.replaceAll('\r', '').trimStart();
  return (previous && text.startsWith(previous) && text.slice(previous.length).trimStart()) || answer;
}
