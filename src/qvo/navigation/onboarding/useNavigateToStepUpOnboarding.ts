/*
 * Gives the step-up entry points one press handler that decides where the user goes. Without a
 * pending application it opens the previous-biller check; with one it first looks for unconfirmed
 * changes to a landlord application, then resumes at the first unfinished step. The status query
 * is marked stale on every focus, and the handler uses its cached steps before it refetches. Its
 * boolean result is true once it has pushed a screen or called resume, and false after it has
 * opened the error modal.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HomeEvent } from '@qvo/analytics/eventValues';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { toStepUpSteps } from '@qvo/navigation/onboarding/steps';
import { useOnboardingNavigationFunctions } from '@qvo/navigation/onboarding/useOnboardingNavigationFunctions';
import { useStepInitialScreens } from '@qvo/navigation/onboarding/useStepInitialScreens';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import usePendingUpsoldProductConnection from '@qvo/providers/api/hooks/usePendingUpsoldProductConnection';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

const { HomeClickedAnalyticsEvent } = AnalyticsV2.HomeEvents;

const STEP_UP = {
  categoryType: ProductConnectionCategoryType.SPLIT_RENT,
  userOnboardingFlow: UserOnboardingFlow.STEP_UP,
};

const logger = getLogger('useNavigateToStepUpOnboarding');

/** The press handler of every step-up entry point: resumes an application, or starts one. */
export function useNavigateToStepUpOnboarding() {
  const queryClient = useQueryClient();
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { run } = useBusyUntilAway();
  const { data, refetch, queryKey } = useOnboardingStatus(STEP_UP);
  const application = usePendingUpsoldProductConnection(STEP_UP);

  // Outside the step-up routes the map looks at the move-in connection, so it misses a landlord.
  const { billerType, billerAccountPublicId } = application?.billerConnection ?? {};
  const hasLandlord = billerType === BillerConnectionBillerType.P2P;
  // The later spread wins, so a landlord application gets the reminder screen, while spreading
  // false adds nothing. The object is new on each render, which the navigation hook allows for by
  // keeping it in a ref.
  const stepScreenMap = {
    ...useStepInitialScreens(STEP_UP),
    ...(hasLandlord && { SCHEDULE_REPAYMENT: Screens.STEP_UP_APPROVED_REMINDER }),
  };
  const { resume } = useOnboardingNavigationFunctions({ ...STEP_UP, stepScreenMap });

  // The callback is memoised because useFocusEffect runs again when it changes, and void keeps the
  // promise from being returned as a cleanup function.
  useFocusEffect(
    useCallback(() => void queryClient.invalidateQueries({ queryKey }), [queryClient, queryKey]),
  );

  return () =>
    run(async () => {
      void logEvent(HomeClickedAnalyticsEvent({ object_name: HomeEvent.STEP_UP_ONBOARDING_START }));
      if (!application) {
        router.push(Screens.STEP_UP_PREVIOUS_BILLER_CHECK);
        return true;
      }
      if (hasLandlord && billerAccountPublicId) {
        // Whoever answered while the app was closed may have changed what the renter is to accept.
        const changes = await callEndpoint('getUnconfirmedChanges', {
          pathParams: { billerAccountPublicId },
        }).catch(() => 'unknown' as const);
        // A failed request must not pass for an answer without changes, or the user would resume
        // past the review of the property.
        if (changes === 'unknown') {
          openErrorModal();
          return false;
        }
        if (changes?.addressChange || changes?.rentAmountChange) {
          router.push(Screens.STEP_UP_PROPERTY_ACCEPT);
          return true;
        }
      }
      // A failed refetch resolves instead of throwing, so it ends in the check below. An empty
      // list passes that check, and resume then treats the flow as finished.
      const steps = data?.steps ?? (await refetch()).data?.steps;
      if (!steps) {
        logger.warn("Unable to resume step-up. Steps haven't been fetched yet.");
        openErrorModal();
        return false;
      }
      // If SETUP_PAYMENT_METHOD is the only open step, the filtered list has none left and resume
      // leaves for the home screen.
      await resume(toStepUpSteps(steps));
      return true;
    });
}
