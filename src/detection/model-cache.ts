import { rm, writeFile } from 'node:fs/promises';
import { homedir } from 'node:os';
import { isAbsolute, join, relative } from 'node:path';
import type { ModelCacheState } from '../shared/detection-messages';
import { errorMessageOf } from '../shared/logging/errors';
import { makeFolder } from './models/make-folder';

const applicationFolder = join(import.meta.dirname, '..');

/** The folder for model files: the one that `QUORVAN_MODELS_DIR` names, else one in the user's cache. */
export const modelCacheDir = (env: NodeJS.ProcessEnv = process.env): string =>
  env.QUORVAN_MODELS_DIR || join(homedir(), '.cache', 'quorvan', 'models');

/** Creates the folder for model files where it is missing, and tells whether files can be written there. */
export async function getModelCacheLocation(env: NodeJS.ProcessEnv = process.env): Promise<ModelCacheState> {
  const cacheDir = modelCacheDir(env);
  const fromApplication = relative(applicationFolder, cacheDir);
  const state = {
    cacheDir,
    configured: Boolean(env.QUORVAN_MODELS_DIR),
    insideAppArchive: !fromApplication.startsWith('..') && !isAbsolute(fromApplication),
  };
  const probe = join(cacheDir, `.write-test-${process.pid}`);
  try {
    await makeFolder(cacheDir);
    await writeFile(probe, 'ok');
    await rm(probe, { force: true });
    return { ...state, writable: true };
  } catch (error) {
    const { code = 'UNKNOWN' } = error as NodeJS.ErrnoException;
    return { ...state, writable: false, error: `${code}: ${errorMessageOf(error)}` };
  }
}
