import { Suspense, useEffect, useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Outlet, useLocation } from 'react-router';
import { ProjectListProvider } from '../services/project-list';
import { keepFocus } from './keep-focus';
import { useNavigationOverlay } from './navigation-overlay';
import { Sidebar } from './sidebar';
import { TitleBar } from './title-bar';
import { useSidebar } from './use-sidebar';

/** All pages of one project share a key, so that moving between them keeps the frame still. */
const routeKeyOf = (path: string) => path.split('/').slice(0, 3).join('/');

/** The frame around every page. */
export function AppLayout() {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const [collapsed, toggleSidebar] = useSidebar();
  const main = useRef<HTMLElement>(null);

  useEffect(keepFocus, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new path begins at its top
  useEffect(() => void main.current?.scrollTo(0, 0), [pathname]);

  return (
    <ProjectListProvider>
      <PageViewTracker />
      <RouteChangeOverlayTrigger />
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
            <PageOutlet key={routeKeyOf(pathname)} />
          </main>
        </div>
      </div>
    </ProjectListProvider>
  );
}

/** Without ids and slashes: "/project/7f3c/review" is "project review". */
function pageNameOf(path: string): string {
  const [area = 'home', id, step] = path.split('/').filter(Boolean);
  return [area, id === 'new' ? id : step].filter(Boolean).join(' ');
}

/** Counts the pages that are opened. */
function PageViewTracker() {
  const { pathname } = useLocation();
  useEffect(() => {
    window.quorvan.analytics.track('page_viewed', { page: pageNameOf(pathname) }).catch(() => {});
  }, [pathname]);
  return null;
}

/** Covers the window before a new page is painted, but not the first one. */
function RouteChangeOverlayTrigger() {
  const { show } = useNavigationOverlay();
  const routeKey = routeKeyOf(useLocation().pathname);
  const lastKey = useRef(routeKey);
  useLayoutEffect(() => {
    if (lastKey.current === routeKey) return;
    lastKey.current = routeKey;
    show();
  }, [routeKey, show]);
  return null;
}

/** Keeps the room of a page whose code is still on its way. */
const PageLoadingPlaceholder = () => <div className="min-h-50" />;

function PageOutlet() {
  return (
    <div className="flex min-h-0 flex-1 animate-appear flex-col">
      <Suspense fallback={<PageLoadingPlaceholder />}>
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
