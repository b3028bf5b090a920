import { writeSync } from 'node:fs';
import { openDatabase } from '../open-database';
import { createProjectRepository } from '../project-repository';

/*
 * Run by crash.test.ts in a process of its own: saves one thing after another, and names each on its output once the
 * library has answered.
 */

const [path = '', key = '', first = '0'] = process.argv.slice(2);
const repository = createProjectRepository(openDatabase(path, key).db);
const { id } = repository.createProject('Crash', '', '');

const saves: readonly ((name: string, index: number) => void)[] = [
  (name) => repository.createProject(name, '', ''),
  (name) => repository.addTag(id, name),
  (name, index) => {
    repository.addPages(id, [{ pageNumber: index, sourcePath: name, thumbnail: Buffer.alloc(5000, 7) }]);
    const reading = { text: name.padEnd(500), detectedLanguage: 'en', provider: 'test', model: 'test', quality: null };
    repository.savePageOCRResult(id, index, reading);
  },
  (name) =>
    repository.saveChapterContentVersions(id, name, [
      { chapterIndex: 0, title: name, content: name.repeat(50), wordCount: 1 },
    ]),
];

for (let index = Number(first); ; index++) {
  const name = `save ${index};`;
  saves[index % saves.length]!(name, index);
  writeSync(1, name);
}
