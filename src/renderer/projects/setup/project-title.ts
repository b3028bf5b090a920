/*
 * Finds a title for a new project: a numbered default that is checked against the existing
 * projects, or the one in the metadata of the first staged text.
 */
import type { Bridge } from '../../../shared/channels';
import { i18n } from '../../shell/language/i18n';
import { isTextFormat } from '../file-format';
import type { StagedFile } from './staged-file';

/** "Document 18" for the eighteenth project, or the next number that no project holds. */
export async function nextTitle({ aggregateMetrics, search }: Bridge['project']): Promise<string> {
  const titleOf = (n: number) => i18n.t('setup.defaultProjectTitle', { n });
  try {
    // With 17 projects the first try is 18, and if a project already holds that title, 19 follows.
    for (let n = (await aggregateMetrics()).totalProjects + 1; ; n++) {
      const title = titleOf(n);
      // Only an exact match counts as taken, whatever else the search returns.
      if (!(await search({ search: title })).some((project) => project.title === title)) return title;
    }
  } catch {
    // A failed count or search still yields a title, unchecked.
    return titleOf(1);
  }
}

/** Texts may name their title. */
export async function findTitle(
  { getDocumentMetadata }: Bridge['project'],
  files: readonly StagedFile[],
): Promise<string | undefined> {
  const supported = files.filter((file) => file.supported);
  const [first] = supported;
  // PDFs may come along, but the first supported file must be a text.
  if (!first || !isTextFormat(first.ext) || !supported.every(({ ext }) => isTextFormat(ext) || ext === 'pdf')) return;
  return (await getDocumentMetadata(first.path).catch(() => null))?.title;
}
