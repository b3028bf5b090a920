/*
 * Answers the window's requests for audio in a folder and for the dialogs that choose where to
 * export it. Most channels go through the local `handle`, which limits their rate and turns
 * whatever is thrown into an answer with `success: false`. Paths pass `guarded` before the file
 * functions get them. A path picked in a dialog is granted first, since the check that follows
 * asks for the allowed roots again.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { handleLimited, type LimitName } from '../../desktop/handle-limited';
import type { Shell } from '../../desktop/shell';
import type { AudioExportMetadata, Outcome } from '../../shared/app';
import type { Answer, HandlerArguments, RequestChannel } from '../../shared/channels';
import { errorMessageOf } from '../../shared/logging/errors';
import { mediaUrl } from '../../shared/media-url';
import { assertPathWithinRoots, SecurityError } from '../../shared/node/guards';
import { realPathOf } from '../../shared/node/real-path';
import { tryAgainLater } from '../../shared/rate-limits';
import type { Analytics } from '../../shared/services';
import { assertAudioName, copyAudio, findChunkSeams, joinAudio, listAudio, readAudio } from './audio-files';

interface AudioExportServices {
  readonly shell: Shell;
  readonly analyticsService: Analytics;
  readonly getAllowedRoots: () => readonly string[];
  /** Lets the window name what the user picked. */
  readonly grantPaths: (paths: string, kind: 'file' | 'dir') => void;
  readonly getOutputFolder: () => string;
}

type ExportChannel = Extract<RequestChannel, `export:${string}`>;

/**
 * Thrown when a dialog is closed without a choice; `handle` makes it an ordinary failed answer
 * with this message.
 */
const cancelled = new Error('The export was cancelled');

/**
 * Replaces the characters that Windows forbids in names and separates no folders by accident:
 * 'A/B: C' becomes 'A-B- C'.
 */
const safeFileName = (text: string): string =>
  text
    .replace(/[<>:"/\\|?*]/g, '-')
    .trim()
    .slice(0, 100);

/**
 * An empty title or version name gets the default too, so without metadata the proposed file is
 * 'Audiobook - Audio.mp3'.
 */
const namesOf = (metadata?: AudioExportMetadata): readonly [title: string, version: string] => [
  metadata?.projectTitle || 'Audiobook',
  metadata?.versionName || 'Audio',
];

/** Reaches the audio that earlier releases made of documents: to list, play, join and copy it. */
export function registerExportHandlers(services: AudioExportServices): void {
  const { shell, analyticsService, getAllowedRoots, grantPaths } = services;
  // The roots are asked for at each call, not once at registration, so that a path granted in
  // between counts.
  const guarded = (path: string) => realPathOf(assertPathWithinRoots(path, getAllowedRoots()));

  /** A failure is an answer; `empty` is what else it holds. */
  const handle = <C extends ExportChannel>(
    channel: C,
    limit: LimitName,
    empty: object,
    run: (...args: HandlerArguments<C>) => Promise<Omit<Answer<C> & Outcome, 'success'>>,
  ) => {
    // `empty` keeps the shape that the window expects: a failed list still has `files: []`. A
    // request over the limit gets the same shape.
    const fail = (error: string) => ({ ...empty, success: false, error }) as Answer<C>;
    const refuse = () => fail(tryAgainLater);
    handleLimited(shell, channel, { limit, refuse }, async (_sender, ...args) => {
      try {
        // The await must stay inside the try: a promise returned as it is would reject past the
        // catch.
        return { success: true, ...(await run(...args)) } as Answer<C>;
      } catch (error) {
        return fail(`${error instanceof SecurityError ? 'Security error: ' : ''}${errorMessageOf(error)}`);
      }
    });
  };

  // The name must be a plain one before it is joined to the folder. The joined path is then
  // checked in its own right, because the folder's being allowed says nothing about where a link
  // in it leads.
  const audioFile = (folder: string, name: string): string => {
    assertAudioName(name);
    const path = guarded(join(guarded(folder), name));
    if (!existsSync(path)) throw new Error('The audio file was not found');
    return path;
  };

  // Answers null when nothing was picked, unlike `pickTarget`, which throws: 'export:chooseFolder'
  // passes the null on to the window.
  const pickFolder = async (): Promise<string | null> => {
    const folder = (await shell.dialog.open({ directory: true }))?.[0];
    if (!folder) return null;
    grantPaths(folder, 'dir');
    return folder;
  };

  const pickTarget = async (metadata: AudioExportMetadata): Promise<string> => {
    const path = await shell.dialog.save({
      defaultPath: `${namesOf(metadata).map(safeFileName).join(' - ')}.mp3`,
      filters: [{ name: 'MP3', extensions: ['mp3'] }],
    });
    if (!path) throw cancelled;
    grantPaths(path, 'file');
    return path;
  };

  // A target that the request names skips the dialog, but goes through the same checks as a picked
  // one.
  handle('export:downloadCombined', 'fileDialog', {}, async (audioFolder, metadata, targetFile) => {
    analyticsService.trackEvent('export_started', { format: 'mp3' });
    const folder = guarded(audioFolder);
    const path = guarded(targetFile || (await pickTarget(metadata)));
    // A file that the user picked is an allowed root itself. No other may be replaced.
    if (existsSync(path) && !getAllowedRoots().includes(path)) throw new Error('This file exists. Choose another name');
    // Both paths come from `guarded`, so `joinAudio` can compare them as text and leave an earlier
    // export in the same folder out of the new one.
    return { path, size: await joinAudio(folder, path) };
  });

  // The source is checked before the dialog opens, so a forbidden folder fails without asking the
  // user. The files go into a subfolder named after title and version, where those of the same
  // names are replaced.
  handle('export:saveChaptersToFolder', 'fileDialog', {}, async (audioFolder, metadata) => {
    const folder = guarded(audioFolder);
    analyticsService.trackEvent('chapters_exported', { format: 'chapters' });
    const chosen = await pickFolder();
    if (!chosen) throw cancelled;
    const path = join(guarded(chosen), safeFileName(namesOf(metadata).join(' - ')));
    return { path, count: await copyAudio(folder, path) };
  });

  handle('export:listAudioFiles', 'readOperation', { files: [] }, async (audioFolder) => ({
    files: await listAudio(guarded(audioFolder)),
  }));
  handle('export:getAudioPlaybackUrl', 'readOperation', {}, async (audioFolder, fileName) => ({
    url: mediaUrl(audioFile(audioFolder, fileName)),
  }));
  // `audioFile` lets only MP3 and WAV names through, so whatever isn't WAV is MP3.
  handle('export:readAudioFile', 'readOperation', {}, async (audioFolder, fileName) => ({
    audioData: await readAudio(audioFile(audioFolder, fileName)),
    mimeType: /\.wav$/i.test(fileName) ? 'audio/wav' : 'audio/mpeg',
  }));
  handle(
    'export:getChunkSeams',
    'readOperation',
    { seams: [] },
    async (audioFolder, chapterFileName, totalDuration) => ({
      seams: await findChunkSeams(guarded(audioFolder), chapterFileName, totalDuration),
    }),
  );

  // These last two answer with a bare value, without `success` or `error`. For the folder dialog,
  // null stands for both a cancelled choice and a refused request.
  shell.handle('export:getOutputDir', services.getOutputFolder);
  handleLimited(shell, 'export:chooseFolder', { limit: 'fileDialog', refuse: () => null }, pickFolder);
}
