import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { chmodSync, renameSync, statSync } from 'node:fs';
import { open, rm } from 'node:fs/promises';
import { pipeline } from 'node:stream/promises';
import { damagedDownload } from './update-errors';
import type { UpdateArtifact } from './update-manifest';

/**
 * The one file that this application runs from, when it is one that can be replaced as a whole. The variables may also
 * stem from another application, whose terminal started this one.
 */
export function findAppImage(applicationFolder: string): string | undefined {
  const { APPIMAGE, APPDIR = '' } = process.env;
  return process.platform === 'linux' && applicationFolder.startsWith(APPDIR) ? APPIMAGE : undefined;
}

/** Replaces that file by a newer one. */
export class AppImage {
  readonly #file: string;
  readonly #part: string;
  #isReplaced = false;

  constructor(file: string) {
    this.#file = file;
    this.#part = `${file}.part`;
  }

  /** Writes the new file beside the old one, and answers where it is. A file that isn't the expected one is removed. */
  async receive(body: AsyncIterable<Uint8Array>, { size, sha512 }: UpdateArtifact): Promise<string> {
    const hash = createHash('sha512');
    async function* counted() {
      let left = size;
      for await (const chunk of body) {
        left -= chunk.length;
        if (left < 0) throw damagedDownload();
        hash.update(chunk);
        yield chunk;
      }
      if (left > 0 || hash.digest('base64') !== sha512) throw damagedDownload();
    }
    const file = await open(this.#part, 'w'); // before all else: a file that appeared later would stay
    try {
      await pipeline(counted, file.createWriteStream({ flush: true }));
      return this.#part;
    } catch (error) {
      await rm(this.#part, { force: true });
      throw error;
    }
  }

  /** Puts the new file in the place of the old one. Called once more, it does nothing. */
  replace(): void {
    if (this.#isReplaced) return;
    chmodSync(this.#part, statSync(this.#file).mode);
    renameSync(this.#part, this.#file);
    this.#isReplaced = true;
  }

  start(): void {
    spawn(this.#file, { detached: true, stdio: 'ignore' }).unref();
  }
}
