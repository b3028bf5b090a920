import { statSync } from 'node:fs';
import { join } from 'node:path';
import type { ModelFileEntry } from '../../shared/models';
import type { ModelEngineId } from '../../shared/pii';
import { modelCacheDir } from '../model-cache';
import {
  gliner2CacheDir,
  gliner2FileList,
  gliner2FileUrls,
  gliner2ModelFiles,
  type ModelFilePin,
  opfFileUrls,
  opfModelDir,
  opfModelFiles,
  opfTokenizerDir,
  resolveGliner2Variant,
  zefCacheDir,
  zefFileUrls,
  zefModelFiles,
} from './model-files';

/** A file that an engine needs: where it is read from, and where it can be had. */
export interface InventoryEntry extends ModelFileEntry, ModelFilePin {
  readonly path: string;
  readonly urls: readonly string[];
}

interface EngineFiles {
  readonly names: readonly string[];
  readonly pins: Readonly<Record<string, ModelFilePin>>;
  readonly urls: (file: string) => string[];
  readonly dir: (file: string) => string;
  /** Set when the user keeps the files in a folder of their own, which is never written to. */
  readonly ownDir?: string;
}

const filesOf: Readonly<Record<ModelEngineId, (cacheBase: string, env: NodeJS.ProcessEnv) => EngineFiles>> = {
  zef: (cacheBase, env) => ({
    names: Object.keys(zefModelFiles),
    pins: zefModelFiles,
    urls: zefFileUrls,
    dir: () => zefCacheDir(cacheBase),
    ownDir: env.QUORVAN_ZEF_MODEL_DIR,
  }),
  opf: (cacheBase) => ({
    names: Object.keys(opfModelFiles),
    pins: opfModelFiles,
    urls: opfFileUrls,
    dir: (file) => (file.startsWith('tokenizer') ? opfTokenizerDir(cacheBase) : opfModelDir(cacheBase)),
  }),
  gliner2: (cacheBase, env) => ({
    names: gliner2FileList(resolveGliner2Variant(undefined, env)),
    pins: gliner2ModelFiles,
    urls: gliner2FileUrls,
    dir: () => gliner2CacheDir(cacheBase),
    ownDir: env.QUORVAN_GLINER2_MODEL_DIR,
  }),
};

/** The size of a file, or undefined when it can't be read. */
export const sizeOf = (path: string): number | undefined => {
  try {
    return statSync(path).size;
  } catch {
    return undefined;
  }
};

/** Every model file that the engines need, each with whether it is there. */
export function listModelFiles(
  engineIds: readonly string[],
  {
    env = process.env,
    cacheBase = modelCacheDir(env),
  }: { readonly env?: NodeJS.ProcessEnv; readonly cacheBase?: string } = {},
): InventoryEntry[] {
  return (['zef', 'opf', 'gliner2'] as const)
    .filter((engine) => engineIds.includes(engine))
    .flatMap((engine) => {
      const { names, pins, urls, dir, ownDir } = filesOf[engine](cacheBase, env);
      return names.map((file): InventoryEntry => {
        const pin = pins[file];
        if (!pin) throw new Error(`no pin for ${file}`);
        const path = join(ownDir || dir(file), file);
        const size = sizeOf(path);
        return {
          engine,
          file,
          ...pin,
          path,
          urls: urls(file),
          source: ownDir ? 'environment' : 'cache',
          present: ownDir ? size !== undefined : size === pin.size,
        };
      });
    });
}

/** What a download would bring. Files in a folder of the user's own are never missing. */
export const missingModelFiles = (entries: readonly InventoryEntry[]): InventoryEntry[] =>
  entries.filter(({ source, present }) => source === 'cache' && !present);
