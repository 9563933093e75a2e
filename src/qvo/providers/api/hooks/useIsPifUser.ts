/*
 * Finds the id of the customer's offer in the account, loads that offer and checks its credit
 * limit. The answer waits for the account first and then for the offer, but a customer without an
 * offer id gets false at once.
 */
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useGetOffer } from '../codegen/offers/offers';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { notReady, type Answer } from '../reads';
import { useAccount } from './useAccount';

/** Whether the customer pays in full, that is, has an offer without a credit line. */
export function useIsPifUser({ enabled = true }: { enabled?: boolean } = {}): Answer<{
  isPif: boolean;
}> {
  const { categoryType } = useProduct();
  const account = useAccount();
  const offerId =
    account.offerId ??
    account.accountData?.productConnections?.find(
      (connection) =>
        connection.categoryType === categoryType &&
        connection.status !== ProductConnectionStatus.PENDING &&
        connection.offerId,
    )?.offerId;
  const offer = useGetOffer({ offerId }, { query: { enabled: enabled && Boolean(offerId) } });

  if (!account.accountData && !account.isUserNotFoundError) return notReady(account);
  if (!offerId) return { isReady: true, isPif: false };
  if (!offer.data) return notReady(offer);
  // The comparison is strict, so a limit of 0 gives true, while 500 or a missing limit gives
  // false.
  return { isReady: true, isPif: offer.data.creditLimitAmount === 0 };
}
