import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { getLineAmount } from '../approved/approvedFigures';

export function useMapOverrideFieldValuesForConfirmSchedule() {
  const { billerAccountPublicId } = useAccount();
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
    { refetchOnMount: 'always', retryOnMount: true },
  );
  const repayment = schedule.payments?.find(
    ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
  );
  return {
    schedule,
    propertyPassthroughFeeAmount:
      getLineAmount(repayment, LineItemLineItemType.PROPERTY_PASSTHROUGH_FEE) ?? 0,
  };
}
