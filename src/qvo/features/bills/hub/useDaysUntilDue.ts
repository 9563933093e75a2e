import { useMemo } from 'react';

import { DateTime } from '@qvo/utils/dates';

/** Calendar days from today in the device's zone: 0 on the due date, negative after it. */
export function getDaysUntilDue(dueDate: string | undefined): number | undefined {
  const due = DateTime.fromFormat(dueDate ?? '', 'yyyy-MM-dd');
  if (!due.isValid) return undefined;
  return Math.round(due.diff(DateTime.now().startOf('day'), 'days').days);
}

export const useDaysUntilDue = (dueDate: string | undefined) =>
  useMemo(() => getDaysUntilDue(dueDate), [dueDate]);

/** The day count as placeholder values; `count` picks the plural form. */
export function toDayCountValues(daysUntilDue: number | undefined) {
  const days = daysUntilDue === undefined ? undefined : Math.abs(daysUntilDue);
  return { absDaysUntilDue: days, count: days };
}
