import { spawnSync } from 'node:child_process';

/**
 * Neither this process nor one that it starts leaves a core dump, which would hold the document and the library's key.
 * The limit is one byte since that alone keeps Linux from handing a dump to a crash reporter, too.
 */
export function preventCoreDumps(): void {
  if (process.platform === 'linux') spawnSync('prlimit', ['--core=1', '--pid', String(process.pid)]);
}
