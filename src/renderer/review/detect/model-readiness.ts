import type { Bridge } from '../../../shared/channels';
import type { ModelPrepareProgress, ModelPrepareResult, ReadinessReport } from '../../../shared/models';
import type { DetectRun } from '../../../shared/review';
import { Model } from '../../model';

export type PrepareFailureClass = Extract<ModelPrepareResult, { ok: false }>['failureClass'];

/** Why nothing can be downloaded: no room, no right to write, or no server that this build knows. */
type BlockedReason = 'space' | 'not_writable' | 'no_server';

/** What the download dialog shows: nothing while the files are looked for, which may start the worker. */
export type ModelDownloadPhase =
  | { readonly phase: 'closed' | 'checking' | 'ready' }
  | { readonly phase: 'confirm'; readonly readiness: ReadinessReport }
  | { readonly phase: 'blocked'; readonly readiness: ReadinessReport; readonly reason: BlockedReason }
  | {
      readonly phase: 'downloading';
      readonly readiness: ReadinessReport;
      readonly progress: ModelPrepareProgress | null;
      readonly cancelling: boolean;
    }
  | {
      readonly phase: 'failed';
      readonly readiness: ReadinessReport;
      readonly failureClass: PrepareFailureClass;
      readonly file?: string;
    };

/** Keeps the mode that the user chose, and with it what an AI can be asked. */
const withoutModels = (run?: DetectRun): DetectRun => ({ ...run, engines: ['presidio'] });

interface PendingRun {
  readonly run: DetectRun;
  readonly readiness: ReadinessReport;
  readonly resolveRun: (run: DetectRun | null) => void;
}

/** Set once the user has said to do without files that nothing can download. Asked for every document, it only hinders. */
let doesWithoutModels = false;

/** Makes sure that the model files of a run are on this computer, and offers to download them when they are not. */
export class ModelReadiness extends Model<ModelDownloadPhase> {
  readonly #bridge: Pick<Bridge, 'models'>;
  readonly #projectId: string;
  #pendingRun: PendingRun | null = null;
  #checkInFlight = false;
  #downloadInFlight = false;
  /** Raised when the page leaves: answers of an earlier generation are dropped. */
  #generation = 0;

  constructor(bridge: Pick<Bridge, 'models'>, projectId: string) {
    super({ phase: 'closed' });
    this.#bridge = bridge;
    this.#projectId = projectId;
  }

  /** Resolves with the run that may start, or with null. A check that fails never holds it back. */
  readonly ensureModels = async (run: DetectRun): Promise<DetectRun | null> => {
    if (this.#checkInFlight) return null;
    this.#checkInFlight = true;
    this.update({ phase: 'checking' });
    const generation = this.#generation;
    let readiness: ReadinessReport;
    try {
      readiness = await this.#bridge.models.readiness(this.#projectId, run);
    } catch (error) {
      if (generation !== this.#generation) return null;
      console.error('models:readiness failed; running detection without the pre-check', error);
      this.#end();
      return run;
    }
    if (generation !== this.#generation) return null;
    if (readiness.ready) {
      this.#end();
      return run;
    }
    const isUnavailable = !readiness.hosts.primary.length;
    if (isUnavailable && doesWithoutModels && !run.engines) {
      this.#end();
      return withoutModels(run);
    }
    return new Promise((resolveRun) => {
      this.#pendingRun = { run, readiness, resolveRun };
      // Without a server nothing is downloaded, and a full disk holds back nothing.
      if (isUnavailable) this.update({ phase: 'blocked', readiness, reason: 'no_server' });
      else if (!readiness.cacheWritable) this.update({ phase: 'blocked', readiness, reason: 'not_writable' });
      else if (readiness.disk.status === 'insufficient') this.update({ phase: 'blocked', readiness, reason: 'space' });
      else this.update({ phase: 'confirm', readiness });
    });
  };

  readonly download = async (): Promise<void> => {
    if (!this.#pendingRun || this.#downloadInFlight) return;
    const { run, readiness } = this.#pendingRun;
    const generation = this.#generation;
    this.#downloadInFlight = true;
    this.update({ phase: 'downloading', readiness, progress: null, cancelling: false });
    const unsubscribe = this.#bridge.models.onProgress((progress) => {
      if (generation === this.#generation && this.state.phase === 'downloading') this.update({ progress });
    });
    let result: ModelPrepareResult;
    try {
      result = await this.#bridge.models.prepare(this.#projectId, run);
    } catch (error) {
      console.error('models:prepare failed', error);
      result = { ok: false, failureClass: 'unknown' };
    }
    unsubscribe();
    if (generation !== this.#generation) return;
    this.#downloadInFlight = false;
    if (result.ok) this.update({ phase: 'ready' });
    else if (result.failureClass === 'cancelled') this.close();
    else this.update({ phase: 'failed', readiness, failureClass: result.failureClass, file: result.file });
  };

  /** The running download then ends as cancelled, and the run with it. */
  readonly cancelDownload = (): void => {
    this.update({ cancelling: true });
    void this.#bridge.models.cancel();
  };

  readonly startRun = (): void => this.#end(this.#pendingRun?.run);
  readonly startWithoutModels = (): void => {
    doesWithoutModels = true;
    this.#end(withoutModels(this.#pendingRun?.run));
  };
  readonly close = (): void => this.#end();

  /** Ends everything when the page leaves. */
  readonly stop = (): void => {
    this.#generation++;
    if (this.#downloadInFlight) void this.#bridge.models.cancel();
    this.#downloadInFlight = false;
    this.close();
  };

  #end(run: DetectRun | null = null): void {
    this.#pendingRun?.resolveRun(run);
    this.#pendingRun = null;
    this.#checkInFlight = false;
    if (this.state.phase !== 'closed') this.update({ phase: 'closed' });
  }
}
