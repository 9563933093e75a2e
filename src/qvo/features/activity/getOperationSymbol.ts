import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

const symbols: Partial<Record<PaymentStatusFullCategory, '+' | '-'>> = {
  FUNDS_WITHDRAWN: '-',
  FUNDS_ADDED: '+',
  CREDIT: '+',
  DIRECT_DEPOSIT: '+',
};

/** The sign before an amount of this category, or an empty string. */
export function getOperationSymbol(category: PaymentStatusFullCategory | undefined) {
  return (category && symbols[category]) ?? '';
}
