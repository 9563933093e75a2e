/*
 * Connects the pay-in-full credit check form to the account, the evaluation and two overlays. A
 * spinner stands in for the form until the account has been fetched; after that, a submitted form
 * goes to `usePayInFullCreditCheck`, which gets the offer id from this account and reports a
 * failed request through `explainFailure`. The explanation modal and the failure sheet are
 * rendered beside the form, so they stay mounted whichever of the two is shown.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { Stack } from 'expo-router';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';

import { useFailureSheet } from '../shared/useFailureSheet';
import { WhyWeCollectPersonalInformationModal } from '../shared/WhyWeCollectPersonalInformationModal';
import { SoftCreditCheckPifPage } from './SoftCreditCheckPifPage';
import { usePayInFullCreditCheck } from './usePayInFullCreditCheck';

const {
  SoftCreditCheckWhyCollectDismissedAnalyticsEvent,
  SoftCreditCheckWhyCollectViewedAnalyticsEvent,
} = AnalyticsV2.PayInFullOnboardingEvents;

/** The credit check for users who chose to pay in full. */
export function OnboardingSoftCreditCheckPifContainer({ deniedScreen }: { deniedScreen: string }) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  // In TanStack Query, 'always' refetches on mount even when the cached data is still fresh, so
  // the ids don't rest on an old cache entry alone.
  const account = useAccount({ refetchOnMount: 'always' });
  const { isFetched, billerAccountPublicId, offerId } = account;
  const { modalRef, openModal, closeModal } = useModalRef();
  const { explainFailure, failureSheet } = useFailureSheet();
  // `isFetched` says nothing about the ids, so the form can appear without them. `submit` then
  // sends no evaluation but calls `refetchAccount`.
  const { isBusy, isWaiting, submit } = usePayInFullCreditCheck({
    // An offer can't be evaluated without a biller account.
    offerId: billerAccountPublicId && offerId,
    refetchAccount: account.refetch,
    deniedScreen,
    explainFailure,
  });
  useLoggedScreenView(Analytics.Screens.ONBOARDING_PIF_SOFT_CREDIT_CHECK);

  const explainLaw = () => {
    void logEvent(Analytics.Events.SOFT_CREDIT_CHECK_WHY_COLLECT_CLICKED, { flow });
    void logEvent(SoftCreditCheckWhyCollectViewedAnalyticsEvent());
    openModal();
  };
  // Passed to the modal in place of the bare `closeModal`, so that a close through it is logged as
  // well.
  const closeLaw = () => {
    void logEvent(SoftCreditCheckWhyCollectDismissedAnalyticsEvent());
    closeModal();
  };
  return (
    <>
      <Stack.Screen options={{ headerLeft: renderDefaultBackHeader }} />
      {isFetched ? (
        <SoftCreditCheckPifPage
          onSubmit={submit}
          onPressFederalLawLink={explainLaw}
          isBusy={isBusy}
          showFullScreenLoadingModal={isWaiting}
        />
      ) : (
        <FullScreenLoadingSpinner testID="soft-credit-check-pif-loading-spinner" />
      )}
      <WhyWeCollectPersonalInformationModal ref={modalRef} closeModal={closeLaw} />
      {failureSheet}
    </>
  );
}
