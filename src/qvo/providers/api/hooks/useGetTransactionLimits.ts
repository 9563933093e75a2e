import { useGetWalletInfo } from '@qvo/providers/api/codegen/wallet/wallet';

const isUsedUp = (remaining?: number | null) =>
  typeof remaining === 'number' ? remaining === 0 : undefined;

/** How many deposits and withdrawals the period allows. Every field is absent until it is known. */
export function useGetTransactionLimits() {
  const limits = useGetWalletInfo().data?.actionLimits;
  return {
    depositLimit: limits?.maximumDepositsPerPeriod,
    depositsRemaining: limits?.numberOfDepositsRemaining,
    depositLimitReached: isUsedUp(limits?.numberOfDepositsRemaining),
    withdrawalLimit: limits?.maximumWithdrawalsPerPeriod,
    withdrawalsRemaining: limits?.numberOfWithdrawalsRemaining,
    withdrawalLimitReached: isUsedUp(limits?.numberOfWithdrawalsRemaining),
  };
}
