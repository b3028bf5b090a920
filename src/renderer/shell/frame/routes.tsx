import { type ComponentType, lazy, type ReactNode } from 'react';
import { Route, Routes } from 'react-router';
import { ErrorBoundary } from '../start/error-boundary';
import { AppLayout } from './app-layout';

/** Each page is a module of its own, fetched when it is first shown. */
const modules = {
  home: () => import('../../projects/home-page').then(({ HomePage }) => HomePage),
  setup: () => import('../../projects/project-setup-page').then(({ ProjectSetupPage }) => ProjectSetupPage),
  project: () => import('../../projects/project-page').then(({ ProjectPage }) => ProjectPage),
  ocr: () => import('../../projects/project-ocr-page').then(({ ProjectOCRPage }) => ProjectOCRPage),
  review: () => import('../../review/review-page').then(({ ReviewPage }) => ReviewPage),
  settings: () => import('../../settings/settings-page').then(({ SettingsPage }) => SettingsPage),
};

function page(name: keyof typeof modules): ReactNode {
  const load: () => Promise<ComponentType> = modules[name];
  const Page = lazy(async () => ({ default: await load() }));
  return (
    <ErrorBoundary key={name}>
      <Page />
    </ErrorBoundary>
  );
}

const pages = {
  home: page('home'),
  setup: page('setup'),
  project: page('project'),
  ocr: page('ocr'),
  review: page('review'),
  settings: page('settings'),
};

/** Fetches the pages that are likely to come next when the window has nothing else to do. Returns what calls it off. */
export function prefetchPageModules(): () => void {
  const fetch = () => {
    for (const name of ['project', 'setup', 'review'] as const) modules[name]().catch(() => {});
  };
  if ('requestIdleCallback' in window) {
    const request = requestIdleCallback(fetch);
    return () => cancelIdleCallback(request);
  }
  const timer = setTimeout(fetch, 2000);
  return () => clearTimeout(timer);
}

export function AppRoutes() {
  return (
    <Routes>
      <Route path="/" element={<AppLayout />}>
        <Route index element={pages.home} />
        <Route path="project/new" element={pages.setup} />
        <Route path="project/:id" element={pages.project} />
        <Route path="project/:id/ocr" element={pages.ocr} />
        <Route path="project/:id/review" element={pages.review} />
        <Route path="settings" element={pages.settings} />
      </Route>
    </Routes>
  );
}
