import type { Project } from '../../../shared/project';

/** The projects under the first letters of their titles, "#" for all that begin with none of A to Z. */
export function groupProjectsByLetter(projects: readonly Project[]): ReadonlyMap<string, readonly Project[]> {
  const groups = new Map<string, Project[]>();
  for (const project of projects) {
    const letter = /^[A-Z]/i.exec(project.title)?.[0].toUpperCase() ?? '#';
    groups.set(letter, [...(groups.get(letter) ?? []), project]);
  }
  return new Map([...groups].sort(([a], [b]) => Number(a === '#') - Number(b === '#') || a.localeCompare(b)));
}
