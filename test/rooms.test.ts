/*
 * Reads the source files as text, collects their relative imports with a regular expression, and
 * checks these pairs of file and target against the table of rooms. Paths are taken relative to
 * `src`, so `../shared/x` imported from `review/a.ts` counts as `shared/x`. Packages do not match,
 * as their names do not begin with a dot.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { expect, it } from 'vitest';

const src = resolve(import.meta.dirname, '../src');

/** Which rooms of src/ a room may import. main/ knows them all. */
const arrows: Record<string, readonly string[]> = {
  shared: [],
  desktop: ['shared', 'renderer/catalogues'],
  settings: ['shared', 'desktop'],
  library: ['shared', 'desktop'],
  detection: ['shared'],
  ingest: ['shared', 'desktop', 'library'],
  review: ['shared', 'desktop', 'library', 'detection/residual'],
  maintenance: ['shared', 'desktop'],
  renderer: ['shared'],
};

/** What runs in Node only. */
const nodeFolders = ['shared/node', 'shared/logging'];

/**
 * The slash added to both sides keeps `shared/nodes` from counting as part of `shared/node`, and
 * lets a folder count as being in itself.
 */
const isIn = (path: string, folders: readonly string[]): boolean =>
  folders.some((folder) => `${path}/`.startsWith(`${folder}/`));

const isForTests = (path: string): boolean => /\/testing\/|\.test\.tsx?$/.test(path);

/** Every import of one file from another below src/, tests and their helpers left out. */
const imports = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !isForTests(file))
  .flatMap((file) =>
    [...readFileSync(join(src, file), 'utf8').matchAll(/(?:from|import)\s*\(?\s*'(\.[^']+)'/g)].map(([, target]) => ({
      file,
      target: relative(src, resolve(src, file, '..', target!)),
    })),
  );

it.each(Object.entries(arrows))('%s/ imports only the rooms it may know', (room, allowed) => {
  // A room may always import from itself. An entry with a slash, such as `detection/residual`,
  // opens that part alone and not the whole room.
  const strangers = imports.filter(({ file, target }) => isIn(file, [room]) && !isIn(target, [room, ...allowed]));
  expect(strangers).toEqual([]);
});

it('keeps Node out of the window and of what the window shares', () => {
  // The Node folders lie within `shared` and may import each other, so they are taken out here.
  const runsInWindow = (path: string) => isIn(path, ['renderer', 'shared']) && !isIn(path, nodeFolders);
  expect(imports.filter(({ file, target }) => runsInWindow(file) && isIn(target, nodeFolders))).toEqual([]);
});

it('keeps test helpers out of the product', () => {
  expect(imports.filter(({ target }) => isForTests(target))).toEqual([]);
});
