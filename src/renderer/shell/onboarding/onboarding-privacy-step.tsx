/*
 * Fills `FeatureStep` with the three points of the privacy step and a picture that leads from a
 * laptop over a locked file to a cloud.
 */
import { Cloud, FileLock2, Laptop, MonitorCheck, Send, SlidersHorizontal } from 'lucide-react';
import { FeatureStep, type WayOn } from './feature-step';
import { Dots, Tile } from './onboarding-page';

/**
 * The cloud is the one quiet tile, which sets it apart from the two before it. As in the
 * extraction step, the picture is hidden from screen readers and the texts have to stand alone.
 */
export const OnboardingPrivacyStep = (way: WayOn) => (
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
    title="onboarding.privacy.title"
    description="onboarding.privacy.processingDescription"
    features={[
      [MonitorCheck, 'onboarding.privacy.feature1Title', 'onboarding.privacy.localProcessing'],
      [Send, 'onboarding.privacy.aiHandoffTitle', 'onboarding.privacy.aiHandoffDescription'],
      [SlidersHorizontal, 'onboarding.privacy.feature3Title', 'onboarding.privacy.sharingChoice'],
    ]}
  />
);
