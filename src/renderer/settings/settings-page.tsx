import { Settings2 } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppSettingsSection } from './app-settings-section';
import { FeedbackDialog } from './feedback/feedback-dialog';
import { SettingsSection } from './settings-section';

/** What the user can choose, each thing stored at once. */
export function SettingsPage() {
  const { t } = useTranslation();
  const [isAppOpen, setAppOpen] = useState(false);
  const [feedbackDialogOpen, setFeedbackDialogOpen] = useState(false);
  return (
    <div className="mx-auto flex w-full max-w-200 flex-col gap-4 px-6 pt-8 pb-16">
      <h1 className="text-2xl font-semibold tracking-tight">{t('nav.settings')}</h1>
      <p className="-mt-3 mb-4 text-ink-2">{t('settings.subtitle')}</p>
      <SettingsSection
        title={t('settings.sectionApp')}
        icon={<Settings2 aria-hidden />}
        isOpen={isAppOpen}
        onToggle={() => setAppOpen(!isAppOpen)}
      >
        <AppSettingsSection onSendFeedback={() => setFeedbackDialogOpen(true)} />
      </SettingsSection>
      <FeedbackDialog open={feedbackDialogOpen} onClose={() => setFeedbackDialogOpen(false)} />
    </div>
  );
}
