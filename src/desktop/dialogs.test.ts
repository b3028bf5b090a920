/*
 * Plays a user against `askInWindow` on a real temporary folder. Each row scripts the answers that
 * the page would send, and the fake relay hands out one for each view it is shown. The files are
 * made once and shared by the rows, which works because a dialog only answers a path and writes
 * nothing.
 */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import type { BrowserWindow } from './browser-window';
import { askInWindow } from './dialogs';
import type { PickerAnswer, PickerView } from './page/path-picker';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-dialogs-'));
mkdirSync(join(folder, 'letters'));
writeFileSync(join(folder, 'letters/old.txt'), 'keep me');

it.each<[string, 'save' | 'folder', PickerAnswer[], string | null]>([
  ['a new file', 'save', [{ choose: 'new.txt' }], 'new.txt'],
  ['a file in another folder', 'save', [{ open: 'letters' }, { choose: 'new.txt' }], 'letters/new.txt'],
  [
    'only names in the folder that is shown',
    'save',
    [{ choose: '/etc/new.txt' }, { choose: '../new.txt' }, null],
    null,
  ],
  ['a folder', 'folder', [{ open: 'letters' }, { choose: '.' }], 'letters'],
  [
    'a file that is there, when told so twice',
    'save',
    [{ open: 'letters' }, { choose: 'old.txt' }, { choose: 'old.txt' }],
    'letters/old.txt',
  ],
  [
    'nothing, when the user keeps the file that is there',
    'save',
    [{ open: 'letters' }, { choose: 'old.txt' }, null],
    null,
  ],
])('answers %s', async (_what, kind, answers, path) => {
  const views: PickerView[] = [];
  const relay = {
    call: async (_name: string, view: PickerView) => {
      views.push(view);
      // The view has been pushed by now, so the first call reads `answers[0]`, the second
      // `answers[1]`.
      return answers[views.length - 1];
    },
  };
  // Saving starts from a proposed file, whose folder is shown first; picking a folder starts from
  // the folder itself.
  const start = kind === 'save' ? join(folder, 'report.txt') : folder;
  const answer = await askInWindow({ relay } as unknown as BrowserWindow, { kind, title: '', start, filters: [] });
  // A row with null expects null itself; the others are made absolute.
  expect(answer).toBe(path && join(folder, path));
  // A view for each answer: one too few means a doubtful choice was taken at once, one too many
  // that the dialog went on asking.
  expect(views).toHaveLength(answers.length);
});
