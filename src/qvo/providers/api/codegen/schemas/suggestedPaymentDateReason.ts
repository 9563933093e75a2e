/**
 * NO_CHANGE is itself a reason, so a reason being present does not mean the date moved.
 */
export const SuggestedPaymentDateReason = Object.freeze({
  NO_CHANGE: 'NO_CHANGE',
  WEEKEND: 'WEEKEND',
  END_OF_MONTH_WEEKDAY: 'END_OF_MONTH_WEEKDAY',
  END_OF_MONTH_WEEKEND: 'END_OF_MONTH_WEEKEND',
  LATE_DATE: 'LATE_DATE',
});
export type SuggestedPaymentDateReason = keyof typeof SuggestedPaymentDateReason;
