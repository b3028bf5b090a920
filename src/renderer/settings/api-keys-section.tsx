/*
 * Shows a form that stores a typed key through the ApiKey model and offers a test once a key is
 * stored. The typed text lives in this component until it is saved, while the model tells whether
 * a key exists, its mask and whether encryption is available. Saving loads the model again, which
 * brings the new mask into the placeholder.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { openRouterSite } from '../build-settings';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { Callout } from '../shell/parts/callout';
import { useToast } from '../shell/services/toast';
import type { ApiKey } from './api-key';
import { ApiKeyTestButton } from './api-key-test-button';
import { Disclosure } from './disclosure';

/**
 * Serves both as the target of the link and, without its scheme, as its visible text.
 */
const keysPage = `${openRouterSite}/settings/keys`;

/** Keeps and tests the user's key for the cloud router. */
export function ApiKeysSection({ apiKey }: { readonly apiKey: ApiKey }) {
  const { t } = useTranslation();
  const { toast } = useToast();
  // A stored key appears as the field's placeholder and not as its value: the mask, or 16 dots
  // when the mask is null.
  const { isStored, mask, isEncryptionAvailable } = useModel(apiKey);
  const [typed, setTyped] = useState('');
  // Compared with false on purpose: null means that the answer is not known, and that must not
  // raise the warning.
  const isUnprotected = isEncryptionAvailable === false;

  const save = async () => {
    // The button is hidden while the field is blank, but the Enter key can still submit the form.
    if (!typed.trim()) return;
    try {
      await apiKey.save(typed);
      // Reached after a successful save, so a failure leaves the typed key in the field for
      // another attempt. Emptying the field also hides the save button.
      setTyped('');
      toast(t('settings.toast.saveSuccess', { label: t('settings.apiKeys.name') }), 'success');
    } catch (error) {
      console.error('Failed to save the API key:', error);
      toast(t('settings.toast.saveFailed', { label: t('settings.apiKeys.name') }), 'error');
    }
  };
  return (
    <div className="flex flex-col gap-4 text-sm">
      <p className="text-ink-2">
        {t(isUnprotected ? 'settings.apiKeys.storagePlaintext' : 'settings.apiKeys.storageSafe')}
      </p>
      {isUnprotected && <Callout look="warn">{t('settings.apiKeys.noEncryptionWarning')}</Callout>}
      <form
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load the page anew.
          event.preventDefault();
          // The promise can be dropped because `save` catches its own failures and reports them in
          // a toast.
          void save();
        }}
      >
        <label htmlFor="openrouterKeySettings" className="font-medium">
          {t('settings.apiKeys.openrouter.label')}
        </label>
        <div className="mt-1.5 flex flex-wrap items-center gap-3">
          <input
            id="openrouterKeySettings"
            type="password"
            autoComplete="off"
            className="field w-auto min-w-60 flex-1"
            placeholder={isStored ? (mask ?? '•'.repeat(16)) : t('settings.apiKeys.openrouter.placeholder')}
            value={typed}
            onChange={({ target }) => setTyped(target.value)}
          />
          {typed.trim() && (
            <Button type="submit" variant="outline">
              {t('settings.apiKeys.save')}
            </Button>
          )}
          {isStored && <ApiKeyTestButton onTest={window.quorvan.apiKeyTest.testOpenRouter} />}
        </div>
      </form>
      <p className="text-ink-2">
        {t('settings.apiKeys.getKeyAt')}{' '}
        <a className="link" href={keysPage} target="_blank" rel="noreferrer">
          {keysPage.replace('https://', '')}
        </a>{' '}
        — {t('settings.apiKeys.openrouter.freeTier')}
      </p>
      <Disclosure title={t('settings.apiKeys.requiredPermissions')}>
        <p className="text-ink-2">{t('settings.apiKeys.openrouter.permissions')}</p>
        <p className="mt-2 text-ink-2">
          {t('settings.apiKeys.openrouter.terms')}{' '}
          <a className="link" href={`${openRouterSite}/terms`} target="_blank" rel="noreferrer">
            {t('settings.apiKeys.openrouter.termsLink')}
          </a>
          .
        </p>
      </Disclosure>
    </div>
  );
}
