/*
 * Asks the server for the window in which a payment may be rescheduled and turns it into a list of
 * dates, day numbers and a day-to-date lookup. The category is first mapped to a payment type that
 * the endpoint accepts, then the response's earliest and latest dates are expanded day by day. The
 * first and last day fall back to the caller's defaults while the response has none.
 */
import { useMemo } from 'react';

import { useGetRescheduleOptions } from '@qvo/providers/api/codegen/payments/payments';
import { GetRescheduleOptionsPaymentType } from '@qvo/providers/api/codegen/schemas/getRescheduleOptionsPaymentType';
import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import type { Read } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';

import { defaultOptions } from './defaultOptions';

const MAX_DAYS = 92;

/**
 * Keeps just the date part of an ISO timestamp, so the time of day cannot affect the day count.
 */
const toDate = (text: string | undefined) => getDateTimeFromISO(text?.slice(0, 10));

/** Every date from the first through the last; none if either is missing or invalid. */
export function generateDateRange(earliest?: string, latest?: string): DateTime[] {
  const first = toDate(earliest);
  const days = toDate(latest).diff(first, 'days').days;
  // Written as a negation so that NaN, which an invalid date yields, is turned away together with
  // a reversed range.
  if (!(days >= 0)) return [];
  // Both ends count: three days apart gives four dates. The cap bounds the list if the server
  // sends a very distant end.
  return Array.from({ length: Math.min(Math.round(days) + 1, MAX_DAYS) }, (_, index) =>
    first.plus({ days: index }),
  );
}

/** The server knows three kinds of payment; anything else is rescheduled like a repayment. */
export function toReschedulePaymentType(category?: PaymentStatusFullCategory) {
  const { DOWN_PAYMENT, ADDITIONAL_DOWN_PAYMENT, REPAYMENT } = GetRescheduleOptionsPaymentType;
  return category === DOWN_PAYMENT || category === ADDITIONAL_DOWN_PAYMENT ? category : REPAYMENT;
}

/** The dates that a payment may move to. They can span two months. */
export function useRescheduleRangeMultiMonth(
  defaultFirstDay: number = defaultOptions.repayment.firstDay,
  defaultLastDay: number = defaultOptions.repayment.lastDay,
  category?: PaymentStatusFullCategory,
  installmentId?: string,
  currentDueDate?: string,
  accountId?: string,
) {
  const account = useAccount();
  const { productType } = useProduct();
  // An empty accountId also falls back to the signed-in account; without either id the query stays
  // disabled.
  const billerAccountPublicId = accountId || account.billerAccountPublicId;
  const query = useGetRescheduleOptions(
    { billerAccountPublicId },
    {
      paymentType: toReschedulePaymentType(category),
      ...(installmentId && { installmentId }),
      ...(currentDueDate && { currentDueDate }),
      ...(productType && { product: productType }),
    },
    { query: { enabled: Boolean(billerAccountPublicId), retryOnMount: true } },
  );
  const { earliest, latest, earliestDay, latestDay } = query.data ?? {};
  const firstDay = earliestDay ?? defaultFirstDay;
  const lastDay = latestDay ?? defaultLastDay;

  const range = useMemo(() => {
    const availableDates = generateDateRange(earliest, latest);
    return {
      availableDates,
      dayNumbers: availableDates.map(({ day }) => day),
      firstDay,
      lastDay,
      // If a day number occurs in two months, the earlier date wins. A day outside the list is
      // placed in the month of the earliest date, or becomes the current time when that date is
      // invalid.
      getRescheduleDateFromDay: (day: number): DateTime =>
        availableDates.find((date) => date.day === day) ??
        (toDate(earliest).isValid ? toDate(earliest).set({ day }) : DateTime.now()),
      dateRange: {
        startDay: firstDay,
        endDay: lastDay,
        earliestDate: earliest ?? '',
        latestDate: latest ?? '',
      },
    };
  }, [earliest, latest, firstDay, lastDay]);

  return {
    ...range,
    isLoading: (!accountId && account.isLoading) || query.isLoading,
    isError: query.isError && !query.data,
    read: query as Read,
  };
}
