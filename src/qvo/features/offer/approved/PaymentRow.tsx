/*
 * Draws one line of a payment list: an icon, a title and an amount, with an optional older amount
 * struck through and an optional subtitle underneath. It only places the strings it is given and
 * does no formatting.
 */
import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface PaymentRowProps {
  icon: ReactNode;
  title: string;
  subtitle?: string;
  amount: string;
  /**
   * Sits before the current amount. Undefined or an empty string leaves it out.
   */
  strikethroughAmount?: string;
  /**
   * Also the prefix for the ids of the inner texts: a row called fee gives fee-title, fee-amount,
   * fee-original-amount and fee-subtitle, so renaming it changes them together.
   */
  testID: string;
}

export const PaymentRow = ({
  icon,
  title,
  subtitle,
  amount,
  strikethroughAmount,
  testID,
}: PaymentRowProps) => (
  <Stack space={stacks.spacing_25} testID={testID}>
    <Columns space={stacks.spacing_50} alignY="top">
      <Column sizing="content">{icon}</Column>
      <Column>
        <Typography type="header.sm" testID={`${testID}-title`}>
          {title}
        </Typography>
      </Column>
      {strikethroughAmount ? (
        <Typography
          type="number"
          color="tokens.text.subdued"
          lineThrough
          testID={`${testID}-original-amount`}
        >
          {strikethroughAmount}
        </Typography>
      ) : null}
      <Typography type="number" testID={`${testID}-amount`}>
        {amount}
      </Typography>
    </Columns>
    {subtitle ? (
      <Box paddingLeft={stacks.spacing_200}>
        <Typography type="body.md" color="tokens.text.subdued" testID={`${testID}-subtitle`}>
          {subtitle}
        </Typography>
      </Box>
    ) : null}
  </Stack>
);
