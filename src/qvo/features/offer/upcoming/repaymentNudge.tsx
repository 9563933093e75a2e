/*
 * Picks and shows a hint about the day of the month chosen for the second payment. The hook turns
 * the day and an experiment flag into a variant, or into nothing; the component looks that variant
 * up in a table for its banner, texts and test id. Both sides share the variant names, so a new
 * one needs a rule in `getVariant` and an entry in `looks`.
 */
import { useTranslation } from 'react-i18next';

import {
  NudgeBanner,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useCrime71Experiment } from '@qvo/experimentation';

const { tokens } = getTheme().colors;

type Variant = 'recommended' | 'warning' | 'warningWithDay' | 'lastDayOfMonth';
export interface DatePickerNudgeVariant {
  variant: Variant;
  selectedDay: number;
}

/**
 * The order of the checks matters. Up to 23 the flag plays no part. With warnings on, 24 to 28
 * give "warning" and 29 to 31 "warningWithDay", so 31 never reaches the last line. With them off,
 * 24 to 30 give nothing and 31 gives "lastDayOfMonth".
 */
function getVariant(day: number, isWarned: boolean): Variant | undefined {
  if (day <= 23) return 'recommended';
  if (isWarned) return day <= 28 ? 'warning' : 'warningWithDay';
  return day === 31 ? 'lastDayOfMonth' : undefined;
}

/** What to say about the day of a second payment that is chosen during the sign-up. */
export function useDatePickerNudgeVariant({
  selectedDay,
}: {
  selectedDay?: number;
}): DatePickerNudgeVariant | undefined {
  const { isClosePaymentWarningEnabled } = useCrime71Experiment();
  // No day, or a day of 0, stops here, before `getVariant` could take 0 for a recommended day.
  const variant = selectedDay && getVariant(selectedDay, isClosePaymentWarningEnabled);
  return variant ? { variant, selectedDay } : undefined;
}

const lightBulb = { icon: NudgeBannerIcon.LIGHTBULB, iconColor: tokens['icon.warning'] };

/**
 * `as const` keeps the message keys as literal types and lets the check for `footnote` narrow the
 * type, since only one entry has it.
 */
const looks = {
  recommended: {
    banner: { icon: NudgeBannerIcon.BANKNOTES, iconColor: tokens['icon.brand'] },
    message: 'recommendedDatePaymentMessage',
    id: 'recommended',
  },
  warning: { banner: lightBulb, message: 'warningDatePaymentMessage', id: 'warning' },
  warningWithDay: {
    banner: lightBulb,
    message: 'warningWithDayDatePaymentMessage',
    id: 'warning-with-day',
  },
  lastDayOfMonth: {
    banner: { intent: NudgeBannerIntent.DANGER },
    message: 'lastDateOfMonthPaymentMessage',
    footnote: 'lastDateOfMonthFootnote',
    id: 'last-day-of-month',
  },
} as const;

export function HorizontalDatePickerNudgeMessage({
  variant: nudge,
}: {
  variant?: DatePickerNudgeVariant;
}) {
  const { t } = useTranslation('horizontalDatePicker');
  // Comes after `useTranslation`, because hooks must run in the same order on every render, with
  // or without a nudge.
  if (!nudge) return null;
  const { selectedDay } = nudge;
  const look = looks[nudge.variant];
  return (
    <NudgeBanner {...look.banner} testID={`schedule-date-nudge-message-${look.id}`}>
      <Typography type="body.md">{t(look.message, { selectedDay })}</Typography>
      {'footnote' in look && (
        <Typography type="body.md">{t(look.footnote, { selectedDay })}</Typography>
      )}
    </NudgeBanner>
  );
}
