/*
 * Turns plan breakdowns into rows for the accordion, choosing for each the headline amount, the
 * label, the icon and the lines below it.
 */
import { useTranslation } from 'react-i18next';

import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import type {
  InstallmentPlanBreakdown,
  InstallmentPlanBreakdownItem,
} from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

import { PaymentLoanDurationLabeledItemIcon } from './PaymentLoanDurationLabeledItem';

type LineItem = Pick<InstallmentPlanBreakdownItem, 'label' | 'amount' | 'subtext' | 'subtext2'>;

export interface AccordionPlan {
  id: PaymentStatusFullInstallmentPlanType;
  /** Index into the breakdowns. A plan without payments has no item, so positions can differ. */
  planIndex: number;
  icon: PaymentLoanDurationLabeledItemIcon;
  title: string;
  topLineItem: LineItem;
  lineItems: readonly LineItem[];
}

export function usePaymentLoanDurationLabeledAccordionItems(
  planBreakdowns: readonly InstallmentPlanBreakdown[],
): AccordionPlan[] {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');

  return planBreakdowns.flatMap((breakdown, planIndex) => {
    const { installmentPlanType: id, monthlyPayment, dueToday, total } = breakdown;
    // A loan leads with its monthly payment, a plan paid at once with the amount due today.
    // Without either, or without a type, the plan is dropped by returning an empty array to
    // flatMap. If the first of three is dropped, the rows carry planIndex 1 and 2.
    const topLineItem = monthlyPayment ?? dueToday;
    if (!id || !topLineItem) return [];
    // Uses || so that an empty label also falls back to the translated one.
    const label = monthlyPayment
      ? monthlyPayment.label || t('planBreakdowns.control.labels.loan')
      : t('planBreakdowns.control.labels.payInFull');
    // Only plans with a monthly payment get line items: the amount due today, if there is one, and
    // then the total.
    return {
      id,
      planIndex,
      icon:
        id === PaymentStatusFullInstallmentPlanType.FULL
          ? PaymentLoanDurationLabeledItemIcon.FULL_BILL
          : PaymentLoanDurationLabeledItemIcon.CREDIT_CARD,
      title: t(`planBreakdowns.control.titles.${id}`),
      topLineItem: { ...topLineItem, label },
      lineItems: monthlyPayment ? [...(dueToday ? [dueToday] : []), total] : [],
    };
  });
}
