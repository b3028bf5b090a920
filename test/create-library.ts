/*
 * Prepares an encrypted library on disk for the application to open. The key goes into the folder
 * and also opens the database, so both must stay the same.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openDatabase } from '../src/library/open-database';
import { createProjectRepository } from '../src/library/project-repository';
import type { RedactionMode } from '../src/shared/pii';

/** A data folder with a library of one document, whose mode may have been chosen before. */
export function createLibrary(text: string, mode?: RedactionMode) {
  const userData = mkdtempSync(join(tmpdir(), 'quorvan-review-'));
  const key = 'c'.repeat(64);
  writeFileSync(join(userData, 'db.key'), key);
  const { db } = openDatabase(join(userData, 'Quorvan.db'), key);
  const repository = createProjectRepository(db);
  const { id } = repository.createProject('Letter', undefined, '/letter.txt');
  const words = text.split(/\s+/).length;
  repository.saveChapters(id, [{ chapterIndex: 0, title: 'Letter', text, wordCount: words }]);
  // Without a mode, the project keeps whatever the repository gave it at creation.
  if (mode) repository.setRedactionMode(id, mode);
  // Closed before the folder is handed out, as another process opens the database next.
  db.close();
  return { userData, id };
}
