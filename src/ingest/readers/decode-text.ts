import { isUtf8 } from 'node:buffer';
import { readFile } from 'node:fs/promises';
import { decodeBuffer, getEncoding } from 'encoding-sniffer';
import { detect } from 'jschardet';
import { detectTextLanguage } from '../../shared/detect-text-language';
import { withoutReaderSigns } from '../../shared/narration-tags';

/** Languages whose older files are in Windows Western: the same byte is "ñ" there, and "ń" in Central Europe. */
const westernLanguages: ReadonlySet<string | null> = new Set(['de', 'en', 'es', 'fr', 'it', 'nl', 'pt']);

/** Guesses for a text with few accents between Latin letters, of which its language tells more. */
const unsureGuess = /^(?:ascii|utf-8|windows-125[027]|iso-8859-(?:1|13|15|16)|macroman)$/i;

/** Character sets that the decoder knows by another name. */
const decoderNames: Readonly<Record<string, string>> = {
  CP932: 'shift_jis',
  CP949: 'euc-kr',
  'utf-16-le': 'utf-16le',
  'utf-16-be': 'utf-16be',
};

/** So much of a file tells its character set, when it has more than a few letters beyond ASCII. */
const sampleLength = 20_000;
const fewLetters = 10;

/** A text has next to no control characters. The colours in the output of a program count as text. */
const isBinary = (text: string): boolean => {
  const controls = text.slice(0, 100_000).match(/[\0-\x08\x0E-\x1A\x1C-\x1F\uFFFD]/g)?.length ?? 0;
  return controls > 0.01 * Math.min(text.length, 100_000);
};

/** The text of a file. Throws for one that holds something else. */
export async function readTextFile(path: string): Promise<string> {
  const text = decodeText(await readFile(path));
  if (isBinary(text))
    throw new Error('This is no text file, whatever its name says. Name it after its kind and add it.');
  return withoutReaderSigns(text);
}

/**
 * A text file's text, whatever character set it was saved in: UTF-8, else what its first bytes or its markup declare, else
 * what its letters tell.
 */
export function decodeText(bytes: Buffer): string {
  // Both can pass for UTF-8: UTF-16 has zeros between its letters, and old Japanese mail begins its words with a sign.
  const isOther = bytes.includes(0) || bytes.includes('\x1B$');
  if (!isOther && isUtf8(bytes)) return bytes.toString().replace(/^\uFEFF/, '');
  const [declared, other] = ['windows-1250', 'windows-1252'].map((defaultEncoding) =>
    getEncoding(bytes, { defaultEncoding }),
  );
  if (declared === other && declared !== 'UTF-8') return decodeBuffer(bytes);
  return (isOther ? undefined : mendUtf8(bytes)) ?? decodeByLetters(bytes);
}

/** A text in UTF-8 but for a few bytes, such as a log that several programs write. */
function mendUtf8(bytes: Buffer): string | undefined {
  let letters = 0;
  const text = bytes
    .toString('latin1')
    .replace(/(?:[\xC2-\xDF][\x80-\xBF]|[\xE0-\xEF][\x80-\xBF]{2}|[\xF0-\xF4][\x80-\xBF]{3})+/g, (found) => {
      letters += found.length;
      return Buffer.from(found, 'latin1').toString();
    });
  const all = bytes.reduce((count, byte) => count + (byte >> 7), 0);
  return letters > 0.8 * all ? text : undefined;
}

function decodeByLetters(bytes: Buffer): string {
  const start = bytes.includes(0) ? 0 : bytes.findIndex((byte) => byte > 0x7f || byte === 0x1b);
  const sample = bytes.subarray(start, start + sampleLength);
  const guess = detect(sample).encoding ?? '';
  const letters = bytes.includes(0) ? sample.length : sample.filter((byte) => byte > 0x7f).length;
  if ((letters === 0 || letters >= fewLetters) && !unsureGuess.test(guess)) {
    try {
      return new TextDecoder(decoderNames[guess] ?? guess).decode(bytes);
    } catch {
      // A rare character set that the decoder doesn't know.
    }
  }
  const text = decodeBuffer(bytes, { defaultEncoding: 'windows-1250' });
  const telling = text
    .split('\n')
    .filter((line) => /\P{ASCII}/u.test(line))
    .join('\n');
  const isWestern = westernLanguages.has(detectTextLanguage(telling.replace(/<[^>]*>/g, ' ')));
  return isWestern ? decodeBuffer(bytes, { defaultEncoding: 'windows-1252' }) : text;
}
