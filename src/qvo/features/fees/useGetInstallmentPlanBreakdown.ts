/*
 * Turns the payments of a schedule into a summary of one installment plan: what is due today, what
 * is due monthly, the total and the fees in words. The hook returns a function, so a screen can
 * ask for several plans without calling a hook for each. That function filters the payments by
 * plan, describes the first repayment and the first down payment, and sums up all payments of the
 * plan.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { useMoveInPaymentPlanScreenNov25Experiment } from '@qvo/experimentation';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import type { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { formatAPRPercentage } from '@qvo/utils/payments';

export interface InstallmentPlanBreakdownItem {
  /** Absent for sums. */
  payment?: PaymentStatusFull;
  /**
   * Already translated, as are the texts below.
   */
  label: string;
  /** In cents. */
  amount: number;
  /**
   * An empty string when there is nothing to say.
   */
  subtext: string;
  subtext2: string;
  /**
   * The title of the fee, not its amount.
   */
  fee?: string;
  /**
   * The APR as text. Only a repayment sets it, and it is empty if the payment has no APR.
   */
  fee2?: string;
}

export interface InstallmentPlanBreakdown {
  installmentPlanType?: PaymentStatusFullInstallmentPlanType;
  monthlyPayment?: InstallmentPlanBreakdownItem;
  dueToday?: InstallmentPlanBreakdownItem;
  total: InstallmentPlanBreakdownItem;
  /** The monthly fee first, then that of today. */
  fees: string[];
}

type PlanType = PaymentStatusFullInstallmentPlanType | undefined;

/**
 * An undefined plan type does not mean every plan: it selects the payments that have no plan type.
 */
export const getPlanPayments = (
  payments: readonly PaymentStatusFull[] | undefined,
  planType: PlanType,
): PaymentStatusFull[] =>
  payments?.filter(({ installmentPlanType }) => installmentPlanType === planType) ?? [];

export const getPaymentOf = (
  payments: readonly PaymentStatusFull[],
  wanted: PaymentStatusFullCategory,
) => payments.find(({ category }) => category === wanted);

/**
 * A payment without an amount counts as 0.
 */
export const sumUp = (payments: readonly PaymentStatusFull[]): number =>
  payments.reduce((sum, { totalAmountCents = 0 }) => sum + totalAmountCents, 0);

/**
 * Takes the title of the first line that is not the base, so further fees of the same payment are
 * not named.
 */
const getFee = (payment: PaymentStatusFull | undefined) =>
  payment?.lineItems?.find(({ lineItemType }) => lineItemType !== LineItemLineItemType.BASE)
    ?.displayTitle;

/** Sums up one of the plans that a schedule offers. */
export function useGetInstallmentPlanBreakdown(payments: readonly PaymentStatusFull[] | undefined) {
  const { t } = useTranslation('installmentPlanBreakdown');
  const { isTreatment1 } = useMoveInPaymentPlanScreenNov25Experiment();

  // The returned function keeps its identity until the payments, the variant or the translation
  // change, so it can be used as a dependency.
  return useMemo(() => {
    const variant = isTreatment1 ? 'variant1' : 'control';
    const include = (fee?: string) => (fee ? `${t('subtextPrefix')}${fee}` : '');

    const describeRepayment = (payment: PaymentStatusFull): InstallmentPlanBreakdownItem => {
      const fee = getFee(payment);
      // The type is checked rather than the truth of the value, so that an APR of 0 is still
      // shown.
      const apr =
        typeof payment.apr === 'number' ? `${formatAPRPercentage(payment.apr)} ${t('apr')}` : '';
      return {
        payment,
        label: t(`labels.${variant}.repayment`),
        amount: payment.totalAmountCents ?? 0,
        subtext: include(fee),
        subtext2: apr,
        fee,
        fee2: apr,
      };
    };
    const describeDownPayment = (payment: PaymentStatusFull): InstallmentPlanBreakdownItem => {
      const fee = getFee(payment);
      return {
        payment,
        label: payment.displayTitle || t(`labels.${variant}.downPayment`),
        amount: payment.totalAmountCents ?? 0,
        subtext: include(fee),
        subtext2: '',
        fee,
      };
    };
    const listFees = (
      monthly?: InstallmentPlanBreakdownItem,
      today?: InstallmentPlanBreakdownItem,
    ) => {
      const { fee, fee2: apr } = monthly ?? {};
      // A fee "Plan fee" with an APR text "6% APR" gives "Plan fee (6% APR)". If just one is there
      // it stands alone, and with neither the line is left out below.
      const monthlyFee = fee && apr ? `${fee} (${apr})` : fee || apr;
      return [
        ...(monthlyFee ? [`${t('feeLabels.monthly')}: ${monthlyFee}`] : []),
        ...(today?.fee ? [`${t('feeLabels.today')}: ${today.fee}`] : []),
      ];
    };

    return (installmentPlanType: PlanType): InstallmentPlanBreakdown => {
      const planPayments = getPlanPayments(payments, installmentPlanType);
      // The first repayment stands for all of them. With 500 down and repayments of 300 and 320,
      // the monthly amount is 300 while the total is 1120.
      const repayment = getPaymentOf(planPayments, PaymentStatusFullCategory.REPAYMENT);
      const downPayment = getPaymentOf(planPayments, PaymentStatusFullCategory.DOWN_PAYMENT);
      const monthlyPayment = repayment && describeRepayment(repayment);
      const dueToday = downPayment && describeDownPayment(downPayment);
      return {
        installmentPlanType,
        monthlyPayment,
        dueToday,
        total: {
          label: t(`labels.${variant}.total`),
          amount: sumUp(planPayments),
          subtext: '',
          subtext2: '',
        },
        fees: listFees(monthlyPayment, dueToday),
      };
    };
  }, [payments, isTreatment1, t]);
}
