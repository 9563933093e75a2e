/*
 * Draws one row of a payment schedule: a small ring filled to a percentage, a label and an amount
 * that is already formatted. The ring is two circles of the same geometry, a full track and an arc
 * on top of it.
 */
import { Circle, Svg } from 'react-native-svg';

import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

const SIZE = 24;
const STROKE = 5;
/**
 * A stroke is centred on its path, so half of it lies outside the radius. (24 - 5) / 2 = 9.5, and
 * 9.5 + 2.5 = 12 just reaches the edge without being clipped.
 */
const RADIUS = (SIZE - STROKE) / 2;
/**
 * The circumference, about 59.7, turns a percentage into a dash length: 25 gives a dash of about
 * 14.9. The gap is a whole circumference, so no second dash appears on the ring.
 */
const LENGTH = 2 * Math.PI * RADIUS;

const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

const ProgressRing = ({ progress }: { progress: number }) => (
  <Svg width={SIZE} height={SIZE} aria-valuenow={progress} testID="schedule-progress">
    <Circle {...ring} stroke={tokens['surface.callout']} />
    <Circle
      {...ring}
      stroke={tokens['surface.brand.dark']}
      strokeDasharray={[(LENGTH * progress) / 100, LENGTH]}
      // Start at 12 o'clock.
      transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
    />
  </Svg>
);

interface PaymentLoanScheduleItemProps {
  label: string;
  amount: string;
  /** From 0 to 100. */
  progress: number;
}

export const PaymentLoanScheduleItem = ({
  label,
  amount,
  progress,
}: PaymentLoanScheduleItemProps) => (
  <Columns space={stacks.spacing_75} alignY="center">
    <ProgressRing progress={progress} />
    <Column>
      <Typography>{label}</Typography>
    </Column>
    <Typography type="number">{amount}</Typography>
  </Columns>
);
