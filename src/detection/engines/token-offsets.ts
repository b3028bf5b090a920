export interface TokenOffsets {
  readonly starts: readonly number[];
  /** Exclusive. */
  readonly ends: readonly number[];
}

/**
 * Where each token of a text stands, in UTF-16 units. Tokens of a byte-level tokenizer write one sign for each byte of
 * the text and are laid along it; all others are looked for from left to right.
 */
export const tokenOffsets = (text: string, tokens: readonly string[], byteLevel: boolean): TokenOffsets =>
  (byteLevel && layBytes(text, tokens)) || searchForward(text, tokens);

const bytesOf = (codePoint: number) => (codePoint < 0x80 ? 1 : codePoint < 0x800 ? 2 : codePoint < 0x10000 ? 3 : 4);

/** Undefined when the tokens hold more or fewer bytes than the text. */
function layBytes(text: string, tokens: readonly string[]): TokenOffsets | undefined {
  const starts: number[] = [];
  const ends: number[] = [];
  let at = 0;
  let open = 0; // bytes of the sign at `at` that earlier tokens have taken
  for (const [i, token] of tokens.entries()) {
    const addedBlank = i === 0 && token.startsWith('Ġ') && !text.startsWith(' ');
    let left = token.length - (addedBlank ? 1 : 0);
    starts.push(at);
    let end = at;
    while (left > 0) {
      const codePoint = text.codePointAt(at);
      if (codePoint === undefined) return undefined;
      const width = codePoint > 0xffff ? 2 : 1;
      const taken = Math.min(left, bytesOf(codePoint) - open);
      left -= taken;
      open += taken;
      end = at + width;
      if (open === bytesOf(codePoint)) {
        at = end;
        open = 0;
      }
    }
    ends.push(end);
  }
  return at === text.length ? { starts, ends } : undefined;
}

const fold = (text: string) => text.normalize('NFKC').toLowerCase();

function searchForward(text: string, tokens: readonly string[]): TokenOffsets {
  let folded = '';
  const origins: number[] = []; // for each unit of the folded text, where its sign begins
  for (let at = 0; at < text.length; ) {
    const sign = String.fromCodePoint(text.codePointAt(at)!);
    const plain = fold(sign);
    folded += plain;
    for (let i = 0; i < plain.length; i++) origins.push(at);
    at += sign.length;
  }
  origins.push(text.length);

  const starts: number[] = [];
  const ends: number[] = [];
  let from = 0;
  for (const token of tokens) {
    const piece = fold(token.replace(/^##|[▁Ġ]/g, ''));
    const found = piece ? folded.indexOf(piece, from) : from;
    if (found < 0) {
      // Unknown to the tokenizer: it lies somewhere before the next token that is found.
      starts.push(origins[from]!);
      ends.push(origins[from]!);
      continue;
    }
    starts.push(origins[found]!);
    from = found + piece.length;
    // A sign that became several may be shared by two tokens.
    let end = from;
    while (end < folded.length && end > found && origins[end] === origins[end - 1]) end++;
    ends.push(piece ? origins[end]! : origins[found]!);
  }
  for (let i = tokens.length - 2; i >= 0; i--) {
    if (ends[i] === starts[i] && tokens[i] !== '▁') ends[i] = Math.max(ends[i]!, starts[i + 1]!);
  }
  return { starts, ends };
}
