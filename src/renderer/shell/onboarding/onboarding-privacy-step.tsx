import { Cloud, FileLock2, Laptop, MonitorCheck, Send, SlidersHorizontal } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { FeatureStep, type WayOn } from './feature-step';
import { Dots, Tile } from './onboarding-page';

export function OnboardingPrivacyStep(way: WayOn) {
  const { t } = useTranslation();
  return (
    <FeatureStep
      {...way}
      illustration={
        <div aria-hidden className="flex items-center gap-4">
          <Tile Icon={Laptop} />
          <Dots pulsing />
          <Tile Icon={FileLock2} />
          <Dots pulsing />
          <Tile Icon={Cloud} quiet />
        </div>
      }
      title={t('onboarding.privacy.title')}
      description={t('onboarding.privacy.processingDescription')}
      features={[
        {
          Icon: MonitorCheck,
          title: t('onboarding.privacy.feature1Title'),
          text: t('onboarding.privacy.localProcessing'),
        },
        {
          Icon: Send,
          title: t('onboarding.privacy.aiHandoffTitle'),
          text: t('onboarding.privacy.aiHandoffDescription'),
        },
        {
          Icon: SlidersHorizontal,
          title: t('onboarding.privacy.feature3Title'),
          text: t('onboarding.privacy.sharingChoice'),
        },
      ]}
    />
  );
}
