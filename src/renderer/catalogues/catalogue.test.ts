/*
 * Reads the source files as text, finds the calls of t( and checks that their keys stand in the
 * English catalogue and that the slots of those texts are filled. The calls are gathered while the
 * module loads; the test only compares. A call without a literal key that contains a dot is passed
 * over.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import english from './en.json';

const texts: Readonly<Record<string, string>> = english;
const keys = Object.keys(texts);
const slotsOf = (key: string) => [...texts[key]!.matchAll(/\{\{(\w+)\}\}/g)].map(([, name]) => name!);

const src = join(import.meta.dirname, '../..');
const sources = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|\/fake\//.test(file))
  .map((file) => ({ file, code: readFileSync(join(src, file), 'utf8') }));

/** The arguments of the call that begins at `start`, split at their commas. */
function argumentsAt(code: string, start: number): string[] {
  const args = [''];
  // A closing bracket at depth 0 belongs to the call itself and ends the scan. The call t('a.b', {
  // n: f(1, 2) }) gives two arguments, since its inner commas lie deeper.
  let depth = 0;
  for (let at = start; at < code.length; at++) {
    const char = code[at]!;
    if ('([{'.includes(char)) depth++;
    if (')]}'.includes(char) && depth-- === 0) break;
    if (char === ',' && depth === 0) args.push('');
    else args[args.length - 1] += char;
  }
  return args.map((arg) => arg.trim());
}

/** The names of a record's own fields, or null when it is built elsewhere. */
function fieldsOf(record: string | undefined): string[] | null {
  // No record means that no slot is filled, so the text may have none. Null means that the fields
  // cannot be known, and the slots go unchecked.
  if (!record) return [];
  if (!record.startsWith('{') || record.includes('...')) return null;
  return argumentsAt(record, 1).flatMap((field) => /^\w+/.exec(field)?.[0] ?? []);
}

/** Keys that a literal stands for: a template's slots match any word. */
function keysOf(literal: string): string[] {
  const pattern = literal.split(/\$\{[^}]*\}/).map((part) => part.replaceAll('.', '\\.'));
  const matches = new RegExp(`^${pattern.join('.+')}(_one|_other)?$`);
  return keys.filter((key) => matches.test(key));
}

const literals = (code: string) =>
  [...code.matchAll(/'([\w-]+(?:\.[\w-]+)+)'|`([\w-]+\.(?:[\w.-]|\$\{[^}]*\})+)`/g)].map(
    ([, plain, template]) => plain ?? template!,
  );

const calls = sources.flatMap(({ file, code }) =>
  [...code.matchAll(/\bt\(/g)].flatMap(({ index }) => {
    const [asked = '', values] = argumentsAt(code, index + 2);
    return literals(asked).map((literal) => ({ file, literal, fields: fieldsOf(values) }));
  }),
);

it('has every text that is asked for, with the slots that are filled', () => {
  const faults = calls.flatMap(({ file, literal, fields }) => {
    // A template may match several keys; one whose slots are all filled is enough.
    const found = keysOf(literal);
    const fits = found.some((key) => !fields || slotsOf(key).every((slot) => fields.includes(slot)));
    return fits ? [] : [`${file}: "${literal}" ${found[0] ? `needs ${slotsOf(found[0])}` : 'is no text'}`];
  });
  // Without this, a search that finds no calls at all would pass.
  expect(calls.length).toBeGreaterThan(40);
  expect(faults).toEqual([]);
});
