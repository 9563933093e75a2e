/*
 * Shows the two payments of a split bill and, in edit mode, a strip of days for the second one.
 * The parent owns the selected day: a pick goes up through `onDateSelect` and comes back as
 * `selectedDate`, from which the options, the recommended day and the lateness are worked out
 * again on each render. Only the folding of the strip is local state. The parent finishes by
 * calling `confirm` on the ref, which reports the day at once or first opens the late warning,
 * whose continue action then reports it.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { DatePicker, type DateItem } from '@qvo/design-system/pickers/DatePicker';
import {
  DatePickerNudgeBanner,
  getDateNudge,
} from '@qvo/design-system/pickers/DatePickerNudgeBanner';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';

import { LateWarningModal } from './schedule/LateWarningModal';
import { getScheduleDates, toDateOption } from './schedule/scheduleDates';
import { toCalendarDay } from './toCalendarDay';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

export interface PaymentScheduleSelectorHandle {
  /** Reports the selected day, after a warning when it is close to the next bill. */
  confirm: () => void;
}

interface Props {
  ref?: Ref<PaymentScheduleSelectorHandle>;
  billDueDate: DateTime;
  /** Shown for the first payment instead of the bill's due date. */
  firstPaymentDueDate?: DateTime;
  /** Shown after the first payment's date instead of the due date text. */
  firstPaymentLabel?: string;
  /** An ISO text, matched to the options by calendar day. */
  selectedDate: string | null;
  /**
   * Gets the id of the picked option. The parent must pass the day back as `selectedDate`, or the
   * pick will not show.
   */
  onDateSelect: (id: string) => void;
  /** In dollars. */
  firstPaymentAmount: number;
  /** In dollars. */
  secondPaymentAmount: number;
  /**
   * The option can be undefined, for instance when the selected day is not among the offered days,
   * so callers must handle that.
   */
  onScheduleConfirmed?: (option: DateItem | undefined, selectedDate: string | null) => void;
  /** Once a day is selected, the day strip folds away behind a link. */
  showsRescheduleButton?: boolean;
  /** Replaces the default days, 7 to 30 after the due date. */
  availableDates?: readonly DateTime[];
  /** Keeps the day strip open. */
  mandatoryReschedule?: boolean;
  /**
   * In 'view' mode there is no day strip, and `confirm` reports without a late warning.
   */
  mode?: 'edit' | 'view';
  testID?: string;
  /**
   * Looked up in the `multiBill` namespace. Another prefix has to supply the same keys, such as
   * `payment1Label` and `chooseDateLabel`.
   */
  translationKeyPrefix?: string;
  /**
   * The OA variant hides the amounts in both rows and is also passed on to the late warning.
   */
  onboardingVariant?: BillsOnboardingVariant;
  hideFirstPayment?: boolean;
}

