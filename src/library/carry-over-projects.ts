/*
 * Copies projects out of the settings into the projects table and then marks that as done. The
 * settings are changed only after the inserts went through: if these throw, flag and list stay as
 * they were, and a later call starts again.
 */
import { randomUUID } from 'node:crypto';
import type { ProjectStatus } from '../shared/project';
import type { SettingsStore } from '../shared/services';
import type { Database } from './database';

interface EarlierProject {
  readonly id?: string;
  readonly title?: string;
  readonly name?: string;
  readonly author?: string;
  readonly sourcePath?: string;
  readonly inputPath?: string;
  readonly status?: string;
  readonly createdAt?: string;
}

/**
 * A status that is not listed here, or none, becomes 'created'.
 */
const statusNow = new Map<unknown, ProjectStatus>([
  ['processing', 'ocr_in_progress'],
  ['transcript', 'ocr_complete'],
  ['export', 'editing'],
]);

/** Moves the projects that earlier releases kept in the settings into the library, once, and answers how many. */
export function migrateLegacyProjects(db: Database, settings: SettingsStore): { migrated: number } {
  if (settings.get('projectsMigrated') === true) return { migrated: 0 };
  const stored = settings.get('projects');
  const projects: readonly EarlierProject[] = Array.isArray(stored) ? stored : [];
  const now = new Date().toISOString();
  const insert = db.prepare(
    `INSERT INTO projects (id, title, author, source_path, status, created_at, updated_at)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
  );
  db.transaction(() => {
    for (const project of projects) {
      // With || an empty text counts as missing, too: a title of '' falls back to the name, then
      // to 'Untitled'. updated_at is the time of the move for all.
      insert.run(
        project.id || randomUUID(),
        project.title || project.name || 'Untitled',
        project.author || null,
        project.sourcePath || project.inputPath || '',
        statusNow.get(project.status) ?? 'created',
        project.createdAt || now,
        now,
      );
    }
  });
  settings.set('projectsMigrated', true);
  if (stored !== undefined) settings.delete('projects');
  return { migrated: projects.length };
}
