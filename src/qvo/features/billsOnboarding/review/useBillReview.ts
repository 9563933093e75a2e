import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { getUnread } from '@qvo/providers/api/reads';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { useBillInProgress } from '../shared/useBillInProgress';
import { useBillAutopayChoice } from '../useBillAutopayChoice';
import { useBillAgreements } from './useBillAgreements';

/** Everything that the review page shows about one bill and its offer. */
export function useBillReview() {
  const { isInBillsOaOnboarding: isOa, ...bills } = useBillsOnboarding();
  const { billerAccountPublicId, offerId, billerName, bill, ...status } = useBillInProgress();
  const { defaultCard, ...methods } = usePaymentMethods();
  const autopay = useBillAutopayChoice(billerAccountPublicId);
  const preview = useBillAgreements();
  const fees = usePaymentFees(offerId);
  const readNow = useReadNow();
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL, generalizedSchedule: true },
    { refetchOnMount: 'always' },
  );

  /** Rereads what failed to load. Resolves to whether all of it is there now. */
  const retry = async () => {
    const results = await Promise.all([
      status.hasFailed ? status.refetch() : undefined,
      preview.isError ? preview.retry() : undefined,
      schedule.error ? schedule.refetch() : undefined,
    ]);
    return results.every((result) => !result?.isError) && Boolean(await readNow(...fees.unread));
  };

  return {
    isOa,
    billerAccountPublicId,
    offerId,
    billerName,
    bill,
    defaultCard,
    isAutopayOn: autopay.isAutopayOn,
    agreements: preview.agreements,
    payments: paymentsOfBill(schedule.nonMembershipPayments, billerAccountPublicId),
    downPayment: schedule.downPayment,
    isPageLoading: bills.isLoading || status.isLoading || methods.isLoading,
    /** Until this is false, the user has not seen everything that they would accept. */
    areTermsLoading:
      status.isLoading ||
      status.isRefetching ||
      schedule.isFetching ||
      preview.isLoading ||
      fees.isLoading ||
      (Boolean(billerAccountPublicId) && autopay.isLoading),
    haveTermsFailed:
      status.hasFailed || preview.isError || Boolean(schedule.error) || fees.unread.length > 0,
    unread: [...getUnread(schedule), ...status.unread, ...methods.unread, ...fees.unread],
    retry,
  };
}

export type BillReview = ReturnType<typeof useBillReview>;
