import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

export const MIN_FUNDS_AMOUNT = 0;
export const MAX_FUNDS_AMOUNT = 500_000;
export const MIN_CHANGE_FUNDS = 50;

/** The balance may exceed the estimated bill by a fifth. */
const BILL_HEADROOM = 1.2;

/** The limits of the Orva Funds balance, in cents. */
export function useWalletValidation() {
  const { estimatedBalance } = useBillStatus();
  return {
    fundsBalanceMaximum: estimatedBalance
      ? Math.min(estimatedBalance * BILL_HEADROOM, MAX_FUNDS_AMOUNT)
      : MAX_FUNDS_AMOUNT,
    fundsBalanceMinimum: MIN_FUNDS_AMOUNT,
    changeFundsMinimum: MIN_CHANGE_FUNDS,
  };
}
