import { useMemo } from 'react';

import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { isRentSubmitted } from '@qvo/utils/payments/isSubmitted';
import {
  DateTime,
  getDateTimeFromISO,
  getEasternDateTime,
  getFirstDayOfCurrentMonth,
  isAfterBP,
  isOpenBP,
} from '@qvo/utils/dates';

export function getNextBillPayStart({ bpStartDate, bpEndDate, billStatus }: BillStatusData = {}) {
  const toMonth = (date: DateTime) => ({ month: date.toFormat('MMMM'), year: date.year });
  if (!bpStartDate || !bpEndDate) return toMonth(getDateTimeFromISO(getFirstDayOfCurrentMonth()));

  const isTooLate =
    isAfterBP(bpEndDate) ||
    (isOpenBP(bpStartDate, bpEndDate) && billStatus !== BillStatusBillStatus.SCHEDULED);
  return toMonth(getEasternDateTime(bpEndDate).plus({ months: isTooLate ? 1 : 0 }));
}

/** The first month of rent that a change made now applies to. */
export function useGetNextBillPayStart() {
  const { data } = useBillStatus();
  return useMemo(() => getNextBillPayStart(data), [data]);
}

/** The month whose rent is the first that a new payment plan applies to: what is paid stays so. */
export function usePlanStartMonth() {
  const { month, billStatus } = useBillStatus();
  const next = useGetNextBillPayStart();
  return isRentSubmitted(billStatus) ? next.month : month;
}
