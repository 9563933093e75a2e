import { getNextMonthDate } from '@qvo/utils/dates';
import { isRentSubmitted } from '@qvo/utils/payments/isSubmitted';

import { useGetBill } from '../codegen/bills/bills';
import type { BillStatusData } from '../codegen/models';
import { getUnanswered, notReady, type Answer, type Read } from '../reads';
import { useAccount } from './useAccount';

/** The rent bill of the month after `bpDate`. */
export function useNextMonthBill(bpDate: string | undefined, enabled = true) {
  const { billerAccountPublicId } = useAccount();
  const nextBpDate = getNextMonthDate(bpDate ?? '');
  const isEnabled = enabled && Boolean(billerAccountPublicId && nextBpDate);
  const read = useGetBill(
    { billerAccountPublicId },
    { billPayDate: nextBpDate },
    { query: { enabled: isEnabled } },
  );
  return {
    nextBill: isEnabled ? read.data : undefined,
    isLoading: isEnabled && read.isLoading,
    read,
  };
}

/** Whether the rent of the month after `bill` was paid ahead. */
export function useIsNextMonthPaid(
  bill: Read<BillStatusData>,
  enabled = true,
): Answer<{ isNextMonthPaid: boolean }> {
  const { nextBill, isLoading, read } = useNextMonthBill(bill.data?.billDueDate, enabled);
  // It only picks a month in a sentence, so nobody has to wait for one that can't be read.
  const unread = [...(enabled ? getUnanswered(bill) : []), ...(isLoading ? [read] : [])];
  if (unread.length > 0) return notReady(...unread);
  // A loan has one bill for all of its months.
  const isOther = nextBill?.billTransactionId !== bill.data?.billTransactionId;
  return { isReady: true, isNextMonthPaid: isOther && isRentSubmitted(nextBill?.billStatus) };
}
