import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

/** The days of the month on offer when the server names none. */
export const defaultOptions = {
  downpayment: { firstDay: 1, lastDay: 4 },
  repayment: { firstDay: 8, lastDay: 25 },
} as const;

export const getDefaultWindow = (category?: PaymentStatusFullCategory) =>
  category === PaymentStatusFullCategory.REPAYMENT
    ? defaultOptions.repayment
    : defaultOptions.downpayment;
