/*
 * Asks the user to accept the terms and says welcome before the first run ends. The button can be
 * pressed with the box unticked, but then it scrolls to the box and lights it up. With the box
 * ticked, the welcome screen takes the place of the page for 2.5 seconds, and then `onAccept` lets
 * `OnboardingFlow` store the end and play its exit.
 */
import clsx from 'clsx';
import { Check, ExternalLink, Globe, MonitorCheck, ScrollText, TextSearch } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '../parts/button';
import { glide } from '../parts/glide';
import { takeFocus } from '../parts/use-focus-trap';
import { websiteUrl } from '../parts/website-url';
import { StartScreen } from '../start/start-screen';
import { BackButton, OnboardingPage, type OnboardingPosition, Tile } from './onboarding-page';
import { OnboardingStepDots } from './onboarding-step-dots';

const highlightMs = 1500;
/**
 * Also the length of the bar's animation in `Welcome`, so the bar is full about when `onAccept`
 * runs.
 */
const welcomeMs = 2500;

interface OnboardingTermsStepProps extends OnboardingPosition {
  readonly onAccept: () => void;
}

export function OnboardingTermsStep({ onAccept, onBack, currentStep, totalSteps }: OnboardingTermsStepProps) {
  const { t } = useTranslation();
  const [accepted, setAccepted] = useState(false);
  const [welcome, setWelcome] = useState(false);
  // A counter and not a flag: another press while the box is lit must change the state, or the
  // effect would not run again. 0 means unlit.
  const [highlight, setHighlight] = useState(0);
  const label = useRef<HTMLLabelElement>(null);

  useEffect(() => {
    // 0 is both the first value and the one the timer sets, so neither opening the page nor the
    // end of the light scrolls.
    if (highlight === 0) return;
    label.current?.scrollIntoView({ behavior: glide(), block: 'center' });
    const timer = setTimeout(() => setHighlight(0), highlightMs);
    // Runs before the effect of the next press, so the light lasts its full time from the last
    // one: after presses at 0 and 1000 ms it goes out at 2500 ms, not 1500.
    return () => clearTimeout(timer);
  }, [highlight]);

  const proceed = () => {
    if (!accepted) {
      setHighlight(highlight + 1);
      return;
    }
    // From here on the page and its button are gone, so a further press cannot start a second
    // timer.
    setWelcome(true);
    setTimeout(onAccept, welcomeMs);
  };

  // Has to stay below the hooks, because React needs them called in the same order on every
  // render.
  if (welcome) return <Welcome />;
  const points = [
    { Icon: MonitorCheck, text: t('onboarding.terms.localScope') },
    { Icon: TextSearch, text: t('onboarding.terms.reviewRequired') },
    { Icon: Globe, text: t('onboarding.terms.networkScope') },
  ];
  // The button only looks dimmed while the box is unticked; with `disabled` it would get no press
  // and could not point to the box. The real checkbox is hidden from sight but still takes keys
  // and is read out, and the `span` paints its state. The focus outline sits on the label because
  // one on the hidden input could not be seen.
  return (
    <OnboardingPage
      illustration={<Tile Icon={ScrollText} />}
      title={t('onboarding.terms.title')}
      description={t('onboarding.terms.description')}
      footer={
        <>
          <BackButton className="-ml-5 justify-self-start" onClick={onBack} />
          <OnboardingStepDots currentStep={currentStep} totalSteps={totalSteps} />
          <Button className={clsx('btn-onboarding', !accepted && 'bg-ink/50 hover:bg-ink/50')} onClick={proceed}>
            {t('onboarding.terms.continueButton')}
          </Button>
        </>
      }
    >
      <section className="card mt-8 w-full max-w-130 p-5">
        <h2 className="font-semibold">{t('onboarding.terms.keyPointsTitle')}</h2>
        <ul className="mt-3 flex flex-col gap-3">
          {points.map(({ Icon, text }) => (
            <li key={text} className="flex gap-3 text-ink-2">
              <Icon aria-hidden className="mt-0.5 size-4 flex-none text-accent" />
              {text}
            </li>
          ))}
        </ul>
      </section>
      <LegalLinks />
      <label
        ref={label}
        className={clsx(
          'mt-6 flex items-center gap-3 rounded-md px-4 py-3 transition-colors has-focus-visible:outline-2 has-focus-visible:outline-focus',
          highlight > 0 && 'bg-accent-soft font-medium text-accent ring-2 ring-accent',
        )}
      >
        <input
          ref={takeFocus}
          type="checkbox"
          className="sr-only"
          checked={accepted}
          onChange={(event) => setAccepted(event.target.checked)}
        />
        <span
          aria-hidden
          className={clsx(
            'grid size-5 flex-none place-items-center rounded-sm border transition-colors',
            accepted ? 'border-ink bg-ink text-on-ink' : 'border-edge bg-sheet',
            highlight > 0 && 'border-accent shadow-[0_0_10px_var(--color-accent)]',
          )}
        >
          {accepted && <Check className="size-3.5" strokeWidth={3} />}
        </span>
        {t('onboarding.terms.acceptLabel')}
      </label>
    </OnboardingPage>
  );
}

/**
 * Offers the terms and the privacy notice on the website, in the interface's language.
 */
function LegalLinks() {
  const { t, i18n } = useTranslation();
  const terms = websiteUrl(i18n.language, 'terms/');
  const privacy = websiteUrl(i18n.language, 'privacy/');
  // Both links or none: with just one address, the row and its divider would be left half empty.
  if (!terms || !privacy) return null;
  // A button and not an anchor, because the page is opened through the bridge and the window
  // itself must stay where it is.
  const link = (text: string, url: string) => (
    <button
      type="button"
      className="link inline-flex items-center gap-1.5 rounded-sm text-sm"
      onClick={() => void window.quorvan.shell.openExternal(url)}
    >
      {text}
      <ExternalLink aria-hidden className="size-3.5" />
    </button>
  );
  return (
    <p className="mt-5 flex items-center gap-3 text-line-strong">
      {link(t('onboarding.terms.viewTerms'), terms)}|{link(t('onboarding.terms.viewPrivacy'), privacy)}
    </p>
  );
}

/**
 * Stands between accepting and the exit. `status` marks the heading as live text for screen
 * readers, and `both` holds the bar at its last frame until the screen goes.
 */
function Welcome() {
  const { t } = useTranslation();
  return (
    <StartScreen look="onboarding" className="grid place-content-center justify-items-center text-center">
      <h1 role="status" className="animate-rise text-2xl font-semibold tracking-tight">
        {t('onboarding.terms.welcome')}
      </h1>
      <p className="mt-2 text-lg text-ink-2">{t('onboarding.terms.welcomeSub')}</p>
      <div className="bar mt-8 w-56">
        <div style={{ animation: `fill ${welcomeMs}ms ease-out both` }} />
      </div>
    </StartScreen>
  );
}
