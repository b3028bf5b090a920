/*
 * Runs the export channels over real files in a temporary folder, with a fake shell in place of
 * the desktop and its dialogs. Before each test, `home`, `audio`, `desktop` and `roots` are made
 * anew and the handlers are registered on the new shell. A test then writes short texts as audio
 * files, sets what a dialog answers, calls a channel by its name, and checks the answer and often
 * the disk too. The last test leaves the channels aside and takes versions, their chapters and
 * voice samples through a repository on a test database.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../../desktop/testing/fake-shell';
import { realPathOf } from '../../shared/node/real-path';
import { createProjectRepository } from '../project-repository';
import { openTestDatabase } from '../testing/test-database';
import { registerExportHandlers } from './export-channels';

let home: string;
let audio: string;
let desktop: ReturnType<typeof fakeShell>;
/**
 * The handlers get a new copy of this set whenever they ask for the roots, so a path granted
 * during a call counts from the next look on.
 */
const roots = new Set<string>();

/**
 * The default folder is evaluated at each call, so it is the `audio` of the running test. The
 * folder is made first because writeFileSync doesn't create parents.
 */
const write = (files: Readonly<Record<string, string>>, folder = audio) => {
  mkdirSync(folder, { recursive: true });
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
};

beforeEach(async () => {
  home = mkdtempSync(join(tmpdir(), 'quorvan-audio-'));
  audio = join(home, 'output/book');
  roots.clear();
  roots.add(join(home, 'output'));
  desktop = fakeShell();
  registerExportHandlers({
    shell: desktop.shell,
    analyticsService: { trackEvent: () => {}, captureError: () => {} },
    getAllowedRoots: () => [...roots],
    grantPaths: (path) => void roots.add(realPathOf(path)),
    getOutputFolder: () => join(home, 'output'),
  });
});

it('joins the chapters in their order, and never the joined file itself', async () => {
  // The numbers decide the order: as text, "chapter-10" would come before "chapter-2". The
  // upper-case extension has to count as MP3 too.
  write({ 'chapter-10.mp3': 'ten', 'chapter-2.MP3': 'two', 'cover.txt': 'x', 'all.mp3': 'old ' });
  const target = join(audio, 'all.mp3');
  const join_ = (to?: string) => desktop.call('export:downloadCombined', audio, { projectTitle: 'a' }, to);
  // A target that the caller names must not exist yet. One picked in the save dialog, as below,
  // may be replaced.
  expect(await join_(target)).toMatchObject({ success: false, error: expect.stringContaining('exists') });
  // Through the link, the target has another spelling than the file in the folder. The join must
  // still see that both are one file, or it would read its own output.
  symlinkSync(audio, join(home, 'link'));
  desktop.answers.save = join(home, 'link/all.mp3');
  // The second round finds the result of the first in the folder. It must again give 3 + 3 = 6
  // bytes, not 12.
  for (let time = 0; time < 2; time++) {
    expect(await join_()).toEqual({ success: true, path: target, size: 6 });
    expect(readFileSync(target, 'utf8')).toBe('twoten');
  }
  // With another target, all.mp3 is a source like the rest: its 6 bytes and the 6 of the two
  // chapters make 12.
  expect(await join_(join(audio, 'new.mp3'))).toMatchObject({ success: true, size: 12 });
  // The four files written above and new.mp3, so no temporary file stays behind.
  expect(readdirSync(audio)).toHaveLength(5);
});

it('suggests a name that every system takes', async () => {
  write({ 'a.mp3': 'a' });
  const save = vi.spyOn(desktop.shell.dialog, 'save');
  // No answer is set for the save dialog, which counts as cancelling. The colon and the slash
  // become hyphens, and the title is cut to 100 characters: the 6 of "A- b-c" and 94 of the 150
  // letters. The suffix comes on top of that.
  const answer = await desktop.call('export:downloadCombined', audio, { projectTitle: `A: b/c${'d'.repeat(150)}` });
  expect(answer).toMatchObject({ success: false, error: 'The export was cancelled' });
  expect(save.mock.calls[0]![0].defaultPath).toBe(`A- b-c${'d'.repeat(94)} - Audio.mp3`);
});

it.each<[string, Readonly<Record<string, string>> | null, string]>([
  ['only WAV files', { 'a.wav': 'a' }, 'Combined download supports MP3 only. Use ZIP export for WAV files.'],
  ['no audio', { 'a.txt': 'a' }, 'No audio files found'],
  ['no folder', null, 'The audio folder was not found'],
])('joins nothing where there is %s', async (_what, files, error) => {
  if (files) write(files);
  const target = join(home, 'output/all.mp3');
  expect(await desktop.call('export:downloadCombined', audio, {}, target)).toEqual({ success: false, error });
  // Searches the whole tree for any name that contains the target's, so a partly written file with
  // a longer name would be noticed as well.
  expect(readdirSync(home, { recursive: true }).filter((name) => String(name).includes('all.mp3'))).toEqual([]);
});

