import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { getActivityMonthGroupKey } from '@qvo/utils/dates';

const sortKey = ({ billPayMonth, completionDate }: PaymentStatusFull) =>
  billPayMonth || completionDate || '';

/** Payments of the same month keep the server's order. */
export function newestFirst(payments: readonly PaymentStatusFull[] | null | undefined) {
  return [...(payments ?? [])].sort((a, b) => {
    const [first, second] = [sortKey(a), sortKey(b)];
    return Number(first < second) - Number(first > second);
  });
}

/** One section for each bill-pay month, in the order in which the months first occur. */
export function groupByMonth<Row extends { payment: PaymentStatusFull }>(rows: readonly Row[]) {
  const sections = new Map<string, Row[]>();
  for (const row of rows) {
    const month = getActivityMonthGroupKey(row.payment.billPayMonth, row.payment.completionDate);
    sections.set(month, [...(sections.get(month) ?? []), row]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}
