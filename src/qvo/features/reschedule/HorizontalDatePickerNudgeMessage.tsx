/*
 * Shows the banner, and in one case a footnote, that goes with the day picked in the date picker.
 * The variant computed elsewhere selects an entry in the nudges table, which supplies the banner's
 * look, the translation keys and the test id. The same values are then filled into the message and
 * the footnote.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import {
  NudgeBanner,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import type { DatePickerNudgeVariant } from './useDatePickerNudgeVariant';

const { stacks } = getTheme().spacing;
const { tokens } = getTheme().colors;

interface Nudge {
  /**
   * Spread onto NudgeBanner, so an entry can set either an intent or an icon with its colour.
   */
  banner: ComponentProps<typeof NudgeBanner>;
  /**
   * A key in the horizontalDatePicker namespace, like footnoteKey.
   */
  messageKey: string;
  footnoteKey?: string;
  testID: string;
}

/**
 * Shared by the four entries that look the same and differ in message and test id.
 */
const lightBulb = { icon: NudgeBannerIcon.LIGHTBULB, iconColor: tokens['icon.warning'] };

/**
 * The Record type demands an entry for each variant, so adding a variant to DatePickerNudgeVariant
 * fails to compile until it has one here.
 */
const nudges: Record<DatePickerNudgeVariant['variant'], Nudge> = {
  recommended: {
    banner: { icon: NudgeBannerIcon.BANKNOTES, iconColor: tokens['icon.brand'] },
    messageKey: 'recommendedDatePaymentMessage',
    testID: 'schedule-date-nudge-message-recommended',
  },
  checkDueDate: {
    banner: lightBulb,
    messageKey: 'checkRentDueDateMessage',
    testID: 'schedule-date-nudge-message-warning-due-date',
  },
  interestFree: {
    banner: lightBulb,
    messageKey: 'interestFreePaymentMessage',
    testID: 'interest-free-nudge',
  },
  warning: {
    banner: lightBulb,
    messageKey: 'warningDatePaymentMessage',
    testID: 'schedule-date-nudge-message-warning',
  },
  warningWithDay: {
    banner: lightBulb,
    messageKey: 'warningWithDayDatePaymentMessage',
    testID: 'schedule-date-nudge-message-warning-with-day',
  },
  lastDayOfMonth: {
    banner: { intent: NudgeBannerIntent.DANGER },
    messageKey: 'lastDateOfMonthPaymentMessage',
    footnoteKey: 'lastDateOfMonthFootnote',
    testID: 'schedule-date-nudge-message-last-day-of-month',
  },
};

interface HorizontalDatePickerNudgeMessageProps {
  variant?: DatePickerNudgeVariant;
  /** Drops the footnote, which is about a day that repeats every month. */
  isInAppReschedule?: boolean;
}

export function HorizontalDatePickerNudgeMessage({
  variant,
  isInAppReschedule = false,
}: HorizontalDatePickerNudgeMessageProps) {
  const { t } = useTranslation('horizontalDatePicker');
  // The product is read before the early return because React needs the same hooks to run on every
  // render, with or without a variant.
  const isForBills = isMultiBillCategoryType(useProduct().categoryType);
  if (!variant) return null;

  const { banner, messageKey, footnoteKey, testID } = nudges[variant.variant];
  // i18next treats context specially: with 'bills' it first looks for the key with _bills
  // appended, such as warningDatePaymentMessage_bills, and falls back to the plain key. Undefined
  // goes straight to the plain key. The other two values are for interpolation.
  const values = {
    selectedDay: variant.selectedDay,
    cuttoffDate: '10th',
    context: isForBills ? 'bills' : undefined,
  };
  return (
    <Stack space={stacks.spacing_50}>
      <NudgeBanner {...banner} testID={testID}>
        {t(messageKey, values)}
      </NudgeBanner>
      {footnoteKey && !isInAppReschedule ? (
        <Typography type="body.sm" color="tokens.text.subdued">
          {t(footnoteKey, values)}
        </Typography>
      ) : null}
    </Stack>
  );
}
