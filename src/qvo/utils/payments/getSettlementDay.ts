import { DateTime } from '../dates';

/** The first of the month by which a balance has to be settled, or of the next one once that has passed. */
export function getSettlementDay(month: DateTime): DateTime {
  const today = DateTime.now().startOf('day');
  const first = month.startOf('month');
  return first < today ? today.startOf('month').plus({ months: 1 }) : first;
}
