import { ArrowRight, FileImage, FileText, ScanText, SquareStack, TextSearch } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { FeatureStep, type WayOn } from './feature-step';
import { Dots, Tile } from './onboarding-page';

export function OnboardingExtractionStep(way: WayOn) {
  const { t } = useTranslation();
  return (
    <FeatureStep
      {...way}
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
      features={[
        {
          Icon: FileText,
          title: t('onboarding.extraction.feature1Title'),
          text: t('onboarding.extraction.feature1Desc'),
        },
        {
          Icon: ScanText,
          title: t('onboarding.extraction.feature2Title'),
          text: t('onboarding.extraction.feature2Desc'),
        },
        {
          Icon: SquareStack,
          title: t('onboarding.extraction.feature3Title'),
          text: t('onboarding.extraction.feature3Desc'),
        },
      ]}
    />
  );
}
