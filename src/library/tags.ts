/*
 * Adds, removes and lists the tags of projects, working on the one database handle given to
 * `tagOperations`. Both writes run inside `namingFailure`, together with the name of the
 * operation, the project and a message, while the two reads share one helper and run without it.
 */
import type { Database } from './database';
import { namingFailure } from './naming-failure';

export function tagOperations(db: Database) {
  // The query must name its column `tag`, since that is the field taken from each row. No rows
  // give an empty array.
  const tags = (sql: string, ...values: unknown[]): string[] =>
    db
      .prepare<{ tag: string }>(sql)
      .all(...values)
      .map(({ tag }) => tag);

  return {
    // Spaces around the tag are cut off before it is stored. The primary key of project and tag
    // makes a repeated tag a conflict, which is skipped, so adding "draft" and then " draft "
    // leaves one row.
    addTag(projectId: string, tag: string): void {
      namingFailure('addTag', projectId, `Failed to add tag "${tag}"`, () =>
        db
          .prepare('INSERT INTO project_tags (project_id, tag) VALUES (?, ?) ON CONFLICT DO NOTHING')
          .run(projectId, tag.trim()),
      );
    },

    // The tag is compared exactly as given, including its case. When the project doesn't have it,
    // no row changes and no error arises.
    removeTag(projectId: string, tag: string): void {
      namingFailure('removeTag', projectId, `Failed to remove tag "${tag}"`, () =>
        db.prepare('DELETE FROM project_tags WHERE project_id = ? AND tag = ?').run(projectId, tag),
      );
    },

    // SQLite compares these by their bytes, so capitals come before small letters: "Zoo" stands
    // before "apple".
    getProjectTags: (projectId: string): string[] =>
      tags('SELECT tag FROM project_tags WHERE project_id = ? ORDER BY tag', projectId),

    // `DISTINCT` is needed because a tag has one row for each project that carries it. A tag
    // vanishes from this list with its last row, as there is no separate table of tags.
    getAllTags: (): string[] => tags('SELECT DISTINCT tag FROM project_tags ORDER BY tag'),
  };
}
