import { isLocalHostname } from './is-local-hostname';
import { type SettingsStore, textSetting } from './services';

/** Where the local vision-model server answers unless the user says otherwise. */
export const defaultOllamaUrl = 'http://localhost:11434';

/** Where that server answers by the settings. */
export const ollamaUrlOf = (settings: SettingsStore): string =>
  textSetting(settings, 'ollama.baseUrl') ?? defaultOllamaUrl;

/** An address as somebody types it: "localhost:11434" is one too. Nothing typed means the default one. */
export function completeOllamaUrl(typed: string): string {
  const address = typed.trim() || defaultOllamaUrl;
  return /^[a-z]+:\/\//i.test(address) ? address : `http://${address}`;
}

/** Whether the address of the vision-model server is on this computer. No address means the default one. */
export function isLocalOllamaUrl(url: string | null | undefined): boolean {
  if (!url) return true;
  if (!URL.canParse(url)) return false;
  const { protocol, hostname } = new URL(url);
  return ['http:', 'https:'].includes(protocol) && isLocalHostname(hostname);
}
