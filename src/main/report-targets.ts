import type { AnalyticsTargets } from '../maintenance/analytics-service';

/*
 * Where a build sends crash reports and usage events, once the user allows it. The build takes these names from its
 * environment; one that has none sends nothing.
 */
export const reportTargets: AnalyticsTargets = {
  crashReportDsn: process.env.VITE_CRASH_ENDPOINT ?? '',
  analyticsKey: process.env.VITE_ANALYTICS_KEY ?? '',
  analyticsHost: process.env.VITE_ANALYTICS_HOST || 'https://eu.i.posthog.com',
};
