/*
 * Shows the progress through the counted steps as a row of dots, with the current one drawn
 * longer.
 */
import clsx from 'clsx';
import { useTranslation } from 'react-i18next';

interface OnboardingStepDotsProps {
  readonly currentStep: number;
  readonly totalSteps: number;
}

export function OnboardingStepDots({ currentStep, totalSteps }: OnboardingStepDotsProps) {
  const { t } = useTranslation();
  // Steps count from 1, so `at` is raised by one. At step 2 of 3 the first dot is pale accent, the
  // second wide and the third grey; the label tells screen readers the same in words.
  return (
    <ol className="flex items-center gap-2">
      {Array.from({ length: totalSteps }, (_dot, at) => at + 1).map((step) => (
        <li
          key={step}
          aria-label={t('onboarding.stepOf', { step, total: totalSteps })}
          aria-current={step === currentStep ? 'step' : undefined}
          className={clsx(
            'h-2 rounded-full transition-all duration-300',
            step === currentStep ? 'w-6 bg-accent' : 'w-2',
            step < currentStep && 'bg-accent/60',
            step > currentStep && 'bg-line-strong',
          )}
        />
      ))}
    </ol>
  );
}
