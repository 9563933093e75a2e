/*
 * Lists the plans as accordion items and reports a press by the plan's index. The parent holds the
 * selection; nothing is stored here.
 */
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';

import { PaymentLoanDurationLabeledAccordionItem } from './PaymentLoanDurationLabeledAccordionItem';
import type { PlanLayoutProps } from './planLayout';
import { usePaymentLoanDurationLabeledAccordionItems } from './usePaymentLoanDurationLabeledAccordionItems';

const { stacks } = getTheme().spacing;

/** An accordion with the selected plan open. */
export function ControlContent({
  planBreakdowns,
  selectedPlanBreakdownIndex,
  onPressPlanBreakdown,
}: PlanLayoutProps) {
  // Items carry their own planIndex, which can differ from their position in this list, so
  // selection and presses must use it. A single plan is not selectable.
  const items = usePaymentLoanDurationLabeledAccordionItems(planBreakdowns);
  return (
    <Stack space={stacks.spacing_100}>
      {items.map((item) => (
        <PaymentLoanDurationLabeledAccordionItem
          key={item.id}
          item={item}
          isSelectable={planBreakdowns.length > 1}
          isSelected={item.planIndex === selectedPlanBreakdownIndex}
          onPress={() => onPressPlanBreakdown(item.planIndex)}
        />
      ))}
    </Stack>
  );
}
