/*
 * Derives the trail from the address alone, without asking for the project. The path is split into
 * area, id and step, each deeper level adds a crumb, and the last crumb is drawn as text while
 * those before it are links. So `/project/7f3c/review` gives project, OCR and review, with only
 * the first two to click.
 */
import { ChevronRight, House } from 'lucide-react';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { Link, useLocation } from 'react-router';

/** The way from the home page to here; nothing on the home page and its neighbours. */
export function Breadcrumbs() {
  const { t } = useTranslation();
  const [area, id, step] = useLocation().pathname.split('/').filter(Boolean);

  const crumbs: { readonly text: string; readonly to: string }[] = [];
  if (area === 'settings') crumbs.push({ text: t('nav.settings'), to: '/settings' });
  // `/project/new` has the shape of a project's address, but `new` is no id to link to.
  if (area === 'project' && id && id !== 'new') {
    crumbs.push({ text: t('nav.project'), to: `/project/${id}` });
    // From the review, this is the way to a page's picture and to reading it again.
    if (step) crumbs.push({ text: t('nav.ocr'), to: `/project/${id}/ocr?readonly=true` });
    // Nothing comes after this crumb, so it is drawn as text and its empty `to` is not used.
    if (step === 'review') crumbs.push({ text: t('nav.review'), to: '' });
  }
  if (crumbs.length === 0) return null;

  return (
    <nav
      aria-label={t('nav.breadcrumb')}
      className="no-drag flex min-w-0 items-center gap-1.5 text-xs whitespace-nowrap text-ink-3"
    >
      <Link to="/" aria-label={t('nav.home')} title={t('nav.home')} className="rounded-sm hover:text-ink">
        <House aria-hidden className="size-3.5" />
      </Link>
      {crumbs.map(({ text, to }, at) => (
        <Fragment key={text}>
          <ChevronRight aria-hidden className="size-3" />
          {at < crumbs.length - 1 ? (
            <Link to={to} className="rounded-sm hover:text-ink">
              {text}
            </Link>
          ) : (
            <span aria-current="page" className="font-medium text-ink">
              {text}
            </span>
          )}
        </Fragment>
      ))}
    </nav>
  );
}
