/*
 * Draws a card for a single payment: its title and total on top, then a row for each line item,
 * then whatever the caller adds. It holds no state and does no arithmetic, so the total shown is
 * the one in the data, even if the lines add up to something else.
 */
import type { ReactNode } from 'react';

import { Surface } from '@qvo/design-system/cards/Surface';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface PricingPaymentScheduleBreakdownProps {
  /**
   * A payment without `lineItems` gets an empty list and shows just its title and total. The rows
   * are keyed by their position, as a line item type may occur twice.
   */
  paymentData: PaymentStatusFull;
  /**
   * Comes after the line items within the same stack, so it gets the same spacing as they do.
   */
  children?: ReactNode;
  testID: string;
}

/** One payment with the lines that it is made of. */
export const PricingPaymentScheduleBreakdown = ({
  paymentData: { displayTitle, totalAmountCents, lineItems = [] },
  children,
  testID,
}: PricingPaymentScheduleBreakdownProps) => (
  <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100} testID={testID}>
    <Stack space={stacks.spacing_50}>
      <Columns alignX="between">
        <Typography type="header.sm">{displayTitle}</Typography>
        <Typography type="number">{formatDollarAmount(totalAmountCents)}</Typography>
      </Columns>
      {lineItems.map((line, index) => (
        <Columns key={index} alignX="between">
          <Typography type="body.md" color="tokens.text.subdued">
            {line.displayTitle}
          </Typography>
          <Typography type="body.md" color="tokens.text.subdued">
            {formatDollarAmount(line.amountCents)}
          </Typography>
        </Columns>
      ))}
      {children}
    </Stack>
  </Surface>
);
