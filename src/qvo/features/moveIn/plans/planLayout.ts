/*
 * Shared props of the two layout variants: plans go in, pressed positions come out.
 */
import type { InstallmentPlanBreakdown } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

export interface PlanLayoutProps {
  planBreakdowns: readonly InstallmentPlanBreakdown[];
  selectedPlanBreakdownIndex?: number;
  onPressPlanBreakdown: (index: number) => void;
}
