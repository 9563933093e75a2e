import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { getLatestFailedTransaction } from '.';

/** The last four digits of the card that was declined last, to compare with a card's `cardMask`. */
export function getFailedCardMask(payment: PaymentStatusFull | undefined): string | undefined {
  const { paymentMethodType, paymentMethodId } = getLatestFailedTransaction(payment) ?? {};
  if (paymentMethodType === 'FUNDS') return undefined;
  // The server may send a number, which has lost its leading zeros.
  return paymentMethodId?.toString().padStart(4, '0');
}
