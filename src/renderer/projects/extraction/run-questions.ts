import type { Bridge } from '../../../shared/channels';
import { Model } from '../../model';

type RunQuestion = { readonly about: 'notices' } | { readonly about: 'sections'; readonly reason: 'editing' | 'split' };

interface NoticeAnswer {
  readonly enabled: boolean;
  readonly dontAskAgain: boolean;
}

/** What the user is asked when pages are to be read. */
export class RunQuestions extends Model<{ readonly question: RunQuestion | null }> {
  readonly #bridge: Pick<Bridge, 'project' | 'config'>;
  #settle: (answer: never) => void = () => {};

  constructor(bridge: Pick<Bridge, 'project' | 'config'>) {
    super({ question: null });
    this.#bridge = bridge;
  }

  /** Answers the question that is shown. */
  readonly answer = (answer: NoticeAnswer | boolean | null): void => {
    this.update({ question: null });
    this.#settle(answer as never);
  };

  /** Whether to tell when a run has ended. Asked until the user says no, or wants to hear no more of it. */
  async askAboutNotices(): Promise<void> {
    const { config } = this.#bridge;
    if ((await config.get('notifications.askAgain').catch(() => true)) === false) return;
    const { enabled, dontAskAgain } = await this.#ask<NoticeAnswer>({ about: 'notices' });
    try {
      await config.set('notifications.completionEnabled', enabled);
      if (!enabled || dontAskAgain) await config.set('notifications.askAgain', false);
    } catch (error) {
      console.error('Failed to store the answer about notifications:', error);
    }
  }

  /**
   * Whether a run may replace chapters that the user has shaped; undefined when there are none, null when there shall
   * be no run.
   */
  async askAboutSections(projectId: string): Promise<boolean | null | undefined> {
    const stored = await this.#bridge.project.get(projectId, false).catch(() => null);
    if (stored?.project.status === 'editing') return this.#ask({ about: 'sections', reason: 'editing' });
    if (stored && stored.chapters.length > 1) return this.#ask({ about: 'sections', reason: 'split' });
    return undefined;
  }

  #ask<Answer>(question: RunQuestion): Promise<Answer> {
    this.update({ question });
    return new Promise((resolve) => {
      this.#settle = resolve;
    });
  }
}
