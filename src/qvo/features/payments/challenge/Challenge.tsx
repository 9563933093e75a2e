/*
 * Loads the bank's page and turns what happens there into `onComplete` or `onAbort`. A navigation
 * change, a load request or a message from the page can signal completion; a bad URL, a load
 * error, a crash or the time limit aborts. The owner is expected to take the component away on
 * either call, and unmounting also clears the timer.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useMemo } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { getLogger } from '@qvo/utils/logger';

import { ChallengePage } from './ChallengePage';

const logger = getLogger('ThreeDSecureWebview');

const { ThreeDSecureWebviewChlngedFailedAnalyticsEvent, ThreeDSecureWebviewLoadedAnalyticsEvent } =
  AnalyticsV2.ThreeDSecureWebviewEvents;

/**
 * Five minutes, counted from mount; loading further pages does not restart it.
 */
const TIME_LIMIT_MS = 300_000;
const COMPLETION_WORDS = ['success', 'complete', 'callback', 'return', 'result'];

/**
 * A word counts anywhere in the URL, host and query included, and in upper or lower case.
 */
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
  // A URL that parses but has no host, such as `about:blank`, also becomes 'invalid URL'.
  const { protocol, host } = parseUrl(url) ?? {};
  return host ? `${protocol}//${host}` : 'invalid URL';
};

/**
 * Each match runs from the scheme to the next white space and shrinks to its site; the text around
 * it stays.
 */
const withoutUrls = (text = '') => text.replace(/[a-z][a-z\d+.-]*:\/\/\S+/gi, toSite);

interface ChallengeProps {
  threeDSurl?: string;
  /** Labels the analytics events. */
  origin?: string;
  /** Whether a page that is about to load ends the challenge. */
  isCompletionRequest?: (url: string) => boolean;
  onComplete: () => void;
  /** The page is invalid, failed to load, crashed or timed out. */
  onAbort: () => void;
  testID?: string;
}

/** Shows the bank's challenge page and watches for its end. */
export function Challenge({
  threeDSurl,
  origin,
  isCompletionRequest = isCompletionUrl,
  onComplete,
  onAbort,
  testID,
}: ChallengeProps) {
  const { logEvent } = useAnalytics();
  const url = useMemo(() => parseUrl(threeDSurl)?.href, [threeDSurl]);

  const handleChallengeComplete = () => {
    logger.info('3DS challenge completed successfully');
    onComplete();
  };
  // Used for a bad URL and for load errors. A timeout and a crash call `onAbort` directly and log
  // no failed event.
  const fail = () => {
    void logEvent(ThreeDSecureWebviewChlngedFailedAnalyticsEvent({ origin }));
    onAbort();
  };

  // A missing URL gets only the warning; one that is present but does not parse is logged as an
  // error too.
  const refuseUrl = useEffectEvent(() => {
    if (threeDSurl) logger.error('Invalid threeDSurl provided to ThreeDSecureWebview');
    logger.warn('Navigating back due to invalid 3DS URL');
    fail();
  });
  useEffect(() => {
    if (!url) refuseUrl();
  }, [url]);

  const giveUp = useEffectEvent(() => {
    logger.warn('3DS flow timeout reached, navigating back');
    onAbort();
  });
  // The empty dependency list gives one timer per mount, while `giveUp` still calls the `onAbort`
  // of the latest render.
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), TIME_LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);

  const handleLoadEnd = () => {
    void logEvent(ThreeDSecureWebviewLoadedAnalyticsEvent({ origin }));
    logger.info('WebView loaded successfully');
  };

  const handleWebViewError = ({ title, description }: { title: string; description: string }) => {
    logger.error(`WebView error occurred: ${withoutUrls(description)} ${withoutUrls(title)}`);
    fail();
  };

  const handleContentProcessTerminate = () => {
    logger.warn('WebView content process terminated');
    onAbort();
  };

  // Placed after the hooks, which must run in the same order on each render.
  if (!url) return null;
  return (
    <ChallengePage
      url={url}
      testID={testID}
      onNavigate={(state) => {
        logger.info(`WebView navigation state changed: ${toSite(state.url)}`);
        // A page that can go back has moved on from the first one, which counts as completion even
        // without a completion word in its URL.
        if (!state.canGoBack && !isCompletionUrl(state.url)) return;
        logger.info('3DS flow appears to be completed');
        handleChallengeComplete();
      }}
      onLoadRequest={(requested) => {
        logger.info(`WebView should start load with request: ${toSite(requested)}`);
        if (!isCompletionRequest(requested)) return;
        logger.info(`Detected completion URL in load request: ${toSite(requested)}`);
        handleChallengeComplete();
      }}
      onMessage={handleChallengeComplete}
      onLoadEnd={handleLoadEnd}
      onError={handleWebViewError}
      onTerminate={handleContentProcessTerminate}
    />
  );
}
