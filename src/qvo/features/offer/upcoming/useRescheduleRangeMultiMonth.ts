/*
 * Works out the dates to which the second payment can be moved. The server gives the earliest and
 * latest date, which are expanded into a list of days; a picker that knows only day numbers can
 * turn its choice back into a full date. The range may cross into another month, so a day number
 * need not be unique.
 */
import { useMemo } from 'react';

import { useGetRescheduleOptions } from '@qvo/providers/api/codegen/payments/payments';
import { GetRescheduleOptionsPaymentType } from '@qvo/providers/api/codegen/schemas/getRescheduleOptionsPaymentType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';

/**
 * Bounds the list, however far apart the two dates are.
 */
const MAX_DAYS = 92;

const toDate = (text: string | undefined) => getDateTimeFromISO(text?.slice(0, 10));

/** Every date from the first to the last; none when one of them is missing. */
export function listDates(earliest: string | undefined, latest: string | undefined): DateTime[] {
  const first = toDate(earliest);
  const days = toDate(latest).diff(first, 'days').days;
  // Written as a negation so that NaN ends here too: a missing or unreadable date gives NaN, which
  // `days < 0` would let through.
  if (!(days >= 0)) return [];
  // The extra one counts the last day itself: 1 to 15 April differ by 14 days and give 15 dates.
  return Array.from({ length: Math.min(Math.round(days) + 1, MAX_DAYS) }, (_, index) =>
    first.plus({ days: index }),
  );
}

/** The dates to which a second payment may be moved. */
export function useRescheduleRangeMultiMonth() {
  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const { productType } = useProduct();
  const { data, isLoading, isError } = useGetRescheduleOptions(
    { billerAccountPublicId },
    { paymentType: GetRescheduleOptionsPaymentType.REPAYMENT, product: productType },
    { query: { enabled: Boolean(billerAccountPublicId), retryOnMount: true } },
  );
  const { earliest, latest } = data ?? {};

  return useMemo(() => {
    const availableDates = listDates(earliest, latest);
    return {
      availableDates,
      dayNumbers: availableDates.map(({ day }) => day),
      // The earliest match wins: in a range from 20 April to 25 May, 22 means 22 April. A day
      // outside the range is set in the month of the first date, so the result need not be among
      // `availableDates`. With no dates at all, it is the current moment.
      getRescheduleDateFromDay: (day: number) =>
        availableDates.find((date) => date.day === day) ??
        availableDates[0]?.set({ day }) ??
        DateTime.now(),
      isLoading: isAccountLoading || isLoading,
      isError,
    };
  }, [earliest, latest, isAccountLoading, isLoading, isError]);
}
