import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { rm, rmdir } from 'node:fs/promises';
import { join } from 'node:path';
import type { NewPage } from '../../library/pages';
import type { UnreadFile } from '../../shared/extraction';
import { percentOf } from '../../shared/percent-of';
import { PAGE_IMAGES_FOLDER, UNFINISHED_IMPORT } from '../../shared/user-data';
import { inDocumentWorker } from '../in-document-worker';
import type { IngestDependencies } from '../ingest-dependencies';

/**
 * Adds the pages of documents to a project, after those that it has. When that fails, nothing of the request is left,
 * so that it can simply be made again. Returns the files that had to be left out.
 */
export async function addPages(
  deps: IngestDependencies,
  projectId: string,
  inputPaths: readonly string[],
): Promise<readonly UnreadFile[]> {
  if (!/^[\w-]{1,128}$/.test(projectId)) throw new Error('This project can have no folder for its pages');
  const projectDir = join(deps.shell.app.path('userData'), PAGE_IMAGES_FOLDER, projectId);
  // At once, so that the worker runs by the time anybody may want to stop it.
  mkdirSync(projectDir, { recursive: true, mode: 0o700 });
  const pdfOutputDir = mkdtempSync(join(projectDir, 'import-'));
  const mark = join(pdfOutputDir, UNFINISHED_IMPORT);
  writeFileSync(mark, '');
  try {
    const { pages, unreadFiles } = await preparePages(deps, projectId, inputPaths, pdfOutputDir);
    const repository = deps.getProjectRepo();
    if (!repository.getProject(projectId)) throw new Error('Project not found');
    const lastPage = repository.getPages(projectId).at(-1)?.pageNumber ?? 0;
    const [cover, ...others] = pages.map((page) => ({ ...page, pageNumber: lastPage + page.pageNumber }));
    rmSync(mark);
    if (!cover) return unreadFiles;
    repository.setCoverPage(projectId, cover.pageNumber, cover.thumbnail);
    repository.addPages(projectId, [cover, ...others]); // last: from here on the files are needed
    return unreadFiles;
  } catch (error) {
    await rm(pdfOutputDir, { recursive: true, force: true });
    throw error;
  } finally {
    // Only empty folders go.
    await rmdir(pdfOutputDir).catch(() => {});
    await rmdir(projectDir).catch(() => {});
  }
}

async function preparePages(
  { shell }: IngestDependencies,
  projectId: string,
  inputPaths: readonly string[],
  pdfOutputDir: string,
): Promise<{ pages: (NewPage & { readonly thumbnail: Uint8Array })[]; unreadFiles: readonly UnreadFile[] }> {
  const onProgress = (current: number, total: number) => {
    const percentComplete = percentOf(current, total);
    shell.send('project:preprocessProgress', { projectId, current, total, percentComplete });
  };
  const request = { inputPaths, pdfOutputDir };
  const prepared = await inDocumentWorker(shell, 'preparePages', request, { projectId, onProgress });
  const pages = prepared.pages.map(({ image, thumbnail }) => ({
    pageNumber: image.pageNumber,
    sourcePath: image.path,
    sourceDocument: image.sourceDocument,
    thumbnail,
  }));
  return { pages, unreadFiles: prepared.unreadFiles };
}
