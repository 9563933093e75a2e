import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useGetOffer } from '../codegen/offers/offers';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { useAccount } from './useAccount';

/** Whether the customer pays in full, that is, has an offer without a credit line. */
export function useIsPifUser({ enabled = true }: { enabled?: boolean } = {}) {
  const { categoryType } = useProduct();
  const { accountData, offerId: selectedOfferId } = useAccount();
  const offerId =
    selectedOfferId ??
    accountData?.productConnections?.find(
      (connection) =>
        connection.categoryType === categoryType &&
        connection.status !== ProductConnectionStatus.PENDING &&
        connection.offerId,
    )?.offerId;

  const { data: offer, isLoading } = useGetOffer(
    { offerId },
    { query: { enabled: enabled && Boolean(offerId) } },
  );
  return { isPif: offer?.creditLimitAmount === 0, isReady: !offerId || !isLoading };
}
