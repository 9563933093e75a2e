/*
 * Renders the top of home: a month row, with the street address below it when there is one. The
 * date shown is the one the user has moved to, or the original date until then. That date goes
 * down to MonthNavigationContainer, and a press on a month button comes back up through
 * handleMonthChange, so the parent owns the selected month. A long press anywhere on the header
 * calls onDevMenuPress.
 */
import { Pressable } from 'react-native';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Typography } from '@qvo/design-system/theme/Typography';

import { MonthNavigationContainer } from './MonthNavigation';

interface Props {
  customerAddress?: { streetAddress?: string };
  currentBpDate?: string;
  originalBpDate?: string;
  isOrvaVozezare: boolean;
  isBillStatusLoading: boolean;
  handleMonthChange: (bpDate: string) => void;
  isNotCoveredState: boolean;
  onDevMenuPress?: () => void;
}

/** The header of home: the month, the buttons that step through months, and the address. */
export function MonthNav({ customerAddress, currentBpDate, originalBpDate, ...props }: Props) {
  // With neither date the month row is left out, but the address still renders.
  const bpDate = currentBpDate ?? originalBpDate;

  return (
    // As one accessible element it would hide the month buttons from screen readers.
    <Pressable
      accessible={false}
      onLongPress={props.onDevMenuPress}
      testID="month-nav-dev-menu-trigger"
    >
      {bpDate ? (
        <MonthNavigationContainer
          bpDate={bpDate}
          bpStartDate={originalBpDate}
          onMonthChange={props.handleMonthChange}
          isOrvaVozezare={props.isOrvaVozezare}
          isBillStatusLoading={props.isBillStatusLoading}
          nudgesToNextMonth={props.isNotCoveredState}
        />
      ) : null}
      {customerAddress?.streetAddress ? (
        <SessionReplayMaskAll>
          <Typography type="body.md" testID="address-component">
            {customerAddress.streetAddress}
          </Typography>
        </SessionReplayMaskAll>
      ) : null}
    </Pressable>
  );
}
