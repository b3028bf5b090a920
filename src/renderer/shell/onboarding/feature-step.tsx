/*
 * Lays out an onboarding step as a picture, a heading and a row of cards inside `OnboardingPage`.
 * The steps hand in translation keys and this component looks up the texts. Where the step stands
 * and what its buttons do comes from `OnboardingFlow` and passes through the step into the footer.
 */
import type { ParseKeys } from 'i18next';
import { ArrowRight, type LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '../parts/button';
import { BackButton, OnboardingPage, type OnboardingPosition } from './onboarding-page';
import { OnboardingStepDots } from './onboarding-step-dots';

export interface WayOn extends OnboardingPosition {
  readonly onNext: () => void;
  readonly onSkip: () => void;
}

interface FeatureStepProps extends WayOn {
  readonly illustration: ReactNode;
  readonly title: ParseKeys;
  readonly description: ParseKeys;
  /**
   * `name` is also the React key of its card, so it must differ within a step. `Icon` is
   * capitalised because JSX takes a lower-case name for an HTML element.
   */
  readonly features: readonly (readonly [Icon: LucideIcon, name: ParseKeys, text: ParseKeys])[];
}

/** A step that tells of some things side by side. */
export function FeatureStep({ illustration, title, description, features, ...way }: FeatureStepProps) {
  const { t } = useTranslation();
  // The fragment adds no element, so skip, dots and buttons fall into the three columns of the
  // page's footer. The steps are separate components, so moving between them mounts a new continue
  // button and `autoFocus` takes hold again.
  return (
    <OnboardingPage
      illustration={illustration}
      title={t(title)}
      description={t(description)}
      footer={
        <>
          <Button variant="ghost" size="lg" className="-ml-5 justify-self-start" onClick={way.onSkip}>
            {t('onboarding.skip')}
          </Button>
          <OnboardingStepDots currentStep={way.currentStep} totalSteps={way.totalSteps} />
          <div className="flex gap-2">
            <BackButton onClick={way.onBack} />
            <Button autoFocus size="lg" variant="outline" className="btn-translucent" onClick={way.onNext}>
              {t('common.continue')}
              <ArrowRight aria-hidden />
            </Button>
          </div>
        </>
      }
    >
      <ul className="mt-10 grid w-full grid-cols-1 gap-4 sm:grid-cols-3">
        {features.map(([Icon, name, text]) => (
          <li key={name} className="card p-5">
            <Icon aria-hidden className="size-5 text-accent" strokeWidth={1.8} />
            <h2 className="mt-3 font-semibold">{t(name)}</h2>
            <p className="mt-1 text-sm text-ink-2">{t(text)}</p>
          </li>
        ))}
      </ul>
    </OnboardingPage>
  );
}
