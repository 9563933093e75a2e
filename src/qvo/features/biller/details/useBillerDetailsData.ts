/*
 * Joins three reads, the bill's status, its payment activity and its offer, into one flat object
 * for the details page. All three are asked for the same billerAccountPublicId, and the page
 * counts as loading while at least one of them is. The bill's issue code is turned into booleans
 * here, so BillerHeader needs no knowledge of codes.
 */
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { useBillOffer } from '../shared/useBillOffer';

export type BillerDetailsData = ReturnType<typeof useBillerDetailsData>;

/** Everything that the details page shows about one bill. */
export function useBillerDetailsData({
  billerAccountPublicId,
}: {
  billerAccountPublicId?: string;
}) {
  const status = useMultiBillStatus(billerAccountPublicId);
  const currentBill = status.bill;
  const activity = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true, product: ProductConnectionProductType.MULTI_BILL },
  );
  // The rest object keeps the offer's isLoading and unread, which are merged with those of the
  // other two reads below.
  const { paymentPlan, isSuspended, ...offer } = useBillOffer(billerAccountPublicId);

  // A bill carries one issue code, so unableToLogin and isBpFailed can't both be true.
  const issue = currentBill?.serviceIssueCode;
  // The fallbacks give a balance of 0 and an empty list of payments until the reads deliver. A
  // currentBalance of 0 can therefore also mean that the bill has no actualBalance.
  return {
    isLoading: [status, activity, offer].some((source) => source.isLoading),
    unread: [...getUnread(status, activity), ...offer.unread],
    currentBill,
    currentBalance: currentBill?.actualBalance ?? 0,
    isAutopayEnabled: currentBill?.autopayStatus?.status === AutopayStatusStatus.ENABLED,
    paymentPlan,
    isSuspended,
    unableToLogin: issue === MultiBillStatusServiceIssueCode.UNABLE_TO_LOGIN,
    isBpFailed: issue === MultiBillStatusServiceIssueCode.BILL_PAYMENT_ISSUE,
    payments: paymentsOfBill(activity.payments ?? [], billerAccountPublicId),
  };
}
