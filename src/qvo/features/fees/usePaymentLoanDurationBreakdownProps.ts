/*
 * Reshapes a plan breakdown into the props that describe its repayments: the recurring amount with
 * its suffix, the down payment and the fees.
 */
import { useTranslation } from 'react-i18next';

import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';

import type { InstallmentPlanBreakdown } from './useGetInstallmentPlanBreakdown';

/** What a plan costs at each payment: monthly, or today where nothing follows. */
export const getRepaymentAmount = ({ monthlyPayment, dueToday }: InstallmentPlanBreakdown) =>
  (monthlyPayment ?? dueToday)?.amount ?? 0;

export function usePaymentLoanDurationBreakdownProps(breakdown: InstallmentPlanBreakdown) {
  const { t } = useTranslation('installmentPlanBreakdown');
  // A breakdown may have no plan type yet; without this default the translation key would end in
  // "undefined". A plan without a suffix of its own gets an empty one.
  const { installmentPlanType = PaymentStatusFullInstallmentPlanType.FULL } = breakdown;
  return {
    repaymentAmount: getRepaymentAmount(breakdown),
    repaymentAmountSuffix: t(`repaymentAmountSuffixes.${installmentPlanType}`, {
      defaultValue: '',
    }),
    downPaymentAmount: breakdown.dueToday?.amount,
    fees: breakdown.fees,
  };
}
