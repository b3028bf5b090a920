/*
 * Opens the first run with the logo, the name and a single button that leads to the first counted
 * step.
 */
import { ArrowRight } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { BrandLogo } from '../parts/brand-logo';
import { Button } from '../parts/button';
import { LogoTile, StartScreen } from '../start/start-screen';

/**
 * Takes no position, since the splash is not counted and nothing lies before it. The screen stays
 * for 300 ms after a press, and another press in that time just starts the wait again.
 */
export function OnboardingSplashStep({ onStart }: { readonly onStart: () => void }) {
  const { t } = useTranslation();
  return (
    <StartScreen look="onboarding" className="grid place-content-center justify-items-center p-8 text-center">
      <LogoTile>
        <BrandLogo size={44} />
      </LogoTile>
      <h1 className="mt-8 text-3xl font-semibold tracking-tight">{t('app.name')}</h1>
      <p className="mt-3 text-lg text-ink-2">{t('onboarding.splash.tagline')}</p>
      <Button className="btn-onboarding mt-12" onClick={onStart}>
        {t('onboarding.splash.beginJourney')}
        <ArrowRight aria-hidden />
      </Button>
    </StartScreen>
  );
}
