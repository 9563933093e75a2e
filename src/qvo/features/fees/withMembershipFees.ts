import type { TFunction } from 'i18next';

import type { PaymentStatusFull, UnpaidMmf } from '@qvo/providers/api/codegen/models';
import { getIsFirstPayment } from '@qvo/utils/payments';

import { toMembershipFeeLine } from './toMembershipFeeLine';
import { sumMmfAmounts, useMmfEnforcement } from './useMmfEnforcement';

/** A first payment together with the membership fees that are charged with it, fees first. */
export function withMembershipFees(
  t: TFunction,
  { lineItems, totalAmountCents = 0 }: PaymentStatusFull,
  fees: readonly UnpaidMmf[],
) {
  const feeLines = fees.map(({ dueDate, baseAmountCents }) =>
    toMembershipFeeLine(t, { dueDate, amountCents: baseAmountCents }),
  );
  return {
    lineItems: [...feeLines, ...(lineItems ?? [])],
    totalAmountCents: totalAmountCents + sumMmfAmounts(fees),
  };
}

/** The unpaid fees that the given payment is going to collect. */
export function useEnforcedMembershipFees({ category }: PaymentStatusFull) {
  const { shouldHandleAutopayMmf, shouldHandleEpisodicPostBillPullMmf, unpaidMmfs } =
    useMmfEnforcement();
  const isEnforced = shouldHandleAutopayMmf || shouldHandleEpisodicPostBillPullMmf;
  return isEnforced && getIsFirstPayment(category) ? unpaidMmfs : undefined;
}
