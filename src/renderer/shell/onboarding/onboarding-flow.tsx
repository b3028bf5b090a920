/*
 * Leads through the first run from the splash to the accepted terms and then reports the end.
 * `Onboarding` holds the current step and the timer; `OnboardingFlow` draws that step and gives
 * the model's methods to its buttons. A move first sets `changing`, and `step` itself follows 300
 * ms later.
 */
import { useEffect, useState } from 'react';
import { Model, useModel } from '../../model';
import { StartScreen } from '../start/start-screen';
import { OnboardingExtractionStep } from './onboarding-extraction-step';
import { OnboardingPrivacyStep } from './onboarding-privacy-step';
import { OnboardingSplashStep } from './onboarding-splash-step';
import { OnboardingTermsStep } from './onboarding-terms-step';

/**
 * The order here is the order of the way. The splash has index 0 and is not counted, so the
 * extraction step is 1 of 3.
 */
const steps = ['splash', 'extraction', 'privacy', 'terms'] as const;
type Step = (typeof steps)[number];

const stepChangeMs = 300;
const exitMs = 500;

/** The way through the first run. A press during a change of step aims at the same step. */
export class Onboarding extends Model<{ readonly step: Step; readonly changing: boolean }> {
  readonly #completeOnboarding: () => Promise<unknown>;
  readonly #onComplete: () => void;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(completeOnboarding: () => Promise<unknown>, onComplete: () => void) {
    super({ step: 'splash', changing: false });
    this.#completeOnboarding = completeOnboarding;
    this.#onComplete = onComplete;
  }

  readonly next = (): void => this.#move(1);
  readonly back = (): void => this.#move(-1);
  readonly skip = (): void => this.#goTo('terms');

  /**
   * `changing` is set while the step is still `terms`, which makes `OnboardingFlow` draw the
   * leaving screen until `exitMs` is over. If storing fails, `onComplete` runs at once, so the
   * user still gets into the app.
   */
  readonly complete = async (): Promise<void> => {
    try {
      await this.#completeOnboarding();
      this.update({ changing: true });
      setTimeout(this.#onComplete, exitMs);
    } catch (error) {
      console.error('[OnboardingFlow] Failed to complete onboarding:', error);
      this.#onComplete();
    }
  };

  /**
   * Clears the pending change of step; the exit timer of `complete` is not kept in `#timer` and
   * runs on.
   */
  readonly stop = (): void => clearTimeout(this.#timer);

  /**
   * Counts from the step in the state, which stays the old one until the timer fires. Before the
   * first and after the last step there is no target and nothing happens.
   */
  #move(by: 1 | -1): void {
    const target = steps[steps.indexOf(this.state.step) + by];
    if (target) this.#goTo(target);
  }

  /**
   * The last press wins: `skip` within 300 ms of `next` cancels that move and leads to the terms.
   */
  #goTo(step: Step): void {
    this.stop();
    this.update({ changing: true });
    this.#timer = setTimeout(() => this.update({ step, changing: false }), stepChangeMs);
  }
}

/** The introduction of the first run; `onComplete` is called once, at its end. */
export function OnboardingFlow({ onComplete }: { readonly onComplete: () => void }) {
  // The initialiser runs on the first render, so the model outlives later ones and keeps the
  // `onComplete` it was first given.
  const [flow] = useState(() => new Onboarding(() => window.quorvan.user.completeOnboarding(), onComplete));
  useEffect(() => flow.stop, [flow]);
  const { step, changing } = useModel(flow);
  const position = { currentStep: steps.indexOf(step), totalSteps: steps.length - 1, onBack: flow.back };

  switch (step) {
    case 'splash':
      return <OnboardingSplashStep onStart={flow.next} />;
    case 'extraction':
      return <OnboardingExtractionStep {...position} onNext={flow.next} onSkip={flow.skip} />;
    case 'privacy':
      return <OnboardingPrivacyStep {...position} onNext={flow.next} onSkip={flow.skip} />;
    case 'terms':
      // Also drawn for the 300 ms of going back from the terms, since the step is still `terms`
      // then.
      if (changing) return <StartScreen look="onboarding" leaving />;
      return <OnboardingTermsStep {...position} onAccept={flow.complete} />;
  }
}
