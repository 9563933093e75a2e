/*
 * Draws one day as a round button with room for labels below it. The caller decides what is
 * selected and recommended; the item itself works out only whether its date is today. Without a
 * date it still shows a day number, but neither a weekday nor the mark for today.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';
import { DateTime } from '@qvo/utils/dates';

/** The largest texts that a cell has room for. */
const LARGEST_FONT_SCALE = 1.2;

/**
 * The label slot has no content in the layout flow, because its labels are positioned absolutely.
 * It therefore needs `alignSelf: 'stretch'` to take the width of the circle: at 40 px, -100% and
 * 300% give a label area from -40 to 80, centered under the day. Its fixed height is kept without
 * labels too, so days with and without one line up. The thicker border of a selected day does not
 * enlarge its circle, as width and height include the border.
 */
const styles = createStyleSheet(({ colors: { tokens }, fontSize, radius, spacing }) => ({
  cell: {
    base: { alignItems: 'center', padding: 2 },
    variants: {
      withDayName: {
        true: { width: spacing.spacing_375 },
        false: { width: spacing.spacing_275 },
      },
      withTwoLabels: { true: { paddingBottom: spacing.spacing_100 } },
    },
  },
  column: {
    base: { alignItems: 'center', justifyContent: 'center', gap: spacing.spacing_25 },
    variants: {
      withDayName: {
        true: { height: spacing.spacing_500 },
        false: { minHeight: spacing.spacing_500 },
      },
    },
  },
  circle: {
    base: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.full,
      borderWidth: 1,
      borderColor: tokens['border.action.default'],
      backgroundColor: tokens['surface.subdued'],
    },
    variants: {
      withDayName: { true: { width: 50, height: 50 }, false: { width: 40, height: 40 } },
      selected: {
        true: {
          borderWidth: 2,
          borderColor: tokens['border.pressed'],
          backgroundColor: tokens['action.primary.pressed'],
        },
      },
    },
  },
  dayName: { fontSize: fontSize.xxs, lineHeight: fontSize.xs, marginBottom: 2 },
  labelSlot: { alignSelf: 'stretch', height: spacing.spacing_125 },
  // The labels are wider than a cell and overlap its neighbors.
  labels: { position: 'absolute', top: spacing.spacing_25, left: '-100%', width: '300%' },
}));

interface LabelProps {
  text: string;
  testID: string;
}

const Label = ({ text, testID }: LabelProps) => (
  <Typography
    type="body.sm"
    align="center"
    color="tokens.text.subdued"
    maxFontSizeMultiplier={LARGEST_FONT_SCALE}
    testID={testID}
  >
    {text}
  </Typography>
);

interface HorizontalDatePickerItemProps {
  date?: DateTime;
  /** By default the date's day of the month. */
  dayNumber?: number;
  isSelected?: boolean;
  isRecommended?: boolean;
  onPress?: () => void;
  /** Shows the weekday, and "Today" where it applies. */
  showDayName?: boolean;
  testID?: string;
  /**
   * Goes on the button, not on the outer cell. `testID` serves only as its default.
   */
  dayTestID?: string;
}

/** One day of the horizontal date picker. */
export const HorizontalDatePickerItem = ({
  date,
  dayNumber = date?.day,
  isSelected = false,
  isRecommended = false,
  onPress,
  showDayName = false,
  testID,
  dayTestID = testID,
}: HorizontalDatePickerItemProps) => {
  // The first namespace is the default one, so only keys from `reschedule` need a prefix.
  const { t } = useTranslation(['horizontalDatePicker', 'reschedule']);
  // With neither a date nor a number there is nothing to show. A day number of 0 would pass, as
  // only undefined is caught.
  if (dayNumber === undefined) return null;

  const textColor = isSelected ? 'tokens.text.onDark' : 'tokens.text.action';
  // Compared at each render, so a strip left open past midnight keeps the old mark until it
  // renders again. The mark depends on `showDayName` as well: in the narrow cells today gets no
  // label.
  const isMarkedToday = showDayName && Boolean(date?.hasSame(DateTime.now(), 'day'));

  // Both labels together take two lines, and the slot has a fixed height that does not grow with
  // them; the extra bottom padding of `withTwoLabels` makes room for the second line. With a
  // single label the cell keeps its usual padding.
  return (
    <View
      style={styles.resolve('cell', {
        withDayName: showDayName,
        withTwoLabels: isMarkedToday && isRecommended,
      })}
    >
      <View style={styles.resolve('column', { withDayName: showDayName })}>
        <Pressable
          accessibilityRole="button"
          aria-selected={isSelected}
          onPress={onPress}
          style={styles.resolve('circle', { withDayName: showDayName, selected: isSelected })}
          testID={dayTestID}
        >
          {showDayName && date ? (
            <Typography
              type="body.sm"
              color={textColor}
              maxFontSizeMultiplier={LARGEST_FONT_SCALE}
              style={styles.dayName}
              testID={`horizontal-date-picker-day-name-${dayNumber}`}
            >
              {date.toFormat('EEE')}
            </Typography>
          ) : null}
          <Typography
            weight={isSelected ? 'bold' : 'regular'}
            color={textColor}
            maxFontSizeMultiplier={LARGEST_FONT_SCALE}
          >
            {dayNumber}
          </Typography>
        </Pressable>
        <View style={styles.labelSlot}>
          <View style={styles.labels} pointerEvents="none">
            {isMarkedToday ? (
              <Label text={t('reschedule:todayLabel')} testID="today-label" />
            ) : null}
            {isRecommended ? (
              <Label text={t('recommendedDateLabel')} testID="recommended-label" />
            ) : null}
          </View>
        </View>
      </View>
    </View>
  );
};
