/*
 * Renders one payment plan as a card that acts as a radio button. The press handler and the
 * checked state sit on the Pressable inside SelectorContainer, so the whole padded area reacts,
 * while the border comes from the same isSelected flag. The component keeps no state: the parent
 * decides which card is selected and passes the amounts and fee texts ready to show.
 */
import { Pressable } from 'react-native';

import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { PaymentLoanDurationBreakdownBody } from '@qvo/features/fees/PaymentLoanDurationBreakdownBody';
import { PaymentLoanDurationBreakdownHeader } from '@qvo/features/fees/PaymentLoanDurationBreakdownHeader';

import { SelectorContainer } from './SelectorContainer';

const { stacks } = getTheme().spacing;

interface PaymentLoanDurationBreakdownSelectableProps {
  testID: string;
  isSelected: boolean;
  onPress: () => void;
  repaymentAmount: number;
  repaymentAmountSuffix: string;
  downPaymentAmount?: number;
  fees: readonly string[];
}

/**
 * The radio icon goes in as the header's child and has no press handler of its own. Its test ID
 * derives from the card's, so "x" gives "x-radio-icon".
 */
export const PaymentLoanDurationBreakdownSelectable = ({
  testID,
  isSelected,
  onPress,
  repaymentAmount,
  repaymentAmountSuffix,
  downPaymentAmount,
  fees,
}: PaymentLoanDurationBreakdownSelectableProps) => (
  <SelectorContainer isSelected={isSelected}>
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      testID={testID}
    >
      <Stack space={stacks.spacing_75} padding={stacks.spacing_100}>
        <PaymentLoanDurationBreakdownHeader
          repaymentAmount={repaymentAmount}
          repaymentAmountSuffix={repaymentAmountSuffix}
        >
          <RadioIcon selected={isSelected} testID={`${testID}-radio-icon`} />
        </PaymentLoanDurationBreakdownHeader>
        <PaymentLoanDurationBreakdownBody downPaymentAmount={downPaymentAmount} fees={fees} />
      </Stack>
    </Pressable>
  </SelectorContainer>
);
