/*
 * Keeps at most one run per project and carries its reports to the database and the window. The
 * callbacks of a run first check that its manager is still the one in the map, so taking it out is
 * enough to silence it, even when late answers come in. A start silences the old run, records the
 * new jobs, enters the new manager and lets it work in the background.
 */
import type { ProjectRepository } from '../../library/project-repository';
import type { IngestDependencies } from '../ingest-dependencies';
import type { OcrEngine } from '../ocr/ocr-engine';
import { chaptersInLanguage } from './chapters-in-language';
import { type LanguageJob, MultiLanguageExtractionManager } from './extract-languages';

/** What brings each project into further languages. One that was replaced or removed here has no say any more. */
const running = new Map<string, MultiLanguageExtractionManager>();

export const cancelLanguage = (projectId: string, languageCode: string): void =>
  running.get(projectId)?.cancelLanguage(languageCode);

/** Ends the extraction of a project without another word from it. */
export function stopLanguages(projectId: string): void {
  const manager = running.get(projectId);
  // Must come before `cancel`, which reports waiting jobs at once: their reports would otherwise
  // still pass `isCurrent`.
  running.delete(projectId);
  manager?.cancel();
}

export function stopAllLanguages(): void {
  // Entries are deleted during the walk. A `Map` allows this and still visits the remaining keys.
  for (const projectId of running.keys()) stopLanguages(projectId);
}

/** Starts the work on further languages, in the place of an earlier run, and stores each when it is whole. */
export function startLanguages(
  { shell }: IngestDependencies,
  repository: ProjectRepository,
  client: OcrEngine,
  projectId: string,
  sourceLanguage: string,
  jobs: readonly LanguageJob[],
): void {
  stopLanguages(projectId);
  // Has to precede the creation of the new jobs, since it goes by project and not by run.
  repository.cancelExtractionJobsByProject(projectId);
  const jobIdsByLanguage = new Map(
    jobs.map(({ languageCode, extractionType, pages }) => {
      const job = { languageCode, extractionType, totalPages: pages.length, sourceLanguageCode: sourceLanguage };
      return [languageCode, repository.createExtractionJob(projectId, job).id];
    }),
  );
  const isCurrent = () => running.get(projectId) === manager;
  const manager = new MultiLanguageExtractionManager(client, sourceLanguage, jobs, {
    onProgress(progress) {
      if (!isCurrent()) return;
      const { languageCode, currentPage, status, error } = progress;
      const jobId = jobIdsByLanguage.get(languageCode)!;
      // Only "processing" moves the page count. The other states, "pending" among them, are stored
      // as the job's status.
      if (status === 'processing') repository.updateExtractionJobProgress(jobId, currentPage);
      else repository.updateExtractionJobStatus(jobId, status, error);
      shell.send('project:multiLanguageProgress', { projectId, ...progress });
      if (error) shell.send('project:languageExtractionFailed', { projectId, languageCode, error });
    },
    onLanguageComplete(languageCode, pages) {
      if (!isCurrent()) return;
      // Read when the language is whole, not at the start, so the chapters are those of that
      // moment.
      const chapters = chaptersInLanguage(repository.getChapters(projectId), pages);
      // An error thrown here goes back to the manager, which reports the language as failed.
      repository.saveLanguage(projectId, languageCode, pages, chapters);
    },
  });
  // Must come before `extractLanguages`, which reports "pending" before its first wait. Those
  // reports would be dropped if the manager were not entered yet.
  running.set(projectId, manager);
  void manager
    .extractLanguages()
    .catch((error) => console.error('The extraction of further languages failed:', error))
    .finally(() => {
      // Stands before the check because a replaced run has to shut down its own client too.
      void client.shutdown();
      if (!isCurrent()) return;
      // All languages have ended by now, so this only takes the manager out of the map.
      stopLanguages(projectId);
      shell.send('project:multiLanguageComplete', { projectId });
    });
}
