/*
 * Offers status, language, voice, author and dates as controls that write straight into the shared
 * search object. The controls keep no values of their own: they show the filters of the search,
 * and each change goes back to it as a partial update. Only the options of the lists are held
 * here, loaded once from the library.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import type { LibrarySearch } from './library-search';
import { noFilters } from './library-search';
import { StatusFilterGroup } from './status-filter-group';

/**
 * The state before loading, in which all three lists are left out.
 */
const noOptions: Readonly<Record<'language' | 'voice' | 'author', readonly string[]>> = {
  language: [],
  voice: [],
  author: [],
};

/**
 * Each name serves as key of the options, of the filters and of the update sent to the search, so
 * all three must agree.
 */
const lists = [
  { name: 'language', first: 'home.filterLanguage' },
  { name: 'voice', first: 'home.filterVoice' },
  { name: 'author', first: 'home.filterAuthor' },
] as const;

/**
 * A cleared date field gives '', which the search takes as no limit.
 */
const dates = [
  { name: 'dateFrom', label: 'home.filterDateFrom' },
  { name: 'dateTo', label: 'home.filterDateTo' },
] as const;

/** What the library can be narrowed down by. A list without a choice is left out. */
export function ProjectFilters({ search }: { readonly search: LibrarySearch }) {
  const { t } = useTranslation();
  // Read raw for the clear button, which therefore appears for any chosen value, even a status
  // that leads to no search.
  const { filters } = useModel(search);
  const [options, setOptions] = useState(noOptions);

  useEffect(() => {
    const { allLanguages, allVoices, allAuthors } = window.quorvan.project;
    // All three or none: if one request fails, no list is offered, while status and dates still
    // work.
    Promise.all([allLanguages(), allVoices(), allAuthors()]).then(
      ([language, voice, author]) => setOptions({ language, voice, author }),
      (error) => console.error('Failed to load filter options:', error),
    );
  }, []);

  return (
    <div className="flex flex-wrap items-center gap-x-4 gap-y-3">
      <StatusFilterGroup value={filters.status} onChange={(status) => search.filter({ status })} />
      <div className="flex flex-wrap items-center gap-2">
        {lists.map(
          ({ name, first }) =>
            options[name].length > 0 && (
              <select
                key={name}
                aria-label={t(first)}
                className="field h-8 w-auto max-w-40 text-sm"
                value={filters[name]}
                onChange={(event) => search.filter({ [name]: event.target.value })}
              >
                <option value="">{t(first)}</option>
                {options[name].map((option) => (
                  <option key={option} value={option}>
                    {name === 'language' ? option.toUpperCase() : option}
                  </option>
                ))}
              </select>
            ),
        )}
        {dates.map(({ name, label }) => (
          <input
            key={name}
            type="date"
            title={t(label)}
            aria-label={t(label)}
            className="field h-8 w-auto px-2 text-sm"
            value={filters[name]}
            onChange={(event) => search.filter({ [name]: event.target.value })}
          />
        ))}
        {Object.values(filters).some((value) => value !== '') && (
          <Button variant="ghost" size="sm" onClick={() => search.filter(noFilters)}>
            {t('home.filterClearAll')}
          </Button>
        )}
      </div>
    </div>
  );
}
