/*
 * Sends the SSN for verification and turns the answer into navigation or an explanation. A
 * response with an offer id refreshes the cached offer and account first; then a denial leaves at
 * once, and an approval leaves after the payments have loaded. Each outcome resolves to a boolean
 * that tells the busy state whether the screen is being left.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { router } from '@qvo/navigation/router';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getLogger } from '@qvo/utils/logger';

import { getExplanation, verifySsn } from '../identityRequests';

export interface ConfirmIdentityScreens {
  acceptedScreen: string;
  deniedScreen: string;
}

interface Options extends ConfirmIdentityScreens {
  explainFailure: (message?: string) => void;
}

const { CfuVerifyIdentityContinueClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingOaCfuExperimentEvents;

const logger = getLogger('OnboardingCFUConfirmIdentityPage');

/** Verifies the SSN against the approved offer and navigates by the result. */
export function useConfirmIdentity({ acceptedScreen, deniedScreen, explainFailure }: Options) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const { variant } = useOnboardingOrvaVozezareCFUExperiment();
  const { offerId, billerAccountPublicId } = useAccount();
  // Disabled, so mounting the hook requests nothing; the payments are fetched by the explicit
  // refetch after an approval.
  const paymentStatus = usePaymentStatus({ billerAccountPublicId }, {}, { enabled: false });
  const { isBusy, run } = useBusyUntilAway();

  /** Resolves to true if it navigated away. */
  const handleResponse = async ({ offerId: checkedId, offerState }: RiskOffer) => {
    // The next screen reads the offer and the account, and would otherwise decide on what was
    // cached before the check.
    await Promise.all([
      queryClient.invalidateQueries({ queryKey: getGetOfferQueryKey({ offerId: checkedId }) }),
      queryClient.invalidateQueries({ queryKey: getGetAccountQueryKey() }),
    ]);
    logger.info(`Verified the identity for offer ${checkedId}: ${offerState}`);

    // Replacing takes the SSN form out of the history, so going back does not return to it.
    if (offerState === RiskOfferOfferState.DENIED) {
      router.replace(deniedScreen);
      return true;
    }
    // Any state besides the two final ones, such as PENDING, keeps the user here with the generic
    // modal.
    if (offerState !== RiskOfferOfferState.APPROVED) {
      logger.error('Verify SSN returned an Offer in an unexpected state', {
        offerId: checkedId,
        offerState,
      });
      openErrorModal();
      return false;
    }
    // By default refetch reports a failure in its result instead of throwing, so the error has to
    // be looked at before moving on.
    const { error } = await paymentStatus.refetch();
    if (error) {
      logger.error('refetchPaymentStatus', undefined, error);
      openErrorModal();
      return false;
    }
    router.replace(acceptedScreen);
    return true;
  };

  const submit = async (ssn: string) => {
    void logEvent(CfuVerifyIdentityContinueClickedAnalyticsEvent({ variant }));
    let response: RiskOffer | null;
    try {
      response = await verifySsn(offerId ?? '', ssn);
    } catch (error) {
      explainFailure(getExplanation(error));
      return false;
    }
    // An empty response has no offer to act on, so it is explained like a failure, without a
    // message of its own.
    if (response?.offerId) return handleResponse(response);
    explainFailure();
    return false;
  };

  return { isBusy, submit: (ssn: string) => run(() => submit(ssn)) };
}
