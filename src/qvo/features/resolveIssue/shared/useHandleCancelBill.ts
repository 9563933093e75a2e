/*
 * Sends the cancel request for the account's bill under a payment lock, then refreshes the payment
 * queries and goes home. A run reports the submit, stops if there is no account, and sends the
 * request unless the bill already reads as canceled. It shows no error itself: failures reach the
 * caller through `onError`, and the lock gets `false`.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useCancelBill } from '@qvo/providers/api/codegen/bills/bills';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { isResponseLost, usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import { waitBriefly } from '@qvo/utils/waitBriefly';

/** Cancels this month's bill and returns home. */
export function useHandleCancelBill() {
  const { billerAccountPublicId } = useAccount();
  const { billTransactionId, billStatus, serviceIssueCode } = useBillStatus(false);
  const refresh = useInvalidatePaymentQueries({ billerAccountPublicId, billTransactionId });
  const navigateWhenFocused = useNavigateWhenFocused();
  const { mutateAsync: cancelBill } = useCancelBill();
  // Once the account is known, this is the same key that overwriting the rent uses, so both
  // actions on a bill share one lock key.
  const { isBusy, run } = usePaymentLock({ key: `payment:${billerAccountPublicId}`, terms: [] });

  // Needs both fields: a bill that is not covered but has another issue code still gets the cancel
  // request.
  const isCanceled =
    billStatus === BillStatusBillStatus.NOT_COVERED &&
    serviceIssueCode === BillStatusServiceIssueCode.NO_ISSUE;

  const handleCancelBill = ({ onSubmit, onError }: { onSubmit: () => void; onError: () => void }) =>
    run(async (send) => {
      onSubmit();
      if (!billerAccountPublicId) {
        onError();
        return false;
      }
      const pathParams = { billerAccountPublicId };
      // Lets `send` look up whether the cancellation took effect. It goes by the status of a
      // freshly fetched bill, not by the one held by the hook.
      const readBack = async () => {
        const bill = await callEndpoint('getBill', { pathParams });
        return bill.billStatus === BillStatusBillStatus.NOT_COVERED;
      };

      try {
        // An already canceled bill skips the request but still gets the refresh and the way home,
        // so it counts as a success.
        if (!isCanceled) await send(() => cancelBill({ pathParams }), { readBack });
      } catch (error) {
        // The bill may be canceled after all, and home must not keep offering it.
        if (isResponseLost(error)) void refresh();
        onError();
        return false;
      }
      await waitBriefly(refresh());
      navigateWhenFocused(() => router.dismissTo(Screens.HOME));
      return true;
    });

  return { handleCancelBill, isLoading: isBusy };
}
