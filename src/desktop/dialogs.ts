/*
 * Asks for the paths to open or to save to. Folders and save targets go to the system's dialog
 * first, and to `askInWindow` when that answers undefined; files to open are picked by the page.
 * `askInWindow` is a loop that keeps all state on this side: the page gets one view, gives one
 * answer, and the loop decides whether to return, move to another folder or ask again with a
 * notice. While a test drives the window, its answers replace the dialogs.
 */
import { existsSync, statSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { basename, dirname, resolve } from 'node:path';
import type { FileFilter } from '../shared/app';
import type { BrowserWindow } from './browser-window';
import { drivenAnswer, isDriven } from './drive-by-parent';
import type { ShellDialog } from './shell';
import { askSystemForPath, type PathQuestion } from './system-dialogs';
import { t } from './texts';

/**
 * Follows links, so a link to a folder counts as one. A path that is not there gives false instead
 * of an error.
 */
const isFolder = (path: string) => statSync(path, { throwIfNoEntry: false })?.isDirectory() ?? false;

async function list(folder: string) {
  // A folder that can't be read is shown as empty, so the dialog stays open.
  const entries = await readdir(folder, { withFileTypes: true }).catch(() => []);
  const shown = entries
    .filter(({ name }) => !name.startsWith('.'))
    .map(({ name }) => ({ name, isFolder: isFolder(resolve(folder, name)) }))
    .sort((a, b) => a.name.localeCompare(b.name));
  return {
    folders: shown.filter((entry) => entry.isFolder).map(({ name }) => name),
    files: shown.filter((entry) => !entry.isFolder).map(({ name }) => name),
  };
}

/** The dialog for systems that have none: it stands inside the window. */
export async function askInWindow(window: BrowserWindow, { kind, start }: PathQuestion): Promise<string | null> {
  let folder = kind === 'folder' ? start : dirname(start);
  let fileName = kind === 'folder' ? undefined : basename(start);
  let existing: string | undefined;
  let notice: string | undefined;
  for (;;) {
    const answer = await window.relay.call('pickPath', {
      ...(await list(folder)),
      action: t(kind === 'folder' ? 'common.ok' : 'common.save'),
      cancel: t('common.cancel'),
      nameLabel: t('setup.colName'),
      folder,
      fileName,
      notice,
    });
    if (!answer) return null;
    // The folder on show is the answer here; the name that came with `choose` is not looked at.
    if ('choose' in answer && kind === 'folder') return folder;
    // A notice lasts for one view, unless this round sets it again.
    notice = undefined;
    // The field stands in the page, which could have written another folder into it.
    if ('choose' in answer && basename(answer.choose) !== answer.choose) {
      notice = t('picker.nameOnly');
      continue;
    }
    // Relative to the folder on show: with `/home/a`, opening `letters` gives `/home/a/letters`,
    // and `..` gives `/home`.
    const path = resolve(folder, 'open' in answer ? answer.open : answer.choose);
    // This also catches a typed name that belongs to a folder: it is opened, not answered as the
    // file to save.
    if (isFolder(path)) {
      folder = path;
      // The warning about a file holds only while the user stays in its folder.
      existing = undefined;
    } else if (existsSync(path) && path !== existing) {
      // Choosing `old.txt` once remembers its path and asks again. The same path a second time
      // equals `existing` and is returned; another file that is there gets a warning of its own.
      existing = path;
      fileName = basename(path);
      notice = t('picker.replace', { name: fileName });
    } else {
      return path;
    }
  }
}

const accepted = (filters: readonly FileFilter[] = []) => {
  // Extensions `pdf` and `txt` become `.pdf,.txt`. A `*` among them, or no filter at all, gives
  // the empty text.
  const extensions = filters.flatMap((filter) => filter.extensions);
  return extensions.includes('*') ? '' : extensions.map((extension) => `.${extension}`).join();
};

/** The dialogs of the shell, over whatever window is open. They begin in the first of `folders` that is there. */
export function shellDialogs(
  getWindow: () => BrowserWindow | undefined,
  folders: () => readonly string[],
): Omit<ShellDialog, 'fatal'> {
  async function ask(question: PathQuestion): Promise<string | null> {
    const path = await askSystemForPath(question);
    // Only undefined leads to the dialog in the window. A null is an answer, and asking again
    // would undo it.
    if (path !== undefined) return path;
    const window = getWindow();
    return window ? askInWindow(window, question) : null;
  }
  // Looked up anew for each dialog, as a folder may have come or gone since the last one.
  const begin = () => folders().find(isFolder) ?? resolve('/');

  return {
    async open({ filters, multiple = false, directory }) {
      if (isDriven) return drivenAnswer();
      if (directory) {
        const path = await ask({ kind: 'folder', title: t('picker.folder'), start: begin(), filters: [] });
        return path ? [path] : null;
      }
      // With no window open there is nothing to ask, which ends as null, just like an empty
      // choice.
      const paths = (await getWindow()?.relay.pathsFrom('pickFiles', accepted(filters), multiple)) ?? [];
      return paths.length ? paths : null;
    },
    async save({ defaultPath = '', filters = [] }) {
      if (isDriven) return (await drivenAnswer())?.[0] ?? null;
      // A bare name lands in the starting folder; an absolute default path replaces that folder.
      return ask({ kind: 'save', title: t('common.save'), start: resolve(begin(), defaultPath), filters });
    },
  };
}
