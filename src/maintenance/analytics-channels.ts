/*
 * Connects the window's channels to the analytics service, which itself decides whether anything
 * is sent.
 */
import type { Shell } from '../desktop/shell';
import type { AnalyticsService } from './analytics-service';

/** Lets the window ask for the user's consent, and send its usage events. */
export function registerAnalyticsHandlers(shell: Shell, analytics: AnalyticsService): void {
  shell.handle('analytics:track', (_sender, name, properties) => {
    analytics.trackEvent(name, properties);
    return true as const;
  });
  // Any value but true counts as a refusal. The decision goes first, because `trackEvent` drops
  // events until the consent is set; if storing it throws, no event follows.
  shell.handle('analytics:setConsent', (_sender, consent) => {
    analytics.setConsent(consent === true);
    if (consent === true) analytics.trackEvent('analytics_consent_given');
    return true as const;
  });
  shell.handle('analytics:getConsent', () => analytics.getConsent());
  shell.handle('app:getInstallId', () => analytics.getInstallId());
}
