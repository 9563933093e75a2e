/*
 * Waits for the account and the reported costs, then replaces itself with the breakdown or with
 * manual entry. Two effects drive it: one logs that the costs were asked for, the other logs the
 * outcome and leaves. Until then it renders a waiting screen, whose look depends on the move-in v2
 * flag.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { HangTightScreen } from '@qvo/features/credit/HangTightScreen';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { hasFailed } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { useReportedCosts } from '@qvo/features/fees/useReportedCosts';

const {
  FetchCostBreakdownAnalyticsEvent: asked,
  FetchCostBreakdownSuccAnalyticsEvent: found,
  FetchCostBreakdownErrorAnalyticsEvent: missing,
} = AnalyticsV2.OnboardingMoveInEvents;

/** Fetches the costs from the property, then redirects to the breakdown or to manual entry. */
export function OnboardingPaymentCheckPage() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  const { isFetched, isFetching: isAccountFetching } = useAccount();
  const costs = useReportedCosts();

  // Stays true once the costs have been loading, so a later reload doesn't log the question again.
  const isAsking = useIsReadyOnce(costs.isLoading);
  // An effect event sees the latest logEvent without becoming a dependency that would rerun the
  // effect.
  const reportQuestion = useEffectEvent(() => void logEvent(asked()));
  useEffect(() => {
    if (isAsking) reportQuestion();
  }, [isAsking]);

  // An account from the cache may be outdated, so a refetch under way must end before the
  // decision.
  const isAnswered = isFetched && !isAccountFetching && costs.isSettled;
  const leave = useEffectEvent(() => {
    // A total of 0 means that no costs are known, so the user enters them by hand.
    const hasCosts = costs.totalCents !== 0;
    void logEvent(hasCosts ? found() : missing());
    // Replaces this screen so that going back doesn't land here and redirect once more.
    router.replace(
      hasCosts ? screens.ONBOARDING_PAYMENT_BREAKDOWN : screens.ONBOARDING_PAYMENT_MANUAL_ENTRY,
    );
  });
  useEffect(() => {
    if (isAnswered) leave();
  }, [isAnswered]);

  if (hasFailed(costs.reads)) return <PageNotLoaded reads={costs.reads} />;
  return isMoveInV2 ? (
    <FullScreenLoadingSpinner />
  ) : (
    <HangTightScreen translationNamespace="onboardingHangTightPaymentCheck" />
  );
}
