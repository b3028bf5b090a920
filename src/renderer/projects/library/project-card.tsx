/*
 * Draws one project as a card that links to the page fitting its status, with a small menu for
 * deleting it. The menu moves through three states: closed, open with the delete entry, and asking
 * for confirmation. Focus is what ties it together, since each step takes the focus when it
 * appears, and the menu closes when focus moves elsewhere. After a deletion the shared project
 * list is loaded again, which is how the card disappears.
 */
import { EllipsisVertical, FileText, Trash2 } from 'lucide-react';
import { type FocusEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Link } from 'react-router';
import { fileNameOf } from '../../../shared/file-name';
import type { Project } from '../../../shared/project';
import { failureMessage } from '../../shell/language/failure-message';
import { formatDate } from '../../shell/language/format';
import { Button } from '../../shell/parts/button';
import { IconButton } from '../../shell/parts/icon-button';
import { getProjectRoute } from '../../shell/parts/project-status';
import { ProjectStatusBadge } from '../../shell/parts/project-status-badge';
import { useProjectList } from '../../shell/services/project-list';
import { useToast } from '../../shell/services/toast';

/** Opens a project, or deletes it. */
export function ProjectCard({ project }: { readonly project: Project }) {
  const { i18n } = useTranslation();
  const { title, author, sourcePath, status, versionCount, updatedAt } = project;
  // Leaves out an empty part, so a project without an author shows its file name and no stray dot.
  const details = [fileNameOf(sourcePath), author].filter(Boolean).join(' · ');
  return (
    <article aria-label={author ? `${title}, ${author}` : title} className="project-card card">
      <FileText aria-hidden className="size-5 text-ink-3" strokeWidth={1.5} />
      <h2 className="mt-3 font-semibold" title={title}>
        <Link tabIndex={-1} to={getProjectRoute(project)} className="block truncate">
          {title}
        </Link>
      </h2>
      <p className="h-5 truncate text-sm text-ink-2" title={details}>
        {details}
      </p>
      <div className="mt-4 flex items-center justify-between gap-2">
        <ProjectStatusBadge status={status} versionCount={versionCount} />
        <span className="truncate text-xs text-ink-3">{formatDate(updatedAt, i18n.language)}</span>
      </div>
      <ProjectMenu project={project} />
    </article>
  );
}

/**
 * Used as a ref, so React calls it with the button when it appears and with null when it goes. It
 * stands outside the component to remain the same function; one made anew in each render would be
 * called again each time and pull the focus back.
 */
const focus = (button: HTMLButtonElement | null) => button?.focus();

function ProjectMenu({ project: { id, title } }: { readonly project: Project }) {
  const { t } = useTranslation();
  const { refresh } = useProjectList();
  const { toast } = useToast();
  // One value instead of two flags, so the question can never be open while the menu is closed.
  const [state, setState] = useState<'closed' | 'open' | 'asking'>('closed');
  const isOpen = state !== 'closed';
  const deleteProject = async () => {
    // Closes before the work begins, so the confirmation cannot be pressed a second time while the
    // deletion runs.
    setState('closed');
    try {
      await window.quorvan.project.delete(id);
      // Waits for the deletion, since an earlier reload could still contain the project. If either
      // step fails, the user gets a message.
      await refresh();
    } catch (error) {
      console.error('Failed to delete project:', error);
      toast(failureMessage(error, 'failure.page.unexpected'), 'error');
    }
  };
  const leave = ({ currentTarget, relatedTarget }: FocusEvent) => {
    // React's blur event bubbles, so this also hears the buttons inside. Moving from one of them
    // to another keeps the menu open. The target is null when nothing else in the page takes the
    // focus, as when the window loses it, and the menu stays open then too.
    if (relatedTarget && !currentTarget.contains(relatedTarget)) setState('closed');
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only notices that the focus has left
    <div
      className="absolute top-3 right-2 z-1"
      onBlur={leave}
      onKeyDown={(event) => event.key === 'Escape' && setState('closed')}
    >
      <IconButton
        icon={EllipsisVertical}
        label={`${t('common.delete')} ${title}`}
        tabIndex={-1}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        onClick={() => setState(isOpen ? 'closed' : 'open')}
      />
      {isOpen && (
        <div
          role="menu"
          aria-label={t('common.delete')}
          className="card absolute top-9 right-0 z-10 w-max max-w-60 animate-rise p-1 shadow-float"
        >
          {state === 'open' ? (
            <button
              ref={focus}
              type="button"
              role="menuitem"
              className="row w-full text-bad hover:text-bad"
              onClick={() => setState('asking')}
            >
              <Trash2 aria-hidden />
              {t('common.delete')}
            </button>
          ) : (
            <div className="p-2.5">
              <p className="text-sm">{t('project.confirmDelete')}</p>
              <div className="mt-3 flex justify-end gap-2">
                <Button ref={focus} variant="ghost" size="sm" onClick={() => setState('closed')}>
                  {t('common.cancel')}
                </Button>
                <Button variant="destructive" size="sm" onClick={deleteProject}>
                  {t('common.delete')}
                </Button>
              </div>
            </div>
          )}
        </div>
      )}
    </div>
  );
}

/** Stands where a card will be. */
export function ProjectCardSkeleton() {
  // Hidden from screen readers, as it holds nothing but grey shapes in the places of icon, title,
  // details, badge and date.
  return (
    <div aria-hidden className="card animate-pulse p-4">
      <div className="size-5 rounded-sm bg-well" />
      <div className="mt-4 h-4 w-3/4 rounded-sm bg-well" />
      <div className="mt-2 h-3 w-1/2 rounded-sm bg-well" />
      <div className="mt-5 flex justify-between">
        <div className="h-5 w-20 rounded-full bg-well" />
        <div className="h-3 w-16 rounded-sm bg-well" />
      </div>
    </div>
  );
}
