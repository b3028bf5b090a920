import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { gunzip } from 'node:zlib';
import { formatCodedError } from '../../shared/coded-errors';
import { logEvent } from '../../shared/logging/log-event';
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
  const source = customLanguageData(config);
  if (source && !/^https?:\/\//i.test(source)) return readFromFolder(source, language);
  if (!source) {
    const shipped = shippedFile(language);
    if (shipped) return readFile(shipped);
  }
  const url = `${source ?? `${download}/${language}@1.0.0/${variant}`}/${language}.traineddata.gz`;
  const key = createHash('sha256').update(url).digest('hex').slice(0, 12);
  // Only the data folder will do: what anybody may write to could hold anything.
  const folder = config.cachePath ?? process.env.QUORVAN_OCR_DATA;
  const path = folder && join(folder, `${language}-${key}.traineddata`);
  const kept = path && (await readFile(path).catch(() => undefined));
  if (kept) return kept;
  const data = await fetchData(url, language, signal, source ? undefined : languageDigests[language]);
  if (path) await keep(path, data).catch((error) => logEvent('tesseract.cacheDir.failed', {}, error));
  return data;
}

const readFromFolder = (folder: string, language: string): Promise<Uint8Array> =>
  readFile(join(folder, `${language}.traineddata.gz`)).catch(() => readFile(join(folder, `${language}.traineddata`)));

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
    const patience = AbortSignal.timeout(patienceMs);
    const response = await fetch(url, { signal: signal ? AbortSignal.any([signal, patience]) : patience });
    if (!response.ok) throw new Error(response.statusText);
    const file = Buffer.from(await response.arrayBuffer());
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
  await writeFile(part, data);
  await rename(part, path);
}
