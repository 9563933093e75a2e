/*
 * Refunds one first payment under a payment lock and reports the outcome through callbacks. Before
 * sending, it reads the payment: one already refunded skips the request and counts as success. The
 * same read serves as readBack for the send, and afterwards the payment queries are invalidated.
 * Errors end in the common error modal, so callers only handle success.
 */
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useCancelPayment as useCancelPaymentRequest } from '@qvo/providers/api/codegen/payments/payments';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { isResponseLost, usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { isRefunded } from '@qvo/utils/payments/isRefunded';

interface RefundedPayment {
  billTransactionId: string;
  intentId: string;
  /** The month on home by default. */
  overrideBpMonth?: string;
  /** Set for a household bill. */
  billerAccountPublicId?: string;
}

/** Refunds a first payment, once. */
export function useCancelPayment({
  billTransactionId,
  intentId,
  overrideBpMonth,
  billerAccountPublicId: billId,
}: RefundedPayment) {
  const { openErrorModal } = useCommonModal();
  const account = useAccount();
  const { currentBpDate } = useBillStatus();
  const { mutateAsync } = useCancelPaymentRequest();
  // A household bill's id takes precedence over the account's own, and the read, the refresh and
  // the lock key all follow from this choice.
  const pathParams = { billerAccountPublicId: billId ?? account.billerAccountPublicId };
  const refresh = useInvalidatePaymentQueries({ ...pathParams, billTransactionId });

  // Household bills are read by product alone, while split rent also needs a month: the override
  // if given, else the current one.
  const readPayment = async () => {
    const rows = await callEndpoint('paymentStatus', {
      pathParams,
      params: billId
        ? { product: ProductConnectionProductType.MULTI_BILL }
        : {
            product: ProductConnectionCategoryType.SPLIT_RENT,
            overrideBpMonth: overrideBpMonth ?? currentBpDate,
          },
    });
    // Matching on intentId isn't enough by itself; the row must also be a first payment. No match
    // gives undefined, which isn't the same as refunded.
    return rows.find((row) => row.intentId === intentId && getIsFirstPayment(row.category));
  };
  // A payment that can't be found counts as not refunded, so a missing row never passes for
  // success.
  const readBack = async () => {
    const payment = await readPayment();
    return payment !== undefined && isRefunded(payment);
  };
  // The key names the bill and not the transaction, so two payments of one bill share a lock.
  const lock = usePaymentLock({
    key: `payment:${pathParams.billerAccountPublicId}`,
    terms: [],
  });
  // Swallows the hardware back button while the lock holds the screen.
  useHardwareBack(() => {}, lock.holdsScreen);

  const cancelPayment = ({
    onSubmit,
    onSuccess,
  }: {
    onSubmit: () => void;
    /** Gets what the payment was made with, which may no longer be the card on file. */
    onSuccess: (paidWith: PaymentStatusFull['paymentMethod']) => void;
  }) =>
    lock.run(async (send) => {
      onSubmit();
      // A failed read mustn't block the refund. The payment is then undefined, the request is sent
      // anyway, and onSuccess gets no payment method, so the caller needs its own fallback.
      const payment = await readPayment().catch(() => undefined);
      try {
        // The page shows only its route params, so it can be opened again after the refund.
        if (!payment || !isRefunded(payment)) {
          await send(() => mutateAsync({ params: { billTransactionId, intentId } }), { readBack });
        }
      } catch (error) {
        // The payment may be refunded after all, and home must not keep calling it made.
        if (isResponseLost(error)) void refresh();
        openErrorModal();
        return false;
      }
      // Not awaited, so the caller's success step isn't held up by the refetch.
      void refresh();
      onSuccess(payment?.paymentMethod);
      return false;
    });

  return { cancelPayment, isCanceling: lock.isBusy };
}
