import type { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';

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
