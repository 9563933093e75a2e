/*
 * Sends an offer update through confirmChange, together with a check that reads the offer back and
 * a refresh of the dependent queries. The outcome then goes to the callbacks of the single call,
 * with the hook's errorModal as the fallback for failures.
 */
import { getGetPaymentPlanOptionsQueryKey } from '@qvo/providers/api/codegen/account/account';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { confirmChange } from '@qvo/providers/api/confirmChange';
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
  /** Called without an error when there is no offer ID. */
  onError?: (error?: unknown) => void;
}

/**
 * Reads the offer afresh and is true when it already holds each requested value. The request says
 * installmentOption where the offer says selectedInstallmentOption, so that field is renamed
 * first. Undefined values count as matching: with only repaymentDay 3 requested, the result
 * depends on offer.repaymentDay === 3 alone.
 */
async function hasChange(offerId: string, { installmentOption, ...fields }: OfferUpdate['data']) {
  const offer = await callEndpoint('getOffer', { pathParams: { offerId } });
  const wanted = { ...fields, selectedInstallmentOption: installmentOption };
  return Object.entries(wanted).every(
    ([name, value]) => value === undefined || offer[name as keyof typeof wanted] === value,
  );
}

/** Updates an offer and invalidates the queries that depend on it. */
export function useUpdateOffer({ errorModal }: { errorModal?: () => void } = {}) {
  const { billerAccountPublicId } = useAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync, isPending, isError } = useUpdateOfferRequest();

  // Not awaited: the offer has been updated, whatever a slow refetch does.
  const refresh = async (offerId: string) => {
    const account = { billerAccountPublicId };
    // Without a biller account ID only the offer query is renewed, since the other three keys are
    // built from that ID.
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
    // Exactly one of the two is told: a caller that passes onError takes over from the modal.
    const reportFailure = (error?: unknown) => (onError ? onError(error) : errorModal?.());
    if (!offerId) {
      reportFailure();
      return;
    }
    try {
      await confirmChange(() => mutateAsync({ pathParams: { offerId }, data }), {
        hasChange: () => hasChange(offerId, data),
        refresh: () => refresh(offerId),
      });
    } catch (error) {
      reportFailure(error);
      // Rethrown so that awaiting callers can stop; a missing offer ID, by contrast, reports and
      // then resolves.
      throw error;
    }
    // Kept outside the try, so an error thrown by the callback is not reported as a failed update.
    onSuccess?.();
  };

  return { updateOffer, isUpdating: isPending, isError };
}
