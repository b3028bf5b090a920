/*
 * Sends values through `encode` and `decode` to cover what plain JSON would lose.
 */
import { expect, it } from 'vitest';
import { decode, encode } from './wire';

it.each([
  ['an argument left out before another', [undefined, 5]],
  ['dates and bytes, however deep', { backups: [{ date: new Date(86_400_000), key: new Uint8Array([0, 255]) }] }],
  ['a text that looks like a sign of ours', { text: '\0', list: ['\0', '["date",0]'] }],
])('carries %s', (_what, value) => {
  expect(decode(encode(value))).toEqual(value);
});

it('leaves out fields without a value', () => {
  // `toEqual` treats an undefined field like a missing one, so the keys are compared.
  expect(Object.keys(decode(encode({ format: undefined })) as object)).toEqual([]);
});
