import { useHandleManualPaymentWithAccount } from '@qvo/features/makePayment/useHandleManualPaymentWithAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import type { MoveInOrder } from './useMoveInOrder';

type Order = Pick<MoveInOrder, 'baseCents' | 'billerAccountPublicId' | 'categoryType'>;

/** Charges the first payment; with an authentication id, repeats it after the bank's challenge. */
export function usePayNow({ baseCents, billerAccountPublicId, categoryType }: Order) {
  const { billTransactionId } = useBillStatus();
  const { handleManualPayment } = useHandleManualPaymentWithAccount({
    billerAccountPublicId,
    billTransactionId,
  });

  return async (authId?: number) => {
    const reply = await handleManualPayment({ rentAmount: baseCents, categoryType, authId });
    if (!reply) throw new Error('Biller account public ID is missing');
    return reply;
  };
}
