/*
 * Turns the server's breakdown of a bill into labels and formatted amounts for display. The query
 * is enabled only for a move-in product, and only once the account id is known.
 */
import { useGetBillBreakdown } from '@qvo/providers/api/codegen/bills/bills';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { formatDollarAmount } from '@qvo/utils/money';

/** The line items of a move-in bill. */
export function useBillBreakdown(billPayDate?: string) {
  const { billerAccountPublicId = '' } = useAccount();
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  const { data } = useGetBillBreakdown(
    { billerAccountPublicId },
    { billPayDate },
    { query: { enabled: Boolean(billerAccountPublicId) && isMoveIn } },
  );

  // While there is no data the list is empty, so an empty result does not tell a caller whether
  // the bill has no items or has not loaded.
  return {
    lineItems: (data?.lineItems ?? []).map(({ displayTitle, amountCents }) => ({
      label: displayTitle || 'Unknown',
      amount: formatDollarAmount(amountCents),
    })),
  };
}
