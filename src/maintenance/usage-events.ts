import { sanitizeLogTextStrict } from '../shared/logging/sanitize';

interface UsageEvent {
  readonly name: string;
  readonly props?: Readonly<Record<string, string | number>>;
}

/** The event as it may be sent: a plain name, at most twelve numbers and short scrubbed texts. Undefined drops it. */
export function sanitizeAnalyticsEvent(name: unknown, properties?: unknown): UsageEvent | undefined {
  if (typeof name !== 'string' || !/^[a-z][a-z0-9_]{0,39}$/.test(name)) return undefined;
  const entries = Object.entries(properties ?? {}).slice(0, 12);
  const props = entries.flatMap(([key, value]): [string, string | number][] => {
    if (!/^[a-z][a-z0-9_]{0,31}$/.test(key)) return [];
    if (typeof value === 'string') return [[key, sanitizeLogTextStrict(value).slice(0, 64)]];
    return Number.isFinite(value) ? [[key, value]] : [];
  });
  return props.length > 0 ? { name, props: Object.fromEntries(props) } : { name };
}

export interface UsageEvents {
  send(event: UsageEvent): void;
}

/** Loads and starts the client for usage events. */
export async function initAnalytics(key: string, host: string, installId: string): Promise<UsageEvents> {
  const { PostHog } = await import('posthog-node');
  // Each event leaves at once, so that none waits in a queue when the user takes the consent back.
  const client = new PostHog(key, { host, flushAt: 1, disableGeoip: true });
  client.on('error', () => {});
  return {
    send: ({ name, props }) =>
      client.capture({ distinctId: installId, event: name, properties: { ...props, $process_person_profile: false } }),
  };
}
