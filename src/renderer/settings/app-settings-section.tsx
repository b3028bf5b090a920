/*
 * Lays out the cards for settings that concern the whole application: updates, analytics,
 * notifications, feedback, onboarding, information and the danger zone. The two switches draw the
 * values of their models and send changes back through them, with the failure notice wrapped
 * around each change. Replaying the onboarding takes another path: it writes to the configuration
 * directly and then reloads the window.
 */
import { Bell, ChartNoAxesColumn, Cpu, ExternalLink, MessageSquare, Scale, Sparkles } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { websiteUrl } from '../shell/parts/website-url';
import { useToast } from '../shell/services/toast';
import { DangerZone } from './danger-zone';
import { DiagnosticsCard } from './diagnostics-card';
import type { Settings } from './settings';
import { SettingsCard } from './settings-card';
import { Switch } from './switch';
import { UpdatesCard } from './updates-card';
import { useFailureNotice } from './use-failure-notice';

interface AppSettingsSectionProps {
  /**
   * Holds the models behind the two switches, and the `stopWriting` that is handed on to the
   * danger zone.
   */
  readonly settings: Settings;
  readonly onSendFeedback: () => void;
}

/** All that concerns the application as a whole. */
export function AppSettingsSection({ settings, onSendFeedback }: AppSettingsSectionProps) {
  const { t, i18n } = useTranslation();
  // Takes the name of a setting and the pending result of its change, so a switch handler needs no
  // error handling of its own.
  const notice = useFailureNotice();
  const replayOnboarding = useOnboardingReplay();
  // The switch shows the model's value and keeps no copy. A toggle asks for the opposite of what
  // was last drawn: with true on screen, `change(false)` is called.
  const { value: analyticsEnabled } = useModel(settings.analytics);
  const { value: notificationsEnabled } = useModel(settings.notifications);
  // Both addresses follow the current language and may come back empty. The analytics card then
  // goes without its link, while the legal card needs both addresses and is left out if either is
  // missing.
  const privacy = websiteUrl(i18n.language, 'privacy/');
  const terms = websiteUrl(i18n.language, 'terms/');
  // Shared by the analytics and legal cards, so that links leaving the application look alike and
  // open outside this window.
  const link = (text: string, url: string) => (
    <a className="link inline-flex items-center gap-1.5 text-sm" href={url} target="_blank" rel="noreferrer">
      {text}
      <ExternalLink aria-hidden className="size-3.5" />
    </a>
  );
  return (
    <div className="-mt-4 -mb-5 divide-y divide-line">
      <UpdatesCard />
      <SettingsCard
        icon={<ChartNoAxesColumn aria-hidden />}
        title={t('analytics.settingsTitle')}
        description={t('analytics.settingsDesc')}
        below={privacy && link(t('analytics.consentLearnMore'), privacy)}
      >
        <Switch
          label={t('analytics.settingsTitle')}
          isOn={analyticsEnabled}
          onToggle={() => notice(t('analytics.settingsTitle'), settings.analytics.change(!analyticsEnabled))}
        />
      </SettingsCard>
      <SettingsCard
        icon={<Bell aria-hidden />}
        title={t('notifications.title')}
        description={t('notifications.description')}
        below={<p className="text-sm text-ink-2">{t('notifications.toggle')}</p>}
      >
        <Switch
          label={t('notifications.toggle')}
          isOn={notificationsEnabled}
          onToggle={() => notice(t('notifications.title'), settings.notifications.change(!notificationsEnabled))}
        />
      </SettingsCard>
      <SettingsCard
        icon={<MessageSquare aria-hidden />}
        title={t('feedback.settings.title')}
        description={t('feedback.settings.description')}
      >
        <Button variant="outline" size="sm" onClick={onSendFeedback}>
          {t('feedback.settings.sendFeedback')}
        </Button>
      </SettingsCard>
      <SettingsCard
        icon={<Sparkles aria-hidden />}
        title={t('settings.onboarding.title')}
        description={t('settings.onboarding.description')}
      >
        <Button variant="outline" size="sm" onClick={replayOnboarding}>
          {t('settings.onboarding.replay')}
        </Button>
      </SettingsCard>
      <SettingsCard
        icon={<Cpu aria-hidden />}
        title={t('about.technologyTitle')}
        description={t('about.technologyDesc')}
        below={
          <div className="text-sm text-ink-2">
            <ul className="list-disc pl-5">
              <li>{t('about.model1')}</li>
              <li>{t('about.model2')}</li>
              <li>{t('about.model3')}</li>
              <li>{t('about.model4')}</li>
            </ul>
            <p className="mt-3">{t('about.modelsNote')}</p>
          </div>
        }
      />
      <DiagnosticsCard />
      {terms && privacy && (
        <SettingsCard
          icon={<Scale aria-hidden />}
          title={t('settings.legal.title')}
          description={t('settings.legal.description')}
          below={
            <p className="flex flex-wrap gap-6">
              {link(t('settings.legal.termsOfUse'), terms)}
              {link(t('settings.legal.privacyPolicy'), privacy)}
            </p>
          }
        />
      )}
      <DangerZone stopWriting={settings.stopWriting} />
    </div>
  );
}

/** Shows the first run once more: the window loads anew and finds that nobody has been welcomed. */
function useOnboardingReplay(): () => Promise<void> {
  const { t } = useTranslation();
  const { toast } = useToast();
  // Nothing happens until the button calls this function. It handles its own failures, so the
  // button can take it as a plain click handler.
  return async () => {
    try {
      // Has to finish before the reload: the new page reads this flag to decide whether to show
      // the onboarding, and a reload that came first could still find the old value.
      await window.quorvan.config.set('onboardingComplete', false);
      toast(t('settings.toast.onboardingRestarting'));
      // Throws away all state of the window, so nothing placed after this line can be relied on to
      // run.
      window.location.reload();
    } catch (error) {
      // When the flag could not be written the reload is skipped, and the settings stay open with
      // an error toast.
      console.error('[Settings] Failed to reset onboarding:', error);
      toast(t('settings.toast.onboardingFailed'), 'error');
    }
  };
}
