import { useUpdateOffer } from '@qvo/features/offer/useUpdateOffer';
import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';

/** Updates an offer, then waits for the bills and their payments to refetch. Rejects on failure. */
export function useUpdateBillOffer() {
  const { updateOffer } = useUpdateOffer();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();

  return async (offerId: string | undefined, data: DataOf<'updateOffer'>) => {
    if (!offerId) throw new Error('There is no offer to update');
    await updateOffer({ offerId, data });
    await invalidateMultiBillQueries();
  };
}
