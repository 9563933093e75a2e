/*
 * Picks at most one remark about the selected date and shows it as a banner. `getDateNudge`
 * decides by the position of the date in the list and by its day of the month; the result is the
 * key to the icon, text and test ID in `nudges`. The look of the variant is laid over the common
 * banner props.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/** Counted in positions of the list. */
const LATE_DATES = 8;
const RECOMMENDED_REACH = 7;
/** The first day that some month does not have. */
const FIRST_MISSING_DAY = 29;

interface DatePickerNudgeBannerProps {
  dates: readonly DateItem[];
  selectedDate?: string;
  recommendedDateId?: string;
  nudgeBannerVariant?: 'default' | 'compact';
  testID?: string;
}

type Nudge = 'late' | 'recommended' | 'lastDays';

/**
 * The order of the checks is the priority: a late date gets the warning even if it is close to the
 * recommended one, and the day of the month counts last.
 */
export const getDateNudge = ({
  dates,
  selectedDate,
  recommendedDateId,
}: Pick<DatePickerNudgeBannerProps, 'dates' | 'selectedDate' | 'recommendedDateId'>):
  Nudge | undefined => {
  const selected = dates.findIndex(({ id }) => id === selectedDate);
  if (selected < 0) return undefined;
  // In a list of 31 dates, indexes 23 to 30 are late. In a list of eight dates or fewer, every
  // selected date is.
  if (selected >= dates.length - LATE_DATES) return 'late';

  const recommended = dates.findIndex(({ id }) => id === recommendedDateId);
  // Without the check for -1, a missing recommended date would seem close to the start of the
  // list: index 3 would be only 4 positions away.
  if (recommended >= 0 && Math.abs(selected - recommended) <= RECOMMENDED_REACH) {
    return 'recommended';
  }
  return dates[selected]!.day >= FIRST_MISSING_DAY ? 'lastDays' : undefined;
};

const nudges = {
  late: {
    icon: NudgeBannerIcon.EXCLAMATION_TRIANGLE_CRITICAL,
    iconColor: tokens['icon.critical'],
    textKey: 'latePaymentWarningBanner',
    suffix: 'late-warning-banner',
  },
  recommended: {
    icon: NudgeBannerIcon.BANKNOTES,
    iconColor: undefined,
    textKey: 'recommendedDateNudgeBanner',
    suffix: 'nudge-banner',
  },
  lastDays: {
    icon: NudgeBannerIcon.LIGHTBULB,
    iconColor: tokens['icon.warning'],
    textKey: 'lastDaysOfMonthBanner',
    suffix: 'last-days-banner',
  },
} as const;

/**
 * Spread after the banner's own props, so an entry added here can override them; `testID` comes
 * later and cannot be overridden.
 */
const looks: Record<string, ComponentProps<typeof NudgeBanner>> = {
  default: {
    iconPosition: 'top',
    paddingOverride: {
      columns: stacks.spacing_50,
      box: { x: stacks.spacing_75, y: stacks.spacing_100 },
    },
  },
  compact: {},
};

/** At most one remark about the date that was picked. */
export const DatePickerNudgeBanner = ({
  dates,
  selectedDate,
  recommendedDateId,
  nudgeBannerVariant = 'default',
  testID = 'date-picker',
}: DatePickerNudgeBannerProps) => {
  const { t } = useTranslation('datePicker');
  const nudge = getDateNudge({ dates, selectedDate, recommendedDateId });
  if (!nudge) return null;

  const { icon, iconColor, textKey, suffix } = nudges[nudge];
  return (
    <NudgeBanner
      size="sm"
      contentAlignY="top"
      nested
      icon={icon}
      iconColor={iconColor}
      {...looks[nudgeBannerVariant]}
      testID={`${testID}-${suffix}`}
    >
      <Typography type="body.md">
        {t(textKey, { selectedDay: dates.find(({ id }) => id === selectedDate)?.day })}
      </Typography>
    </NudgeBanner>
  );
};
