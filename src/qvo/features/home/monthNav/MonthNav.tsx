import { Pressable } from 'react-native';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

import { MonthNavigation } from './MonthNavigation';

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
  const isFlagOn = useFeatureFlag(AmplitudeFeatureFlag.ToggleNextMonth);
  const bpDate = currentBpDate ?? originalBpDate;

  return (
    // As one accessible element it would hide the month buttons from screen readers.
    <Pressable
      accessible={false}
      onLongPress={props.onDevMenuPress}
      testID="month-nav-dev-menu-trigger"
    >
      {bpDate ? (
        <MonthNavigation
          bpDate={bpDate}
          bpStartDate={originalBpDate}
          onMonthChange={props.handleMonthChange}
          hasButtons={isFlagOn && !props.isOrvaVozezare && !props.isBillStatusLoading}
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
