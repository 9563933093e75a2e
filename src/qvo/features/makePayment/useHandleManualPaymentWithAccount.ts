import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import {
  getGetBillDetailsQueryKey,
  getGetBillQueryKey,
  getGetVirtualCardDetailsV3QueryKey,
} from '@qvo/providers/api/codegen/bills/bills';
import type { MultiBillStatus, ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { usePayNowV3 } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

export interface ManualPayment {
  /** The whole bill in cents, not the first payment. */
  rentAmount: number;
  /** Set when the request is repeated after a 3-D Secure challenge. */
  authId?: number;
  categoryType?: ProductConnectionCategoryType;
  repaymentDate?: string;
  /** Pays this household bill instead of the rent. */
  multiBill?: Pick<MultiBillStatus, 'billerAccountPublicId' | 'billDueDate'>;
  paymentMethodId?: number | null;
  onSuccess?: (rentAmount: number, response: ThreeDSecureChallenge) => void;
  onError?: (error: unknown) => void;
}

const MISSING_BILLER_ACCOUNT = {
  name: 'Error',
  code: ResponseErrorCode.G20000,
  message: 'Biller account public ID is missing',
};

interface Options {
  billerAccountPublicId?: string;
  billTransactionId?: string;
  /** Takes the failures that a payment has no `onError` for. */
  errorModal?: (error: unknown) => void;
}

/** Makes the first payment of a bill now. Check the response with `isPaymentFinished`. */
export function useHandleManualPaymentWithAccount({
  billerAccountPublicId,
  billTransactionId,
  errorModal,
}: Options) {
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync, isPending, isError } = usePayNowV3();

  const refreshBill = () => {
    if (!billerAccountPublicId) return;
    void invalidateQueryPrefixes([
      getGetBillQueryKey({ billerAccountPublicId }),
      getGetBillDetailsQueryKey({ billerAccountPublicId }),
      ...(billTransactionId ? [getGetVirtualCardDetailsV3QueryKey({ billTransactionId })] : []),
    ]);
  };

  const sendRequest = async (accountId: string, payment: ManualPayment) => {
    const { rentAmount, multiBill, authId: stripe3dsAuthId } = payment;
    const pathParams = { billerAccountPublicId: accountId };
    const repaymentDate = payment.repaymentDate || undefined;
    const paymentMethodId = payment.paymentMethodId ?? undefined;
    if (multiBill) {
      return mutateAsync({
        pathParams,
        data: {
          rentAmount,
          productType: ProductConnectionProductType.MULTI_BILL,
          repaymentDate,
          billDueDate: multiBill.billDueDate,
          stripe3dsAuthId,
          paymentMethodId,
        },
      });
    }
    return mutateAsync({
      pathParams,
      params: { billTransactionId: billTransactionId || undefined },
      data: {
        rentAmount,
        authInfo: await buildAuthInfo(),
        repaymentDate,
        stripe3dsAuthId,
        categoryType: payment.categoryType ?? ProductConnectionCategoryType.SPLIT_RENT,
        paymentMethodId,
      },
    });
  };

  /**
   * Resolves to the response, and rejects after the error callback has run. Without a biller
   * account it sends nothing, tells only `errorModal` and resolves to undefined.
   */
  const handleManualPayment = async (
    payment: ManualPayment,
  ): Promise<ThreeDSecureChallenge | undefined> => {
    const accountId = payment.multiBill?.billerAccountPublicId ?? billerAccountPublicId;
    if (!accountId) {
      errorModal?.(MISSING_BILLER_ACCOUNT);
      return undefined;
    }
    const response = await sendRequest(accountId, payment).catch((error: unknown) => {
      (payment.onError ?? errorModal)?.(error);
      throw error;
    });
    refreshBill();
    payment.onSuccess?.(payment.rentAmount, response);
    return response ?? {};
  };

  return { handleManualPayment, isLoading: isPending, isError };
}
