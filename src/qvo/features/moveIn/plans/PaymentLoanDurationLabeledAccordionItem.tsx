/*
 * Renders one plan as an accordion row whose open state follows the selection instead of being
 * kept here. The title area shows the plan's top line item, with a pill and radio icon when there
 * is a choice to make, and the body lists the remaining line items. Pressing the row calls
 * onPress; the parent then changes isSelected, which opens this row and changes its border.
 */
import { CalendarIcon } from '@qvo/assets/icons';
import { AccordionItem } from '@qvo/design-system/cards/AccordionItem';
import { Pill } from '@qvo/design-system/cards/Pill';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Box } from '@qvo/design-system/layout/Box';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';

import { PaymentLoanDurationLabeledItem } from './PaymentLoanDurationLabeledItem';
import { SelectorContainer } from './SelectorContainer';
import type { AccordionPlan } from './usePaymentLoanDurationLabeledAccordionItems';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

interface PaymentLoanDurationLabeledAccordionItemProps {
  item: AccordionPlan;
  /**
   * Also drives the border, so a sole plan that is open but not selected keeps the subdued border.
   */
  isSelected: boolean;
  /** Whether there is another plan to choose from. */
  isSelectable: boolean;
  onPress: () => void;
}

export function PaymentLoanDurationLabeledAccordionItem({
  item: { id, icon, title, topLineItem, lineItems },
  isSelected,
  isSelectable,
  onPress,
}: PaymentLoanDurationLabeledAccordionItemProps) {
  // With nothing else to choose, the row is forced open and disabled, so its details stay readable
  // without a press. With two plans, just the selected one is open.
  const isOpen = isSelected || !isSelectable;
  const { label, amount, subtext, subtext2 } = topLineItem;

  // The subtexts are spread in only while the row is open, so a closed row shows just label and
  // amount. A plan without line items gets neither the divider nor the padded stack. Index keys
  // suffice for the lines because they are rendered from props and hold no state of their own
  // here.
  return (
    <SelectorContainer isSelected={isSelected}>
      <AccordionItem
        testID={`customize-loan-duration-${id}-accordion-item`}
        isOpen={isOpen}
        disabled={!isSelectable}
        onPress={onPress}
        title={
          <Box padding={stacks.spacing_100}>
            <PaymentLoanDurationLabeledItem
              icon={icon}
              label={label}
              amount={amount}
              {...(isOpen && { subtext, subtext2 })}
            >
              {isSelectable && (
                <Inline space={stacks.spacing_50} alignY="center" wrap={false}>
                  {!!title && (
                    <Pill
                      label={title}
                      Icon={CalendarIcon}
                      backgroundColor={tokens['surface.brand']}
                      color="tokens.text.default"
                    />
                  )}
                  <RadioIcon
                    selected={isSelected}
                    testID={`customize-loan-duration-${id}-radio-icon`}
                  />
                </Inline>
              )}
            </PaymentLoanDurationLabeledItem>
          </Box>
        }
      >
        {lineItems.length > 0 && (
          <Stack
            space={stacks.spacing_100}
            paddingX={stacks.spacing_100}
            paddingBottom={stacks.spacing_100}
          >
            <Divider />
            {lineItems.map((line, index) => (
              <PaymentLoanDurationLabeledItem
                key={index}
                size="sm"
                label={line.label}
                amount={line.amount}
                subtext={line.subtext}
                subtext2={line.subtext2}
              />
            ))}
          </Stack>
        )}
      </AccordionItem>
    </SelectorContainer>
  );
}
