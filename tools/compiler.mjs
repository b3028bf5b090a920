import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

/** What compiles the database driver where it can't be downloaded ready-made: one program of each row. */
const needed = [['python3', 'python'], ['make'], ['g++', 'c++', 'clang++']];
const runs = (program) => spawnSync(program, ['--version']).status === 0;

const installers = [
  ['/etc/debian_version', 'sudo apt install python3 make g++'],
  ['/etc/fedora-release', 'sudo dnf install python3 make gcc-c++'],
  ['/etc/arch-release', 'sudo pacman -S python make gcc'],
  ['/System/Library', 'xcode-select --install'],
];

/** After a failed installation: says what to install when that is the reason. */
export function adviseOnCompiler() {
  if (process.platform === 'win32' || needed.every((programs) => programs.some(runs))) return;
  const [, command] = installers.find(([mark]) => existsSync(mark)) ?? [];
  console.error(
    `The database driver is compiled where it can't be downloaded, and for that Python 3, make or a C++ compiler is missing: install them${command ? ` (${command})` : ''}, then start again.`,
  );
}
