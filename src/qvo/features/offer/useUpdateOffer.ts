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
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

interface OfferUpdate {
  offerId: string | undefined;
  data: DataOf<'updateOffer'>;
  onSuccess?: () => void;
  /** Called without an error when there is no offer ID. */
  onError?: (error?: unknown) => void;
}

/** Updates an offer and invalidates the queries that depend on it. */
export function useUpdateOffer({ errorModal }: { errorModal?: () => void } = {}) {
  const { billerAccountPublicId } = useAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync, isPending, isError } = useUpdateOfferRequest();

  const refresh = (offerId: string) => {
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
  };

  const updateOffer = async ({ offerId, data, onSuccess, onError }: OfferUpdate) => {
    const reportFailure = (error?: unknown) => (onError ? onError(error) : errorModal?.());
    if (!offerId) {
      reportFailure();
      return;
    }
    try {
      await mutateAsync({ pathParams: { offerId }, data });
    } catch (error) {
      // The offer may have changed all the same.
      if (isResponseLost(error)) refresh(offerId);
      reportFailure(error);
      throw error;
    }
    refresh(offerId);
    onSuccess?.();
  };

  return { updateOffer, isUpdating: isPending, isError };
}
