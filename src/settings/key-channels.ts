/*
 * Lets the window store, recognise, delete and test API keys while the key itself stays in the
 * main process. The channels of the first group check the service name before they touch the keys
 * and throw on bad input. The test channel is limited in rate and reports failures as answers; it
 * reads the decrypted key itself and sends it to the cloud router.
 */
import { handleLimited } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';
import { formatCodedError } from '../shared/coded-errors';
import { errorMessageOf } from '../shared/logging/errors';
import { openRouterUrl } from '../shared/node/openrouter';
import { tryAgainLater } from '../shared/rate-limits';
import { type ApiKeys, assertApiKeyService } from './api-keys';

/** Answers what the window may do with API keys. It never gets one back. */
export function registerSecureKeyHandlers(shell: Shell, keys: ApiKeys): void {
  // Rules out non-strings and the empty name first, so that the shared check gets a real string.
  const check = (service: unknown) => {
    if (typeof service !== 'string' || service === '') throw new Error('Invalid API key service');
    assertApiKeyService(service);
  };

  shell.handle('secure:setApiKey', (window, service, key) => {
    check(service);
    if (typeof key !== 'string') throw new Error('The API key must be a text');
    // Stands before the click is taken, so an empty field does not cost the user the click.
    if (key.trim() === '') throw new Error('The API key is empty: paste the key again');
    // A page could have its questions answered, and a document read, with a key of somebody else.
    if (!window.takeClick()) throw new Error('An API key is stored only after a click');
    // Blanks around a pasted key are dropped, since they would otherwise be sent along with it.
    return keys.storeApiKey(service, key.trim());
  });
  shell.handle('secure:getApiKeyMask', (_sender, service) => {
    check(service);
    // Null when no key is stored and also when the stored one can not be decrypted;
    // secure:hasApiKey still answers true in the second case.
    return keys.getApiKeyMask(service);
  });
  shell.handle('secure:hasApiKey', (_sender, service) => {
    check(service);
    return keys.hasApiKey(service);
  });
  shell.handle('secure:deleteApiKey', (_sender, service) => {
    check(service);
    keys.deleteApiKey(service);
    return true as const;
  });
  shell.handle('secure:isEncryptionAvailable', () => shell.keychain.available());
}

/** Answers whether the cloud router takes the stored key. */
export function registerApiKeyTestHandlers(shell: Shell, keys: ApiKeys): void {
  const refuse = () => ({ success: false, error: tryAgainLater });
  handleLimited(shell, 'apikey:testOpenRouter', { limit: 'apiKeyTest', refuse }, async () => {
    const key = await keys.getDecryptedApiKey('openrouter');
    // A key that can not be decrypted comes back as null too and is reported as missing, without a
    // request.
    if (!key) return { success: false, error: formatCodedError('API_KEY_MISSING', 'No API key is stored') };
    try {
      const response = await fetch(`${openRouterUrl()}/api/v1/auth/key`, {
        headers: { Authorization: `Bearer ${key}` },
        signal: AbortSignal.timeout(15_000),
      });
      if (response.ok) return { success: true };
      const { status } = response;
      // Only the first 200 characters of the answer are kept, since the body may be a whole page.
      const message = `The key was refused with status ${status}: ${(await response.text()).slice(0, 200)}`;
      // The status is also passed as a parameter, so that a text can show it without parsing the
      // message.
      return { success: false, error: formatCodedError('API_KEY_REJECTED', message, { status }) };
    } catch (error) {
      // Reached when the router gave no answer, for example after the 15 seconds; it has no code,
      // unlike a refused key.
      return { success: false, error: errorMessageOf(error) };
    }
  });
}
