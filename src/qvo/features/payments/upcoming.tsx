import type { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';

/** The fees of the customer's pricing offer in per cent; nothing asks for them yet. */
export const usePaymentFees = () => ({
  billPaymentFeePercent: 0,
  creditCardFeePercent: 0,
  isLoading: false,
});

/** Whether fees are shown in the new way. */
export const useFrontendPricingQ32025 = () => ({
  showFrontendPricingQ32025: false,
  isLoading: false,
});

/** The context under which texts name the fees, where it is not the usual one. */
export const useFeeNamingContext = (): { feeNamingContext?: 'pricingGA' } => ({});

interface InstallmentPlanBreakdown {
  installmentPlanType?: PaymentStatusFullInstallmentPlanType;
}

/** The plan in which the costs of moving in are paid back. */
export const useOnboardingSelectedInstallmentPlanBreakdown = (_: {
  enabled?: boolean;
}): { breakdown?: InstallmentPlanBreakdown; isLoading: boolean } => ({ isLoading: false });

export const InstallmentPlanBreakdownAccordion = (_: {
  breakdown: InstallmentPlanBreakdown;
  disabled?: boolean;
  testID?: string;
}) => null;
