import { ArrowRight, FileImage, FileText, ScanText, SquareStack, TextSearch } from 'lucide-react';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Dots, OnboardingFeatures, OnboardingPage, StepFooter, Tile } from './onboarding-page';

export function OnboardingExtractionStep(props: ComponentProps<typeof StepFooter>) {
  const { t } = useTranslation();
  return (
    <OnboardingPage
      illustration={
        <div aria-hidden className="flex items-center gap-4">
          <Tile Icon={FileImage} />
          <Dots />
          <ArrowRight className="-ml-2 size-4 text-accent" />
          <Tile Icon={TextSearch} />
        </div>
      }
      title={t('onboarding.extraction.title')}
      description={t('onboarding.extraction.description')}
      footer={<StepFooter {...props} />}
    >
      <OnboardingFeatures
        features={[
          {
            Icon: FileText,
            title: t('onboarding.extraction.feature1Title'),
            description: t('onboarding.extraction.feature1Desc'),
          },
          {
            Icon: ScanText,
            title: t('onboarding.extraction.feature2Title'),
            description: t('onboarding.extraction.feature2Desc'),
          },
          {
            Icon: SquareStack,
            title: t('onboarding.extraction.feature3Title'),
            description: t('onboarding.extraction.feature3Desc'),
          },
        ]}
      />
    </OnboardingPage>
  );
}
