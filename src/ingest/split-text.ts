/** Where a text may be cut, the best places first. */
const boundaries = [/(?<=\n\n)(?=[^\n])/, /(?<=\n)/, /(?<=[.!?…]\s)/, /(?<=\s)(?=\S)/, /(?:)/u];

/**
 * Cuts a text into pieces that fit, as few as possible: between paragraphs, and only inside one that is too long by
 * itself. Joined, the pieces are the text again.
 */
export function splitText(text: string, fits: (piece: string) => boolean, [boundary, ...finer] = boundaries): string[] {
  if (!boundary || fits(text)) return [text];
  const pieces: string[] = [];
  let piece = '';
  for (const part of text.split(boundary)) {
    if (fits(piece + part)) {
      piece += part;
      continue;
    }
    if (piece) pieces.push(piece);
    const cut = splitText(part, fits, finer);
    piece = cut.pop()!;
    pieces.push(...cut);
  }
  return [...pieces, piece];
}

/** Room for a few sentences, however small the context window is set. */
const leastTokens = 100;

/** Whether a text and an answer of the same length fit into a model's context window, next to what else is asked. */
export const fitsContextWindow =
  (contextWindow: number, promptTokens: number) =>
  (text: string): boolean =>
    estimateTokens(text) <= Math.max(leastTokens, (contextWindow - promptTokens) / 2);

/** A cautious guess: a token for three bytes of a word, and one for each digit and sign. */
const estimateTokens = (text: string): number =>
  Buffer.byteLength(text) / 3 + ((text.match(/[^\p{L}\s]/gu)?.length ?? 0) * 2) / 3;

/** Rewrites a text piece by piece. The white space around each piece stays. */
export async function rewritePieces(
  pieces: readonly string[],
  rewrite: (piece: string) => Promise<string>,
): Promise<string> {
  const rewritten: string[] = [];
  for (const piece of pieces) {
    const core = piece.trim();
    const start = piece.indexOf(core);
    const [before, after] = [piece.slice(0, start), piece.slice(start + core.length)];
    rewritten.push(before + (core && (await rewrite(core))) + after);
  }
  return rewritten.join('');
}
