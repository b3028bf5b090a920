/*
 * Loads the stored settings and lays them out as a general part followed by three folding
 * sections. `SettingsPage` shows a spinner until the first load is over and only then mounts
 * `LoadedSettingsPage`, so an engine chosen by a link comes after that load. Another page can pass
 * a target and a way back in the router state. A target in content extraction opens that section,
 * may choose an engine, and is scrolled to.
 */
import { ArrowLeft, KeyRound, LoaderCircle, ScanText, Settings2 } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate } from 'react-router';
import { isSupportedOcrProvider } from '../../shared/ocr-providers';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { glide } from '../shell/parts/glide';
import { ApiKeysSection } from './api-keys-section';
import { AppSettingsSection } from './app-settings-section';
import { ContentExtractionSection } from './extraction/content-extraction-section';
import { FeedbackDialog } from './feedback/feedback-dialog';
import { GeneralSettingsSection } from './general-settings-section';
import { Settings } from './settings';
import { SettingsSection } from './settings-section';
import { useFailureNotice } from './use-failure-notice';

/** What a page may say when it leads here. */
export interface WayToSettings {
  /** The id of the element to show: "contentExtraction-ollama" also chooses that engine. */
  readonly scrollTo?: string;
  /** The path to go back to. */
  readonly returnTo?: string;
}

/**
 * Made outside the component so that it outlives the page. On a second visit `isLoading` is
 * already false, and the page appears at once while `load` reads everything again behind it.
 */
const settings = new Settings(window.quorvan);

type SectionId = 'apiKeys' | 'contentExtraction' | 'app';

/** What the user can choose, each thing stored at once. */
export function SettingsPage() {
  const { t } = useTranslation();
  const { isLoading } = useModel(settings);
  // An edit may still be waiting out its pause when the page goes away. Closing the window runs no
  // React cleanup, and leaving through the router fires no `beforeunload`, so both ways have to
  // flush.
  useEffect(() => {
    void settings.load();
    window.addEventListener('beforeunload', settings.flush);
    return () => {
      window.removeEventListener('beforeunload', settings.flush);
      settings.flush();
    };
  }, []);
  if (!isLoading) return <LoadedSettingsPage />;
  return (
    <p role="status" className="m-auto flex items-center gap-2 p-8 text-ink-2">
      <LoaderCircle aria-hidden className="size-4 animate-spin" />
      {t('settings.loading')}
    </p>
  );
}

function LoadedSettingsPage() {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const notice = useFailureNotice();
  // The router state is null when the page was opened without any, hence the empty object. The
  // cast checks nothing at run time.
  const { scrollTo, returnTo } = (useLocation().state ?? {}) as WayToSettings;
  const [sectionsOpen, setSectionsOpen] = useState<readonly SectionId[]>([]);
  const [feedbackDialogOpen, setFeedbackDialogOpen] = useState(false);

  // As an effect event it reads the current `sectionsOpen` without making it a dependency, so
  // folding a section does not run the effect again. The id can end up in the list twice;
  // `onToggle` filters out all copies, so one click still closes the section. A suffix that is no
  // supported provider only opens the section.
  const show = useEffectEvent((target: string) => {
    const provider = target.replace('contentExtraction-', '');
    setSectionsOpen([...sectionsOpen, 'contentExtraction']);
    if (isSupportedOcrProvider(provider)) {
      void notice(t('ocrModal.provider'), settings.extraction.chooseProvider(provider));
    }
  });
  useEffect(() => {
    // This also ends the cycle: the `navigate` below drops `scrollTo` from the state, the effect
    // runs once more and returns here.
    if (!scrollTo?.startsWith('contentExtraction-')) return;
    show(scrollTo);
    // `show` has only just asked for the section to open, so the scroll waits instead of measuring
    // a page where it is still folded. `returnTo` is carried over, or the back button would vanish
    // with the target.
    const timer = setTimeout(() => {
      document.getElementById(scrollTo)?.scrollIntoView({ behavior: glide() });
      // Else a page that is loaded again would choose the engine once more.
      void navigate('.', { replace: true, state: { returnTo } satisfies WayToSettings });
    }, 150);
    // Leaving the page within the 150 ms must cancel the timer, or its `navigate` could still
    // replace a history entry after the user has moved on.
    return () => clearTimeout(timer);
  }, [scrollTo, returnTo, navigate]);

  const section = (id: SectionId) => ({
    isOpen: sectionsOpen.includes(id),
    onToggle: () => setSectionsOpen((open) => (open.includes(id) ? open.filter((each) => each !== id) : [...open, id])),
  });
  return (
    <div className="mx-auto flex w-full max-w-200 flex-col gap-4 px-6 pt-8 pb-16">
      {returnTo && (
        <Button variant="ghost" size="sm" className="-ml-3 self-start" onClick={() => navigate(returnTo)}>
          <ArrowLeft aria-hidden />
          {t('settings.backToProject')}
        </Button>
      )}
      <div className="mb-4">
        <h1 className="text-2xl font-semibold tracking-tight">{t('nav.settings')}</h1>
        <p className="mt-1 text-ink-2">{t('settings.subtitle')}</p>
      </div>
      <GeneralSettingsSection userName={settings.userName} />
      <SettingsSection title={t('settings.sectionApiKeys')} icon={<KeyRound aria-hidden />} {...section('apiKeys')}>
        <ApiKeysSection apiKey={settings.openRouterKey} />
      </SettingsSection>
      <SettingsSection
        title={t('settings.sectionContentExtraction')}
        icon={<ScanText aria-hidden />}
        {...section('contentExtraction')}
      >
        <ContentExtractionSection extraction={settings.extraction} />
      </SettingsSection>
      <SettingsSection title={t('settings.sectionApp')} icon={<Settings2 aria-hidden />} {...section('app')}>
        <AppSettingsSection settings={settings} onSendFeedback={() => setFeedbackDialogOpen(true)} />
      </SettingsSection>
      {feedbackDialogOpen && <FeedbackDialog onClose={() => setFeedbackDialogOpen(false)} />}
    </div>
  );
}
