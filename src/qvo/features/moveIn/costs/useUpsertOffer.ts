/*
 * Sends the bill amount to the server as an offer and brings the cached data up to date before the
 * user moves on. An existing offer is updated; otherwise a new one is created, with the endpoint
 * chosen by the move-in v2 flag. After a successful send, the account, offer and costs are
 * renewed, and then either the denial screen opens or onSuccess runs. A failed send goes to
 * onError and renews nothing.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { getGetBillBreakdownQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import {
  useGetOffer,
  useInitiateEvaluateOffer,
  useInitiateOffer,
  useUpdateOffer,
} from '@qvo/providers/api/codegen/offers/offers';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { getLogger } from '@qvo/utils/logger';

export type OfferAction = 'update' | 'initiate-evaluate' | 'initiate';

interface Options {
  onError: (error: unknown) => void;
  onSuccess: () => Promise<void> | void;
}

const logger = getLogger('useUpsertOffer');

/** Creates an offer for the amount, or updates the existing one. */
export function useUpsertOffer({ onError, onSuccess }: Options) {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { ONBOARDING_DENIED } = useOnboardingScreens();
  const account = useAccount();
  const { offerId } = account;
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  const categoryType = productConnection?.categoryType;

  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const update = useUpdateOffer();
  const initiate = useInitiateOffer();
  const initiateAndEvaluate = useInitiateEvaluateOffer();
  // Disabled, so this hook doesn't load the offer by itself; renewState does so through refetch.
  const { refetch: refetchOffer } = useGetOffer({ offerId }, { query: { enabled: false } });

  // Feeds the label that callers log. A move-in connection without an offer gives 'initiate' with
  // v2 and 'initiate-evaluate' without it.
  const isEvaluatedAtOnce = categoryType === ProductConnectionCategoryType.MOVE_IN && !isMoveInV2;
  const offerAction: OfferAction = offerId
    ? 'update'
    : isEvaluatedAtOnce
      ? 'initiate-evaluate'
      : 'initiate';

  const send = (estimatedBillAmountCent: number) => {
    if (offerId) {
      return update.mutateAsync({ pathParams: { offerId }, data: { estimatedBillAmountCent } });
    }
    const { mutateAsync } = isMoveInV2 ? initiate : initiateAndEvaluate;
    return mutateAsync({ data: { estimatedBillAmountCent, categoryType } });
  };

  // Runs once the amount is saved, so a failed refetch of the account or offer is logged and
  // doesn't stop the flow.
  const renewState = async () => {
    const biller = { billerAccountPublicId: account.billerAccountPublicId };
    // The costs and the schedule depend on the offer's amount.
    const costs = invalidateQueryPrefixes([
      getGetBillBreakdownQueryKey(biller),
      getPaymentStatusQueryKey(biller),
    ]);
    // The invalidation above has already started and is awaited at the end, so it overlaps with
    // the refetches instead of delaying them.
    const renewedAccount = await account.refetch();
    if (renewedAccount.error) {
      logger.error('Unable to refetch account to re-hydrate offer state.');
    }
    // This is the id from before the send, so an updated offer is refetched and a newly created
    // one is not.
    if (offerId && (await refetchOffer()).error) {
      logger.error('Unable to refetch offer to re-hydrate offer state.');
    }
    await costs;
  };

  /** Resolves to true if it navigated away. */
  const upsert = async ({ estimatedBillAmountCent }: { estimatedBillAmountCent: number }) => {
    let offer;
    try {
      offer = await send(estimatedBillAmountCent);
    } catch (error) {
      logger.error(offerId ? 'Error updating offer' : 'Error creating offer', undefined, error);
      onError(error);
      // Tells the caller that the user is still on the screen and may try again.
      return false;
    }
    // Must come before the navigation, so the next screen doesn't start from the old amount or
    // offer state.
    await renewState();
    // A denial arrives as a successful response, so the catch above doesn't see it. An empty
    // response counts as not denied.
    if (offer?.offerState === RiskOfferOfferState.DENIED) router.replace(ONBOARDING_DENIED);
    else await onSuccess();
    // True after a denial as well, since that also leaves the screen.
    return true;
  };

  return {
    upsert,
    offerAction,
    isLoading: account.isLoading || isConnectionLoading,
  };
}
