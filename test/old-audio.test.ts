/*
 * Writes silent chapters into the app's output folder, then calls the export functions of the
 * bridge from within the page: listing, playing, joining into one file and copying into a folder.
 * Lengths and sizes follow from the number of frames, so the results can be checked by arithmetic.
 * Each file dialog gets its answer before the call that opens it.
 */
import { mkdirSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';

declare const quorvan: Bridge;

/* No page asks for the audio of earlier releases: the bridge alone reaches it. */

/** Silence: each frame of an MP3 lasts 26 ms. */
const mp3 = (frames: number) =>
  Buffer.concat(Array(frames).fill(Buffer.concat([Buffer.from([0xff, 0xfb, 0x90, 0x64]), Buffer.alloc(413)])));

let driven: DrivenQuorvan;
afterEach(() => driven?.quit());

it('lists, plays, joins and copies audio of earlier releases', async () => {
  driven = await driveQuorvan();
  const { page, answerDialog } = driven;
  const folder = join(await page.evaluate(() => quorvan.export.getOutputDir()), 'book');
  mkdirSync(folder, { recursive: true });
  // The chapters have 100, 200 and 1000 frames. Sorted as plain text, 10 would come before 2; the
  // list must follow the numbers.
  for (const chapter of [1, 2, 10]) writeFileSync(join(folder, `chapter-${chapter}.mp3`), mp3(100 * chapter));
  const { files } = await page.evaluate((from) => quorvan.export.listAudioFiles(from), folder);
  expect(files).toEqual(['chapter-1.mp3', 'chapter-2.mp3', 'chapter-10.mp3']);

  const play = (from: string, file: string) =>
    page.evaluate(
      async (...names) => {
        const { url } = await quorvan.export.getAudioPlaybackUrl(...names);
        const audio = Object.assign(new Audio(url), { muted: true });
        await audio.play();
        // Jumps close to the end, so that the wait for `ended` takes a moment and not the whole
        // length.
        audio.currentTime = audio.duration - 0.2;
        await new Promise((resolve) => audio.addEventListener('ended', resolve));
        return Math.round(audio.duration);
      },
      from,
      file,
    );
  // 200 frames of 26 ms make 5.2 seconds, rounded to 5.
  expect(await play(folder, 'chapter-2.mp3')).toBe(5);

  const picked = mkdtempSync(join(tmpdir(), 'quorvan-picked-'));
  const metadata = { projectTitle: 'My book', versionName: 'Calm' };
  answerDialog([join(picked, 'all.mp3')]);
  const joined = await page.evaluate((...args) => quorvan.export.downloadCombined(...args), folder, metadata);
  // A frame has 4 + 413 = 417 bytes, and the chapters have 1300 frames together: the joined file
  // holds these and nothing more. They last 33.8 seconds, hence the 34 below.
  expect(joined).toEqual({ success: true, path: join(picked, 'all.mp3'), size: 1300 * 417 });
  expect(await play(picked, 'all.mp3')).toBe(34);

  // The answer is the parent folder; the copies go into a new one inside it, named after title and
  // version.
  answerDialog([picked]);
  const copied = await page.evaluate((...args) => quorvan.export.saveChaptersToFolder(...args), folder, metadata);
  expect(copied).toEqual({ success: true, path: join(picked, 'My book - Calm'), count: 3 });
  expect(readdirSync(copied.path!)).toHaveLength(3);
});
