/*
 * Fills `FeatureStep` with the picture and the three points of the extraction step and passes the
 * way on through unchanged.
 */
import { ArrowRight, FileImage, FileText, ScanText, SquareStack, TextSearch } from 'lucide-react';
import { FeatureStep, type WayOn } from './feature-step';
import { Dots, Tile } from './onboarding-page';

/**
 * The picture is hidden from screen readers as a whole, so what it shows must also be said by the
 * title, the description or the cards.
 */
export const OnboardingExtractionStep = (way: WayOn) => (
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
    title="onboarding.extraction.title"
    description="onboarding.extraction.description"
    features={[
      [FileText, 'onboarding.extraction.feature1Title', 'onboarding.extraction.feature1Desc'],
      [ScanText, 'onboarding.extraction.feature2Title', 'onboarding.extraction.feature2Desc'],
      [SquareStack, 'onboarding.extraction.feature3Title', 'onboarding.extraction.feature3Desc'],
    ]}
  />
);
