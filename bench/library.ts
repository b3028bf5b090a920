/*
 * Fills a new database with projects, closes it, then times the library's functions on that one
 * file. The steps build on each other: the ids returned by fill pick the projects for later runs,
 * and deleting comes last because the other measurements need the projects. The temporary folder
 * is removed even when a step throws.
 */
import { closeSync, fsyncSync, mkdtempSync, openSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createBackup } from '../src/library/backups';
import { findFault } from '../src/library/database-health';
import { openDatabase } from '../src/library/open-database';
import { createProjectRepository } from '../src/library/project-repository';
import { measure } from './support/measure';

/*
 * A library of 5,000 projects with 50 pages each. Opening, listing, searching and saving must stay under 50 ms.
 * The whole file is read once at each start, and copied once a day.
 */

const PROJECTS = 5000;
const PAGES = 50;
const key = 'b'.repeat(64);

const folder = mkdtempSync(join(tmpdir(), 'quorvan-bench-'));
const path = join(folder, 'Quorvan.db');

const sentence = 'The tenant, Ann Kowalska, pays 1,200 euros on the first day of each month. ';
/**
 * 75 characters times 40 make 3,000 for a page. With 250,000 pages that is 750 MB of text, next to
 * 1 GB of thumbnails and 40 MB of covers.
 */
const text = sentence.repeat(40);
/**
 * Projects take these in turn by their index, so a filter for one language fits a quarter of them.
 */
const languages = ['en', 'de', 'pl', 'fr'];

function fill(): string[] {
  const { db } = openDatabase(path, key);
  const repository = createProjectRepository(db);
  // SQLite then no longer waits for the disk at each commit, which makes filling much faster. The
  // setting belongs to this connection; the one opened for the measurements does not inherit it.
  db.pragma('synchronous = OFF');
  const ids: string[] = [];
  for (let batch = 0; batch < PROJECTS; batch += 100) {
    db.transaction(() => {
      for (let index = batch; index < batch + 100; index++) {
        const { id } = repository.createProject(
          `Contract ${index}`,
          `Author ${index % 300}`,
          `/documents/${index}.pdf`,
        );
        ids.push(id);
        // The fill value is taken modulo 256, so project 256 has the same cover bytes as project
        // 0.
        repository.setCoverPage(id, 1, Buffer.alloc(8000, index));
        const pages = Array.from({ length: PAGES }, (_, page) => page + 1);
        repository.addPages(
          id,
          pages.map((pageNumber) => ({
            pageNumber,
            sourcePath: `/data/${id}/${pageNumber}.jpg`,
            thumbnail: Buffer.alloc(4000, pageNumber),
          })),
        );
        for (const page of pages) {
          repository.savePageOCRResult(id, page, {
            text,
            detectedLanguage: languages[index % languages.length]!,
            provider: 'tesseract',
            model: 'tesseract',
            quality: null,
          });
        }
      }
    });
  }
  db.close();
  // Else the first save would wait until all this is on the disk.
  const file = openSync(path, 'r+');
  fsyncSync(file);
  closeSync(file);
  return ids;
}

try {
  const ids = fill();
  console.log(`${PROJECTS} projects, ${PROJECTS * PAGES} pages, ${(statSync(path).size / 1e9).toFixed(1)} GB`);
  // Runs while no connection from here is open, since fill has closed its own.
  measure('check the health of the file', () => findFault(path, key), 1);
  const { db } = openDatabase(path, key);
  measure('make a backup', () => createBackup(db, 'bench'), 1);
  const repository = createProjectRepository(db);
  // Steps through the projects in wide jumps: 0, 997, 1994, and for run 6 5982 % 5000 = 982. As
  // 997 and 5,000 have no common divisor, no project comes twice within 5,000 runs, which deleting
  // relies on.
  const idOf = (run: number) => ids[(run * 997) % ids.length]!;

  measure('open a project', (run) => {
    const id = idOf(run);
    return [repository.getProject(id), repository.getPages(id), repository.getChapters(id), repository.getVersions(id)];
  });
  measure('list 50 projects', (run) => repository.listProjects(50, run * 50));
  measure('search by title', (run) => repository.searchProjects({ search: `contract ${run}` }));
  // No title, author or page text made by fill contains this word, so the result is empty.
  measure('search without a hit', () => repository.searchProjects({ search: 'łódź' }));
  measure('filter by language', (run) => repository.searchProjects({ languages: [languages[run % 4]!] }));
  // The run number in front makes the text differ from the one stored by fill.
  measure('save a page', (run) =>
    repository.savePageOCRResult(idOf(run), 1, {
      text: `${run} ${text}`,
      detectedLanguage: 'en',
      provider: 'tesseract',
      model: 'tesseract',
      quality: null,
    }),
  );
  measure('create a project', () => repository.createProject('New', '', ''));
  measure('figures of the library', () => repository.getAggregateMetrics());
  measure('all languages', () => repository.getAllLanguages());
  measure('delete a project', (run) => repository.deleteProject(idOf(run)));
  db.close();
} finally {
  rmSync(folder, { recursive: true });
}
