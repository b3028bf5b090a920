/*
 * Keeps the user's profile and the onboarding flag in the settings store and serves them over four
 * request channels. A missing profile is answered as null, and nothing but a stored true counts as
 * onboarded.
 */
import type { Shell } from '../desktop/shell';
import type { UserProfile } from '../shared/app';
import type { SettingsStore } from '../shared/services';

/** Answers who the user is, and whether they have been welcomed. */
export function registerUserHandlers(shell: Shell, store: SettingsStore): void {
  shell.handle('user:getProfile', () => (store.get('userProfile') as UserProfile | undefined) ?? null);
  shell.handle('user:setProfile', (_sender, profile) => {
    store.set('userProfile', profile);
    return true as const;
  });
  shell.handle('user:isOnboarded', () => store.get('onboardingComplete') === true);
  shell.handle('user:completeOnboarding', () => {
    store.set('onboardingComplete', true);
    return true as const;
  });
}
