/*
 * Opens links from push notifications along two paths that meet in `openPushDeepLink`. A launch
 * URL is read once per signed-in session and goes through `openLaunchUrl`; later taps arrive as
 * events in `handlePush`. The `launch` ref links the two, so that a launch tap also reported as an
 * event opens once. The module-level set outlives sign-out and stops a launch URL from opening
 * again for another user.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { singularReady } from '@qvo/analytics/singularReady';
import { braze } from '@qvo/services/braze/braze';
import type { PushEvent } from '@qvo/services/braze/contract';
import { redactLink } from '@qvo/utils/links/redactLink';
import { getLogger } from '@qvo/utils/logger';

import { isSingularDeepLink, openPushDeepLink, type PushSource } from './pushLinks';

const { BrazePushNotificationOpenedAnalyticsEvent } = AnalyticsV2.BrazeEvents;

const logger = getLogger('useBraze');

/** The native side may keep the launch URL, and it must not open again for the next user. */
const openedLaunchUrls = new Set<string>();

const describeUrl = (url: string | null | undefined) => ({
  hasUrl: Boolean(url),
  ...(url && { url: redactLink(url) }),
});

/**
 * The native module returns the URL directly, while the SDK fallback delivers it in a callback,
 * possibly after this function has returned. Both go through `report`, so an absent URL is logged
 * but not passed on.
 */
function readLaunchUrl(onUrl: (url: string, logSuffix: string) => void) {
  const report = (url: string | null | undefined, logSuffix: string) => {
    logger.info(`Braze cold start payload${logSuffix}`, describeUrl(url));
    if (url) onUrl(url, logSuffix);
  };
  try {
    const nativeModule = braze.getDeeplinkModule();
    if (nativeModule?.getInitialPushURL) report(nativeModule.getInitialPushURL(), ' (Android)');
    else braze.getInitialPushPayload((payload) => report(payload?.url, ''));
  } catch (error) {
    logger.error('Error reading the launch notification', undefined, error);
  }
}

/** Opens the link of a tapped notification, whether the tap launched the app or found it running. */
export function usePushLinks({ isActive, isSignedIn }: { isActive: boolean; isSignedIn: boolean }) {
  const { logEvent } = useAnalytics();
  const launch = useRef<{ isHandled?: boolean; url?: string }>({});

  // Forgetting the launch at sign-out lets the next session read it again; `openedLaunchUrls`
  // still blocks a URL that was already opened.
  useEffect(() => {
    if (!isSignedIn) launch.current = {};
  }, [isSignedIn]);

  const logOpened = (url: string, source: PushSource) =>
    void logEvent(BrazePushNotificationOpenedAnalyticsEvent({ source, url: redactLink(url) }));

  const openLaunchUrl = useEffectEvent(async (url: string, logSuffix: string) => {
    if (openedLaunchUrls.has(url)) return;
    // Both records are made before the first await, so an event for the same URL that arrives
    // during the wait for `singularReady` is recognised as a duplicate.
    openedLaunchUrls.add(url);
    launch.current.url = url;
    logOpened(url, 'cold_start');
    if (isSingularDeepLink(url)) {
      await singularReady;
      logger.info(`singularReady resolved, routing cold start Singular URL${logSuffix}`, {
        url: redactLink(url),
      });
    }
    await openPushDeepLink(url, 'cold_start', logEvent);
  });

  const handlePush = useEffectEvent(({ payload_type, url }: PushEvent) => {
    logger.info('Braze push notification event', { payload_type, ...describeUrl(url) });
    if (payload_type !== 'push_opened' || !url) return;
    // One launch absorbs one matching event. With launch URL A, the first `push_opened` for A is
    // dropped and clears the record, so a second tap on A opens normally.
    if (url === launch.current.url) {
      logger.info('Braze push event deduped (same as cold start URL)', { url: redactLink(url) });
      launch.current.url = undefined;
      return;
    }
    logOpened(url, 'foreground_event');
    void openPushDeepLink(url, 'foreground_event', logEvent);
  });

  useEffect(() => {
    if (!isActive) return undefined;
    if (!launch.current.isHandled) {
      // Marked before reading, so that `isActive` going off and on within one session does not
      // read the launch URL again.
      launch.current.isHandled = true;
      readLaunchUrl((url, logSuffix) => void openLaunchUrl(url, logSuffix));
    }
    const subscription = braze.addListener('pushNotificationEvent', (event) => handlePush(event));
    return () => subscription.remove();
  }, [isActive]);
}
