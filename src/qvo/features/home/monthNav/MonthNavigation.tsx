/*
 * Draws the name of the selected month and, when allowed, a previous and a next button. The
 * container turns dates, a feature flag and loading state into plain props; the view below it only
 * draws them. A direction that isn't available arrives as a missing handler, which both disables
 * its button and, for the next month, turns off the nudge. Presses run the handlers from
 * useMonthNavigation, which report a new date to the parent instead of keeping one here.
 */
import { MonthNavChevronLeftIcon, MonthNavChevronRightIcon, type Drawing } from '@qvo/assets/icons';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

import { NudgeTooltip } from './NudgeTooltip';
import { useMonthNavigation } from './useMonthNavigation';

const { colors, spacing } = getTheme();
/**
 * Also the minimum height of the row, so the row doesn't shrink while the buttons are hidden.
 */
const BUTTON_SIZE = spacing.spacing_275;

interface Props {
  selectedMonth: string;
  hasButtons: boolean;
  nudgesToNextMonth: boolean;
  /** A button without a handler is disabled. */
  onPreviousMonth?: () => void;
  onNextMonth?: () => void;
}

/**
 * Takes the date options straight from the hook's parameter, so a change to those options reaches
 * the callers of the container too.
 */
type ContainerProps = Parameters<typeof useMonthNavigation>[0] & {
  isOrvaVozezare: boolean;
  isBillStatusLoading: boolean;
  nudgesToNextMonth: boolean;
};

/** Decides whether the user can change the month, and in which direction. */
export function MonthNavigationContainer({
  isOrvaVozezare,
  isBillStatusLoading,
  nudgesToNextMonth,
  ...dates
}: ContainerProps) {
  const isFlagOn = useFeatureFlag(AmplitudeFeatureFlag.ToggleNextMonth);
  const month = useMonthNavigation(dates);

  // While the bill status loads the buttons are removed, not disabled. This also unmounts the
  // tooltip, so its delay starts over once they return.
  return (
    <MonthNavigation
      selectedMonth={month.selectedMonth}
      hasButtons={isFlagOn && !isOrvaVozezare && !isBillStatusLoading}
      nudgesToNextMonth={nudgesToNextMonth}
      onPreviousMonth={month.shouldShowPreviousButton ? month.handlePreviousMonth : undefined}
      onNextMonth={month.shouldShowNextButton ? month.handleNextMonth : undefined}
    />
  );
}

function MonthNavigation({
  selectedMonth,
  hasButtons,
  nudgesToNextMonth,
  onPreviousMonth,
  onNextMonth,
}: Props) {
  // The nudge needs a next month to point at: after a step to the following month onNextMonth is
  // undefined, and the tooltip goes with it.
  return (
    <Columns alignY="center" style={{ minHeight: BUTTON_SIZE }} testID="month-navigation">
      <Column>
        <Typography type="hero.md">{selectedMonth} rent</Typography>
      </Column>
      {hasButtons && (
        <>
          <MonthButton
            icon={MonthNavChevronLeftIcon}
            label="Previous month"
            disabledHint="No earlier month available"
            onPress={onPreviousMonth}
            testID="previous-month"
          />
          <NudgeTooltip
            isVisible={nudgesToNextMonth && Boolean(onNextMonth)}
            translationNamespace="accountState"
            translationKey="rentNotCoveredTooltip"
            arrowPosition="right"
            testID="next-month-tooltip"
          >
            <MonthButton
              icon={MonthNavChevronRightIcon}
              label="Next month"
              disabledHint="No later month available"
              onPress={onNextMonth}
              testID="next-month"
            />
          </NudgeTooltip>
        </>
      )}
    </Columns>
  );
}

interface MonthButtonProps {
  icon: Drawing;
  label: string;
  disabledHint: string;
  /** Without it the button is disabled. */
  onPress?: () => void;
  testID: string;
}

/**
 * Renders a real button when there is a handler, and otherwise a look-alike of the same size that
 * can't be pressed.
 */
function MonthButton({ icon, label, disabledHint, onPress, testID }: MonthButtonProps) {
  const look = { icon, iconSize: 24, backgroundColor: colors.tokens['surface.default'] };
  if (onPress) {
    return (
      <CircleIconButton
        {...look}
        size={BUTTON_SIZE}
        onPress={onPress}
        accessibilityLabel={label}
        testID={testID}
      />
    );
  }
  // Screen readers still find the disabled button, under the same label, and the hint tells why it
  // does nothing.
  return (
    <Box
      accessible
      accessibilityRole="button"
      accessibilityState={{ disabled: true }}
      accessibilityLabel={label}
      accessibilityHint={disabledHint}
      testID={testID}
    >
      <CircleIcon
        {...look}
        buttonSize={BUTTON_SIZE}
        iconColor={colors.tokens['icon.subdued.disabled']}
      />
    </Box>
  );
}
