/*
 * Lists the projects that match the search as links, each with its progress ring.
 * `useFoundProjects` decides which ones appear, the address decides which one is marked as
 * current, and the progress comes from the shared project list, looked up by id.
 */
import { useTranslation } from 'react-i18next';
import { Link, useLocation } from 'react-router';
import type { Project } from '../../../shared/project';
import { ProjectProgressRing } from '../parts/project-progress-ring';
import { getProjectRoute } from '../parts/project-status';
import { useOneStop } from '../parts/use-one-stop';
import { useProjectList } from '../services/project-list';
import { useFoundProjects } from './use-found-projects';

interface SidebarProjectListProps {
  readonly projects: readonly Project[];
  /**
   * As typed: `useFoundProjects` folds it before comparing.
   */
  readonly searchTerm: string;
}

export function SidebarProjectList({ projects, searchTerm }: SidebarProjectListProps) {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const { progressMap } = useProjectList();
  const found = useFoundProjects(projects, searchTerm);
  const oneStop = useOneStop();
  // Must stay below the hooks, since React needs the same ones called in each render.
  if (found.length === 0) return <p className="px-2.5 py-1.5 text-sm text-ink-3">{t('project.noMatches')}</p>;
  return (
    <div {...oneStop} className="-mx-2.5 -my-1 flex min-h-0 flex-col gap-0.5 overflow-y-auto px-2.5 py-1">
      {found.map((project) => {
        // The slash on both sides keeps ids whole: at `/project/123`, project `12` is not active,
        // while `/project/123/review` still marks `123`.
        const isActive = `${pathname}/`.startsWith(`/project/${project.id}/`);
        // A project without an entry counts as 0. The number is written only between 0 and 100, so
        // neither an unstarted nor a finished one shows it.
        const percent = progressMap.get(project.id)?.percentComplete ?? 0;
        return (
          <Link
            key={project.id}
            tabIndex={-1}
            to={getProjectRoute(project)}
            aria-current={isActive ? 'page' : undefined}
            title={project.title}
            className="row flex-none"
          >
            <ProjectProgressRing
              status={project.status}
              versionCount={project.versionCount}
              progress={percent}
              isActive={isActive}
            />
            <span className="min-w-0 flex-1 truncate">{project.title}</span>
            {percent > 0 && percent < 100 && <span className="text-xs text-ink-3 tabular-nums">📄 {percent}%</span>}
          </Link>
        );
      })}
    </div>
  );
}
