/*
 * Lays out one activity entry from ready-made values: an icon, a title with two detail lines, and
 * an amount in cents formatted at the right, all inside the shared `ActivityRow`. It holds no
 * state and knows nothing of payments, so callers translate texts and format dates first.
 */
import type { ReactNode } from 'react';

import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

import { ActivityRow, DetailLine } from './rows/ActivityRow';

interface Props {
  icon: ReactNode;
  title: string;
  subtitle?: string;
  date?: string;
  amountCents?: number;
  showCents?: boolean;
  testID?: string;
}

/** A plain row of an activity list. */
export function ActivityListItem({
  icon,
  title,
  subtitle,
  date,
  amountCents,
  showCents = true,
  testID = 'activity-list-item',
}: Props) {
  return (
    <ActivityRow
      icon={icon}
      trailing={
        <Typography type="number" align="right">
          {formatDollarAmount(amountCents, { showCents })}
        </Typography>
      }
      testID={testID}
    >
      <Typography type="label">{title}</Typography>
      <DetailLine>{subtitle}</DetailLine>
      <DetailLine>{date}</DetailLine>
    </ActivityRow>
  );
}
