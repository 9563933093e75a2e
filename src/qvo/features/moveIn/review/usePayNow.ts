import { useHandleManualPayment } from '@qvo/features/makePayment/useHandleManualPayment';

import type { MoveInOrder } from './useMoveInOrder';

/** Charges the first payment; with an authentication id, repeats it after the bank's challenge. */
export function usePayNow({ baseCents, categoryType }: MoveInOrder) {
  const { handleManualPayment } = useHandleManualPayment();

  return async (authId?: number) => {
    const reply = await handleManualPayment({ rentAmount: baseCents, categoryType, authId });
    if (!reply) throw new Error('Biller account public ID is missing');
    return reply;
  };
}
