import { isUtf8 } from 'node:buffer';
import { decodeBuffer } from 'encoding-sniffer';

/** A text file's text: UTF-8, else what its first bytes or its markup declare, else Windows Central European. */
export const decodeText = (bytes: Buffer): string =>
  isUtf8(bytes) ? bytes.toString().replace(/^\uFEFF/, '') : decodeBuffer(bytes, { defaultEncoding: 'windows-1250' });
