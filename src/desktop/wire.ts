/*
 * What the window and the main process send each other is JSON text. JSON has no dates, no bytes, and turns an
 * argument left out into null: those three travel in a record of one field that no other record has.
 */
const tag = '\0';
const tagInText = JSON.stringify(tag);

/** A long message from the window comes in pieces. Each begins with one of these, and no whole message does. */
export const pieceMark = '+';
export const lastPieceMark = '=';

const toBase64 = (bytes: Uint8Array) => {
  let text = '';
  for (let at = 0; at < bytes.length; at += 0x8000) text += String.fromCharCode(...bytes.subarray(at, at + 0x8000));
  return btoa(text);
};
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

function isPlain(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return true;
  if (Array.isArray(value)) return value.every((item) => item !== undefined && isPlain(item));
  if (value instanceof Date || value instanceof Uint8Array) return false;
  for (const key in value) if (!isPlain(value[key as never])) return false;
  return true;
}

function tagged(this: Record<string, unknown>, key: string, shown: unknown) {
  const item = this[key];
  if (item instanceof Date) return { [tag]: ['date', item.getTime()] };
  if (item instanceof Uint8Array) return { [tag]: ['bytes', toBase64(item)] };
  if (item === undefined && Array.isArray(this)) return { [tag]: ['nothing'] };
  return shown;
}

/** Looking first is several times faster than asking `tagged` for each of 100,000 fields. */
export const encode = (value: unknown): string => JSON.stringify(value, isPlain(value) ? undefined : tagged);

export function decode(text: string): unknown {
  if (!text.includes(tagInText)) return JSON.parse(text);
  return JSON.parse(text, (_key, item) => {
    if (!Array.isArray(item?.[tag])) return item;
    const [kind, content] = item[tag];
    return kind === 'date' ? new Date(content) : kind === 'bytes' ? fromBase64(content) : undefined;
  });
}
