import { isUtf8 } from 'node:buffer';
import { readFile } from 'node:fs/promises';
import { decodeBuffer, getEncoding } from 'encoding-sniffer';
import { detect } from 'jschardet';
import { withoutReaderSigns } from '../../shared/narration-tags';
import { decodeAs } from './decode-as';
import { guessCharacterSet } from './guess-character-set';

/** So much of a file tells its character set. */
const sampleLength = 20_000;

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
  if (isOther) return decodeAs(bytes, detect(bytes.subarray(0, sampleLength)).encoding ?? 'windows-1252');
  return mendUtf8(bytes) ?? decodeByLetters(bytes);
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
  const lines = linesBeyondAscii(bytes);
  return decodeAs(bytes, guessCharacterSet(lines.length < 300 ? bytes.subarray(0, sampleLength) : lines));
}

/** The lines that tell: markup and English between them would only hide the language. */
function linesBeyondAscii(bytes: Buffer): Buffer {
  const lines: Buffer[] = [];
  let length = 0;
  for (let start = 0, end = 0; start < bytes.length && length < sampleLength; start = end) {
    end = bytes.indexOf(0x0a, start) + 1 || bytes.length;
    const line = bytes.subarray(start, Math.min(end, start + sampleLength));
    if (!line.some((byte) => byte > 0x7f)) continue;
    lines.push(line);
    length += line.length;
  }
  return Buffer.concat(lines).subarray(0, sampleLength);
}
