/*
 * Finds the installment plan type that goes with the option selected in the offer. The offer holds
 * the key of the option and the schedule holds the payments, so both are read and then matched. If
 * no type is found the result stays undefined, a log entry is written, and the caller decides what
 * to show.
 */
import { useEffect } from 'react';

import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { getLogger } from '@qvo/utils/logger';
import { getSelectedInstallmentPlanType } from '@qvo/utils/payments';

const logger = getLogger('useOfferSelectedInstallmentPlanType');

/** The plan that the customer has chosen, as far as the schedule knows it. */
export function useOfferSelectedInstallmentPlanType() {
  const { offerId, billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  // With a pending offer the schedule is not requested.
  const isPending = productConnection?.offerState === ProductConnectionOfferState.PENDING;

  const offer = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
    { enabled: !isPending },
  );

  const key = offer.data?.selectedInstallmentOption;
  // Both reads are needed for the match; until then the type is undefined, just as when nothing
  // was selected.
  const selectedInstallmentPlanType =
    offer.data && schedule.payments
      ? getSelectedInstallmentPlanType(offer.data, schedule.payments)
      : undefined;

  // Both reads must have stopped loading, or every first render would be reported as an unknown
  // plan.
  const isUnknown =
    !offer.isLoading && !schedule.isLoading && (!key || !selectedInstallmentPlanType);
  // Logging in an effect gives one entry per change of these values instead of one per render.
  useEffect(() => {
    if (!isUnknown) return;
    logger.info(
      `Selected installmentPlanKey is ${key}. Found installmentPlanType ${selectedInstallmentPlanType}. UI may use a default installmentPlanType to proceed.`,
    );
  }, [isUnknown, key, selectedInstallmentPlanType]);

  return {
    selectedInstallmentPlanType,
    isLoading: isAccountLoading || isConnectionLoading || offer.isLoading || schedule.isLoading,
    /** Until they are read, no plan does not mean paying at once. */
    reads: [offer, schedule],
  };
}
