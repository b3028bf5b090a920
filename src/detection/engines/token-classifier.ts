/*
 * Builds a detector from a token classification model, its tokenizer and a list of class names.
 * Loading ends with a trial run, so names that don't fit the model fail there and not in the first
 * detection. To detect, it cuts the text into segments, lays overlapping windows over them and
 * runs the model on one window after another. Scores become spans whose offsets count from the
 * start of the whole text, parts are joined within each window, and then the windows' finds are
 * merged.
 */
import { workerLog } from '../worker-log';
import { decodeClasses, readClasses, type TokenEntity } from './decode-classes';
import type { DetectionModel } from './model-engine';
import { loadOnnxModel, type ModelInputs, type OnnxModel } from './onnx-model';
import type { EngineSpan } from './pii-engine';
import { mergeWindowFinds, planWindows, type Segment, segmentText } from './text-windows';
import { type EncodedText, loadTokenizer, type OffsetTokenizer } from './tokenizer';

/**
 * Counts the ids that begin and end the input too, so detect takes these off before it plans the
 * windows.
 */
const windowTokens = 512;
/**
 * Also the largest segment, single characters aside: each window repeats at least one segment of
 * the one before, and that one then fits the overlap.
 */
const overlapTokens = 64;

/** Loads a model that gives each token of a text one of the named classes. */
export async function loadTokenClassifier(
  files: { readonly model: string; readonly tokenizer: string; readonly tokenizerConfig: string },
  classNames: readonly string[],
  onPercent: (percent: number) => void,
): Promise<DetectionModel> {
  const tokenizer = await loadTokenizer(files.tokenizer, files.tokenizerConfig);
  onPercent(96);
  const model = await loadOnnxModel(files.model);
  const classes = readClasses(classNames);
  // One short run is enough to learn how many scores the model gives for each token.
  const { width } = await classify(model, tokenizer, tokenizer.encode('a').ids);
  if (width !== classes.length) {
    throw new Error(`The model tells ${width} classes apart, but ${classes.length} are named`);
  }
  // A class with a kind but no label is no error: toSpan drops its entities, and the log names
  // each such kind once.
  const unknown = new Set(classes.flatMap(({ kind, label }) => (kind && !label ? [kind] : [])));
  if (unknown.size > 0) workerLog(`classes without a label are left out: ${[...unknown].join(', ')}`);
  onPercent(100);

  return {
    async detect(text) {
      const segments = segmentText(text, overlapTokens, (part) => {
        const content = tokenizer.encode(part);
        return { content, size: content.ids.length };
      });
      const budget = windowTokens - tokenizer.begin.length - tokenizer.end.length;
      const windows = [];
      for (const { from, to } of planWindows(segments, budget, overlapTokens)) {
        const { ids, starts, ends } = joinSegments(segments.slice(from, to));
        const { scores } = await classify(model, tokenizer, ids);
        const spans = decodeClasses(scores, classes).flatMap((entity) => toSpan(text, entity, starts, ends));
        // Joining comes before merging because it needs the kind, which joinParts then takes off.
        windows.push({ start: starts[0]!, end: ends.at(-1)!, spans: joinParts(text, spans) });
      }
      return mergeWindowFinds(windows);
    },
  };
}

/** Runs the model over one window and gives the scores of its own tokens. */
async function classify({ inputNames, run }: OnnxModel, { begin, end }: OffsetTokenizer, ids: readonly number[]) {
  const all = [...begin, ...ids, ...end];
  const dims = [1, all.length];
  const inputs: ModelInputs = Object.fromEntries(
    inputNames.map((name) => {
      // The window is a batch of one without padding, so the mask is all ones. Names are tested in
      // this order, and an input that fits no pattern gets the ids.
      if (/mask/.test(name)) return [name, { data: all.map(() => 1), dims }];
      if (/type/.test(name)) return [name, { data: all.map(() => 0), dims }];
      return [name, { data: /position/.test(name) ? all.map((_id, i) => i) : all, dims }];
    }),
  );
  const output = await run(inputs);
  const width = output.dims.at(-1)!;
  // Scores lie token after token, `width` for each. With one begin id, three ids and a width of 5,
  // the units 5 to 20 remain, so row 0 belongs to the first id.
  return { width, scores: output.data.subarray(begin.length * width, (begin.length + ids.length) * width) };
}

function joinSegments(segments: readonly Segment<EncodedText>[]): EncodedText {
  // Offsets of a segment count from its own start: a token at 2 in a segment that starts at 40
  // stands at 42.
  const moved = (of: (content: EncodedText) => readonly number[]) =>
    segments.flatMap(({ start, content }) => of(content).map((offset) => start + offset));
  return {
    ids: segments.flatMap(({ content }) => content.ids),
    starts: moved(({ starts }) => starts),
    ends: moved(({ ends }) => ends),
  };
}

interface PartSpan extends EngineSpan {
  readonly kind: string;
}

/** The entity without the blanks around it, or nothing when its class has no label. */
function toSpan(
  text: string,
  { from, to, tokenClass: { label, kind }, confidence }: TokenEntity,
  starts: readonly number[],
  ends: readonly number[],
): PartSpan[] {
  // `to` is exclusive, so the last token of the entity is the one before it.
  const found = text.slice(starts[from], ends[to - 1]);
  // For " Jan " found at 10, one blank goes in front: start is 11 and end 14.
  const start = starts[from]! + (found.length - found.trimStart().length);
  const value = found.trim();
  return label && value ? [{ start, end: start + value.length, text: value, label, confidence, kind }] : [];
}

/** Makes one span of what the model takes apart, such as given name and surname, or street and town. */
function joinParts(text: string, spans: readonly PartSpan[]): EngineSpan[] {
  const joined: PartSpan[] = [];
  for (const span of spans) {
    const last = joined.at(-1);
    const between = last && text.slice(last.end, span.start);
    const belongs = span.label === 'private_address' ? /^[,\s]{0,3}$/ : /^[^\S\n]?$/;
    // Two neighbours of the same kind stay apart, as they are two finds and not two parts of one.
    if (last && last.label === span.label && last.kind !== span.kind && belongs.test(between!)) {
      const confidence = Math.min(last.confidence, span.confidence);
      // The later span gives end and kind, so a third part is compared with the second. The joined
      // span is only as sure as its weakest part.
      joined[joined.length - 1] = { ...span, start: last.start, text: text.slice(last.start, span.end), confidence };
    } else {
      joined.push(span);
    }
  }
  return joined.map(({ kind: _kind, ...span }) => span);
}
