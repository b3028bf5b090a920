/*
 * Turns one question about a path into a call of a command-line dialog and reads the path from
 * what that prints. The platform settles which programs are tried, and in what order, when the
 * module loads. `askSystemForPath` goes through them until one ends with code 0 or 1. Zenity,
 * kdialog and osascript get the question as arguments, PowerShell as JSON on its input.
 */
import { platform } from 'node:process';
import type { FileFilter } from '../shared/app';
import { runHelper } from './system-helper';

export interface PathQuestion {
  readonly kind: 'folder' | 'save';
  readonly title: string;
  /** An absolute path: the folder to begin in, and for "save" the name to begin with. */
  readonly start: string;
  readonly filters: readonly FileFilter[];
}

/**
 * An extension comes without its dot: "png" gives "*.png", while "*" stays as it is.
 */
const patterns = ({ extensions }: FileFilter) =>
  extensions.map((extension) => (extension === '*' ? '*' : `*.${extension}`));

function zenity({ kind, title, start, filters }: PathQuestion) {
  const shown = filters.map((filter) => `--file-filter=${filter.name} | ${patterns(filter).join(' ')}`);
  const mode = kind === 'folder' ? ['--directory'] : ['--save', '--confirm-overwrite', ...shown];
  // The slash at the end makes zenity begin inside the folder, where it would otherwise select the
  // folder in its parent.
  return ['--file-selection', `--title=${title}`, `--filename=${start}${kind === 'folder' ? '/' : ''}`, ...mode];
}

const kdialog = ({ kind, title, start, filters }: PathQuestion) => [
  '--title',
  title,
  ...(kind === 'folder'
    ? ['--getexistingdirectory', start]
    : [
        '--getsavefilename',
        start,
        filters.map((filter) => `${filter.name} (${patterns(filter).join(' ')})`).join('\n'),
      ]),
];

const appleScript = {
  folder: 'POSIX path of (choose folder with prompt (item 1 of argv) default location POSIX file (item 2 of argv))',
  save: `POSIX path of (choose file name with prompt (item 1 of argv) default location POSIX file (item 2 of argv) \
default name (item 3 of argv))`,
};

function osascript({ kind, title, start }: PathQuestion) {
  // For "save", "/docs/a.txt" is split into "/docs/" and "a.txt". For a folder the third item
  // stays empty, and that script doesn't read it.
  const [folder, name] = kind === 'folder' ? [start, ''] : [start.replace(/[^/]*$/, ''), start.replace(/^.*\//, '')];
  // Title and paths follow the script as its `argv`, so a quote in a name can't end a string
  // within the script.
  return ['-e', `on run argv\n${appleScript[kind]}\nend run`, title, folder, name];
}

/** Reads the question as JSON, so that no name in it is ever taken for a command. */
const powerShell = `
$q = [Console]::In.ReadToEnd() | ConvertFrom-Json
[Console]::OutputEncoding = [Text.Encoding]::UTF8
Add-Type -AssemblyName System.Windows.Forms
$owner = New-Object Windows.Forms.Form -Property @{ TopMost = $true }
if ($q.kind -eq 'folder') {
  $d = New-Object Windows.Forms.FolderBrowserDialog -Property @{ Description = $q.title; SelectedPath = $q.start }
} else {
  $d = New-Object Windows.Forms.SaveFileDialog -Property @{ Title = $q.title; Filter = $q.filter
    InitialDirectory = [IO.Path]::GetDirectoryName($q.start); FileName = [IO.Path]::GetFileName($q.start) }
}
if ($d.ShowDialog($owner) -ne 'OK') { exit 1 }
if ($q.kind -eq 'folder') { $d.SelectedPath } else { $d.FileName }`;

function powerShellQuestion(question: PathQuestion) {
  const filter = question.filters.map((filter) => `${filter.name}|${patterns(filter).join(';')}`).join('|');
  // PowerShell reads its input in an old code page: only ASCII comes through whole.
  return JSON.stringify({ ...question, filter }).replace(
    /[^\0-\x7f]/g,
    (char) => `\\u${char.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

async function run(program: string, question: PathQuestion) {
  if (program === 'zenity') return runHelper(program, zenity(question));
  if (program === 'kdialog') return runHelper(program, kdialog(question));
  if (program === 'osascript') return runHelper(program, osascript(question));
  return runHelper('powershell', ['-NoProfile', '-STA', '-Command', powerShell], powerShellQuestion(question));
}

const programs =
  platform === 'win32'
    ? ['powershell']
    : platform === 'darwin'
      ? ['osascript']
      : /KDE/.test(process.env.XDG_CURRENT_DESKTOP ?? '')
        ? ['kdialog', 'zenity']
        : ['zenity', 'kdialog'];

/** Asks with the system's own dialog: a path, null for "Cancel", or undefined where the system has no such dialog. */
export async function askSystemForPath(question: PathQuestion): Promise<string | null | undefined> {
  for (const program of programs) {
    const result = await run(program, question);
    // Takes off just the one line break that ends the output. An empty answer counts as "Cancel".
    if (result?.code === 0) return result.output.replace(/\r?\n$/, '') || null;
    // The user has cancelled, so the next program must not ask again. A missing program or another
    // code moves on to the next one.
    if (result?.code === 1) return null;
  }
  return undefined;
}
