/*
 * Shows one scheduled payment as a card: a title with the total, the rows of `FeeBreakdown` and,
 * if wanted, a day picker with a nudge below it. A picked day goes two ways, into local state,
 * which changes the title at once, and to the parent through `onSelectDate`. The parent's
 * `selectedDay` seeds the title and from then on affects just the nudge.
 */
import { useState, type ComponentProps } from 'react';

import { CalendarUpdatedIcon } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { HorizontalDatePicker } from '@qvo/design-system/pickers/HorizontalDatePicker';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { HorizontalDatePickerNudgeMessage } from '@qvo/features/reschedule/HorizontalDatePickerNudgeMessage';
import type { DatePickerNudgeVariant } from '@qvo/features/reschedule/useDatePickerNudgeVariant';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { DateTime, ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { FeeBreakdown, type FeeBreakdownProps } from './FeeBreakdown';

const { stacks } = getTheme().spacing;

interface PricingPaymentScheduleBreakdownProps
  extends
    Partial<ComponentProps<typeof HorizontalDatePicker>>,
    Pick<FeeBreakdownProps, 'showTotalFees' | 'pricingOfferData' | 'onFeeInfoPress'> {
  paymentData: Pick<PaymentStatusFull, 'displayTitle' | 'totalAmountCents' | 'lineItems'>;
  /** Shows the day picker, which takes the remaining props. */
  showReschedule?: boolean;
  /**
   * Day of the month that the title names at first. With 0, the default, or `null` the title is
   * the payment's `displayTitle` instead; `null` also suppresses `nudgeVariant`.
   */
  selectedDay?: number | null;
  nudgeVariant?: DatePickerNudgeVariant;
  shouldShowSaveOnInterestNudge?: boolean;
}

/** One scheduled payment with its fees and, optionally, a picker for its day. */
export function PricingPaymentScheduleBreakdown({
  paymentData,
  showReschedule = false,
  selectedDay = 0,
  nudgeVariant,
  onSelectDate,
  shouldShowSaveOnInterestNudge = false,
  showTotalFees = false,
  pricingOfferData,
  onFeeInfoPress,
  testID,
  ...picker
}: PricingPaymentScheduleBreakdownProps) {
  // `useState` reads `selectedDay` on the first render only, so the title afterwards follows the
  // picker and not the prop.
  const [titleDay, setTitleDay] = useState(selectedDay);

  const selectDate = (date: DateTime) => {
    setTitleDay(date.day);
    onSelectDate?.(date);
  };
  // An omitted day has already become 0 through the default, so `null` is the one value that
  // switches this nudge off.
  const dayNudge = selectedDay === null ? undefined : nudgeVariant;
  // The interest-free nudge takes precedence and appears even for a `null` day, which it receives
  // as 0. With the flag set and a day of 5 the result is `{ variant: 'interestFree', selectedDay:
  // 5 }`, whatever `nudgeVariant` holds.
  const nudge: DatePickerNudgeVariant | undefined = shouldShowSaveOnInterestNudge
    ? { variant: 'interestFree', selectedDay: selectedDay ?? 0 }
    : dayNudge;

  // The base amount is subdued when the total row is switched off. On the picker,
  // `showMonthDisplay` follows the spread props, so a caller's value for it has no effect. The
  // picker gets a test ID just when the card has one, which avoids an ID that begins with
  // "undefined".
  return (
    <Surface
      variant="outlined"
      radius="xxxl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      testID={testID}
    >
      <Columns space={stacks.spacing_50} alignY="center">
        <CalendarUpdatedIcon />
        <Column>
          <Typography type="header.sm">
            {titleDay ? `${ordinalSuffixFor(titleDay)} of the month` : paymentData.displayTitle}
          </Typography>
        </Column>
        <Typography type="number.bold">
          {formatDollarAmount(paymentData.totalAmountCents)}
        </Typography>
      </Columns>
      <FeeBreakdown
        lineItems={paymentData.lineItems}
        showTotalFees={showTotalFees}
        pricingOfferData={pricingOfferData}
        onFeeInfoPress={onFeeInfoPress}
        styleBaseAsSubdued={!showTotalFees}
      />
      {showReschedule && (
        <>
          <Divider />
          <HorizontalDatePicker
            {...picker}
            showMonthDisplay={false}
            onSelectDate={selectDate}
            testID={testID && `${testID}-date-picker`}
          />
          {nudge && (
            <Box testID="date-picker-nudge-container">
              <HorizontalDatePickerNudgeMessage variant={nudge} />
            </Box>
          )}
        </>
      )}
    </Surface>
  );
}
