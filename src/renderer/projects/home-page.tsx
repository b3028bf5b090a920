/*
 * Shows the library as a loading skeleton, an invitation to start, or a searchable grid. The
 * loaded project list decides which of the three appears, and the grid reads that same list again
 * for itself. One search object lives as long as the grid and holds the filters, the results and
 * how many projects to show. What is drawn passes through fixed steps: results or else the whole
 * list, then the cut to the visible count, then the grouping by letter, then the chosen letter.
 */
import { FolderLock, LoaderCircle, Plus } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { useOneStop } from '../shell/parts/use-one-stop';
import { useProjectList } from '../shell/services/project-list';
import { groupProjectsByLetter } from './library/group-projects-by-letter';
import { LetterIndexBar } from './library/letter-index-bar';
import { LibraryMetrics } from './library/library-metrics';
import { homePageSize, LibrarySearch } from './library/library-search';
import { ProjectCard, ProjectCardSkeleton } from './library/project-card';
import { ProjectFilters } from './library/project-filters';

const gridClasses = 'grid grid-cols-2 gap-4 lg:grid-cols-3 2xl:grid-cols-4';

/** The user's library of documents. Files that are dropped on it are taken to the page for new projects. */
export function HomePage() {
  const navigate = useNavigate();
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard has the button for a new project
    <div
      className="flex flex-1 flex-col"
      onDragOver={(event) => event.preventDefault()}
      onDrop={(event) => {
        // Without this the browser would handle the dropped file itself, for instance by opening
        // it. Only the fact of a drop travels with the route, not the files.
        event.preventDefault();
        void navigate('/project/new', { state: { hasDropped: true } });
      }}
    >
      <LibraryPage />
    </div>
  );
}

function LibraryPage() {
  const { t } = useTranslation();
  const { projects, loading } = useProjectList();
  const [name, setName] = useState('');
  // Read once. Until it arrives, or if it fails, the name stays empty and the plain welcome is
  // shown.
  useEffect(() => {
    window.quorvan.user.getProfile().then(
      (profile) => setName(profile?.name ?? ''),
      (error) => console.error('Failed to load profile:', error),
    );
  }, []);

  // An empty list means an empty library only once loading is over; without that check this page
  // would flash up at each start.
  if (!loading && projects.length === 0) return <EmptyLibrary />;
  return (
    <div className="mx-auto w-full max-w-320 px-6 py-10 lg:px-12">
      <h1 className="text-2xl font-semibold tracking-tight">
        {name && !loading ? t('home.welcomeBack', { name }) : t('home.welcome')}
      </h1>
      <p className="mt-1 mb-8 text-ink-2">{t('home.subtitle')}</p>
      {loading ? (
        <div className={gridClasses}>
          {Array.from({ length: 8 }, (_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
            <ProjectCardSkeleton key={at} />
          ))}
        </div>
      ) : (
        <Library />
      )}
    </div>
  );
}

function EmptyLibrary() {
  const { t } = useTranslation();
  const navigate = useNavigate();
  return (
    <div className="m-auto max-w-130 p-8 text-center">
      <FolderLock aria-hidden className="mx-auto size-12 text-ink-3" strokeWidth={1.2} />
      <h1 className="mt-6 text-2xl font-semibold tracking-tight">{t('home.emptyTitle')}</h1>
      <p className="mt-3 mb-8 text-lg text-ink-2">{t('home.emptyDescription')}</p>
      <Button size="lg" onClick={() => navigate('/project/new')}>
        <Plus aria-hidden />
        {t('home.newProject')}
      </Button>
    </div>
  );
}

function Library() {
  const { t } = useTranslation();
  const { projects } = useProjectList();
  // The initialiser function runs once, so the filters outlive later renders.
  const [search] = useState(() => new LibrarySearch(window.quorvan));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed list may change what is found in it
  useEffect(() => {
    // Runs on mount and again whenever the list is replaced, for example after a deletion. The
    // cleanup drops a search that is still waiting, so none starts after the grid is gone.
    search.refresh();
    return search.stop;
  }, [search, projects]);
  const { results, searching, visibleCount } = useModel(search);
  const [activeLetter, setActiveLetter] = useState<string | null>(null);
  const oneStop = useOneStop();

  // Null means that nothing is filtered and gives the whole list. An empty array is a real answer
  // and stays empty.
  const current = results ?? projects;
  const visible = useMemo(() => current.slice(0, visibleCount), [current, visibleCount]);
  // Built from the visible projects alone, so a letter that occurs only further down appears after
  // more are loaded.
  const groups = useMemo(() => groupProjectsByLetter(visible), [visible]);
  const hasLetters = groups.size > 1;
  // The chosen letter can vanish when the filters change. The group is then undefined, all visible
  // projects are shown and the bar marks its first button. No letter becomes '', which is never a
  // key.
  const group = groups.get(activeLetter ?? '');
  // May be negative: 20 projects less 50 give -30, and no button is shown. With 120 projects it is
  // 70, so the button offers 50, and after a click the last 20.
  const hidden = current.length - visibleCount;
  return (
    <div className="flex flex-col gap-8">
      <LibraryMetrics />
      <ProjectFilters search={search} />
      {searching && !results && (
        <p role="status" className="flex items-center gap-2 text-ink-2">
          <LoaderCircle aria-hidden className="size-4 animate-spin" />
          {t('home.searching')}
        </p>
      )}
      {!searching && results?.length === 0 && (
        <p className="py-12 text-center text-ink-2">{t('home.noFilterResults')}</p>
      )}
      {current.length > 0 && (
        <div className="flex flex-col gap-4">
          {hasLetters && (
            <LetterIndexBar
              letters={[...groups.keys()]}
              activeLetter={group ? activeLetter : null}
              onLetterClick={setActiveLetter}
            />
          )}
          <div {...oneStop} className={gridClasses}>
            {(group ?? visible).map((project, at) => (
              <div
                key={project.id}
                className="min-w-0 animate-rise"
                style={{ animationDelay: `${Math.min(at, 11) * 12}ms` }}
              >
                <ProjectCard project={project} />
              </div>
            ))}
          </div>
          {hidden > 0 && (
            <Button variant="outline" className="mx-auto mt-2" onClick={search.showMore}>
              {t('home.loadMore', { count: Math.min(hidden, homePageSize) })}
            </Button>
          )}
        </div>
      )}
    </div>
  );
}
