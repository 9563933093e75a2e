import { useGetVirtualCardDetailsV3 } from '@qvo/providers/api/codegen/bills/bills';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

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
  const enabled =
    isOrvaVozezare &&
    billTransactionId !== '' &&
    payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;
  const { data, dataUpdatedAt, isLoading, error, refetch } = useGetVirtualCardDetailsV3(
    { billTransactionId, categoryType },
    { query: { enabled } },
  );
  return {
    url: data?.embeddedLithicUrl,
    status: data?.status,
    usedBalanceCents: data?.usedBalanceCents,
    remainingBalanceCents: data?.remainingBalanceCents,
    timeToExpiryMs: data?.timeToExpiryMs,
    /** When `timeToExpiryMs` was true. A cached response can be minutes old. */
    dataUpdatedAt,
    expirationDateTime: data?.expirationDateTime,
    billTransactionId,
    customerName,
    isLoading,
    error,
    refetch,
  };
}
