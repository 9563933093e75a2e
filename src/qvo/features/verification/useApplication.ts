import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

/** The user's offer, which holds the ids of the required verifications. */
export function useApplication({ enabled = true } = {}) {
  const { offerId, isFetching: isFetchingAccount } = useAccount();
  const query = useGetOffer({ offerId }, { query: { enabled: enabled && Boolean(offerId) } });
  return {
    offerId,
    offer: enabled ? query.data : undefined,
    isFetching: enabled && (isFetchingAccount || query.isFetching),
    refetchOffer: query.refetch,
  };
}
