import { ArrowLeft, type LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { takeFocus } from '../parts/use-focus-trap';
import { StartScreen } from '../start/start-screen';
import { OnboardingButton } from './onboarding-button';
import { OnboardingStepDots } from './onboarding-step-dots';

export interface OnboardingPosition {
  readonly onBack: () => void;
  readonly currentStep: number;
  readonly totalSteps: number;
}

interface OnboardingPageProps {
  readonly illustration: ReactNode;
  readonly title: string;
  readonly description: string;
  readonly children: ReactNode;
  readonly footer: ReactNode;
}

/** The frame of the counted steps: picture, heading, content, and the way on. */
export function OnboardingPage({ illustration, title, description, children, footer }: OnboardingPageProps) {
  return (
    <StartScreen look="onboarding" className="flex flex-col items-center px-8 pt-14 pb-8">
      <div className="my-auto flex w-full max-w-215 animate-rise flex-col items-center">
        {illustration}
        <h1 className="mt-8 text-center text-2xl font-semibold tracking-tight">{title}</h1>
        <p className="mt-2 text-center text-lg text-ink-2">{description}</p>
        {children}
      </div>
      <div className="mt-10 grid w-full max-w-215 grid-cols-[1fr_auto_1fr] items-center *:last:justify-self-end">
        {footer}
      </div>
    </StartScreen>
  );
}

interface Feature {
  readonly Icon: LucideIcon;
  readonly title: string;
  readonly description: string;
}

export function OnboardingFeatures({ features }: { readonly features: readonly Feature[] }) {
  return (
    <ul className="mt-10 grid w-full grid-cols-1 gap-4 sm:grid-cols-3">
      {features.map(({ Icon, title, description }) => (
        <li key={title} className="card p-5">
          <Icon aria-hidden className="size-5 text-accent" strokeWidth={1.8} />
          <h2 className="mt-3 font-semibold">{title}</h2>
          <p className="mt-1 text-sm text-ink-2">{description}</p>
        </li>
      ))}
    </ul>
  );
}

export function BackButton({ onClick, className }: { readonly onClick: () => void; readonly className?: string }) {
  const { t } = useTranslation();
  return (
    <OnboardingButton variant="plain" className={className} onClick={onClick}>
      <ArrowLeft aria-hidden />
      {t('common.back')}
    </OnboardingButton>
  );
}

interface StepFooterProps extends OnboardingPosition {
  readonly onNext: () => void;
  readonly onSkip: () => void;
}

export function StepFooter({ onNext, onBack, onSkip, currentStep, totalSteps }: StepFooterProps) {
  const { t } = useTranslation();
  return (
    <>
      <OnboardingButton variant="plain" className="-ml-5 justify-self-start" onClick={onSkip}>
        {t('onboarding.skip')}
      </OnboardingButton>
      <OnboardingStepDots currentStep={currentStep} totalSteps={totalSteps} />
      <div className="flex gap-2">
        <BackButton onClick={onBack} />
        <OnboardingButton ref={takeFocus} variant="secondary" showArrow onClick={onNext}>
          {t('common.continue')}
        </OnboardingButton>
      </div>
    </>
  );
}

/** One tile of an illustration. */
export function Tile({ Icon, quiet = false }: { readonly Icon: LucideIcon; readonly quiet?: boolean }) {
  return (
    <span
      className={
        quiet
          ? 'grid size-16 place-items-center rounded-[18px] border border-dashed border-line-strong text-ink-3'
          : 'grid size-16 place-items-center rounded-[18px] border border-line bg-sheet shadow-float'
      }
    >
      <Icon aria-hidden className="size-7" strokeWidth={1.5} />
    </span>
  );
}

/** Three dots between two tiles. */
export function Dots({ pulsing = false }: { readonly pulsing?: boolean }) {
  return (
    <span aria-hidden className="flex gap-1.5">
      {[0, 1, 2].map((dot) => (
        <span
          key={dot}
          className={`size-1.5 rounded-full bg-accent ${pulsing ? 'animate-pulse' : ''}`}
          style={{ opacity: 0.3 + dot * 0.25, animationDelay: `${dot * 200}ms` }}
        />
      ))}
    </span>
  );
}
