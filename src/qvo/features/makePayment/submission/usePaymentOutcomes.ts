/*
 * Turns the end of a payment attempt into an analytics event, an embed event and the parameters of
 * a result page. The handlers share one visit, and most pass their parameters to toResultPage and
 * return what it gives back, so the caller decides when the page opens. Where fees may have been
 * paid, they are refetched before the page is built. Installments differ: their handler only logs
 * and fires the embed event, and the caller shows the result.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MakePaymentEvents } from '@qvo/analytics/eventValues';
import { sumMmfAmounts } from '@qvo/features/fees/useMmfEnforcement';
import type {
  InstallmentChargeResult,
  MmfChargeResult,
  UnpaidMmf,
} from '@qvo/providers/api/codegen/models';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import { waitBriefly } from '@qvo/utils/waitBriefly';

import { MmfPartialSuccessCode } from '../MmfPartialSuccessCode';
import type { PaymentRunner } from '../usePaymentRunner';
import {
  getErrorParams,
  getPartialSuccessParams,
  getSuccessParams,
  type PaymentFeedbackParams,
  type PaymentVisit,
} from './resultParams';

const { MAKE_PAYMENT_ERROR, MAKE_PAYMENT_SUCCESS } = Analytics.Events;

/**
 * An outstanding balance wins over the category of the payment. Otherwise DOWN_PAYMENT is logged
 * as "down_payment", and a visit without a payment as an empty string.
 */
export const getAnalyticsProperties = ({ flags, data, options }: PaymentVisit) => ({
  version: options.version,
  payment_type: flags.isPayingOutstandingBalance
    ? MakePaymentEvents.OUTSTANDING_BALANCE
    : (data.paymentData?.category?.toLowerCase() ?? ''),
});

/** Logs each way a payment can end, and returns how to show it. */
export function usePaymentOutcomes(visit: PaymentVisit, { toResultPage }: PaymentRunner) {
  const { data, searchParams, options } = visit;
  const { logEvent } = useAnalytics();
  const { fireEmbedEventBillPaid } = useEmbedIframeEvents();

  const log = (event: string, properties?: { error_code: string }) =>
    void logEvent(event, { ...properties, ...getAnalyticsProperties(visit) });
  const show = (params: PaymentFeedbackParams) =>
    toResultPage(options.paymentUserFeedbackScreen, params);

  /** Lets the result page see the fees as paid, without letting a stalled refetch hold it back. */
  const refreshFees = () => waitBriefly(data.feesRead.refetch());

  // Only an OrvaError is logged here, because its code is what the event reports. Callers with
  // another kind of error log it themselves if they need to.
  const handlePaymentError = (error: unknown, amount = options.amountDue) => {
    if (error instanceof OrvaError) log(MAKE_PAYMENT_ERROR, { error_code: error.code });
    return show(getErrorParams(visit, error, amount));
  };

  // An empty fee list skips the refetch, so a payment without fees goes straight to its page.
  const handlePaymentSuccess = async (amount: number, fees: UnpaidMmf[] = []) => {
    log(MAKE_PAYMENT_SUCCESS);
    if (fees.length > 0) await refreshFees();
    fireEmbedEventBillPaid();
    return show(getSuccessParams(visit, amount));
  };

  const handleMmfPartialSuccess = (partial: Parameters<typeof getPartialSuccessParams>[1]) =>
    show(getPartialSuccessParams(visit, partial));

  /** P50030: the first fee was collected, but neither the others nor the bill. */
  const handleBillPaymentError = async (error: unknown, fees: UnpaidMmf[], amount: number) => {
    // All three conditions must hold. Without fees, P50030 is handled as an ordinary error for the
    // full amount.
    const isPartial =
      fees.length > 0 && error instanceof OrvaError && error.code === ResponseErrorCode.P50030;
    if (!isPartial) return handlePaymentError(error, amount);
    await refreshFees();
    // Only the first fee counts as paid, so the order of the list must be the order of charging.
    const paidAmount = sumMmfAmounts(fees.slice(0, 1));
    return handleMmfPartialSuccess({ code: MmfPartialSuccessCode.MMF_WITH_BILL, paidAmount });
  };

  const handleMmfChargeResult = async (result: MmfChargeResult, fees: UnpaidMmf[]) => {
    const { isSuccess, errorCode, numSuccessfulMmfCharges: paidCount = 0 } = result;
    // P50028 is partial only with at least one paid fee; a missing count is read as 0 and ends as
    // an error.
    const isPartial = errorCode === ResponseErrorCode.P50028 && paidCount > 0;
    if (!isSuccess && errorCode !== ResponseErrorCode.Y60007 && !isPartial) {
      log(MAKE_PAYMENT_ERROR);
      return handlePaymentError(new Error('No membership fee was charged'));
    }

    log(MAKE_PAYMENT_SUCCESS);
    await refreshFees();
    // Y60007 gets this far without isSuccess and is shown as a success over all the fees. With
    // P50028, three fees and a count of 2, the page gets the sum of the first two, and 1 remaining
    // on a manual payment.
    if (isSuccess || !isPartial) return show(getSuccessParams(visit, sumMmfAmounts(fees)));
    return handleMmfPartialSuccess({
      code: MmfPartialSuccessCode.MMF_ONLY,
      paidAmount: sumMmfAmounts(fees.slice(0, paidCount)),
      remainingCount: searchParams.isMmfManualPay ? fees.length - paidCount : undefined,
    });
  };

  const handleInstallmentPaymentSuccess = ({ failedCharge }: InstallmentChargeResult) => {
    if (failedCharge?.stripeErrorCode)
      log(MAKE_PAYMENT_ERROR, { error_code: failedCharge.stripeErrorCode });
    else log(MAKE_PAYMENT_SUCCESS);
    fireEmbedEventBillPaid();
  };

  return {
    handlePaymentSuccess,
    handlePaymentError,
    handleBillPaymentError,
    handleMmfChargeResult,
    handleInstallmentPaymentSuccess,
  };
}
