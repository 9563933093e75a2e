import { getGetPaymentPlanOptionsQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import {
  getGetOfferQueryKey,
  useUpdateOffer as useUpdateOfferRequest,
} from '@qvo/providers/api/codegen/offers/offers';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

interface OfferUpdate {
  offerId: string | undefined;
  data: DataOf<'updateOffer'>;
  onSuccess?: () => void;
  /** Without an error where there is no offer to change. */
  onError?: (error?: unknown) => void;
}

/** Changes an offer and renews what follows from it. */
export function useUpdateOffer({ errorModal }: { errorModal?: () => void } = {}) {
  const { billerAccountPublicId } = useAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync, isPending, isError } = useUpdateOfferRequest();

  const updateOffer = async ({ offerId, data, onSuccess, onError }: OfferUpdate) => {
    const reportFailure = (error?: unknown) => (onError ? onError(error) : errorModal?.());
    if (!offerId) {
      reportFailure();
      return;
    }
    try {
      await mutateAsync({ pathParams: { offerId }, data });
    } catch (error) {
      reportFailure(error);
      throw error;
    }
    const account = { billerAccountPublicId };
    void invalidateQueryPrefixes([
      getGetOfferQueryKey({ offerId }),
      ...(billerAccountPublicId
        ? [
            getPaymentStatusQueryKey(account),
            getGetBillQueryKey(account),
            getGetPaymentPlanOptionsQueryKey(account),
          ]
        : []),
    ]);
    onSuccess?.();
  };

  return { updateOffer, isUpdating: isPending, isError };
}
