/*
 * Works out which installments a move-in visit pays and how the loan stands afterwards. It only
 * computes from the schedule passed in, and sends nothing.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { countPaidAhead, getUnpaidInstallments } from '@qvo/utils/payments/installments';

import { isOpen } from './amountDue';

/**
 * Lets small rounding differences between installments pass: 2999_95 paid of 3000_00 counts as
 * fully paid.
 */
const ROUNDING_TOLERANCE_CENTS = 10;

interface MoveInSchedule {
  paymentData?: PaymentStatusFull;
  paymentStatusData?: PaymentStatusFull[];
  downPayment?: PaymentStatusFull;
  fullPaymentAmount: number;
  amountPaid: number;
}

/** What a move-in visit pays, and the state of the loan after it. */
export function getMoveInProgress(schedule: MoveInSchedule, requestedCount: number) {
  const {
    paymentData,
    paymentStatusData = [],
    downPayment,
    fullPaymentAmount,
    amountPaid,
  } = schedule;
  const installmentAmount = paymentData?.totalAmountCents ?? 0;

  const unpaid = getUnpaidInstallments(paymentStatusData);
  // A move-in that is paid at once has a single payment.
  const payable = unpaid.length > 0 ? unpaid : [paymentData].filter(isOpen);
  // A request for 0 still selects one installment, and a request beyond the list selects what is
  // there. A missing or completed payment selects none.
  const installments = isOpen(paymentData) ? payable.slice(0, Math.max(1, requestedCount)) : [];
  const paidAhead = countPaidAhead(installments);
  const loanAmount = fullPaymentAmount - (downPayment?.totalAmountCents ?? 0);
  // The first check prevents division by zero. Rounding absorbs odd cents: a loan of 3000_00 at
  // 1000_01 each gives 3.
  const hasInstallments = installmentAmount > 0 && Math.round(loanAmount / installmentAmount) >= 2;
  const paidAfter = amountPaid + getAmountOwed(installments);

  // `numberOfInstallments` stays at 1 even when nothing is payable, whereas `installments` is then
  // empty.
  return {
    installmentAmount,
    installments,
    numberOfInstallments: Math.max(1, installments.length),
    hasInstallments,
    installmentsRemaining: unpaid.length,
    isFullyPaid: paidAfter + ROUNDING_TOLERANCE_CENTS >= fullPaymentAmount,
    paidAhead,
    shouldShowNudge: hasInstallments && paidAhead > 1,
  };
}

export type MoveInProgress = ReturnType<typeof getMoveInProgress>;
