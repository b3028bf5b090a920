/*
 * Holds what the counted steps share: the props that say where a step stands, the page frame, the
 * back button and the parts of the pictures. `OnboardingPage` expects translated texts and leaves
 * the buttons to the step, which hands them in as `footer`.
 */
import { ArrowLeft, type LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '../parts/button';
import { StartScreen } from '../start/start-screen';

export interface OnboardingPosition {
  readonly onBack: () => void;
  /**
   * Counts from 1 up to and including `totalSteps`, as the splash before it has no number.
   */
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
  // The outer footer columns share the width equally, so the dots stay in the middle though the
  // buttons beside them differ in size. This relies on `footer` giving three elements, the last of
  // which is pushed to the right edge.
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

/**
 * `className` lets a footer place the button: the terms step puts it into the left column, while
 * `FeatureStep` sets it beside the continue button.
 */
export function BackButton({ onClick, className }: { readonly onClick: () => void; readonly className?: string }) {
  const { t } = useTranslation();
  return (
    <Button variant="ghost" size="lg" className={className} onClick={onClick}>
      <ArrowLeft aria-hidden />
      {t('common.back')}
    </Button>
  );
}

/** One tile of an illustration. */
export function Tile({ Icon, quiet = false }: { readonly Icon: LucideIcon; readonly quiet?: boolean }) {
  // A quiet tile has a dashed border and no shadow or fill, so it steps back behind the others.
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
  // The dots grow stronger from left to right, with opacities of 0.3, 0.55 and 0.8. When pulsing
  // they start 0, 200 and 400 ms in, so the pulse runs the same way.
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
