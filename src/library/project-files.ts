import type { Database } from './database';

const columns = [
  ['projects', 'id', 'source_path'],
  ['project_pages', 'project_id', 'source_path'],
  ['project_pages', 'project_id', 'source_document'],
  ['project_chapters', 'project_id', 'source_document'],
] as const;

/** Which files the rows of projects name. */
export function fileReferenceOperations(db: Database) {
  const references = (comparison: '=' | '!=', id: string): string[] => {
    const selects = columns.map(
      ([table, key, column]) =>
        `SELECT ${column} AS path FROM ${table} WHERE ${key} ${comparison} @id AND ${column} != ''`,
    );
    return db
      .prepare<{ path: string }>(selects.join(' UNION '))
      .all({ id })
      .map(({ path }) => path);
  };
  return {
    /** The documents and page images of a project. */
    getProjectFileReferences: (id: string): string[] => references('=', id),
    /** The same of all other projects. */
    getOtherProjectFileReferences: (id: string): string[] => references('!=', id),
  };
}
