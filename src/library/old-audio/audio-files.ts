import { randomUUID } from 'node:crypto';
import { createReadStream } from 'node:fs';
import { copyFile, mkdir, open, readdir, readFile, rename, rm, stat } from 'node:fs/promises';
import { basename, join, resolve } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { byName } from '../../shared/by-name';
import { retryWithBackoff } from '../../shared/node/retry';

const isMp3 = (name: string) => /\.mp3$/i.test(name);
const isAudio = (name: string) => /\.(?:mp3|wav)$/i.test(name);

/** The names of a folder's audio files, in order. */
export async function listAudio(folder: string): Promise<string[]> {
  const names = await readdir(folder).catch((error: NodeJS.ErrnoException) => {
    throw error.code === 'ENOENT' ? new Error('The audio folder was not found') : error;
  });
  return names.filter(isAudio).sort(byName);
}

/** Throws for anything but the plain name of an audio file. */
export function assertAudioName(name: unknown): void {
  if (typeof name !== 'string' || name !== basename(name)) throw new Error('Invalid file name');
  if (!isAudio(name)) throw new Error('Only MP3 and WAV files can be read');
}

/** Another program, such as a virus scanner, may hold the file for a moment. */
export const readAudio = (path: string): Promise<Uint8Array> =>
  retryWithBackoff(
    () => readFile(path),
    { maxRetries: 2, initialDelayMs: 500, retryableErrors: ['EBUSY', 'EPERM', 'EAGAIN'] },
    'read audio file',
  );

/** Writes all MP3 files of a folder one behind the other into a new one, and answers its size. */
export async function joinAudio(folder: string, target: string): Promise<number> {
  const names = (await listAudio(folder)).filter((name) => resolve(folder, name) !== target);
  const files = names.filter(isMp3).map((name) => join(folder, name));
  if (files.length === 0) {
    throw new Error(
      names.length > 0 ? 'Combined download supports MP3 only. Use ZIP export for WAV files.' : 'No audio files found',
    );
  }
  const part = `${target}.${randomUUID()}.part`;
  const joined = await open(part, 'wx'); // before all else: a file that appeared later would stay
  try {
    const all = async function* () {
      for (const file of files) yield* createReadStream(file);
    };
    await pipeline(all, joined.createWriteStream());
    await rename(part, target);
  } finally {
    await rm(part, { force: true });
  }
  return (await stat(target)).size;
}

/** Copies all audio files of a folder into another, and answers how many. Files of the same names are replaced. */
export async function copyAudio(folder: string, destination: string): Promise<number> {
  const names = await listAudio(folder);
  if (names.length === 0) throw new Error('No audio files found');
  await mkdir(destination, { recursive: true });
  for (const name of names) await copyFile(join(folder, name), join(destination, name));
  return names.length;
}

/**
 * When each piece of a chapter but the last ends, in seconds: a piece takes its share of the bytes. None for a chapter
 * that was made in one piece.
 */
export async function findChunkSeams(folder: string, chapterFile: string, duration: number): Promise<number[]> {
  const chapter = /chapter-(\d+)/i.exec(chapterFile)?.[1];
  if (!chapter) return [];
  const chunks = join(folder, 'chunks');
  const names = (await listAudio(chunks).catch(() => [])).filter((name) => name.startsWith(`chapter-${chapter}-`));
  const sizes = await Promise.all(
    names.map((name) =>
      stat(join(chunks, name)).then(
        ({ size }) => size,
        () => 0,
      ),
    ),
  );
  const total = sizes.reduce((sum, size) => sum + size, 0);
  if (total <= 0 || !(duration > 0)) return [];
  let done = 0;
  return sizes.slice(0, -1).map((size) => ((done += size) / total) * duration);
}
