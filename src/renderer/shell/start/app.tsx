/*
 * Chooses what the window shows: a splash, the recovery screen, onboarding or the pages. `Startup`
 * holds how far the start has come, and `App` redraws when it changes. Beside it runs a
 * `Confirmation` for the questions of the main process, drawn as dialogs next to the pages.
 * Recovery and onboarding are fetched only when needed, with the splash standing in meanwhile.
 */
import { Suspense, useEffect, useState } from 'react';
import { HashRouter } from 'react-router';
import { useModel } from '../../model';
import { NavigationOverlayProvider } from '../frame/navigation-overlay';
import { AppRoutes, prefetchPageModules } from '../frame/routes';
import { AlertDialog } from '../parts/alert-dialog';
import { Confirmation, ConfirmProvider } from '../services/confirm';
import { ToastProvider } from '../services/toast';
import { AnalyticsConsentDialog } from './analytics-consent-dialog';
import { ErrorBoundary } from './error-boundary';
import { fetched } from './fetched';
import { passOnQuestions } from './main-questions';
import { Startup } from './startup';
import { StartupSplash } from './startup-splash';

/**
 * Made at module level: created inside `App`, it would be a new component type on each drawing and
 * lose its state.
 */
const DatabaseRecoveryScreen = fetched(() =>
  import('./database-recovery-screen').then((module) => module.DatabaseRecoveryScreen),
);
const OnboardingFlow = fetched(() => import('../onboarding/onboarding-flow').then((module) => module.OnboardingFlow));

/** The whole window: what it shows follows from how far the start has come. */
export function App() {
  const [startup] = useState(() => new Startup(window.quorvan));
  // This one serves the main process alone; `ConfirmProvider` further down is for questions from
  // the pages.
  const [questions] = useState(() => new Confirmation());
  useEffect(() => startup.start(), [startup]);
  // The effect returns what `passOnQuestions` returns, so the listener ends with the component.
  useEffect(() => passOnQuestions(window.quorvan, questions), [questions]);
  useEffect(() => prefetchPageModules(), []);
  // Both `useModel` calls stand before the switch because hooks must run in the same order on
  // every drawing, whichever screen is chosen.
  const { damage, consentDialogOpen } = useModel(startup);
  const { question } = useModel(questions);

  switch (startup.screen) {
    case 'splash':
      return <StartupSplash />;
    // The `!` below counts on `damage` being set whenever the screen is 'recovery'.
    case 'recovery':
      return (
        <Suspense fallback={<StartupSplash />}>
          <DatabaseRecoveryScreen damage={damage!} onRestore={startup.restoreBackup} onStartFresh={startup.startOver} />
        </Suspense>
      );
    case 'onboarding':
      return (
        <Suspense fallback={<StartupSplash />}>
          <OnboardingFlow onComplete={startup.finishOnboarding} />
        </Suspense>
      );
    // Only one dialog shows at a time. The consent question goes first; a question from the main
    // process stays in `questions` meanwhile and is drawn once consent is closed.
    case 'pages':
      return (
        <>
          {consentDialogOpen ? (
            <AnalyticsConsentDialog onClose={startup.closeConsentDialog} />
          ) : (
            question && <AlertDialog {...question} onAnswer={questions.answer} />
          )}
          <Pages />
        </>
      );
  }
}

/**
 * The boundary is outermost, so it also catches failures in the providers. The dialogs drawn by
 * `App` lie outside it and stay when a page fails.
 */
function Pages() {
  return (
    <ErrorBoundary onError={(error) => console.error('[App] Uncaught error:', error)}>
      <ToastProvider>
        <ConfirmProvider>
          <HashRouter>
            <NavigationOverlayProvider>
              <Suspense fallback={<StartupSplash />}>
                <AppRoutes />
              </Suspense>
            </NavigationOverlayProvider>
          </HashRouter>
        </ConfirmProvider>
      </ToastProvider>
    </ErrorBoundary>
  );
}
