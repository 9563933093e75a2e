/*
 * Gathers what a screen needs about the viewed month in one place. The bill comes first, because
 * its month selects the payments and its transaction and pay type select the virtual card and the
 * account details.
 */
import { useDDADetails } from '@qvo/features/bills/useDDADetails';
import { useVirtualCard } from '@qvo/features/bills/useVirtualCard';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';

/** The bill of the month on screen, its payments, and the card or account that pays the portal. */
export function useViewedMonth() {
  const { billerAccountPublicId } = useAccount();
  const bill = useBillStatus();
  const { currentBpDate, billTransactionId = '', isOrvaVozezare, payType } = bill;
  const payments = usePaymentStatus({ billerAccountPublicId }, { overrideBpMonth: currentBpDate });
  const virtualCard = useVirtualCard({ billTransactionId, isOrvaVozezare, payType });
  const dda = useDDADetails({ billTransactionId, isOrvaVozezare, payType });

  // Only the bill's error is reported here; the state of the four reads goes through getUnread
  // together.
  const errors = bill.billStatusError ? [bill.billStatusError] : [];
  const unread = getUnread(bill, payments, virtualCard, dda);
  return { billerAccountPublicId, bill, payments, virtualCard, dda, unread, errors };
}
