/*
 * Draws the side bar: a skip button, the main links, the searchable project list, and help,
 * settings and the about dialog at the bottom. Whether it is folded is decided by its parent; the
 * search term and the open dialog are its own state. Two small helpers, `entry` and `label`, give
 * the entries their folded and unfolded form, so that both stay in step.
 */
import clsx from 'clsx';
import { CircleHelp, House, Info, Plus, Settings } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Link, useLocation } from 'react-router';
import { websiteUrl } from '../parts/website-url';
import { useProjectList } from '../services/project-list';
import { AboutDialog } from './about-dialog';
import { SidebarProjectList } from './sidebar-project-list';

/** Navigation and projects. Folded, each entry is its icon with a tooltip. */
export function Sidebar({ collapsed }: { readonly collapsed: boolean }) {
  const { t, i18n } = useTranslation();
  // React Router gives each navigation its own `key`. The link to a new project passes on the
  // present one as `begun`, so clicking it again while on `/project/new` sends a different value.
  const { pathname, key } = useLocation();
  const { projects } = useProjectList();
  // Kept here and not in the list, because folding unmounts both the field and the list: the term
  // is still there when the bar is unfolded.
  const [searchTerm, setSearchTerm] = useState('');
  const [aboutOpen, setAboutOpen] = useState(false);
  // Depends on the language; where it is empty, the tutorials button is left out.
  const tutorials = websiteUrl(i18n.language, '#tutorials');

  // Folded, the entry has no visible text, so `aria-label` must carry its name. Unfolded,
  // `undefined` leaves both attributes off and the text itself names it.
  const entry = (text: string) => ({
    className: clsx('row', collapsed && 'justify-center px-0'),
    title: collapsed ? text : undefined,
    'aria-label': collapsed ? text : undefined,
  });
  // Gives `false` when folded, which React draws as nothing.
  const label = (text: string) => !collapsed && <span className="truncate">{text}</span>;

  // The skip button comes first so that the Tab key reaches it before the links and projects. It
  // is visible only while it has the focus, and moves the focus to the `main-content` element.
  return (
    <aside
      className={clsx(
        'flex flex-none flex-col gap-0.5 overflow-hidden border-r border-line p-2.5 transition-[width] duration-200 select-none',
        collapsed ? 'w-14' : 'w-64',
      )}
    >
      <button
        type="button"
        className="btn btn-outline sr-only focus:not-sr-only focus:mb-2 focus:h-9 focus:px-3"
        onClick={() => document.getElementById('main-content')?.focus()}
      >
        {t('nav.skipToContent')}
      </button>
      {!collapsed && (
        <input
          type="search"
          className="field mb-2 h-9 flex-none border-transparent bg-well text-sm hover:border-line-strong"
          placeholder={t('layout.findProject')}
          aria-label={t('layout.findProject')}
          value={searchTerm}
          onChange={(event) => setSearchTerm(event.target.value)}
        />
      )}
      <nav aria-label={t('nav.mainNavigation')} className="flex flex-col gap-0.5">
        <Link to="/" aria-current={pathname === '/' ? 'page' : undefined} {...entry(t('nav.home'))}>
          <House aria-hidden />
          {label(t('nav.home'))}
        </Link>
        <Link
          to="/project/new"
          state={{ begun: key }}
          aria-current={pathname === '/project/new' ? 'page' : undefined}
          {...entry(t('nav.newProject'))}
        >
          <Plus aria-hidden />
          {label(t('nav.newProject'))}
        </Link>
      </nav>
      {!collapsed && projects.length > 0 && (
        <>
          <hr className="mx-1 my-2 border-line" />
          <SidebarProjectList projects={projects} searchTerm={searchTerm} />
        </>
      )}
      <div className="mt-auto flex flex-col gap-0.5 pt-2">
        {tutorials && (
          <button
            type="button"
            {...entry(t('nav.tutorials'))}
            onClick={() => void window.quorvan.shell.openExternal(tutorials)}
          >
            <CircleHelp aria-hidden />
            {label(t('nav.tutorials'))}
          </button>
        )}
        <Link to="/settings" aria-current={pathname === '/settings' ? 'page' : undefined} {...entry(t('nav.settings'))}>
          <Settings aria-hidden />
          {label(t('nav.settings'))}
        </Link>
        <button type="button" {...entry(t('nav.about'))} onClick={() => setAboutOpen(true)}>
          <Info aria-hidden />
          {label(t('nav.about'))}
        </button>
      </div>
      {aboutOpen && <AboutDialog onClose={() => setAboutOpen(false)} />}
    </aside>
  );
}
