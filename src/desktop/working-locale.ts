import { spawnSync } from 'node:child_process';

/**
 * The environment in which other programs understand every letter. Without UTF-8, as where no language is set, they lose
 * files whose names hold an "ä"; under a locale that isn't installed, parts of the browser crash again and again. In
 * both cases they speak English.
 */
export function withWorkingLocale(): NodeJS.ProcessEnv {
  const { env, platform } = process;
  if (platform !== 'linux') return env;
  const { stdout, stderr, error } = spawnSync('locale', ['charmap'], { encoding: 'utf8' });
  return error || (stdout === 'UTF-8\n' && !stderr) ? env : { ...env, LC_ALL: 'C.UTF-8' };
}
