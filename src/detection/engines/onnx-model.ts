import { availableParallelism } from 'node:os';
import type { InferenceSession, Tensor } from 'onnxruntime-node';

/** What goes into a model by the name of the input: whole numbers, and their shape. */
export type ModelInputs = Readonly<
  Record<string, { readonly data: readonly number[]; readonly dims: readonly number[] }>
>;

interface ModelOutput {
  readonly data: Float32Array;
  readonly dims: readonly number[];
}

/** A model that is loaded and can be run. */
export interface OnnxModel {
  readonly inputNames: readonly string[];
  /** The model's first output. */
  run(inputs: ModelInputs): Promise<ModelOutput>;
}

/** Loads a model file, with its data file beside it when it has one, on half of the computer's cores. */
export async function loadOnnxModel(path: string): Promise<OnnxModel> {
  const ort = await import('onnxruntime-node');
  const session = await ort.InferenceSession.create(path, {
    executionProviders: ['cpu'],
    intraOpNumThreads: Math.max(1, Math.floor(availableParallelism() / 2)),
  });
  const typeOf = (name: string) => session.inputMetadata.find((input) => input.name === name);
  const isBoolean = (input: InferenceSession.ValueMetadata | undefined) => input?.isTensor && input.type === 'bool';
  return {
    inputNames: session.inputNames,
    async run(inputs) {
      const feeds: Record<string, Tensor> = {};
      for (const [name, { data, dims }] of Object.entries(inputs)) {
        feeds[name] = isBoolean(typeOf(name))
          ? new ort.Tensor('bool', Uint8Array.from(data), dims)
          : new ort.Tensor('int64', BigInt64Array.from(data, BigInt), dims);
      }
      const output = (await session.run(feeds))[session.outputNames[0]!]!;
      if (!(output.data instanceof Float32Array)) throw new Error(`The model answers ${output.type}, not float32`);
      return { data: output.data, dims: output.dims };
    },
  };
}
