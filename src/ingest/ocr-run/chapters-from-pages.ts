import type { ProjectRepository } from '../../library/project-repository';
import { builtInOcr } from '../../shared/ocr-providers';
import type { ChapterInput, PageRecord, Project } from '../../shared/project';
import { countWords, estimateDuration } from '../../shared/reading-time';
import { splitCharacterBlock } from '../ollama/split-character-block';

/** As in the review, a page that is to be read again keeps its place with the text it has. */
export const pagesWithText = (repository: ProjectRepository, projectId: string): PageRecord[] =>
  repository.getPages(projectId).filter(({ ocrText }) => ocrText);

/** The text of a page without what language models of earlier versions have added. */
const cleanText = ({ ocrText = '', ocrProvider }: PageRecord): string =>
  ocrProvider === builtInOcr ? ocrText : splitCharacterBlock(ocrText).text;

/** Brings new texts of pages into the document, unless the user has shaped its chapters. */
export function updateChapter(repository: ProjectRepository, project: Project): void {
  const { chapterCount, status } = project;
  if (chapterCount > 1 || (chapterCount === 1 && status === 'editing')) return;
  buildChaptersFromPages(repository, project);
}

/**
 * Puts one chapter with the text of these pages in the place of all chapters. Chapters that did not come from pages,
 * since the user has written in them, are kept as a backup among the versions of the document.
 */
export function buildChaptersFromPages(
  repository: ProjectRepository,
  project: Project,
  pages: readonly PageRecord[] = pagesWithText(repository, project.id),
): ChapterInput | undefined {
  if (pages.length === 0) return undefined;
  const old = repository.getChapters(project.id);
  if (old.length > 1 || old.some(({ text, pageEnd }) => text && pageEnd === undefined)) {
    repository.saveChapterContentVersions(
      project.id,
      `backup-${Date.now()}`,
      old.map(({ text, estimatedDuration, ...chapter }) => ({
        ...chapter,
        content: text,
        estDuration: estimatedDuration,
      })),
    );
  }
  const text = pages.map(cleanText).join('\n\n');
  const wordCount = countWords(text);
  const chapter = {
    chapterIndex: 0,
    title: project.title || 'Document',
    text,
    wordCount,
    estimatedDuration: estimateDuration(wordCount, 1.2),
    pageStart: pages[0]!.pageNumber,
    pageEnd: pages.at(-1)!.pageNumber,
    viewed: false,
  };
  repository.saveChapters(project.id, [chapter]);
  return chapter;
}
