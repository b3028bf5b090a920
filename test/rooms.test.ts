import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { expect, it } from 'vitest';

const src = resolve(import.meta.dirname, '../src');

/** Which rooms of src/ a room may import. main/ knows them all. */
const arrows: Record<string, readonly string[]> = {
  shared: [],
  desktop: ['shared'],
  settings: ['shared', 'desktop'],
  library: ['shared', 'desktop'],
  detection: ['shared'],
  ingest: ['shared', 'desktop', 'library'],
  review: ['shared', 'desktop', 'library', 'detection/profiles', 'detection/pipeline'],
  maintenance: ['shared', 'desktop', 'settings'],
  renderer: ['shared'],
};

const rooms = Object.entries(arrows).filter(([room]) => existsSync(join(src, room)));

it.each(rooms)('%s/ imports only the rooms it may know', (room, allowed) => {
  const strangers = readdirSync(join(src, room), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) => {
      const path = join(src, room, file);
      const imports = readFileSync(path, 'utf8').matchAll(/(?:from|import)\s*\(?\s*'(\.[^']+)'/g);
      return [...imports]
        .map(([, target]) => relative(src, resolve(path, '..', target!)))
        .filter((target) => ![room, ...allowed].some((known) => `${target}/`.startsWith(`${known}/`)))
        .map((target) => `${relative(src, path)} -> ${target}`);
    });
  expect(strangers).toEqual([]);
});
