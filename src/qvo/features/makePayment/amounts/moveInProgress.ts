import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { getInstallmentsAmountDue } from './amountDue';

const ROUNDING_TOLERANCE_CENTS = 10;

interface MoveInSchedule {
  paymentData?: PaymentStatusFull;
  paymentStatusData?: PaymentStatusFull[];
  downPayment?: PaymentStatusFull;
  fullPaymentAmount: number;
  amountPaid: number;
}

/** The state of a move-in loan once the visit's installments are paid. */
export function getMoveInProgress(schedule: MoveInSchedule, requestedCount: number) {
  const {
    paymentData,
    paymentStatusData = [],
    downPayment,
    fullPaymentAmount,
    amountPaid,
  } = schedule;
  const installmentAmount = paymentData?.totalAmountCents ?? 0;
  const toInstallments = (cents: number) =>
    installmentAmount ? Math.round(cents / installmentAmount) : 0;

  // The server charges no more than what is open, whatever a link asks for.
  const openCount = paymentStatusData.filter(
    ({ status }) => status !== PaymentStatusFullStatus.COMPLETE,
  ).length;
  const numberOfInstallments = Math.max(1, Math.min(requestedCount, openCount));
  const hasInstallments =
    toInstallments(fullPaymentAmount - (downPayment?.totalAmountCents ?? 0)) >= 2;
  const paidAfter = amountPaid + getInstallmentsAmountDue(paymentData, numberOfInstallments);

  return {
    installmentAmount,
    numberOfInstallments,
    hasInstallments,
    installmentsRemaining: toInstallments(fullPaymentAmount - amountPaid),
    isFullyPaid: paidAfter + ROUNDING_TOLERANCE_CENTS >= fullPaymentAmount,
    shouldShowNudge: hasInstallments && numberOfInstallments > 1,
  };
}

export type MoveInProgress = ReturnType<typeof getMoveInProgress>;
