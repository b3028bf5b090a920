import { Suspense, useEffect, useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Outlet, useLocation } from 'react-router';
import { ProjectListProvider } from '../services/project-list';
import { keepFocus } from './keep-focus';
import { useNavigationOverlay } from './navigation-overlay';
import { Sidebar } from './sidebar';
import { TitleBar } from './title-bar';
import { useSidebar } from './use-sidebar';

/** Without ids and slashes: "/project/7f3c/review" is "project review". */
function pageNameOf(path: string): string {
  const [area = 'home', id, step] = path.split('/').filter(Boolean);
  return [area, id === 'new' ? id : step].filter(Boolean).join(' ');
}

/** The frame around every page. */
export function AppLayout() {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const [collapsed, toggleSidebar] = useSidebar();
  const main = useRef<HTMLElement>(null);

  /** All pages of one project share a key: moving between them keeps the frame still, and covers nothing. */
  const routeKey = pathname.split('/').slice(0, 3).join('/');
  const lastKey = useRef(routeKey);
  const { show } = useNavigationOverlay();
  useLayoutEffect(() => {
    if (lastKey.current !== routeKey) show(); // before the new page is painted
    lastKey.current = routeKey;
  }, [routeKey, show]);

  useEffect(keepFocus, []);
  useEffect(() => {
    main.current?.scrollTo(0, 0);
    window.quorvan.analytics.track('page_viewed', { page: pageNameOf(pathname) }).catch(() => {});
  }, [pathname]);

  return (
    <ProjectListProvider>
      <div className="flex h-full flex-col">
        <TitleBar sidebarCollapsed={collapsed} onToggleSidebar={toggleSidebar} />
        <div className="flex min-h-0 flex-1">
          <Sidebar collapsed={collapsed} />
          <main
            ref={main}
            id="main-content"
            tabIndex={-1}
            aria-label={t('nav.mainContent')}
            className="flex min-w-0 flex-1 flex-col overflow-y-auto outline-none"
          >
            <PageOutlet key={routeKey} />
          </main>
        </div>
      </div>
    </ProjectListProvider>
  );
}

function PageOutlet() {
  return (
    <div className="flex min-h-0 flex-1 animate-appear flex-col">
      <Suspense>
        <PageMountOverlayHider />
        <Outlet />
      </Suspense>
    </div>
  );
}

/** Mounted together with the page, when its code is there. */
function PageMountOverlayHider() {
  const { hide } = useNavigationOverlay();
  useEffect(() => hide(), [hide]);
  return null;
}
