import { getNextMonthDate } from '@qvo/utils/dates';

import { useGetBill } from '../codegen/bills/bills';
import { useAccount } from './useAccount';

/** The rent bill of the month after `bpDate`. */
export function useNextMonthBill(bpDate: string | undefined, enabled = true) {
  const { billerAccountPublicId } = useAccount();
  const nextBpDate = getNextMonthDate(bpDate ?? '');
  const isEnabled = enabled && Boolean(billerAccountPublicId && nextBpDate);
  const { data, isLoading } = useGetBill(
    { billerAccountPublicId },
    { billPayDate: nextBpDate },
    { query: { enabled: isEnabled } },
  );
  return { nextBill: isEnabled ? data : undefined, isLoading: isEnabled && isLoading };
}
