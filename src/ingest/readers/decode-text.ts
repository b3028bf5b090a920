import { isUtf8 } from 'node:buffer';
import { decodeBuffer } from 'encoding-sniffer';
import { detectTextLanguage } from '../../shared/detect-text-language';

/** Languages whose older files are in Windows Western: the same byte is "ñ" there, and "ń" in Central Europe. */
const westernLanguages: ReadonlySet<string | null> = new Set(['de', 'en', 'es', 'fr', 'it', 'nl', 'pt']);

/**
 * A text file's text: UTF-8, else what its first bytes or its markup declare, else Windows Western or Central European,
 * whichever fits the language of the lines with letters beyond ASCII.
 */
export function decodeText(bytes: Buffer): string {
  if (isUtf8(bytes)) return bytes.toString().replace(/^\uFEFF/, '');
  const text = decodeBuffer(bytes, { defaultEncoding: 'windows-1250' });
  const telling = text.match(/.*[^\p{ASCII}].*/gu)?.join('\n') ?? '';
  const isWestern = westernLanguages.has(detectTextLanguage(telling.replace(/<[^>]*>/g, ' ')));
  return isWestern ? decodeBuffer(bytes, { defaultEncoding: 'windows-1252' }) : text;
}
