/*
 * Reads the payment status for the current account and product, and reports loading while the
 * account loads too, since the query takes its ID from there.
 */
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** The payments of the move-in loan. */
export function useLoanPayments() {
  const { categoryType } = useProduct();
  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const status = usePaymentStatus({ billerAccountPublicId }, { product: categoryType });
  return { ...status, isLoading: isAccountLoading || status.isLoading };
}
