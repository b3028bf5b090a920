import type { AnalyticsTargets } from '../maintenance/analytics-service';

const { QUORVAN_ANALYTICS_KEY, QUORVAN_ANALYTICS_HOST, QUORVAN_CRASH_REPORT_DSN } = process.env;

/** Where a build sends usage events and crash reports, once the user allows it. Without these names it sends none. */
export const reportTargets: AnalyticsTargets = {
  analyticsKey: QUORVAN_ANALYTICS_KEY ?? '',
  analyticsHost: QUORVAN_ANALYTICS_HOST ?? 'https://eu.i.posthog.com',
  crashReportDsn: QUORVAN_CRASH_REPORT_DSN ?? '',
};
