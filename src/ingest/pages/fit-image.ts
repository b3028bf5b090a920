/*
 * Shrinks an image until its Base64 text keeps to a limit, giving up quality first and size only
 * after that.
 */
import sharp from 'sharp';
import { logEvent } from '../../shared/logging/log-event';
import { maxPageEdge } from './page-image';

const qualities = [85, 75, 65];
const maxRounds = 12;

interface FittedImage {
  readonly base64: string;
  readonly format: string;
  readonly resized: boolean;
}

/** Keeps an image whose Base64 text is short enough, and makes any other a JPEG that fits. */
export async function fitImageBase64(base64: string, format: string, limitChars: number): Promise<FittedImage> {
  if (base64.length <= limitChars) return { base64, format, resized: false };
  // Four characters of Base64 carry three bytes: a limit of 1000 allows 750 bytes, padding
  // included.
  const byteBudget = Math.floor(limitChars / 4) * 3;
  const input = Buffer.from(base64, 'base64');
  const { width = 0, height = 0 } = await sharp(input).metadata();
  let edge = Math.max(width, height) || maxPageEdge;
  for (let round = 0; round < maxRounds; round++) {
    for (const quality of qualities) {
      // Each try starts from the original bytes, so that losses don't add up. JPEG has no
      // transparency, hence the white ground.
      const output = await sharp(input)
        .autoOrient()
        .resize(edge, edge, { fit: 'inside', withoutEnlargement: true })
        .flatten({ background: '#ffffff' })
        .jpeg({ quality })
        .toBuffer();
      if (output.length > byteBudget) continue;
      logEvent('image.recompressed', { limit: limitChars, from: input.length, to: output.length, edge, quality });
      return { base64: output.toString('base64'), format: 'jpeg', resized: true };
    }
    // An edge of 2000 goes on to 1600, then 1280. After the last round the image is given up with
    // an error.
    edge = Math.max(1, Math.floor(edge * 0.8));
  }
  throw new Error(`This image cannot be made smaller than ${limitChars} bytes (base64)`);
}
