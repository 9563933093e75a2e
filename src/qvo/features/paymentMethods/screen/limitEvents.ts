import { Analytics } from '@varno/analytics';

/** From this many transactions left, the user is warned. */
export const NEAR_LIMIT = 3;

const isNearLimit = (remaining = 0) => remaining >= 1 && remaining <= NEAR_LIMIT;

/** The view events of the limit nudges. They are logged even while the banners are switched off. */
export function getLimitEvents(
  depositsRemaining?: number,
  withdrawalsRemaining?: number,
): string[] {
  const { Events } = Analytics;
  const noDeposits = depositsRemaining === 0;
  const noWithdrawals = withdrawalsRemaining === 0;
  return [
    noDeposits && noWithdrawals && Events.TRANSACTION_LIMIT_NUDGE_VIEWED,
    isNearLimit(depositsRemaining) && Events.DEPOSITS_NEAR_LIMIT_NUDGE_VIEWED,
    isNearLimit(withdrawalsRemaining) && Events.WITHDRAWALS_NEAR_LIMIT_NUDGE_VIEWED,
    noWithdrawals && !noDeposits && Events.WITHDRAWAL_LIMIT_NUDGE_VIEWED,
    noDeposits && !noWithdrawals && Events.DEPOSIT_LIMIT_NUDGE_VIEWED,
  ].filter((name) => name !== false);
}
