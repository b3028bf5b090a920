import { useTranslation } from 'react-i18next';
import { Button } from '../shell/parts/button';
import { SettingsCard } from './settings-card';

interface AppSettingsSectionProps {
  readonly onSendFeedback: () => void;
}

/** All that concerns the application as a whole. */
export function AppSettingsSection({ onSendFeedback }: AppSettingsSectionProps) {
  const { t } = useTranslation();
  return (
    <div className="divide-y divide-line">
      <SettingsCard
        title={t('feedback.settings.title')}
        description={t('feedback.settings.description')}
        control={
          <Button variant="outline" size="sm" onClick={onSendFeedback}>
            {t('feedback.settings.sendFeedback')}
          </Button>
        }
      />
    </div>
  );
}
