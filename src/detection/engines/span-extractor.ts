/*
 * Finds personal data with an ONNX model that reads the wanted kinds as words in front of the
 * text. The prompt is built once at load and leads every run. detect cuts a text into words and
 * windows that fit beside the prompt, and score rates runs of words for each kind. bestApart
 * settles overlaps within a window, and mergeWindowFinds joins the windows.
 */
import type { PiiLabel } from '../../shared/pii';
import type { DetectionModel } from './model-engine';
import { loadOnnxModel, type ModelInputs } from './onnx-model';
import type { EngineSpan } from './pii-engine';
import { mergeWindowFinds, planWindows, segmentText } from './text-windows';
import { loadTokenizer } from './tokenizer';

const windowTokens = 512;
const overlapTokens = 64;
/** A span holds at most so many words. */
const mostWords = 12;
/**
 * Also the chance that a raw score of 0 gives, so only scores of 0 and above pass.
 */
const leastScore = 0.5;

interface Word {
  readonly start: number;
  readonly end: number;
  readonly ids: readonly number[];
}

interface Candidate {
  /** Words, both inclusive. */
  readonly first: number;
  readonly last: number;
  readonly label: PiiLabel;
  readonly score: number;
}

/**
 * Parts joined by hyphens or underscores are one word, and any other sign is a word by itself:
 * "e-mail: x" gives "e-mail", ":" and "x".
 */
const wordPattern = /[\p{L}\p{M}\p{N}_]+(?:[-_][\p{L}\p{M}\p{N}_]+)*|\S/gu;

/**
 * Loads a model that is told what to look for in words, and answers how well each run of words fits each of them.
 * `wanted` holds those words and the labels they stand for.
 */
export async function loadSpanExtractor(
  files: { readonly model: string; readonly tokenizer: string; readonly tokenizerConfig: string },
  wanted: readonly (readonly [words: string, label: PiiLabel])[],
  onPercent: (percent: number) => void,
): Promise<DetectionModel> {
  const tokenizer = await loadTokenizer(files.tokenizer, files.tokenizerConfig);
  const idOf = (token: string) => {
    const id = tokenizer.idOf(token);
    if (id === undefined) throw new Error(`The tokenizer does not know ${token}`);
    return id;
  };
  const mark = idOf('<<ENT>>');
  // The order of wanted counts: the place of a kind here is its place in the scores, by which the
  // label is found again.
  const prompt = [
    ...tokenizer.begin,
    ...wanted.flatMap(([words]) => [mark, ...tokenizer.encode(words).ids]),
    idOf('<<SEP>>'),
  ];
  onPercent(96);
  const model = await loadOnnxModel(files.model);

  const score = async (words: readonly Word[]): Promise<Candidate[]> => {
    const ids = [...prompt, ...words.flatMap((word) => word.ids), ...tokenizer.end];
    // Marks the first token of each word with the word's number from 1, and the rest with 0: words
    // of two tokens and one give 1, 0, 2.
    const firstTokens = words.flatMap((word, i) => word.ids.map((_id, k) => (k === 0 ? i + 1 : 0)));
    const spans = words.flatMap((_word, first) =>
      Array.from({ length: mostWords }, (_, width) => [first, first + width]),
    );
    // Runs that reach beyond the last word stay in the list, because the model answers mostWords
    // runs for every word. They are masked here and sent as [0, 0], so no index points past the
    // text.
    const fits = spans.map(([, last]) => (last! < words.length ? 1 : 0));
    const inputs: ModelInputs = {
      input_ids: { data: ids, dims: [1, ids.length] },
      attention_mask: { data: ids.map(() => 1), dims: [1, ids.length] },
      words_mask: {
        data: [...prompt.map(() => 0), ...firstTokens, ...tokenizer.end.map(() => 0)],
        dims: [1, ids.length],
      },
      text_lengths: { data: [words.length], dims: [1, 1] },
      span_idx: { data: spans.flatMap((span, i) => (fits[i] ? span : [0, 0])), dims: [1, spans.length, 2] },
      span_mask: { data: fits, dims: [1, spans.length] },
    };
    const { data, dims } = await model.run(inputs);
    const expected = [1, words.length, mostWords, wanted.length];
    // The scores are read by their place in a flat array, so another shape would silently pair
    // them with wrong runs or labels.
    if (dims.join() !== expected.join()) throw new Error(`The model answers ${dims} scores, not ${expected}`);
    return spans.flatMap(([first, last], span) =>
      wanted.flatMap(([, label], i) => {
        const chance = 1 / (1 + Math.exp(-data[span * wanted.length + i]!));
        return fits[span] && chance >= leastScore ? [{ first: first!, last: last!, label, score: chance }] : [];
      }),
    );
  };
  // A trial run on one word: a model whose inputs or answer do not fit fails while loading, not at
  // the first text.
  await score([{ start: 0, end: 1, ids: tokenizer.encode('a').ids }]);
  onPercent(100);

  return {
    async detect(text) {
      const segments = segmentText(text, overlapTokens, (part, start) => {
        const content = [...part.matchAll(wordPattern)].map(({ 0: word, index }): Word => {
          // The match counts from the start of its part, but spans are cut from the whole text
          // later.
          const at = start + index;
          return { start: at, end: at + word.length, ids: tokenizer.encode(word).ids };
        });
        return { content, size: content.reduce((sum, { ids }) => sum + ids.length, 0) };
      });
      // Every window carries the prompt, so more wanted words leave less room for text: 60 prompt
      // tokens and one end token leave 451.
      const budget = windowTokens - prompt.length - tokenizer.end.length;
      const windows = [];
      for (const { from, to } of planWindows(segments, budget, overlapTokens)) {
        const words = segments.slice(from, to).flatMap(({ content }) => content);
        const spans = bestApart(await score(words)).map(({ first, last, label, score: confidence }): EngineSpan => {
          const [start, end] = [words[first]!.start, words[last]!.end];
          return { start, end, text: text.slice(start, end), label, confidence };
        });
        windows.push({ start: words[0]!.start, end: words.at(-1)!.end, spans });
      }
      return mergeWindowFinds(windows);
    },
  };
}

/** The best candidates that share no word. */
function bestApart(candidates: readonly Candidate[]): Candidate[] {
  // Greedy, by score: words 0 to 1 with 0.9 shut out words 1 to 2 with 0.8, while word 3 with 0.6
  // stays. On a tie the earlier candidate wins.
  const chosen: Candidate[] = [];
  for (const candidate of [...candidates].sort((a, b) => b.score - a.score)) {
    const { first, last } = candidate;
    if (chosen.every((other) => last < other.first || first > other.last)) chosen.push(candidate);
  }
  return chosen;
}
