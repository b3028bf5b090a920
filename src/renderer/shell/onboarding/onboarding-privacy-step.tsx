import { Cloud, FileLock2, Laptop, MonitorCheck, Send, SlidersHorizontal } from 'lucide-react';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Dots, OnboardingFeatures, OnboardingPage, StepFooter, Tile } from './onboarding-page';

export function OnboardingPrivacyStep(props: ComponentProps<typeof StepFooter>) {
  const { t } = useTranslation();
  return (
    <OnboardingPage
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
      footer={<StepFooter {...props} />}
    >
      <OnboardingFeatures
        features={[
          {
            Icon: MonitorCheck,
            title: t('onboarding.privacy.feature1Title'),
            description: t('onboarding.privacy.localProcessing'),
          },
          {
            Icon: Send,
            title: t('onboarding.privacy.aiHandoffTitle'),
            description: t('onboarding.privacy.aiHandoffDescription'),
          },
          {
            Icon: SlidersHorizontal,
            title: t('onboarding.privacy.feature3Title'),
            description: t('onboarding.privacy.sharingChoice'),
          },
        ]}
      />
    </OnboardingPage>
  );
}
