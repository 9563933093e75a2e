import { AnalyticsV2 } from '@varno/analytics';

import type { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { linkServiceHosts } from '@qvo/config/settings';
import { braze } from '@qvo/services/braze/braze';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { redactLink } from '@qvo/utils/links/redactLink';
import { getLogger } from '@qvo/utils/logger';

const { BrazePushNotificationOpenFailedAnalyticsEvent } = AnalyticsV2.BrazeEvents;

export type PushSource = 'cold_start' | 'foreground_event';
type LogEvent = ReturnType<typeof useAnalytics>['logEvent'];

const logger = getLogger('useBraze');

/** Whether a URL is a short link on the link service's main host. */
export function isSingularDeepLink(url: string): boolean {
  try {
    const { protocol, host } = new URL(url);
    return ['https:', 'http:'].includes(protocol) && host === linkServiceHosts[0];
  } catch {
    return false;
  }
}

/** True when the native module took the link. */
function dispatchNatively(url: string, details: Record<string, unknown>): boolean {
  const nativeModule = braze.getDeeplinkModule();
  if (!isSingularDeepLink(url) || !nativeModule?.dispatchDeepLink) return false;
  try {
    if (nativeModule.dispatchDeepLink(url)) return true;
  } catch {
    // Logged below without the error, whose message may repeat the URL and its token.
  }
  logger.error('Native dispatch failed, falling back to the link opener', details);
  return false;
}

export async function openPushDeepLink(url: string, source: PushSource, logEvent: LogEvent) {
  const details = { url: redactLink(url), source };
  if (dispatchNatively(url, details) || (await openLink(url))) return;
  logger.error('Error opening URL from push notification', details);
  void logEvent(BrazePushNotificationOpenFailedAnalyticsEvent(details));
}
