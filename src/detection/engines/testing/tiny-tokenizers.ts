/* Tokenizer files for tests. */

const special = ['<s>', '</s>', '<unk>'];

const template = {
  type: 'TemplateProcessing',
  single: [
    { SpecialToken: { id: '<s>', type_id: 0 } },
    { Sequence: { id: 'A', type_id: 0 } },
    { SpecialToken: { id: '</s>', type_id: 0 } },
  ],
  pair: [],
  special_tokens: Object.fromEntries(
    ['<s>', '</s>'].map((token, id) => [token, { id: token, ids: [id], tokens: [token] }]),
  ),
};

const addedTokens = (tokens: readonly string[]) =>
  tokens.map((content, id) => ({
    ...{ id, content, single_word: false, lstrip: false, rstrip: false, normalized: false, special: true },
  }));

/** Knows whole words, "▁" for the blank before them; all else is one unknown sign. Ids: 0 to 2, `more`, then the words. */
export function wordTokenizer(words: readonly string[], more: readonly string[] = []) {
  const vocab = [...special, ...more, ...words];
  const metaspace = { type: 'Metaspace', replacement: '▁', prepend_scheme: 'always', split: true };
  return {
    version: '1.0',
    added_tokens: addedTokens([...special, ...more]),
    normalizer: { type: 'NFKC' },
    pre_tokenizer: metaspace,
    post_processor: template,
    decoder: metaspace,
    model: { type: 'Unigram', unk_id: 2, vocab: vocab.map((word) => [word, -1]) },
  };
}

/** The signs that stand for the 256 bytes. */
export const byteSigns = Array.from({ length: 256 }, (_, byte) => byte).map((byte, _i, all) => {
  const shown = (b: number) => (b >= 33 && b <= 126) || (b >= 161 && b <= 172) || b >= 174;
  return String.fromCharCode(shown(byte) ? byte : 256 + all.slice(0, byte).filter((b) => !shown(b)).length);
});

/** Knows every byte and the words, written in byte signs ("Ġ" for a blank). Ids: 0 to 2, the bytes, then the words. */
export function byteTokenizer(words: readonly string[]) {
  const pieces = words.flatMap((word) => [...word].slice(1).map((_sign, i) => word.slice(0, i + 2)));
  const merges = [...new Set(pieces)].map((piece) => `${piece.slice(0, -1)} ${piece.slice(-1)}`);
  const rest = [...new Set(pieces)].filter((piece) => !words.includes(piece));
  const vocab = [...special, ...byteSigns, ...words, ...rest];
  const byteLevel = { type: 'ByteLevel', add_prefix_space: false, trim_offsets: true, use_regex: true };
  return {
    version: '1.0',
    added_tokens: addedTokens(special),
    normalizer: null,
    pre_tokenizer: byteLevel,
    post_processor: template,
    decoder: byteLevel,
    model: { type: 'BPE', vocab: Object.fromEntries(vocab.map((token, id) => [token, id])), merges },
  };
}
