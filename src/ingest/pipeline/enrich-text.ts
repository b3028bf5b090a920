import { logEvent } from '../../shared/logging/log-event';
import type { OcrEngine } from '../ocr/ocr-engine';
import { withDeeperHeadings } from '../parsed-chapter';
import { fitsContextWindow, rewritePieces, splitText } from '../split-text';

const enrichmentInstruction =
  'Make the structure of the text below visible. Put every heading on a line of its own that begins with "#### ". ' +
  'Join lines that were broken in the middle of a sentence. Put an empty line between paragraphs, and every entry of ' +
  'a list on a line of its own. Keep each word, name and number exactly as it is, in its order and in its language. ' +
  'Answer with the text alone.';
const instructionTokens = 150;
/** Shorter texts have no structure to show. */
const leastLength = 50;
const hasStructure = (chunk: string): boolean => chunk.length >= leastLength && !/^#{1,3}\s/.test(chunk);

interface EnrichedText {
  readonly text: string;
  /** Those that keep their text as it was, of all that the model was asked about. */
  readonly failedChunks: number;
  readonly totalChunks: number;
}

/**
 * Has a language model show the structure of a document: headings, paragraphs and lists. It can't change a word, for a
 * piece that comes back with other words keeps its text as it was. So does all that is left when the signal aborts.
 */
export async function enrichTextWithAI(
  text: string,
  client: OcrEngine,
  signal?: AbortSignal,
  onProgress?: (done: number, total: number) => void,
): Promise<EnrichedText> {
  if (!client.enrichText) {
    logEvent('pipeline.enrich.unsupported');
    return { text, failedChunks: 0, totalChunks: 0 };
  }
  await client.initialize(signal).catch((error) => {
    if (!signal?.aborted) throw error;
  });
  // The chapters are found by their heading lines later, so these stay out of it.
  const parts = text.split(/^(#{1,3}[ \t].*\n?)/m);
  const fits = fitsContextWindow(client.contextWindow ?? 4096, instructionTokens);
  const chunks = parts.flatMap((part, index) => (index % 2 ? [part] : splitText(part, fits)));
  const count = chunks.filter((chunk) => hasStructure(chunk.trim())).length;
  let totalChunks = 0;
  let failedChunks = 0;
  const enriched = await rewritePieces(chunks, async (chunk) => {
    if (signal?.aborted || !hasStructure(chunk)) return chunk;
    onProgress?.(totalChunks, count);
    totalChunks++;
    try {
      const answer = await client.enrichText!(chunk, enrichmentInstruction, signal);
      if (wordsOf(answer) !== wordsOf(chunk)) throw new Error('The model has changed words');
      return withDeeperHeadings(answer);
    } catch (error) {
      logEvent('pipeline.enrich.chunkFailed', { chunk: totalChunks }, error);
      failedChunks++;
      return chunk;
    }
  });
  onProgress?.(count, count);
  if (failedChunks) logEvent('pipeline.enrich.fallback', { failed: failedChunks, total: totalChunks });
  return { text: enriched, failedChunks, totalChunks };
}

/** All letters and digits, and the guards of brackets: what is left of a text without its structure. */
const wordsOf = (text: string): string => text.normalize('NFC').replace(/[^\p{L}\p{M}\p{N}\u2060]/gu, '');
