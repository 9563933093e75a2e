import { useTranslation } from 'react-i18next';

import {
  useEnforcedMembershipFees,
  withMembershipFees,
} from '@qvo/features/fees/withMembershipFees';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import {
  getCompletedEnforcedMmfAmount,
  getIsFirstPayment,
  getMatchedCompletedMmfs,
} from '@qvo/utils/payments';

/** A payment's lines and total, with the membership fees that it will collect or has collected. */
export function useAmountWithFees(payment: PaymentStatusFull, billerAccountPublicId?: string) {
  const { t } = useTranslation('transactionDetails');
  const enforcedFees = useEnforcedMembershipFees(payment);
  const isPaidFirstPayment =
    getIsFirstPayment(payment.category) && payment.status === PaymentStatusFullStatus.COMPLETE;
  const activity = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true },
    { enabled: isPaidFirstPayment },
  );

  // Fees that are unpaid now were not part of a payment that has already been made.
  if (enforcedFees && !isPaidFirstPayment) return withMembershipFees(t, payment, enforcedFees);

  const matched = getMatchedCompletedMmfs(payment, activity.payments);
  const paidFees = getCompletedEnforcedMmfAmount(matched) > 0 ? matched : [];
  return withMembershipFees(
    t,
    payment,
    paidFees.map(({ dueDate, totalAmountCents }) => ({
      dueDate,
      baseAmountCents: totalAmountCents,
    })),
  );
}
