/*
 * Shows an installment plan as an outlined card whose title is the repayment amount and whose
 * content is the down payment and the fees. The exported component runs the plan through
 * `usePaymentLoanDurationBreakdownProps`, and the inner one splits the result between header and
 * body. The remaining card props, such as `onPress` and `disabled`, go on to the `Accordion`
 * unchanged.
 */
import { Accordion } from '@qvo/design-system/cards/Accordion';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';

import { PaymentLoanDurationBreakdownBody } from './PaymentLoanDurationBreakdownBody';
import { PaymentLoanDurationBreakdownHeader } from './PaymentLoanDurationBreakdownHeader';
import type { InstallmentPlanBreakdown } from './useGetInstallmentPlanBreakdown';
import { usePaymentLoanDurationBreakdownProps } from './usePaymentLoanDurationBreakdownProps';

const { stacks } = getTheme().spacing;

interface CardProps {
  /** Opens the card at first; later changes are ignored. */
  isSelected?: boolean;
  onPress?: (isOpen: boolean) => void;
  disabled?: boolean;
  testID?: string;
}

/**
 * Derived from the hook, so a field added to its result is accepted by the inner component without
 * a second declaration. Unless it is also destructured there, it ends up on the `Accordion`.
 */
type PlanProps = ReturnType<typeof usePaymentLoanDurationBreakdownProps>;

const PaymentLoanDurationBreakdownAccordion = ({
  isSelected,
  repaymentAmount,
  repaymentAmountSuffix,
  downPaymentAmount,
  fees,
  ...accordion
}: CardProps & PlanProps) => (
  <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
    <Accordion
      {...accordion}
      renderWithoutCard
      toggleIconTopRight
      defaultOpen={isSelected}
      title={
        <PaymentLoanDurationBreakdownHeader
          repaymentAmount={repaymentAmount}
          repaymentAmountSuffix={repaymentAmountSuffix}
        />
      }
    >
      <Box paddingTop={stacks.spacing_75}>
        <PaymentLoanDurationBreakdownBody downPaymentAmount={downPaymentAmount} fees={fees} />
      </Box>
    </Accordion>
  </Surface>
);

/** An installment plan as a card that expands to today's amount and the fees. */
export function InstallmentPlanBreakdownAccordion({
  breakdown,
  ...card
}: CardProps & { breakdown: InstallmentPlanBreakdown }) {
  const plan = usePaymentLoanDurationBreakdownProps(breakdown);
  // `plan` comes last, so its fields would win over card props of the same name.
  return <PaymentLoanDurationBreakdownAccordion {...card} {...plan} />;
}
