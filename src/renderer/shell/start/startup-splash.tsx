/*
 * Shows a start screen with the app's name, a running bar and a line of text that changes every
 * 2.5 seconds. The order of the texts is drawn once per mount; after that a timer only moves an
 * index through it, so every text has its turn before one repeats.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BrandLogo } from '../parts/brand-logo';
import { LogoTile, StartScreen } from './start-screen';

const tips = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;
const tipTime = 2500;

/**
 * Swaps from the end down, each place with a random one at or below it. Works on a copy, so the
 * list passed in keeps its order.
 */
function shuffled<T>(list: readonly T[]): T[] {
  const result = [...list];
  for (let i = result.length - 1; i > 0; i--) {
    const j = Math.floor(Math.random() * (i + 1));
    [result[i], result[j]] = [result[j]!, result[i]!];
  }
  return result;
}

/** Fills the window while there is nothing else to show. */
export function StartupSplash() {
  const { t } = useTranslation();
  const [order] = useState(() => shuffled(tips));
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // Wraps to the start: after index 11 comes 12 % 12 = 0.
    const timer = setInterval(() => setShown((before) => (before + 1) % order.length), tipTime);
    return () => clearInterval(timer);
  }, [order]);
  return (
    <StartScreen look="splash" className="grid place-content-center justify-items-center">
      <LogoTile>
        <BrandLogo size={44} />
      </LogoTile>
      <h1 className="mt-6 text-2xl font-semibold tracking-tight">{t('app.name')}</h1>
      <div className="bar bar-running mt-8 w-56">
        <div />
      </div>
      <p key={shown} role="status" className="mt-4 animate-appear text-sm text-ink-2">
        {t(`migration.fun.${order[shown]!}`)}
      </p>
    </StartScreen>
  );
}
