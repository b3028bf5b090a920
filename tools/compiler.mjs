import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';

/* The database driver is compiled where it can't be downloaded ready-made. */

/** One program of each row. */
const needed = [['python3', 'python'], ['make'], ['g++', 'c++', 'clang++']];
const runs = (program) => spawnSync(program, ['--version']).status === 0;

const installers = [
  ['/etc/debian_version', 'sudo apt install python3 make g++'],
  ['/etc/fedora-release', 'sudo dnf install python3 make gcc-c++'],
  ['/etc/arch-release', 'sudo pacman -S python make gcc'],
  ['/System/Library', 'xcode-select --install'],
];

const nodeFolder = dirname(dirname(process.execPath));
const hasHeaders = existsSync(join(nodeFolder, 'include/node/node.h'));

/** Has the compiler take Node's headers from beside Node, in place of asking the network for them. */
export const headersBesideNode = hasHeaders ? { npm_config_nodedir: nodeFolder } : {};

function reasonOfFailure() {
  const compiled = "The database driver is compiled where it can't be downloaded, and for that";
  if (process.platform !== 'win32' && !needed.every((programs) => programs.some(runs))) {
    const [, command] = installers.find(([mark]) => existsSync(mark)) ?? [];
    return `${compiled} Python 3, make or a C++ compiler is missing: install them${command ? ` (${command})` : ''}`;
  }
  if (!hasHeaders) return `${compiled} Node's headers are missing: install Node.js from https://nodejs.org, with them`;
  return "Not all packages could be fetched: make sure that this computer reaches npm's registry";
}

/** After a failed installation: says what to do about it. */
export const adviseOnInstallation = () => console.error(`\n${reasonOfFailure()}, then start again.`);
