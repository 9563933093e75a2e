/*
 * Sets a repayment amount in large type with its suffix in smaller type after it, and places any
 * `children` in the same row to the right.
 */
import type { ReactNode } from 'react';

import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface PaymentLoanDurationBreakdownHeaderProps {
  /** In cents. */
  repaymentAmount: number;
  /**
   * Follows the amount after an explicit space. It is nested in the amount's text, so the two read
   * as one phrase.
   */
  repaymentAmountSuffix: string;
  /** At the top right. */
  children?: ReactNode;
}

export const PaymentLoanDurationBreakdownHeader = ({
  repaymentAmount,
  repaymentAmountSuffix,
  children,
}: PaymentLoanDurationBreakdownHeaderProps) => (
  <Columns space={stacks.spacing_50} alignY="top">
    <Column>
      <Typography type="hero.sm.number">
        {formatDollarAmount(repaymentAmount)}{' '}
        <Typography type="header.sm">{repaymentAmountSuffix}</Typography>
      </Typography>
    </Column>
    {children}
  </Columns>
);
