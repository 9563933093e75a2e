/*
 * Shows the plans as a vertical stack of radio cards, each with its own costs inside. A breakdown
 * is turned into display props by a hook, and the card then renders them. The selected index comes
 * from the parent, and a press sends back the position in planBreakdowns.
 */
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { InstallmentPlanBreakdown } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';
import { usePaymentLoanDurationBreakdownProps } from '@qvo/features/fees/usePaymentLoanDurationBreakdownProps';

import { PaymentLoanDurationBreakdownSelectable } from './PaymentLoanDurationBreakdownSelectable';
import type { PlanLayoutProps } from './planLayout';

const { stacks } = getTheme().spacing;

interface InstallmentPlanBreakdownSelectableProps {
  breakdown: InstallmentPlanBreakdown;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * A component of its own because the hook must run once per plan: called directly inside the map
 * callback, the number of hook calls would change with the number of plans. The hook's props are
 * spread last, so they win over any passed prop of the same name.
 */
const InstallmentPlanBreakdownSelectable = ({
  breakdown,
  ...props
}: InstallmentPlanBreakdownSelectableProps) => (
  <PaymentLoanDurationBreakdownSelectable
    {...props}
    {...usePaymentLoanDurationBreakdownProps(breakdown)}
  />
);

/** One selectable card per plan. */
export const Variant2Content = ({
  planBreakdowns,
  selectedPlanBreakdownIndex,
  onPressPlanBreakdown,
}: PlanLayoutProps) => (
  <Stack space={stacks.spacing_100}>
    {planBreakdowns.map((breakdown, index) => (
      <InstallmentPlanBreakdownSelectable
        key={breakdown.installmentPlanType}
        testID={`variant-2-content-${breakdown.installmentPlanType}`}
        breakdown={breakdown}
        isSelected={index === selectedPlanBreakdownIndex}
        onPress={() => onPressPlanBreakdown(index)}
      />
    ))}
  </Stack>
);
