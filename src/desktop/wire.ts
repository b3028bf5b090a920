/*
 * What the window and the main process send each other is JSON text. JSON has no dates, no bytes, and turns an
 * argument left out into null: those three travel in a record of one field that no other record has.
 */
const tag = '\0';
const tagInText = JSON.stringify(tag);

const toBase64 = (bytes: Uint8Array) => {
  let text = '';
  for (let at = 0; at < bytes.length; at += 0x8000) text += String.fromCharCode(...bytes.subarray(at, at + 0x8000));
  return btoa(text);
};
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

export const encode = (value: unknown): string =>
  JSON.stringify(value, function (this: Record<string, unknown>, key, shown) {
    const item = this[key];
    if (item instanceof Date) return { [tag]: ['date', item.getTime()] };
    if (item instanceof Uint8Array) return { [tag]: ['bytes', toBase64(item)] };
    if (item === undefined && Array.isArray(this)) return { [tag]: ['nothing'] };
    return shown;
  });

export function decode(text: string): unknown {
  if (!text.includes(tagInText)) return JSON.parse(text);
  return JSON.parse(text, (_key, item) => {
    if (!Array.isArray(item?.[tag])) return item;
    const [kind, content] = item[tag];
    return kind === 'date' ? new Date(content) : kind === 'bytes' ? fromBase64(content) : undefined;
  });
}
