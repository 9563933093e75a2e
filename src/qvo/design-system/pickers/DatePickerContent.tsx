/*
 * Lays out a header, a scrollable strip of days and an error text in one panel. It holds no
 * selection: each choice arrives with its flags already set, and a press hands the whole choice to
 * `onChoose`. The opening position is worked out from the first props and applied once on mount;
 * later changes to them do not move the strip.
 */
import { useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { HorizontalDatePickerItem } from '@qvo/design-system/pickers/HorizontalDatePickerItem';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { DateTime } from '@qvo/utils/dates';

const { stacks } = getTheme().spacing;

const SCROLL_STEP = 50;
const FIRST_OFFSET = 65;
const CENTER_OFFSET = 165;
const RESCHEDULE_CENTER_OFFSET = 20;

const styles = createStyleSheet(({ colors: { tokens }, radius, spacing }) => ({
  panel: {
    base: {
      width: '100%',
      overflow: 'hidden',
      backgroundColor: tokens['surface.default'],
      borderRadius: radius.xxxl,
      borderWidth: 1,
      borderColor: 'transparent',
    },
    variants: { hasError: { true: { borderColor: tokens['border.critical'] } } },
  },
  content: {
    alignItems: 'flex-start',
    gap: spacing.spacing_25,
    paddingHorizontal: spacing.spacing_50,
  },
  // A label under the first or the last date is wider than its cell.
  roomForLabel: { paddingHorizontal: spacing.spacing_112_5 },
}));

/**
 * One entry of the strip. `getDateChoices` builds it from a date or from a bare day number; in the
 * second case `date` is missing, but `chosenDate` is set in both.
 */
export interface DateChoice {
  /** Only where the picker was given dates. */
  date?: DateTime;
  dayNumber: number;
  isSelected: boolean;
  isRecommended: boolean;
  /** What choosing it passes on. */
  chosenDate: DateTime;
}

interface OpeningOptions {
  initialScrollIndex?: number;
  /** Overrides the offset of the first visible date from the start of the strip. */
  scrollCenterOffset?: number;
  isReschedule?: boolean;
}

/**
 * Turns the index of a date into a scroll offset. Index 10 gives 10 * 50 - 165 = 335, or 500 - 20
 * = 480 for a reschedule, which leaves the date close to the start of the strip. Index 3 would
 * give -15 and is held at 0. A missing index, and 0 as well, gives the fixed first offset.
 */
export const getOpeningOffset = ({
  initialScrollIndex,
  isReschedule = false,
  scrollCenterOffset = isReschedule ? RESCHEDULE_CENTER_OFFSET : CENTER_OFFSET,
}: OpeningOptions) =>
  initialScrollIndex
    ? Math.max(0, initialScrollIndex * SCROLL_STEP - scrollCenterOffset)
    : FIRST_OFFSET;

export interface DatePickerLook extends OpeningOptions {
  /** Shows the weekdays, in wider cells. */
  showDayNames?: boolean;
  contentContainerStyleOverride?: StyleProp<ViewStyle>;
  showMonthDisplay?: boolean;
  /** By default the month of the first date. */
  monthToDisplay?: string;
  hideDefaultHeader?: boolean;
  /** Takes the label for accounts that pay through a bank account of their own. */
  showDDAContent?: boolean;
  testID?: string;
}

interface DatePickerContentProps extends DatePickerLook {
  choices: readonly DateChoice[];
  onChoose: (choice: DateChoice) => void;
  hasError?: boolean;
  /**
   * Shown whenever it is not empty, whatever `hasError` says; that flag only colors the border.
   */
  errorMessage?: string;
}

type HeaderProps = Pick<DatePickerLook, 'isReschedule' | 'showDDAContent' | 'testID'> & {
  monthTitle: string;
};

const Header = ({ isReschedule, monthTitle, showDDAContent, testID }: HeaderProps) => {
  const { t } = useTranslation('horizontalDatePicker');

  if (isReschedule) {
    // The title has the form "March 2025", and only the part before the first space is shown here.
    // An empty title leaves out the whole header, without an empty padded box.
    return monthTitle ? (
      <Box paddingY={stacks.spacing_50}>
        <Typography type="body.sm" align="center" color="tokens.text.subdued" testID="month-label">
          {monthTitle.split(' ')[0]}
        </Typography>
      </Box>
    ) : null;
  }
  // Here an empty month title drops only its own line; the instruction above it remains.
  return (
    <Box paddingTop={stacks.spacing_50}>
      <Typography align="center" testID={testID && `${testID}-month-label`}>
        {t('dayOfMonthSelectLabel', { context: showDDAContent ? 'DDA' : undefined })}
      </Typography>
      {monthTitle ? <Typography align="center">{monthTitle}</Typography> : null}
    </Box>
  );
};

/** The panel of the horizontal date picker. */
export const DatePickerContent = ({
  choices,
  onChoose,
  hasError = false,
  errorMessage,
  showDayNames = false,
  contentContainerStyleOverride,
  showMonthDisplay = true,
  monthToDisplay,
  hideDefaultHeader = false,
  showDDAContent,
  isReschedule,
  testID,
  ...opening
}: DatePickerContentProps) => {
  const strip = useRef<ScrollView>(null);
  // The ref keeps the value of the first render. `isReschedule` has to be added back because it
  // was taken out of the props before `opening` collected the rest.
  const openingOffset = useRef(getOpeningOffset({ ...opening, isReschedule }));
  // A layout effect runs before the screen is painted, and the jump is not animated, so the strip
  // should not be seen moving from its start.
  useLayoutEffect(() => {
    strip.current?.scrollTo({ x: openingOffset.current, animated: false });
  }, []);

  // Only the outermost cells need the extra padding, since a label elsewhere can spread over the
  // neighboring cells. An empty list gives undefined, which adds no style.
  const hasLabelAtEnd = choices[0]?.isRecommended || choices.at(-1)?.isRecommended;
  // `||` makes an empty `monthToDisplay` fall back to the month of the first date too. Choices
  // made from day numbers have no date, so without `monthToDisplay` their title is empty.
  const monthTitle = showMonthDisplay
    ? monthToDisplay || (choices[0]?.date?.toFormat('MMMM yyyy') ?? '')
    : '';

  return (
    <Box style={styles.resolve('panel', { hasError })} testID={testID}>
      <Stack space={stacks.spacing_50}>
        {hideDefaultHeader ? null : (
          <Header
            isReschedule={isReschedule}
            monthTitle={monthTitle}
            showDDAContent={showDDAContent}
            testID={testID}
          />
        )}
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[
            styles.content,
            hasLabelAtEnd && styles.roomForLabel,
            contentContainerStyleOverride,
          ]}
          testID={testID && `${testID}-scroll`}
        >
          {choices.map((choice) => (
            <HorizontalDatePickerItem
              key={choice.date?.toISO() ?? choice.dayNumber}
              date={choice.date}
              dayNumber={choice.dayNumber}
              isSelected={choice.isSelected}
              isRecommended={choice.isRecommended}
              onPress={() => onChoose(choice)}
              showDayName={showDayNames}
              dayTestID={`${testID}-day-${choice.dayNumber}`}
            />
          ))}
        </ScrollView>
        {errorMessage ? (
          <Box paddingY={stacks.spacing_50}>
            <Typography type="body.md" align="center" color="tokens.text.critical">
              {errorMessage}
            </Typography>
          </Box>
        ) : null}
      </Stack>
    </Box>
  );
};
