import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';

/** The user's offer, which holds the ids of the required verifications. */
export function useApplication({ enabled = true } = {}) {
  const { offerId, isFetching: isFetchingAccount } = useAccount();
  const query = useGetOffer({ offerId }, { query: { enabled: enabled && Boolean(offerId) } });
  const readNow = useReadNow();

  /** For a press that needs what the offer lacks: it may be unread, or older than the check. */
  const readOffer = async () => {
    if (query.data) return (await query.refetch()).data;
    return (await readNow(query))?.[0];
  };
  return {
    offerId,
    offer: enabled ? query.data : undefined,
    isFetching: enabled && (isFetchingAccount || query.isFetching),
    readOffer,
    refetchOffer: query.refetch,
  };
}
