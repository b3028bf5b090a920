/*
 * Checks with real image bytes how a page is made ready for OCR, how its thumbnail is made and how
 * an image is squeezed under a length limit. The helpers make plain or noisy images with sharp,
 * write them into one temporary folder and read back the size and format of what comes out.
 * Damaged input is made from sound PNGs by changing or cutting their bytes.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { crc32 } from 'node:zlib';
import sharp from 'sharp';
import { beforeAll, describe, expect, it } from 'vitest';
import { fitImageBase64 } from './fit-image';
import { createThumbnail, preprocessImage } from './prepare-page';

let dir: string;
beforeAll(() => void (dir = mkdtempSync(join(tmpdir(), 'quorvan-test-'))));

const plain = (width: number, height: number, alpha = 1) =>
  sharp({ create: { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha } } });
const page = (name: string, bytes: Uint8Array | string, format = 'jpeg') => {
  const path = join(dir, name);
  writeFileSync(path, bytes);
  return { path, pageNumber: 1, format };
};
const sizeOf = async (bytes: Buffer) => {
  const { width, height, format } = await sharp(bytes).metadata();
  return { width, height, format };
};

describe('preparing a page', () => {
  it('keeps a JPEG that is fine as it stands', async () => {
    const bytes = await plain(300, 200).jpeg().toBuffer();
    const prepared = await preprocessImage(page('fine.jpg', bytes));
    // Equal bytes, not just an equal picture: compressing it again would lose quality for nothing.
    expect(Buffer.from(prepared.base64, 'base64').equals(bytes)).toBe(true);
  });

  it('makes a large transparent PNG a smaller JPEG on white', async () => {
    const bytes = await plain(5000, 500, 0).png().toBuffer();
    const prepared = await preprocessImage(page('large.png', bytes, 'png'));
    const image = Buffer.from(prepared.base64, 'base64');
    expect(prepared.format).toBe('jpeg');
    // The longest edge goes from 5000 to 4096, a factor of 0.8192, so the height of 500 becomes
    // 409.6, rounded to 410.
    expect(await sizeOf(image)).toEqual({ width: 4096, height: 410, format: 'jpeg' });
    // The pixels are black with alpha 0. Were the transparency dropped without a white ground, the
    // minimum would be 0.
    expect((await sharp(image).stats()).channels[0]!.min).toBe(255);
  });

  it('turns a photo upright', async () => {
    // Orientation 6 asks for a quarter turn on display, so the stored 300 × 200 must come out as
    // 200 × 300.
    const bytes = await plain(300, 200).jpeg().withMetadata({ orientation: 6 }).toBuffer();
    const prepared = await preprocessImage(page('turned.jpg', bytes));
    expect(await sizeOf(Buffer.from(prepared.base64, 'base64'))).toMatchObject({ width: 200, height: 300 });
  });

  it('refuses an image that would fill the memory, and one that is cut', async () => {
    const bomb = await plain(1, 1).png().toBuffer();
    // In a PNG the width stands at byte 16 and the height at 20. The checksum at 29 covers bytes
    // 12 to 28 and must be made anew, or the file would count as damaged instead of too large.
    bomb.writeUInt32BE(40_000, 16);
    bomb.writeUInt32BE(40_000, 20);
    bomb.writeUInt32BE(crc32(bomb.subarray(12, 29)), 29);
    await expect(preprocessImage(page('bomb.png', bomb, 'png'))).rejects.toThrow('40000 × 40000 pixels');
    const whole = await plain(800, 800).png().toBuffer();
    // The header is in the first half, so the size can still be read and the failure comes only
    // when the pixels are unpacked.
    const cut = whole.subarray(0, whole.length / 2);
    await expect(preprocessImage(page('cut.png', cut, 'png'))).rejects.toThrow('damaged');
    await expect(preprocessImage(page('empty.png', ''))).rejects.toThrow('damaged');
  });
});

it('makes a thumbnail, and names the page when it cannot', async () => {
  const bytes = await plain(1000, 1400).png().toBuffer();
  const thumbnail = await createThumbnail(page('page.png', bytes, 'png'));
  expect(await sizeOf(thumbnail)).toEqual({ width: 200, height: 280, format: 'jpeg' });
  await expect(createThumbnail({ path: join(dir, 'gone.png'), pageNumber: 5, format: 'png' })).rejects.toThrow(
    /page 5: ENOENT/,
  );
});

describe('fitting an image into a limit', () => {
  // Noise hardly compresses, which makes a small image long enough to go over the limit.
  const noise = (size: number) =>
    sharp({
      create: {
        width: size,
        height: size,
        channels: 3,
        background: 'white',
        noise: { type: 'gaussian', mean: 128, sigma: 60 },
      },
    })
      .png()
      .toBuffer();

  it('compresses only what is too long', async () => {
    const base64 = (await noise(400)).toString('base64');
    // The limit itself is still allowed: a text of just that length comes back untouched.
    expect(await fitImageBase64(base64, 'png', base64.length)).toEqual({ base64, format: 'png', resized: false });
    const fitted = await fitImageBase64(base64, 'png', 30_000);
    expect(fitted).toMatchObject({ format: 'jpeg', resized: true });
    expect(fitted.base64.length).toBeLessThanOrEqual(30_000);
    await expect(fitImageBase64(base64, 'png', 40)).rejects.toThrow(/40 bytes \(base64\)$/);
  });
});
