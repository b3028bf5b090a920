import { primarySubtag } from '../../shared/language-codes';
import type { PiiLabel } from '../../shared/pii';
import type { EchoStrategy } from './echo-strategy';

/** What is looked for in other forms where a mode names no labels. */
export const DEFAULT_ECHO_LABELS: readonly PiiLabel[] = ['private_person', 'private_org'];

const strategies = new Map<string, EchoStrategy>();
let loading: Promise<void> | undefined;

/** The rules of a language, whatever its region, or those of English. Throws before the strategies are loaded. */
export function getEchoStrategy(language: string): EchoStrategy {
  const strategy = strategies.get(primarySubtag(language) ?? 'en') ?? strategies.get('en');
  if (!strategy) throw new Error(`No echo strategy is loaded for the language "${language}"`);
  return strategy;
}

/** Loads the rules of all languages, once. After a failure the next call tries again. */
export function ensureStrategiesLoaded(): Promise<void> {
  loading ??= import('./all-languages').then(
    ({ allLanguages }) => {
      for (const strategy of allLanguages) strategies.set(strategy.language, strategy);
    },
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
