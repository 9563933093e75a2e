import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useRef, useState } from 'react';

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
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { BillsLandingAlternate } from './BillsLandingAlternate';
import { BillsLandingSplash } from './BillsLandingSplash';
import { useLandingLink } from './useLandingLink';

const { CcOaLaunchSplashClickedAnalyticsEvent, CcOaScreenLaunchSplashViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterOaBillsEvents;

/** Only one biller's visitors take part in the experiment. The first assignment holds. */
function useSplashVariant(billerName: string | undefined) {
  const { getExperimentAssignedVariant } = useExperimentation();
  const [variant, setVariant] = useState<string>();
  if (!variant && billerName?.toLowerCase() === 'darvel') {
    const assigned = getExperimentAssignedVariant(CcDarvelSplashScreenAprilExperiment);
    if (assigned) setVariant(assigned);
  }
  return variant;
}

/** Where a biller's link, or the direct one, starts the bills sign-up. */
export function BillsLandingPage() {
  const { logEvent } = useAnalytics();
  const isFocused = useIsFocused();
  const { isDirect, isLoading, isBroken, billerId, billerName } = useLandingLink();
  const isSwitchedOff = !useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.CcSingleBillOaDda,
  );
  const splashVariant = useSplashVariant(billerName);
  const skipsSplash = splashVariant === Splash.SkipSplashScreen;

  const isViewed = (isDirect || Boolean(billerName)) && !skipsSplash;
  useEffect(() => {
    if (!isViewed) return;
    void logEvent(
      CcOaScreenLaunchSplashViewedAnalyticsEvent({
        kill_switch_active: isSwitchedOff,
        referring_biller_name: billerName,
        splash_variant: splashVariant,
      }),
    );
  }, [isViewed, isSwitchedOff, billerName, splashVariant, logEvent]);

  const isDeadEnd = isBroken || (isDirect && isSwitchedOff);
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isDeadEnd || !isFocused || hasLeft.current) return;
    hasLeft.current = true;
    router.push(Screens.ONBOARDING_BILLS_UNABLE_TO_CONTINUE);
  }, [isDeadEnd, isFocused]);

  const getStarted = () => {
    void logEvent(
      CcOaLaunchSplashClickedAnalyticsEvent({
        object_name: 'split_my_bill',
        splash_variant: splashVariant,
      }),
    );
    router.navigate(Screens.AUTH_PHONE);
  };

  if (isLoading || isBroken) return <FullScreenLoadingSpinner testID="bills-landing-page" />;
  if (skipsSplash) return <Redirect href={Screens.AUTH_PHONE} />;
  if (splashVariant === Splash.AlternateSplashScreen) {
    return <BillsLandingAlternate onGetStarted={getStarted} />;
  }
  return (
    <BillsLandingSplash
      isDirect={isDirect}
      billerId={billerId}
      billerName={billerName}
      onGetStarted={getStarted}
    />
  );
}
