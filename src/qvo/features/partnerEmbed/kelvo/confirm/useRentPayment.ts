/*
 * Pays the rent of one biller account and turns the outcome into a redirect or a message to the
 * host. `startPayment` only arms the hook; an effect waits until neither the bill nor the
 * eligibility is being fetched, then runs `pay` under the payment lock. `pay` checks the bill
 * first, the eligibility second and the amount last, and sends nothing unless all three allow it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHandleManualPaymentWithAccount } from '@qvo/features/makePayment/useHandleManualPaymentWithAccount';
import { router } from '@qvo/navigation/router';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useGetBill, useGetEmbedEligibility } from '@qvo/providers/api/codegen/bills/bills';
import { isPaymentFinished } from '@qvo/providers/api/codegen/payments/isPaymentFinished';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import {
  usePaymentLock,
  WENT_THROUGH,
  type SendPayment,
} from '@qvo/providers/api/hooks/usePaymentLock';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';

import { postPaymentCompleted } from '../../messaging';
import { KelvoScreen } from '../KelvoScreen';

const logger = getLogger('PartnerConfirmSchedulePage');

/**
 * A bill still in processing counts as paid, so that no second payment is sent while the first one
 * settles.
 */
const isPaid = (status: BillStatusBillStatus | undefined) =>
  status === BillStatusBillStatus.PROCESSING || status === BillStatusBillStatus.COMPLETE;

/** Pays the current rent, once, and then tells the host or shows why it could not. */
export function useRentPayment(billerAccountPublicId: string | undefined, isPaymentFlow: boolean) {
  const query = { enabled: isPaymentFlow && Boolean(billerAccountPublicId) };
  const bill = useGetBill({ billerAccountPublicId }, undefined, { query });
  const eligibility = useGetEmbedEligibility({ billerAccountPublicId }, undefined, { query });
  const { billTransactionId, billDueDate, actualBalance, estimatedBalance, autopayStatus } =
    bill.data ?? {};
  const { handleManualPayment } = useHandleManualPaymentWithAccount({
    billerAccountPublicId,
    billTransactionId,
  });
  const leave = useNavigateWhenFocused();
  // It goes on from the press on "Confirm", which has checked them.
  const lock = usePaymentLock({ key: `payment:${billerAccountPublicId}`, terms: [] });

  const replaceWith = (pathname: string, params?: Record<string, string | undefined>) =>
    leave(() => router.replace({ pathname, params }));

  const pay = async (send: SendPayment) => {
    // An actual balance of zero or less gives way to the estimate: 0 with an estimate of 152_000
    // pays 152_000.
    const rentAmount = actualBalance && actualBalance > 0 ? actualBalance : estimatedBalance;
    const failureCode = eligibility.data?.failureCode;
    const isAutopayOn = autopayStatus?.status === AutopayStatusStatus.ENABLED;
    // The bill was paid elsewhere meanwhile, or autopay will pay it. The index explains both.
    if (isPaymentFlow && (isAutopayOn || isPaid(bill.data?.billStatus)))
      return replaceWith(KelvoScreen.INDEX);
    if (failureCode) {
      logger.info('Redirecting to eligibility error due to failure code');
      return replaceWith(KelvoScreen.ELIGIBILITY_ERROR, {
        failureCode,
        ...(billDueDate && { bpDate: billDueDate }),
      });
    }
    try {
      // Thrown inside the `try`, so that missing data or a zero amount ends on the same error page
      // as a failed payment.
      if (!eligibility.data || !rentAmount)
        throw new Error('the bill or its eligibility is unknown');
      logger.info('Attempting manual payment');
      // `throwOnError` makes a failed read reject. Without it the refetch could resolve with the
      // bill loaded earlier, and `isPaid` would judge an old status.
      const response = await send(() => handleManualPayment({ rentAmount }), {
        readBack: async () => isPaid((await bill.refetch({ throwOnError: true })).data?.billStatus),
      });
      // An empty response is a failure too; only a finished payment may reach the message to the
      // host below.
      if (response !== WENT_THROUGH && !(response && isPaymentFinished(response))) {
        throw new Error('the bank asks for a challenge, which this page cannot run');
      }
    } catch (error) {
      logger.error(`Manual payment failed: ${getErrorMessage(error)}`);
      return replaceWith(KelvoScreen.PAYMENT_ERROR);
    }
    logger.info('Manual payment succeeded');
    postPaymentCompleted();
  };

  // The payment starts from an effect, so that it sees the bill that was just refetched.
  const [isArmed, setIsArmed] = useState(false);
  const isReady = isArmed && !bill.isFetching && !eligibility.isFetching;
  // `isReady` turns false and true again with each later refetch, including the one in `readBack`.
  // Without this ref, that would start a second payment.
  const hasStarted = useRef(false);
  // An effect event sees the latest render's bill and eligibility, though the effect depends on
  // `isReady` alone.
  const start = useEffectEvent(() => lock.run((send) => pay(send).then(() => false)));
  useEffect(() => {
    if (!isReady || hasStarted.current) return;
    hasStarted.current = true;
    void start();
  }, [isReady]);

  return {
    refetchBill: () => Promise.all([eligibility.refetch(), bill.refetch()]),
    startPayment: () => setIsArmed(true),
  };
}
