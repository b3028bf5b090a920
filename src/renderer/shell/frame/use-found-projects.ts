import { useEffect, useState } from 'react';
import { foldText } from '../../../shared/fold-text';
import type { Project } from '../../../shared/project';
import { longestProjectList } from '../services/project-list';

const quietTime = 200;

/** The projects whose title holds the term. When the list is full, older ones are looked up in the library. */
export function useFoundProjects(projects: readonly Project[], searchTerm: string): readonly Project[] {
  const term = foldText(searchTerm);
  const isCut = term !== '' && projects.length >= longestProjectList;
  const [answer, setAnswer] = useState<{ readonly term: string; readonly found: readonly Project[] }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed list may change what is found in it
  useEffect(() => {
    if (!isCut) return;
    let isCurrent = true;
    const search = async () => {
      const found = await window.quorvan.project.search({ search: term });
      if (isCurrent) setAnswer({ term, found });
    };
    const timer = setTimeout(() => search().catch((error) => console.error('Search failed:', error)), quietTime);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isCut, term, projects]);

  const known = isCut && answer?.term === term ? answer.found : projects;
  return known.filter(({ title }) => foldText(title).includes(term));
}
