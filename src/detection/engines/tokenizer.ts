import { readFile } from 'node:fs/promises';
import { type TokenOffsets, tokenOffsets } from './token-offsets';

export interface EncodedText extends TokenOffsets {
  readonly ids: readonly number[];
}

export interface OffsetTokenizer {
  /** The ids of a text without the signs that begin and end a model's input, and where each token stands. */
  encode(text: string): EncodedText;
  /** The id of a token of the vocabulary. */
  idOf(token: string): number | undefined;
  /** The ids that begin and end a model's input. */
  readonly begin: readonly number[];
  readonly end: readonly number[];
}

const readJson = async (path: string) => JSON.parse(await readFile(path, 'utf8'));

/** Reads a model's tokenizer files. */
export async function loadTokenizer(tokenizerPath: string, configPath: string): Promise<OffsetTokenizer> {
  const { Tokenizer } = await import('@huggingface/tokenizers');
  const data = await readJson(tokenizerPath);
  const tokenizer = new Tokenizer(data, await readJson(configPath));
  const byteLevel = /"ByteLevel"/.test(JSON.stringify([data.pre_tokenizer, data.decoder]));
  const bare = tokenizer.encode('a', { add_special_tokens: false }).ids;
  const whole = tokenizer.encode('a').ids;
  const at = whole.findIndex((_id, i) => bare.every((id, k) => whole[i + k] === id));
  return {
    encode(text) {
      const { ids, tokens } = tokenizer.encode(text, { add_special_tokens: false });
      return { ids, ...tokenOffsets(text, tokens, byteLevel) };
    },
    idOf: (token) => tokenizer.token_to_id(token),
    begin: whole.slice(0, at),
    end: whole.slice(at + bare.length),
  };
}
