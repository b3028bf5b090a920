/*
 * Runs a test on demand and shows its course beside the button: a spinner, then a tick or a cross
 * with a message. One state value drives all of it, so two results can't show at once.
 */
import { Check, LoaderCircle, X } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Outcome } from '../../shared/app';
import { pageFailureMessage } from '../shell/language/page-failure';
import { Button } from '../shell/parts/button';

/**
 * A failure is the one object among strings, which is why the drawing code asks for `typeof state
 * === 'object'`.
 */
type TestState = 'idle' | 'testing' | 'success' | { readonly error: string };

/** Asks whether the service takes the stored key, and keeps the answer beside it until the next test. */
export function ApiKeyTestButton({ onTest }: { readonly onTest: () => Promise<Outcome> }) {
  const { t } = useTranslation();
  const [state, setState] = useState<TestState>('idle');
  const test = async () => {
    setState('testing');
    // A rejected call is turned into an unsuccessful outcome, so both kinds of failure end the
    // spinner and enable the button again.
    const { success, error } = await onTest().catch((reason) => ({ success: false, error: reason.message }));
    setState(success ? 'success' : { error: pageFailureMessage(error, 'settings.apiKeys.testFailed') });
  };
  return (
    <>
      {state === 'testing' && <LoaderCircle aria-hidden className="size-4 animate-spin text-ink-3" />}
      {state === 'success' && <Check role="img" aria-label={t('ocrModal.ready')} className="size-4 text-good" />}
      {typeof state === 'object' && <X aria-hidden className="size-4 text-bad" />}
      <Button variant="outline" disabled={state === 'testing'} onClick={test}>
        {t('settings.apiKeys.test')}
      </Button>
      {typeof state === 'object' && (
        <p role="alert" className="basis-full text-bad">
          {state.error}
        </p>
      )}
    </>
  );
}
