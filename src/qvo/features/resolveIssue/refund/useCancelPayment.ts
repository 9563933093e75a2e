import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import {
  getGetBillQueryKey,
  getGetVirtualCardDetailsV3QueryKey,
} from '@qvo/providers/api/codegen/bills/bills';
import {
  getPaymentStatusQueryKey,
  useCancelPayment as useCancelPaymentRequest,
} from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import { isRefunded } from '@qvo/utils/payments/isRefunded';

interface RefundedPayment {
  billTransactionId: string;
  intentId: string;
  /** Set for a household bill. */
  billerAccountPublicId?: string;
}

/** Refunds a first payment, once. */
export function useCancelPayment({
  billTransactionId,
  intentId,
  billerAccountPublicId: billId,
}: RefundedPayment) {
  const { openErrorModal } = useCommonModal();
  const account = useAccount();
  const { currentBpDate } = useBillStatus();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync } = useCancelPaymentRequest();
  const pathParams = { billerAccountPublicId: billId ?? account.billerAccountPublicId };

  const readBack = async () => {
    const rows = await callEndpoint('paymentStatus', {
      pathParams,
      params: billId
        ? { product: ProductConnectionProductType.MULTI_BILL }
        : { product: ProductConnectionCategoryType.SPLIT_RENT, overrideBpMonth: currentBpDate },
    });
    return rows.some((row) => row.intentId === intentId && isRefunded(row));
  };
  const lock = usePaymentLock({ key: `payment:${pathParams.billerAccountPublicId}` });
  useHardwareBack(() => {}, lock.holdsScreen);

  const cancelPayment = ({
    onSubmit,
    onSuccess,
  }: {
    onSubmit: () => void;
    onSuccess: () => void;
  }) =>
    lock.run(async (send) => {
      onSubmit();
      try {
        // The page shows only its route params, so it can be opened again after the refund.
        const isDone = await readBack().catch(() => false);
        if (!isDone) {
          await send(() => mutateAsync({ params: { billTransactionId, intentId } }), { readBack });
        }
      } catch {
        openErrorModal();
        return false;
      }
      void invalidateQueryPrefixes([
        getPaymentStatusQueryKey(account),
        getGetBillQueryKey(account),
        getGetVirtualCardDetailsV3QueryKey({ billTransactionId }),
      ]);
      onSuccess();
      return false;
    });

  return { cancelPayment, isCanceling: lock.isBusy };
}
