import { AnalyticsV2 } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getMonthNameFromDate } from '@qvo/utils/dates';

import { ReadyToGoPage } from './ReadyToGoPage';

const { ScreenOnboardingReadyToGoAnalyticsEvent } = AnalyticsV2.OnboardingEvents;

export function OnboardingReadyToGoContainer() {
  const { logEvent } = useAnalytics();
  const path = usePathname();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  const { billerAccountPublicId } = useAccount();
  const { downPayment, isLoading } = usePaymentStatus({ billerAccountPublicId });
  const { isPif, isReady } = useIsPifUser();

  useEffect(() => {
    if (isReady) void logEvent(ScreenOnboardingReadyToGoAnalyticsEvent({ path, is_pif: isPif }));
  }, [isReady, isPif, path, logEvent]);

  if (isLoading) return <FullScreenLoadingSpinner testID="ready-to-go-loading-spinner" />;
  return (
    <ReadyToGoPage
      startingMonth={getMonthNameFromDate(downPayment?.billPayMonth?.slice(0, 10))}
      howDidYouHearScreen={ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US}
      isPif={isPif}
    />
  );
}
