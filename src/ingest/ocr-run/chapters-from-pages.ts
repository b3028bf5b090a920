import type { ProjectRepository } from '../../library/project-repository';
import type { ChapterInput, PageRecord, Project } from '../../shared/project';
import { countWords, estimateDuration } from '../../shared/reading-time';
import { splitCharacterBlock } from '../ollama/split-character-block';

export const completedPages = (repository: ProjectRepository, projectId: string): PageRecord[] =>
  repository.getPages(projectId).filter(({ ocrText, ocrStatus }) => ocrText && ocrStatus === 'complete');

/** The text of a page without what language models of earlier versions have added. */
const cleanText = ({ ocrText = '', ocrProvider }: PageRecord): string =>
  ocrProvider === 'tesseract' ? ocrText : splitCharacterBlock(ocrText).text;

/**
 * Puts one chapter with the text of these pages in the place of all chapters. Chapters that did not come from pages,
 * since the user has written in them, are kept as a backup among the versions of the document.
 */
export function buildChaptersFromPages(
  repository: ProjectRepository,
  project: Project,
  pages: readonly PageRecord[],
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
