/*
 * Requests the card of one bill and flattens the answer into the query's result, so callers read
 * the URL, status, balances and expiry beside the loading state.
 */
import { useGetVirtualCardDetailsV3 } from '@qvo/providers/api/codegen/bills/bills';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { extendResult } from '@qvo/providers/api/extendResult';

interface Options {
  billTransactionId?: string;
  customerName?: string;
  isOrvaVozezare: boolean;
  payType?: string;
  categoryType?: ProductConnectionCategoryType;
}

/** The virtual debit card that Orva funds for paying one bill in its biller's portal. */
export function useVirtualCard({
  billTransactionId = '',
  customerName = '',
  isOrvaVozezare,
  payType,
  categoryType,
}: Options) {
  // All three conditions must hold before a request goes out. A household bill without a
  // transaction ID therefore gets no card yet.
  const enabled =
    isOrvaVozezare &&
    billTransactionId !== '' &&
    payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;
  const query = useGetVirtualCardDetailsV3(
    { billTransactionId, categoryType },
    { query: { enabled } },
  );
  // Before the first answer, the fields taken from it are undefined, while the transaction ID and
  // the name are handed through from the options.
  const { data } = query;
  return extendResult(query, {
    url: data?.embeddedLithicUrl,
    status: data?.status,
    usedBalanceCents: data?.usedBalanceCents,
    remainingBalanceCents: data?.remainingBalanceCents,
    timeToExpiryMs: data?.timeToExpiryMs,
    expirationDateTime: data?.expirationDateTime,
    billTransactionId,
    customerName,
  });
}
