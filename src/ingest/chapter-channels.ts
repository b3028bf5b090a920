/*
 * Answers requests about pages, chapters and their versions in other languages by passing them to
 * the project's repository. Both functions wrap the shell in the same helper, which gives each
 * handler the repository as its first argument. Plain reads are registered under "readOperation"
 * and changes under "projectCrud". Only rebuilding and saving chapters hold logic of their own.
 */
import { handleWithRepository } from '../library/handle-with-repository';
import { countWords, estimateDuration } from '../shared/reading-time';
import type { IngestDependencies } from './ingest-dependencies';
import { buildChaptersFromPages, pagesWithText } from './ocr-run/chapters-from-pages';

/** A document's pages and chapters, as they are shown and edited. */
export function registerChapterHandlers({ shell, getProjectRepo }: IngestDependencies): void {
  const handle = handleWithRepository(shell, getProjectRepo);

  handle('project:getPages', 'readOperation', (repository, projectId) => repository.getPages(projectId));

  handle('project:regenerateChapters', 'projectCrud', (repository, projectId) => {
    const project = repository.getProject(projectId);
    // An unknown project is an error, while a project without any text read so far is an expected
    // case and gets a reason in the answer below.
    if (!project) throw new Error('Project not found');
    const pages = pagesWithText(repository, projectId);
    const chapter = buildChaptersFromPages(repository, project, pages);
    if (!chapter) return { success: false as const, reason: 'No page has been read yet. Read the pages first.' };
    // The count covers the pages that went into the chapter, not all pages of the document.
    return { success: true as const, wordCount: chapter.wordCount, pageCount: pages.length };
  });

  handle('project:saveChapterEdits', 'projectCrud', (repository, projectId, edits, languageCode) => {
    // Without a range of pages, which marks a chapter that the user has written in.
    const chapters = edits.map(({ chapterIndex, title, text, viewed }) => {
      // Counted anew from the text that was sent, so that the word count and the duration follow
      // the edit.
      const wordCount = countWords(text);
      return { chapterIndex, title, text, viewed, wordCount, estimatedDuration: estimateDuration(wordCount) };
    });
    // In a project in "pl", edits sent with "en" are stored as versions of the text. Edits sent
    // with "pl", or with no language, replace the chapters themselves.
    if (languageCode && languageCode !== repository.getProject(projectId)?.language) {
      // Versions name two fields differently: text becomes content and estimatedDuration becomes
      // estDuration. The rest is passed on as it is.
      const versions = chapters.map(({ text: content, estimatedDuration: estDuration, ...chapter }) => ({
        ...chapter,
        content,
        estDuration,
      }));
      repository.saveChapterContentVersions(projectId, languageCode, versions);
      // Stops here so that edits in another language touch neither the chapters nor the status of
      // the project.
      return;
    }
    repository.saveChapters(projectId, chapters);
    // Follows the saving, so a save that throws leaves the status as it was.
    repository.updateProjectStatus(projectId, 'editing');
  });

  handle('project:setChapterViewed', 'projectCrud', (repository, projectId, chapterIndex) =>
    repository.setChapterViewed(projectId, chapterIndex),
  );
  handle('project:dismissPageFlag', 'projectCrud', (repository, projectId, pageNumber, flagType) =>
    repository.dismissPageFlag(projectId, pageNumber, flagType),
  );
}

/** The text of a document in further languages, and the work on it. */
export function registerContentVersionHandlers({ shell, getProjectRepo }: IngestDependencies): void {
  // All requests below only read; a version is written through "project:saveChapterEdits".
  const handle = handleWithRepository(shell, getProjectRepo);

  handle('project:getAvailableLanguages', 'readOperation', (repository, projectId) =>
    repository.getAvailableLanguages(projectId),
  );
  handle('project:getPageContentVersions', 'readOperation', (repository, projectId, languageCode) =>
    repository.getPageContentVersions(projectId, languageCode),
  );
  handle('project:getChapterContentVersions', 'readOperation', (repository, projectId, languageCode) =>
    repository.getChapterContentVersions(projectId, languageCode),
  );
  handle('project:getExtractionJobs', 'readOperation', (repository, projectId) =>
    repository.getExtractionJobs(projectId),
  );
  handle('project:getActiveExtractionJobs', 'readOperation', (repository, projectId) =>
    repository.getActiveExtractionJobs(projectId),
  );
}
