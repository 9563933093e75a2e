/*
 * Turns the server's answer about a picked date into the texts and actions of the suggestion
 * sheet. The reason selects a message from the sheets table, and describeDates supplies the values
 * for the translations. The hook neither fetches nor saves: the caller passes in the answer and a
 * reschedule function, which is called with whichever date the user settles on.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { RescheduleEvents } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import type { SuggestedPaymentDateReason } from '@qvo/providers/api/codegen/schemas/suggestedPaymentDateReason';
import {
  DateTime,
  formatToWeekdayMonthDay,
  getDateTimeFromISO,
  ordinalSuffixFor,
} from '@qvo/utils/dates';

export interface SuggestADateModalContent {
  testID: string;
  title: string;
  message: string;
  ctaText: string;
  /**
   * Takes the suggested date, while onLinkButtonPress keeps the one the user picked.
   */
  onCtaPress: () => void;
  linkButtonText: string;
  onLinkButtonPress: () => void;
}

/**
 * Partial, so a reason without an entry here yields no sheet and the caller saves the picked date.
 */
const sheets: Partial<Record<SuggestedPaymentDateReason, { testID: string; messageKey: string }>> =
  {
    END_OF_MONTH_WEEKDAY: {
      testID: 'end-of-month-weekday-suggest-modal',
      messageKey: 'endOfMonthWeekdayMessage',
    },
    END_OF_MONTH_WEEKEND: {
      testID: 'end-of-month-weekend-suggest-modal',
      messageKey: 'endOfMonthWeekendMessage',
    },
    WEEKEND: { testID: 'weekday-suggest-modal', messageKey: 'weekendMessage' },
  };

/**
 * Offers more values than a single message needs, so that each translation can use the ones it
 * wants. For January 31 the months are January and February: Luxon moves a day that the next month
 * lacks back to that month's last day, so adding a month does not skip to March. The last day is
 * then the ordinal of 31.
 */
function describeDates(chosen: DateTime, suggested: DateTime) {
  return {
    currentMonth: chosen.toFormat('MMMM'),
    nextMonth: chosen.plus({ months: 1 }).toFormat('MMMM'),
    lastDayInMonth: ordinalSuffixFor(chosen.daysInMonth || 31),
    selectedDateShort: formatToWeekdayMonthDay(chosen),
    selectedDateLong: formatToWeekdayMonthDay(chosen, true),
    suggestedDateShort: formatToWeekdayMonthDay(suggested),
    suggestedDateLong: formatToWeekdayMonthDay(suggested, true),
  };
}

export function useSuggestADate() {
  const { t } = useTranslation('suggestADate');
  const { logEvent } = useAnalytics();

  /** The sheet that offers a safer date, or nothing if the chosen one is fine. */
  const getSuggestADateModalContent = (
    date: string,
    reschedule: (date: string) => void,
    suggestion?: ResponseOf<'suggestedPaymentDate'>,
  ): SuggestADateModalContent | undefined => {
    const { reason, suggestedDate } = suggestion ?? {};
    const sheet = reason && sheets[reason];
    // Both a known reason and a date are needed, since the main button would have nothing to save
    // without the date.
    if (!sheet || !suggestedDate) return undefined;

    const values = describeDates(getDateTimeFromISO(date), getDateTimeFromISO(suggestedDate));
    // Returns a press handler for one of the two buttons. It logs which button was pressed and for
    // what reason, then passes on the date without waiting for the log.
    const choose = (object_name: string, choice: string) => () => {
      void logEvent(Analytics.Events.RESCHEDULE_CLICKED, { object_name, item_type: reason });
      reschedule(choice);
    };
    return {
      testID: sheet.testID,
      title: t('commonTitle', values),
      message: t(sheet.messageKey, values),
      ctaText: t('commonCta', values),
      onCtaPress: choose(RescheduleEvents.RISK_MODAL_PRIMARY_CTA, suggestedDate),
      linkButtonText: t('commonLinkButton', values),
      onLinkButtonPress: choose(RescheduleEvents.RISK_MODAL_SECONDARY_CTA, date),
    };
  };

  return { getSuggestADateModalContent };
}
