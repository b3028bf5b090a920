/*
 * Loads the project named in the route, then redirects to the path that getProjectRoute gives, or
 * to / when the project is missing or the load fails. The navigation overlay is held from the
 * layout effect until the request settles or the effect is cleaned up.
 */
import { useLayoutEffect, useState } from 'react';
import { Navigate, useParams } from 'react-router';
import { useNavigationOverlay } from '../shell/frame/navigation-overlay';
import { getProjectRoute } from '../shell/parts/project-status';

/** Leads to a project's working page, and shows nothing itself. */
export function ProjectPage() {
  const { id = '' } = useParams();
  const { hold } = useNavigationOverlay();
  const [target, setTarget] = useState<{ readonly id: string; readonly path: string }>();

  useLayoutEffect(() => {
    const release = hold();
    const startedAt = performance.now();
    let isCurrent = true;
    window.quorvan.project
      .get(id, false)
      .then((details) => {
        console.info(`[perf:nav] project:get took ${Math.round(performance.now() - startedAt)}ms for ${id}`);
        return details?.project ?? null;
      })
      .catch((error) => {
        console.error('Failed to load project:', error);
        return null;
      })
      .then((project) => {
        // An answer for an id that has been left meanwhile must not set a target.
        if (isCurrent) setTarget({ id, path: project ? getProjectRoute(project) : '/' });
      })
      .finally(release);
    return () => {
      isCurrent = false;
      release();
    };
  }, [id, hold]);

  // After a change of id the old target no longer matches, so nobody is sent to the former
  // project. replace keeps this address out of the history, or Back would redirect again.
  return target?.id === id ? <Navigate to={target.path} replace /> : null;
}
