import type { Bridge } from '../../../shared/channels';
import type { Project } from '../../../shared/project';
import { Model } from '../../model';

interface WayToReviewState {
  readonly showLanguageConfirm: boolean;
  readonly isSavingLanguage: boolean;
}

/** Leads to the review, which needs to know the document's language. */
export class WayToReview extends Model<WayToReviewState> {
  readonly #project: Bridge['project'];
  readonly #projectId: string;

  constructor({ project }: Pick<Bridge, 'project'>, projectId: string) {
    super({ showLanguageConfirm: false, isSavingLanguage: false });
    this.#project = project;
    this.#projectId = projectId;
  }

  /** Returns the page to go to, or null when the language must be asked for first. */
  readonly toReview = async (project: Project | null): Promise<string | null> => {
    if (project?.language) return this.#reviewPage;
    // The main process may have found the language since the page was opened.
    const stored = await this.#project.get(this.#projectId, false).catch(() => null);
    if (stored?.project.language) return this.#reviewPage;
    this.update({ showLanguageConfirm: true });
    return null;
  };

  /** Returns the page to go to, or null when the language could not be saved: then the question stays. */
  readonly confirmLanguage = async (language: string): Promise<string | null> => {
    this.update({ isSavingLanguage: true });
    try {
      await this.#project.setLanguage(this.#projectId, language);
      this.update({ showLanguageConfirm: false });
      return this.#reviewPage;
    } catch {
      return null;
    } finally {
      this.update({ isSavingLanguage: false });
    }
  };

  readonly stay = (): void => this.update({ showLanguageConfirm: false });

  get #reviewPage(): string {
    return `/project/${this.#projectId}/review`;
  }
}
