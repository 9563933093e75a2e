import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';

/** The rent that the property has posted for the current bill; both are absent when it has not. */
export function useBalanceDifference() {
  const actualBalanceCents = useBillStatus().actualBalance ?? undefined;
  return {
    actualBalance: actualBalanceCents ? formatDollarAmount(actualBalanceCents) : undefined,
    actualBalanceCents,
  };
}
