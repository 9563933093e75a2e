/*
 * Reads the bill's two balances and fetches the payment schedule twice, once as it stands and once
 * generalized, so that a screen can set actual against estimated. Nothing is stored here; the
 * values are derived again on each render from the shared query hooks.
 */
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatDollarAmount } from '@qvo/utils/money';

function formatDifference(cents: number | undefined) {
  // The sign is written separately from the absolute amount, so -2500 gives a minus, a space and
  // the formatted 2500. No difference gives undefined, not a zero amount.
  return cents ? `${cents > 0 ? '+' : '-'} ${formatDollarAmount(Math.abs(cents))}` : undefined;
}

/** The posted rent against the estimate, and the payment schedule for each. */
export function useBalanceDifference() {
  const { billerAccountPublicId } = useAccount();
  const { actualBalance, estimatedBalance } = useBillStatus();
  const actual = usePaymentStatus({ billerAccountPublicId });
  const estimated = usePaymentStatus({ billerAccountPublicId }, { generalizedSchedule: true });
  // A balance of zero counts as missing here, so both must be nonzero for a difference to exist.
  const differenceCents =
    actualBalance && estimatedBalance ? actualBalance - estimatedBalance : undefined;

  return {
    estimatedBalance: estimatedBalance ? formatDollarAmount(estimatedBalance) : undefined,
    actualBalance: actualBalance ? formatDollarAmount(actualBalance) : undefined,
    actualBalanceCents: actualBalance ?? undefined,
    estimatedPayments: estimated.nonMembershipPayments,
    actualPayments: actual.nonMembershipPayments,
    differenceCents,
    difference: formatDifference(differenceCents),
  };
}
