/*
 * Gives its caller one function that invalidates the cached funds, wallet info, eligibility,
 * payment status and payment breakdown together, so no screen keeps a figure from before the
 * transfer.
 */
import {
  getPaymentStatusQueryKey,
  getPreviewPaymentBreakdownQueryKey,
} from '@qvo/providers/api/codegen/payments/payments';
import {
  getGetFundsQueryKey,
  getGetWalletEligibilityQueryKey,
  getGetWalletInfoQueryKey,
} from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

/** Refetches what a deposit or a withdrawal changes. */
export function useRefreshWallet() {
  const { billerAccountPublicId } = useAccount();
  const invalidate = useInvalidateQueryPrefixes();
  // Rendering invalidates nothing. `useWithdrawal` calls this after failures too.
  return () =>
    invalidate([
      getGetFundsQueryKey(),
      getGetWalletInfoQueryKey(),
      getGetWalletEligibilityQueryKey(),
      getPaymentStatusQueryKey({ billerAccountPublicId }),
      getPreviewPaymentBreakdownQueryKey(),
    ]);
}
