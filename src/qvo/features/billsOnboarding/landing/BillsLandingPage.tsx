/*
 * Decides what a visitor to the bills landing sees: a redirect, a spinner or one of two splash
 * screens. The link's state, a feature flag and the experiment variant feed that choice. Both the
 * button and the skipping variant run startBills to its end before moving on to the phone screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import {
  AmplitudeFeatureFlag,
  CcDarvelSplashScreenAprilExperiment,
  useExperimentation,
} from '@qvo/experimentation';
import { CcDarvelSplashScreenAprilVariantValue as Splash } from '@qvo/experimentation/definitions/CcDarvelSplashScreenAprilExperiment';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';

import { BillsLandingAlternate } from './BillsLandingAlternate';
import { BillsLandingSplash } from './BillsLandingSplash';
import { useLandingLink } from './useLandingLink';

const { CcOaLaunchSplashClickedAnalyticsEvent, CcOaScreenLaunchSplashViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterOaBillsEvents;

/** Only one biller's visitors take part in the experiment. The first assignment holds. */
function useSplashVariant(billerName: string | undefined) {
  const { getExperimentAssignedVariant } = useExperimentation();
  const [variant, setVariant] = useState<string>();
  // Setting state during render is fine here because the variant check stops it from repeating. It
  // also puts the variant in place before the effects run, so the view is logged with it.
  if (!variant && billerName?.toLowerCase() === 'darvel') {
    const assigned = getExperimentAssignedVariant(CcDarvelSplashScreenAprilExperiment);
    if (assigned) setVariant(assigned);
  }
  return variant;
}

const DEAD_END = {
  pathname: Screens.ONBOARDING_BILLS_UNABLE_TO_CONTINUE,
  params: { variant: BillsOnboardingVariant.OA },
};

/** Where a biller's link, or the direct one, starts the bills sign-up. */
export function BillsLandingPage() {
  const { logEvent } = useAnalytics();
  const { isDirect, isLoading, isBroken, billerId, billerName, startBills } = useLandingLink();
  // The flag closes only the direct link; a biller's link goes on working without it.
  const isSwitchedOff = !useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.CcSingleBillOaDda,
  );
  const splashVariant = useSplashVariant(billerName);
  const skipsSplash = splashVariant === Splash.SkipSplashScreen;

  const isViewed = (isDirect || Boolean(billerName)) && !skipsSplash;
  const logView = useEffectEvent(() => {
    void logEvent(
      CcOaScreenLaunchSplashViewedAnalyticsEvent({
        kill_switch_active: isSwitchedOff,
        referring_biller_name: billerName,
        splash_variant: splashVariant,
      }),
    );
  });
  // Logs again if one of the listed values changes while the splash counts as viewed. logView is
  // an effect event, so it reads current values without being a dependency.
  useEffect(() => {
    if (isViewed) logView();
  }, [isViewed, isSwitchedOff, billerName, splashVariant]);

  const [hasSkipped, setHasSkipped] = useState(false);
  const start = useEffectEvent(startBills);
  useEffect(() => {
    // The redirect waits for startBills; until then, skipsSplash keeps the spinner up.
    if (skipsSplash) void start().then(() => setHasSkipped(true));
  }, [skipsSplash]);

  const getStarted = async () => {
    void logEvent(
      CcOaLaunchSplashClickedAnalyticsEvent({
        object_name: 'split_my_bill',
        splash_variant: splashVariant,
      }),
    );
    await startBills();
    // For a customer who is signed in, this leads on to the sign-up.
    router.navigate(Screens.AUTH_PHONE);
  };

  // Tested first, so that once the start is done, no later branch can hold the visitor back.
  if (hasSkipped) return <Redirect href={Screens.AUTH_PHONE} />;
  if (isBroken || (isDirect && isSwitchedOff)) return <Redirect href={DEAD_END} />;
  if (isLoading || skipsSplash) {
    return <FullScreenLoadingSpinner testID="bills-landing-page" />;
  }
  // Any other variant, or none, falls through to the standard splash.
  if (splashVariant === Splash.AlternateSplashScreen) {
    return <BillsLandingAlternate onGetStarted={() => void getStarted()} />;
  }
  return (
    <BillsLandingSplash
      isDirect={isDirect}
      billerId={billerId}
      billerName={billerName}
      onGetStarted={() => void getStarted()}
    />
  );
}
