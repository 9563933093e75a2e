/*
 * Builds sample payment rows for three installment plans. Each row consists of a base amount and a
 * fee of 100 cents, and the rows of one plan share a key made from the plan type.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

const row = (
  installmentPlanType: PaymentStatusFull['installmentPlanType'],
  category: 'DOWN_PAYMENT' | 'REPAYMENT',
  base: number,
  more: PaymentStatusFull = {},
): PaymentStatusFull => {
  const fee =
    category === 'DOWN_PAYMENT'
      ? ({ lineItemType: 'PROCESSING_FEE', displayTitle: '1% fee' } as const)
      : ({ lineItemType: 'ORIGINATION_FEE', displayTitle: 'origination fee' } as const);
  // The total includes the fee: a base of 10_000 gives 10_100. `more` is spread last, so it can
  // override any field above it.
  return {
    installmentPlanType,
    installmentPlanKey: `key-${installmentPlanType}`,
    category,
    totalAmountCents: base + 100,
    lineItems: [
      { lineItemType: 'BASE', amountCents: base },
      { ...fee, amountCents: 100 },
    ],
    ...more,
  };
};

/**
 * One repayment per month, due on the third: '04' becomes 2026-04-03.
 */
const monthly = (type: '3M' | '6M', base: number, months: readonly string[]) =>
  months.map((month) => row(type, 'REPAYMENT', base, { apr: 35.987, dueDate: `2026-${month}-03` }));

/** $400 paid at once, in four parts or in eight. */
export const moveInSchedule: PaymentStatusFull[] = [
  row('6M', 'DOWN_PAYMENT', 10_000),
  ...monthly('6M', 5_000, ['04', '05', '06', '07', '08', '09']),
  row('FULL', 'DOWN_PAYMENT', 40_000),
  row('3M', 'DOWN_PAYMENT', 10_000),
  ...monthly('3M', 10_000, ['04', '05', '06']),
];
