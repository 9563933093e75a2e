/*
 * Draws one row of a schedule: icon, label and amount on the first line, and an optional second
 * line with a subtext and an extra node. Both lines begin with a column of the same width, which
 * puts the subtext right under the label. The membership fee has its own icon; other categories,
 * or none, get the calendar.
 */
import type { ReactNode } from 'react';

import { CalendarUpdatedIcon, TransactionOutlineIcon } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
/**
 * Sizes both the icon and the empty box below it; if the two differed, label and subtext would no
 * longer line up.
 */
const ICON_SIZE = 24;

interface ScheduleRowProps {
  category?: PaymentStatusFullCategory;
  label?: string;
  amount: string;
  amountType?: TypographyProps['type'];
  subtext?: string;
  /**
   * Enough to bring up the second line by itself, even without a subtext.
   */
  info?: ReactNode;
  testID: string;
}

export const ScheduleRow = ({
  category,
  label,
  amount,
  amountType = 'number',
  subtext,
  info,
  testID,
}: ScheduleRowProps) => {
  // Has a capital because JSX reads a lowercase tag as the name of a native element, not as a
  // variable.
  const Icon =
    category === PaymentStatusFullCategory.MMF ? TransactionOutlineIcon : CalendarUpdatedIcon;
  return (
    <Stack space={stacks.spacing_25} testID={testID}>
      <Columns space={stacks.spacing_50} alignY="center">
        <Icon width={ICON_SIZE} height={ICON_SIZE} color={tokens['icon.primary']} />
        <Column>
          <Typography>{label}</Typography>
        </Column>
        <Typography type={amountType}>{amount}</Typography>
      </Columns>
      {subtext || info ? (
        <Columns space={stacks.spacing_50} alignY="center">
          <Box width={ICON_SIZE} height={ICON_SIZE} />
          <Typography type="body.md" color="tokens.text.subdued">
            {subtext}
          </Typography>
          {info}
        </Columns>
      ) : null}
    </Stack>
  );
};
