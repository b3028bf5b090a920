/*
 * Holds the projects and the progress of their running work, and shares both through a React
 * context. Progress events write to progressMap; events that end a job remove its entry and load
 * the list again. The provider creates one model and keeps it subscribed while mounted.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { Bridge } from '../../../shared/channels';
import { percentOf } from '../../../shared/percent-of';
import type { Project } from '../../../shared/project';
import { Model, useModel } from '../../model';

/** Work that is under way. */
interface ProjectProgress {
  readonly type: 'ocr' | 'preprocess';
  /** 0 to 100. */
  readonly percentComplete: number;
}

interface ProjectListState {
  readonly projects: readonly Project[];
  /** Until the first load has ended. */
  readonly loading: boolean;
  /** By the project's id. */
  readonly progressMap: ReadonlyMap<string, ProjectProgress>;
}

/** Older projects are found by searching. */
export const longestProjectList = 500;

/** The projects and their running work, kept up to date by the main process's events. */
export class ProjectList extends Model<ProjectListState> {
  readonly #bridge: Pick<Bridge, 'project'>;

  constructor(bridge: Pick<Bridge, 'project'>) {
    super({ projects: [], loading: true, progressMap: new Map() });
    this.#bridge = bridge;
  }

  start(): () => void {
    const { project } = this.#bridge;
    const ended = ({ projectId }: { projectId: string }) => {
      // The state's map is read-only, so a copy is edited and put in its place. The entry goes
      // before the reload, so ended work shows no progress while the list loads.
      const progressMap = new Map(this.state.progressMap);
      progressMap.delete(projectId);
      this.update({ progressMap });
      void this.refresh();
    };
    // An OCR event without percentComplete gets its figure from the page number and the total; a
    // given 0 is kept, since ?? replaces only null and undefined.
    const stops = [
      project.onProjectCreated(() => void this.refresh()),
      project.onOCRComplete(ended),
      project.onOCRSampleComplete(ended),
      project.onOCRCancelled(ended),
      project.onOCRError(ended),
      project.onOCRProgress(({ projectId, percentComplete, pageNumber, totalPages }) =>
        this.#progress(projectId, 'ocr', percentComplete ?? percentOf(pageNumber, totalPages)),
      ),
      project.onPreprocessProgress(({ projectId, percentComplete }) =>
        this.#progress(projectId, 'preprocess', percentComplete),
      ),
    ];
    // Loads after subscribing, so a project created during this load still sets off another one.
    void this.refresh();
    return () => {
      for (const stop of stops) stop();
    };
  }

  /**
   * A failed call is logged and the earlier projects stay. Since the error is caught here, callers
   * can drop the promise with void.
   */
  readonly refresh = async (): Promise<void> => {
    try {
      const projects = await this.#bridge.project.list(longestProjectList, 0);
      this.update({ projects: Array.isArray(projects) ? projects : [] });
    } catch (error) {
      console.error('Failed to load projects:', error);
    }
    if (this.state.loading) this.update({ loading: false });
  };

  #progress(projectId: string, type: ProjectProgress['type'], percentComplete: number): void {
    // Compared before the update below writes the type, or the two would always match. Further
    // events of the same type, say 41 and then 42 percent, change only the figure and load
    // nothing.
    if (this.state.progressMap.get(projectId)?.type !== type) void this.refresh(); // this work has just begun
    this.update({ progressMap: new Map(this.state.progressMap).set(projectId, { type, percentComplete }) });
  }
}

const ProjectListContext = createContext<ProjectList | null>(null);

export function ProjectListProvider({ children }: { readonly children: ReactNode }) {
  const [list] = useState(() => new ProjectList(window.quorvan));
  // start returns its own cleanup, which the effect hands to React, so unmounting ends the
  // subscriptions.
  useEffect(() => list.start(), [list]);
  return <ProjectListContext value={list}>{children}</ProjectListContext>;
}

export function useProjectList() {
  const list = useContext(ProjectListContext);
  if (!list) throw new Error('useProjectList must be used within ProjectListProvider');
  return { ...useModel(list), refresh: list.refresh };
}
