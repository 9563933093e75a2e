/*
 * Runs the bank's challenge as a route of its own. Completion and abort both only set `hasEnded`;
 * the next render puts a redirect in place of the challenge, and an effect logs the end. Where the
 * redirect leads is worked out by `getChallengeExit` from the route params and the onboarding
 * review screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Box } from '@qvo/design-system/layout/Box';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { Challenge } from './challenge/Challenge';
import { getChallengeExit } from './challenge/getChallengeExit';

const { ThreeDSecureWebviewChlngedCompletedAnalyticsEvent } = AnalyticsV2.ThreeDSecureWebviewEvents;

/** The bank's challenge as a route, which replaces itself with the flow that started it. */
function ThreeDSecureWebviewComponent({ params }: { params: ReturnType<typeof useTextParams> }) {
  const { logEvent } = useAnalytics();
  const { ONBOARDING_REVIEW_AND_PAY } = useOnboardingScreens();
  const insets = useSafeAreaInsets();
  const [hasEnded, setHasEnded] = useState(false);
  // `origin` is split off to label the event; the rest is the redirect's target.
  const { origin, ...href } = getChallengeExit(params, ONBOARDING_REVIEW_AND_PAY);

  const logEnd = useEffectEvent(() => {
    void logEvent(ThreeDSecureWebviewChlngedCompletedAnalyticsEvent({ origin }));
  });
  // The guard skips the mount. `hasEnded` never returns to false, so a repeated callback logs no
  // second event.
  useEffect(() => {
    if (hasEnded) logEnd();
  }, [hasEnded]);

  if (hasEnded) return <Redirect href={href} />;
  return (
    <Box sizing="fluid" style={{ paddingBottom: insets.bottom }}>
      <Challenge
        threeDSurl={params.threeDSurl}
        origin={params.origin}
        testID="three-d-secure-webview"
        onComplete={() => setHasEnded(true)}
        onAbort={() => setHasEnded(true)}
      />
    </Box>
  );
}

export const ThreeDSecureWebView = () => <ThreeDSecureWebviewComponent params={useTextParams()} />;

/**
 * The same component under a second name, so a change above affects both.
 */
export const OnboardingThreeDSecureWebviewContainer = ThreeDSecureWebView;
