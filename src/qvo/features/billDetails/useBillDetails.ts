/*
 * Fetches a bill for products other than move-in and reshapes it for display. The move-in test is
 * the reverse of the one in useBillBreakdown, so for a given product at most one of the two
 * queries is enabled.
 */
import { useGetBillDetails } from '@qvo/providers/api/codegen/bills/bills';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getRelativeDateWithTime } from '@qvo/utils/dates';
import { extractNumericValue, formatDollarAmount } from '@qvo/utils/money';

interface Options {
  /** Without it the server picks the bill. */
  billPayDate?: string;
  enabled?: boolean;
}

/** The line items of a rent bill, and when the property posted it. */
export function useBillDetails({ billPayDate, enabled = true }: Options = {}) {
  // The bill query waits for the account id, so the account's own loading flag is passed on too;
  // otherwise that wait could look like a finished, empty bill.
  const { billerAccountPublicId = '', isLoading: isAccountLoading } = useAccount();
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  const { data, isLoading } = useGetBillDetails(
    { billerAccountPublicId },
    { billPayDate },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) && !isMoveIn } },
  );

  return {
    lineItems: (data?.bill ?? []).map(({ name, amount }) => ({
      label: name || 'Unknown',
      amount: formatDollarAmount(extractNumericValue(amount ?? '')),
    })),
    postedAt: getRelativeDateWithTime(data?.postedAt),
    isLoading: isAccountLoading || isLoading,
  };
}
