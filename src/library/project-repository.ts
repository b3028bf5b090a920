import { chapterOperations } from './chapters';
import { contentVersionOperations } from './content-versions';
import type { Database } from './database';
import { extractionJobOperations } from './extraction-jobs';
import { audioVersionOperations } from './old-audio/audio-versions';
import { voiceSampleOperations } from './old-audio/voice-samples';
import { pageOperations } from './pages';
import { fileReferenceOperations } from './project-files';
import { projectOperations } from './projects';
import { tagOperations } from './tags';
import { throughputOperations } from './throughput';

/**
 * All that is read and written of projects, over one connection. Each topic has a file of its own.
 * Nothing is cached: every result is as the database has it now.
 */
export const createProjectRepository = (db: Database) => ({
  ...projectOperations(db),
  ...fileReferenceOperations(db),
  ...pageOperations(db),
  ...chapterOperations(db),
  ...tagOperations(db),
  ...throughputOperations(db),
  ...contentVersionOperations(db),
  ...extractionJobOperations(db),
  ...audioVersionOperations(db),
  ...voiceSampleOperations(db),
});

export type ProjectRepository = ReturnType<typeof createProjectRepository>;