it('copies the chapters into a folder that the user picks', async () => {
  write({ 'a.mp3': 'a', 'b.wav': 'b', 'c.txt': 'c' });
  desktop.answers.open = [join(home, 'picked')];
  // This folder doesn't exist beforehand, and its parent lies outside the root set in beforeEach.
  const path = join(home, 'picked/My book - Calm');
  expect(
    await desktop.call('export:saveChaptersToFolder', audio, { projectTitle: 'My book', versionName: 'Calm' }),
  ).toEqual({ success: true, path, count: 2 });
  expect(readdirSync(path)).toEqual(['a.mp3', 'b.wav']);
});

it('reads and plays what lies in the folder, and nothing else', async () => {
  write({ 'a b.mp3': 'abc', 'notes.txt': 'x' });
  write({ 'secret.mp3': 'x' }, join(home, 'elsewhere'));
  expect(await desktop.call('export:listAudioFiles', audio)).toEqual({ success: true, files: ['a b.mp3'] });
  expect(await desktop.call('export:readAudioFile', audio, 'a b.mp3')).toEqual({
    success: true,
    audioData: Buffer.from('abc'),
    mimeType: 'audio/mpeg',
  });
  expect((await desktop.call('export:getAudioPlaybackUrl', audio, 'a b.mp3')).url).toMatch(
    /^quorvan-media:\/\/load\?path=.*a%20b\.mp3$/,
  );
  // The third name leads back to a file that exists and may be read. It is refused all the same,
  // since a name with a path in it isn't accepted.
  for (const name of ['notes.txt', 'gone.mp3', '../book/a b.mp3', '..']) {
    expect(await desktop.call('export:getAudioPlaybackUrl', audio, name)).toMatchObject({ success: false });
  }
  expect(await desktop.call('export:listAudioFiles', join(home, 'elsewhere'))).toEqual({
    success: false,
    files: [],
    error: 'Security error: Access denied: path is outside allowed directories',
  });
});

it.each([
  ['chapter-3.mp3', 60, [15, 30]],
  ['Chapter-3.mp3', 0, []],
  ['chapter-4.mp3', 60, []],
  ['intro.mp3', 60, []],
])('finds the seams of %s in %i seconds', async (chapter, duration, seams) => {
  const size = (count: number) => 'x'.repeat(count);
  // A seam lies where one piece ends and the next begins, placed by its share of the bytes. Of 400
  // bytes in 60 seconds, the first 100 end at 15 and the first 200 at 30; the end of the last
  // piece is no seam. Sorted as text, piece 10 would come second and give 15 and 45.
  const pieces = { 'chapter-3-1.mp3': size(100), 'chapter-3-2.mp3': size(100), 'chapter-3-10.mp3': size(200) };
  // One piece alone has no seam, and chapter-33 must not be taken for a piece of chapter-3.
  write({ ...pieces, 'chapter-4-1.mp3': size(9), 'chapter-33-1.mp3': size(9) }, join(audio, 'chunks'));
  expect(await desktop.call('export:getChunkSeams', audio, chapter, duration)).toEqual({ success: true, seams });
});

it('keeps records of versions, their chapters and voices with a project', () => {
  const db = openTestDatabase();
  const repository = createProjectRepository(db);
  const { id } = repository.createProject('Book', undefined, '');
  const version = repository.createVersion(id, { versionName: 'Calm', voiceId: '' });
  expect(version).toMatchObject({ projectId: id, versionName: 'Calm', status: 'pending', chapters: [] });
  expect(version.voiceId).toBeUndefined();
  repository.addVersionChapters(version.id, 2);
  // Chapters count from 0, so this is the second of the two; the first stays pending.
  repository.updateVersionChapter(version.id, 1, '/b.mp3', 12);
  repository.updateVersionChapterStatus(version.id, 1, 'complete');
  repository.updateVersionDetail(version.id, 12);
  repository.updateVersionStatus(version.id, 'complete');
  expect(repository.getVersionById(version.id)).toMatchObject({
    completedAt: expect.any(String),
    totalDuration: 12,
    chapters: [{ status: 'pending' }, { audioPath: '/b.mp3', durationSeconds: 12, status: 'complete' }],
  });
  // Leaving "complete" also takes away the time of completion.
  repository.updateVersionStatus(version.id, 'error', 'No voice');
  expect(repository.getVersions(id)).toMatchObject([{ status: 'error', error: 'No voice', completedAt: undefined }]);
  expect([repository.deleteVersion(version.id), repository.deleteVersion(version.id)]).toEqual([true, false]);
  // Deleting the version has to take its chapter rows along.
  expect(db.prepare('SELECT * FROM version_chapters').all()).toEqual([]);
  expect(() => repository.createVersion('nobody', {})).toThrow(/^Failed to create version: /);

  const voice = { projectId: id, voiceId: 'v', voiceName: 'V', provider: 'p', duration: 1, textPreview: 'Hello' };
  const samples = ['1', '2'].map((name) =>
    repository.saveSample({ ...voice, id: name, audioData: Buffer.from([1, 2]) }),
  );
  // Both may be saved within the same moment, so the order must not hang on the time alone.
  // toReversed copies the list, which keeps `samples[1]` the second sample below.
  expect(repository.getSamplesForProject(id)).toEqual(samples.toReversed());
  expect(repository.deleteSample('1')).toBe(true);
  expect([repository.getSample('1'), repository.getSample('2')]).toEqual([null, samples[1]]);
  repository.deleteSamplesForProject(id);
  expect(repository.getSamplesForProject(id)).toEqual([]);
});
