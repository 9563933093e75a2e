/*
 * Works out the costs to show for the installment plan picked during onboarding. Once the account
 * and category are known and the connection's offer is not pending, the payment schedule is read
 * and broken down by plan. Before that, a breakdown is put together from the onboarding costs
 * alone. The loading states of the account and the four reads are joined into one.
 */
import { useTranslation } from 'react-i18next';

import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import {
  useGetInstallmentPlanBreakdown,
  type InstallmentPlanBreakdown,
} from './useGetInstallmentPlanBreakdown';
import { useOfferSelectedInstallmentPlanType } from './useOfferSelectedInstallmentPlanType';
import { useOnboardingPaymentBreakdown } from './useOnboardingPaymentBreakdown';

const { FULL } = PaymentStatusFullInstallmentPlanType;

/**
 * The chosen plan, or else paying at once. Until the offer is evaluated there is no schedule, only
 * today's costs.
 */
export function useOnboardingSelectedInstallmentPlanBreakdown({ enabled = true } = {}) {
  const { t } = useTranslation('installmentPlanBreakdown');
  const { categoryType } = useProduct();
  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const connection = useProductConnection();
  const plan = useOfferSelectedInstallmentPlanType();
  const costs = useOnboardingPaymentBreakdown();

  const hasSchedule =
    enabled &&
    Boolean(billerAccountPublicId && categoryType) &&
    connection.productConnection?.offerState !== ProductConnectionOfferState.PENDING;
  // This and the hook below run even when disabled, since React needs the same hooks in the same
  // order on every render. The early return therefore has to stay beneath them.
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
    { enabled: hasSchedule },
  );
  const getPlanBreakdown = useGetInstallmentPlanBreakdown(schedule.payments);

  if (!enabled) return { breakdown: undefined, isLoading: false };

  const { totalAmountCents: amount, processingFeeLabel = '' } = costs;
  // Without a schedule the whole amount falls due today, so both rows share it: costs of 150000
  // cents give 150000 for `dueToday` and for `total`.
  const item = { amount, subtext: '', subtext2: '' };
  // With no plan chosen, the schedule is broken down as FULL, while the provisional breakdown
  // leaves the plan type undefined.
  const breakdown: InstallmentPlanBreakdown = hasSchedule
    ? getPlanBreakdown(plan.selectedInstallmentPlanType ?? FULL)
    : {
        installmentPlanType: plan.selectedInstallmentPlanType,
        dueToday: { ...item, label: t('labels.control.downPayment'), subtext: processingFeeLabel },
        total: { ...item, label: t('labels.control.total') },
        fees: processingFeeLabel ? [`${t('feeLabels.today')}: ${processingFeeLabel}`] : [],
      };
  return {
    breakdown,
    isLoading: isAccountLoading || [schedule, plan, connection, costs].some((q) => q.isLoading),
  };
}
