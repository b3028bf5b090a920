/*
 * Turns filter changes into searches over the bridge and publishes filters, results and progress
 * to the views. Each change restarts a short timer, and only when it runs out are the filters
 * translated and sent. Searches are numbered, so an answer counts only while no newer search has
 * begun.
 */
import type { Bridge } from '../../../shared/channels';
import type { Project, ProjectSearchFilters } from '../../../shared/project';
import { Model } from '../../model';
import { type DisplayStatus, storedStatuses } from '../../shell/parts/project-status';

/** What the user filters by; empty where nothing is chosen. */
interface LibraryFilters {
  readonly status: DisplayStatus | '';
  readonly language: string;
  readonly voice: string;
  readonly author: string;
  readonly dateFrom: string;
  readonly dateTo: string;
}

export const noFilters: LibraryFilters = {
  status: '',
  language: '',
  voice: '',
  author: '',
  dateFrom: '',
  dateTo: '',
};

interface LibrarySearchState {
  readonly filters: LibraryFilters;
  /** Null while nothing is filtered. */
  readonly results: readonly Project[] | null;
  readonly searching: boolean;
  /** How many projects are shown. */
  readonly visibleCount: number;
}

export const homePageSize = 50;

const quietTime = 200;

const oneOf = (value: string) => (value ? [value] : undefined);

/**
 * Empty choices become undefined, and single ones become lists: author 'Ana Ruiz' gives authors
 * ['Ana Ruiz']. A status without stored counterparts is dropped as well.
 */
const toSearch = ({ status, ...chosen }: LibraryFilters): ProjectSearchFilters => ({
  status: status && storedStatuses[status].length > 0 ? storedStatuses[status] : undefined,
  languages: oneOf(chosen.language),
  voices: oneOf(chosen.voice),
  authors: oneOf(chosen.author),
  dateFrom: chosen.dateFrom || undefined,
  dateTo: chosen.dateTo || undefined,
});

/**
 * Looks at the translated search, not at the filters, so a dropped status alone does not start a
 * search.
 */
const hasActiveFilters = (search: ProjectSearchFilters): boolean =>
  Object.values(search).some((condition) => condition !== undefined);

/** Narrows the library down, shortly after the last change of a filter. */
export class LibrarySearch extends Model<LibrarySearchState> {
  readonly #bridge: Pick<Bridge, 'project'>;
  #timer: ReturnType<typeof setTimeout> | undefined;
  #lastSearch = 0;

  constructor(bridge: Pick<Bridge, 'project'>) {
    super({ filters: noFilters, results: null, searching: false, visibleCount: homePageSize });
    this.#bridge = bridge;
  }

  /**
   * An arrow field, so it can be handed over as an effect's cleanup and keep its object.
   */
  readonly stop = (): void => clearTimeout(this.#timer);

  readonly filter = (change: Partial<LibraryFilters>): void => {
    // A new filter starts again at the first 50, however many were shown before.
    this.update({ filters: { ...this.state.filters, ...change }, visibleCount: homePageSize });
    this.refresh();
  };

  /** Looks again, since the library may have changed. */
  readonly refresh = (): void => {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => void this.#search(), quietTime);
  };

  readonly showMore = (): void => this.update({ visibleCount: this.state.visibleCount + homePageSize });

  async #search(): Promise<void> {
    const search = toSearch(this.state.filters);
    // Raised even when no filter is left, so a late answer cannot bring results back after
    // clearing.
    const number = ++this.#lastSearch;
    if (!hasActiveFilters(search)) {
      this.update({ results: null, searching: false });
      return;
    }
    this.update({ searching: true });
    try {
      const results = await this.#bridge.project.search(search);
      if (number === this.#lastSearch) this.update({ results });
    } catch (error) {
      // The results stay as they were, so a failed search does not empty the grid.
      console.error('Search failed:', error);
    }
    // An overtaken search must not end the progress display of the newer one.
    if (number === this.#lastSearch) this.update({ searching: false });
  }
}
