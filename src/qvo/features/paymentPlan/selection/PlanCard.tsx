/*
 * Draws the frame of a plan card: a title row, one row for each payment, and then whatever the
 * caller passes as children. It keeps no state, and its look depends on the props alone.
 */
import type { ReactNode } from 'react';

import { CalendarIconMicro } from '@qvo/assets/icons';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmountRow } from '@qvo/features/fees/AmountRow';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import type { PaymentPlanOption } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface PlanCardProps {
  title: string;
  /**
   * Without it the card has no info button.
   */
  onInfoPress?: () => void;
  /** Marks the card as the current plan. */
  badge?: string;
  /**
   * Shown in the given order and keyed by position, so two payments with the same label do not
   * clash. Undefined gives no rows.
   */
  payments?: PaymentPlanOption['payments'];
  /**
   * Also the base for the info button, whose id is this one plus `-info`.
   */
  testID: string;
  children?: ReactNode;
}

/**
 * `badge` decides three things at once: the pill, the border colour and a border width of 2
 * instead of 1. An empty string counts as no badge.
 */
export const PlanCard = ({
  title,
  onInfoPress,
  badge,
  payments,
  testID,
  children,
}: PlanCardProps) => (
  <Box
    radius="xxxl"
    border={badge ? 'tokens.border.pressed' : 'tokens.border.subdued'}
    borderWidth={badge ? 2 : 1}
    padding={stacks.spacing_100}
    gap={stacks.spacing_75}
    testID={testID}
  >
    <Columns space={stacks.spacing_50} alignX="between" alignY="center">
      <Columns space={stacks.spacing_25} alignY="center">
        <Typography type="section.title">{title}</Typography>
        {onInfoPress && (
          <InfoButton subject={title} onPress={onInfoPress} testID={`${testID}-info`} />
        )}
      </Columns>
      {badge ? <Pill label={badge} /> : null}
    </Columns>
    {payments?.map(({ label, amountCent }, index) => (
      <Columns key={index} space={stacks.spacing_50} alignY="center">
        <CalendarIconMicro />
        <Column>
          <AmountRow label={label} amount={formatDollarAmount(amountCent)} />
        </Column>
      </Columns>
    ))}
    {children}
  </Box>
);
