/* Builds small ONNX models for tests: the file format, written by hand. */

type Bytes = readonly number[];

/**
 * Seven bits a byte, the lowest first, with 128 added while more follow: 300 becomes 172, 2. Takes
 * whole numbers from 0 up. Division instead of bit shifts keeps numbers beyond 32 bits right.
 */
const varint = (value: number): Bytes =>
  value < 128 ? [value] : [(value % 128) + 128, ...varint(Math.floor(value / 128))];
const number = (field: number, value: number): Bytes => [...varint(field * 8), ...varint(value)];
/**
 * The length stands before the content, so inner messages have to be complete before outer ones
 * wrap them: field 2 with the single byte 5 gives 18, 1, 5.
 */
const bytes = (field: number, content: Bytes): Bytes => [
  ...varint(field * 8 + 2),
  ...varint(content.length),
  ...content,
];
const text = (field: number, content: string): Bytes => bytes(field, [...new TextEncoder().encode(content)]);

const types = { float: 1, int64: 7, bool: 9 } as const;
type Type = keyof typeof types;

/** A constant: whole numbers, or floats for "float". */
export function constant(
  name: string,
  type: 'float' | 'int64',
  dims: readonly number[],
  values: readonly number[],
): Bytes {
  // A fraction given for "int64" throws in BigInt. The bytes are copied in the machine's own
  // order, and ONNX reads raw data as little-endian.
  const array = type === 'float' ? Float32Array.from(values) : BigInt64Array.from(values, BigInt);
  return [
    ...dims.flatMap((dim) => number(1, dim)),
    ...number(2, types[type]),
    ...text(8, name),
    ...bytes(9, [...new Uint8Array(array.buffer)]),
  ];
}

/** An input or output. Sizes that are not known are given as names. */
export const value = (name: string, type: Type, dims: readonly (number | string)[]): Bytes => {
  // Each size is a message of its own, with a known number in field 1 or a name in field 2.
  const shape = dims.flatMap((dim) => bytes(1, typeof dim === 'number' ? number(1, dim) : text(2, dim)));
  return [...text(1, name), ...bytes(2, bytes(1, [...number(1, types[type]), ...bytes(2, shape)]))];
};

/** An operation, with whole-number attributes. */
export const node = (type: string, inputs: string, output: string, attributes: Record<string, number> = {}): Bytes => [
  ...inputs.split(' ').flatMap((input) => text(1, input)),
  ...text(2, output),
  ...text(4, type),
  ...Object.entries(attributes).flatMap(([name, i]) => bytes(5, [...text(1, name), ...number(3, i), ...number(20, 2)])),
];

/**
 * Nodes are written in the order given, and ONNX wants each one behind those whose outputs it
 * reads.
 */
export function onnxModel(graph: {
  readonly inputs: readonly Bytes[];
  readonly outputs: readonly Bytes[];
  readonly constants: readonly Bytes[];
  readonly nodes: readonly Bytes[];
}): Uint8Array {
  const { inputs, outputs, constants, nodes } = graph;
  const fields: [number, readonly Bytes[]][] = [
    [1, nodes],
    [5, constants],
    [11, inputs],
    [12, outputs],
  ];
  // A repeated field has no list around it: its number is written again before every entry.
  const content = [...fields.flatMap(([field, all]) => all.flatMap((each) => bytes(field, each))), ...text(2, 'test')];
  // The format version comes first, then the graph, then the operator set, 13, with no domain,
  // which means the standard one.
  return Uint8Array.from([...number(1, 8), ...bytes(7, content), ...bytes(8, number(2, 13))]);
}
