import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Box } from '@qvo/design-system/layout/Box';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { getLogger } from '@qvo/utils/logger';

import { ChallengePage } from './challenge/ChallengePage';
import type { ThreeDSecureWebviewOrigin } from './threeDSecureWebviewOrigin';

const logger = getLogger('ThreeDSecureWebview');

const {
  ThreeDSecureWebviewChlngedCompletedAnalyticsEvent,
  ThreeDSecureWebviewChlngedFailedAnalyticsEvent,
  ThreeDSecureWebviewLoadedAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

const TIME_LIMIT_MS = 300_000;
const COMPLETION_WORDS = ['success', 'complete', 'callback', 'return', 'result'];

const isCompletionUrl = (url: string) =>
  COMPLETION_WORDS.some((word) => url.toLowerCase().includes(word));

const parseUrl = (url?: string): URL | undefined => {
  try {
    return new URL(url ?? '');
  } catch {
    return undefined;
  }
};

/** Log lines leave the phone, and the path or query of these pages may hold a one-time token. */
const toSite = (url: string) => {
  const { protocol, host } = parseUrl(url) ?? {};
  return host ? `${protocol}//${host}` : 'unreadable address';
};

const withoutAddresses = (text = '') => text.replace(/[a-z][a-z\d+.-]*:\/\/\S+/gi, toSite);

interface ThreeDSecureWebviewScreenProps {
  threeDSurl?: string;
  testID?: string;
  origin: ThreeDSecureWebviewOrigin;
  setIs3DSComplete: (isComplete: boolean) => void;
  setShow3DSModal: (isShown: boolean) => void;
  onClose?: (isCompleted: boolean) => void;
}

/** Shows the challenge of the card's bank until it is done, given up or out of time. */
export function ThreeDSecureWebviewScreen({
  threeDSurl,
  testID,
  origin,
  setIs3DSComplete,
  setShow3DSModal,
  onClose,
}: ThreeDSecureWebviewScreenProps) {
  const { logEvent } = useAnalytics();
  const insets = useSafeAreaInsets();
  const url = useMemo(() => parseUrl(threeDSurl)?.href, [threeDSurl]);

  const close = (isCompleted = false) => {
    setShow3DSModal(false);
    onClose?.(isCompleted);
  };

  const complete = () => {
    logger.info('3DS challenge completed successfully');
    void logEvent(ThreeDSecureWebviewChlngedCompletedAnalyticsEvent({ origin }));
    setIs3DSComplete(true);
    close(true);
  };

  const fail = () => {
    void logEvent(ThreeDSecureWebviewChlngedFailedAnalyticsEvent({ origin }));
    close();
  };

  const refuseUrl = useEffectEvent(() => {
    logger.error('Invalid threeDSurl provided to ThreeDSecureWebview');
    logger.warn('Navigating back due to invalid 3DS URL');
    fail();
  });
  useEffect(() => {
    if (!url) refuseUrl();
  }, [url]);

  const giveUp = useEffectEvent(() => {
    logger.warn('3DS flow timeout reached, navigating back');
    close();
  });
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), TIME_LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);

  if (!url) return null;
  return (
    <Box
      sizing="fluid"
      background="tokens.background.lighter"
      style={{ paddingTop: insets.top, paddingBottom: insets.bottom }}
    >
      <Box padding={4} alignX="left">
        {/* There is always a way out, also where the screen below has nothing to go back to. */}
        {renderCloseHeader({ canGoBack: true, onClose: () => close() })}
      </Box>
      <ChallengePage
        url={url}
        testID={testID}
        onNavigate={(state) => {
          logger.info(`WebView navigation state changed: ${toSite(state.url)}`);
          if (!state.canGoBack && !isCompletionUrl(state.url)) return;
          logger.info('3DS flow appears to be completed');
          complete();
        }}
        onLoadRequest={(requested) => {
          logger.info(`WebView should start load with request: ${toSite(requested)}`);
          if (!requested.includes('complete')) return;
          logger.info(`Detected completion URL in load request: ${toSite(requested)}`);
          complete();
        }}
        onMessage={complete}
        onLoadEnd={() => {
          void logEvent(ThreeDSecureWebviewLoadedAnalyticsEvent({ origin }));
          logger.info('WebView loaded successfully');
        }}
        onError={({ title, description }) => {
          logger.error(
            `WebView error occurred: ${withoutAddresses(description)} ${withoutAddresses(title)}`,
          );
          fail();
        }}
        onTerminate={() => {
          logger.warn('WebView content process terminated');
          close();
        }}
      />
    </Box>
  );
}
