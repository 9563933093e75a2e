/*
 * Lays out one labelled amount: an icon column on the left, then a label row, an amount row and up
 * to two subtexts. The accordion and the first layout variant both build their rows from it,
 * choosing a text size and a subtext side. The numeric icon constants let plain data name an icon
 * without importing a component, and the icons table turns them into drawings at render time.
 */
import type { ReactNode } from 'react';

import {
  BanknotesIcon,
  CalendarIcon,
  CreditCardIcon,
  FullBillIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

const {
  colors: { tokens },
  spacing,
} = getTheme();
/**
 * Used for the icon and for the box around it. The box is rendered even without an icon, so rows
 * with and without one keep their labels aligned.
 */
const ICON_SIZE = spacing.spacing_150;

export const PaymentLoanDurationLabeledItemIcon = Object.freeze({
  CREDIT_CARD: 0,
  BANK_NOTES: 1,
  CALENDAR: 2,
  FULL_BILL: 3,
});
export type PaymentLoanDurationLabeledItemIcon =
  (typeof PaymentLoanDurationLabeledItemIcon)[keyof typeof PaymentLoanDurationLabeledItemIcon];

/**
 * Typed as a Record over the constants, so adding a constant without a drawing is a type error.
 */
const icons: Record<PaymentLoanDurationLabeledItemIcon, Drawing> = {
  [PaymentLoanDurationLabeledItemIcon.CREDIT_CARD]: CreditCardIcon,
  [PaymentLoanDurationLabeledItemIcon.BANK_NOTES]: BanknotesIcon,
  [PaymentLoanDurationLabeledItemIcon.CALENDAR]: CalendarIcon,
  [PaymentLoanDurationLabeledItemIcon.FULL_BILL]: FullBillIcon,
};

export interface PaymentLoanDurationLabeledItemProps {
  icon?: PaymentLoanDurationLabeledItemIcon;
  label: string;
  /** In cents. */
  amount?: number;
  subtext?: string;
  subtext2?: string;
  /**
   * 'right' puts subtext beside the amount and subtext2 on a line below it; 'left' joins both on
   * one line under the amount.
   */
  subtextAlign?: 'left' | 'right';
  size?: 'default' | 'sm';
  /** At the top right. */
  children?: ReactNode;
  testID?: string;
}

export function PaymentLoanDurationLabeledItem({
  icon,
  label,
  amount,
  subtext,
  subtext2,
  subtextAlign = 'right',
  size = 'default',
  children,
  testID,
}: PaymentLoanDurationLabeledItemProps) {
  // Compared with undefined rather than tested for truthiness, because CREDIT_CARD is 0 and would
  // otherwise lose its icon.
  const Icon = icon === undefined ? undefined : icons[icon];
  const isOnTheRight = subtextAlign === 'right';
  // Missing parts are filtered out before joining, so no stray bar appears: "origination fee" and
  // "35.99% APR" give "origination fee | 35.99% APR", while the fee alone gives "origination fee".
  // An empty result renders no line at all.
  const textsBelow = isOnTheRight ? '' : [subtext, subtext2].filter(Boolean).join(' | ');

  return (
    <Columns space={spacing.stacks.spacing_50} testID={testID}>
      <Box width={ICON_SIZE}>
        {Icon && <Icon width={ICON_SIZE} height={ICON_SIZE} color={tokens['icon.brand.subdued']} />}
      </Box>
      <Column>
        <Stack space={spacing.stacks.spacing_12_5}>
          <Columns alignX="between" space={spacing.stacks.spacing_50}>
            <Column>
              <Typography type="label.sm" color="tokens.text.subdued">
                {label}
              </Typography>
            </Column>
            {children}
          </Columns>
          <Columns alignX="between" alignY="bottom" space={spacing.stacks.spacing_50}>
            <Typography type={size === 'sm' ? 'number.bold' : 'hero.sm.number'}>
              {formatDollarAmount(amount)}
            </Typography>
            {isOnTheRight && !!subtext && (
              <Column>
                <Typography type="body.sm" align="right">
                  {subtext}
                </Typography>
              </Column>
            )}
          </Columns>
          {isOnTheRight && !!subtext2 && (
            <Typography type="body.xs" align="right">
              {subtext2}
            </Typography>
          )}
          {!!textsBelow && <Typography type="body.sm">{textsBelow}</Typography>}
        </Stack>
      </Column>
    </Columns>
  );
}