/** Shows the two payments of a split bill and lets the user pick the day of the second. */
export function PaymentScheduleSelector({
  ref,
  billDueDate,
  firstPaymentDueDate = billDueDate,
  firstPaymentLabel,
  selectedDate,
  onDateSelect,
  firstPaymentAmount,
  secondPaymentAmount,
  onScheduleConfirmed,
  showsRescheduleButton = false,
  availableDates,
  mandatoryReschedule = false,
  mode = 'edit',
  testID = 'payment-schedule-card',
  translationKeyPrefix = 'customizeSchedule.default',
  onboardingVariant,
  hideFirstPayment = false,
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: translationKeyPrefix });
  const { modalRef, openModal } = useModalRef();
  // Records that the user reopened the strip. It matters only when the strip can fold at all.
  const [isUnfolded, setIsUnfolded] = useState(false);

  const { options, selected, recommended, isLate } = getScheduleDates(
    billDueDate,
    availableDates,
    selectedDate,
  );
  const isEditing = mode === 'edit';
  const isOa = onboardingVariant === BillsOnboardingVariant.OA;
  const canFold = isEditing && showsRescheduleButton && !mandatoryReschedule;
  // With folding allowed and no day selected, the strip is open. Picking a day folds it, the
  // reschedule link opens it again, and the next pick folds it once more.
  const isFolded = canFold && Boolean(selectedDate) && !isUnfolded;
  const showsStrip = isEditing && !isFolded;
  // The selected day need not be one of the options.
  const shownDay = selectedDate
    ? toDateOption(getDateTimeFromISO(toCalendarDay(selectedDate)))
    : undefined;

  // Edit mode reports the matching option. View mode reports the day built from `selectedDate`
  // itself, since that day may be missing from the options.
  const report = () => onScheduleConfirmed?.(isEditing ? selected : shownDay, selectedDate);
  // Without a dependency list the handle is rebuilt on every render, so `confirm` works with the
  // current selection and callbacks. A fixed list could make it report an earlier day.
  useImperativeHandle(ref, () => ({ confirm: isEditing && isLate ? openModal : report }));

  const selectDate = (id: string) => {
    onDateSelect(id);
    // Folds the strip again after a pick made through the reschedule link.
    setIsUnfolded(false);
  };

  const firstDate = firstPaymentDueDate.toFormat('MMM d');
  // Shared by the picker and the nudge banner, so that both judge the same days and the same
  // selection.
  const strip = { dates: options, selectedDate: selected?.id, recommendedDateId: recommended?.id };
  // The second row names the day only while the strip is closed, for example "Mar 12"; with the
  // strip open it shows the prompt to choose a date. The strip's month label comes from the first
  // option alone, even when later days fall in the next month.
  return (
    <>
      <StackCard testID={testID}>
        {hideFirstPayment ? null : (
          <StackCard.Tile>
            <Box testID="payment-1-tile">
              <PaymentRow
                label={t('payment1Label')}
                amount={isOa ? undefined : firstPaymentAmount}
                date={
                  firstPaymentLabel
                    ? `${firstDate} ${firstPaymentLabel.trim()}`
                    : t('billDueDate', { billDueDate: firstDate })
                }
                testID="payment-1-row"
              />
            </Box>
          </StackCard.Tile>
        )}
        <StackCard.Tile>
          <Stack space={stacks.spacing_100} testID="payment-2-tile">
            <PaymentRow
              label={t('payment2Label')}
              amount={isOa ? undefined : secondPaymentAmount}
              date={
                shownDay && !showsStrip ? `${shownDay.month} ${shownDay.day}` : t('chooseDateLabel')
              }
              testID="payment-2-row"
            />
            {showsStrip ? (
              <DatePicker
                {...strip}
                onDateSelect={selectDate}
                monthLabel={options[0]?.month ?? ''}
                recommendedLabel={t('recommendedLabel')}
                backgroundColor={colors.tokens['background.lighter']}
                variant="dark"
                testID="date-picker"
              />
            ) : null}
          </Stack>
        </StackCard.Tile>
        {isFolded ? (
          <Box paddingY={stacks.spacing_50} testID="reschedule-tile">
            <LinkButton
              label={t('rescheduleButton')}
              onPress={() => setIsUnfolded(true)}
              testID="reschedule-button"
            />
          </Box>
        ) : null}
        {showsStrip && getDateNudge(strip) ? (
          <DatePickerNudgeBanner {...strip} testID="date-picker-nudge-banner" />
        ) : null}
      </StackCard>
      <LateWarningModal
        ref={modalRef}
        billDueDate={billDueDate}
        selected={selected}
        recommended={recommended}
        isOa={isOa}
        onContinue={report}
      />
    </>
  );
}

interface PaymentRowProps {
  label: string;
  /**
   * In dollars. Undefined hides the line, while 0 still shows as $0.00.
   */
  amount?: number;
  date: string;
  testID: string;
}

/**
 * Amounts get two decimals and no thousands separator: 1234.5 shows as $1234.50.
 */
const PaymentRow = ({ label, amount, date, testID }: PaymentRowProps) => (
  <Columns space={stacks.spacing_50} alignY="center" paddingX={stacks.spacing_25} testID={testID}>
    <Column sizing="content">
      <Typography type="label">{label}</Typography>
      {amount === undefined ? null : (
        <Typography color="tokens.text.subdued">{`$${amount.toFixed(2)}`}</Typography>
      )}
    </Column>
    <Column>
      <Typography type="button" color="tokens.text.subdued" align="right">
        {date}
      </Typography>
    </Column>
  </Columns>
);
