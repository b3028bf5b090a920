import { join } from 'node:path';
import manifestData from './model-manifest.json';

/* Which files the models consist of, where they come from and where they are kept. The data is in model-manifest.json. */

export interface ModelFilePin {
  /** Bytes. */
  readonly size: number;
  /** 64 hexadecimal digits. A file without them is never downloaded. */
  readonly sha256: string;
}

type Pins = Readonly<Record<string, ModelFilePin>>;

interface ModelSource {
  readonly folder: string;
  readonly revision: string;
  /** Download addresses in order of preference; "{revision}" and "{file}" are filled in. */
  readonly urls: readonly string[];
  readonly files: Pins;
}

interface ModelManifest {
  /** The one host that gets the token of `QUORVAN_MODEL_HUB_TOKEN`. */
  readonly tokenHost: string;
  readonly zef: ModelSource;
  readonly opf: ModelSource;
  readonly opfTokenizer: ModelSource;
  readonly gliner2: ModelSource;
}

const manifest: ModelManifest = manifestData;

export const zefModelFiles = manifest.zef.files;
export const opfModelFiles = { ...manifest.opf.files, ...manifest.opfTokenizer.files };
export const gliner2ModelFiles = manifest.gliner2.files;

const urlsOf = ({ urls, revision, files }: ModelSource, file: string): string[] =>
  files[file]?.sha256
    ? urls.map((url) => url.replaceAll('{revision}', revision).replaceAll('{file}', encodeURIComponent(file)))
    : [];

export const zefFileUrls = (file: string): string[] => urlsOf(manifest.zef, file);
export const opfFileUrls = (file: string): string[] =>
  urlsOf(file in manifest.opf.files ? manifest.opf : manifest.opfTokenizer, file);
export const gliner2FileUrls = (file: string): string[] => urlsOf(manifest.gliner2, file);

const dirOf = ({ folder, revision }: ModelSource, cacheBase: string): string => join(cacheBase, folder, revision);

export const zefCacheDir = (cacheBase: string): string => dirOf(manifest.zef, cacheBase);
export const opfModelDir = (cacheBase: string): string => dirOf(manifest.opf, cacheBase);
export const opfTokenizerDir = (cacheBase: string): string => dirOf(manifest.opfTokenizer, cacheBase);
export const gliner2CacheDir = (cacheBase: string): string => dirOf(manifest.gliner2, cacheBase);

type Gliner2Variant = 'int8' | 'fp32';

/** The given variant, else that of `QUORVAN_GLINER2_VARIANT`, else int8. Any other value is an error. */
export function resolveGliner2Variant(variant?: string, env: NodeJS.ProcessEnv = process.env): Gliner2Variant {
  const wanted = variant || env.QUORVAN_GLINER2_VARIANT || 'int8';
  if (wanted === 'int8' || wanted === 'fp32') return wanted;
  throw new Error(`Unknown GLiNER2 variant "${wanted}": use int8 or fp32`);
}

export const gliner2FileList = (variant: Gliner2Variant): string[] => [
  variant === 'int8' ? 'model_int8.onnx' : 'model.onnx',
  'tokenizer.json',
  'tokenizer_config.json',
];

/** True for the one host that may see the model hub's token, and only over https. */
export const getsHubToken = ({ protocol, host }: URL): boolean =>
  protocol === 'https:' && manifest.tokenHost !== '' && host === manifest.tokenHost;
