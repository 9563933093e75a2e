import type { InstallmentPlanBreakdown } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

/** What every layout of the plans shows and reports. */
export interface PlanLayoutProps {
  planBreakdowns: readonly InstallmentPlanBreakdown[];
  selectedPlanBreakdownIndex?: number;
  onPressPlanBreakdown: (index: number) => void;
}
