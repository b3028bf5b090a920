import type { ModelEngineId } from '../../shared/pii';
import { downloadMissingModelFiles } from './fetch-model-files';
import { listModelFiles, missingModelFiles } from './model-inventory';

/**
 * Makes sure that an engine's files are there and tells where each is, by name. Missing ones are downloaded, which
 * takes the percentages up to 95; in a folder of the user's own a missing file is an error.
 */
export async function ensureModelFiles(
  engine: ModelEngineId,
  onPercent?: (percent: number) => void,
): Promise<ReadonlyMap<string, string>> {
  const entries = listModelFiles([engine]);
  const absent = entries.find(({ source, present }) => source === 'environment' && !present);
  if (absent) throw new Error(`The model file ${absent.file} is missing in the folder set for ${engine}`);
  await downloadMissingModelFiles(missingModelFiles(entries), {
    onProgress: ({ fileIndex, fileCount, fileDone, fileTotal }) =>
      onPercent?.(((fileIndex - 1 + fileDone / fileTotal) / fileCount) * 95),
  });
  return new Map(entries.map(({ file, path }) => [file, path]));
}
