import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';

const cipher = 'aes-256-gcm';
const startLength = 12;
const tagLength = 16;

/** A text that only the holder of the key, which is 32 bytes long, can read or change. */
export function seal(text: string, key: Buffer): Buffer {
  const start = randomBytes(startLength);
  const sealer = createCipheriv(cipher, key, start);
  const body = Buffer.concat([sealer.update(text, 'utf8'), sealer.final()]);
  return Buffer.concat([start, sealer.getAuthTag(), body]);
}

/** Throws for what this key did not seal, and for what was changed since. */
export function unseal(sealed: Buffer, key: Buffer): string {
  const opener = createDecipheriv(cipher, key, sealed.subarray(0, startLength), { authTagLength: tagLength });
  opener.setAuthTag(sealed.subarray(startLength, startLength + tagLength));
  const body = sealed.subarray(startLength + tagLength);
  return Buffer.concat([opener.update(body), opener.final()]).toString('utf8');
}
