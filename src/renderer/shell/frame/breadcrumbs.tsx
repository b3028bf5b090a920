import { ChevronRight, House } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { Link, useLocation } from 'react-router';

/** The way from the home page to here; nothing on the home page and its neighbours. */
export function Breadcrumbs() {
  const { t } = useTranslation();
  const [area, id, step] = useLocation().pathname.split('/').filter(Boolean);
  if (area !== 'project' || !id || id === 'new') return null;
  const last = step === 'ocr' ? t('nav.ocr') : step === 'review' ? t('nav.review') : null;
  const current = (text: string) => (
    <span aria-current="page" className="font-medium text-ink">
      {text}
    </span>
  );
  return (
    <nav aria-label={t('nav.breadcrumb')} className="flex flex-none items-center gap-1.5 px-6 pt-4 text-xs text-ink-3">
      <Link to="/" aria-label={t('nav.home')} title={t('nav.home')} className="rounded-sm hover:text-ink">
        <House aria-hidden className="size-3.5" />
      </Link>
      <ChevronRight aria-hidden className="size-3" />
      {last ? (
        <>
          <Link to={`/project/${id}`} className="rounded-sm hover:text-ink">
            {t('nav.project')}
          </Link>
          <ChevronRight aria-hidden className="size-3" />
          {current(last)}
        </>
      ) : (
        current(t('nav.project'))
      )}
    </nav>
  );
}
