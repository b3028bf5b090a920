/* What main/ hands to the rooms. */

/** The settings, under dotted keys such as "ollama.baseUrl". */
export interface SettingsStore {
  get(key: string): unknown;
  set(key: string, value: unknown): void;
  delete(key: string): void;
}

/** A setting that holds a text; undefined for any other, and for an empty one. */
export function textSetting(settings: SettingsStore, key: string): string | undefined {
  const value = settings.get(key);
  return typeof value === 'string' && value ? value : undefined;
}

/** Usage events and crash reports. Nothing leaves the computer without the user's consent, and no call throws. */
export interface Analytics {
  trackEvent(name: string, properties?: Readonly<Record<string, unknown>>): void;
  captureError(error: unknown, context?: Readonly<Record<string, unknown>>): void;
}
