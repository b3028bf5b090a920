/*
 * Serves page images and audio to the window from paths within the allowed roots. The path is
 * checked first, then its ending decides: images go out whole, audio whole or as one range. Errors
 * thrown on the way, also for a file that can't be read, become a 403 with their message.
 */
import { stat } from 'node:fs/promises';
import type { PageRequest } from '../desktop/shell';
import { errorMessageOf } from '../shared/logging/errors';
import { assertPathWithinRoots } from '../shared/node/guards';
import { fileResponse } from './file-response';

const refuse = (status: number, text: string, headers?: HeadersInit) => new Response(text, { status, headers });

/**
 * Answers "quorvan-media://load?path=..." with a page image or an audio file, when its path is allowed.
 * Audio can be asked for in parts.
 */
export async function handleMediaProtocolRequest(
  { url, headers }: Pick<PageRequest, 'url' | 'headers'>,
  getAllowedRoots: () => readonly string[],
): Promise<Response> {
  const asked = new URL(url).searchParams.get('path');
  if (!asked) return refuse(400, 'No path was given');
  try {
    const path = assertPathWithinRoots(asked, getAllowedRoots());
    // The `await` matters here and below: without it a failed read would get past the `catch`.
    if (/\.(?:png|jpe?g|webp)$/i.test(path)) return await fileResponse(path);
    if (/\.(?:wav|mp3)$/i.test(path)) return await audioResponse(path, headers.get('range'));
    return refuse(400, 'Only images and audio files are served');
  } catch (error) {
    return refuse(403, errorMessageOf(error));
  }
}

async function audioResponse(path: string, asked: string | null): Promise<Response> {
  const { size } = await stat(path);
  if (!asked) {
    return fileResponse(path, { headers: { 'Content-Length': String(size), 'Accept-Ranges': 'bytes' } });
  }
  const found = /bytes=(\d+)-(\d*)/.exec(asked);
  const unsatisfied = { 'Content-Range': `bytes */${size}` };
  if (!found) return refuse(416, 'Invalid Range', unsatisfied);
  const start = Number(found[1]);
  // An open end means the last byte: `bytes=100-` of a 1000-byte file gives 100 to 999.
  const end = found[2] ? Number(found[2]) : size - 1;
  // An empty file has no valid range, since even start 0 is not below its size.
  if (start >= size || end >= size || start > end) return refuse(416, 'Range Not Satisfiable', unsatisfied);
  // Both ends count, so 100 to 999 is a length of 900.
  const headers = {
    'Content-Range': `bytes ${start}-${end}/${size}`,
    'Content-Length': String(end - start + 1),
    'Accept-Ranges': 'bytes',
  };
  return fileResponse(path, { status: 206, headers }, { start, end });
}
