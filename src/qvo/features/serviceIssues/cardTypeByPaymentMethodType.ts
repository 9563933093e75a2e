/*
 * Maps two spellings of a payment method, such as `credit` and `CREDIT_CARD`, to one card type.
 */
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';

export const cardTypeByPaymentMethodType: Readonly<Record<string, CardCardType | undefined>> = {
  credit: 'credit',
  debit: 'debit',
  prepaid: 'prepaid',
  unknown: 'unknown',
  CREDIT_CARD: 'credit',
  DEBIT_CARD: 'debit',
};
