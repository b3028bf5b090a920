import { Route, Routes } from 'react-router';
import { fetched } from '../start/fetched';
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

const HomePage = fetched(modules.home);
const ProjectSetupPage = fetched(modules.setup);
const ProjectPage = fetched(modules.project);
const ProjectOCRPage = fetched(modules.ocr);
const ReviewPage = fetched(modules.review);
const SettingsPage = fetched(modules.settings);

/** Fetches the pages that are likely to come next when the window has nothing else to do. Returns what calls it off. */
export function prefetchPageModules(): () => void {
  const request = requestIdleCallback(() => {
    for (const name of ['project', 'setup', 'review'] as const) modules[name]().catch(() => {});
  });
  return () => cancelIdleCallback(request);
}

export function AppRoutes() {
  return (
    <Routes>
      <Route path="/" element={<AppLayout />}>
        <Route index element={<HomePage />} />
        <Route path="project/new" element={<ProjectSetupPage />} />
        <Route path="project/:id" element={<ProjectPage />} />
        <Route path="project/:id/ocr" element={<ProjectOCRPage />} />
        <Route path="project/:id/review" element={<ReviewPage />} />
        <Route path="settings" element={<SettingsPage />} />
      </Route>
    </Routes>
  );
}
