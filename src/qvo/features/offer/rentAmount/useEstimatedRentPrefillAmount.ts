/*
 * Settles on one starting rent amount and reports how the estimate fared. An embed uses the amount
 * due of its resident; elsewhere the bill amount on an existing offer goes before the biller's
 * estimate. Once the needed queries have stopped loading, the result is stored and no longer
 * changes. Separately, an effect logs the outcome of the estimate one time, while the screen is
 * focused.
 */
import { useEffect, useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useGetBillerEstimatedRent } from '@qvo/providers/api/codegen/billers/billers';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import useQueryTimeout from '@qvo/utils/useQueryTimeout';

import { ESTIMATE_TIMEOUT_MS, getPrefillOutcomeEvent } from './prefillOutcome';

/** The first result is kept, so a refetch never remounts the form while the user types. */
export function useEstimatedRentPrefillAmount() {
  const { logEvent } = useAnalytics();
  const { categoryType } = useProduct();
  const { isOnboarding, isStepUp } = useUserOnboardingFlow();
  const { offerId, isOrvaVozezare, isLoading: isAccountLoading } = useAccount();
  const { isEmbed } = useEmbed();
  const embedPrefill = useEmbedGetPrefill();

  const isOfferWanted = !isEmbed && isOnboarding && Boolean(offerId);
  const offer = useGetOffer({ offerId }, { query: { enabled: isOfferWanted } });
  // Also decides whether an outcome is logged: an estimate that was not wanted sends no event.
  const isEstimateWanted =
    !isEmbed &&
    (isOnboarding || isStepUp) &&
    categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
    !isAccountLoading &&
    !isOrvaVozezare;
  const estimate = useGetBillerEstimatedRent(
    { categoryType },
    { query: { enabled: isEstimateWanted } },
  );
  const { hasBeenCancelled } = useQueryTimeout(estimate, { millis: ESTIMATE_TIMEOUT_MS });

  // The estimate is not wanted while the account loads, so the account's own flag has to be part
  // of this. Without it the hook would settle on no amount before the estimate was even requested.
  const isLoading =
    isAccountLoading ||
    embedPrefill.isLoading ||
    offer.isLoading ||
    (isEstimateWanted && estimate.isFetching);

  const getAmount = () => {
    // Returned even when undefined, so an embed does not fall back to the offer or the estimate.
    if (isEmbed) return embedPrefill.data?.resident?.amountDue;
    if (isOfferWanted && offer.data?.estimatedBillAmountCent) {
      return offer.data.estimatedBillAmountCent;
    }
    // A query can keep earlier data after an error or a cancellation, so a positive number alone
    // is not enough.
    const estimated = estimate.data?.estimatedRentAmountCent ?? 0;
    const isUsable = isEstimateWanted && !hasBeenCancelled && !estimate.isError && estimated > 0;
    return isUsable ? estimated : undefined;
  };
  // Wrapped in an object to tell "settled without an amount" from "not settled yet", which is
  // undefined.
  const [found, setFound] = useState<{ amount?: number }>();
  // React allows setting state during render if a condition ends it; `!found` does, and prevents
  // an endless loop.
  if (!found && !isLoading) setFound({ amount: getAmount() });

  const isFocused = useIsFocused();
  const isOutcomeLogged = useRef(false);
  const outcome =
    isEstimateWanted && !isLoading ? getPrefillOutcomeEvent(estimate, hasBeenCancelled) : undefined;
  // An outcome that arrives out of focus waits for focus. The ref prevents a second event after a
  // refetch or a return to the screen.
  useEffect(() => {
    if (!isFocused || !outcome || isOutcomeLogged.current) return;
    isOutcomeLogged.current = true;
    void logEvent(outcome);
  }, [isFocused, outcome, logEvent]);

  return { isLoading: !found, prefilledRentAmount: found?.amount };
}
