import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useDDADetails } from '@qvo/features/bills/useDDADetails';

/** The current bill, with the bank account that pays it. */
export function useBankAccountBill() {
  const bill = useBillStatus();
  const { billTransactionId, isOrvaVozezare, payType } = bill;
  const { ddaDetails, isLoading } = useDDADetails({ billTransactionId, isOrvaVozezare, payType });
  return { bill, ddaDetails, isLoading: bill.isInitialLoading || isLoading };
}
