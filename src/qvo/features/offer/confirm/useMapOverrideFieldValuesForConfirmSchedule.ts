/*
 * Reads the offer schedule of the account and takes the passthrough fee from its first repayment.
 * The whole read is returned next to the fee, so that the caller can also follow its state.
 */
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';

import { getLineAmount } from '../approved/approvedFigures';

export function useMapOverrideFieldValuesForConfirmSchedule() {
  const { billerAccountPublicId } = useAccount();
  // Fetches again on each mount even if a cached schedule exists, and also after an earlier
  // failure.
  const schedule = useOfferSchedule(
    { billerAccountPublicId },
    {},
    { refetchOnMount: 'always', retryOnMount: true },
  );
  // Without a schedule, a repayment or such a fee, the amount below becomes 0.
  const repayment = schedule.payments?.find(
    ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
  );
  return {
    schedule,
    propertyPassthroughFeeAmount:
      getLineAmount(repayment, LineItemLineItemType.PROPERTY_PASSTHROUGH_FEE) ?? 0,
  };
}
