/*
 * Keeps one job per further language of a single project and a flag that tells whether the work is
 * running. Jobs come from three sources: extract fills them in before it calls the main process,
 * events replace them one by one, and start loads stored ones when nothing else has filled the
 * list. Call start to subscribe, and the function it returns to unsubscribe.
 */
import type { Bridge } from '../../../shared/channels';
import type { MultiLanguageMode, MultiLanguageProgressEvent } from '../../../shared/extraction';
import { Model } from '../../model';
import { ownEvents } from './own-events';

export type MultiLanguageJobView = Omit<MultiLanguageProgressEvent, 'projectId'>;

interface MultiLanguageState {
  /** One for each further language. */
  readonly multiLanguageJobs: readonly MultiLanguageJobView[];
  /**
   * Held apart from the jobs and not derived from them: the completion event clears it whatever
   * the single jobs say.
   */
  readonly isMultiLanguageRunning: boolean;
}

export const isUnderWay = ({ status }: MultiLanguageJobView): boolean =>
  status === 'pending' || status === 'processing';

/** A document's text in further languages, which the main process makes in the background. */
export class MultiLanguageExtraction extends Model<MultiLanguageState> {
  readonly #project: Bridge['project'];
  readonly #projectId: string;

  constructor({ project }: Pick<Bridge, 'project'>, projectId: string) {
    super({ multiLanguageJobs: [], isMultiLanguageRunning: false });
    this.#project = project;
    this.#projectId = projectId;
  }

  start(): () => void {
    const own = ownEvents(this.#projectId);
    const stops = [
      this.#project.onMultiLanguageProgress(
        own(({ projectId: _, ...job }) => {
          // A job that has ended does not lower the flag, since others may still be at work. That
          // is left to the completion event, a failed start and cancelAll.
          this.#setJob(job);
          if (isUnderWay(job)) this.update({ isMultiLanguageRunning: true });
        }),
      ),
      this.#project.onMultiLanguageComplete(own(() => this.update({ isMultiLanguageRunning: false }))),
      this.#project.onLanguageExtractionFailed(
        own(({ languageCode, error }) => {
          // The event has no page counts, so they are taken from the known job. A failure for a
          // language that is not in the list is dropped.
          const job = this.state.multiLanguageJobs.find((each) => each.languageCode === languageCode);
          if (job) this.#setJob({ ...job, status: 'error', error });
        }),
      ),
    ];
    // Comes after the subscriptions, so that no event is missed while the stored jobs are fetched.
    void this.#load();
    return () => {
      for (const stop of stops) stop();
    };
  }

  /** Resolves when the work has begun; events tell of its progress. */
  async extract(sourceLanguage: string, targets: readonly string[], mode: MultiLanguageMode, totalPages: number) {
    // With source 'en', targets 'EN' and 'fr' leave only 'fr'. If nothing is left, as with 'en'
    // alone, the jobs show all targets. The call below gets the unfiltered targets in either case.
    const others = targets.filter((code) => code.toLowerCase() !== sourceLanguage.toLowerCase());
    const jobs = (others.length > 0 ? others : targets).map(
      (languageCode): MultiLanguageJobView => ({
        languageCode,
        status: 'pending',
        currentPage: 0,
        totalPages,
        extractionType: mode === 'smart' ? 'translation' : 'ocr',
      }),
    );
    // Set before the call, so that events which arrive during it find their jobs and are not
    // overwritten afterwards.
    this.update({ multiLanguageJobs: jobs, isMultiLanguageRunning: true });
    try {
      await this.#project.startMultiLanguageExtraction(this.#projectId, sourceLanguage, targets, mode);
    } catch (error) {
      this.update({ isMultiLanguageRunning: false });
      throw error;
    }
  }

  readonly cancelLanguage = (languageCode: string): void => {
    // The row does not change here; it waits for an event. A failed call is ignored and leaves the
    // job as it was.
    this.#project.cancelExtractionJob(this.#projectId, languageCode).catch(() => {});
  };

  /** The main process tells nothing more of an extraction that was cancelled as a whole. */
  readonly cancelAll = async (): Promise<void> => {
    try {
      await this.#project.cancelAllExtractions(this.#projectId);
    } catch {
      // The work may still be going on, so the jobs keep their status.
      return;
    }
    // Read after the call, so that what events changed meanwhile is kept. Jobs that have ended
    // keep their result.
    const jobs = this.state.multiLanguageJobs.map((job) =>
      isUnderWay(job) ? { ...job, status: 'cancelled' as const } : job,
    );
    this.update({ multiLanguageJobs: jobs, isMultiLanguageRunning: false });
  };

  async #load(): Promise<void> {
    const stored = await this.#project.getActiveExtractionJobs(this.#projectId).catch(() => []);
    // Checked after the fetch: jobs that extract or an event put in meanwhile are newer than the
    // stored ones and win.
    if (stored.length === 0 || this.state.multiLanguageJobs.length > 0) return;
    // The view has no 'interrupted', so such a job is shown as cancelled and does not count as
    // running.
    const jobs = stored.map(
      ({
        languageCode,
        status,
        progressPages: currentPage,
        totalPages,
        extractionType,
        error,
      }): MultiLanguageJobView => ({
        languageCode,
        status: status === 'interrupted' ? 'cancelled' : status,
        currentPage,
        totalPages,
        extractionType,
        error,
      }),
    );
    this.update({ multiLanguageJobs: jobs, isMultiLanguageRunning: jobs.some(isUnderWay) });
  }

  /**
   * A known language is replaced in its place, which keeps the order of the rows; a new one goes
   * to the end.
   */
  #setJob(job: MultiLanguageJobView): void {
    const { multiLanguageJobs: jobs } = this.state;
    const isKnown = jobs.some(({ languageCode }) => languageCode === job.languageCode);
    this.update({
      multiLanguageJobs: isKnown
        ? jobs.map((each) => (each.languageCode === job.languageCode ? job : each))
        : [...jobs, job],
    });
  }
}
