import { createHash, randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { gunzip } from 'node:zlib';
import { formatCodedError } from '../../shared/coded-errors';
import { logEvent } from '../../shared/logging/log-event';
import { withTimeLimit } from '../../shared/node/with-time-limit';
import { languageDigests } from './language-digests';
import type { TesseractConfig } from './ocr-engine';

const { resolve } = createRequire(import.meta.url);
const download = 'https://cdn.jsdelivr.net/npm/@tesseract.js-data';
const variant = '4.0.0_best_int';
const patienceMs = 5 * 60 * 1000;

/** The folder or address where the user keeps trained data of their own. */
export const customLanguageData = (config: TesseractConfig) => config.langPath ?? process.env.QUORVAN_TESSDATA;

/**
 * The trained data of one language. What ships with Quorvan needs no network; the rest is downloaded once and kept in
 * the cache folder.
 */
export async function loadLanguageData(
  language: string,
  config: TesseractConfig,
  signal?: AbortSignal,
): Promise<Uint8Array> {
  const { files, url, digest } = placesOf(language, config);
  const file = files.find((path) => existsSync(path));
  if (file || !url) return readFile(file ?? files[0]!);
  const data = await fetchData(url, language, signal, digest);
  if (files[0]) await keep(files[0], data).catch((error) => logEvent('tesseract.cacheDir.failed', {}, error));
  return data;
}

/** Whether the data of a language can be had without a network. */
export const isLanguageAtHand = (language: string, config: TesseractConfig): boolean =>
  placesOf(language, config).files.some((path) => existsSync(path));

interface Places {
  readonly files: readonly string[];
  readonly url?: string;
  readonly digest?: string;
}

/** The files that may hold a language's data, and where else they can be had. */
function placesOf(language: string, config: TesseractConfig): Places {
  const source = customLanguageData(config);
  const name = `${language}.traineddata`;
  if (source && !/^https?:\/\//i.test(source)) return { files: [join(source, `${name}.gz`), join(source, name)] };
  const shipped = source ? undefined : shippedFile(language);
  if (shipped) return { files: [shipped] };
  const url = `${source ?? `${download}/${language}@1.0.0/${variant}`}/${name}.gz`;
  const key = createHash('sha256').update(url).digest('hex').slice(0, 12);
  // Only the data folder will do: what anybody may write to could hold anything.
  const folder = config.cachePath ?? process.env.QUORVAN_OCR_DATA;
  return {
    files: folder ? [join(folder, `${language}-${key}.traineddata`)] : [],
    url,
    digest: source ? undefined : languageDigests[language],
  };
}

function shippedFile(language: string): string | undefined {
  try {
    const folder = dirname(resolve(`@tesseract.js-data/${language}/package.json`));
    return join(folder, variant, `${language}.traineddata.gz`);
  } catch {
    return undefined;
  }
}

async function fetchData(url: string, language: string, signal?: AbortSignal, digest?: string): Promise<Uint8Array> {
  try {
    const file = await withTimeLimit(patienceMs, signal, async (limited) => {
      const response = await fetch(url, { signal: limited });
      if (!response.ok) throw new Error(response.statusText);
      return Buffer.from(await response.arrayBuffer());
    });
    if (digest && createHash('sha256').update(file).digest('hex') !== digest) throw new Error('This is another file');
    return await promisify(gunzip)(file); // fails for anything but the whole file
  } catch (error) {
    signal?.throwIfAborted();
    const message = `The data for "${language}" could not be downloaded. Check the network connection, then read the page again.`;
    throw new Error(formatCodedError('OCR_LANGUAGE_DATA_MISSING', message), { cause: error });
  }
}

/** Another process may read or write the same file, so it appears only when it is whole. */
async function keep(path: string, data: Uint8Array): Promise<void> {
  await mkdir(dirname(path), { recursive: true, mode: 0o700 });
  const part = `${path}.${randomUUID()}.part`;
  try {
    await writeFile(part, data);
    await rename(part, path);
  } finally {
    await rm(part, { force: true });
  }
}
