/*
 * Combines the query and the two mutations for one credit offer in a single hook, and works out
 * from an offer's state which payment plan applies. The state checks and getPaymentPlan are plain
 * functions that take the offer as an argument, so they hold no state and work on whichever offer
 * a caller has at hand. The hook returns them beside the request state, so a screen needs only
 * this one import.
 */
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import {
  useAcceptOffer,
  useGetOffer,
  useInitiateEvaluateOffer,
} from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';

import { PAYMENT_PLAN } from './PAYMENT_PLAN';

type Offer = RiskOffer | null | undefined;

const isOfferApproved = (offer: Offer) => offer?.offerState === RiskOfferOfferState.APPROVED;
const isOfferActive = (offer: Offer) => offer?.offerState === RiskOfferOfferState.ACTIVE;
const isOfferDenied = (offer: Offer) => offer?.offerState === RiskOfferOfferState.DENIED;

/** A pending or denied offer has no plan. One that draws no credit is paid in full. */
export function getPaymentPlan(offer: Offer): PAYMENT_PLAN | undefined {
  // A missing offer fails both checks too, so null and undefined end here.
  if (!isOfferApproved(offer) && !isOfferActive(offer)) return undefined;
  // Only an exact 0 is paid in full: an amount of 250, or an absent one, gives SPLIT_PAY.
  return offer?.creditUtilizationAmount === 0 ? PAYMENT_PLAN.PAY_IN_FULL : PAYMENT_PLAN.SPLIT_PAY;
}

/** Loads, evaluates and accepts the credit offer of a bill. Callers refresh what they change. */
export function useMultiBillOffer({ offerId }: { offerId?: string } = {}) {
  const evaluation = useInitiateEvaluateOffer();
  const acceptance = useAcceptOffer();
  // The query does not start by itself while offerId is missing, so the hook can be mounted before
  // the id is known.
  const offerQuery = useGetOffer(
    { offerId: offerId ?? '' },
    { query: { enabled: Boolean(offerId) } },
  );

  return {
    offer: offerQuery.data ?? undefined,
    offerQuery,
    refetchOffer: offerQuery.refetch,
    isOfferLoading: offerQuery.isLoading,
    isOfferFetching: offerQuery.isFetching,
    initiateEvaluateOffer: evaluation.mutateAsync,
    initiateEvaluateOfferData: evaluation.data,
    isInitiateEvaluateOfferPending: evaluation.isPending,
    initiateEvaluateOfferResult: evaluation,
    acceptOffer: acceptance.mutateAsync,
    isAcceptOfferPending: acceptance.isPending,
    acceptOfferResult: acceptance,
    isOfferApproved,
    isOfferDenied,
    getPaymentPlan,
    isOfferActive,
  };
}
