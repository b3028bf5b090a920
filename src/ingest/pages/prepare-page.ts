/*
 * Turns a page's file into what OCR gets and into a small preview. `preprocessImage` reads the
 * size first, refuses what is too large, redraws the image unless it is fine as it stands, and
 * then holds it to a length limit. Its result carries the image as base64, which `createThumbnail`
 * uses instead of reading the file again. Failures of sharp turn into the one message for damaged
 * images.
 */
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import { errorMessageOf } from '../../shared/logging/errors';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { fitImageBase64 } from './fit-image';
import { assertImageFits, maxPageEdge, maxPixels, type PageImage, throwDamaged } from './page-image';

/**
 * Counted in base64 characters, four for three bytes: 20,971,520 characters hold 15,728,640 bytes.
 */
const maxBase64Chars = 20 * 1024 * 1024;
const white = '#ffffff';

/** The page with its image upright, of a size that OCR can work with, and as JPEG unless it was fine as it stood. */
export async function preprocessImage(page: PageImage): Promise<PageImage & { base64: string }> {
  logEvent('image.page.start', { page: page.pageNumber });
  const bytes = await readFile(page.path);
  if (bytes.length === 0) throwDamaged();
  // The pixel limit is off for this look at the metadata, so that `assertImageFits` can refuse a
  // huge image with its size in the message instead of its being called damaged.
  const {
    width,
    height,
    orientation = 1,
  } = await sharp(bytes, { limitInputPixels: false }).metadata().catch(throwDamaged);
  assertImageFits(width, height);
  if (orientation > 1) logEvent('image.page.rotated', { page: page.pageNumber, orientation });
  // A JPEG of 3000 × 4096 passes; one of 3000 × 4097, a turned one or a PNG is drawn again.
  const asItIs = orientation === 1 && Math.max(width, height) <= maxPageEdge && page.format === 'jpeg';
  // JPEG has no transparency, so the image is laid on white first.
  const prepared = asItIs
    ? bytes
    : await sharp(bytes, { failOn: 'error', limitInputPixels: maxPixels })
        .autoOrient()
        .resize(maxPageEdge, maxPageEdge, { fit: 'inside', withoutEnlargement: true })
        .flatten({ background: white })
        .jpeg({ quality: 85 })
        .toBuffer()
        .catch(throwDamaged);
  const { base64, format } = await fitImageBase64(prepared.toString('base64'), 'jpeg', maxBase64Chars);
  return { ...page, base64, format };
}

/** A small JPEG of the page. */
export async function createThumbnail(page: PageImage, width = 200): Promise<Buffer> {
  const { pageNumber, path, base64 } = page;
  logEvent('image.thumb.start', { page: pageNumber, width });
  try {
    const source = base64 === undefined ? await readFile(path) : Buffer.from(base64, 'base64');
    // Only noted here: sharp then fails on the empty source, and the error names the page.
    if (source.length === 0) logEvent('image.thumb.emptySource', { page: pageNumber });
    const thumbnail = await sharp(source, { failOn: 'error', limitInputPixels: maxPixels })
      .autoOrient()
      .resize({ width, withoutEnlargement: true })
      .flatten({ background: white })
      .jpeg({ quality: 75 })
      .toBuffer()
      .catch(throwDamaged);
    logEvent('image.thumb.done', { page: pageNumber, bytes: thumbnail.length });
    return thumbnail;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') {
      logEvent('image.thumb.missingFile', { page: pageNumber, file: fileRef(path) });
    }
    logEvent('image.thumb.failed', { page: pageNumber }, error);
    throw new Error(`No thumbnail for page ${pageNumber}: ${errorMessageOf(error)}`, { cause: error });
  }
}
